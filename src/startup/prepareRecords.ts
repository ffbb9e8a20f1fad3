import { MonsterElixirDataManager } from '#features/cores/MonsterElixirDataManager';
import { SweepBoxDataManager } from '#features/onlineChests/SweepBoxDataManager';
import { RankingDataManager } from '#features/ranking/RankingDataManager';
import { ShoppingMallDataManager } from '#features/shop/ShoppingMallDataManager';
import { SignDataManager } from '#features/signIn/SignDataManager';
import { PhysicalPowerDataManager } from '#features/stamina/PhysicalPowerDataManager';
import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { TreasureHuntDataManager } from '#features/tomb/TreasureHuntDataManager';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { GemDataManager } from '#gems/GemDataManager';
import { GuideManager } from '#guides/GuideManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { OptionsDataManager } from '#hub/settings/OptionsDataManager';
import { PropDataManager } from '#items/PropDataManager';
import { ChasmDataManager } from '#modes/abyss/ChasmDataManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { PetEggDataManager } from '#pets/PetEggDataManager';
import { BILIBILIDataManager } from '#platform/miniGameHosts/BILIBILIDataManager';
import { attempt } from './attempt';
import { wakeCountdowns } from './wakeCountdowns';

/** What the records need before the first screen, in this order: old forms and gaps, then new days and weeks. */
const STEPS: readonly (() => void)[] = [
  () => GuideManager.instance.init(),
  () => BILIBILIDataManager.getInstance().IsNextDay(),
  () => RoleDataManager.getInstance().ConvertLevelGrowthFormat(),
  () => PropDataManager.getInstance().RefreshProp(),
  () => RoleSkinDataManager.getInstance().RefreshDefaultSkin(),
  () => RoleEquipDataManager.getInstance().DefaultEquipWeapon(),
  wakeCountdowns,
  () => SweepBoxDataManager.getInstance().UpdateOutGetBox(),
  () => PhysicalPowerDataManager.getInstance().IsNextTime(),
  () => ShoppingMallDataManager.getInstance().IsNextTime(),
  () => VIPPrivilegeDataManager.getInstance().IsNextTime(),
  () => TaskDataManager.getInstance().IsNextTime(),
  () => TreasureHuntDataManager.getInstance().RefreshIsRecoverShovel(),
  () => TreasureHuntDataManager.getInstance().IsNextTime(),
  () => SignDataManager.getInstance().IsNextTime(),
  () => PetEggDataManager.getInstance().IsNextTime(),
  () => RankingDataManager.getInstance().IsNextTime(),
  () => PetDataManager.getInstance().IsNextTime(),
  () => ChasmDataManager.getInstance().IsNextTime(),
  () => TownTowerDataManager.getInstance().IsNextTime(),
  () => SweepBoxDataManager.getInstance().IsNextTime(),
  () => LevelSelectionDataManager.getInstance().IsNextTime(),
  () => GemDataManager.getInstance().PlaceGemToGemList(),
  () => MonsterElixirDataManager.getInstance().IsNextTime(),
  () => OptionsDataManager.getInstance().apply(),
  () => HistoryDataManager.getInstance().IsNextTime(),
];

export function prepareRecords(): void {
  for (const step of STEPS) attempt(step);
}
