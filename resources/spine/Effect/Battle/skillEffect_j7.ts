/*
 * Builds the arrival drawing, kept in the module of afflictions.
 */
import { arrival } from '#drawing/effects/afflictions';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(arrival());
