import { vell } from '#frame/vell';
import type { Sound, Speakers } from './Speakers';

/** Seconds that an effect takes; nobody hears whether that is true. */
const EFFECT = 1;

/** For games without a page: plays nothing and remembers what it was given. */
export class SilentSpeakers implements Speakers {
  /** Paths of all sounds, in their order. */
  readonly heard: string[] = [];

  play(path: string, { volume, loop }: { volume: number; loop: boolean }, ended: () => void): Sound {
    this.heard.push(path);
    if (!loop) vell.timer.scheduleOnce(ended, EFFECT, 'real');
    return { volume, paused: false, stop: () => vell.timer.unschedule(ended) };
  }

  expectMusic(): void {}
}
