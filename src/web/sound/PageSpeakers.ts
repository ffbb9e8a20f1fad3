import type { Sound, Speakers } from '#frame/audio/Speakers';
import { PlayedSound } from './PlayedSound';
import { Waves } from './Waves';

/** An effect that comes so many milliseconds late would only confuse. */
const TOO_LATE = 300;
/** Seconds of sound that are kept: three pieces of music; all effects of a battle, and some voices. */
const MUSIC_KEPT = 200;
const EFFECTS_KEPT = 240;

/** The page's loudspeakers. Browsers keep them silent until the player has touched the page for the first time. */
export class PageSpeakers implements Speakers {
  /** Each has a worker of its own: no blow waits for a piece of music. */
  private readonly music = new Waves(MUSIC_KEPT);
  private readonly effects = new Waves(EFFECTS_KEPT);
  /** Where all sounds come together. */
  private mixer: GainNode | null = null;
  private readonly touched: Promise<AudioNode>;

  constructor() {
    this.touched = new Promise(ready => {
      const touch = () => {
        const mixer = (this.mixer ??= this.open());
        (mixer.context as AudioContext).resume().then(() => ready(mixer));
      };
      // Some browsers fall silent again, for example after a call.
      for (const event of ['pointerup', 'keydown']) addEventListener(event, touch);
    });
    document.addEventListener('visibilitychange', () => {
      const context = this.mixer?.context as AudioContext | undefined;
      if (document.hidden) context?.suspend();
      else context?.resume();
    });
  }

  play(path: string, options: { volume: number; loop: boolean }, ended: () => void): Sound {
    const sound = new PlayedSound(options, ended);
    if (options.loop) this.playMusic(path, sound);
    else this.playEffect(path, sound);
    return sound;
  }

  /** Behind the mixer, moments in which too much happens at once are held back. */
  private open(): GainNode {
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
    this.effects.makeUrgentOnes();
    return mixer;
  }

  /** Music waits for the first touch. */
  private async playMusic(path: string, sound: PlayedSound): Promise<void> {
    const [buffer, mixer] = await Promise.all([this.music.get(path), this.touched]);
    if (buffer) sound.begin(mixer, buffer);
    else sound.end();
  }

  /** An effect belongs to its moment. */
  private async playEffect(path: string, sound: PlayedSound): Promise<void> {
    const asked = performance.now();
    const buffer = await this.effects.get(path);
    const isLate = performance.now() - asked > TOO_LATE;
    if (buffer && !isLate && this.mixer?.context.state === 'running') sound.begin(this.mixer, buffer);
    else sound.end();
  }
}
