/*
 * Builds stiffAbbot; every call hands over the same imported description.
 */
import { stiffAbbot } from '#drawing/demons/stiffAbbot';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(stiffAbbot);
