import { Component } from '#engine/Component';
import { ScrollView } from '#engine/controls/ScrollView';
import { Node, type Point } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import type { Weapon } from '#frame/types/GameItemData';
import { percent } from '#frame/util/percent';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { fillRows } from '#frame/widgets/fillRows';
import { decomposeWeapon } from '#gear/decomposition';
import { titleBandPath, weaponName, weaponQualityName } from '#gear/looks';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { starsOf } from '#gear/tables';
import { damageFactor, weaponScore } from '#gear/values';
import { weapon_fw_info } from '#tables/weapon_fw_info';
import { weapon_info } from '#tables/weapon_info';
import { EquipItem } from './EquipItem';
import type { UIWeaponInfoPopup } from './UIWeaponInfoPopup';
import { WeaponentryItem } from './WeaponentryItem';
import { WeaponentryStarItem } from './WeaponentryStarItem';

/** A card with everything about a weapon, and what can be done with it. */
export class WeaponInfoItem extends Component.links({
  equipItem: EquipItem,
  title: Label,
  titleBg: Sprite,
  qualityName: Label,
  grade: Label,
  multiplyingPower: Label,
  weaponDes: Label,
  scrollView: ScrollView,
  itemGroup: Node,
  /** Only weapons with stars have these. */
  starParts: [Node] as const,
  addition: Label,
  starNumber: Label,
  staraWakeningGroup: Node,
  putOn: Node,
  btnGroup: Node,
  outfit: ButtonExt,
  resolve: ButtonExt,
}) {
  private weapon!: Weapon;
  private popup!: UIWeaponInfoPopup;

  /** `isOwned`: the hero has this very weapon and may lock it. */
  UpdateItem(weapon: Weapon, popup: UIWeaponInfoPopup, isOwned: boolean): void {
    this.weapon = weapon;
    this.popup = popup;
    const { id, quality, weaponData } = weapon;
    const info = weapon_info.row(id);
    this.equipItem.UpdateUI(weapon, isOwned);
    // This is the card that a tap would open.
    this.equipItem.setShowInfoAction(() => {});
    this.title.text = weaponName(info, quality);
    this.titleBg.picture = titleBandPath(quality);
    this.qualityName.text = weaponQualityName(weaponData.WeaponType, quality);
    this.grade.text = weaponScore(info, weapon);
    this.multiplyingPower.text = percent(damageFactor(weapon) * info.Type_xs);
    this.weaponDes.text = text(info.Des);

    const stars = starsOf(quality);
    for (const part of this.starParts) part.active = stars > 0;
    this.starNumber.text = stars;
    this.addition.text = percent(info.DPS * stars);
    this.showEffects(weapon);
    this.scrollView.scrollTo(0);
  }

  override start(): void {
    this.outfit.onClick(() => this.onClickOutfit());
    this.resolve.onClick(() => this.onClickResolve());
  }

  onClickOutfit(): void {
    RoleEquipDataManager.getInstance().PutOnWeapon(this.weapon);
    this.popup.Hide();
  }

  onClickResolve(): void {
    if (decomposeWeapon(this.weapon)) this.popup.Hide();
  }

  OpenWeaponEntryDes(foot: Point, states: readonly number[]): void {
    this.popup.OpenWeaponEntryDes(foot, states);
  }

  private showEffects({ id, quality }: Weapon): void {
    const rows = weapon_fw_info.getAll().filter(({ weapon_ID }) => Number(weapon_ID) === id);
    const effects = rows.filter(({ Type_ID }) => starsOf(Type_ID) === 0);
    const awakenings = starsOf(quality) > 0 ? rows.filter(({ Type_ID }) => starsOf(Type_ID) > 0) : [];
    fillRows(this.itemGroup, effects, `${Const.Prefab_UI_RoleEquip}weaponentryItem`, (line, effect) =>
      line.getComponent(WeaponentryItem)!.UpdateItem(effect, quality, this),
    );
    fillRows(
      this.staraWakeningGroup,
      awakenings,
      `${Const.Prefab_UI_RoleEquip}weaponentryStarItem`,
      (line, awakening) => line.getComponent(WeaponentryStarItem)!.UpdateItem(awakening, quality),
    );
  }
}
