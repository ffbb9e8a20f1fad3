import { perGame } from './perGame';

/** What was thrown in the present step. */
const faults = () => perGame(each, (): unknown[] => []);

/**
 * Gives everybody his turn, also when somebody throws: one faulty part must not stop the whole game. The error is thrown at the end of the
 * step.
 */
export function each<T>(many: Iterable<T>, turn: (one: T) => void): void {
  for (const one of many) {
    try {
      turn(one);
    } catch (error) {
      faults().push(error);
    }
  }
}

export function throwFaults(): void {
  const thrown = faults().splice(0);
  if (thrown.length === 1) throw thrown[0];
  if (thrown.length > 1) throw new AggregateError(thrown, thrown.map(String).join('\n'));
}
