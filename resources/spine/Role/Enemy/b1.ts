/*
 * Builds sedanBride, a ready description that is passed, not called.
 */
import { sedanBride } from '#drawing/demons/sedanBride';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(sedanBride);
