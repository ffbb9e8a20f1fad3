/*
 * Builds the soulHound demon; every call uses the same description.
 */
import { soulHound } from '#drawing/demons/soulHound';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(soulHound);
