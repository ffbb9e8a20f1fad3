import { PhysicalPowerDataManager } from '#features/PhysicalPowerDataManager';
import { RankingDataManager } from '#features/RankingDataManager';
import { ShoppingMallDataManager } from '#features/ShoppingMallDataManager';
import { SignDataManager } from '#features/SignDataManager';
import { TaskDataManager } from '#features/TaskDataManager';
import { TreasureHuntDataManager } from '#features/TreasureHuntDataManager';
import { VIPPrivilegeDataManager } from '#features/VIPPrivilegeDataManager';
import { GuideManager } from '#guides/GuideManager';
import { GemDataManager } from '#hero/GemDataManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { RoleEquipDataManager } from '#hero/RoleEquipDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { OptionsDataManager } from '#hub/OptionsDataManager';
import { PropDataManager } from '#hub/PropDataManager';
import { ChasmDataManager } from '#modes/ChasmDataManager';
import { LevelSelectionDataManager } from '#modes/LevelSelectionDataManager';
import { MonsterElixirDataManager } from '#modes/MonsterElixirDataManager';
import { SweepBoxDataManager } from '#modes/SweepBoxDataManager';
import { TownTowerDataManager } from '#modes/TownTowerDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { PetEggDataManager } from '#pets/PetEggDataManager';
import { BILIBILIDataManager } from '#platform/BILIBILIDataManager';
import { RoleSkinDataManager } from '#talents/RoleSkinDataManager';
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
