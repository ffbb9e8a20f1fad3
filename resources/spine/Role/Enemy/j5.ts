/*
 * Builds the millstoneGiant demon from its ready description when called.
 */
import { millstoneGiant } from '#drawing/demons/millstoneGiant';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(millstoneGiant);
