import type { DeviceStore } from '#frame/saving/DeviceStore';
import { UNFINISHED } from '#frame/saving/StorageManager';
import { newId } from './newId';
import { SecondCopy } from './SecondCopy';

/** Others may keep things for the same address; these are ours. */
const PREFIX = 'cinnabar-night/';
/** Where the page that was opened last leaves its mark. */
const LATEST = 'cinnabar-night-page';
/** Where it stands that the browser was asked to keep them. */
const ASKED = 'cinnabar-night-asked';
/** Milliseconds in which a page that is left has saved: Firefox tells it a third of a second after the next one is seen. */
export const FAREWELL = 500;

/**
 * The player's records in the browser. A write that finds no room throws, and all records stay as they were. Only the page
 * opened last writes: an older one remembers them as they were before.
 */
export class PageStore implements DeviceStore {
  private readonly storage = openStorage();
  private readonly copy = new SecondCopy(
    this.storage,
    lost => this.set(UNFINISHED, JSON.stringify(lost)),
    known => this.keepAll(known),
  );
  private readonly mark = this.takeOver();

  private constructor() {}

  /** A page that is opened behind another one waits until it is seen: the player may still be playing there. */
  static async open(): Promise<PageStore> {
    while (document.hidden) {
      await new Promise(seen => addEventListener('visibilitychange', seen, { once: true }));
      await new Promise(done => setTimeout(done, FAREWELL));
    }
    return new PageStore();
  }

  /** Whether the game was opened in another page since. */
  get isOld(): boolean {
    const latest = this.storage.getItem(LATEST);
    return latest !== null && latest !== this.mark;
  }

  /** When everything that the player has played is there, and he can go on. */
  ready(): Promise<void> {
    return this.copy.ready();
  }

  get(key: string): string | null {
    return this.storage.getItem(PREFIX + key);
  }

  set(key: string, text: string): void {
    if (this.isOld) return;
    this.storage.setItem(PREFIX + key, text);
    this.copy.keep(key, text);
  }

  remove(key: string): void {
    if (this.isOld) return;
    this.storage.removeItem(PREFIX + key);
    this.copy.keep(key, null);
  }

  clear(): void {
    for (const key of this.keys) this.remove(key);
  }

  /**
   * Browsers throw records away when the disk is full, or when nobody has come for long, unless a page asks them not to. Some of
   * them pass the question on to the player: he hears it once.
   */
  askToStay(): void {
    if (this.storage.getItem(ASKED)) return;
    navigator.storage?.persist().catch(() => {});
    try {
      this.storage.setItem(ASKED, 'yes');
    } catch {
      // Where the disk is full, the next victory asks again.
    }
  }

  private get keys(): string[] {
    return Object.keys(this.storage).flatMap(key => (key.startsWith(PREFIX) ? key.slice(PREFIX.length) : []));
  }

  /** The second copy gets every entry as it stands now, and hears what is gone. */
  private keepAll(known: string[]): void {
    if (this.isOld) return;
    for (const key of new Set([...known, ...this.keys])) this.copy.keep(key, this.get(key));
  }

  private takeOver(): string | null {
    try {
      this.storage.setItem(LATEST, newId());
    } catch {
      // On a full device the mark of an earlier page stays, and does as well.
    }
    return this.storage.getItem(LATEST);
  }
}

/** A browser that keeps nothing still lets the player play until he closes the page. */
function openStorage(): Storage {
  try {
    // Apps that show web pages can have it switched off: then it is null.
    if (localStorage) return localStorage;
  } catch {}
  console.warn('This browser keeps no records: the game will be forgotten when the page is closed');
  return sessionOnly();
}

function sessionOnly(): Storage {
  const records: Record<string, string> = {};
  const methods = {
    getItem: (key: string) => records[key] ?? null,
    setItem: (key: string, text: string) => void (records[key] = text),
    removeItem: (key: string) => void delete records[key],
  };
  Object.setPrototypeOf(records, methods);
  return records as unknown as Storage;
}
