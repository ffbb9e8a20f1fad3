/*
 * Builds the miserGhost demon from its ready description when called.
 */
import { miserGhost } from '#drawing/demons/miserGhost';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(miserGhost);
