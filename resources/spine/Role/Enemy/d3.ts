/*
 * Builds the courierCorpse demon, passing its description on unchanged.
 */
import { courierCorpse } from '#drawing/demons/courierCorpse';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(courierCorpse);
