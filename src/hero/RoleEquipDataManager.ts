import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { EquipData, type EquipSpiritData, type EquipType } from '#frame/types/EquipData';
import { GameEvent } from '#frame/types/GameEvent';
import type { GameItemData } from '#frame/types/GameItemData';
import { RedPointType } from '#frame/types/RedPointType';
import { type WeaponCategory, WeaponData, type WeaponType } from '#frame/types/WeaponData';
import { vell } from '#frame/vell';
import { GameItemManager } from '#hub/GameItemManager';
import { weaponOf } from '#hub/itemMakers';
import { refuse } from '#hub/notices';
import { RedPointManager } from '#hub/RedPointManager';
import type { equip_cz_info } from '#tables/equip_cz_info';
import { weapon_info } from '#tables/weapon_info';
import { investedIn, refundOf } from './decomposition';
import {
  equipFramePath,
  equipIcon,
  equipIconPath,
  equipName,
  equipQualityName,
  weaponIcon,
  weaponIconPath,
  weaponName,
  weaponQualityName,
} from './gear/looks';
import { rollAmplitude, rollEntries, rollSockets, rollSpirit, rollWeapon } from './gear/rolls';
import { qualityFactor } from './gear/tables';
import { awakeTraits, damageFactor, dropTier, spiritValues, strengtheningBonus, weaponScore } from './gear/values';
import { RoleDataManager } from './RoleDataManager';
import { canRaise } from './WeaponSynthesis';

export class RoleEquipData extends IDataBase {
  /** All equipment and all weapons, worn or not. */
  haveEquipList: GameItemData[] = [];
  haveWeaponList: GameItemData[] = [];
}

const { Equip, Role, WeaponSynthesis } = RedPointType;

/** What the hero wears and carries: equipment, one piece for each place on his body, and weapons, one of each category. */
export class RoleEquipDataManager extends DataManagerBase<RoleEquipData> {
  /** Only what isn't worn counts. */
  readonly maxEquipCount = 240;
  readonly maxWeaponCount = 240;
  /** The best quality of a weapon; the first with stars; the last at which any three weapons make a better one. */
  readonly maxQuality = 17;
  readonly coloursQuality = 8;
  readonly syntheticQuality = 5;

  /** After a defeat the hero screen and the detail of a piece point at what would help. */
  isFailWeakGuide = false;
  isFailWeakGuideDetail = false;

  /** When the player last heard that his bag is full: of many pieces won at once he hears it once. */
  private toldFull = Number.NaN;

  constructor() {
    super('RoleEquipData', RoleEquipData);
  }

  // ---- equipment ---------------------------------------------------------------------------------------------------

  /** A full bag turns the piece into what its decomposition would give; false when that is nothing. */
  AddRoleEquip(item: GameItemData): boolean {
    if (this.IsEquipFull()) return this.decomposeSurplus(item);
    this.Data.haveEquipList.push(item);
    this.equipChanged();
    return true;
  }

  RemoveRoleEquip(item: GameItemData): void {
    this.RemoveRoleEquips([item]);
  }

  /** Pieces that go give their gems back before, or not at all: their sockets are empty afterwards. */
  RemoveRoleEquips(items: readonly GameItemData[]): void {
    const { haveEquipList } = this.Data;
    const gone = haveEquipList.filter(item => items.includes(item));
    this.Data.haveEquipList = haveEquipList.filter(item => !items.includes(item));
    for (const { equipData } of gone) for (const socket of equipData!.equipSlotList) socket.gemData = null;
    if (gone.some(isWorn)) RoleDataManager.getInstance().markBattlePropertyDirty();
    this.equipChanged();
  }

  /** What isn't worn. */
  GetAllEquips(): GameItemData[] {
    return this.Data.haveEquipList.filter(item => !isWorn(item));
  }

  GetCurrentEquips(): GameItemData[] {
    return this.Data.haveEquipList.filter(isWorn);
  }

  GetEquipByType(type: EquipType): GameItemData | null {
    return this.Data.haveEquipList.find(item => isWorn(item) && item.equipData!.equipType === type) ?? null;
  }

  /** Whether the store holds this very piece: reward popups show copies. */
  HasEquip(item: GameItemData): boolean {
    return this.Data.haveEquipList.includes(item);
  }

  IsEquipFull(): boolean {
    return this.GetAllEquips().length >= this.maxEquipCount;
  }

