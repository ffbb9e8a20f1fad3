/*
 * Builds the quagmire drawing, which comes from the mire module.
 */
import { quagmire } from '#drawing/effects/mire';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(quagmire());
