import * as curves from 'd3-ease';
import { Component } from '#engine/Component';
import { each } from '#engine/each';
import { Node } from '#engine/Node';
import { perGame } from '#engine/perGame';

const EASINGS = {
  linear: curves.easeLinear,
  quadIn: curves.easeQuadIn,
  quadOut: curves.easeQuadOut,
  cubicOut: curves.easeCubicOut,
  sineIn: curves.easeSinIn,
  sineOut: curves.easeSinOut,
  sineInOut: curves.easeSinInOut,
  backOut: curves.easeBackOut,
  elasticOut: curves.easeElasticOut,
  bounceOut: curves.easeBounceOut,
};
export type Easing = keyof typeof EASINGS;

/** Values to reach: numbers of the target, or records of numbers such as `position` and `worldPosition`. */
export type Goal<T> = {
  [K in keyof T]?: T[K] extends number ? number : T[K] extends object ? { [F in keyof T[K]]?: number } : never;
};

interface Options {
  easing?: Easing;
  /** Called after each change with the part of the way that is behind, eased, 0 to 1. */
  onUpdate?: (ratio: number) => void;
}

/** One thing after another: each part takes the time that is left and answers what it did not need, or -1 while it goes on. */
type Part = () => (dt: number) => number;

/** A change of a target over game time; see `tween`. */
export class Tween<T extends object> {
  private readonly parts: Part[] = [];
  private running: ((dt: number) => number) | null = null;
  private next = 0;
  private times = 1;
  private round = 0;
  private stopped = false;
  isReal = false;

  constructor(readonly target: T) {}

  to(seconds: number, goal: Goal<T>, options: Options = {}): this {
    return this.change(seconds, goal, options, false);
  }

  by(seconds: number, goal: Goal<T>, options: Options = {}): this {
    return this.change(seconds, goal, options, true);
  }

  delay(seconds: number): this {
    return this.part(() => {
      let left = seconds;
      return dt => {
        left -= dt;
        return left > 0 ? -1 : -left;
      };
    });
  }

  call(action: () => void): this {
    return this.part(() => {
      let isDone = false;
      return dt => {
        // An action that throws is not tried again in every step.
        if (!isDone) {
          isDone = true;
          action();
        }
        return dt;
      };
    });
  }

  /** Goes on when all of these have ended; they run at the same time and may change other targets. */
  parallel(...tweens: Tween<any>[]): this {
    return this.part(() => {
      for (const tween of tweens) tween.rewind();
      return dt => {
        const rest = tweens.map(tween => tween.advance(dt));
        return rest.includes(-1) ? -1 : Math.min(...rest);
      };
    });
  }

  /** All that was said so far, a number of times or for ever. */
  repeat(times = Number.POSITIVE_INFINITY): this {
    this.times = times;
    return this;
  }

  /** Runs on real time: for controls, which must answer while the battle stands still. */
  real(): this {
    this.isReal = true;
    return this;
  }

  /** Begins, or begins again from the first part. */
  start(): this {
    this.rewind();
    Tweens.running.add(this);
    return this;
  }

  /** Ends the tween where it is; what was to follow does not happen. */
  stop(): void {
    this.stopped = true;
  }

  get isStopped(): boolean {
    return this.stopped;
  }

  /** Stopped, or through with everything. */
  get isOver(): boolean {
    return this.stopped || this.round >= this.times;
  }

  /** Answers the time it did not need, or -1 while it goes on. */
  advance(dt: number): number {
    let left = dt;
    while (this.round < this.times && !this.stopped) {
      if (this.next === this.parts.length && !this.running) {
        this.next = 0;
        this.round++;
        if (left <= 0 && this.round < this.times) return -1; // an endless round without length must not hang the game
        continue;
      }
      this.running ??= this.parts[this.next++]();
      left = this.running(left);
      if (left < 0) return -1;
      this.running = null;
    }
    return Math.max(0, left);
  }

  private rewind(): void {
    this.running = null;
    this.next = 0;
    this.round = 0;
    this.stopped = false;
  }

  private part(part: Part): this {
    this.parts.push(part);
    return this;
  }

  private change(seconds: number, goal: Goal<T>, { easing = 'linear', onUpdate }: Options, relative: boolean): this {
    const ease = EASINGS[easing];
    return this.part(() => {
      const target = this.target as Record<string, any>;
      const fields = Object.entries(goal as Record<string, number | Record<string, number>>).map(([field, end]) => {
        if (typeof end === 'number') {
          const from = target[field] as number;
          const way = relative ? end : end - from;
          return (ratio: number) => {
            target[field] = ratio === 1 && !relative ? end : from + way * ratio;
          };
        }
        const from = { ...target[field] };
        return (ratio: number) => {
          const value = { ...target[field] };
          for (const [key, goal] of Object.entries(end)) {
            value[key] = relative
              ? from[key] + goal * ratio
              : ratio === 1
                ? goal
                : from[key] + (goal - from[key]) * ratio;
          }
          target[field] = value;
        };
      });
      let passed = 0;
      return dt => {
        passed += dt;
        const ratio = passed >= seconds ? 1 : ease(passed / seconds);
        for (const set of fields) set(ratio);
        onUpdate?.(ratio);
        return passed >= seconds ? passed - seconds : -1;
      };
    });
  }
}

/** `tween(node).to(0.3, { x: 10 }, { easing: 'quadOut' }).call(done).start()` */
export const tween = <T extends object>(target: T): Tween<T> => new Tween(target);

/** All tweens that run. One whose node is gone ends without a word. */
export class Tweens {
  private tweens: Tween<any>[] = [];

  static get running(): Tweens {
    return perGame(Tweens, () => new Tweens());
  }

  add(tween: Tween<any>): void {
    if (!this.tweens.includes(tween)) this.tweens.push(tween);
  }

  /** Whether something moves a target. */
  has(target: object): boolean {
    return this.tweens.some(tween => tween.target === target && !tween.isOver);
  }

  /** Ends every tween of a target where it is. */
  stop(target: object): void {
    for (const tween of this.tweens) if (tween.target === target) tween.stop();
  }

  /** `dt` is game time, `real` what passed for the player. */
  advance(dt: number, real: number): void {
    const ended = new Set<Tween<any>>();
    each([...this.tweens], tween => {
      if (tween.isStopped || isGone(tween.target) || tween.advance(tween.isReal ? real : dt) >= 0) ended.add(tween);
    });
    if (ended.size > 0) this.tweens = this.tweens.filter(tween => !ended.has(tween));
  }
}

const isGone = (target: object): boolean => (target instanceof Node || target instanceof Component) && !target.isValid;
