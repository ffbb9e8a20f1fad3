/*
 * Builds the fanfare figure; importing alone does not draw it.
 */
import { fanfare } from '#drawing/effects/fanfare';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(fanfare());
