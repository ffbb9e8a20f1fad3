/*
 * Builds the runawayKite demon, passing its description on unchanged.
 */
import { runawayKite } from '#drawing/demons/runawayKite';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(runawayKite);
