import { TreasureHuntDataManager } from '#features/TreasureHuntDataManager';
import { VIPPrivilegeDataManager } from '#features/VIPPrivilegeDataManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { RoleEquipDataManager } from '#hero/RoleEquipDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { PlayerDataManager } from '#hub/PlayerDataManager';
import { ChasmDataManager } from '#modes/ChasmDataManager';
import { GameDataManager } from '#modes/GameDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import { RoleSkinDataManager } from '#talents/RoleSkinDataManager';
import { RoleTaoistMagicDataManager } from '#talents/RoleTaoistMagicDataManager';

/** What is worth knowing of a player at the end of a day, column by column. */
export const GROWTH: Record<string, () => number> = {
  battles: () => HistoryDataManager.getInstance().Data.battleCount,
  'campaign level': () => GameDataManager.getInstance().Data.level,
  rebirths: () => RoleDataManager.getInstance().Data.reincarnationCount,
  level: () => RoleDataManager.getInstance().GetRoleLevel(),
  'fight number': () => RoleDataManager.getInstance().GetRoleBattleInfo(),
  'equipment quality': () => average(RoleEquipDataManager.getInstance().GetCurrentEquips(), ({ quality }) => quality),
  'best weapon': () => highest(RoleEquipDataManager.getInstance().GetCurrentWeapons(), ({ quality }) => quality),
  talents: () => RoleGeniusDataManager.getInstance().Data.litGeniusList.length,
  spell: () =>
    highest(RoleTaoistMagicDataManager.getInstance().Data.haveTaoistMagic, spell => spell.taoistMagicData.magicLevel),
  partner: () => highest(RoleSkinDataManager.getInstance().Data.haveSkinList, ({ skinData }) => skinData.skinLevel),
  pet: () => highest(PetDataManager.getInstance().Data.petList, pet => pet.petInDetailData.petLevel),
  relic: () => ChasmDataManager.getInstance().Data.currentLevel,
  tomb: () => TreasureHuntDataManager.getInstance().Data.tier,
  VIP: () => VIPPrivilegeDataManager.getInstance().Data.vipLevel,
  gold: () => PlayerDataManager.getInstance().Data.gold,
  diamonds: () => PlayerDataManager.getInstance().Data.diamond,
  'VIP points': () => PlayerDataManager.getInstance().Data.vipIntegral,
};

export const growth = (): Record<string, number> =>
  Object.fromEntries(Object.entries(GROWTH).map(([name, read]) => [name, read()]));

const highest = <T>(things: readonly T[], value: (thing: T) => number) => Math.max(0, ...things.map(value));

function average<T>(things: readonly T[], value: (thing: T) => number): number {
  const sum = things.reduce((all, thing) => all + value(thing), 0);
  return things.length > 0 ? Math.round((10 * sum) / things.length) / 10 : 0;
}
