import { fill } from '#engine/fill';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { RandomExtension } from '#frame/util/RandomExtension';
import { vell } from '#frame/vell';
import type { dig_info } from '#tables/dig_info';
import { Axle, TreasureHuntInfo, TreasureHuntReward } from './TreasureHuntInfo';

/** What lies where on a layer of the sealed demon tomb. */

/** Columns of the wall. */
export const COLUMNS = 5;

/** Columns and rows that a statue covers, by the number of its odds in `dig_b`. */
const STATUES = { 1: [1, 1], 2: [2, 2], 3: [2, 3] } as const;

/** Which statue a layer hides. */
export function statueOf({ Treasure_1, Treasure_4, Treasure_6 }: dig_info): keyof typeof STATUES {
  if (Treasure_1) return 1;
  if (Treasure_4) return 2;
  return Treasure_6 ? 3 : 1;
}

/** The bricks of a layer, row by row. */
export const newCells = (count: number): TreasureHuntInfo[] =>
  Array.from({ length: count }, (_, i) =>
    fill(new TreasureHuntInfo(), { axle: place(i % COLUMNS, Math.floor(i / COLUMNS)) }),
  );

/** The statue first, then gold, diamonds, magic stones and bombs, as many as there is room for. */
export function bury(layer: dig_info, cellCount: number): TreasureHuntReward[] {
  const free = newCells(cellCount).map(({ axle }) => axle);
  const take = (cell: Axle) => free.splice(free.indexOf(cell), 1);

  const [width, height] = STATUES[statueOf(layer)];
  const left = vell.random.getRandomInt(0, COLUMNS - width + 1);
  const top = vell.random.getRandomInt(0, Math.ceil(cellCount / COLUMNS) - height + 1);
  const isStatue = ({ xAxle, yAxle }: Axle) =>
    left <= xAxle && xAxle < left + width && top <= yAxle && yAxle < top + height;
  const statue = free.filter(isStatue).sort((a, b) => a.xAxle - b.xAxle || a.yAxle - b.yAxle);
  const rewards = [reward({ axleList: statue.flatMap(take), isTreasure: true })];

  const { Gold, Diamond, Prop } = GameItemType;
  const finds: [count: number, find: () => Partial<TreasureHuntReward>][] = [
    [layer.Article_1, () => ({ itemData: GameItemData.of(Gold, 0, layer.Article_1_n) })],
    [layer.Article_2, () => ({ itemData: GameItemData.of(Diamond, 0, layer.Article_2_n) })],
    [layer.Article_3, () => ({ itemData: GameItemData.of(Prop, PropId.SmallMagicStone, layer.Article_3_n) })],
    [layer.Article_4, () => ({ isBomb: true })],
  ];
  for (const [count, find] of finds) {
    for (let i = 0; i < count && free.length > 0; i++) {
      rewards.push(reward({ ...find(), axleList: take(RandomExtension.GetRandomItem(free)) }));
    }
  }
  return rewards;
}

const place = (xAxle: number, yAxle: number) => fill(new Axle(), { xAxle, yAxle });
const reward = (parts: Partial<TreasureHuntReward>) => fill(new TreasureHuntReward(), parts);
