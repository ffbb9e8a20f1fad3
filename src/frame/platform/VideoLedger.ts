/** What the rules know and want to know of rewarded videos. */
export interface VideoLedger {
  /** The campaign level the player is at, for the analytics. */
  campaignLevel(): number;
  /** Counts a watched video for history, VIP and tasks. */
  countWatched(): void;
}
