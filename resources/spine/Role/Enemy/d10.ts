/*
 * Builds the vinegarJar demon from its ready description when called.
 */
import { vinegarJar } from '#drawing/demons/vinegarJar';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(vinegarJar);
