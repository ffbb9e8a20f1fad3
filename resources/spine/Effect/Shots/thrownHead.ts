/*
 * Builds the thrownHead drawing, one of the demon shots.
 */
import { thrownHead } from '#drawing/effects/demonShots';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(thrownHead());
