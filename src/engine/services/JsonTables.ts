import { perGame } from '#engine/perGame';

/** Row key to row; every row has the same columns. */
export type JsonTable = Record<string, Record<string, unknown>>;

/** The design tables as they were loaded, until their table class has taken them over. */
export class JsonTables {
  private readonly tables = new Map<string, JsonTable>();

  static get running(): JsonTables {
    return perGame(JsonTables, () => new JsonTables());
  }

  put(name: string, table: JsonTable): void {
    this.tables.set(name, table);
  }

  get(name: string): JsonTable | undefined {
    return this.tables.get(name);
  }

  release(name: string): void {
    this.tables.delete(name);
  }
}
