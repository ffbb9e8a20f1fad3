import { fill } from '#engine/fill';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { AdditionInfo, AdditionType } from '#frame/types/AdditionInfo';
import { RoleSkinSkillEffectValue } from '#frame/types/effectValues';
import { GameEvent } from '#frame/types/GameEvent';
import type { Partner } from '#frame/types/GameItemData';
import { PropId } from '#frame/types/PropId';
import { RedPointType } from '#frame/types/RedPointType';
import type { SkinData, SkinSkillData } from '#frame/types/SkinData';
import { StringExtension } from '#frame/util/StringExtension';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { GameItemManager } from '#items/GameItemManager';
import { held } from '#items/props';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { skin_info } from '#tables/skin_info';
import { skin_skill_info } from '#tables/skin_skill_info';
import { SkinUnlockCondition } from './SkinUnlockCondition';

export class RoleSkinData extends IDataBase {
  /** The partners that have joined; the partner screen sorts them. */
  haveSkinList: Partner[] = [];
  /** Who goes into battle; 0 until the first start has given the player his first partner. */
  usedSkinId = 0;
  /** Who went into the last battle. */
  lastUsedSkinId = 1;
}

export const MOST_STARS = 5;

/** The price of the level after a level. Behind the last band it stays as it is there. */
export const crystalsForLevel = ({ Level, Level_qj }: skin_info, level: number) =>
  Level.at(Level_qj.findIndex(end => level < end))!;

/** What a partner waits for: he joins as soon as this reaches the number in his row. */
const PROGRESS: Partial<Record<SkinUnlockCondition, () => number>> = {
  [SkinUnlockCondition.SkinLevelUnlock]: () => highest('skinLevel'),
  [SkinUnlockCondition.LevelUnlock]: () => GameDataManager.getInstance().Data.level,
  [SkinUnlockCondition.CumulativeWatchAdsUnlock]: () => HistoryDataManager.getInstance().Data.lookAdCount,
  [SkinUnlockCondition.SevenDaySignInUnlock]: () => HistoryDataManager.getInstance().Data.cumulativeLoginDays,
  [SkinUnlockCondition.SkinStarUpUnlock]: () => highest('skinStar'),
  [SkinUnlockCondition.VIPLevelUnlock]: () => VIPPrivilegeDataManager.getInstance().Data.vipLevel,
};

const highest = (growth: 'skinLevel' | 'skinStar') =>
  Math.max(0, ...RoleSkinDataManager.getInstance().Data.haveSkinList.map(({ skinData }) => skinData[growth]));

/** The hero's partners: who has joined, who goes into battle, and how far each has been raised. */
export class RoleSkinDataManager extends DataManagerBase<RoleSkinData> {
  constructor() {
    super('RoleSkinData', RoleSkinData);
  }

  // ---- who has joined ----------------------------------------------------------------------------------------------

  GetSkinById(id: number | string): Partner | null {
    return this.Data.haveSkinList.find(partner => partner.id === Number(id)) ?? null;
  }

  /** All partners, in the order in which they join. */
  get inOrder(): skin_info[] {
    return skin_info.getAll().toSorted((a, b) => a.Lock_sx - b.Lock_sx);
  }

  IsAllSkinAcquired(): boolean {
    return skin_info.getAll().every(row => this.GetSkinById(row.ID));
  }

  AddSkin(partner: Partner): void {
    if (!this.GetSkinById(partner.id)) {
      this.Data.haveSkinList.push(partner);
      this.Save();
    }
    vell.message.dispatchEvent(GameEvent.Event_AddSkin);
  }

