/*
 * Builds the grannyNoCure demon from one description shared between calls.
 */
import { grannyNoCure } from '#drawing/demons/grannyNoCure';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(grannyNoCure);
