/*
 * Builds the paperShot drawing from the shots module when called.
 */
import { paperShot } from '#drawing/effects/shots';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(paperShot());
