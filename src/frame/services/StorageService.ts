/** The records on the player's device, by key. */
export interface StorageService {
  /** From then on every key belongs to this user. */
  setUser(user: string | number): void;
  get(key: string, fallback?: string): string | undefined;
  getNumber(key: string, fallback?: number): number;
  getBoolean(key: string): boolean;
  getJson(key: string, fallback?: any): any;
  /** Writes at once and answers whether there was room for it; nothing (null) removes the entry. */
  set(key: string, value: unknown): boolean;
  /** The same for records that belong together: without room for all of them, none changes. */
  setAll(records: Record<string, unknown>): boolean;
  remove(key: string): void;
  clear(): void;
  /** Refuses every further write until the game restarts. */
  seal(): void;
  /** Keeps an entry that can't be read under a second key. */
  keepUnreadable(key: string): void;
}
