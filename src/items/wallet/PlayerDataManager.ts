import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';

export class PlayerData extends IDataBase {
  PlayerId = '';
  gold = 0;
  /** Shown as spirit stones. */
  diamond = 0;
  vipIntegral = 0;
  /** Until the first start has passed. */
  IsNewPlayer = true;
  GameVersions = '';
  /** Whether the player has agreed to the notice of the first start. */
  isOpenHint = false;
}

type Money = 'gold' | 'diamond' | 'vipIntegral';

const CHANGED: Record<Money, GameEvent> = {
  gold: GameEvent.Event_GoldChanage,
  diamond: GameEvent.Event_DiamondChanage,
  vipIntegral: GameEvent.Event_VIPIntegralChanage,
};

/** The wallet: gold, diamonds and VIP points. None of them is ever below 0. */
export class PlayerDataManager extends DataManagerBase<PlayerData> {
  constructor() {
    super('PlayerData', PlayerData);
  }

  addGold(amount: number): void {
    vell.log.info(`添加金币：${amount}`);
    this.add('gold', amount);
  }

  hasSufficientGold(amount: number): boolean {
    return this.has('gold', amount);
  }

  /** Answers false, and takes nothing, when there is not enough. Gold that was spent counts for the tasks. */
  useGold(amount: number): boolean {
    if (!this.use('gold', amount)) return false;
    vell.ledger.goldSpent(amount);
    return true;
  }

  addDiamond(amount: number): void {
    this.add('diamond', amount);
  }

  hasSufficientDiamond(amount: number): boolean {
    return this.has('diamond', amount);
  }

  useDiamond(amount: number): boolean {
    return this.use('diamond', amount);
  }

  addVIPIntegral(amount: number): void {
    this.add('vipIntegral', amount);
  }

  hasSufficientVIPIntegral(amount: number): boolean {
    return this.has('vipIntegral', amount);
  }

  useVIPIntegral(amount: number): boolean {
    return this.use('vipIntegral', amount);
  }

  setNewPlayerStatus(isNew: boolean): void {
    if (this.Data.IsNewPlayer === isNew) return;
    this.Data.IsNewPlayer = isNew;
    this.Save();
  }

  setOpenHint(agreed: boolean): void {
    this.Data.isOpenHint = agreed;
    this.Save();
  }

  savePlayerId(id: string): void {
    this.Data.PlayerId = id;
    this.Save();
  }

  setGameVersion(version: string): void {
    this.Data.GameVersions = version;
    this.Save();
  }

  getGameVersion(): string {
    return this.Data.GameVersions ?? '';
  }

  private add(money: Money, amount: number): void {
    this.Data[money] = Math.max(this.Data[money] + amount, 0);
    this.Save();
    vell.message.dispatchEvent(CHANGED[money]);
  }

  private has(money: Money, amount: number): boolean {
    return amount >= 0 && this.Data[money] >= amount;
  }

  private use(money: Money, amount: number): boolean {
    if (!this.has(money, amount)) return false;
    this.add(money, -amount);
    return true;
  }
}
