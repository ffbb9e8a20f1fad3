import { removeFrom } from '#engine/removeFrom';

/** Actions that others hang on a moment of the fight, run in the order in which they came; one may take itself off meanwhile. */
export class Hooks<Args extends unknown[] = [], Answer = void> {
  /** Shots keep the list itself: what is added while they fly counts for them, too. */
  readonly list: ((...args: Args) => Answer)[] = [];

  /** Added twice, an action runs twice. */
  readonly add = (action: (...args: Args) => Answer): void => {
    this.list.push(action);
  };

  readonly remove = (action: (...args: Args) => Answer): void => {
    removeFrom(this.list, action);
  };

  clear(): void {
    this.list.length = 0;
  }

  run(...args: Args): void {
    for (const action of [...this.list]) action(...args);
  }

  /** Asks one after the other until somebody says yes. */
  ask(...args: Args): boolean {
    return [...this.list].some(action => action(...args) === true);
  }
}

/** A moment with room for one action: the next one takes its place. */
export class Slot<Args extends unknown[] = []> {
  action: ((...args: Args) => void) | null = null;

  readonly set = (action: typeof this.action): void => {
    this.action = action;
  };

  /** Only whoever holds the place gives it up. */
  readonly free = (action: typeof this.action): void => {
    if (this.action === action) this.action = null;
  };
}
