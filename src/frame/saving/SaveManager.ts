import { perGame } from '#engine/perGame';
import { vell } from '#frame/vell';

/** Writes a record; answers false when it could not be written. */
type Writer = () => boolean;

/** How many seconds changes are gathered before they are written; on real time, so that a paused battle is saved, too. */
const PERIOD = 3;

/**
 * Gathers what is to be saved, so that a record that changes a hundred times is written once. The page also calls `Save`
 * when it is hidden or closed, and the game before it restarts.
 */
export class SaveManager {
  /** Puts a record into the queue; it is written in the state it has by then. */
  static SaveData(key: string, writer: Writer): void {
    const { queue } = SaveManager;
    if (!queue.has(key)) queue.set(key, writer);
  }

  /** Writes everything in the queue. What could not be written stays in it, and holds up nobody else. */
  static Save(): void {
    const { queue } = SaveManager;
    for (const [key, writer] of [...queue]) if (writer()) queue.delete(key);
  }

  /** Forgets everything that is stored. The game has to restart now, and until then nothing more is written. */
  static ClearAllStorage(): void {
    vell.log.info('清空整个本地存储');
    SaveManager.queue.clear();
    vell.storage.clear();
    vell.storage.seal();
  }

  private static get queue(): Map<string, Writer> {
    return perGame(SaveManager, () => {
      vell.timer.schedule(SaveManager.Save, PERIOD, 'real');
      return new Map();
    });
  }
}
