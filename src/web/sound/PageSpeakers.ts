import type { Sound, Speakers } from '#frame/audio/Speakers';
import { PlayedSound } from './PlayedSound';
import { Waves } from './Waves';

/** An effect that comes so many milliseconds late would only confuse. */
const TOO_LATE = 300;
/** Seconds of sound that are kept: three pieces of music; all effects of a battle, and some voices. */
const MUSIC_KEPT = 200;
const EFFECTS_KEPT = 240;

/** Music steps back for effects that are longer than so many seconds: victory, defeat and the entrance of a boss. */
const SOLO = 3;
const BEHIND_SOLO = { volume: 0.15, seconds: 0.1 };
const BACK_SECONDS = 0.8;

/** Pieces that begin with a blow, every time. */
const BATTLE_MUSIC = /\/fight_\d$/;

/** Where sounds come together. */
interface Desk {
  context: AudioContext;
  music: GainNode;
  effects: GainNode;
}

/** The page's loudspeakers. Browsers keep them silent until the player has touched the page for the first time. */
export class PageSpeakers implements Speakers {
  /** Each has a worker of its own: no blow waits for a piece of music. */
  private readonly music = new Waves(MUSIC_KEPT);
  private readonly effects = new Waves(EFFECTS_KEPT);
  private desk: Desk | null = null;
  private readonly touched: Promise<Desk>;
  /** The last piece, and how far those before it had come: there they go on. */
  private piece: { path: string; sound: PlayedSound } | null = null;
  private readonly places = new Map<string, number>();

  constructor() {
    this.touched = new Promise(ready => {
      const touch = () => {
        const desk = (this.desk ??= this.open());
        desk.context.resume().then(() => ready(desk));
      };
      // Some browsers fall silent again, for example after a call.
      for (const event of ['pointerup', 'keydown']) addEventListener(event, touch);
    });
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) this.desk?.context.suspend();
      else this.desk?.context.resume();
    });
  }

  play(path: string, options: { volume: number; loop: boolean }, ended: () => void): Sound {
    const sound = new PlayedSound(options, ended);
    if (options.loop) this.playMusic(path, sound);
    else this.playEffect(path, sound);
    return sound;
  }

  expectMusic(path: string): void {
    this.music.get(path);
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

  /** Music waits for the first touch. */
  private async playMusic(path: string, sound: PlayedSound): Promise<void> {
    if (this.piece?.sound.place) this.places.set(this.piece.path, this.piece.sound.place);
    this.piece = { path, sound };
    const [buffer, desk] = await Promise.all([this.music.get(path), this.touched]);
    const entrance = BATTLE_MUSIC.test(path) ? {} : { from: this.places.get(path), fades: true };
    if (buffer) sound.begin(desk.music, buffer, entrance);
    else sound.end();
  }

  /** An effect belongs to its moment. */
  private async playEffect(path: string, sound: PlayedSound): Promise<void> {
    const asked = performance.now();
    const buffer = await this.effects.get(path);
    const isLate = performance.now() - asked > TOO_LATE;
    if (buffer && !isLate && this.desk?.context.state === 'running') {
      sound.begin(this.desk.effects, buffer);
      if (buffer.duration > SOLO) makeRoom(this.desk, buffer.duration);
    } else sound.end();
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
