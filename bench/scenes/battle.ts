import { BattleManager } from '../../src/battle/BattleManager';
import type { Game } from '../../src/game';
import { LevelSelectionDataManager } from '../../src/modes/LevelSelectionDataManager';

/** A new player's hero in the first level, without any screen around him. */
export default (_: Game) =>
  new Promise<void>((ready, failed) => {
    const plan = LevelSelectionDataManager.getInstance().GetLevelInfoById(1)!;
    BattleManager.instance.startGame(plan, ready, reason => failed(new Error(reason)));
  });
