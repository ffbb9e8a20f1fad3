import { GemDataManager } from '../../hero/GemDataManager';
import { RoleDataManager } from '../../hero/RoleDataManager';
import { RoleEquipDataManager } from '../../hero/RoleEquipDataManager';
import { OptionsDataManager } from '../../hub/OptionsDataManager';
import { PropDataManager } from '../../hub/PropDataManager';
import { LevelSelectionDataManager } from '../../modes/LevelSelectionDataManager';
import { SweepBoxDataManager } from '../../modes/SweepBoxDataManager';
import { PetDataManager } from '../../pets/PetDataManager';
import { RoleSkinDataManager } from '../../talents/RoleSkinDataManager';
import { vell } from '../vell';

/** What the records need before the first screen, in this order: old forms, gaps, new days and weeks. */
const STEPS: readonly (() => void)[] = [
  () => RoleDataManager.getInstance().ConvertLevelGrowthFormat(),
  () => PropDataManager.getInstance().RefreshProp(),
  () => RoleSkinDataManager.getInstance().RefreshDefaultSkin(),
  () => RoleEquipDataManager.getInstance().DefaultEquipWeapon(),
  () => SweepBoxDataManager.getInstance().UpdateOutGetBox(),
  () => PetDataManager.getInstance().IsNextTime(),
  () => SweepBoxDataManager.getInstance().IsNextTime(),
  () => LevelSelectionDataManager.getInstance().IsNextTime(),
  () => GemDataManager.getInstance().PlaceGemToGemList(),
  () => OptionsDataManager.getInstance().apply(),
];

export function prepareRecords(): void {
  for (const step of STEPS) {
    try {
      step();
    } catch (error) {
      // One record that can't be brought up to date must not keep the player out of the game.
      vell.log.error(`${step}: ${(error as Error).stack}`);
    }
  }
}
