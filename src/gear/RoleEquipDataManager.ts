import { fill } from '#engine/fill';
import { refuse } from '#frame/screens/notices';
import { EquipData, type EquipSpiritData, type EquipType } from '#frame/types/EquipData';
import { GameEvent } from '#frame/types/GameEvent';
import type { Equipment, GameItemData } from '#frame/types/GameItemData';
import { RedPointType } from '#frame/types/RedPointType';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { GameItemManager } from '#items/GameItemManager';
import type { equip_cz_info } from '#tables/equip_cz_info';
import { dropTier } from './dropTier';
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
} from './looks';
import { investedIn, refundOf } from './refunds';
import { rollAmplitude, rollEntries, rollSockets, rollSpirit, rollWeapon } from './rolls';
import { qualityFactor } from './tables';
import { awakeTraits, damageFactor, spiritValues, strengtheningBonus, weaponScore } from './values';
import { WeaponKeeper } from './WeaponKeeper';

const { Equip, Role } = RedPointType;

/** What the hero wears and carries: equipment, one piece for each place on his body, and his weapons. */
export class RoleEquipDataManager extends WeaponKeeper {
  /** Only what isn't worn counts. */
  readonly maxEquipCount = 240;

  /** After a defeat the hero screen and the detail of a piece point at what would help. */
  isFailWeakGuide = false;
  isFailWeakGuideDetail = false;

  /** When the player last heard that his bag is full: of many pieces won at once he hears it once. */
  private toldFull = Number.NaN;

  /** A full bag turns the piece into what its decomposition would give; false when that is nothing. */
  AddRoleEquip(item: Equipment): boolean {
    if (this.IsEquipFull()) return this.decomposeSurplus(item);
    this.Data.haveEquipList.push(item);
    this.equipChanged();
    return true;
  }

  RemoveRoleEquip(item: Equipment): void {
    this.RemoveRoleEquips([item]);
  }

  /** Pieces that go give their gems back before, or not at all: their sockets are empty afterwards. */
  RemoveRoleEquips(items: readonly Equipment[]): void {
    const { haveEquipList } = this.Data;
    const gone = haveEquipList.filter(item => items.includes(item));
    this.Data.haveEquipList = haveEquipList.filter(item => !items.includes(item));
    for (const { equipData } of gone) for (const socket of equipData.equipSlotList) socket.gemData = null;
    if (gone.some(isWorn)) RoleDataManager.getInstance().markBattlePropertyDirty();
    this.equipChanged();
  }

  /** What isn't worn. */
  GetAllEquips(): Equipment[] {
    return this.Data.haveEquipList.filter(item => !isWorn(item));
  }

  GetCurrentEquips(): Equipment[] {
    return this.Data.haveEquipList.filter(isWorn);
  }

  GetEquipByType(type: EquipType): Equipment | null {
    return this.Data.haveEquipList.find(item => isWorn(item) && item.equipData.equipType === type) ?? null;
  }

  /** Whether the store holds this very piece: reward popups show copies. */
  HasEquip(item: Equipment): boolean {
    return this.Data.haveEquipList.includes(item);
  }

  IsEquipFull(): boolean {
    return this.GetAllEquips().length >= this.maxEquipCount;
  }

  /** Pieces of the first life ask for its level, later ones for rebirths. */
  CanEquipPutOn({ equipData }: Equipment): boolean {
    const hero = RoleDataManager.getInstance();
    const { equipStage, equipLevel } = equipData;
    return equipStage > 0 ? equipStage <= hero.Data.reincarnationCount : equipLevel <= hero.GetRoleLevel(0);
  }

  SetEquipApparel(item: Equipment): void {
    if (!this.HasEquip(item)) return;
    const worn = this.GetEquipByType(item.equipData.equipType);
    if (worn) worn.equipData.isApparel = false;
    item.equipData.isApparel = true;
    RoleDataManager.getInstance().markBattlePropertyDirty();
    this.equipChanged();
  }

  AddLockedEquip(item: Equipment): void {
    this.lockEquip(item, true);
  }

