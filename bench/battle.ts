import { BattleManager } from '../src/battle/BattleManager';
import { DesignTables } from '../src/frame/DesignTables';
import { prepareRecords } from '../src/frame/startup/prepareRecords';
import type { Game } from '../src/game';
import { LevelSelectionDataManager } from '../src/modes/LevelSelectionDataManager';

/** Puts the player of a fresh game into a level of the campaign, without any screen around it. */
export async function startBattle({ services }: Game, level = 1): Promise<void> {
  await new Promise<boolean>(done => services.language.setLanguage('en', done));
  await DesignTables.loadAll();
  prepareRecords();
  const plan = LevelSelectionDataManager.getInstance().GetLevelInfoById(level)!;
  await new Promise<void>((ready, failed) =>
    BattleManager.instance.startGame(plan, ready, reason => failed(new Error(reason))),
  );
}
