import { vell } from '#frame/vell';
import type { Music, Sound, Speakers } from './Speakers';

/** Seconds that an effect takes; nobody hears whether that is true. */
const EFFECT = 1;

/** For games without a page: plays nothing and remembers what it was given. */
export class SilentSpeakers implements Speakers {
  /** Paths of all sounds, in their order. */
  readonly heard: string[] = [];

  readonly music: Music = {
    volume: 1,
    paused: false,
    play: path => {
      if (path !== '') this.heard.push(path);
    },
    expect() {},
  };

  play(path: string, volume: number, ended: () => void): Sound {
    this.heard.push(path);
    vell.timer.scheduleOnce(ended, EFFECT, 'real');
    return { volume, paused: false, stop: () => vell.timer.unschedule(ended) };
  }
}
