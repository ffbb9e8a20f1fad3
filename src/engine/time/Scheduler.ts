import type { Component } from '#engine/Component';
import { each } from '#engine/each';
import { perGame } from '#engine/perGame';

export type Callback = (dt: number) => void;

interface Task {
  callback: Callback;
  /** The component it ends and waits with; none for the timer service. */
  owner: Component | null;
  /** Seconds until it is called. */
  left: number;
  interval: number;
  times: number;
  since: number;
  ended: boolean;
}

/** Sums of sixtieths miss whole seconds by a hair; a task that is due up to this much later is due now. */
export const HAIR = 1e-6;

/** Calls things later, in the order in which they were asked for. One runs on game time, one on real time. */
export class Scheduler {
  private tasks: Task[] = [];

  /** The one on game time, which all components use. */
  static get game(): Scheduler {
    return perGame(Scheduler, () => new Scheduler());
  }

  /** Asking again for the same callback of the same owner replaces the earlier request. */
  add(
    callback: Callback,
    {
      owner = null,
      delay,
      interval = delay,
      times,
    }: { owner?: Component | null; delay: number; interval?: number; times: number },
  ): void {
    this.remove(callback, owner);
    this.tasks.push({ callback, owner, left: delay, interval, times, since: 0, ended: false });
  }

  remove(callback: Callback, owner: Component | null = null): void {
    for (const task of this.tasks) if (task.callback === callback && task.owner === owner) task.ended = true;
  }

  removeOwner(owner: Component): void {
    for (const task of this.tasks) if (task.owner === owner) task.ended = true;
  }

  advance(dt: number): void {
    // Whatever is added while this runs belongs to the next step: a delay of 0 never fires at once.
    each([...this.tasks], task => {
      if (task.ended || task.owner?.isWaiting) return;
      task.left -= dt;
      task.since += dt;
      if (task.left > HAIR) return;
      if (--task.times <= 0) task.ended = true;
      task.left = Math.max(0, task.left + task.interval);
      const { since } = task;
      task.since = 0;
      task.callback(since);
    });
    if (this.tasks.some(task => task.ended)) this.tasks = this.tasks.filter(task => !task.ended);
  }
}
