import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { RedPointType } from '#frame/types/RedPointType';
import { vell } from '#frame/vell';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { vip_id_info } from '#tables/vip_id_info';
import { VIPPrivilegeEffect, type VIPPrivilegeType } from './VIPPrivilegeType';

export class VIPPrivilegeData extends IDataBase {
  /** 0 until VIP is active, then 1 to 20. */
  vipLevel = 0;
  /** Levels whose gift was taken. */
  getedVIPPrivilege: number[] = [];
  /** Videos watched for the gift of each level. */
  getedVIPADCountList: Record<number, number> = {};
  /** The gift of the day was taken. */
  isGetEverydayAward = false;
  /** Once and for ever. */
  vipIsActive = false;
  /** All videos since then, which raise the level. */
  vipAdCount = 0;
  override lastDay = 0;
}

const POINTS_FOR_VIDEO = 10;

/** VIP: one video opens it, every further one raises it, and each level gives more privileges. */
export class VIPPrivilegeDataManager extends DataManagerBase<VIPPrivilegeData> {
  constructor() {
    super('VIPPrivilegeData', VIPPrivilegeData);
  }

  // ---- level -------------------------------------------------------------------------------------------------------

  SetVIPActive(): void {
    this.Data.vipIsActive = true;
    this.setLevel(1);
  }

  /** Counts watched videos while VIP is active. */
  AddVIPAdCount(videos = 1): void {
    this.Data.vipAdCount += videos;
    PlayerDataManager.getInstance().addVIPIntegral(POINTS_FOR_VIDEO * videos);
    this.Save();
  }

  /** Lets the level follow the videos. The player hears of it at once, unless he is in a battle. */
  UpdateVIPLevel(): void {
    const reached = vip_id_info.getAll().findLast(({ AD }) => AD <= this.Data.vipAdCount)?.ID ?? 1;
    if (reached !== this.Data.vipLevel) {
      this.setLevel(reached);
      if (!vell.gui.has(UIID.UIBattle)) vell.gui.open(UIID.UIVIPPrivilegepromote);
    }
    vell.message.dispatchEvent(GameEvent.Event_VIPPrivilegeChange);
    this.updateBadges();
  }

  // ---- privileges --------------------------------------------------------------------------------------------------

  GetVIPPrivilegeByLevel(level: number): VIPPrivilegeEffect[] {
    const row = vip_id_info.get(level);
    return (row?.Type ?? []).map(kind => {
      const value = row![`Type_${kind as 1}`] ?? 0;
      return fill(new VIPPrivilegeEffect(), { vipPrivilegeId: kind, vipPrivilegeType: kind, value });
    });
  }

  /** What the player has of a privilege; null for nothing. */
  GetVIPPrivilegeByType(type: VIPPrivilegeType): VIPPrivilegeEffect | null {
    const privileges = this.GetVIPPrivilegeByLevel(this.Data.vipLevel);
    return privileges.find(({ vipPrivilegeType }) => vipPrivilegeType === type) ?? null;
  }

  // ---- the gift of each level --------------------------------------------------------------------------------------

  GetVIPADCount(level: number): number {
    return this.Data.getedVIPADCountList?.[level] ?? 0;
  }

  AddVIPADCount(level: number): void {
    const videos = this.GetVIPADCount(level) + 1;
    this.Data.getedVIPADCountList = { ...this.Data.getedVIPADCountList, [level]: videos };
    this.Save();
  }

  IsGetedVIPPrivilege(level: number): boolean {
    return !!this.Data.getedVIPPrivilege?.includes(level);
  }

  AddGetedVIPPrivilege(level: number): void {
    if (this.IsGetedVIPPrivilege(level)) return;
    (this.Data.getedVIPPrivilege ??= []).push(level);
    this.Save();
  }

  // ---- the gift of the day -----------------------------------------------------------------------------------------

  SetEverydayAward(isTaken: boolean): void {
    this.Data.isGetEverydayAward = isTaken;
    this.Save();
    this.updateBadges();
  }

  ResetEverydayAward(): void {
    this.Data.isGetEverydayAward = false;
    this.Save();
  }

  /** At the start of the game. */
  IsNextTime(): void {
    if (this.IsDifferentDay()) this.ResetEverydayAward();
  }

  IsShowRedPoint(): boolean {
    const { vipIsActive, vipLevel, isGetEverydayAward } = this.Data;
    return vipIsActive && vipLevel > 0 && !isGetEverydayAward;
  }

  private setLevel(level: number): void {
    this.Data.vipLevel = level;
    this.Save();
    vell.ledger.reportHero();
  }

  private updateBadges(): void {
    RedPointManager.instance.updateRedPointEvent(RedPointType.VIP, RedPointType.Adventure);
  }
}
