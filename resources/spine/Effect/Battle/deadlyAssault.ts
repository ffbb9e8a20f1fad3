/*
 * Builds the raid drawing, one of the guardian effects, on demand.
 */
import { raid } from '#drawing/effects/guardian';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(raid());
