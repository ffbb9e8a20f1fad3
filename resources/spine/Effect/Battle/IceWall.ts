/*
 * Builds the iceWall effect, calling its drawing function anew each time.
 */
import { iceWall } from '#drawing/effects/ice';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(iceWall());
