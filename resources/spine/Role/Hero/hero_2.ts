/*
 * Passes li through partnerRig, whose result buildFigure turns into the figure.
 */
import { partnerRig } from '#drawing/hero/partnerRig';
import { li } from '#drawing/hero/partners/li';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(partnerRig(li));
