import type { BuffIcon } from '#battle/BuffIcon';

/** Seconds that run down, as an icon shows them. */
export class Countdown {
  private seconds = 1;
  left = 0;

  start(seconds: number): void {
    this.seconds = this.left = seconds;
  }

  get isRunning(): boolean {
    return this.left > 0;
  }

  shorten(seconds: number): void {
    this.left = Math.max(0, this.left - seconds);
  }

  /** Once a step while it runs; the icon says how long it still does, unless there is something better to say. */
  pass(dt: number, icon: BuffIcon | null, text?: string): void {
    this.left = Math.max(0, this.left - dt);
    icon?.updateCD(this.left / this.seconds, text ?? `${Math.ceil(this.left)}s`);
  }
}
