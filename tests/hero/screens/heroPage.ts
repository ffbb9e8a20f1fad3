import type { Component } from '#engine/Component';
import { UIID } from '#frame/screens/UIID';
import type { EquipType } from '#frame/types/EquipData';
import { GameItemData } from '#frame/types/GameItemData';
import type { GameItemType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { RoleEquipDataManager } from '#hero/RoleEquipDataManager';
import { UIRoleEquip } from '#hero/screens/UIRoleEquip';
import { GameItemManager } from '#hub/GameItemManager';
import { UIMain } from '#hub/screens/UIMain';
import { enterHub } from '#tests/hub/screens/hubGame';

/** An open screen by its class. */
export const screen = <T extends Component>(kind: abstract new () => T): T =>
  vell.gui.get(UIID[kind.name as keyof typeof UIID])!.getComponent(kind)!;

/** Whether a screen is open. */
export const isOpen = (id: UIID): boolean => vell.gui.get(id) !== null;

export const page = () => screen(UIRoleEquip);

export const give = (type: GameItemType, id: number, count: number, quality = 0) =>
  GameItemManager.instance.AddGameItem(GameItemData.of(type, id, count, quality));

/** A piece in the hero's bag; its main stat decides how good it is. */
export function piece(type: EquipType, worth: number, { quality = 1, level = 1, worn = false } = {}): GameItemData {
  const store = RoleEquipDataManager.getInstance();
  const made = GameItemManager.instance.GetEquipByQualityTypeStageLevel(quality, type, 0, level);
  made.equipData!.equipMainEntry.entryValue = worth;
  made.equipData!.equipEntryList = [];
  store.AddRoleEquip(made);
  if (worn) store.SetEquipApparel(made);
  return made;
}

export function weapon(quality: number, id = 1): GameItemData {
  const made = GameItemManager.instance.GetWeaponOrMagicByQualityAndTypeAndId(quality, id)!;
  RoleEquipDataManager.getInstance().AddRoleWeapon(made);
  return made;
}

/** A player goes to the hero's page by its tab. */
export async function enterHeroPage(prepare: () => void = () => {}): Promise<HeadlessGame> {
  const game = await enterHub();
  prepare();
  game.press(screen(UIMain).toggleGroup[1].node);
  await game.run(0.5);
  return game;
}
