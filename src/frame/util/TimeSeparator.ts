/** What stands between the numbers of a duration. */
export enum TimeSeparator {
  Chinese = 0,
  English = 1,
  Colon = 2,
}
