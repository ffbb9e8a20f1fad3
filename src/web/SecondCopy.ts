/** Where `localStorage` says when it was last written. */
const STAMP = 'cinnabar-night-written';
/** Milliseconds after which the player waits no longer for a database. */
const PATIENCE = 1000;

/** What was written; null where something was removed. */
export type Entry = [key: string, text: string | null];

/**
 * Browsers bring `localStorage` to the disk up to a minute late. A tab may die meanwhile, but who shuts the whole browser by force
 * would lose that minute. A database is there at once: it keeps all entries, too, and gives back those that are newer.
 */
export class SecondCopy {
  /** When it has given back what was lost. */
  readonly ready: Promise<unknown>;
  private readonly database: Promise<IDBDatabase>;
  private readonly changes = new Map<string, string | null>();
  /** Milliseconds since 1970, but never less than before: clocks are set back. */
  private stamp: number;

  constructor(
    private readonly storage: Storage,
    giveBack: (lost: Entry[]) => void,
  ) {
    this.stamp = Number(storage.getItem(STAMP));
    this.database = this.open(giveBack);
    this.ready = this.database.catch(() => {});
  }

  /** Entries that are written together are kept together, or not at all. */
  keep(...[key, text]: Entry): void {
    if (this.changes.size === 0) queueMicrotask(() => this.write().catch(() => {}));
    this.changes.set(key, text);
  }

  /** The storage gets its stamp also without a database: what is older must never come back. */
  private async write(): Promise<void> {
    const changes = [...this.changes];
    this.changes.clear();
    const stamp = Math.max(Date.now(), this.stamp + 1);
    this.stamp = stamp;
    this.storage.setItem(STAMP, String(stamp));
    const transaction = (await this.database).transaction('entries', 'readwrite');
    for (const [key, text] of changes) transaction.objectStore('entries').put({ key, text, stamp });
    transaction.commit();
  }

  private async open(giveBack: (lost: Entry[]) => void): Promise<IDBDatabase> {
    const newer = IDBKeyRange.lowerBound(this.stamp, true);
    const request = indexedDB.open('cinnabar-night');
    request.onupgradeneeded = () =>
      request.result.createObjectStore('entries', { keyPath: 'key' }).createIndex('stamp', 'stamp');
    const late = new Promise<never>((_, failed) => setTimeout(failed, PATIENCE));
    const database = await Promise.race([answerOf(request), late]);
    const lost = await answerOf(database.transaction('entries').objectStore('entries').index('stamp').getAll(newer));
    this.stamp = Math.max(this.stamp, ...lost.map(({ stamp }) => stamp));
    if (lost.length > 0) giveBack(lost.map(({ key, text }) => [key, text]));
    return database;
  }
}

const answerOf = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((done, failed) => {
    request.onsuccess = () => done(request.result);
    request.onerror = () => failed(request.error);
  });
