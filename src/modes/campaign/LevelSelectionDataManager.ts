import { fill } from '#engine/fill';
import { chestOdds, chestWeights } from '#features/onlineChests/chestLoot';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import type { GameItemData } from '#frame/types/GameItemData';
import { RedPointType } from '#frame/types/RedPointType';
import { RandomExtension } from '#frame/util/RandomExtension';
import { vell } from '#frame/vell';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { equipByWeights } from '#items/itemMakers';
import { numberedReward } from '#items/rewards';
import { gk_box_info } from '#tables/gk_box_info';
import { gk_buff_info } from '#tables/gk_buff_info';
import { lock_t_info } from '#tables/lock_t_info';
import { GameDataManager } from './GameDataManager';
import { LevelBuffParam } from './LevelBuffParam';
import { levelCount, levelInfo } from './levels';

export class LevelSelectionData extends IDataBase {
  /** Levels whose reward for the first win has been taken. */
  receivedLevelRewards: number[] = [];
  /** Buffs at work, one for each seat at most. */
  activatedBuffList: LevelBuffParam[] = [];
  /** Buffs that have run out; they come again when the others have had their turn. */
  everActivatedBuffIds: number[] = [];
  /** When the last buff of each seat ran out. */
  buffCountDowns: Record<number, number | null> = {};
  receivedBountyRewards: number[] = [];
  isBifPrizeAwardReceived = false;
  /** Demons beaten for the bounty chests, and for the grand prize. */
  killedEnemyCount = 0;
  bigPrizeKilledEnemyCount = 0;
  /** How often each kind of buff was activated today. */
  activatedBuffCountMap: Record<number, number> = {};
  /** The buff that each seat offers. */
  savedBuffInfo: Record<number, LevelBuffParam | null> = {};
  /** Buffs that have been announced. */
  floatedBuffList: number[] = [];
  /** The level last started from the map; 0 after an advance. */
  lastSelectedLevelId = 0;
  override lastDay = 0;
}

const { Adventure, AdventureStart, LevelBox, ExorcismRewardBox, ExorcismGrandPrize } = RedPointType;

const BOUNTY = 1;
const GRAND_PRIZE = 2;
const chestsOf = (kind: number) => gk_box_info.getAll().filter(row => row.BoxType === kind);

/** The chests for beaten demons, and the one behind them all. */
export const bountyChests = () => chestsOf(BOUNTY);
export const grandPrize = () => chestsOf(GRAND_PRIZE)[0];

/** The kind of unlock rule that opens buffs. */
const OPENS_BUFFS = 5;

const seatOf = ({ buffId }: LevelBuffParam) => gk_buff_info.get(buffId)?.Seat;

/** What the level map remembers: rewards taken, demons beaten for its chests, and the buffs on its two seats. */
export class LevelSelectionDataManager extends DataManagerBase<LevelSelectionData> {
  constructor() {
    super('LevelSelectionData', LevelSelectionData);
  }

  // ---- levels ------------------------------------------------------------------------------------------------------

  readonly GetLevelInfoById = levelInfo;
  readonly GetMaxLevel = levelCount;

  IsLevelRewardReceived(level: number): boolean {
    return this.Data.receivedLevelRewards.includes(level);
  }

  AddReceivedLevelReward(level: number): void {
    if (this.IsLevelRewardReceived(level)) return;
    this.Data.receivedLevelRewards.push(level);
    this.changed(LevelBox);
  }

  SetLastSelectedLevelId(level: number | string): void {
    this.Data.lastSelectedLevelId = Number(level);
    this.Save();
  }

  ClearLastSelectedLevelId(): void {
    this.SetLastSelectedLevelId(0);
  }

  /** Whether a passed level still has its reward. */
  isShowLevelBoxRedPoint(): boolean {
    const received = new Set(this.Data.receivedLevelRewards);
    const reached = GameDataManager.getInstance().Data.level;
    for (let level = 1; level < reached; level++) if (!received.has(level)) return true;
    return false;
  }

  // ---- chests for beaten demons ------------------------------------------------------------------------------------

