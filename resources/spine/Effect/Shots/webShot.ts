/*
 * Builds the webShot drawing, kept with the partner shots.
 */
import { webShot } from '#drawing/effects/partnerShots';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(webShot());
