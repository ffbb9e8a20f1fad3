import { perGame } from '#engine/perGame';
import { vell } from '#frame/vell';

/** Answers a record as it is to be written. */
type Reader = () => unknown;

/** Seconds until a device without room is tried again. */
const AGAIN = 3;

/**
 * Writes what has changed in the next step: a game can end at any moment, and whatever the player has seen is his. A record
 * that changes a hundred times in a step is written once. Steps count on real time, so that a paused battle is saved, too.
 */
export class SaveManager {
  /** Puts a record into the queue; it is written in the state it has by then. */
  static SaveData(key: string, read: Reader): void {
    const { queue } = SaveManager;
    if (queue.size === 0) vell.timer.scheduleOnce(SaveManager.Save, 0, 'real');
    if (!queue.has(key)) queue.set(key, read);
  }

  /** Writes the whole queue. Without room for all of it, it stays: a price must not be stored without what it has bought. */
  static Save(): void {
    const { queue } = SaveManager;
    const records = Object.fromEntries([...queue].map(([key, read]) => [key, read()]));
    if (vell.storage.setAll(records)) queue.clear();
    else vell.timer.scheduleOnce(SaveManager.Save, AGAIN, 'real');
  }

  /** Forgets everything that is stored. The game has to restart now, and until then nothing more is written. */
  static ClearAllStorage(): void {
    vell.log.info('清空整个本地存储');
    SaveManager.queue.clear();
    vell.storage.clear();
    vell.storage.seal();
  }

  private static get queue(): Map<string, Reader> {
    return perGame(SaveManager, () => new Map());
  }
}
