import { each } from '#engine/each';

interface Load {
  finished: boolean;
  deliver: () => void;
}

/**
 * Everything that arrives later: results are handed out at the beginning of a step, in the order in which they were asked for,
 * and never inside the call that asks, also when they are at hand already. So a game runs the same in a page and in Node.
 */
export class Loads {
  private waiting: Load[] = [];

  /** Whether something has to come from far: the network or a disk. */
  get areComing(): boolean {
    return this.waiting.some(load => !load.finished);
  }

  /** Fails when `work` throws or rejects. */
  ask<T>(work: () => T | Promise<T>, done: (result: T) => void, failed: (reason: string) => void): void {
    const load: Load = { finished: false, deliver: () => {} };
    const finish = (deliver: () => void) => {
      load.deliver = deliver;
      load.finished = true;
    };
    const fail = (error: unknown) => finish(() => failed(error instanceof Error ? error.message : String(error)));
    this.waiting.push(load);
    try {
      const result = work();
      if (result instanceof Promise) result.then(value => finish(() => done(value)), fail);
      else finish(() => done(result));
    } catch (error) {
      fail(error);
    }
  }

  deliver(): void {
    const ready = this.waiting.filter(load => load.finished);
    if (ready.length === 0) return;
    this.waiting = this.waiting.filter(load => !load.finished);
    each(ready, load => load.deliver());
  }
}
