/*
 * Builds partner gen; partnerRig runs first, then buildFigure.
 */
import { partnerRig } from '#drawing/hero/partnerRig';
import { gen } from '#drawing/hero/partners/gen';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(partnerRig(gen));
