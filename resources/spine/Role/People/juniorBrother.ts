/*
 * Builds juniorBrother, whose description sits in the shared speakers module.
 */
import { juniorBrother } from '#drawing/people/speakers';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(juniorBrother);
