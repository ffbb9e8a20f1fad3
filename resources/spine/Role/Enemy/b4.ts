/*
 * Builds the oxGeneral demon; its look is described elsewhere.
 */
import { oxGeneral } from '#drawing/demons/oxGeneral';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(oxGeneral);
