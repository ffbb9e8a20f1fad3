/*
 * Builds the glint drawing, which comes from the flashes module.
 */
import { glint } from '#drawing/effects/flashes';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(glint());
