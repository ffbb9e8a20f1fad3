import { HAIR } from './Scheduler';

/**
 * How fast game time runs. The player chooses a target speed; popups, the pause and the boss hint **hold** it at a value of
 * their own; at most one slow motion bends it. When the last hold ends, the target applies again. Nobody writes a bare number.
 */
export class TimeScale {
  private chosen = 1;
  private readonly holds = new Map<string, number>();
  private slowFactor = 1;
  private slowLeft = 0;
  private stillLeft = 0;

  /** The speed the player chose; it applies as soon as nothing holds the time. */
  get target(): number {
    return this.chosen;
  }
  set target(value: number) {
    if (value > 0) this.chosen = value;
  }

  /** What game time is multiplied with now: the slowest hold, else target times slow motion. */
  get value(): number {
    if (this.holds.size > 0) return Math.min(...this.holds.values());
    return this.stillLeft > HAIR ? 0 : this.chosen * this.slowFactor;
  }

  get isHeld(): boolean {
    return this.holds.size > 0;
  }

  /** Keeps the time at a value until `release` of the same name; holding again changes the value. Slow motion ends with it. */
  hold(name: string, value = 0): void {
    this.holds.set(name, value);
    this.slowFactor = 1;
  }

  release(name: string): void {
    this.holds.delete(name);
  }

  releaseAll(): void {
    this.holds.clear();
    this.slowLeft = this.stillLeft = 0;
    this.slowFactor = 1;
  }

  /** Seconds that so much game time from now on takes at the usual speed. */
  lasting(seconds: number): number {
    return seconds + Math.min(seconds, this.slowLeft) * (1 / this.slowFactor - 1);
  }

  /** Slows the game down for some seconds of game time; a second one within the first slows further, but is seen no longer. */
  slowMotion(seconds: number, factor: number): void {
    this.slowLeft = seconds * this.slowFactor;
    this.slowFactor *= factor;
  }

  /** Stands still for a blink, in seconds of real time; then everything goes on as it was. */
  standStill(seconds: number): void {
    this.stillLeft = seconds;
  }

  /** Called once a step with the game time and the real time that have passed. */
  advance(dt: number, real: number): void {
    this.stillLeft = Math.max(0, this.stillLeft - real);
    if (this.slowFactor === 1) return;
    this.slowLeft -= dt;
    if (this.slowLeft <= HAIR) this.slowFactor = 1;
  }
}
