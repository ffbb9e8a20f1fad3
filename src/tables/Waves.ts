/** Demons that drop in beside the hero one by one, left and right in turn. */
export interface Waves {
  /** How many on each side. */
  Monster_L: number;
  Monster_R: number;
  /** Milliseconds until the next one: somewhere between the two. */
  Time_L: readonly [number, number];
  Time_R: readonly [number, number];
  /** How far from the hero: somewhere between the two. */
  X_L: readonly [number, number];
  X_R: readonly [number, number];
}
