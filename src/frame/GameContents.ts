import { Engine } from '#engine/Engine';
import { JsonTables } from '#engine/services/JsonTables';
import { provideServices } from '#frame/vell';

/** What the loading screen can do without. */
export type Contents = typeof import('#resources/contents');

/** They never change, so whatever has been fetched once is there for every later game of the process. */
let fetched: Contents | null = null;

/** Brings the design tables into memory, where their classes find them, and all screens, texts and rules with them. */
export class GameContents {
  static load(): Promise<Contents> {
    return new Promise((done, failed) => {
      const handOver = (contents: Contents) => {
        const { tables, texts } = contents;
        for (const [name, table] of Object.entries({ ...tables, Language: texts })) JsonTables.running.put(name, table);
        provideServices(contents.rules());
        done(contents);
      };
      Engine.running.loads.ask(
        () => fetched ?? GameContents.fetch(),
        handOver,
        reason => failed(new Error(reason)),
      );
    });
  }

  /** Games without a page do this before they start, since their time does not wait for a disk. */
  static async fetch(): Promise<Contents> {
    fetched ??= await import('#resources/contents');
    return fetched;
  }

  /** All texts of the game, once they are there. */
  static get texts(): Contents['texts'] | undefined {
    return fetched?.texts;
  }
}
