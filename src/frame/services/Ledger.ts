/**
 * Deeds of the player that count in several places, and what is known of him in all of them. Whoever sees such a deed tells it
 * here, and needs to know nothing of those who count it.
 */
export interface Ledger {
  /** The campaign level that he is at. */
  campaignLevel(): number;
  /** How many partners have joined him. */
  partners(): number;

  /** A video was watched to its end. */
  videoWatched(): void;
  goldSpent(amount: number): void;
  spadesFound(): void;
  campaignLevelPassed(): void;
  heroLevelsGained(): void;
  /** Tells the analytics how far the hero has come, and his VIP level. */
  reportHero(): void;
}
