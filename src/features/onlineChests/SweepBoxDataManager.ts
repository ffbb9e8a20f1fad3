import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { GameEvent } from '#frame/types/GameEvent';
import { BoxType } from '#frame/types/GameItemType';
import { RedPointType } from '#frame/types/RedPointType';
import { vell } from '#frame/vell';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { box_weapon_info } from '#tables/box_weapon_info';
import { box_weapon_jf_info } from '#tables/box_weapon_jf_info';
import { chestLoot, chestOdds, chestWeights } from './chestLoot';

export class SweepBoxData extends IDataBase {
  /** Points for opened chests. They count towards every step of the ladder and start anew after its last. */
  integral = 0;
  /** The step of the ladder that comes next; 0 before anybody has looked. */
  roundID = 0;
  bronzeBoxCount = 0;
  silverBoxCount = 0;
  goldBoxCount = 0;
  diamondBoxCount = 0;
  /** When the bronze chest in the making was begun; 0 while none is. */
  outPutBoxTime = 0;
  /** Which of the waiting times it takes. */
  sweepBoxTimeIndex = 0;
  /** Videos watched for chests today. */
  adBoxCount = 0;
  override lastDay = 0;
}

const COUNTS = {
  [BoxType.BronzeBox]: 'bronzeBoxCount',
  [BoxType.SilverBox]: 'silverBoxCount',
  [BoxType.GoldBox]: 'goldBoxCount',
  [BoxType.DiamondBox]: 'diamondBoxCount',
} as const;

/** Periods that count at most when the player comes back. */
const MOST_PERIODS = 31;

const { Adventure, Box, OnlineBox, IntegralBox } = RedPointType;

/** The online chests: a bronze one is made every few minutes, and opening chests earns points for better ones. */
export class SweepBoxDataManager extends DataManagerBase<SweepBoxData> {
  readonly adBoxMaxCount = 10;
  /** Milliseconds that the chest in the making takes; 0 until production was looked after. */
  productionTime = 0;

  constructor() {
    super('SweepBoxData', SweepBoxData);
  }

  // ---- chests ------------------------------------------------------------------------------------------------------

  AddBox(kind: BoxType, count: number): void {
    const field = COUNTS[kind];
    if (field) this.Data[field] = Math.max(this.Data[field] + count, 0);
    vell.message.dispatchEvent(GameEvent.Event_BoxChange);
    this.changed(Box, OnlineBox);
  }

  /** Answers false, and takes nothing, when there are not enough. */
  UseBox(kind: BoxType, count: number): boolean {
    if (this.getBoxCount(kind) < count) return false;
    this.AddBox(kind, -count);
    return true;
  }

  getBoxCount(kind: BoxType): number {
    const field = COUNTS[kind];
    return field ? this.Data[field] : 0;
  }

  canOpenBox(kind: BoxType): boolean {
    return this.getBoxCount(kind) > 0;
  }

  hasBox(): boolean {
    return Object.values(COUNTS).some(field => this.Data[field] > 0);
  }

  readonly getOpenBoxProbability = chestOdds;
  readonly getBoxProbability = chestWeights;
  readonly getOpenBoxAward = chestLoot;

  // ---- points ------------------------------------------------------------------------------------------------------

  addIntegral(points: number): void {
    this.Data.integral += points;
    this.changed(Box, IntegralBox);
  }

  isIntegralEnough(points: number): boolean {
    return this.Data.integral >= points;
  }

  /** The points stay: every step of the ladder counts from the bottom. */
  useIntegral(points: number): boolean {
    if (!this.isIntegralEnough(points)) return false;
    this.changed(Box, IntegralBox);
    return true;
  }

  getRoundID(): number {
    if (this.Data.roundID === 0) this.addRoundID();
    return this.Data.roundID;
  }

  addRoundID(steps = 1): void {
    const { Data } = this;
    Data.roundID += steps;
    if (Data.roundID > box_weapon_jf_info.getAll().length) {
      Data.roundID = 1;
      Data.integral = 0;
    }
    this.changed(Box, OnlineBox, IntegralBox);
  }

