/*
 * Builds the embroiderySpider demon from its ready description when called.
 */
import { embroiderySpider } from '#drawing/demons/embroiderySpider';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(embroiderySpider);
