/*
 * Builds the stoneLion figure; every call uses the same description.
 */
import { stoneLion } from '#drawing/people/stoneLion';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(stoneLion);
