/*
 * Builds partner qian; the loading screen takes its hero from here.
 */
import { partnerRig } from '#drawing/hero/partnerRig';
import { qian } from '#drawing/hero/partners/qian';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(partnerRig(qian));
