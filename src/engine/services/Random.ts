/** Chance that can be repeated: the same seed gives the same game. */
export class Random {
  constructor(private state: number) {}

  /** From 0 up to, not including, 1. */
  fraction(): number {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  /** A whole number from `min` up to, not including, `max`. */
  getRandomInt(min: number, max: number): number {
    return Math.floor(min + this.fraction() * (max - min));
  }

  /** A fraction from `min` up to `max`. */
  getRandomFloat(min: number, max: number): number {
    return min + this.fraction() * (max - min);
  }
}
