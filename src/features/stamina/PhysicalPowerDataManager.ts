import { fill } from '#engine/fill';
import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { TaskType } from '#features/tasks/TaskType';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { GameEvent } from '#frame/types/GameEvent';
import { RedPointType } from '#frame/types/RedPointType';
import { vell } from '#frame/vell';
import { RedPointManager } from '#hub/badges/RedPointManager';

/** Refills of a day, for videos and for diamonds. */
const VIDEOS = 5;
const PURCHASES = 3;

export class PhysicalPowerData extends IDataBase {
  physicalPower = 100;
  /** Refills left today. */
  adCount = VIDEOS;
  expenditureCount = PURCHASES;
  /** When the point in the making was begun; 0 while none is. */
  beginPhysicalPowerTime = 0;
  /** When the free stamina was last taken; 0 for never. */
  freePhysicalPowerTime = 0;
  override lastDay = 0;
}

/** Stamina, which battles of the campaign cost. It comes back by itself up to a cap; rewards go beyond it. */
export class PhysicalPowerDataManager extends DataManagerBase<PhysicalPowerData> {
  readonly maxPhysicalPower = 100;
  /** Milliseconds for a point. */
  readonly physicalPowerInterval = 60_000;

  /** What a video and a purchase give, and what the purchase costs in diamonds. */
  readonly adGetPhysicalPowerCount = 25;
  readonly expenditureGetPhysicalPowerCount = 25;
  readonly expenditureMoneyCount = 100;

  /** What the player gets for nothing, and the milliseconds until he gets it again. */
  readonly freePhysicalPowerPoint = 25;
  readonly freePhysicalPowerCountdown = 1_800_000;

  constructor() {
    super('PhysicalPowerData', PhysicalPowerData);
  }

  AddPhysicalPower(amount: number, beyondCap = false): void {
    const { physicalPower } = this.Data;
    const most = beyondCap ? Number.POSITIVE_INFINITY : Math.max(this.maxPhysicalPower, physicalPower);
    this.Data.physicalPower = Math.min(physicalPower + amount, most);
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_PhysicalChange);
  }

  /** Whoever spends looks first whether there is enough. */
  ReducePhysicalPower(amount: number): void {
    this.Data.physicalPower = Math.max(this.Data.physicalPower - amount, 0);
    this.Save();
    TaskDataManager.getInstance().AddTaskProgress(TaskType.ConsumeStamina, amount);
    vell.message.dispatchEvent(GameEvent.Event_PhysicalChange);
    this.RefreshPhysicalPower();
  }

  // ---- recovery ----------------------------------------------------------------------------------------------------

  /** Begins a point where one is missing; one in the making goes on, also after the game was closed. */
  RefreshPhysicalPower(): void {
    if (this.Data.physicalPower >= this.maxPhysicalPower) {
      vell.timer.unschedule(this.BeginPhysicalPowerRecoveryTime);
      this.SetBeginPhysicalPowerTime(0);
      return;
    }
    if (!this.Data.beginPhysicalPowerTime) this.SetBeginPhysicalPowerTime(vell.timer.getClientTime());
    this.StartPhysicalPowerRecoveryTime();
  }

  SetBeginPhysicalPowerTime(time: number): void {
    this.Data.beginPhysicalPowerTime = time;
    this.Save();
  }

  StartPhysicalPowerRecoveryTime(): void {
    vell.timer.schedule(this.BeginPhysicalPowerRecoveryTime, 1, 'real');
  }

  /** Hands out the points that are finished. */
  readonly BeginPhysicalPowerRecoveryTime = (): void => {
    const { beginPhysicalPowerTime, physicalPower } = this.Data;
    const passed = vell.timer.getClientTime() - beginPhysicalPowerTime;
    const points = Math.floor(passed / this.physicalPowerInterval);
    if (points < 1) return;
    this.AddPhysicalPower(Math.max(Math.min(points, this.maxPhysicalPower - physicalPower), 0), true);
    this.SetBeginPhysicalPowerTime(0);
    this.RefreshPhysicalPower();
  };

  // ---- refills -----------------------------------------------------------------------------------------------------

  UseAdCount(): boolean {
    return this.use('adCount');
  }

  UseExpenditureCount(): boolean {
    return this.use('expenditureCount');
  }

  InitCount(): void {
    fill(this.Data, { adCount: VIDEOS, expenditureCount: PURCHASES });
    this.Save();
  }

  /** At the start of the game. */
  IsNextTime(): void {
    if (this.IsDifferentDay()) this.InitCount();
    this.RefreshPhysicalPower();
  }

  // ---- free stamina ------------------------------------------------------------------------------------------------

  SetFreePhysicalPowerTime(): void {
    this.Data.freePhysicalPowerTime = vell.timer.getClientTime();
    this.Save();
    RedPointManager.instance.updateRedPointEvent(RedPointType.Adventure, RedPointType.FreeAward);
  }

  /** Milliseconds until there is some again; 0 when it waits. */
  timeToFreeStamina(): number {
    const { freePhysicalPowerTime } = this.Data;
    if (!freePhysicalPowerTime) return 0;
    return Math.max(freePhysicalPowerTime + this.freePhysicalPowerCountdown - vell.timer.getClientTime(), 0);
  }

  IsShowRedPoint(): boolean {
    return this.timeToFreeStamina() === 0;
  }

  private use(refills: 'adCount' | 'expenditureCount'): boolean {
    if (this.Data[refills] <= 0) return false;
    this.Data[refills]--;
    this.Save();
    return true;
  }
}
