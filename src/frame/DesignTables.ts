import { Engine } from '../engine/Engine';
import { type JsonTable, JsonTables } from '../engine/services/JsonTables';

const files = import.meta.glob<JsonTable>('../../resources/config/game/*.{json,ts}', { import: 'default' });
const fetchers = new Map(
  Object.entries(files).map(([file, fetch]) => [file.slice(file.lastIndexOf('/') + 1, file.lastIndexOf('.')), fetch]),
);

/** Tables never change, so whatever has been fetched once is there for every later game of the process. */
const fetched = new Map<string, JsonTable>();

/** Brings the design tables into memory, where their classes find them. */
export class DesignTables {
  /** All but the texts, which the language service loads earlier. */
  static loadAll(): Promise<void> {
    return DesignTables.load([...fetchers.keys()].filter(name => name !== 'Language'));
  }

  static load(names: readonly string[]): Promise<void> {
    return new Promise((done, failed) => {
      const work = () => (names.every(name => fetched.has(name)) ? null : DesignTables.fetch(names));
      const handOver = () => {
        for (const name of names) JsonTables.running.put(name, fetched.get(name)!);
        done();
      };
      Engine.running.loads.ask(work, handOver, reason => failed(new Error(reason)));
    });
  }

  /** Reads the files. Games without a page do this before they start, since their time does not wait for a disk. */
  static async fetch(names: readonly string[] = [...fetchers.keys()]): Promise<Record<string, JsonTable>> {
    const read = async (name: string) => {
      const fetcher = fetchers.get(name);
      if (!fetcher) throw new Error(`There is no table "${name}"`);
      fetched.set(name, await fetcher());
    };
    await Promise.all(names.map(read));
    return Object.fromEntries(fetched);
  }
}
