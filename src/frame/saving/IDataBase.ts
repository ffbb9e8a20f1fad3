/** The base of every saved record: plain fields, each with a default. */
export class IDataBase {
  /** When a new day and a new week were last looked for; only in records that start afresh then. */
  declare lastDay?: number;
  declare lastWeek?: number;
}
