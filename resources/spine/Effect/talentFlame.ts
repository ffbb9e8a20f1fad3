/*
 * Builds the talentFlame figure; the drawing waits for the call.
 */
import { talentFlame } from '#drawing/effects/talentFlame';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(talentFlame());
