import type { Sound, Speakers } from '../../frame/audio/Speakers';
import { PlayedSound } from './PlayedSound';
import { Waves } from './Waves';

/** An effect that comes so many milliseconds late would only confuse. */
const TOO_LATE = 300;

/** The page's loudspeakers. Browsers keep them silent until the player has touched the page for the first time. */
export class PageSpeakers implements Speakers {
  private readonly waves = new Waves();
  private context: AudioContext | null = null;
  private readonly touched: Promise<AudioContext>;

  constructor() {
    this.touched = new Promise(ready => {
      const touch = () => {
        this.context ??= new AudioContext();
        this.context.resume().then(() => ready(this.context!));
      };
      // Some browsers fall silent again, for example after a call.
      for (const event of ['pointerup', 'keydown']) addEventListener(event, touch);
    });
    document.addEventListener('visibilitychange', () =>
      document.hidden ? this.context?.suspend() : this.context?.resume(),
    );
  }

  play(path: string, options: { volume: number; loop: boolean }, ended: () => void): Sound {
    const sound = new PlayedSound(options, ended);
    if (options.loop) this.playMusic(path, sound);
    else this.playEffect(path, sound);
    return sound;
  }

  /** Music waits for the first touch. */
  private async playMusic(path: string, sound: PlayedSound): Promise<void> {
    const [buffer, context] = await Promise.all([this.waves.get(path), this.touched]);
    if (buffer) sound.begin(context, buffer);
    else sound.end();
  }

  /** An effect belongs to its moment. */
  private async playEffect(path: string, sound: PlayedSound): Promise<void> {
    const asked = performance.now();
    const buffer = await this.waves.get(path);
    const isLate = performance.now() - asked > TOO_LATE;
    if (buffer && !isLate && this.context?.state === 'running') sound.begin(this.context, buffer);
    else sound.end();
  }
}