  // ---- production --------------------------------------------------------------------------------------------------

  /** Looks after production: at the start of the game, and whenever a screen sees that the time is up. */
  UpdateOutGetBox(): void {
    this.addSweepBoxTimeIndex();
    this.refreshOutPutBoxTime();
  }

  refreshOutPutBoxTime(): void {
    if (this.Data.outPutBoxTime === 0 && this.roomForBronze > 0) this.setOutPutBoxTime(vell.timer.getClientTime());
    if (this.Data.outPutBoxTime !== 0) this.startOutPutBoxTime();
    vell.message.dispatchEvent(GameEvent.Event_BoxChange);
  }

  startOutPutBoxTime(): void {
    this.BeginOutPutBox();
    vell.timer.schedule(this.BeginOutPutBox, 1, 'real');
  }

  /**
   * Hands out what is finished and begins the next chest, as long as there is room for one. Whoever shows the time of that
   * one looks after it.
   */
  readonly BeginOutPutBox = (): void => {
    const { outPutBoxTime } = this.Data;
    let left = vell.timer.getClientTime() - outPutBoxTime;
    if (outPutBoxTime === 0 || left < this.productionTime) return;
    let finished = 0;
    while (left >= this.productionTime && finished < MOST_PERIODS) {
      left -= this.productionTime;
      this.addSweepBoxTimeIndex(true);
      finished++;
    }
    this.setOutPutBoxTime(0);
    this.AddBox(BoxType.BronzeBox, Math.min(finished, Math.max(this.roomForBronze, 0)));
    this.refreshOutPutBoxTime();
    vell.timer.unschedule(this.BeginOutPutBox);
  };

  /** Milliseconds until the next bronze chest, for whoever shows them; null while there is no room for one. */
  timeToChest(): number | null {
    const left = () => this.Data.outPutBoxTime + this.productionTime - vell.timer.getClientTime();
    if (this.Data.outPutBoxTime !== 0 && left() < 0) this.UpdateOutGetBox();
    return this.Data.outPutBoxTime === 0 ? null : Math.max(left(), 0);
  }

  /** Sets how long the chest in the making takes; with `advance` it is the next one. */
  addSweepBoxTimeIndex(advance = false): void {
    const minutes = box_weapon_info.row(1).Box_c1;
    const index = this.Data.sweepBoxTimeIndex + (advance ? 1 : 0);
    this.Data.sweepBoxTimeIndex = index < minutes.length ? index : 0;
    this.productionTime = minutes[this.Data.sweepBoxTimeIndex] * 60_000;
    this.Save();
  }

  setOutPutBoxTime(time: number): void {
    this.Data.outPutBoxTime = time;
    this.Save();
  }

  // ---- videos and a new day ----------------------------------------------------------------------------------------

  addAdBoxCount(): void {
    this.Data.adBoxCount = Math.min(this.Data.adBoxCount + 1, this.adBoxMaxCount);
    this.Save();
  }

  resetAdBoxCount(): void {
    this.Data.adBoxCount = 0;
    this.Save();
  }

  /** At the start of the game. */
  IsNextTime(): void {
    if (this.IsDifferentDay()) this.resetAdBoxCount();
  }

  // ---- badges ------------------------------------------------------------------------------------------------------

  IsShowBoxRedPoint(): boolean {
    return isOpen() && this.hasBox();
  }

  IsShowIntegralBoxRedPoint(): boolean {
    return isOpen() && this.isIntegralEnough(box_weapon_jf_info.row(this.getRoundID()).Integration);
  }

  // ---- private steps -----------------------------------------------------------------------------------------------

  private get roomForBronze(): number {
    return box_weapon_info.row(1).Box_c2 - this.Data.bronzeBoxCount;
  }

  private changed(...badges: RedPointType[]): void {
    this.Save();
    RedPointManager.instance.updateRedPointEvent(Adventure, ...badges);
  }
}

const isOpen = () => isUnlocked(FunctionType.OnlineBox);
