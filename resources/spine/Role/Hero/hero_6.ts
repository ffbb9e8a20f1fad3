/*
 * Builds partner dui from its description by way of partnerRig.
 */
import { partnerRig } from '#drawing/hero/partnerRig';
import { dui } from '#drawing/hero/partners/dui';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(partnerRig(dui));
