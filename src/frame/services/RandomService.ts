/** Chance, from one seed per game. */
export interface RandomService {
  /** From 0 up to, not including, 1. */
  fraction(): number;
  /** A whole number from `min` up to, not including, `max`. */
  getRandomInt(min: number, max: number): number;
  /** A fraction from `min` up to `max`. */
  getRandomFloat(min: number, max: number): number;
}
