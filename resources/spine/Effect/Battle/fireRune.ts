/*
 * Builds the runeFire drawing from the fires module when called.
 */
import { runeFire } from '#drawing/effects/fires';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(runeFire());
