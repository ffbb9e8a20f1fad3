import type { Sound, Speakers } from '#frame/audio/Speakers';
import { PageMusic } from './PageMusic';
import { type Entrance, PlayedSound } from './PlayedSound';
import { type Take, Waves } from './Waves';

/** An effect that comes so many milliseconds late would only confuse. */
const TOO_LATE = 300;
/** Seconds of sound that are kept: three pieces of music for the hub and one for the next battle; all effects of a battle, and some voices. */
const MUSIC_KEPT = 260;
const EFFECTS_KEPT = 240;

/** Nobody strikes twice in exactly the same way: pitch and force differ by up to so much. */
const VARIETY = { pitch: 0.04, force: 0.2 };
/**
 * One blow on ten demons is one blow: of effects of the same name that begin within so many seconds, each has so much of the force of the
 * one before.
 */
const TOGETHER = { seconds: 0.05, force: 0.4 };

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
  /** For each effect, when it was last heard by itself, and the force of the last one that has joined it. */
  private readonly moments = new Map<string, { begun: number; force: number }>();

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
  play(path: string, volume: number, ended: () => void, from = 0): Sound {
    const sound = new PlayedSound({ volume, loop: false }, ended);
    const asked = performance.now();
    this.effects.get(path).then(take => {
      const isLate = performance.now() - asked > TOO_LATE;
      if (take && !isLate && this.desk?.context.state === 'running') {
        const stroke = this.strokeOf(path, take, this.desk.context.currentTime);
        sound.begin(this.desk.effects, take, { ...stroke, from });
        if (take.duration > SOLO) makeRoom(this.desk, take.duration);
      } else sound.end();
    });
    return sound;
  }

  /** How strongly and how high an effect is heard this time. */
  private strokeOf(path: string, { varies }: Take, now: number): Entrance {
    let moment = this.moments.get(path);
    if (moment && now - moment.begun < TOGETHER.seconds) moment.force *= TOGETHER.force;
    else this.moments.set(path, (moment = { begun: now, force: 1 }));
    const { force } = moment;
    if (!varies) return { force };
    return {
      force: force * (1 - VARIETY.force * Math.random()),
      pitch: 1 + VARIETY.pitch * (2 * Math.random() - 1),
    };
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
