/*
 * Builds the rareFind figure for the four numbers 5 to 8.
 */
import { rareFind } from '#drawing/effects/rareFind';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(rareFind([5, 6, 7, 8]));
