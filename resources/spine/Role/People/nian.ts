/*
 * Builds the nian figure; the description is passed, not called.
 */
import { nian } from '#drawing/people/nian';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(nian);
