import { fill } from '#engine/fill';
import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { TaskType } from '#features/tasks/TaskType';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import type { GameItemData } from '#frame/types/GameItemData';
import { RedPointType } from '#frame/types/RedPointType';
import { TimeUtil } from '#frame/util/TimeUtil';
import { vell } from '#frame/vell';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { numberedReward } from '#items/rewards';
import type { sign_info } from '#tables/sign_info';

export class SignData extends IDataBase {
  /** When the player last checked in; 0 for never. */
  lastSignTime = 0;
  /** Days of the current seven on which he has. */
  signDay = 0;
  /** Rows of `sign` with the extra rewards that he has taken of them. */
  getAdAwardIds: number[] = [];
  override lastDay = 0;
}

const DAYS = 7;

/** The check-in: seven rewards, one a day. A missed day costs nothing, the next one is simply the next. */
export class SignDataManager extends DataManagerBase<SignData> {
  constructor() {
    super('SignData', SignData);
  }

  /** Whether the player has not checked in today. */
  IsGet(): boolean {
    const { lastSignTime } = this.Data;
    return !lastSignTime || TimeUtil.daysBetween(lastSignTime) > 0;
  }

  AddSignDay(): void {
    this.Data.signDay++;
    this.Data.lastSignTime = vell.timer.getClientTime();
    this.Save();
    TaskDataManager.getInstance().AddTaskProgress(TaskType.DailySignIn);
    RedPointManager.instance.updateRedPointEvent(RedPointType.SignIn, RedPointType.Adventure);
  }

  AddGetAdAwardId(id: number): void {
    this.Data.getAdAwardIds.push(id);
    this.Save();
  }

  IsGetAdAward(id: number): boolean {
    return this.Data.getAdAwardIds.includes(id);
  }

  GetSignAward(row: sign_info): GameItemData[] {
    return ([1, 2, 3] as const).map(place => numberedReward(row, place)).filter(({ type }) => type > 0);
  }

  ResetSignData(): void {
    fill(this.Data, { signDay: 0, getAdAwardIds: [] });
    this.Save();
  }

  /** At the start of the game: seven more days begin on the day after the last of them. */
  IsNextTime(): void {
    if (this.IsDifferentDay() && this.Data.signDay >= DAYS) this.ResetSignData();
  }

  IsShowRedPoint(): boolean {
    return isUnlocked(FunctionType.SignIn) && this.IsGet();
  }
}
