import type { LevelStat } from '#tables/level_info';

/** How the stats that levels raise are shown: picture, frame and name. */
export const STATS: Record<LevelStat, { icon: string; frame: string; name: string }> = {
  1: { icon: 'djcz_icon_1', frame: 'ty_pzk_5', name: 'UIPropPopup_n_1' },
  2: { icon: 'djcz_icon_3', frame: 'ty_pzk_3', name: 'UIPropPopup_n_2' },
  3: { icon: 'djcz_icon_2', frame: 'ty_pzk_6', name: 'UIPropPopup_n_3' },
};
