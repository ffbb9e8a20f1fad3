/*
 * Builds the smoke drawing, which lives in the dolls module.
 */
import { smoke } from '#drawing/effects/dolls';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(smoke());
