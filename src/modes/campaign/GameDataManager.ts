import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { openedScreen } from '#frame/screens/openScreen';
import { RedPointType } from '#frame/types/RedPointType';
import { vell } from '#frame/vell';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { levelCount } from './levels';

export class GameData extends IDataBase {
  /** The level to beat next; all before it are passed. */
  level = 1;
}

/** How far the player has come in the campaign. */
export class GameDataManager extends DataManagerBase<GameData> {
  /** Defeats and retreats since the last campaign win: they make demons leave more cores. */
  failingCount = 0;

  constructor() {
    super('GameData', GameData);
  }

  /** The last level of all can be won again and again, but never lies behind the player. */
  PassLevel(levels = 1): void {
    this.moveTo(this.Data.level + levels);
    vell.ledger.campaignLevelPassed();
  }

  /** For developers. */
  JumpLevel(level: number): void {
    this.moveTo(level);
    openedScreen('UIMainPanel')?.showPopup();
  }

  private moveTo(level: number): void {
    this.Data.level = Math.min(Math.max(level, 1), levelCount());
    this.Save();
    RedPointManager.instance.updateRedPointEvent(
      RedPointType.Adventure,
      RedPointType.AdventureStart,
      RedPointType.LevelBox,
    );
  }
}
