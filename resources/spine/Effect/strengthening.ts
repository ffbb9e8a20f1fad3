/*
 * Builds the strengthening figure, a drawing from the forging effects.
 */
import { strengthening } from '#drawing/effects/forging';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(strengthening());
