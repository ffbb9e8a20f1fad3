/** Settings of the game that are neither rules nor content. */
export interface Config {
  /** Milliseconds a screen may load before the wait indicator shows. */
  loadingTimeoutGui: number;
  /** What the stored records are scrambled with. */
  localDataKey: string;
  localDataIv: string;
  /** Where a list of further gift codes lies; "" for none. */
  giftCodeListAddress: string;
  /** Whether this is an edition for developers: three taps on the gold coin open their panel. */
  TEST: boolean;
}