  /** Pieces of the first life ask for its level, later ones for rebirths. */
  CanEquipPutOn({ equipData }: GameItemData): boolean {
    const hero = RoleDataManager.getInstance();
    const { equipStage, equipLevel } = equipData!;
    return equipStage > 0 ? equipStage <= hero.Data.reincarnationCount : equipLevel <= hero.GetRoleLevel(0);
  }

  SetEquipApparel(item: GameItemData): void {
    if (!this.HasEquip(item)) return;
    const worn = this.GetEquipByType(item.equipData!.equipType);
    if (worn) worn.equipData!.isApparel = false;
    item.equipData!.isApparel = true;
    RoleDataManager.getInstance().markBattlePropertyDirty();
    this.equipChanged();
  }

  AddLockedEquip(item: GameItemData): void {
    this.lockEquip(item, true);
  }

  RemoveLockedEquip(item: GameItemData): void {
    this.lockEquip(item, false);
  }

  IsEquipLocked(item: GameItemData): boolean {
    this.EquipDataIsLockedNull(item);
    return item.equipData!.isLocked;
  }

  /** Pieces of old games have no lock yet. */
  EquipDataIsLockedNull(item: GameItemData): void {
    if (item.equipData!.isLocked != null) return;
    item.equipData = this.GetNewEquipData(item.equipData!);
    this.Save();
  }

  GetNewEquipData(old: EquipData): EquipData {
    return fill(new EquipData(), old, { isLocked: false, isPerfect: old.isPerfect ?? false });
  }

  AddEquipStrengthenLevel(item: GameItemData): void {
    item.equipData!.equipEnhanceLevel++;
    this.strengthChanged();
  }

  ReduceEquipStrengthenLevel(item: GameItemData): void {
    if (item.equipData!.equipEnhanceLevel <= 0) return;
    item.equipData!.equipEnhanceLevel--;
    this.strengthChanged();
  }

  SetEquipSlotOpen(item: GameItemData, index: number): void {
    item.equipData!.equipSlotList[index].isOpen = true;
    this.Save();
  }

  /** The gem that was in the socket goes back to the others. */
  InlayEquipGem(item: GameItemData, index: number, gem: GameItemData): void {
    this.changeGem(item, index, gem);
  }

  TakeOffEquipGem(item: GameItemData, index: number): void {
    if (item.equipData!.equipSlotList[index].gemData) this.changeGem(item, index, null);
  }

  SetEquipSpiritData(item: GameItemData, spirit: EquipSpiritData, index: number): void {
    item.equipData!.equipSpiritDataList[index] = spirit;
    RoleDataManager.getInstance().markBattlePropertyDirty();
    this.Save();
  }

  /** Best quality first, then by place on the body. */
  SortRoleEquips(list: GameItemData[]): GameItemData[] {
    return list.sort((a, b) => b.quality - a.quality || a.equipData!.equipType - b.equipData!.equipType || a.id - b.id);
  }

  /** What a piece gives back of all that was put into it. */
  readonly GetCurrentEquipMaterialList = investedIn;

  /** How much stronger the hero would be for a piece than for the one he wears in its place; without one, endlessly. */
  CompareWithWorn(item: GameItemData): number {
    const worn = this.GetEquipByType(item.equipData!.equipType);
    const hero = RoleDataManager.getInstance();
    return worn ? hero.ratingOf(item) - hero.ratingOf(worn) : Number.POSITIVE_INFINITY;
  }

  /** Whether the bag holds something better than what is worn. */
  EquipRedPoint(): boolean {
    return this.GetAllEquips().some(item => this.CanEquipPutOn(item) && this.CompareWithWorn(item) > 0);
  }

  /** What a weapon would become. */
  GetTemporaryUpEquip(item: GameItemData): GameItemData {
    return fill(GameItemManager.instance.roleClone(item), { quality: item.quality + 1 });
  }

  // ---- weapons -----------------------------------------------------------------------------------------------------

  AddRoleWeapon(item: GameItemData): void {
    this.Data.haveWeaponList.push(item);
    this.weaponsCounted();
  }

  /** Removes this very weapon, or the first of its twins when somebody holds a copy. */
  RemoveRoleWeapon(item: GameItemData): void {
    this.removeWeapon(itselfOrTwin(this.Data.haveWeaponList, item));
  }

  RemoveRoleWeaponNoPutOn(item: GameItemData): void {
    this.removeWeapon(this.FindUnwornWeapon(item));
  }

  /** The weapon in the bag that somebody shows, maybe as a copy. */
  FindUnwornWeapon(item: GameItemData): GameItemData | undefined {
    return itselfOrTwin(this.GetAllWeapons(), item);
  }

