import { GameItemData } from '#frame/types/GameItemData';
import type { GameItemType } from '#frame/types/GameItemType';
import { RandomExtension } from '#frame/util/RandomExtension';
import { vell } from '#frame/vell';
import { GameItemManager } from '#items/GameItemManager';
import { numberedReward } from '#items/rewards';
import { tower_box_info } from '#tables/tower_box_info';
import type { TownTowerDataManager } from './TownTowerDataManager';

/** What a battle in the tower pays when the Monster King fell so many times, each thing once. */
export function towerLoot(boxes: number, tower: TownTowerDataManager): GameItemData[] {
  const row = tower_box_info.getAll().find(({ Box_min, Box_max }) => Box_min <= boxes && boxes <= Box_max);
  if (!row) return [];
  const sure = [
    ranged(row.Getprop_1, row.GetType_1, row.GetCount_1),
    ranged(row.Getprop_2, row.GetType_2, row.GetCount_2),
    ranged(row.Getprop_3, row.GetType_3, row.GetCount_3),
  ];
  const extras = row.Type_ew > vell.random.fraction() ? extrasOf(row, tower) : [];
  return GameItemManager.instance.MergeAwardListSingle([...sure.filter(item => item.count > 0), ...extras]);
}

/** Eggs, skill books or pet locks. On a day that has brought many eggs there are no more of them. */
function extrasOf(row: tower_box_info, tower: TownTowerDataManager): GameItemData[] {
  const others = [
    () => GameItemData.of(row.Getprop_5, RandomExtension.GetRandomItem(row.GetType_5), row.GetCount_5),
    () => GameItemData.of(row.Getprop_6, row.GetType_6, between(row.GetCount_6)),
  ];
  const egg = () => {
    tower.AddEggCount(1);
    return numberedReward(row, 4);
  };
  return Array.from({ length: between(row.Type_lx) }, () => {
    const choice = tower.Data.eggCount < row.egg_max ? [egg, ...others] : others;
    return RandomExtension.GetRandomItem(choice)();
  });
}

/** A reward whose count has only one number is none. */
const ranged = (type: GameItemType, id: number, count: readonly number[]) =>
  GameItemData.of(type, id, count.length > 1 ? between(count) : 0);

/** A single number stands for itself. */
const between = ([least, most = least]: readonly number[]) => vell.random.getRandomInt(least, most + 1);
