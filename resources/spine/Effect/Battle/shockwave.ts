/*
 * Builds the trembling affliction, which stands behind the name shockwave.
 */
import { trembling } from '#drawing/effects/afflictions';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(trembling());
