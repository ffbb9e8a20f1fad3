/*
 * Builds the waterWings drawing from the water effects when called.
 */
import { waterWings } from '#drawing/effects/water';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(waterWings());
