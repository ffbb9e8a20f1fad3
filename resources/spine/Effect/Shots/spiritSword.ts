/*
 * Builds the spiritSword drawing, which shares a module with iceWall.
 */
import { spiritSword } from '#drawing/effects/ice';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(spiritSword());
