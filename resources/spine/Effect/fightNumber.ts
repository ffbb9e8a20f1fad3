/*
 * Builds the fightNumber figure, whose drawing function takes no arguments.
 */
import { fightNumber } from '#drawing/effects/fightNumber';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(fightNumber());
