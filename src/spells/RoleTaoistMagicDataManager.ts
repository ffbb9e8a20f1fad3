import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { openScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { TaoistMagicEffectType } from '#frame/types/effectKinds';
import { CollectionAddition, HeroSkillData } from '#frame/types/effectValues';
import { GameEvent } from '#frame/types/GameEvent';
import { GameItemData, type Spell } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { RedPointType } from '#frame/types/RedPointType';
import { TaoistMagicData } from '#frame/types/TaoistMagicData';
import { StringExtension } from '#frame/util/StringExtension';
import { vell } from '#frame/vell';
import { GuideDataManager } from '#guides/GuideDataManager';
import { GuideType } from '#guides/GuideType';
import { RoleDataManager } from '#hero/RoleDataManager';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { daoism_id_info } from '#tables/daoism_id_info';
import { daoism_info } from '#tables/daoism_info';
import { daoism_skill_info } from '#tables/daoism_skill_info';

export class RoleTaoistMagicData extends IDataBase {
  /** The spells that the hero knows. */
  haveTaoistMagic: Spell[] = [];
  /** Fragments by spell. */
  taoistMagicMaterial: Record<number, number> = {};
  /** Materials for a better quality, one kind for each spell at most. */
  advancementMaterial: GameItemData[] = [];
  /** The spell that goes into battle for each of the five groups. */
  putOnTaoistMagicIds: Record<number, number> = {};
  /** Spells that the player has had a look at. */
  clickedTaoistMagicIds: number[] = [];
  /** Until the first battle is over. */
  isFirstTaoist = true;
}

const { TaoistMagic, NewTaoistMagic, TaoistMagicUpgrade, TaoistMagicAdvancement } = RedPointType;

const TOP_QUALITY = 8;

/** The spell that has each of the effects of the best quality. */
const MASTERED: Record<TaoistMagicEffectType, number> = {
  [TaoistMagicEffectType.Burning]: 1,
  [TaoistMagicEffectType.Slow]: 2,
  [TaoistMagicEffectType.Immobilize]: 3,
  [TaoistMagicEffectType.Rejuvenate]: 4,
  [TaoistMagicEffectType.ShieldReduction]: 5,
  [TaoistMagicEffectType.Substitution]: 6,
  [TaoistMagicEffectType.Freeze]: 7,
  [TaoistMagicEffectType.ImmobilizeDamageIncrease]: 8,
  [TaoistMagicEffectType.ShockwaveComaDizzinessDamageIncrease]: 9,
  [TaoistMagicEffectType.ThreeThunderMovement]: 11,
  [TaoistMagicEffectType.ThunderMovementTaoistDamageIncrease]: 13,
  [TaoistMagicEffectType.EarthCollapseTaoistDamageIncrease]: 14,
  [TaoistMagicEffectType.DragonBreathTaoistDamageIncrease]: 15,
};

interface Lesson {
  guide: GuideType;
  spell: number;
}

/** The guides that show how a spell is taken into battle, each with the first one of a group. */
const LESSONS: readonly Lesson[] = [
  { guide: GuideType.UIPropPopup_1, spell: 1 },
  { guide: GuideType.UIPropPopup_2, spell: 4 },
  { guide: GuideType.UIPropPopup_3, spell: 7 },
  { guide: GuideType.UIPropPopup_4, spell: 10 },
  { guide: GuideType.UIPropPopup_5, spell: 13 },
];

/** The quality from which a spell costs less Energy; the effect of that quality says how much. */
const CHEAPER_FROM: Record<number, number> = { 6: 4, 14: 6 };

/** The hero's spells. The campaign teaches them; fragments raise their level, rare materials their quality. */
export class RoleTaoistMagicDataManager extends DataManagerBase<RoleTaoistMagicData> {
  constructor() {
    super('RoleTaoistMagicData', RoleTaoistMagicData);
  }

  // ---- learning ----------------------------------------------------------------------------------------------------

  /**
   * Teaches every spell that the campaign has opened. The player is shown one of them: the one that a guide is about to speak of,
   * also if he knows it already, else the first that is new. Answers whether there was one.
   */
  RefreshTaoistMagicActivationByPass(): boolean {
    if (this.Data.isFirstTaoist && !GuideDataManager.getInstance().isFinished(GuideType.StartGuide)) return false;
    const learned = daoism_info
      .getAll()
      .filter(({ ID }) => !this.IsTaoistMagicActivated(ID) && this.IsTaoistMagicUnlocked(ID))
      .map(({ ID }) => this.GenerateBaseTaoistMagicById(ID)!);
    for (const spell of learned) this.AddTaoistMagic(spell);
    vell.message.dispatchEvent(GameEvent.Event_PropEquipChange);
    RedPointManager.instance.updateRedPointEvent(TaoistMagic, NewTaoistMagic);

    const lesson = this.GetNextLesson();
    const news = lesson ? this.GetTaoistMagicById(lesson.spell) : learned[0];
    if (!news || vell.gui.has(UIID.UIGetNewProp)) return false;
    openScreen('UIGetNewProp', screen => screen.UpdateItem(news));
    return true;
  }

  /** The guide that is next to speak of a spell: one of a group from which the hero takes none into battle yet. */
  GetNextLesson(): Lesson | null {
    const isDue = ({ guide, spell }: Lesson) =>
      !GuideDataManager.getInstance().isFinished(guide) &&
      this.IsTaoistMagicActivated(spell) &&
      !this.Data.putOnTaoistMagicIds[rowOf(spell)!.Type];
    return LESSONS.find(isDue) ?? null;
  }

  AddTaoistMagic(spell: Spell): void {
    this.Data.haveTaoistMagic.push(spell);
    RoleDataManager.getInstance().markBattlePropertyDirty();
    this.changed(NewTaoistMagic);
  }

  /** A spell as it is learned; it also stands for one that the hero doesn't know. */
  GenerateBaseTaoistMagicById(id: number): Spell | null {
    if (!rowOf(id)) return null;
    const taoistMagicData = fill(new TaoistMagicData(), { magicLevel: 1, isActivated: true });
    return Object.assign(GameItemData.of(GameItemType.TaoistMagic, Number(id), 0, 1), { taoistMagicData });
  }

  GetTaoistMagicById(id: number | string): Spell | null {
    return this.Data.haveTaoistMagic.find(spell => spell.id === Number(id)) ?? null;
  }

  IsTaoistMagicActivated(id: number): boolean {
    return this.GetTaoistMagicById(id) !== null;
  }

  /** Whether the player has come far enough in the campaign. */
  IsTaoistMagicUnlocked(id: number): boolean {
    const row = rowOf(id);
    return !!row && GameDataManager.getInstance().Data.level >= row.Lock_gk;
  }

  /** The spell that is learned next; null when all are known. */
  GetNextUnlockTaoistMagicId(): number | null {
    const inOrder = daoism_info.getAll().toSorted((a, b) => a.Lock_ts - b.Lock_ts);
    return inOrder.find(row => !this.IsTaoistMagicActivated(row.ID))?.ID ?? null;
  }

  /** After every battle: from then on spells are taught even when the first tutorial was left. */
  SetIsOpenNewTaoist(): void {
    if (!this.Data.isFirstTaoist) return;
    this.Data.isFirstTaoist = false;
    this.Save();
  }

  // ---- levels, for fragments ---------------------------------------------------------------------------------------

  AddTaoistMagicMaterial(id: number, count: number): void {
    this.Data.taoistMagicMaterial[id] = this.GetTaoistMagicMaterialCount(id) + count;
    this.changed(TaoistMagicUpgrade);
  }

  /** Answers false, and takes nothing, when there are not enough. */
  UseTaoistMagicMaterial(id: number, count: number): boolean {
    const fragments = this.GetTaoistMagicMaterialCount(id);
    if (fragments === 0 || fragments < count) return false;
    this.AddTaoistMagicMaterial(id, -count);
    return true;
  }

  GetTaoistMagicMaterialCount(id: number): number {
    return this.Data.taoistMagicMaterial[id] ?? 0;
  }

  /** Fragments for the next level. */
  GetTaoistMagicUpgradeNeedMaterial({ id, taoistMagicData }: Spell): number {
    const row = rowOf(id);
    if (!row) return 0;
    return row.UP_cs + Math.floor((taoistMagicData.magicLevel - 1) / row.UP_lv) * row.UP_sl;
  }

  /** Whoever calls this has taken the fragments. */
  AddTaoistMagicLevel(spell: Spell): void {
    spell.taoistMagicData.magicLevel++;
    RoleDataManager.getInstance().markBattlePropertyDirty();
    vell.message.dispatchEvent(GameEvent.Event_PropTotalAttrChange);
    vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
    this.changed(TaoistMagicUpgrade);
  }

  // ---- qualities, for rare materials -------------------------------------------------------------------------------

  /** Only the best material for each spell is kept; the other one becomes fragments. */
  AddAdvancementMaterial(material: GameItemData): void {
    const worth = daoism_id_info.getAll().find(row => row.Type === material.id && row.Type_n > 0)?.Type_n;
    if (worth === undefined) {
      vell.log.error(`没有找到道术碎片配置，Type:${material.id}`);
      return;
    }
    const kept = this.GetHaveAdvancementMaterialCount(material.id);
    const isBetter = !kept || material.quality > kept.quality;
    if (isBetter) this.Data.advancementMaterial = [...this.materialsBut(kept), material];
    const surplus = isBetter ? kept : material;
    if (surplus) this.AddTaoistMagicMaterial(surplus.id, worth * surplus.quality);
    this.changed(TaoistMagicAdvancement);
  }

  /** The material that the player has for a spell. */
  GetHaveAdvancementMaterialCount(id: number): GameItemData | null {
    return this.Data.advancementMaterial.find(material => material.id === id) ?? null;
  }

  /** Takes one; answers false when it is not good enough. */
  UseAdvancementMaterial({ id }: GameItemData, minQuality: number): boolean {
    const kept = this.GetHaveAdvancementMaterialCount(id);
    if (!kept || kept.quality < minQuality) return false;
    kept.count--;
    if (kept.count <= 0) this.Data.advancementMaterial = this.materialsBut(kept);
    this.changed(TaoistMagicAdvancement);
    return true;
  }

  /** Whoever calls this has taken the material. */
  TaoistMagicAdvancement(spell: Spell, quality: number): void {
    spell.quality = quality;
    RoleDataManager.getInstance().markBattlePropertyDirty();
    vell.message.dispatchEvent(GameEvent.Event_PropEquipChange);
    this.changed(TaoistMagicAdvancement);
  }

  IsTaoistMagicCanAdvancement({ id }: GameItemData): boolean {
    const spell = this.GetTaoistMagicById(id);
    const row = rowOf(id);
    const material = this.GetHaveAdvancementMaterialCount(id);
    return !!spell && !!row && !!material && material.count >= row.Evolve && material.quality > spell.quality;
  }

  // ---- what goes into battle ---------------------------------------------------------------------------------------

  /** The spell takes the place of the one that its group had there. */
  SetPutOnTaoistMagic(group: number, spell: Spell): void {
    const before = this.GetTaoistMagicById(this.Data.putOnTaoistMagicIds[group]);
    if (before) before.taoistMagicData.isPutOn = false;
    spell.taoistMagicData.isPutOn = true;
    this.Data.putOnTaoistMagicIds[group] = spell.id;
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_PropEquipChange);
    vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
  }

  ClearPutOnTaoistMagic(): void {
    this.Data.putOnTaoistMagicIds = {};
    for (const { taoistMagicData } of this.Data.haveTaoistMagic) taoistMagicData.isPutOn = false;
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_PropEquipChange);
  }

  /** By group. */
  GetAllPutOnTaoistMagic(): number[] {
    return Object.values(this.Data.putOnTaoistMagicIds);
  }

  /** Energy for a cast. */
  GetTaoistMagicEnergyConsume({ ID, Use }: daoism_info): number {
    const spell = this.GetTaoistMagicById(ID);
    if (!spell) vell.log.warn(`没有找到道术数据，ID:${ID}`);
    const quality = CHEAPER_FROM[ID];
    const isCheaper = spell && spell.quality >= quality;
    return isCheaper ? StringExtension.ToFloat(effectOf(ID, quality)!.EffectParam1) : Use;
  }

  /** The values of a spell before its qualities change them. */
  GetTaoistMagicFinalValue(row: daoism_info): HeroSkillData {
    const values = fill(new HeroSkillData(), { id: row.ID });
    for (const n of [1, 2, 3, 4, 5, 6, 7, 8] as const) {
      values[`param${n}`] = StringExtension.ToFloat(row[`EffectParam${n}`]);
    }
    return values;
  }

  /** What the best quality of a spell adds; null while the hero hasn't mastered it. */
  GetTaoistMagicMaxQualitySkillUnlocked(effect: TaoistMagicEffectType): daoism_skill_info | null {
    const id = MASTERED[effect];
    const isMastered = (this.GetTaoistMagicById(id)?.quality ?? 0) >= TOP_QUALITY;
    return isMastered ? effectOf(id, TOP_QUALITY) : null;
  }

  // ---- what spells add to the hero, in battle or not ---------------------------------------------------------------

  GetTaoistMagicAttrById(id: number): CollectionAddition {
    const row = rowOf(id);
    const spell = this.GetTaoistMagicById(id);
    if (!spell) vell.log.warn(`没有找到道术数据，ID:${id}`);
    if (!row || !spell) return new CollectionAddition();
    const { magicLevel } = spell.taoistMagicData;
    return fill(new CollectionAddition(), {
      attackAddition: row.LV_atk * magicLevel,
      defenseAddition: row.LV_def * magicLevel,
      hpAddition: row.LV_hp * magicLevel,
    });
  }

  GetAllTaoistMagicTotalAttr(): CollectionAddition {
    const sum = new CollectionAddition();
    for (const { id } of this.Data.haveTaoistMagic) {
      const { attackAddition, defenseAddition, hpAddition } = this.GetTaoistMagicAttrById(id);
      sum.attackAddition += attackAddition;
      sum.defenseAddition += defenseAddition;
      sum.hpAddition += hpAddition;
    }
    return sum;
  }

  // ---- badges ------------------------------------------------------------------------------------------------------

  AddClickedTaoistMagicId(id: number | string): void {
    if (this.Data.clickedTaoistMagicIds.includes(Number(id))) return;
    this.Data.clickedTaoistMagicIds.push(Number(id));
    this.changed(NewTaoistMagic);
  }

  IsTaoistMagicNew(id: number): boolean {
    return this.IsTaoistMagicActivated(id) && !this.Data.clickedTaoistMagicIds.includes(id);
  }

  IsTaoistMagicCanUpgrade({ id }: GameItemData): boolean {
    const spell = this.GetTaoistMagicById(id);
    if (!spell || !rowOf(id)) return false;
    return this.GetTaoistMagicMaterialCount(id) >= this.GetTaoistMagicUpgradeNeedMaterial(spell);
  }

  GetNewTaoistRedDot(): boolean {
    return this.Data.haveTaoistMagic.some(({ id }) => this.IsTaoistMagicNew(id));
  }

  GetTaoistUpgradeRedDot(): boolean {
    return this.Data.haveTaoistMagic.some(spell => this.IsTaoistMagicCanUpgrade(spell));
  }

  GetTaoistAdvancementRedDot(): boolean {
    return this.Data.haveTaoistMagic.some(spell => this.IsTaoistMagicCanAdvancement(spell));
  }

  // ---- private steps -----------------------------------------------------------------------------------------------

  protected override onReplaced(): void {
    RoleDataManager.getInstance().markBattlePropertyDirty();
  }

  private materialsBut(gone: GameItemData | null): GameItemData[] {
    return this.Data.advancementMaterial.filter(material => material !== gone);
  }

  private changed(badge: RedPointType): void {
    this.Save();
    RedPointManager.instance.updateRedPointEvent(TaoistMagic, badge);
  }
}

function rowOf(id: number): daoism_info | null {
  const row = daoism_info.get(id);
  if (!row) vell.log.error(`没有找到道术配置，ID:${id}`);
  return row;
}

/** What a spell gains with a quality. */
const effectOf = (spell: number, quality: number) =>
  daoism_skill_info.getAll().find(row => row.Type === spell && row.Type_p === quality) ?? null;
