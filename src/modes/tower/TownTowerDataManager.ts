import { hitPointsOf } from '#battle/enemies/demonStats';
import { fill } from '#engine/fill';
import { AccountDataManager } from '#frame/loginAndVideos/AccountDataManager';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { GameEvent } from '#frame/types/GameEvent';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { RedPointType } from '#frame/types/RedPointType';
import { RandomExtension } from '#frame/util/RandomExtension';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { GameItemManager } from '#items/GameItemManager';
import { held } from '#items/props';
import { gk_level_tower_info } from '#tables/gk_level_tower_info';
import { monster_ty_info } from '#tables/monster_ty_info';
import { tower_buff_info } from '#tables/tower_buff_info';
import { tower_gift_info } from '#tables/tower_gift_info';
import type { TowerDamageRecord } from './TowerDamageRecord';
import { towerLoot } from './towerLoot';

export class TownTowerData extends IDataBase {
  /** Soul stones, the money of the tower. */
  townTowerCurrency = 0;
  /** The Monster King of the day, a key of `gk_level_tower`; -1 before the first. */
  gkLevelTowerId = -1;
  /** The three best battles of all time, the best first; then the best of the week and of the day. */
  towerDamageRecords: TowerDamageRecord[] = [];
  weekTowerDamageRecords: TowerDamageRecord | null = null;
  todayTowerDamageRecord: TowerDamageRecord | null = null;
  /** His strengths of the day, then his weaknesses. */
  buffIds: number[] = [];
  /** Chests that were opened this week. */
  receivedDamageChestIds: number[] = [];
  /** Eggs that the tower gave today. */
  eggCount = 0;
  /** The player doesn't want to be asked before a sweep any more today. */
  isSweepHintHide = false;
  /** Videos watched for tickets today. */
  challengeCouponBuyCount = 0;
  /** All damage of the week, which opens its chests. */
  weekAccumulatedDamage = 0;
  override lastDay = 0;
  override lastWeek = 0;
}

/** A new day fills the tickets up to this. */
const TICKETS = 3;
/** Most boxes in a battle. */
const MOST_BOXES = 50;
const CHESTS_PER_PAGE = 5;

const STRENGTH = 2;
const WEAKNESS = 3;

/** The Demon Suppression Tower: another Monster King every day, records of the damage done to him, and chests for it. */
export class TownTowerDataManager extends DataManagerBase<TownTowerData> {
  readonly maxChallengeCouponBuyCount = 3;

  constructor() {
    super('TownTowerData', TownTowerData);
  }

  // ---- soul stones -------------------------------------------------------------------------------------------------

