import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { GameItemManager } from '#items/GameItemManager';
import { PropDataManager } from '#items/PropDataManager';
import { held } from '#items/props';
import { dig_info } from '#tables/dig_info';
import type { TreasureHuntInfo, TreasureHuntReward } from './TreasureHuntInfo';
import { bury, COLUMNS, newCells } from './tombLayout';

export class TreasureHuntData extends IDataBase {
  /** The layer that the player digs in. */
  tier = 1;
  /** Its bricks and what lies under them; null until somebody looks at the layer. */
  treasureHuntList: TreasureHuntInfo[] | null = null;
  treasureHuntAwardList: TreasureHuntReward[] | null = null;
  /** When the spade in the making was begun; 0 while none is. */
  beginRecoverTime = 0;
  /** Videos watched for spades today. */
  getAddShovelCount = 0;
  /** The first spades of all are still to come. */
  isGiveShovel = true;
  override lastDay = 0;
}

const FIRST_SPADES = 60;
/** With so many it is worth going there. */
const WORTH_A_VISIT = 30;

export const spades = (count: number) => GameItemData.of(GameItemType.Prop, PropId.Spade, count);
export const spadesHeld = () => held(PropId.Spade);

/** The sealed demon tomb: how deep the player has dug, and the spades, which come back by themselves up to a cap. */
export class TreasureHuntDataManager extends DataManagerBase<TreasureHuntData> {
  /** Bricks in a row. */
  readonly groupSize = COLUMNS;
  readonly maxShovelCount = 60;
  /** Milliseconds for a spade. */
  readonly recoverShovelInterval = 600_000;
  /** Videos for spades a day. */
  readonly maxGetShovelCount = 3;

  constructor() {
    super('TreasureHuntData', TreasureHuntData);
  }

  // ---- the layer ---------------------------------------------------------------------------------------------------

  GetTier(): number {
    if (this.Data.tier < 1) this.set({ tier: 1 });
    return this.Data.tier;
  }

  AddTier(): void {
    this.set({ tier: this.Data.tier + 1 });
  }

  /** What is buried there: the rows of the table follow one another, over and over. */
  GetTreasureHuntList(): dig_info {
    return dig_info.row(((this.GetTier() - 1) % dig_info.getAll().length) + 1);
  }

  readonly GetNewTreasureHuntList = newCells;

  SetTreasureHuntList(cells: TreasureHuntInfo[]): void {
    this.set({ treasureHuntList: cells });
  }

  UpdateTreasureHuntList(column: number, row: number, cell: TreasureHuntInfo): void {
    const cells = this.Data.treasureHuntList ?? [];
    const index = cells.findIndex(({ axle }) => axle.xAxle === column && axle.yAxle === row);
    if (index < 0) vell.log.error(`The tomb has no brick in column ${column}, row ${row}`);
    else cells[index] = cell;
    this.Save();
  }

  ClearTreasureHuntList(): void {
    this.set({ treasureHuntList: null });
  }

  GetNewTreasureHuntAwardList(cellCount: number): TreasureHuntReward[] {
    return bury(this.GetTreasureHuntList(), cellCount);
  }

  SetTreasureHuntAwardList(rewards: TreasureHuntReward[]): void {
    this.set({ treasureHuntAwardList: rewards });
  }

  SetTreasureHuntAwardIsGet(reward: TreasureHuntReward): void {
    reward.isGet = true;
    this.Save();
  }

  ClearTreasureHuntAwardList(): void {
    this.set({ treasureHuntAwardList: null });
  }

  // ---- spades ------------------------------------------------------------------------------------------------------

  /** Begins a spade where one is missing; one in the making goes on, also after the game was closed. */
  RefreshIsRecoverShovel(): void {
    if (spadesHeld() >= this.maxShovelCount) {
      vell.timer.unschedule(this.BeginOutPutShovel);
      this.SetBeginRecoverTime(0);
      return;
    }
    if (this.Data.beginRecoverTime <= 0) this.SetBeginRecoverTime(vell.timer.getClientTime());
    this.startOutPutShovelTime();
  }

  SetBeginRecoverTime(time: number): void {
    this.set({ beginRecoverTime: time });
  }

  startOutPutShovelTime(): void {
    vell.timer.schedule(this.BeginOutPutShovel, 1, 'real');
    this.BeginOutPutShovel();
  }

  /** Hands out the spades that are finished. The bag, which gets them, sees to the next one. */
  readonly BeginOutPutShovel = (): void => {
    const passed = vell.timer.getClientTime() - this.Data.beginRecoverTime;
    const finished = Math.floor(passed / this.recoverShovelInterval);
    if (finished < 1) return;
    this.SetBeginRecoverTime(0);
    PropDataManager.getInstance().AddProp(spades(Math.min(finished, this.maxShovelCount - spadesHeld())));
  };

  AddGetShovelCount(videos: number): void {
    this.set({ getAddShovelCount: this.Data.getAddShovelCount + videos });
  }

  ClearBuyCount(): void {
    this.set({ getAddShovelCount: 0 });
  }

  RefreshIsGiveShovel(): void {
    if (!this.Data.isGiveShovel) return;
    this.set({ isGiveShovel: false });
    GameItemManager.instance.AddGameItem(spades(FIRST_SPADES));
  }

  /** At the start of the game. */
  IsNextTime(): void {
    if (!this.IsDifferentDay()) return;
    this.ClearBuyCount();
    this.RefreshIsGiveShovel();
  }

  isShowRedPoint(): boolean {
    return isUnlocked(FunctionType.Chasm) && spadesHeld() >= WORTH_A_VISIT;
  }

  private set(changes: Partial<TreasureHuntData>): void {
    fill(this.Data, changes);
    this.Save();
  }
}
