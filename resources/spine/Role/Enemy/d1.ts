/*
 * Builds the paperFootman demon; the description is passed, not called.
 */
import { paperFootman } from '#drawing/demons/paperFootman';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(paperFootman);
