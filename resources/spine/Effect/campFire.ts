/*
 * Builds the campFire figure, calling its drawing function every time.
 */
import { campFire } from '#drawing/effects/campFire';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(campFire());
