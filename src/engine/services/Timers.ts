import type { Engine } from '#engine/Engine';

/** Which clock a timer follows: game time stands still in a paused battle, real time never does. */
export type Clock = 'game' | 'real';

/** Calls that belong to no node, and the clock in milliseconds. A callback has one timer: asking again replaces it. */
export class Timers {
  constructor(private readonly engine: Engine) {}

  /** Milliseconds since 1970, the same all through a step; never scaled. */
  getClientTime(): number {
    return this.engine.now;
  }

  /** Calls every so many seconds, the first time after one period. */
  schedule(callback: () => void, seconds: number, clock: Clock = 'game'): void {
    this.unschedule(callback);
    this.tasks(clock).add(callback, { delay: seconds, times: Number.POSITIVE_INFINITY });
  }

  /** Calls once; with 0 seconds in the next step. */
  scheduleOnce(callback: () => void, seconds: number, clock: Clock = 'game'): void {
    this.unschedule(callback);
    this.tasks(clock).add(callback, { delay: seconds, times: 1 });
  }

  unschedule(callback: () => void): void {
    this.engine.schedules.remove(callback);
    this.engine.realSchedules.remove(callback);
  }

  private tasks(clock: Clock) {
    return clock === 'game' ? this.engine.schedules : this.engine.realSchedules;
  }
}
