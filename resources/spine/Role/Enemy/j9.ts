/*
 * Builds the hatBailiff demon from its ready description when called.
 */
import { hatBailiff } from '#drawing/demons/hatBailiff';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(hatBailiff);
