import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { SpeedType } from '#frame/types/battleKinds';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';

export class OpenMultiplierSpeedData extends IDataBase {
  /** How fast the player wants battles to be. */
  CurrentSpeedType = SpeedType.Speed_One;
  /** Videos watched for each speed. */
  lookAdCountList: Record<number, number> = {};
  /** Seconds of a lent speed that are used up. */
  speedTime = 0;
  isAdSpeedActive = false;
  /** The same for how fast demons fall into the abyss. */
  monsterSpawnSpeedType = SpeedType.Speed_One;
  monsterSpawnSpeedTime = 0;
  isMonsterSpawnAdSpeedActive = false;
}

/** Seconds of a loan between two saves. */
const SAVE_EVERY = 5;

/** Faster battles, and demons that fall faster into the abyss. A video lends a speed for a while; ten unlock a battle speed. */
export class OpenMultiplierSpeedDataManager extends DataManagerBase<OpenMultiplierSpeedData> {
  readonly maxLookAdCountPerType = 10;
  /** Seconds for which a speed is lent. */
  readonly adActiveDuration = 300;

  constructor() {
    super('OpenMultiplierSpeedData', OpenMultiplierSpeedData);
  }

  // ---- battles -----------------------------------------------------------------------------------------------------

  SetCurrentSpeedType(speed: SpeedType): void {
    this.Data.CurrentSpeedType = speed;
    this.Save();
  }

  AddLookAdCount(speed: SpeedType): void {
    this.Data.lookAdCountList[speed] = this.GetLookAdCount(speed) + 1;
    this.Save();
  }

  GetLookAdCount(speed: SpeedType): number {
    return this.Data.lookAdCountList[speed] ?? 0;
  }

  IsSpeedTypeUnlocked(speed: SpeedType): boolean {
    return speed === SpeedType.Speed_One || this.GetLookAdCount(speed) >= this.maxLookAdCountPerType;
  }

  SetAdSpeedActive(isActive: boolean): void {
    this.Data.isAdSpeedActive = isActive;
    this.Save();
  }

  /** A loan runs only while there is a battle. */
  StartSpeedTimeAccumulation(): void {
    this.StopSpeedTimeAccumulation();
    if (this.Data.isAdSpeedActive) vell.timer.schedule(this.AccumulateSpeedTime, 1);
  }

  StopSpeedTimeAccumulation(): void {
    vell.timer.unschedule(this.AccumulateSpeedTime);
  }

  readonly AccumulateSpeedTime = (): void => {
    const { Data } = this;
    Data.speedTime++;
    if (Data.speedTime >= this.adActiveDuration) {
      this.StopSpeedTimeAccumulation();
      fill(Data, { speedTime: 0, CurrentSpeedType: SpeedType.Speed_One, isAdSpeedActive: false });
      vell.message.dispatchEvent(GameEvent.Event_SpeedChange);
    }
    if (Data.speedTime % SAVE_EVERY === 0) this.Save();
  };

  // ---- the abyss ---------------------------------------------------------------------------------------------------

  SetMonsterCurrentSpeedType(speed: SpeedType): void {
    this.Data.monsterSpawnSpeedType = speed;
    this.Save();
  }

  SetMonsterAdSpeedActive(isActive: boolean): void {
    this.Data.isMonsterSpawnAdSpeedActive = isActive;
    this.Save();
  }

  /** Once started, this loan runs on after the battle. */
  StartMonsterSpeedTimeAccumulation(): void {
    this.StopMonsterSpeedTimeAccumulation();
    if (this.Data.isMonsterSpawnAdSpeedActive) vell.timer.schedule(this.AccumulateMonsterSpeedTime, 1);
  }

  StopMonsterSpeedTimeAccumulation(): void {
    vell.timer.unschedule(this.AccumulateMonsterSpeedTime);
  }

  readonly AccumulateMonsterSpeedTime = (): void => {
    const { Data } = this;
    Data.monsterSpawnSpeedTime++;
    if (Data.monsterSpawnSpeedTime >= this.adActiveDuration) {
      this.StopMonsterSpeedTimeAccumulation();
      const ended = { monsterSpawnSpeedType: SpeedType.Speed_One, isMonsterSpawnAdSpeedActive: false };
      fill(Data, ended, { monsterSpawnSpeedTime: 0 });
      vell.message.dispatchEvent(GameEvent.Event_MonsterSpawnSpeedChange);
    }
    if (Data.monsterSpawnSpeedTime % SAVE_EVERY === 0) this.Save();
  };
}
