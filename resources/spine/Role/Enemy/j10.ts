/*
 * Builds the fortuneBat demon, passing its description on unchanged.
 */
import { fortuneBat } from '#drawing/demons/fortuneBat';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(fortuneBat);
