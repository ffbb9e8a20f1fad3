/*
 * Builds the angryStump demon, passing its description on unchanged.
 */
import { angryStump } from '#drawing/demons/angryStump';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(angryStump);
