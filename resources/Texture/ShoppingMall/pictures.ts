import type { Pictures } from '#drawing/Picture';
import { chestBanner } from '#drawing/plates';
import { wordSeal } from '#drawing/seals';
import { stall } from '#drawing/stall';

/** The grounds of the weapon box and the spell box, and the seal on what is sold out. */
export default {
  wqbx_bg_1: () => chestBanner('red'),
  wqbx_bg_2: () => chestBanner('violet'),
  stall,
  sold_out: () => wordSeal(190, 76),
} as Pictures;
