/*
 * Builds the oldClapper figure from its ready description when called.
 */
import { oldClapper } from '#drawing/people/oldClapper';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(oldClapper);
