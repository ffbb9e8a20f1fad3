/*
 * Builds the vineLash drawing from the vines module when called.
 */
import { vineLash } from '#drawing/effects/vines';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(vineLash());
