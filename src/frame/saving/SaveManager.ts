import { perGame } from '#engine/perGame';
import { vell } from '#frame/vell';
import { isDelivering } from './deliveries';

/** Answers a record as it is to be written. */
type Reader = () => unknown;

/** How many seconds changes are gathered before they are written; on real time, so that a paused battle is saved, too. */
const PERIOD = 3;

/**
 * Gathers what is to be saved, so that a record that changes a hundred times is written once. The page also calls `Save`
 * when it is hidden or closed, and the game before it restarts.
 */
export class SaveManager {
  /** Puts a record into the queue; it is written in the state it has by then. */
  static SaveData(key: string, read: Reader): void {
    const { queue } = SaveManager;
    if (!queue.has(key)) queue.set(key, read);
  }

  /** Writes the whole queue. Without room for all of it, it stays: a price must not be stored without what it has bought. */
  static Save(): void {
    const { queue } = SaveManager;
    const records = Object.fromEntries([...queue].map(([key, read]) => [key, read()]));
    if (vell.storage.setAll(records)) queue.clear();
  }

  /** Forgets everything that is stored. The game has to restart now, and until then nothing more is written. */
  static ClearAllStorage(): void {
    vell.log.info('清空整个本地存储');
    SaveManager.queue.clear();
    vell.storage.clear();
    vell.storage.seal();
  }

  private static get queue(): Map<string, Reader> {
    return perGame(SaveManager, () => {
      // For the same reason it waits for what is paid and still on its way.
      vell.timer.schedule(() => isDelivering() || SaveManager.Save(), PERIOD, 'real');
      return new Map();
    });
  }
}
