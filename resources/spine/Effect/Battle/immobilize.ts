/*
 * Builds the nailed affliction, which stands behind the name immobilize.
 */
import { nailed } from '#drawing/effects/afflictions';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(nailed());
