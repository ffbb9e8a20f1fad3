import { fill } from '#engine/fill';
import { perGame } from '#engine/perGame';
import { TimeUtil } from '#frame/util/TimeUtil';
import { vell } from '#frame/vell';
import type { IDataBase } from './IDataBase';
import { SaveManager } from './SaveManager';

/**
 * The keeper of one record of the player's progress. It is read when first needed and written together with all others;
 * the rules of a feature are the operations of its manager:
 *
 *     export class GemDataManager extends DataManagerBase<GemData> {
 *       constructor() {
 *         super('GemData', GemData);
 *       }
 *     }
 */
export abstract class DataManagerBase<Data extends IDataBase> {
  protected m_data: Data | null = null;

  constructor(
    /** The key under which the record is stored. */
    readonly dat: string,
    private readonly Record: new () => Data,
  ) {}

  /** The one manager of this class in the running game. */
  static getInstance<T>(this: new () => T): T {
    return perGame(this, () => new this());
  }

  get Data(): Data {
    this.m_data ??= this.read();
    return this.m_data;
  }

  /** Replaces the whole record, as an archive does; writes nothing. */
  set Data(value: Partial<Data>) {
    this.m_data = this.recordOf(value);
    this.onReplaced();
  }

  /** Writes the record in the next step, together with all others that have changed. */
  Save(): void {
    SaveManager.SaveData(this.dat, () => this.Data);
  }

  /** Writes the record now; answers whether there was room for it. */
  SaveData(): boolean {
    return vell.storage.set(this.dat, this.Data);
  }

  /** Whether a new day has begun since the last time this was asked. Any other date counts, also an earlier one. */
  IsDifferentDay(): boolean {
    const { lastDay } = this.Data;
    this.SaveLastDay();
    return !lastDay || TimeUtil.daysBetween(lastDay) > 0;
  }

  SaveLastDay(): void {
    this.Data.lastDay = vell.timer.getClientTime();
    this.Save();
  }

  IsDifferentWeek(): boolean {
    const { lastWeek } = this.Data;
    this.SaveLastWeek();
    return !lastWeek || TimeUtil.isSecondWeek(lastWeek);
  }

  SaveLastWeek(): void {
    this.Data.lastWeek = vell.timer.getClientTime();
    this.Save();
  }

  /** For managers that keep something worked out from their record: it is no longer true. */
  protected onReplaced(): void {}

  private read(): Data {
    try {
      const stored: Partial<Data> = vell.storage.getJson(this.dat, {});
      const record = this.recordOf(stored);
      const isWhole = Object.entries(stored).every(([name, value]) => record[name as keyof Data] === value);
      if (!isWhole) vell.storage.keepUnreadable(this.dat);
      return record;
    } catch (error) {
      vell.log.error(`${this.dat}  存档读取错误，重置该存档: ${(error as Error).message}`);
      vell.storage.keepUnreadable(this.dat);
      return new this.Record();
    }
  }

  /**
   * A field that is missing keeps its default; so does one of another form, which would stop the game at every start. One
   * that this version doesn't know is carried along.
   */
  private recordOf(fields: Partial<Data>): Data {
    const record = new this.Record();
    const usable = Object.entries(fields).filter(([name, value]) => isLike(value, record[name as keyof Data]));
    return fill(record, Object.fromEntries(usable) as Partial<Data>);
  }
}

function isLike(value: unknown, usual: unknown): boolean {
  if (usual === undefined) return true;
  if (usual === null) return typeof value === 'object';
  return Array.isArray(usual)
    ? Array.isArray(value)
    : typeof value === typeof usual && isPlain(value) === isPlain(usual);
}

/** Whether it has fields: no text, no list, not nothing. */
export const isPlain = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