  RemoveLockedEquip(item: Equipment): void {
    this.lockEquip(item, false);
  }

  IsEquipLocked(item: Equipment): boolean {
    this.EquipDataIsLockedNull(item);
    return item.equipData.isLocked;
  }

  /** Pieces of old games have no lock yet. */
  EquipDataIsLockedNull(item: Equipment): void {
    if (item.equipData.isLocked != null) return;
    item.equipData = this.GetNewEquipData(item.equipData);
    this.Save();
  }

  GetNewEquipData(old: EquipData): EquipData {
    return fill(new EquipData(), old, { isLocked: false, isPerfect: old.isPerfect ?? false });
  }

  AddEquipStrengthenLevel(item: Equipment): void {
    item.equipData.equipEnhanceLevel++;
    this.strengthChanged();
  }

  ReduceEquipStrengthenLevel(item: Equipment): void {
    if (item.equipData.equipEnhanceLevel <= 0) return;
    item.equipData.equipEnhanceLevel--;
    this.strengthChanged();
  }

  SetEquipSlotOpen(item: Equipment, index: number): void {
    item.equipData.equipSlotList[index].isOpen = true;
    this.Save();
  }

  /** The gem that was in the socket goes back to the others. */
  InlayEquipGem(item: Equipment, index: number, gem: GameItemData): void {
    this.changeGem(item, index, gem);
  }

  TakeOffEquipGem(item: Equipment, index: number): void {
    if (item.equipData.equipSlotList[index].gemData) this.changeGem(item, index, null);
  }

  SetEquipSpiritData(item: Equipment, spirit: EquipSpiritData, index: number): void {
    item.equipData.equipSpiritDataList[index] = spirit;
    RoleDataManager.getInstance().markBattlePropertyDirty();
    this.Save();
  }

  /** Best quality first, then by place on the body. */
  SortRoleEquips(list: Equipment[]): Equipment[] {
    return list.sort((a, b) => b.quality - a.quality || a.equipData.equipType - b.equipData.equipType || a.id - b.id);
  }

  /** What a piece gives back of all that was put into it. */
  readonly GetCurrentEquipMaterialList = investedIn;

  /** How much stronger the hero would be for a piece than for the one he wears in its place; without one, endlessly. */
  CompareWithWorn(item: Equipment): number {
    const worn = this.GetEquipByType(item.equipData.equipType);
    return worn ? vell.strength.ratingOf(item) - vell.strength.ratingOf(worn) : Number.POSITIVE_INFINITY;
  }

  /** Whether the hero can wear a piece, and would be stronger for it. */
  IsBetter(item: Equipment): boolean {
    return this.CanEquipPutOn(item) && this.CompareWithWorn(item) > 0;
  }

  /** Whether the bag holds something better than what is worn. */
  EquipRedPoint(): boolean {
    return this.GetAllEquips().some(item => this.IsBetter(item));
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

  private decomposeSurplus(item: Equipment): boolean {
    vell.log.warn('当前装备数量已满，无法再添加装备了');
    const now = vell.timer.getClientTime();
    if (this.toldFull !== now) refuse('UIRoleEquip_t_1');
    this.toldFull = now;
    const refund = refundOf([item]);
    GameItemManager.instance.AddGameItems(refund);
    return refund.length > 0;
  }

  private changeGem(item: Equipment, index: number, gem: GameItemData | null): void {
    const socket = item.equipData.equipSlotList[index];
    const before = socket.gemData;
    socket.gemData = gem;
    RoleDataManager.getInstance().markBattlePropertyDirty();
    this.Save();
    if (before) GameItemManager.instance.AddGameItem(before);
    vell.message.dispatchEvent(GameEvent.Event_EquipChanage);
  }

  private lockEquip(item: Equipment, isLocked: boolean): void {
    this.EquipDataIsLockedNull(item);
    item.equipData.isLocked = isLocked;
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_EquipChanage);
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
}

const isWorn = ({ equipData }: Equipment) => equipData.isApparel;
const hasQuality = (row: Parameters<typeof qualityFactor>[0], quality: number) => qualityFactor(row, quality) !== 0;
