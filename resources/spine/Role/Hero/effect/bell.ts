/*
 * Builds the bellSound effect from the hero effects when called.
 */
import { bellSound } from '#drawing/hero/effects';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(bellSound());
