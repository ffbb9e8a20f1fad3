import type { Pictures } from '#drawing/Picture';
import { rowPlate } from '#drawing/plates';

/** What a new level brings: attack, defence, HP. */
export default {
  djts_bg_1: () => rowPlate('#f0705a', '#8a1f3c'),
  djts_bg_2: () => rowPlate('#6f8cf0', '#2a3690'),
  djts_bg_3: () => rowPlate('#63c98a', '#1a6458'),
} as Pictures;
