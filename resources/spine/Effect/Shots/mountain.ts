/*
 * Builds the fallingMountain drawing, one of the earth effects.
 */
import { fallingMountain } from '#drawing/effects/earth';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(fallingMountain());
