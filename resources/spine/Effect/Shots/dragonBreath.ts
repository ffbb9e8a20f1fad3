/*
 * Builds the dragonBreath shot from the dragon effects when called.
 */
import { dragonBreath } from '#drawing/effects/dragon';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(dragonBreath());