  AddKilledEnemyCount(count: number): void {
    const { Data } = this;
    Data.killedEnemyCount += count;
    Data.bigPrizeKilledEnemyCount = Math.min(Data.bigPrizeKilledEnemyCount + count, grandPrize().Monster);
    this.changed(ExorcismRewardBox, ExorcismGrandPrize);
  }

  /** What is in a chest: gold, and equipment as chests of its kind hold it at the player's level. */
  GetBountyRewardByBoxInfo(row: gk_box_info): GameItemData[] {
    const odds = chestOdds();
    const weights = chestWeights(row.Box - 1, odds);
    const pieces = Array.from({ length: row.Box_n }, () => equipByWeights(weights, odds.Phase, odds.LV));
    return [numberedReward(row, 1), ...pieces];
  }

  IsBountyRewardReceived(chest: number): boolean {
    return this.Data.receivedBountyRewards.includes(chest);
  }

  AddReceivedBountyReward(chest: number): void {
    if (this.IsBountyRewardReceived(chest)) return;
    this.Data.receivedBountyRewards.push(chest);
    this.changed(ExorcismRewardBox);
  }

  SetBigPrizeAwardReceived(isReceived: boolean): void {
    this.Data.isBifPrizeAwardReceived = isReceived;
    this.changed(ExorcismGrandPrize);
  }

  isShowExorcismRewardBoxRedPoint(): boolean {
    return bountyChests().some(
      row => row.Monster <= this.Data.killedEnemyCount && !this.IsBountyRewardReceived(row.ID),
    );
  }

  isShowExorcismGrandPrizeRedPoint(): boolean {
    const { isBifPrizeAwardReceived, bigPrizeKilledEnemyCount } = this.Data;
    return !isBifPrizeAwardReceived && grandPrize().Monster <= bigPrizeKilledEnemyCount;
  }

  // ---- which buffs there are ---------------------------------------------------------------------------------------

  GetUnlockedBuffIds(): number[] {
    const battles = HistoryDataManager.getInstance().Data.battleCount;
    const open = lock_t_info.getAll().filter(row => row.Lock_lx === OPENS_BUFFS && row.Adventure <= battles);
    return [...new Set(open.flatMap(row => row.gk_buff_ID))];
  }

  IsBuffFloated(buff: number): boolean {
    return this.Data.floatedBuffList.includes(buff);
  }

  AddFloatedBuff(buff: number | string): void {
    if (this.IsBuffFloated(Number(buff))) return;
    this.Data.floatedBuffList.push(Number(buff));
    this.Save();
  }

  /** Draws a buff for a seat; null while none is open. The more often its kind was used today, the stronger it is. */
  GetRandomBuffByPosition(seat: number): LevelBuffParam | null {
    let choice = this.freshBuffs(seat);
    if (choice.length === 0) {
      this.ClearEverActivatedBuffByIndex(seat);
      choice = this.freshBuffs(seat);
    }
    if (choice.length === 0) return null;
    const { Type } = RandomExtension.GetRandomItem(choice);
    const strengths = gk_buff_info.getAll().filter(row => row.Type === Type);
    const { ID } = strengths[Math.min(this.GetActivatedBuffCount(Type), strengths.length - 1)];
    return fill(new LevelBuffParam(), { buffId: ID, buffType: Type });
  }

  ClearEverActivatedBuffByIndex(seat: number): void {
    this.Data.everActivatedBuffIds = this.Data.everActivatedBuffIds.filter(id => gk_buff_info.get(id)?.Seat !== seat);
    this.Save();
  }

  SetSavedBuffInfo(seat: number, buff: LevelBuffParam | null): void {
    this.Data.savedBuffInfo[seat] = buff;
    this.Save();
  }

  GetSavedBuffInfo(seat: number): LevelBuffParam | null {
    return this.Data.savedBuffInfo[seat] ?? null;
  }

  /** After a win the seats offer something new. */
  ClearSavedBuffInfo(): void {
    this.Data.savedBuffInfo = {};
    this.Save();
  }

