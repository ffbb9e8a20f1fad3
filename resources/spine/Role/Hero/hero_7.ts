/*
 * Builds partner kan; only the description differs from its neighbours.
 */
import { partnerRig } from '#drawing/hero/partnerRig';
import { kan } from '#drawing/hero/partners/kan';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(partnerRig(kan));
