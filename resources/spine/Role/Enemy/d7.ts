/*
 * Builds the nuoMaskDoll demon, passing its description on unchanged.
 */
import { nuoMaskDoll } from '#drawing/demons/nuoMaskDoll';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(nuoMaskDoll);
