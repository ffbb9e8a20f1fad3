/*
 * Builds the doorSoldier demon, passing its description on unchanged.
 */
import { doorSoldier } from '#drawing/demons/doorSoldier';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(doorSoldier);
