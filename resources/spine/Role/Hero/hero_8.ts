/*
 * Builds partner zhen, rigged by partnerRig before the figure is built.
 */
import { partnerRig } from '#drawing/hero/partnerRig';
import { zhen } from '#drawing/hero/partners/zhen';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(partnerRig(zhen));
