import { STEP } from '#engine/Engine';
import { breathe } from '#engine/time/breathe';

/** A display that draws about once a step is taken to draw exactly once: no step is left out or doubled now and then. */
const TOLERANCE = 0.002;
/** A page that stalled is not caught up on. */
const MOST_STEPS = 4;

/** Moves the game on with the time of the display, in whole steps, and draws it. Nothing moves while the page is hidden. */
export class Frames {
  private last = 0;
  /** Seconds that have passed and were not played yet. */
  private owed = 0;

  constructor(
    private readonly step: () => void,
    private readonly draw: () => void,
  ) {}

  start(): void {
    requestAnimationFrame(now => {
      this.last = now;
      this.frame(now);
    });
  }

  private frame(now: number): void {
    // Asked for first: an error in this frame must not be the end of the game.
    requestAnimationFrame(later => this.frame(later));
    const passed = (now - this.last) / 1000;
    this.last = now;
    this.owed += Math.abs(passed - STEP) < TOLERANCE ? STEP : passed;
    this.owed = Math.min(this.owed, MOST_STEPS * STEP);
    // A quicker display would only be given the same picture again.
    if (!this.isDue) return;
    try {
      this.play();
    } finally {
      this.draw();
    }
  }

  private get isDue(): boolean {
    return this.owed >= STEP * 0.999;
  }

  /** One step at once; a slower display gets the others before its next picture, so that waiting code can go on between. */
  private play(): void {
    this.owed -= STEP;
    this.step();
    if (this.isDue) breathe().then(() => this.play());
  }
}
