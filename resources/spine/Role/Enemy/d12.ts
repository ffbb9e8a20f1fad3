/*
 * Builds the lanternDemon figure; every call uses the same description.
 */
import { lanternDemon } from '#drawing/demons/lanternDemon';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(lanternDemon);
