/*
 * Builds the thunderDrums drawing from the thunder effects when called.
 */
import { thunderDrums } from '#drawing/effects/thunder';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(thunderDrums());
