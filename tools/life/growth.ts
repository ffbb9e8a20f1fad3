import { RoleDataManager } from '../../src/hero/RoleDataManager';
import { RoleEquipDataManager } from '../../src/hero/RoleEquipDataManager';
import { HistoryDataManager } from '../../src/hub/HistoryDataManager';
import { PlayerDataManager } from '../../src/hub/PlayerDataManager';
import { GameDataManager } from '../../src/modes/GameDataManager';

/** What is worth knowing of a player at the end of a day, column by column. */
export const GROWTH: Record<string, () => number> = {
  battles: () => HistoryDataManager.getInstance().Data.battleCount,
  'campaign level': () => GameDataManager.getInstance().Data.level,
  rebirths: () => RoleDataManager.getInstance().Data.reincarnationCount,
  level: () => RoleDataManager.getInstance().GetRoleLevel(),
  'fight number': () => RoleDataManager.getInstance().GetRoleBattleInfo(),
  'equipment quality': () => average(RoleEquipDataManager.getInstance().GetCurrentEquips(), ({ quality }) => quality),
  'best weapon': () =>
    Math.max(
      ...RoleEquipDataManager.getInstance()
        .GetCurrentWeapons()
        .map(({ quality }) => quality),
    ),
  gold: () => PlayerDataManager.getInstance().Data.gold,
  diamonds: () => PlayerDataManager.getInstance().Data.diamond,
  'VIP points': () => PlayerDataManager.getInstance().Data.vipIntegral,
};

export const growth = (): Record<string, number> =>
  Object.fromEntries(Object.entries(GROWTH).map(([name, read]) => [name, read()]));

function average<T>(things: readonly T[], value: (thing: T) => number): number {
  const sum = things.reduce((all, thing) => all + value(thing), 0);
  return things.length > 0 ? Math.round((10 * sum) / things.length) / 10 : 0;
}
