import type { Sound } from '#frame/audio/Speakers';

/** Seconds in which music comes and goes. */
const FADE = 0.8;
/** An effect that is cut off, or begins in its middle, would click without these. */
const CUT = 0.02;

/** How a sound begins. */
export interface Entrance {
  /** Seconds into it. */
  from?: number;
  /** Whether it comes slowly. */
  fades?: boolean;
  /** How loud and how high it is beside what it was made as. */
  force?: number;
  pitch?: number;
}

/** A sound on its way to the ear. It can be told everything before it has been made. */
export class PlayedSound implements Sound {
  private gain: GainNode | null = null;
  private source: AudioBufferSourceNode | null = null;
  private buffer: AudioBuffer | null = null;
  private loudness: number;
  private force = 1;
  private pitch = 1;
  private readonly loop: boolean;
  private isPaused = false;
  private isOver = false;
  /** Seconds of the sound that were heard before its last beginning, and when that was. */
  private heard = 0;
  private begun = 0;

  constructor(
    { volume, loop }: { volume: number; loop: boolean },
    private readonly ended: () => void = () => {},
  ) {
    this.loudness = volume;
    this.loop = loop;
  }

  /** Plays to a mixer. */
  begin(mixer: AudioNode, buffer: AudioBuffer, { from = 0, fades = false, force = 1, pitch = 1 }: Entrance = {}): void {
    this.buffer = buffer;
    this.heard = from;
    this.force = force;
    this.pitch = pitch;
    const rise = fades ? FADE : from > 0 ? CUT : 0;
    this.gain = new GainNode(mixer.context, { gain: rise > 0 ? 0 : this.loudness * force });
    this.gain.connect(mixer);
    if (rise > 0) this.fadeTo(this.loudness * force, rise);
    this.sound();
  }

  get volume(): number {
    return this.loudness;
  }
  set volume(volume: number) {
    this.loudness = volume;
    if (!this.gain) return;
    this.gain.gain.cancelScheduledValues(0);
    this.gain.gain.value = volume * this.force;
  }

  get paused(): boolean {
    return this.isPaused;
  }
  set paused(paused: boolean) {
    if (paused === this.isPaused) return;
    this.isPaused = paused;
    if (paused) this.silence();
    else this.sound();
  }

  /** Seconds of it that have been heard. */
  get place(): number {
    return this.heard + (this.source ? this.source.context.currentTime - this.begun : 0);
  }

  /** Nobody hears of its end. */
  stop(): void {
    if (this.isOver) return;
    this.isOver = true;
    const seconds = this.loop ? FADE : CUT;
    if (this.source) this.fadeTo(0, seconds);
    this.silence(seconds);
  }

  /** It has played to its end, or can't be played at all. */
  end(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.ended();
  }

  private sound(): void {
    const { buffer, gain, loop, pitch } = this;
    if (!buffer || !gain || this.isPaused || this.isOver) return;
    const source = new AudioBufferSourceNode(gain.context, { buffer, loop, playbackRate: pitch });
    source.connect(gain);
    source.onended = () => source === this.source && this.end();
    source.start(0, this.heard % buffer.duration);
    this.source = source;
    this.begun = gain.context.currentTime;
  }

  /** Remembers how far it has come. */
  private silence(delay = 0): void {
    const { source } = this;
    this.heard = this.place;
    this.source = null;
    source?.stop(source.context.currentTime + delay);
  }

  private fadeTo(volume: number, seconds: number): void {
    const { gain, context } = this.gain!;
    gain.cancelScheduledValues(context.currentTime);
    gain.setValueAtTime(gain.value, context.currentTime);
    gain.linearRampToValueAtTime(volume, context.currentTime + seconds);
  }
}