  /** The same among all weapons: one that is worn answers only for itself. */
  FindOwnWeapon(item: GameItemData): GameItemData | undefined {
    return this.Data.haveWeaponList.includes(item) ? item : this.FindUnwornWeapon(item);
  }

  GetCurrentWeapons(): GameItemData[] {
    return this.Data.haveWeaponList;
  }

  /** What isn't worn. */
  GetAllWeapons(): GameItemData[] {
    return this.Data.haveWeaponList.filter(weapon => !isPutOn(weapon));
  }

  GetCurrentPutOnWeapons(): GameItemData[] {
    return this.Data.haveWeaponList.filter(isPutOn);
  }

  GetCurrentWeaponByType(category: WeaponCategory): GameItemData | null {
    return this.GetCurrentPutOnWeapons().find(({ weaponData }) => weaponData!.WeaponCategory === category) ?? null;
  }

  IsWeaponFull(): boolean {
    return this.GetAllWeapons().length >= this.maxWeaponCount;
  }

  /** A copy, as popups show it, stands for the weapon in the bag. */
  PutOnWeapon(item: GameItemData): void {
    const own = this.FindOwnWeapon(item);
    if (!own) return;
    const worn = this.GetCurrentWeaponByType(own.weaponData!.WeaponCategory);
    if (worn) worn.weaponData!.isPutOn = false;
    own.weaponData!.isPutOn = true;
    this.wornWeaponsChanged();
  }

  TakeOffAllWeapon(): void {
    for (const { weaponData } of this.Data.haveWeaponList) weaponData!.isPutOn = false;
    this.wornWeaponsChanged();
  }

  AddLockedWeapon(item: GameItemData): void {
    this.lockWeapon(item, true);
  }

  RemoveLockedWeapon(item: GameItemData): void {
    this.lockWeapon(item, false);
  }

  IsWeaponLocked(item: GameItemData): boolean {
    this.WeaponDataIsLockedNull(item);
    return item.weaponData!.isLocked;
  }

  WeaponDataIsLockedNull(item: GameItemData): void {
    if (item.weaponData!.isLocked != null) return;
    item.weaponData = this.GetNewWeaponData(item.weaponData!);
    this.Save();
  }

  GetNewWeaponData(old: WeaponData): WeaponData {
    return fill(new WeaponData(), old, { isLocked: false, isPerfect: old.isPerfect ?? false });
  }

  GetWeaponByIdAndType(id: number, type: WeaponType): GameItemData[] | null {
    const found = this.Data.haveWeaponList.filter(weapon => weapon.id === id && weapon.weaponData!.WeaponType === type);
    return found.length > 0 ? found : null;
  }

  GetWeaponByIdTypeAndQuality(id: number, type: WeaponType, quality: number): GameItemData[] | null {
    const found = this.GetWeaponByIdAndType(id, type)?.filter(weapon => weapon.quality === quality) ?? [];
    return found.length > 0 ? found : null;
  }

  /** Those with stars, whatever their quality. */
  GetWeaponByIdTypeAndQualityGreaterThan(id: number, type: WeaponType, _quality?: number): GameItemData[] | null {
    const found = this.GetWeaponByIdAndType(id, type)?.filter(({ quality }) => quality >= this.coloursQuality) ?? [];
    return found.length > 0 ? found : null;
  }

  /** What a weapon falls apart into: itself one quality lower, and random ones in place of what was melted into it. */
  GetDecomposedWeapons(item: GameItemData): GameItemData[] {
    const items = GameItemManager.instance;
    const quality = item.quality - 1;
    const itself = fill(items.roleClone(item), { quality });
    const materials = Array.from({ length: item.quality > this.coloursQuality ? 1 : 2 }, () =>
      items.GetWeaponOrMagicByQuality(quality),
    );
    return [itself, ...materials];
  }

  /** Worn ones first, then the best; the store keeps this order. */
  SortRoleEquipment(reverse: boolean): GameItemData[] {
    const { haveWeaponList } = this.Data;
    haveWeaponList.sort(
      (a, b) =>
        Number(isPutOn(b)) - Number(isPutOn(a)) ||
        b.quality - a.quality ||
        a.weaponData!.WeaponCategory - b.weaponData!.WeaponCategory ||
        a.id - b.id,
    );
    return reverse ? haveWeaponList.reverse() : haveWeaponList;
  }

