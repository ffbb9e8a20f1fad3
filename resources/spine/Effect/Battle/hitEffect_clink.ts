/*
 * Builds the clink drawing, kept among the demon hits.
 */
import { clink } from '#drawing/effects/demonHits';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(clink());
