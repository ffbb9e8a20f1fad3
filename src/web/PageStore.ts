import type { DeviceStore } from '#frame/saving/DeviceStore';

/** Others may keep things for the same address; these are ours. */
const PREFIX = 'cinnabar-night/';

/** The player's records in the browser. A write that finds no room throws, and all records stay as they were. */
export class PageStore implements DeviceStore {
  private readonly storage = openStorage();

  get(key: string): string | null {
    return this.storage.getItem(PREFIX + key);
  }

  set(key: string, text: string): void {
    this.storage.setItem(PREFIX + key, text);
  }

  remove(key: string): void {
    this.storage.removeItem(PREFIX + key);
  }

  clear(): void {
    for (const key of Object.keys(this.storage)) if (key.startsWith(PREFIX)) this.storage.removeItem(key);
  }
}

/** A browser that keeps nothing still lets the player play until he closes the page. */
function openStorage(): Storage {
  try {
    return localStorage;
  } catch {
    console.warn('This browser keeps no records: the game will be forgotten when the page is closed');
    return sessionOnly();
  }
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
