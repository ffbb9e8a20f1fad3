import { perGame } from '#engine/perGame';
import { JsonTables } from '#engine/services/JsonTables';

type Cache<R> = { byKey: Map<number | string, R>; list: R[] };

/** A row key as the tables hold it: a number where the text reads as one in full, else the text itself. */
const rowKey = (key: number | string): number | string =>
  typeof key === 'string' && key.trim() !== '' && !Number.isNaN(Number(key)) ? Number(key) : key;

/**
 * One row of a design table, and with its static side the table itself. Each table has a class of its own that names its
 * columns: `class skin_info extends Table<SkinColumns>('skin') {}`, so that `skin_info.get(1)?.Lock_sx` is checked by the
 * compiler. `Key` is what its rows are known by. Rows are built at the first reading and are read-only.
 */
export function Table<Columns extends object, Key extends number | string = number>(name: string) {
  class TableRow {
    static readonly TableName = name;

    constructor(
      readonly ID: Key,
      readonly data: Columns,
    ) {
      for (const column of Object.keys(data)) {
        Object.defineProperty(this, column, { value: data[column as keyof Columns], enumerable: true });
      }
    }

    static get<T>(this: new (id: Key, data: Columns) => T, key: number | string | null | undefined): T | null {
      return key == null ? null : (cacheOf(this).byKey.get(rowKey(key)) ?? null);
    }

    /** For rows that have to be there: the tables are checked, and so are the records of players. */
    static row<T>(this: new (id: Key, data: Columns) => T, key: number | string): T {
      const row = cacheOf(this).byKey.get(rowKey(key));
      if (!row) throw new Error(`The table "${name}" has no row ${key}`);
      return row;
    }

    /** All rows: numeric keys first, ascending, then the others as they stand in the file. One list, shared by everybody. */
    static getAll<T>(this: new (id: Key, data: Columns) => T): readonly T[] {
      return cacheOf(this).list;
    }

    /** The same rows by their keys. */
    static getMap<T>(this: new (id: Key, data: Columns) => T): ReadonlyMap<number | string, T> {
      return cacheOf(this).byKey;
    }
  }

  function cacheOf<T>(rowClass: new (id: Key, data: Columns) => T): Cache<T> {
    return perGame(rowClass, () => {
      const json = JsonTables.running.get(name) ?? {};
      // Object.entries already lists whole numbers first, in ascending order.
      const list = Object.entries(json).map(([key, row]) => new rowClass(rowKey(key) as Key, row as Columns));
      JsonTables.running.release(name);
      return { byKey: new Map(list.map(row => [(row as TableRow).ID, row])), list };
    });
  }

  return TableRow as unknown as (new (
    id: Key,
    data: Columns,
  ) => Readonly<Columns> & { readonly ID: Key; readonly data: Columns }) &
    Pick<typeof TableRow, 'get' | 'getAll' | 'getMap' | 'row' | 'TableName'>;
}
