import { perGame } from '#engine/perGame';

/** Keeps one object for the running game: `Singleton.GetInstance(Compass)`. Classes derived from this one keep their own. */
export class Singleton {
  static GetInstance<T>(kind: new () => T): T {
    return perGame(this, () => new kind());
  }
}
