/** Where `localStorage` has the number of its last save. */
const STAMP = 'cinnabar-night-written';
/** More saves than a browser ever loses. */
const LEAP = 1e6;
/** Milliseconds for which the player waits for a database. */
const PATIENCE = 5000;

/** What was written; null where something was removed. */
export type Entry = [key: string, text: string | null];

/**
 * Browsers bring `localStorage` to the disk up to a minute late. A tab may die meanwhile, but who shuts the whole browser by force
 * would lose that minute. A database is there at once: it keeps all entries, too, and gives back those that are newer.
 */
export class SecondCopy {
  private database: IDBDatabase | undefined;
  private readonly opened: Promise<unknown>;
  /** Until then nothing is written that could be newer than what was lost. */
  private hasBegun = false;
  private isDue = false;
  /** What the database doesn't have yet, by its key. */
  private readonly changes = new Map<string, Entry>();
  /** The number of the last save. Clocks won't do: they are set back. */
  private stamp: number;

  /** `giveBack` hears what the storage has lost; `keepAll` is asked for everything when the database has missed something. */
  constructor(
    private readonly storage: Storage,
    giveBack: (lost: Entry[]) => void,
    keepAll: (known: string[]) => void,
  ) {
    this.stamp = Number(storage.getItem(STAMP));
    this.opened = this.open(giveBack, keepAll).catch(() => {});
  }

  /** The player can begin: what was lost is there again, or he has waited long enough and leaves it behind for good. */
  async ready(): Promise<void> {
    await Promise.race([this.opened, new Promise(done => setTimeout(done, PATIENCE))]);
    if (!this.database) this.stamp += LEAP;
    this.hasBegun = true;
  }

  /** Entries that are written together are kept together, or not at all. */
  keep(...entry: Entry): void {
    this.changes.set(entry[0], entry);
    if (this.isDue) return;
    this.isDue = true;
    queueMicrotask(() => this.write());
  }

  private write(): void {
    this.isDue = false;
    if (!this.hasBegun) return;
    const stamp = ++this.stamp;
    // Always as long as before (it once was a time): it must also fit into a full storage.
    this.storage.setItem(STAMP, String(stamp).padStart(13, '0'));
    const transaction = this.database?.transaction('entries', 'readwrite');
    if (!transaction) return;
    const entries = [...this.changes.values()];
    for (const [key, text] of entries) transaction.objectStore('entries').put({ key, text, stamp });
    // What fails comes again with the next save: the database never has half of anything.
    transaction.oncomplete = () => {
      for (const entry of entries) if (this.changes.get(entry[0]) === entry) this.changes.delete(entry[0]);
    };
    transaction.commit();
  }

  private async open(giveBack: (lost: Entry[]) => void, keepAll: (known: string[]) => void): Promise<void> {
    const request = indexedDB.open('cinnabar-night');
    request.onupgradeneeded = () =>
      request.result.createObjectStore('entries', { keyPath: 'key' }).createIndex('stamp', 'stamp');
    const database = await answerOf(request);
    database.onclose = () => (this.database = undefined);
    const kept = await answerOf(database.transaction('entries').objectStore('entries').index('stamp').getAll());
    const latest = kept.at(-1)?.stamp ?? 0;
    if (latest > this.stamp) {
      giveBack(kept.filter(({ stamp }) => stamp > this.stamp).map(({ key, text }) => [key, text]));
      this.stamp = latest;
    } else if (latest < this.stamp) keepAll(kept.map(({ key }) => key));
    this.database = database;
  }
}

const answerOf = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((done, failed) => {
    request.onsuccess = () => done(request.result);
    request.onerror = () => failed(request.error);
  });
