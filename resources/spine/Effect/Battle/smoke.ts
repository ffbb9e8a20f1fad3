/*
 * Builds rolling dust, a drawing kept among the demon hits.
 */
import { rollingDust } from '#drawing/effects/demonHits';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(rollingDust());
