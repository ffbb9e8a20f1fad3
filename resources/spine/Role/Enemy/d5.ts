/*
 * Builds the steelyardScorpion demon; its look is described elsewhere.
 */
import { steelyardScorpion } from '#drawing/demons/steelyardScorpion';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(steelyardScorpion);
