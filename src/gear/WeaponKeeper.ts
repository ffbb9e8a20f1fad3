import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { GameEvent } from '#frame/types/GameEvent';
import type { Equipment, Weapon } from '#frame/types/GameItemData';
import { RedPointType } from '#frame/types/RedPointType';
import { type WeaponCategory, WeaponData, type WeaponType } from '#frame/types/WeaponData';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { GameItemManager } from '#items/GameItemManager';
import { weaponOf } from '#items/itemMakers';
import { weapon_info } from '#tables/weapon_info';
import { canFuse, FIRST_STARRED, LAST_COMMON, TOP_WEAPON } from './fusing';
import { weaponScore } from './values';

export class RoleEquipData extends IDataBase {
  /** All equipment and all weapons, worn or not. */
  haveEquipList: Equipment[] = [];
  haveWeaponList: Weapon[] = [];
}

const { Role, WeaponSynthesis } = RedPointType;

/** The hero's weapons: he carries one of each category and keeps the others. */
export abstract class WeaponKeeper extends DataManagerBase<RoleEquipData> {
  /** Only what isn't worn counts. */
  readonly maxWeaponCount = 240;
  readonly maxQuality = TOP_WEAPON;
  readonly coloursQuality = FIRST_STARRED;
  readonly syntheticQuality = LAST_COMMON;

  constructor() {
    super('RoleEquipData', RoleEquipData);
  }

  AddRoleWeapon(item: Weapon): void {
    this.Data.haveWeaponList.push(item);
    this.weaponsCounted();
  }

  /** Removes this very weapon, or the first of its twins when somebody holds a copy. */
  RemoveRoleWeapon(item: Weapon): void {
    this.removeWeapon(itselfOrTwin(this.Data.haveWeaponList, item));
  }

  RemoveRoleWeaponNoPutOn(item: Weapon): void {
    this.removeWeapon(this.FindUnwornWeapon(item));
  }

  /** This very weapon when it is in the bag, or its first twin there. */
  FindUnwornWeapon(item: Weapon): Weapon | undefined {
    return itselfOrTwin(this.GetAllWeapons(), item);
  }

  /** This very weapon, or the one whose copy somebody shows: of its twins the latest that was rolled like it, rather not a locked one. */
  FindOwnWeapon(item: Weapon): Weapon | undefined {
    const { haveWeaponList } = this.Data;
    if (haveWeaponList.includes(item)) return item;
    const { fluctuationValue } = item.weaponData;
    const alike = haveWeaponList.filter(
      weapon => isTwin(weapon, item) && weapon.weaponData.fluctuationValue === fluctuationValue,
    );
    return alike.findLast(({ weaponData }) => !weaponData.isLocked) ?? alike.at(-1);
  }

  GetCurrentWeapons(): Weapon[] {
    return this.Data.haveWeaponList;
  }

  /** What isn't worn. */
  GetAllWeapons(): Weapon[] {
    return this.Data.haveWeaponList.filter(weapon => !isPutOn(weapon));
  }

  GetCurrentPutOnWeapons(): Weapon[] {
    return this.Data.haveWeaponList.filter(isPutOn);
  }

  GetCurrentWeaponByType(category: WeaponCategory): Weapon | null {
    return this.GetCurrentPutOnWeapons().find(({ weaponData }) => weaponData.WeaponCategory === category) ?? null;
  }

  IsWeaponFull(): boolean {
    return this.GetAllWeapons().length >= this.maxWeaponCount;
  }

  /** A copy, as popups show it, stands for the weapon in the bag. */
  PutOnWeapon(item: Weapon): void {
    const own = this.FindOwnWeapon(item);
    if (!own) return;
    const worn = this.GetCurrentWeaponByType(own.weaponData.WeaponCategory);
    if (worn) worn.weaponData.isPutOn = false;
    own.weaponData.isPutOn = true;
    this.wornWeaponsChanged();
  }

  TakeOffAllWeapon(): void {
    for (const { weaponData } of this.Data.haveWeaponList) weaponData.isPutOn = false;
    this.wornWeaponsChanged();
  }

  AddLockedWeapon(item: Weapon): void {
    this.lockWeapon(item, true);
  }

  RemoveLockedWeapon(item: Weapon): void {
    this.lockWeapon(item, false);
  }

  IsWeaponLocked(item: Weapon): boolean {
    this.WeaponDataIsLockedNull(item);
    return item.weaponData.isLocked;
  }

  WeaponDataIsLockedNull(item: Weapon): void {
    if (item.weaponData.isLocked != null) return;
    item.weaponData = this.GetNewWeaponData(item.weaponData);
    this.Save();
  }

  GetNewWeaponData(old: WeaponData): WeaponData {
    return fill(new WeaponData(), old, { isLocked: false, isPerfect: old.isPerfect ?? false });
  }

