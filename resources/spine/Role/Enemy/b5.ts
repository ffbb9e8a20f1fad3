/*
 * Builds the headmaster demon, passing its description on unchanged.
 */
import { headmaster } from '#drawing/demons/headmaster';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(headmaster);
