import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { AdditionInfo, AdditionType } from '#frame/types/AdditionInfo';
import { PetSkillParam } from '#frame/types/effectValues';
import { GameEvent } from '#frame/types/GameEvent';
import { GameItemData, type Pet } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import type { PetPassivitySkillData, PetSkillData } from '#frame/types/PetInDetailData';
import { RandomExtension } from '#frame/util/RandomExtension';
import { StringExtension } from '#frame/util/StringExtension';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { PropDataManager } from '#items/PropDataManager';
import { pet_star_gl_info } from '#tables/pet_star_gl_info';
import { pet_star_skill_info } from '#tables/pet_star_skill_info';
import { pet_tj_info } from '#tables/pet_tj_info';
import { pet_tj_skill_info } from '#tables/pet_tj_skill_info';
import { levelBand, qualityText } from './bands';

/** Everybody's first pet. */
export const FIRST_PET = 2;

export class PetData extends IDataBase {
  /** The player's pets, one of each kind. */
  petList: Pet[] = [];
  /** The pet at the hero's side; 0 while there is none. */
  goFightPetId = 0;
  /** How well the player knows how to cultivate pets: one level for all of them. */
  cultivateLevel = 1;
  cultivateExp = 0;
  /** Cultivations for a video today. */
  cultivateFreeCount = 0;
  /** Hatching goes without the show. */
  isSkipAnim = false;
  override lastDay = 0;
}

/** The player's pets. One of them fights at the hero's side and makes him stronger. */
export class PetDataManager extends DataManagerBase<PetData> {
  readonly maxFreeCultivateCount = 10;

  constructor() {
    super('PetData', PetData);
  }

  // ---- which pets --------------------------------------------------------------------------------------------------

  /** A second pet of a kind turns into fragments; the very first one goes into battle at once. */
  AddPet(pet: Pet, notify = true): void {
    if (this.IsNewOnePet(pet.id)) this.Data.petList.push(pet);
    else {
      const { Chip_ID, Chip } = pet_tj_info.row(pet.id);
      PropDataManager.getInstance().AddProp(GameItemData.of(GameItemType.Prop, Chip_ID, Chip));
    }
    if (this.Data.goFightPetId === 0) this.SetGoFightPet(pet.id);
    this.Save();
    if (notify) vell.message.dispatchEvent(GameEvent.Event_AddPet);
  }

  GetPetById(id: number): Pet | null {
    return this.Data.petList.find(pet => pet.id === id) ?? null;
  }

  IsNewOnePet(id: number): boolean {
    return this.GetPetById(id) === null;
  }

  SetGoFightPet(id: number): void {
    this.Data.goFightPetId = id;
    RoleDataManager.getInstance().markBattlePropertyDirty();
    this.Save();
  }

  IsGoFightPet(id: number): boolean {
    return this.Data.goFightPetId === id;
  }

  SetIsSkipAnim(isSkipped: boolean): void {
    this.Data.isSkipAnim = isSkipped;
    this.Save();
  }

  // ---- levels and stars: whoever calls this has taken the price ----------------------------------------------------

  LevelUpPet(pet: Pet): void {
    pet.petInDetailData.petLevel++;
    this.raised(pet);
  }

  StarUpPet(pet: Pet): void {
    pet.petInDetailData.petStar++;
    this.raised(pet);
  }

  ResetPetLevel(pet: Pet): void {
    pet.petInDetailData.petLevel = 1;
    if (this.IsGoFightPet(pet.id)) this.raised(pet);
    else this.Save();
  }

  /** The shares of attack, hit points and defence that a pet adds; null while the player hasn't got it. */
  GetPetLevelAddById(id: number): AdditionInfo[] | null {
    const pet = this.GetPetById(id);
    if (!pet) return null;
    const { petLevel } = pet.petInDetailData;
    const band = levelBand(petLevel);
    const kind = pet_tj_info.row(id);
    const factor = StringExtension.ToFloat(qualityText(band, pet.quality) ?? '1');
    return [
      new AdditionInfo(AdditionType.Attack, band.LV_up_atk * petLevel * factor * kind.ATK),
      new AdditionInfo(AdditionType.Hp, band.LV_up_hp * petLevel * factor * kind.HP),
      new AdditionInfo(AdditionType.Defense, band.LV_up_def * petLevel * factor * kind.DEF),
    ];
  }

