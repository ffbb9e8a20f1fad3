/*
 * Builds the dropGlow figure from a fixed list of eight names.
 */
import { dropGlow } from '#drawing/effects/dropGlow';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () =>
  buildFigure(dropGlow(['pz_bai', 'pz_lv', 'pz_lan', 'pz_zi', 'pz_jin', 'pz_fen', 'pz_qing', 'pz_cai']));
