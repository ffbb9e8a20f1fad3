/*
 * Builds the talismanGhost demon from its ready description when called.
 */
import { talismanGhost } from '#drawing/demons/talismanGhost';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(talismanGhost);