  /** Everybody whose time has come joins; answers whether somebody did. */
  RefreshSkinAcquired(): boolean {
    let hasJoined = false;
    for (const { ID, LockType, Param1 } of this.inOrder) {
      const progress = PROGRESS[LockType as SkinUnlockCondition];
      if (!progress || this.GetSkinById(ID) || progress() < StringExtension.ToFloat(Param1)) continue;
      GameItemManager.instance.AddGameItem(GameItemManager.instance.SkinToSkinFragment(ID, true), true);
      hasJoined = true;
    }
    vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
    if (hasJoined) vell.message.dispatchEvent(GameEvent.Event_RefreshNextUnlockSkinOrRole);
    return hasJoined;
  }

  /** At the start of the game: the first partner is always there, and without one who fights there is no battle. */
  RefreshDefaultSkin(): void {
    const isNew = !this.GetSkinById(1);
    if (isNew) this.AddSkin(GameItemManager.instance.SkinToSkinFragment(1, true));
    if (isNew || !this.GetSkinById(this.Data.usedSkinId)) this.SetUsedSkin(1);
  }

  /** Who joins next; null when all have. */
  GetNextUnlockSkin(): skin_info | null {
    return this.inOrder.find(row => !this.GetSkinById(row.ID)) ?? null;
  }

  // ---- who goes into battle ----------------------------------------------------------------------------------------

  SetUsedSkin(id: number): void {
    this.Data.usedSkinId = id;
    RoleDataManager.getInstance().markBattlePropertyDirty();
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
  }

  SetLastUsedSkinId(id: number): void {
    this.Data.lastUsedSkinId = id;
    this.Save();
  }

  // ---- levels and stars --------------------------------------------------------------------------------------------

  /** Soul crystals for the next level. */
  GetLevelUpSkinCostCount(row: skin_info, { skinData }: Partner): number {
    return crystalsForLevel(row, skinData.skinLevel);
  }

  LevelUpSkin(partner: Partner): void {
    partner.skinData.skinLevel++;
    this.RefreshSkinAcquired();
    this.raised(partner);
  }

  /** Fragments for the next star; 0 when he has all. */
  GetStarUpFragmentCount({ id, skinData }: Partner): number {
    const { skinStar } = skinData;
    return skinStar < MOST_STARS ? skin_info.row(id)[`Start_${(skinStar + 1) as 2}`] : 0;
  }

  StarUpSkin(partner: Partner): void {
    partner.skinData.skinStar++;
    this.RefreshSkinAcquired();
    this.RefreshActivatedSkinSkill(partner);
    this.raised(partner);
  }

  ResetSkinLevel(partner: Partner): void {
    partner.skinData.skinLevel = 1;
    if (this.isUsed(partner)) {
      RoleDataManager.getInstance().markBattlePropertyDirty();
      vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
    }
    this.Save();
  }

  /** The shares of attack, defence and hit points that a partner adds; null while he hasn't joined. */
  GetSkinLevelBonus(id: number): AdditionInfo[] | null {
    const partner = this.GetSkinById(id);
    if (!partner) return null;
    const { LV_up_atk, LV_up_def, LV_up_hp } = skin_info.row(id);
    const { skinLevel } = partner.skinData;
    return [
      new AdditionInfo(AdditionType.Attack, skinLevel * LV_up_atk),
      new AdditionInfo(AdditionType.Defense, skinLevel * LV_up_def),
      new AdditionInfo(AdditionType.Hp, skinLevel * LV_up_hp),
    ];
  }

  /** The same of all partners together. */
  GetAllSkinBonus(): AdditionInfo[] {
    const sums = new Map<AdditionType, AdditionInfo>();
    for (const { type, ratio } of this.Data.haveSkinList.flatMap(({ id }) => this.GetSkinLevelBonus(id)!)) {
      sums.set(type, new AdditionInfo(type, (sums.get(type)?.ratio ?? 0) + ratio));
    }
    return [...sums.values()];
  }

  /** Whether any partner can be raised. */
  isShowRedPoint(): boolean {
    return isUnlocked(FunctionType.Skin) && this.Data.haveSkinList.some(partner => this.canRaise(partner));
  }

