/*
 * Builds the splitGround drawing, which shares a module with fallingMountain.
 */
import { splitGround } from '#drawing/effects/earth';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(splitGround());
