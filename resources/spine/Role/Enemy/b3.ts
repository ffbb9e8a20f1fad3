/*
 * Builds the umbrellaWitch demon from its ready description when called.
 */
import { umbrellaWitch } from '#drawing/demons/umbrellaWitch';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(umbrellaWitch);