  /** Whether a partner can have a level or a star. */
  canRaise(partner: Partner): boolean {
    const { isActivated, skinStar, skinLevel } = partner.skinData;
    const row = skin_info.row(partner.id);
    const canHaveStar = skinStar < MOST_STARS && held(row.Start_ID) >= this.GetStarUpFragmentCount(partner);
    const canHaveLevel =
      skinLevel < row.LV_Max && held(PropId.SoulCrystal) >= this.GetLevelUpSkinCostCount(row, partner);
    return isActivated && (canHaveStar || canHaveLevel);
  }

  // ---- skills ------------------------------------------------------------------------------------------------------

  /** Skills awake with the partner's stars, and never sleep again. */
  RefreshActivatedSkinSkill(partner: Partner): void {
    for (const skill of this.GetActivatedSkinSkillListBySkinItemData(partner)) skill.isActivated = true;
    this.Save();
  }

  /** The skills for which a partner has enough stars. */
  GetActivatedSkinSkillListBySkinItemData(partner: { skinData: SkinData | null } | null): SkinSkillData[] {
    const { skinSkillDataList = [], skinStar = 0 } = partner?.skinData ?? {};
    return skinSkillDataList.filter(({ skillId }) => (skin_skill_info.get(skillId)?.LockType ?? Infinity) <= skinStar);
  }

  /** Skill books for the next level; 0 for skills that have no levels. */
  GetLevelUpSkinSkillCostCount({ LV_Up }: skin_skill_info, { skillLevel }: SkinSkillData): number {
    return LV_Up[skillLevel - 1] || (LV_Up.at(-1) ?? 0);
  }

  LevelUpSkinSkill(skill: SkinSkillData): void {
    this.setSkillLevel(skill, skill.skillLevel + 1);
  }

  ResetSkinSkillLevel(skill: SkinSkillData): void {
    this.setSkillLevel(skill, 1);
  }

  /** What a skill does at its level. */
  GetSkinSkillBonus({ skillId, skillLevel }: SkinSkillData): RoleSkinSkillEffectValue | null {
    const row = skin_skill_info.get(skillId);
    if (!row) {
      vell.log.error(`皮肤技能表中没有该技能id${skillId}`);
      return null;
    }
    const values = fill(new RoleSkinSkillEffectValue(), { skillId });
    for (const n of [0, 1, 2, 3] as const) {
      values[`effectValue${n}`] = StringExtension.ToFloat(row[`Param${n}`]);
      row.LV_CS.forEach((grows, i) => {
        if (grows === n) values[`effectValue${n}`] += row.LV_SZ[i] * (skillLevel - 1);
      });
    }
    return values;
  }

  /** When the partner screen opens: partners of older versions of the game get the skills that they lack. */
  RefreshSkinWithoutSkill(): void {
    for (const partner of this.Data.haveSkinList) {
      const skinData = partner.skinData;
      const skills = GameItemManager.instance.SkinToSkinFragment(partner.id, true).skinData.skinSkillDataList;
      const known = skinData.skinSkillDataList ?? [];
      if (known.length === skills.length) continue;
      skinData.skinSkillDataList = skills.map((skill, i) => ({ ...skill, ...known[i] }));
      this.RefreshActivatedSkinSkill(partner);
    }
    this.Save();
  }

  // ---- private steps -----------------------------------------------------------------------------------------------

  protected override onReplaced(): void {
    RoleDataManager.getInstance().markBattlePropertyDirty();
  }

  private isUsed({ id }: Partner): boolean {
    return id === this.Data.usedSkinId;
  }

  private raised(partner: Partner): void {
    if (this.isUsed(partner)) RoleDataManager.getInstance().markBattlePropertyDirty();
    this.Save();
    RedPointManager.instance.updateRedPointEvent(RedPointType.Role, RedPointType.Skin);
    vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
  }

  private setSkillLevel(skill: SkinSkillData, level: number): void {
    skill.skillLevel = level;
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
  }
}
