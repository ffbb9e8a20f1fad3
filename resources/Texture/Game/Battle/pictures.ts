import { spellCard } from '#drawing/kit';
import type { Picture, Pictures } from '#drawing/Picture';
import { place } from '#drawing/paint';

/** The paper of a spell card: 6 when it can be paid, 5 when not. */
const card = (lit: boolean): Picture => ({ width: 180, height: 236, svg: place(6, 6, 0, 1, spellCard(lit)) });

export default {
  zd_bg_5: () => card(false),
  zd_bg_6: () => card(true),
} as Pictures;
