/*
 * Builds the uncleChest figure; the description is passed, not called.
 */
import { uncleChest } from '#drawing/people/uncleChest';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(uncleChest);
