import { settle } from './controls/settle';
import { throwFaults } from './each';
import type { Node } from './Node';
import { perGame } from './perGame';
import { Loads } from './resources/Loads';
import { Sensors } from './sensors/Sensors';
import { Skeletons } from './skeleton/Skeletons';
import { Tree } from './Tree';
import { Scheduler } from './time/Scheduler';
import { TimeScale } from './time/TimeScale';
import { Tweens } from './time/Tweens';
import { Touches } from './touch/Touches';

/** Seconds of one step; the display may draw more or less often. */
export const STEP = 1 / 60;

/** Everything that happens over and over while the game runs. The order of `step` is what all game code relies on. */
export class Engine {
  readonly tree = new Tree();
  readonly time = new TimeScale();
  readonly loads = new Loads();
  readonly sensors = new Sensors();
  readonly skeletons = new Skeletons();
  readonly tweens = Tweens.running;
  readonly touches = new Touches(this.tree.root, () => this.now);
  /** Runs on game time. */
  readonly schedules = Scheduler.game;
  /** Runs on whatever the battle speed: saving, online time, toasts. */
  readonly realSchedules = new Scheduler();

  /** Milliseconds since 1970, read once a step, so that everything within a step happens at the same moment. */
  now = 0;

  static get running(): Engine {
    return perGame(Engine, () => new Engine());
  }

  /** One sixtieth of a second. */
  step(now: number): void {
    this.now = now;
    this.loads.deliver();
    this.tree.startNewcomers();
    this.sensors.report();

    const dt = STEP * this.time.value;
    this.tree.update(dt);

    this.schedules.advance(dt);
    this.realSchedules.advance(STEP);
    this.tweens.advance(dt, STEP);
    this.skeletons.advance(dt);
    this.time.advance(dt, STEP);

    this.tree.lateUpdate(dt);
    settle(this.tree);

    this.tree.clearRemains();
    throwFaults();
  }

  /** Ends all schedules and tweens of a node and of what stands below it: its next life must not feel the last one. */
  quiet(node: Node): void {
    for (const part of node.walk()) {
      this.tweens.stop(part);
      for (const component of part.components) {
        this.tweens.stop(component);
        this.schedules.removeOwner(component);
      }
    }
  }
}
