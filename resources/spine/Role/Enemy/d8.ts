/*
 * Builds the gossipGhost demon; every call uses the same description.
 */
import { gossipGhost } from '#drawing/demons/gossipGhost';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(gossipGhost);
