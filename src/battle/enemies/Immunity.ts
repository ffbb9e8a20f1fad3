import { vell } from '#frame/vell';

/** Milliseconds of immunity for each time that it has worked, and how often that counts. */
const LESSON = 2000;
const MOST = 5;

/** Stuns and ice get a demon less and less often: after each one it can't be caught again for a while. */
export class Immunity {
  private caught = 0;
  /** On the clock that the battle's speed and pauses do not change. */
  private endedAt = 0;

  /** Whether it can be caught now; then it is. */
  gives(): boolean {
    const { endedAt } = this;
    if (endedAt > 0 && vell.timer.getClientTime() - endedAt < LESSON * this.caught) return false;
    this.caught = Math.min(this.caught + 1, MOST);
    return true;
  }

  /** It is free again. */
  begin(): void {
    this.endedAt = vell.timer.getClientTime();
  }
}
