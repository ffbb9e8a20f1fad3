import type { Pictures } from '#drawing/Picture';
import { rowPlate } from '#drawing/plates';

/** A milestone whose reward can be claimed, and one that lies ahead. */
export default {
  tgyg_bg_3: () => rowPlate('#ffd98a', '#e08a3c'),
  tgyg_bg_4: () => rowPlate('#6a5ab0', '#372a6c'),
} as Pictures;
