/*
 * Builds the fiveThunders drawing, which shares a module with thunderDrums.
 */
import { fiveThunders } from '#drawing/effects/thunder';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(fiveThunders());
