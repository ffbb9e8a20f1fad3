import type { EquipType } from '#frame/types/EquipData';
import type { Equipment, Weapon } from '#frame/types/GameItemData';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import type { HeadlessGame } from '#headless';
import { UIRoleEquip } from '#hero/screens/UIRoleEquip';
import { GameItemManager } from '#items/GameItemManager';
import { enterHub, goToPage, HERO } from '#tests/hub/screens/hubGame';
import { screen } from '#tests/player';

export const page = () => screen(UIRoleEquip);

/** A piece in the hero's bag; its main stat decides how good it is. */
export function piece(type: EquipType, worth: number, { quality = 1, level = 1, worn = false } = {}): Equipment {
  const store = RoleEquipDataManager.getInstance();
  const made = GameItemManager.instance.GetEquipByQualityTypeStageLevel(quality, type, 0, level);
  made.equipData.equipMainEntry.entryValue = worth;
  made.equipData.equipEntryList = [];
  store.AddRoleEquip(made);
  if (worn) store.SetEquipApparel(made);
  return made;
}

export function weapon(quality: number, id = 1): Weapon {
  const made = GameItemManager.instance.GetWeaponOrMagicByQualityAndTypeAndId(quality, id)!;
  RoleEquipDataManager.getInstance().AddRoleWeapon(made);
  return made;
}

/** A player goes to the hero's page by its tab. */
export async function enterHeroPage(prepare: () => void = () => {}): Promise<HeadlessGame> {
  const game = await enterHub();
  prepare();
  await goToPage(game, HERO);
  return game;
}
