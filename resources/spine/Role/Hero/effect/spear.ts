/*
 * Builds the spearLight effect, which shares a module with bellSound.
 */
import { spearLight } from '#drawing/hero/effects';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(spearLight());
