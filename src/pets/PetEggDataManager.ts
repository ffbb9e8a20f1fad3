import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { PropId } from '#frame/types/PropId';
import { RedPointType } from '#frame/types/RedPointType';
import { vell } from '#frame/vell';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { held, spend } from '#items/props';
import { pet_exp_info } from '#tables/pet_exp_info';
import { pet_g_info } from '#tables/pet_g_info';
import { PetEggProbability, PetEggType } from './PetEggType';

export class PetEggData extends IDataBase {
  /** Each by kind of egg: experience and level, and videos watched for eggs today. */
  petEggExpList: Record<number, number> = {};
  petEggLevelList: Record<number, number> = {};
  petEggLoadAdCountList: Record<number, number> = {};
  /** When the last free egg was taken; 0 before the first. */
  freePetEggBeginTime = 0;
  override lastDay = 0;
}

/** The egg as a prop. */
const PROPS: Partial<Record<PetEggType, number>> = {
  [PetEggType.Primary]: PropId.SmallPetEgg,
  [PetEggType.Intermediate]: PropId.PetEgg,
  [PetEggType.Advanced]: PropId.LargePetEgg,
};
const KINDS = [PetEggType.Primary, PetEggType.Intermediate, PetEggType.Advanced] as const;

const QUALITIES = [1, 2, 3, 4, 5, 6, 7, 8] as const;

/** Pet eggs. The more of a kind the player hatches, the better are the pets in it; an egg of the first kind is free now and then. */
export class PetEggDataManager extends DataManagerBase<PetEggData> {
  constructor() {
    super('PetEggData', PetEggData);
  }

  // ---- eggs --------------------------------------------------------------------------------------------------------

  GetPetEggCount(kind: PetEggType): number {
    return held(PROPS[kind] ?? 0);
  }

  /** Answers false, and takes nothing, when there are not enough. */
  UsePetEgg(kind: PetEggType, count: number): boolean {
    if (this.GetPetEggCount(kind) < count) return false;
    spend(PROPS[kind]!, count);
    this.eggsChanged();
    return true;
  }

  // ---- levels ------------------------------------------------------------------------------------------------------

  GetPetEggLevel(kind: PetEggType): number {
    return this.Data.petEggLevelList[kind] || 1;
  }

  GetPetEggExp(kind: PetEggType): number {
    return this.Data.petEggExpList[kind] ?? 0;
  }

  /** Experience that the current level takes. */
  GetPetEggLevelExp(kind: PetEggType): number {
    return this.rowOf(kind)?.EXP_max ?? 0;
  }

  /** Experience for every egg hatched. */
  GetOneAddExp(kind: PetEggType): number {
    return this.rowOf(kind)?.[`pet_${kind as 1}`] ?? 0;
  }

  /** Answers whether the level has risen; by one at most, the rest counts towards the next. */
  AddPetEggExp(kind: PetEggType, amount: number): boolean {
    if (this.isAtTop(kind)) return false;
    const exp = this.GetPetEggExp(kind) + amount;
    const row = this.rowOf(kind);
    if (!row) vell.log.error(`PetEggDataManager::AddPetEggExp 未知的宠物蛋等级:${this.GetPetEggLevel(kind)}:${kind}`);
    const isRisen = row !== null && exp >= row.EXP_max;
    this.Data.petEggExpList[kind] = isRisen ? exp - row.EXP_max : exp;
    if (isRisen) this.AddPetEggLevel(kind, 1);
    this.Save();
    return isRisen;
  }

  AddPetEggLevel(kind: PetEggType, levels: number): void {
    if (this.isAtTop(kind)) {
      vell.log.warn(`PetEggDataManager::AddPetEggLevel 宠物蛋等级已达上限:${kind}`);
      return;
    }
    this.Data.petEggLevelList[kind] = this.GetPetEggLevel(kind) + levels;
    this.Save();
  }

  /** The odds of the qualities that can be in an egg. */
  GetPetEggProbability(kind: PetEggType): PetEggProbability[] {
    return this.weightsOf(kind).flatMap((probability, i) =>
      probability === 0 ? [] : [fill(new PetEggProbability(), { quality: i + 1, probability })],
    );
  }

