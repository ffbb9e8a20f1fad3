import { STEP } from '../engine/Engine';

/** A display that draws about once a step is taken to draw exactly once: no step is left out or doubled now and then. */
const TOLERANCE = 0.003;
/** A page that stalled is not caught up on. */
const MOST_STEPS = 4;

/** Moves the game on with the time of the display, in whole steps, and draws it. */
export class Frames {
  private last = 0;
  /** Seconds that have passed and were not played yet. */
  private owed = 0;

  /** `step` answers whether waiting code wants to go on before the next one. */
  constructor(
    private readonly step: () => boolean,
    private readonly draw: () => void,
  ) {}

  start(): void {
    requestAnimationFrame(now => {
      this.last = now;
      this.next(now);
    });
  }

  private next(now: number): void {
    const passed = (now - this.last) / 1000;
    this.last = now;
    this.owed += Math.abs(passed - STEP) < TOLERANCE ? STEP : passed;
    this.owed = Math.min(this.owed, MOST_STEPS * STEP);
    // What waits for a delivery goes on between two frames, before the next step.
    while (this.owed >= STEP * 0.999) {
      this.owed -= STEP;
      if (this.step()) break;
    }
    this.draw();
    requestAnimationFrame(later => this.next(later));
  }
}
