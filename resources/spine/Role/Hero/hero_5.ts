/*
 * Builds partner kun, rigged by partnerRig anew on every call.
 */
import { partnerRig } from '#drawing/hero/partnerRig';
import { kun } from '#drawing/hero/partners/kun';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(partnerRig(kun));