  AddTownTowerCurrency(amount: number): void {
    this.Data.townTowerCurrency += amount;
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_TownCurrencyChange);
  }

  IsTownTowerCurrencyEnough(amount: number): boolean {
    return this.Data.townTowerCurrency >= amount;
  }

  /** Answers false, and takes nothing, when there are not enough. */
  UseTownTowerCurrency(amount: number): boolean {
    if (!this.IsTownTowerCurrencyEnough(amount)) return false;
    this.AddTownTowerCurrency(-amount);
    return true;
  }

  // ---- the Monster King of the day ---------------------------------------------------------------------------------

  /** Somebody who suits the hero's rebirths; before the first one it is always the same. */
  RefreshGkLevelTowerId(): void {
    const rebirths = RoleDataManager.getInstance().Data.reincarnationCount;
    const rows = gk_level_tower_info.getAll();
    const fitting = rows.filter(({ Level_jd: [from, to] }) => from <= rebirths && rebirths <= to);
    if (fitting.length > 0) this.Data.gkLevelTowerId = RandomExtension.GetRandomItem(fitting).ID;
    else if (rebirths === 0) this.Data.gkLevelTowerId = 1;
    else {
      vell.log.error('没有找到对应的镇塔关卡数据，默认设置为最后一个关卡');
      this.Data.gkLevelTowerId = rows.at(-1)!.ID;
    }
    this.Save();
  }

  RefreshBuffList(): void {
    const { Buff, DeBuff } = gk_level_tower_info.get(this.Data.gkLevelTowerId) ?? { Buff: 2, DeBuff: 1 };
    this.Data.buffIds = [...drawBuffs(STRENGTH, Buff), ...drawBuffs(WEAKNESS, DeBuff)];
    this.Save();
  }

  // ---- damage ------------------------------------------------------------------------------------------------------

  /** A battle is over. */
  SetTodayTowerDamageRecord(damage: number): void {
    if (!(damage >= 0)) {
      vell.log.error('伤害值异常，无法设置伤害记录');
      return;
    }
    const { Data } = this;
    const record = recordOf(Math.ceil(damage));
    Data.weekAccumulatedDamage += record.damage;
    Data.todayTowerDamageRecord = better(Data.todayTowerDamageRecord, record);
    Data.weekTowerDamageRecords = better(Data.weekTowerDamageRecords, record);
    Data.towerDamageRecords = bestThree(Data.towerDamageRecords, record);
    this.Save();
    this.refreshBadges();
  }

  AddWeekAccumulatedDamage(damage: number): void {
    this.Data.weekAccumulatedDamage += damage;
    this.Save();
  }

  GetHistoryRankingByDamage(damage: number): number {
    return 1 + this.Data.towerDamageRecords.filter(record => record.damage > damage).length;
  }

  /** How many boxes a damage is worth: the king leaves one each time he falls, and gets up stronger. The first is for trying. */
  calculateBoxCount(row: gk_level_tower_info, damage: number): number {
    const king = monster_ty_info.get(row.Boss);
    let boxes = 1;
    let factor = row.HP3;
    for (let left = damage; left > 0 && boxes < MOST_BOXES; factor += row.HP3_up) {
      left -= hitPointsOf(row.NPC_lv, king, factor);
      if (left >= 0) boxes++;
    }
    return boxes;
  }

  /** What a sweep brings: the boxes of the day's best battle. */
  getAwakeResourceList(row: gk_level_tower_info): GameItemData[] {
    const best = this.Data.todayTowerDamageRecord;
    return best ? towerLoot(this.calculateBoxCount(row, best.damage), this) : [];
  }

  // ---- the chests of the week --------------------------------------------------------------------------------------

  /** Those on show; five opened ones make room for the next five. */
  GetBoxGiftList(): tower_gift_info[] {
    const rows = tower_gift_info.getAll();
    const turned = Math.floor(this.Data.receivedDamageChestIds.length / CHESTS_PER_PAGE);
    const page = Math.min(turned + 1, rows.at(-1)!.Page);
    return rows.filter(row => row.Page === page);
  }

  IsReceivedDamageChest(id: number | string): boolean {
    return this.Data.receivedDamageChestIds.includes(Number(id));
  }

  CanReceiveCurrentBox({ ID, DPS }: tower_gift_info): boolean {
    return this.Data.weekAccumulatedDamage >= DPS && !this.IsReceivedDamageChest(ID);
  }

  SetReceivedDamageChestId(id: number | string): void {
    if (!this.IsReceivedDamageChest(id)) {
      this.Data.receivedDamageChestIds.push(Number(id));
      this.Save();
    }
    this.refreshBadges();
  }

  // ---- a new day, a new week ---------------------------------------------------------------------------------------

  /** At the start of the game. */
  IsNextTime(): void {
    if (this.IsDifferentDay()) {
      this.RefreshGkLevelTowerId();
      this.RefreshBuffList();
      this.ClearEggCount();
      this.setSweepHintHide(false);
      this.ClearTodayTowerDamageRecord();
      this.AddChallengeCoupon();
      this.ClearChallengeCouponBuyCount();
    }
    if (this.IsDifferentWeek()) {
      this.ClearWeekTowerDamageRecords();
      this.ClearReceivedDamageChestIds();
      this.ClearWeekAccumulatedDamage();
    }
  }

  AddEggCount(eggs: number): void {
    this.store({ eggCount: this.Data.eggCount + eggs });
  }

  ClearEggCount(): void {
    this.store({ eggCount: 0 });
  }

  setSweepHintHide(isHidden: boolean): void {
    this.store({ isSweepHintHide: isHidden });
  }

  ClearTodayTowerDamageRecord(): void {
    this.store({ todayTowerDamageRecord: null });
  }

  /** Fills up the tickets; whoever has more keeps them. */
  AddChallengeCoupon(): void {
    const missing = TICKETS - held(PropId.TowerTicket);
    if (missing <= 0) return;
    GameItemManager.instance.AddGameItem(GameItemData.of(GameItemType.Prop, PropId.TowerTicket, missing));
  }

  AddChallengeCouponBuyCount(): void {
    this.store({ challengeCouponBuyCount: this.Data.challengeCouponBuyCount + 1 });
  }

  ClearChallengeCouponBuyCount(): void {
    this.store({ challengeCouponBuyCount: 0 });
  }

  ClearWeekTowerDamageRecords(): void {
    this.store({ weekTowerDamageRecords: null });
  }

  ClearReceivedDamageChestIds(): void {
    this.store({ receivedDamageChestIds: [] });
  }

  ClearWeekAccumulatedDamage(): void {
    this.store({ weekAccumulatedDamage: 0 });
  }

  // ---- badges ------------------------------------------------------------------------------------------------------

  /** Whether a ticket or a chest waits. */
  IsShowChallengeTicketRedPoint(): boolean {
    if (!isUnlocked(FunctionType.DemonTower)) return false;
    const hasTicket = held(PropId.TowerTicket) > 0;
    return hasTicket || this.GetBoxGiftList().some(row => this.CanReceiveCurrentBox(row));
  }

  refreshBadges(): void {
    const { MysticRealm, TownTower, TownTowerChallengeTicket } = RedPointType;
    RedPointManager.instance.updateRedPointEvent(MysticRealm, TownTower, TownTowerChallengeTicket);
  }

  private store(change: Partial<TownTowerData>): void {
    fill(this.Data, change);
    this.Save();
  }
}

/** So many different ones of a kind. */
function drawBuffs(kind: number, count: number): number[] {
  const pool = tower_buff_info.getAll().filter(row => row.Type === kind);
  return Array.from(
    { length: Math.min(count, pool.length) },
    () => pool.splice(vell.random.getRandomInt(0, pool.length), 1)[0].ID,
  );
}

const recordOf = (damage: number): TowerDamageRecord => ({ roleName: AccountDataManager.getInstance().name, damage });

/** A record keeps the name under which it was begun. */
const better = (best: TowerDamageRecord | null, { roleName, damage }: TowerDamageRecord): TowerDamageRecord => ({
  roleName: best?.roleName ?? roleName,
  damage: Math.max(best?.damage ?? 0, damage),
});

/** A battle as good as the last of them doesn't replace it. */
const bestThree = (records: readonly TowerDamageRecord[], record: TowerDamageRecord) =>
  [...records, record].toSorted((a, b) => b.damage - a.damage).slice(0, 3);
