/*
 * Builds pet 15; both 15s must change together, number and body.
 */
import { bodies } from '#drawing/pets/bodies';
import { petRig } from '#drawing/pets/petRig';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(petRig(15, bodies[15]));