  // ---- buffs at work -----------------------------------------------------------------------------------------------

  /** The buff takes its seat from the one that was there. */
  AddActivatedBuff(buff: LevelBuffParam): void {
    const { activatedBuffList } = this.Data;
    this.Data.activatedBuffList = [...activatedBuffList.filter(other => seatOf(other) !== seatOf(buff)), buff];
    this.Save();
  }

  IsBuffActivated(buff: number): boolean {
    return this.Data.activatedBuffList.some(({ buffId }) => buffId === buff);
  }

  GetActivatedBuffByPosition(seat: number): LevelBuffParam | null {
    return this.Data.activatedBuffList.find(buff => seatOf(buff) === seat) ?? null;
  }

  AddActivatedBuffCount(kind: number): void {
    this.Data.activatedBuffCountMap[kind] = this.GetActivatedBuffCount(kind) + 1;
    this.Save();
  }

  GetActivatedBuffCount(kind: number): number {
    return this.Data.activatedBuffCountMap[kind] ?? 0;
  }

  GetBuffCountDownByPosition(seat: number): number | null {
    return this.Data.buffCountDowns[seat] ?? null;
  }

  ClearBuffCountDownByPosition(seat: number): void {
    if (this.GetBuffCountDownByPosition(seat) === null) return;
    this.Data.buffCountDowns[seat] = null;
    this.Save();
  }

  /** After every battle, however it ended. A buff that has run out leaves its seat to rest for a while. */
  RefreshBuffAfterLevelEnd(): void {
    const { Data } = this;
    for (const buff of Data.activatedBuffList) buff.buffRounds--;
    for (const buff of Data.activatedBuffList.filter(({ buffRounds }) => buffRounds <= 0)) {
      Data.buffCountDowns[seatOf(buff)!] = vell.timer.getClientTime();
      Data.everActivatedBuffIds.push(buff.buffId);
    }
    Data.activatedBuffList = Data.activatedBuffList.filter(({ buffRounds }) => buffRounds > 0);
    this.Save();
  }

  // ---- a new day ---------------------------------------------------------------------------------------------------

  /** At the start of the game. */
  IsNextTime(): void {
    this.forgetUnknownBuffs();
    if (this.IsDifferentDay()) this.RefreshBountyReward();
  }

  /** Nothing that waits to be claimed is lost over night. */
  RefreshBountyReward(): void {
    const { Data } = this;
    if (!this.isShowExorcismRewardBoxRedPoint()) {
      Data.killedEnemyCount = 0;
      Data.receivedBountyRewards = [];
    }
    if (Data.isBifPrizeAwardReceived) {
      Data.bigPrizeKilledEnemyCount = 0;
      Data.isBifPrizeAwardReceived = false;
    }
    Data.activatedBuffCountMap = {};
    this.Save();
  }

  // ---- private steps -----------------------------------------------------------------------------------------------

  private freshBuffs(seat: number): gk_buff_info[] {
    const unlocked = this.GetUnlockedBuffIds();
    const { everActivatedBuffIds } = this.Data;
    return gk_buff_info
      .getAll()
      .filter(({ ID, Seat }) => Seat === seat && unlocked.includes(ID) && !everActivatedBuffIds.includes(ID));
  }

  /** Buffs of older versions of the game. */
  private forgetUnknownBuffs(): void {
    const { Data } = this;
    const isKnown = (buff: LevelBuffParam | null) => {
      const known = !buff || !!gk_buff_info.get(buff.buffId);
      if (!known) vell.log.warn(`There is no level buff ${buff.buffId} any more`);
      return known;
    };
    Data.activatedBuffList = Data.activatedBuffList.filter(isKnown);
    Data.savedBuffInfo = Object.fromEntries(Object.entries(Data.savedBuffInfo).filter(([, buff]) => isKnown(buff)));
  }

  private changed(...badges: RedPointType[]): void {
    this.Save();
    RedPointManager.instance.updateRedPointEvent(Adventure, AdventureStart, ...badges);
  }
}
