import type { Sound, Speakers } from '#frame/audio/Speakers';
import { PageMusic } from './PageMusic';
import { PlayedSound } from './PlayedSound';
import { Waves } from './Waves';

/** An effect that comes so many milliseconds late would only confuse. */
const TOO_LATE = 300;
/** Seconds of sound that are kept: three pieces of music for the hub and one for the next battle; all effects of a battle, and some voices. */
const MUSIC_KEPT = 260;
const EFFECTS_KEPT = 240;

/** Music steps back for effects that are longer than so many seconds: victory, defeat and the entrance of a boss. */
const SOLO = 3;
const BEHIND_SOLO = { volume: 0.15, seconds: 0.1 };
const BACK_SECONDS = 0.8;

/** Where sounds come together. */
interface Desk {
  context: AudioContext;
  music: GainNode;
  effects: GainNode;
}

/** The page's loudspeakers. Browsers keep them silent until the player has touched the page for the first time. */
export class PageSpeakers implements Speakers {
  readonly music: PageMusic;
  /** They have a worker of their own: no blow waits for a piece of music. */
  private readonly effects = new Waves(EFFECTS_KEPT);
  private desk: Desk | null = null;

  constructor() {
    const touched = new Promise<Desk>(ready => {
      const touch = () => {
        const desk = (this.desk ??= this.open());
        desk.context.resume().then(() => ready(desk));
      };
      // Some browsers fall silent again, for example after a call.
      for (const event of ['pointerup', 'keydown']) addEventListener(event, touch);
    });
    this.music = new PageMusic(
      new Waves(MUSIC_KEPT),
      touched.then(desk => desk.music),
    );
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) this.desk?.context.suspend();
      else this.desk?.context.resume();
    });
  }

  /** An effect belongs to its moment. */
  play(path: string, volume: number, ended: () => void): Sound {
    const sound = new PlayedSound({ volume, loop: false }, ended);
    const asked = performance.now();
    this.effects.get(path).then(buffer => {
      const isLate = performance.now() - asked > TOO_LATE;
      if (buffer && !isLate && this.desk?.context.state === 'running') {
        sound.begin(this.desk.effects, buffer);
        if (buffer.duration > SOLO) makeRoom(this.desk, buffer.duration);
      } else sound.end();
    });
    return sound;
  }

  /** Behind the mixer, moments in which too much happens at once are held back. */
  private open(): Desk {
    const context = new AudioContext();
    const mixer = new GainNode(context, { gain: 0.7 });
    const limiter = new DynamicsCompressorNode(context, {
      threshold: -5,
      knee: 3,
      ratio: 20,
      attack: 0.002,
      release: 0.12,
    });
    mixer.connect(limiter).connect(context.destination);
    const music = new GainNode(context);
    music.connect(mixer);
    this.effects.makeUrgentOnes();
    return { context, music, effects: mixer };
  }
}

/** For so many seconds music is hardly heard. */
function makeRoom({ context: { currentTime }, music: { gain } }: Desk, seconds: number): void {
  gain.cancelScheduledValues(currentTime);
  gain.setValueAtTime(gain.value, currentTime);
  gain.linearRampToValueAtTime(BEHIND_SOLO.volume, currentTime + BEHIND_SOLO.seconds);
  gain.setValueAtTime(BEHIND_SOLO.volume, currentTime + seconds - BACK_SECONDS);
  gain.linearRampToValueAtTime(1, currentTime + seconds);
}