  // ---- skills ------------------------------------------------------------------------------------------------------

  /** A pet learns to use its skills one after the other, as it grows up. */
  IsPetSkillUnlock({ skillId }: PetSkillData, { petInDetailData }: Pet): boolean {
    const row = pet_tj_skill_info.get(skillId);
    if (!row) vell.log.error(`没有找到宠物技能，ID:${skillId}`);
    return !!row && levelBand(petInDetailData.petLevel).Skill >= row.Skill_Pos;
  }

  /** What a skill does at its level. */
  GetPetSkillDamageByAttr({ skillId, skillLevel }: PetSkillData): PetSkillParam {
    const row = pet_tj_skill_info.row(skillId);
    const steps = skillLevel - 1;
    return fill(new PetSkillParam(), {
      skillId,
      effectValue1: row.Param1 + row.Des_UP_1 * steps,
      effectValue2: row.Param2 + row.Des_UP_2 * steps,
      effectValue3: row.Param3 + row.Des_UP_3 * steps,
      effectValue4: row.Param4,
    });
  }

  LevelUpPetSkill(skill: PetSkillData): void {
    this.setSkillLevel(skill, skill.skillLevel + 1);
  }

  ResetPetSkill(skill: PetSkillData): void {
    this.setSkillLevel(skill, 1);
  }

  // ---- passives, which cultivation brings --------------------------------------------------------------------------

  GetPetPassivitySkillAddByAttr({ skillId, skillQuality }: PetPassivitySkillData): number {
    const row = pet_star_skill_info.get(skillId);
    if (!row) return 0;
    return StringExtension.ToFloat(qualityText(row, skillQuality)) * StringExtension.ToFloat(row.Param1);
  }

  /** Draws so many passives, no two alike and none of the excluded. */
  GetRandomPassivitySkillByRate(
    weights: readonly number[],
    count: number,
    excluded: readonly number[],
  ): PetPassivitySkillData[] {
    const left = pet_star_skill_info.getAll().filter(row => !excluded.includes(row.ID));
    return Array.from({ length: count }, () => {
      const skillQuality = RandomExtension.GetRandomIndex(weights) + 1;
      const [{ ID }] = left.splice(vell.random.getRandomInt(0, left.length), 1);
      return { skillId: ID, skillQuality };
    });
  }

  ReplacePetPassivitySkill(pet: Pet, passive: PetPassivitySkillData, slot: number): void {
    pet.petInDetailData.washSkillIdList[slot] = passive;
    this.raised(pet);
  }

  // ---- cultivation -------------------------------------------------------------------------------------------------

  /** One level at most at a time. */
  AddCultivateExp(amount: number): void {
    if (this.IsMaxCultivateLevel()) return;
    const { Data } = this;
    Data.cultivateExp += amount;
    const needed = this.GetCultivateLevelMaxExp()!;
    if (Data.cultivateExp >= needed) {
      Data.cultivateExp -= needed;
      Data.cultivateLevel++;
    }
    this.Save();
  }

  IsMaxCultivateLevel(): boolean {
    return this.Data.cultivateLevel >= pet_star_gl_info.getAll().length;
  }

  GetCultivateLevelMaxExp(): number | undefined {
    return pet_star_gl_info.get(this.Data.cultivateLevel)?.EXP_LV;
  }

  AddFreeCultivateCount(): void {
    this.Data.cultivateFreeCount++;
    this.Save();
  }

  /** At the start of the game. */
  IsNextTime(): void {
    if (this.IsDifferentDay()) this.Data.cultivateFreeCount = 0;
  }

  // ---- private steps -----------------------------------------------------------------------------------------------

  protected override onReplaced(): void {
    RoleDataManager.getInstance().markBattlePropertyDirty();
  }

  private raised(pet: Pet): void {
    if (this.IsGoFightPet(pet.id)) RoleDataManager.getInstance().markBattlePropertyDirty();
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
  }

  private setSkillLevel(skill: PetSkillData, level: number): void {
    skill.skillLevel = level;
    RoleDataManager.getInstance().markBattlePropertyDirty();
    this.Save();
  }
}
