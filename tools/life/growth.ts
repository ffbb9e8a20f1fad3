import { TreasureHuntDataManager } from '#features/tomb/TreasureHuntDataManager';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { ChasmDataManager } from '#modes/abyss/ChasmDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';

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
