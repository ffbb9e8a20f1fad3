type Callback = () => void;

/** Which clock a timer follows: game time stands still in a paused battle, real time never does. */
export type Clock = 'game' | 'real';

/** Calls that belong to no node, and the clock. A callback has one timer: asking again replaces it. */
export interface TimerService {
  /** Milliseconds since 1970. All saved times, day changes and countdowns use this one. */
  getClientTime(): number;
  /** Calls every so many seconds, the first time after one period. */
  schedule(callback: Callback, seconds: number, clock?: Clock): void;
  /** Calls once; with 0 seconds in the next step. */
  scheduleOnce(callback: Callback, seconds: number, clock?: Clock): void;
  unschedule(callback: Callback): void;
}
