/*
 * Builds the taijiDisc drawing from the spirit effects when called.
 */
import { taijiDisc } from '#drawing/effects/spirit';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(taijiDisc());
