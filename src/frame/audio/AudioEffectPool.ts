import type { Sound, Speakers } from './Speakers';

/** So many effects are heard at once: of one kind, and in all. */
const PLACES_PER_CLIP = 4;
const PLACES = 11;

/** The sound effects that are heard now. Each holds a place until it ends or is stopped. */
export class AudioEffectPool {
  private readonly playing = new Map<number, { path: string; sound: Sound }>();
  private lastId = 0;
  private loudness = 1;
  private on = true;

  constructor(private readonly speakers: Speakers) {}

  /** Answers the effect's number; null when there is no place left, -1 while effects are switched off. */
  load(path: string, done?: () => void, from = 0): number | null {
    const same = [...this.playing.values()].filter(effect => effect.path === path);
    if (same.length >= PLACES_PER_CLIP || this.playing.size >= PLACES) return null;
    if (!this.on) return -1;
    this.lastId = this.lastId < 30000 ? this.lastId + 1 : 2;
    const id = this.lastId;
    const ended = () => {
      this.playing.delete(id);
      done?.();
    };
    this.playing.set(id, { path, sound: this.speakers.play(path, this.loudness, ended, from) });
    return id;
  }

  put(id: number): void {
    this.playing.get(id)?.sound.stop();
    this.playing.delete(id);
  }

  putAll(): void {
    for (const id of [...this.playing.keys()]) this.put(id);
  }

  set paused(paused: boolean) {
    for (const { sound } of this.playing.values()) sound.paused = paused;
  }

  get switch(): boolean {
    return this.on;
  }
  set switch(on: boolean) {
    this.on = on;
    if (!on) this.putAll();
  }

  get volume(): number {
    return this.loudness;
  }
  set volume(volume: number) {
    this.loudness = volume;
    for (const { sound } of this.playing.values()) sound.volume = volume;
  }
}
