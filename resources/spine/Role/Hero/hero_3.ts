/*
 * Builds partner xun, with partnerRig supplying what buildFigure takes.
 */
import { partnerRig } from '#drawing/hero/partnerRig';
import { xun } from '#drawing/hero/partners/xun';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(partnerRig(xun));