  /** The weights of the qualities 1 to 8 in an egg at its present level. */
  weightsOf(kind: PetEggType): number[] {
    const level = this.GetPetEggLevel(kind);
    const row = pet_g_info.getAll().find(({ Type_ID, Level }) => Type_ID === kind && Level === level);
    if (row) return QUALITIES.map(quality => row[`Type_${quality}`]);
    vell.log.error(`PetEggDataManager::GetPetEggProbability 未知的宠物蛋等级:${level}:${kind}`);
    return [];
  }

  // ---- eggs for videos ---------------------------------------------------------------------------------------------

  AddPetEggLookAdCount(kind: PetEggType, count: number): void {
    this.Data.petEggLoadAdCountList[kind] = this.GetPetEggLookAdCount(kind) + count;
    this.Save();
  }

  GetPetEggLookAdCount(kind: PetEggType): number {
    return this.Data.petEggLoadAdCountList[kind] ?? 0;
  }

  GetPetEggMaxLookAdCount(kind: PetEggType): number {
    return this.rowOf(kind)?.[`pet_AD_t_${kind as 1}`] ?? 0;
  }

  /** Pets that hatch for one video. */
  GetPetEggAdOpenCount(kind: PetEggType): number {
    return this.rowOf(kind)?.[`pet_AD_${kind as 1}`] ?? 0;
  }

  // ---- the free egg ------------------------------------------------------------------------------------------------

  /** Milliseconds until the next free egg; 0 when it is there. */
  timeToFreeEgg(): number {
    const { freePetEggBeginTime } = this.Data;
    const pause = 60_000 * this.rowOf(PetEggType.Primary)!.pet_t_1;
    return freePetEggBeginTime && Math.max(freePetEggBeginTime + pause - vell.timer.getClientTime(), 0);
  }

  IsCanFreeOpenPrimaryPetEgg(): boolean {
    return this.timeToFreeEgg() === 0;
  }

  /** Takes the free egg. */
  SetFreePetEggBeginTime(): void {
    this.Data.freePetEggBeginTime = vell.timer.getClientTime();
    this.RefreshFreePetEggBeginTime();
    this.eggsChanged();
  }

  /** Watches for the next free egg, as long as there is none. */
  RefreshFreePetEggBeginTime(): void {
    vell.timer.unschedule(this.StartRefreshFreePetEggBeginTime);
    if (!this.IsCanFreeOpenPrimaryPetEgg()) vell.timer.schedule(this.StartRefreshFreePetEggBeginTime, 1, 'real');
  }

  readonly StartRefreshFreePetEggBeginTime = (): void => {
    if (!this.IsCanFreeOpenPrimaryPetEgg()) return;
    vell.timer.unschedule(this.StartRefreshFreePetEggBeginTime);
    this.eggsChanged();
  };

  // ---- a new day ---------------------------------------------------------------------------------------------------

  /** At the start of the game. */
  IsNextTime(): void {
    if (this.IsDifferentDay()) this.InitPetEggLookAdCount();
    this.InitPetEggDefaultLevel();
    this.RefreshFreePetEggBeginTime();
  }

  InitPetEggLookAdCount(): void {
    this.Data.petEggLoadAdCountList = {};
  }

  InitPetEggDefaultLevel(): void {
    const unset = KINDS.filter(kind => !this.Data.petEggLevelList[kind]);
    for (const kind of unset) this.Data.petEggLevelList[kind] = 1;
    if (unset.length > 0) this.Save();
  }

  isShowRedPoint(): boolean {
    if (!isUnlocked(FunctionType.Pet)) return false;
    return this.IsCanFreeOpenPrimaryPetEgg() || KINDS.some(kind => this.GetPetEggCount(kind) > 0);
  }

  // ---- private steps -----------------------------------------------------------------------------------------------

  private rowOf(kind: PetEggType): pet_exp_info | null {
    return pet_exp_info.get(this.GetPetEggLevel(kind));
  }

  private isAtTop(kind: PetEggType): boolean {
    return this.GetPetEggLevel(kind) >= pet_exp_info.getAll().at(-1)!.ID;
  }

  private eggsChanged(): void {
    this.Save();
    RedPointManager.instance.updateRedPointEvent(RedPointType.Pet, RedPointType.Role);
  }
}
