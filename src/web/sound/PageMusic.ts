import type { Music } from '#frame/audio/Speakers';
import { PlayedSound } from './PlayedSound';
import type { Waves } from './Waves';

/** Pieces that begin with a blow, every time. */
const BATTLE_MUSIC = /\/fight_\d$/;

/** The page's music. A piece takes seconds to make, so the one before goes on until then. */
export class PageMusic implements Music {
  private heard: { path: string; sound: PlayedSound } | null = null;
  /** How far those before it had come: there they go on. */
  private readonly places = new Map<string, number>();
  /** How many pieces were asked for; only the last one counts. */
  private wishes = 0;
  private loudness = 1;
  private isPaused = false;

  /** `mixer` is there as soon as the page may be heard. */
  constructor(
    private readonly waves: Pick<Waves, 'get' | 'expect'>,
    private readonly mixer: Promise<AudioNode>,
  ) {}

  async play(path: string): Promise<void> {
    const wish = ++this.wishes;
    if (path === '') return this.leave();
    const [buffer, mixer] = await Promise.all([this.waves.get(path), this.mixer]);
    if (wish !== this.wishes) return;
    const isBattle = BATTLE_MUSIC.test(path);
    if (path === this.heard?.path && !isBattle) return;
    this.leave();
    if (!buffer) return;
    const sound = new PlayedSound({ volume: this.loudness, loop: true });
    sound.paused = this.isPaused;
    sound.begin(mixer, buffer, isBattle ? {} : { from: this.places.get(path), fades: true });
    this.heard = { path, sound };
  }

  expect(path: string): void {
    this.waves.expect(path);
  }

  get volume(): number {
    return this.loudness;
  }
  set volume(volume: number) {
    this.loudness = volume;
    if (this.heard) this.heard.sound.volume = volume;
  }

  get paused(): boolean {
    return this.isPaused;
  }
  set paused(paused: boolean) {
    this.isPaused = paused;
    if (this.heard) this.heard.sound.paused = paused;
  }

  private leave(): void {
    if (!this.heard) return;
    const { path, sound } = this.heard;
    this.places.set(path, sound.place);
    sound.stop();
    this.heard = null;
  }
}
