import type { Pictures } from '../../drawing/Picture';
import { chestBanner } from '../../drawing/plates';

/** The grounds of the weapon box and the spell box. */
export default {
  wqbx_bg_1: () => chestBanner('red'),
  wqbx_bg_2: () => chestBanner('violet'),
} as Pictures;
