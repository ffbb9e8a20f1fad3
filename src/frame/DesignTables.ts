import { Engine } from '#engine/Engine';
import { type JsonTable, JsonTables } from '#engine/services/JsonTables';

/** Tables never change, so whatever has been fetched once is there for every later game of the process. */
let fetched: Record<string, JsonTable> | null = null;

/** Brings the design tables into memory, where their classes find them, and all screens with them. */
export class DesignTables {
  static loadAll(): Promise<void> {
    return new Promise((done, failed) => {
      const handOver = (tables: Record<string, JsonTable>) => {
        for (const [name, table] of Object.entries(tables)) JsonTables.running.put(name, table);
        done();
      };
      Engine.running.loads.ask(
        () => fetched ?? DesignTables.fetch(),
        handOver,
        reason => failed(new Error(reason)),
      );
    });
  }

  /** Games without a page do this before they start, since their time does not wait for a disk. */
  static async fetch(): Promise<Record<string, JsonTable>> {
    fetched ??= (await import('#resources/contents')).tables;
    return fetched;
  }
}
