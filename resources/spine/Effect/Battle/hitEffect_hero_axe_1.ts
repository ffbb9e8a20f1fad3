/*
 * Builds the axeHit drawing; nothing is drawn until the call.
 */
import { axeHit } from '#drawing/effects/hits';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(axeHit());
