/*
 * Builds the soulCaller demon; its look is described elsewhere.
 */
import { soulCaller } from '#drawing/demons/soulCaller';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(soulCaller);
