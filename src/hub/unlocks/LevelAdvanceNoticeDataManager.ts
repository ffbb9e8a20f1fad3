import { text } from '#frame/language/text';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { openScreen } from '#frame/screens/openScreen';
import { RedPointType } from '#frame/types/RedPointType';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { lock_t_info } from '#tables/lock_t_info';
import { FunctionType } from './FunctionType';

export class LevelAdvanceNoticeData extends IDataBase {
  /** Rows of `lock_t` whose gift has been taken. */
  receivedRewards: number[] = [];
  /** Features and buffs whose opening has been announced. */
  shownUnlockHints: FunctionType[] = [];
  shownLevelBuffHints: number[] = [];
}

const battles = () => HistoryDataManager.getInstance().Data.battleCount;

/** When a feature opens, by the kind of its rule. */
const RULES: Record<number, (row: lock_t_info) => boolean> = {
  1: ({ Gk }) => GameDataManager.getInstance().Data.level > Gk,
  2: ({ Adventure }) => battles() >= Adventure,
  3: ({ LV, LV_jd }) => {
    const hero = RoleDataManager.getInstance();
    const rebirths = hero.Data.reincarnationCount;
    const isGrown = hero.GetRoleLevel() >= LV;
    return LV_jd <= 0 ? isGrown || rebirths > 0 : isGrown && rebirths >= LV_jd;
  },
};

/**
 * Knows which features are open. That follows from the player's progress whenever somebody asks; saved is only what has been
 * announced, and which gifts of the preview were taken.
 */
export class LevelAdvanceNoticeDataManager extends DataManagerBase<LevelAdvanceNoticeData> {
  constructor() {
    super('LevelAdvanceNoticeData', LevelAdvanceNoticeData);
  }

  // ---- gifts of the preview ----------------------------------------------------------------------------------------

  isReceivedReward(id: number | string): boolean {
    return this.Data.receivedRewards.includes(Number(id));
  }

  addReceivedReward(id: number | string): void {
    if (this.isReceivedReward(id)) return;
    this.Data.receivedRewards.push(Number(id));
    this.Save();
    const { Adventure, AdventureStart, PassPreview } = RedPointType;
    RedPointManager.instance.updateRedPointEvent(Adventure, AdventureStart, PassPreview);
  }

  isCanReceiveReward(row: lock_t_info): boolean {
    return this.isOpen(row) && !this.isReceivedReward(row.ID);
  }

  /** Whether what an entry of the preview promises has come true. */
  isOpen(row: lock_t_info): boolean {
    if (row.Lock_lx === 4) return this.isTaoistMagicUnlock(row.daoism_ID);
    if (row.Lock_lx === 5) return this.isLevelBuffUnlock(row.gk_buff_ID[0]);
    return row.Lock_lx >= 0 && row.Lock_lx <= 3 && this.isUnlockFunction(row.FunctionType);
  }

  isTaoistMagicUnlock(id: number): boolean {
    return RoleTaoistMagicDataManager.getInstance().IsTaoistMagicActivated(id);
  }

  isLevelBuffUnlock(buff: number): boolean {
    const row = lock_t_info.getAll().find(({ gk_buff_ID }) => gk_buff_ID?.includes(buff));
    if (!row) vell.log.warn(`未找到关卡buff ID 为 ${buff} 的解锁信息`);
    return !!row && row.Adventure <= battles();
  }

  // ---- features ----------------------------------------------------------------------------------------------------

  isUnlockFunction(type: FunctionType): boolean {
    if (type === FunctionType.Skin && vell.ledger.partners() > 1) return true;
    const row = this.ruleOf(type);
    if (!row) {
      vell.log.warn(`未找到功能类型为 ${type} 的解锁信息`);
      return false;
    }
    if (row.Preposition !== 0) {
      if (!lock_t_info.get(row.Preposition)) {
        vell.log.warn(`功能类型为 ${type} 的前置解锁ID ${row.Preposition} 未找到`);
        return false;
      }
      if (!this.isUnlockFunction(row.Preposition)) return false;
    }
    const rule = RULES[row.Lock_lx];
    if (!rule) vell.log.warn(`功能类型为 ${type} 的解锁类型 ${row.Lock_lx} 未处理`);
    return !!rule?.(row);
  }

  /** How the player gets there. */
  getUnlockFunctionTip(type: FunctionType): string {
    const row = this.ruleOf(type);
    return row ? text(row.Des) : '功能未解锁';
  }

  // ---- announcements -----------------------------------------------------------------------------------------------

  /** Announces the next feature that has opened; answers whether there was one. */
  refreshUnlockFunctionHints(): boolean {
    const kinds = Object.values(FunctionType).filter(kind => typeof kind === 'number' && kind !== FunctionType.None);
    const opened = (kinds as FunctionType[]).find(kind => !this.isAnnounced(kind) && this.isUnlockFunction(kind));
    if (opened === undefined) return false;
    vell.log.info(`功能解锁提示: ${opened}`);
    this.addShownUnlockHint(opened);
    openScreen('UIFunctionUnlock', screen => screen.UpdateItem(opened));
    return true;
  }

  addShownUnlockHint(type: FunctionType): void {
    if (this.isShownUnlockHint(type)) return;
    this.Data.shownUnlockHints.push(type);
    this.Save();
  }

  isShownUnlockHint(type: FunctionType): boolean {
    return this.Data.shownUnlockHints.includes(type);
  }

  addShownLevelBuffHint(buffs: readonly number[]): void {
    const shown = this.Data.shownLevelBuffHints;
    this.Data.shownLevelBuffHints = [...new Set([...shown, ...buffs])];
    this.Save();
  }

  isShownLevelBuffHint(buff: number): boolean {
    return this.Data.shownLevelBuffHints.includes(buff);
  }

  /** Whether a gift of the preview waits. */
  isShowRedPoint(): boolean {
    return this.dueGifts().length > 0;
  }

  /** The entries of the preview whose gift waits. */
  dueGifts(): lock_t_info[] {
    return lock_t_info.getAll().filter(row => row.Lock_yl === 1 && this.isCanReceiveReward(row));
  }

  private ruleOf(type: FunctionType): lock_t_info | undefined {
    return lock_t_info.getAll().find(row => row.FunctionType === type);
  }

  /** The pet feature is announced again until its pet has arrived: the game may have been closed in between. */
  private isAnnounced(type: FunctionType): boolean {
    if (type === FunctionType.Pet && PetDataManager.getInstance().Data.petList.length === 0) return false;
    return this.isShownUnlockHint(type);
  }
}
