/*
 * Sets the camp's yields for twenty bands of five, from 1–5 to 96–100; limits and gift grow in
 * proportion to the band, while the intervals stay fixed.
 */
import { rows } from '#config/rows';
import { GameItemType } from '#frame/types/GameItemType';
import type { CampColumns } from '#tables/tk_hook_info';

export default rows(
  20,
  (key): CampColumns => ({
    gk_min: 5 * key - 4,
    gk_max: 5 * key,
    food_t: 60,
    food_max: 100 * key,
    wood_t: 90,
    wood_max: 80 * key,
    stone_t: 120,
    stone_max: 60 * key,
    Gift_t: 3600,
    Gift_c: 1,
    Gift_max: 8,
    GiftType: GameItemType.Gold,
    GiftItemID: 0,
    GiftCount: 100 * key,
  }),
);
