/*
 * Builds the birdcageGhost demon from its ready description when called.
 */
import { birdcageGhost } from '#drawing/demons/birdcageGhost';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(birdcageGhost);
