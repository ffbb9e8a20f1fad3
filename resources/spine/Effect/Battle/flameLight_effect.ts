/*
 * Builds rising sparks, a drawing kept with the flame wings.
 */
import { risingSparks } from '#drawing/effects/flameWings';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(risingSparks());
