/*
 * Builds the pill drawing, kept with the pet shots.
 */
import { pill } from '#drawing/effects/petShots';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(pill());
