import { beforeEach, expect, it } from 'vitest';
import { Random } from '#engine/services/Random';
import { RankingDataManager } from '#features/ranking/RankingDataManager';
import { gk_list_info } from '#tables/gk_list_info';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const board = () => RankingDataManager.getInstance().ranking();
const random = new Random(3);
const chance = Array.from({ length: 500 }, () => random.fraction());

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables, chance });
});

it('has thirty places, each more popular than the next, shared out within the groups', () => {
  expect(board().map(({ rank }) => rank)).toEqual(Array.from({ length: 30 }, (_, i) => i + 1));
  for (const { rank, weaponParamId, heatCount } of board()) {
    const { Man_min, Man_max } = gk_list_info.row(rank);
    expect(Math.ceil(weaponParamId / 5)).toBe(Math.ceil(rank / 5));
    expect(heatCount).toBeGreaterThanOrEqual(Man_min);
    expect(heatCount).toBeLessThanOrEqual(Man_max);
  }
  const sources = board().map(({ propParamId }) => propParamId);
  expect(new Set(sources).size).toBe(30);
});

it('stays for the day', () => {
  RankingDataManager.getInstance().IsNextTime();
  const today = structuredClone(board());
  game.sleepUntil('2024-05-01 23:00');
  game = game.restart();
  RankingDataManager.getInstance().IsNextTime();
  expect(board()).toEqual(today);
  game.sleepUntil('2024-05-02');
  RankingDataManager.getInstance().IsNextTime();
  expect(RankingDataManager.getInstance().GetRanking()).toEqual([]);
});
