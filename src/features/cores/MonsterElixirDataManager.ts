import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';

export class MonsterElixirData extends IDataBase {
  /** Cores that demons left today. */
  dailyMonsterElixirDropCount = 0;
  /** What refining them has given the hero, for good. */
  attackIncrease = 0;
  defenseIncrease = 0;
  hpIncrease = 0;
  override lastDay = 0;
  /** Cores refined today; the others can still be. */
  dailyMonsterElixirReceiveCount = 0;
}

/** Monster cores: demons leave a few each day, and the hero grows with every one that he refines. */
export class MonsterElixirDataManager extends DataManagerBase<MonsterElixirData> {
  constructor() {
    super('MonsterElixirData', MonsterElixirData);
  }

  AddDailyMonsterElixirDropCount(): void {
    this.Data.dailyMonsterElixirDropCount++;
    this.changed();
  }

  /** A core has been refined. */
  AddAttribute(attack: number, defense: number, hp: number): void {
    this.Data.attackIncrease += attack;
    this.Data.defenseIncrease += defense;
    this.Data.hpIncrease += hp;
    RoleDataManager.getInstance().markBattlePropertyDirty();
    this.AddDailyMonsterElixirReceiveCount();
  }

  AddDailyMonsterElixirReceiveCount(): void {
    this.Data.dailyMonsterElixirReceiveCount++;
    this.changed();
  }

  /** Both counts of the day. */
  ClearDailyMonsterElixirDropCount(): void {
    this.Data.dailyMonsterElixirDropCount = 0;
    this.Data.dailyMonsterElixirReceiveCount = 0;
    this.Save();
  }

  /** At the start of the game. */
  IsNextTime(): void {
    if (this.IsDifferentDay()) this.ClearDailyMonsterElixirDropCount();
  }

  protected override onReplaced(): void {
    RoleDataManager.getInstance().markBattlePropertyDirty();
  }

  private changed(): void {
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_MonsterElixirChange);
  }
}
