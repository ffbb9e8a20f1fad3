/*
 * Builds the worstFortune demon; the description is passed, not called.
 */
import { worstFortune } from '#drawing/demons/worstFortune';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(worstFortune);
