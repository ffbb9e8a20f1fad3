/*
 * Builds seniorSister, whose description shares a module with juniorBrother.
 */
import { seniorSister } from '#drawing/people/speakers';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(seniorSister);
