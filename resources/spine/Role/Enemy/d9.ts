/*
 * Builds the wokCarrier demon; the description is passed, not called.
 */
import { wokCarrier } from '#drawing/demons/wokCarrier';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(wokCarrier);
