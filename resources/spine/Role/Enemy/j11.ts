/*
 * Builds the thunderApprentice demon; its look is described elsewhere.
 */
import { thunderApprentice } from '#drawing/demons/thunderApprentice';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(thunderApprentice);
