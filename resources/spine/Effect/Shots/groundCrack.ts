/*
 * Builds the groundCrack drawing, one of the partner shots.
 */
import { groundCrack } from '#drawing/effects/partnerShots';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(groundCrack());
