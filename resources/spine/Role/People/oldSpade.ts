/*
 * Builds the oldSpade figure, passing its description on unchanged.
 */
import { oldSpade } from '#drawing/people/oldSpade';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(oldSpade);
