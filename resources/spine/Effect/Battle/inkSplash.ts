/*
 * Builds the inkSplash drawing, made anew for every call.
 */
import { inkSplash } from '#drawing/effects/inkSplash';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(inkSplash());
