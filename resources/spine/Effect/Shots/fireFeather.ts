/*
 * Builds the fireFeather drawing, one of the pet shots.
 */
import { fireFeather } from '#drawing/effects/petShots';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(fireFeather());
