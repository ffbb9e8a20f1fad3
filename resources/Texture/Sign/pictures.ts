import type { Pictures } from '#drawing/Picture';
import { cardPlate } from '#drawing/plates';
import { checkSeal } from '#drawing/seals';

/** A day's card at check-in: the reward and the bonus, and both of the seventh day. The seal stands on what was taken. */
export default {
  qrqd_bg_2: () => cardPlate('#7f72c8', '#3f3180'),
  qrqd_bg_3: () => cardPlate('#5fc0b8', '#1b5a72'),
  qrqd_bg_4: () => cardPlate('#ff8a5a', '#a5253c'),
  qrqd_bg_5: () => cardPlate('#ffd66b', '#d0702c'),
  taken: checkSeal,
} as Pictures;
