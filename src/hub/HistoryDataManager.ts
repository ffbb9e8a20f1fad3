import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';

export class HistoryData extends IDataBase {
  /** Wins and defeats by campaign level. */
  customsPassRecords: Record<number, number> = {};
  customsFailRecords: Record<number, number> = {};
  /** Campaign battles that were won or lost. */
  battleCount = 0;
  /** Videos watched to their end. */
  lookAdCount = 0;
  /** Bosses that have been introduced. */
  hintedBossIds: string[] = [];
  cumulativeLoginDays = 0;
  override lastDay = 0;
}

/** What the player has done so far. Features, partners and buffs open by it. */
export class HistoryDataManager extends DataManagerBase<HistoryData> {
  constructor() {
    super('HistoryData', HistoryData);
  }

  AddCustomsPassRecord(level: number, count = 1): void {
    this.Data.customsPassRecords = counted(this.Data.customsPassRecords, level, count);
    this.AddBattleCount(count);
  }

  GetCustomsPassRecord(level: number): number {
    return this.Data.customsPassRecords?.[level] ?? 0;
  }

  GetTotalCustomsPassCount(): number {
    return Object.values(this.Data.customsPassRecords ?? {}).reduce((sum, wins) => sum + wins, 0);
  }

  AddCustomsFailRecord(level: number, count = 1): void {
    this.Data.customsFailRecords = counted(this.Data.customsFailRecords, level, count);
    this.AddBattleCount(count);
  }

  GetCustomsFailRecord(level: number): number {
    return this.Data.customsFailRecords?.[level] ?? 0;
  }

  AddBattleCount(count = 1): void {
    this.Data.battleCount += count;
    this.Save();
  }

  /** Counts watched videos; while VIP is active they raise its level, too. */
  AddLookAdCount(count = 1): void {
    this.Data.lookAdCount += count;
    this.Save();
    const vip = VIPPrivilegeDataManager.getInstance();
    if (vip.Data.vipIsActive) {
      vip.AddVIPAdCount(count);
      vip.UpdateVIPLevel();
    }
    vell.message.dispatchEvent(GameEvent.Event_RefreshMainSkinPopup);
    vell.message.dispatchEvent(GameEvent.Event_RefreshNextUnlockSkinOrRole);
  }

  addHintedBossId(boss: string): void {
    if (this.isHintedBossId(boss)) return;
    this.Data.hintedBossIds.push(boss);
    this.Save();
  }

  isHintedBossId(boss: string): boolean {
    return this.Data.hintedBossIds.includes(boss);
  }

  AddCumulativeLoginDays(count = 1): void {
    this.Data.cumulativeLoginDays += count;
    this.Save();
  }

  /** At the start of the game. */
  IsNextTime(): void {
    if (this.IsDifferentDay()) this.AddCumulativeLoginDays();
  }
}

/** The record with the count added; old games may have none yet. */
const counted = (record: Record<number, number> | null, level: number, count: number) => ({
  ...record,
  [level]: (record?.[level] ?? 0) + count,
});
