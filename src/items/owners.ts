import { SweepBoxDataManager } from '#features/onlineChests/SweepBoxDataManager';
import { PhysicalPowerDataManager } from '#features/stamina/PhysicalPowerDataManager';
import { TaskDataManager } from '#features/tasks/TaskDataManager';
import type { Services } from '#frame/services/Services';
import type { GameItemData } from '#frame/types/GameItemData';
import { BoxType, GameItemType } from '#frame/types/GameItemType';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { GemDataManager } from '#gems/GemDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { PropDataManager } from './PropDataManager';

const chest =
  (type: BoxType) =>
  ({ count }: GameItemData) =>
    SweepBoxDataManager.getInstance().AddBox(type, count);

const keepers: Services['owners']['keepers'] = {
  [GameItemType.Equip]: item => RoleEquipDataManager.getInstance().AddRoleEquip(item),
  [GameItemType.Prop]: item => PropDataManager.getInstance().AddProp(item),
  [GameItemType.Gem]: item => GemDataManager.getInstance().AddGem(item),
  [GameItemType.Weapon]: item => RoleEquipDataManager.getInstance().AddRoleWeapon(item),
  [GameItemType.TaoistMagicAdvancementMaterial]: item =>
    RoleTaoistMagicDataManager.getInstance().AddAdvancementMaterial(item),
  [GameItemType.Pet]: item => PetDataManager.getInstance().AddPet(item),
  [GameItemType.Skin]: item => RoleSkinDataManager.getInstance().AddSkin(item),
};

const counters: Services['owners']['counters'] = {
  [GameItemType.Gold]: ({ count }) => PlayerDataManager.getInstance().addGold(count),
  [GameItemType.Diamond]: ({ count }) => PlayerDataManager.getInstance().addDiamond(count),
  [GameItemType.vipintegral]: ({ count }) => PlayerDataManager.getInstance().addVIPIntegral(count),
  [GameItemType.BronzeBox]: chest(BoxType.BronzeBox),
  [GameItemType.SilverBox]: chest(BoxType.SilverBox),
  [GameItemType.GoldBox]: chest(BoxType.GoldBox),
  [GameItemType.DiamondBox]: chest(BoxType.DiamondBox),
  // Granted stamina may exceed the cap.
  [GameItemType.PhysicalPower]: ({ count }) => PhysicalPowerDataManager.getInstance().AddPhysicalPower(count, true),
  [GameItemType.TaoistMagicFragment]: ({ id, count }) =>
    RoleTaoistMagicDataManager.getInstance().AddTaoistMagicMaterial(id, count),
  // Pet fragments are props; this kind only shows them.
  [GameItemType.PetDebris]: () => {},
  [GameItemType.Vitality]: ({ id, count }) =>
    id === 1
      ? TaskDataManager.getInstance().AddDayLiveness(count)
      : TaskDataManager.getInstance().AddWeekLiveness(count),
  [GameItemType.TownTowerSoulStone]: ({ count }) => TownTowerDataManager.getInstance().AddTownTowerCurrency(count),
};

export const OWNERS: Services['owners'] = { keepers, counters };