  /** At the start of the game: nobody goes into battle with bare hands. */
  DefaultEquipWeapon(): void {
    if (this.GetCurrentPutOnWeapons().length > 0) return;
    const sword =
      GameItemManager.instance.GetWeaponOrMagicByQualityAndTypeAndId(1, 2) ?? weaponOf(weapon_info.get(1)!, 1, 1);
    this.AddRoleWeapon(sword);
    this.PutOnWeapon(sword);
  }

  /** Whether weapons can be made into a better one. */
  WeaponSynthesisRedPoint(): boolean {
    return this.Data.haveWeaponList.some(canRaise);
  }

  // ---- making, worth and looks: rules that need no record and stand in `gear/` -------------------------------------

  readonly HasEquipByQualityTypeStageLevel = hasQuality;
  readonly HasEquipByQualityTypeStageLevel_CZ = (row: equip_cz_info, quality: number) => hasQuality(row, quality);
  readonly GetEquipAmplitudeValueByQualityTypeStageLevel = rollAmplitude;
  readonly GetEquipEntryListByQualityTypeStageLevel = rollEntries;
  readonly GetEquipSlotListByQualityTypeStageLevel = rollSockets;
  readonly GetWeaponFluctuationValue = rollWeapon;
  readonly GetEquipSpiritDataByPosition = rollSpirit;

  readonly GetDamageMultiplyingPower = damageFactor;
  readonly GetWeaponScore = weaponScore;
  readonly GetEquipStrengthenAddValue = strengtheningBonus;
  readonly GetEquipFulingAddValue = spiritValues;
  readonly GetCurrentRoleDropEquipLevel = dropTier;
  readonly GetUnlockWeaponSkill = awakeTraits;

  readonly GetEquipQualityName = equipQualityName;
  readonly GetWeaponQualityName = weaponQualityName;
  readonly GetEquipIconSprite = equipIconPath;
  readonly GetEquipIconQualityName = equipIcon;
  readonly GetEquipIconName = equipName;
  readonly GetWeaponIconSprite = weaponIconPath;
  readonly GetWeaponIconQualityName = weaponIcon;
  readonly GetWeaponIconName = weaponName;
  readonly GetEquipQualitySprite = equipFramePath;

  // ---- private steps -----------------------------------------------------------------------------------------------

  protected override onReplaced(): void {
    RoleDataManager.getInstance().markBattlePropertyDirty();
  }

  private decomposeSurplus(item: GameItemData): boolean {
    vell.log.warn('当前装备数量已满，无法再添加装备了');
    const now = vell.timer.getClientTime();
    if (this.toldFull !== now) refuse('UIRoleEquip_t_1');
    this.toldFull = now;
    const refund = refundOf([item]);
    GameItemManager.instance.AddGameItems(refund);
    return refund.length > 0;
  }

  private changeGem(item: GameItemData, index: number, gem: GameItemData | null): void {
    const socket = item.equipData!.equipSlotList[index];
    const before = socket.gemData;
    socket.gemData = gem;
    RoleDataManager.getInstance().markBattlePropertyDirty();
    this.Save();
    if (before) GameItemManager.instance.AddGameItem(before);
    vell.message.dispatchEvent(GameEvent.Event_EquipChanage);
  }

  private lockEquip(item: GameItemData, isLocked: boolean): void {
    this.EquipDataIsLockedNull(item);
    item.equipData!.isLocked = isLocked;
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_EquipChanage);
  }

  private lockWeapon(item: GameItemData, isLocked: boolean): void {
    this.WeaponDataIsLockedNull(item);
    item.weaponData!.isLocked = isLocked;
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_WeaponChange);
  }

  private removeWeapon(item: GameItemData | undefined): void {
    this.Data.haveWeaponList = this.Data.haveWeaponList.filter(weapon => weapon !== item);
    this.weaponsCounted();
  }

  private equipChanged(): void {
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_EquipChanage);
    RedPointManager.instance.updateRedPointEvent(Equip, Role);
  }

  private strengthChanged(): void {
    RoleDataManager.getInstance().markBattlePropertyDirty();
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_EquipChanage);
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

const isWorn = ({ equipData }: GameItemData) => equipData!.isApparel;
const isPutOn = ({ weaponData }: GameItemData) => weaponData!.isPutOn;

const itselfOrTwin = (weapons: readonly GameItemData[], item: GameItemData) =>
  weapons.find(weapon => weapon === item) ??
  weapons.find(
    ({ id, quality, weaponData }) =>
      id === item.id && quality === item.quality && weaponData!.WeaponType === item.weaponData!.WeaponType,
  );

const hasQuality = (row: Parameters<typeof qualityFactor>[0], quality: number) => qualityFactor(row, quality) !== 0;