  GetWeaponByIdAndType(id: number, type: WeaponType): Weapon[] | null {
    const found = this.Data.haveWeaponList.filter(weapon => weapon.id === id && weapon.weaponData.WeaponType === type);
    return found.length > 0 ? found : null;
  }

  GetWeaponByIdTypeAndQuality(id: number, type: WeaponType, quality: number): Weapon[] | null {
    const found = this.GetWeaponByIdAndType(id, type)?.filter(weapon => weapon.quality === quality) ?? [];
    return found.length > 0 ? found : null;
  }

  /** Those with stars, whatever their quality. */
  GetWeaponByIdTypeAndQualityGreaterThan(id: number, type: WeaponType, _quality?: number): Weapon[] | null {
    const found = this.GetWeaponByIdAndType(id, type)?.filter(({ quality }) => quality >= this.coloursQuality) ?? [];
    return found.length > 0 ? found : null;
  }

  /** What a weapon falls apart into: itself one quality lower, and random ones in place of what was melted into it. */
  GetDecomposedWeapons(item: Weapon): Weapon[] {
    const items = GameItemManager.instance;
    const quality = item.quality - 1;
    const itself = fill(items.roleClone(item), { quality });
    const materials = Array.from({ length: item.quality > this.coloursQuality ? 1 : 2 }, () =>
      items.GetWeaponOrMagicByQuality(quality),
    );
    return [itself, ...materials];
  }

  /** Worn ones first, then the best; the store keeps this order. */
  SortRoleEquipment(reverse: boolean): Weapon[] {
    const { haveWeaponList } = this.Data;
    haveWeaponList.sort(
      (a, b) =>
        Number(isPutOn(b)) - Number(isPutOn(a)) ||
        b.quality - a.quality ||
        a.weaponData.WeaponCategory - b.weaponData.WeaponCategory ||
        a.id - b.id,
    );
    return reverse ? haveWeaponList.reverse() : haveWeaponList;
  }

  /** At the start of the game: nobody goes into battle with bare hands. */
  DefaultEquipWeapon(): void {
    if (this.GetCurrentPutOnWeapons().length > 0) return;
    const sword =
      GameItemManager.instance.GetWeaponOrMagicByQualityAndTypeAndId(1, 2) ?? weaponOf(weapon_info.row(1), 1, 1);
    this.AddRoleWeapon(sword);
    this.PutOnWeapon(sword);
  }

  /** Whether a weapon is rated higher than the one that the hero carries in its place. */
  IsBetterWeapon(weapon: Weapon): boolean {
    const worn = this.GetCurrentWeaponByType(weapon.weaponData.WeaponCategory);
    const score = (item: Weapon) => weaponScore(weapon_info.get(item.id), item);
    return !worn || score(weapon) > score(worn);
  }

  /** Whether weapons can be made into a better one. */
  WeaponSynthesisRedPoint(): boolean {
    return this.Data.haveWeaponList.some(weapon => this.canRaise(weapon));
  }

  /** Whether the weapon itself could become better. What the hero wears is no material. */
  canRaise(weapon: Weapon): boolean {
    return canFuse(weapon, this.GetAllWeapons());
  }

  /** What a weapon would become. */
  GetTemporaryUpEquip(item: Weapon): Weapon {
    return fill(GameItemManager.instance.roleClone(item), { quality: item.quality + 1 });
  }

  private lockWeapon(item: Weapon, isLocked: boolean): void {
    this.WeaponDataIsLockedNull(item);
    item.weaponData.isLocked = isLocked;
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_WeaponChange);
  }

  private removeWeapon(item: Weapon | undefined): void {
    this.Data.haveWeaponList = this.Data.haveWeaponList.filter(weapon => weapon !== item);
    this.weaponsCounted();
  }

  private weaponsCounted(): void {
    this.Save();
    this.refreshSynthesisBadge();
  }

  /** What is worn is no material. */
  private refreshSynthesisBadge(): void {
    RedPointManager.instance.updateRedPointEvent(WeaponSynthesis, Role);
  }

  private wornWeaponsChanged(): void {
    RoleDataManager.getInstance().markBattlePropertyDirty();
    this.Save();
    this.refreshSynthesisBadge();
    vell.message.dispatchEvent(GameEvent.Event_WeaponChange);
  }
}

const isPutOn = ({ weaponData }: Weapon) => weaponData.isPutOn;

const isTwin = (a: Weapon, b: Weapon) =>
  a.id === b.id && a.quality === b.quality && a.weaponData.WeaponType === b.weaponData.WeaponType;

const itselfOrTwin = (weapons: readonly Weapon[], item: Weapon) =>
  weapons.find(weapon => weapon === item) ?? weapons.find(weapon => isTwin(weapon, item));
