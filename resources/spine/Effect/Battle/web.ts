/*
 * Builds the web drawing, kept in the module of states.
 */
import { web } from '#drawing/effects/states';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(web());
