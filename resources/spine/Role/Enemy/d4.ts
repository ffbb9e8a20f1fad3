/*
 * Builds the hairball demon; every call uses the same description.
 */
import { hairball } from '#drawing/demons/hairball';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(hairball);
