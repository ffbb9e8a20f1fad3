import type { StorageService } from '#frame/services/StorageService';
import { vell } from '#frame/vell';
import type { DeviceStore } from './DeviceStore';
import type { StorageSecuritySimple } from './StorageSecuritySimple';

/** Key and text as the device has them; null where there is nothing. */
type Stored = [key: string, text: string | null];

/** Where records that are written together stand until all of them are in their places, as a list of `Stored`. */
export const UNFINISHED = 'unfinished';

/** Seconds between two complaints about a full device. */
const SILENCE = 60;

/** The player's records on the device, each under the key of its user. */
export class StorageManager implements StorageService {
  private id: string | number = '';
  private sealed = false;
  /** Whether the player has just been told that there is no room. */
  private hasComplained = false;

  constructor(
    private readonly device: DeviceStore,
    /** None where developers want to read the records. */
    private readonly security: StorageSecuritySimple | null,
  ) {}

  setUser(user: string | number): void {
    this.id = user;
    this.finish();
  }

  getKey(key: string): string {
    return this.id === '' ? key : `${this.id}_${key}`;
  }

  set(key: string, value: unknown): boolean {
    return this.isKey(key) && this.setAll({ [key]: value });
  }

  setAll(records: Record<string, unknown>): boolean {
    return !this.sealed && this.write(Object.entries(records).flatMap(([key, value]) => this.toStored(key, value)));
  }

  get(key: string, fallback = ''): string | undefined {
    if (!this.isKey(key)) return undefined;
    try {
      return this.read(key) ?? fallback;
    } catch (error) {
      vell.log.error(`The entry "${key}" can't be read: ${(error as Error).message}`);
      return fallback;
    }
  }

  getNumber(key: string, fallback = 0): number {
    const text = this.get(key);
    return text === '0' ? 0 : Number(text) || fallback;
  }

  getBoolean(key: string): boolean {
    return this.get(key)?.toLowerCase() === 'true';
  }

  /** Throws when the entry can't be read. */
  getJson(key: string, fallback?: any): any {
    const text = this.isKey(key) && this.read(key);
    return (text && StorageManager.JSONParse(text)) || fallback;
  }

  remove(key: string): void {
    if (this.isKey(key)) this.device.remove(this.storedKey(key));
  }

  clear(): void {
    this.device.clear();
  }

  /** Refuses every further write: after a reset the game that still runs must not bring old records back. */
  seal(): void {
    this.sealed = true;
  }

  /** Copies an entry as it stands to a second key, where nothing overwrites it. */
  keepUnreadable(key: string): void {
    const stored = this.device.get(this.storedKey(key));
    if (stored !== null) this.write([[this.storedKey(`${key}_unreadable`), stored]]);
  }

  /** JSON in which a Map is written as { dataType: "Map", value: [[key, value], …] }. */
  static JSONStringify(value: unknown): string {
    return JSON.stringify(value, (_, part) => {
      if (!(part instanceof Map)) return part;
      const entries = [...part].map(([key, entry]) => [
        { type: typeof key, value: key },
        typeof entry === 'object' ? { dataType: 'object', value: StorageManager.JSONStringify(entry) } : entry,
      ]);
      return { dataType: 'Map', value: entries };
    });
  }

  static JSONParse(text: string): any {
    return JSON.parse(text, (key, part) => {
      // Copied onto a record, it would change what the record is.
      if (key === '__proto__') return undefined;
      if (part?.dataType !== 'Map') return part;
      return new Map(
        part.value.map(([key, entry]: [{ type: string; value: any }, any]) => [
          READ_KEY[key.type]?.(key.value) ?? key.value,
          entry?.dataType === 'object' ? StorageManager.JSONParse(entry.value) : entry,
        ]),
      );
    });
  }

  private isKey(key: string | null | undefined): boolean {
    if (key == null) vell.log.error('存储的key不能为空');
    return key != null;
  }

  /** Throws when the entry was scrambled in another way, or cut off. */
  private read(key: string): string | null {
    const stored = this.device.get(this.storedKey(key));
    return stored && this.security ? this.security.decrypt(stored) : stored;
  }

  private storedKey(key: string): string {
    const full = this.getKey(key);
    return this.security?.encryptKey(full) ?? full;
  }

  /** The entry as it stands on the device; none for what can't be stored. */
  private toStored(key: string, value: unknown): Stored[] {
    if (value == null) {
      vell.log.warn('存储的值为空，则直接移除该存储');
      return [[this.storedKey(key), null]];
    }
    if (typeof value === 'function') {
      vell.log.error('储存的值不能为方法');
      return [];
    }
    try {
      const text = typeof value === 'object' ? StorageManager.JSONStringify(value) : String(value);
      return [[this.storedKey(key), this.security?.encrypt(text) ?? text]];
    } catch {
      vell.log.error(`解析失败，str = ${value}`);
      return [];
    }
  }

  private write(entries: Stored[]): boolean {
    const before = entries.map(([key]): Stored => [key, this.device.get(key)]);
    const areMany = entries.length > 1;
    try {
      if (areMany) this.device.set(UNFINISHED, JSON.stringify(entries));
      this.put(entries);
      return true;
    } catch (error) {
      // Backwards, every step finds the room that it had before.
      this.put(before.reverse());
      this.complain(error as Error);
      return false;
    } finally {
      if (areMany) this.device.remove(UNFINISHED);
    }
  }

  /** A game that was killed in the middle of a save has left behind what it was about to write. */
  private finish(): void {
    try {
      this.write(JSON.parse(this.device.get(UNFINISHED) ?? '[]'));
    } catch (error) {
      vell.log.error(`An unfinished save can't be read: ${(error as Error).message}`);
    }
    this.device.remove(UNFINISHED);
  }

  private put(entries: Stored[]): void {
    for (const [key, text] of entries) {
      if (text === null) this.device.remove(key);
      else this.device.set(key, text);
    }
  }

  /** Whoever writes tries again every few seconds; the player hears of it once a minute. */
  private complain({ message }: Error): void {
    if (this.hasComplained) return;
    this.hasComplained = true;
    vell.timer.scheduleOnce(() => (this.hasComplained = false), SILENCE, 'real');
    vell.log.error(`The device has no room for a record: ${message}`);
    vell.gui.toast(vell.language.getLangByID('StorageManager_1'));
  }
}

const READ_KEY: Record<string, (value: any) => unknown> = {
  number: Number,
  boolean: value => value === true || value === 'true',
  bigint: BigInt,
};
