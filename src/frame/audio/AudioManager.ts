import { AudioEffectPool } from './AudioEffectPool';
import type { Music, Speakers } from './Speakers';

/** Music and sound effects, by path. */
export class AudioManager {
  private readonly effects: AudioEffectPool;
  private readonly music: Music;
  /** The music of the moment, also while music is switched off. */
  private musicPath = '';
  private on = true;

  constructor(speakers: Speakers) {
    this.effects = new AudioEffectPool(speakers);
    this.music = speakers.music;
  }

  /** `from`: seconds of it that are left out. Answers a number by which the effect can be stopped; null when it isn't heard. */
  playEffect(path: string, from = 0): number | null {
    return this.effects.load(path, undefined, from);
  }

  /** Stops one effect, or all of them. */
  stopEffect(effect?: number): void {
    if (effect === undefined) this.effects.putAll();
    else this.effects.put(effect);
  }

  /** Takes the place of the music before; "" ends it. */
  playMusicLoop(path: string): void {
    this.musicPath = path;
    this.music.play(this.on ? path : '');
  }

  /** Has a piece made that is likely to come next. */
  expectMusic(path: string): void {
    if (this.on) this.music.expect(path);
  }

  /** The name of the music of the moment, without its folder; "" in silence. */
  get playingMusicName(): string {
    return this.on ? this.musicPath.slice(this.musicPath.lastIndexOf('/') + 1) : '';
  }

  get musicOn(): boolean {
    return this.on;
  }
  set musicOn(on: boolean) {
    if (on === this.on) return;
    this.on = on;
    this.playMusicLoop(this.musicPath);
  }

  /** 0 to 1. */
  get musicVolume(): number {
    return this.music.volume;
  }
  set musicVolume(volume: number) {
    this.music.volume = volume;
  }

  get effectOn(): boolean {
    return this.effects.switch;
  }
  set effectOn(on: boolean) {
    this.effects.switch = on;
  }

  get effectVolume(): number {
    return this.effects.volume;
  }
  set effectVolume(volume: number) {
    this.effects.volume = volume;
  }

  pauseAll(): void {
    this.pause(true);
  }

  resumeAll(): void {
    this.pause(false);
  }

  private pause(paused: boolean): void {
    this.effects.paused = paused;
    this.music.paused = paused;
  }
}
