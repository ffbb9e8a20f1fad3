import type { Sound } from '#frame/audio/Speakers';

/** Seconds in which music comes and goes; effects begin and end at once. */
const FADE = 0.8;
/** Nobody strikes twice in exactly the same way: pitch and force of a short effect differ by up to so much. */
const VARIETY = { shorterThan: 0.3, pitch: 0.04, force: 0.2 };

/** Where a sound begins. */
export interface Entrance {
  /** Seconds into it. */
  from?: number;
  /** Whether it comes slowly. */
  fades?: boolean;
}

/** A sound on its way to the ear. It can be told everything before it has been made. */
export class PlayedSound implements Sound {
  private gain: GainNode | null = null;
  private source: AudioBufferSourceNode | null = null;
  private buffer: AudioBuffer | null = null;
  private loudness: number;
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
  begin(mixer: AudioNode, buffer: AudioBuffer, { from = 0, fades = false }: Entrance = {}): void {
    this.buffer = buffer;
    this.heard = from;
    this.gain = new GainNode(mixer.context, { gain: fades ? 0 : this.loudness });
    this.gain.connect(mixer);
    if (fades) this.fadeTo(this.loudness);
    this.sound();
  }

  get volume(): number {
    return this.loudness;
  }
  set volume(volume: number) {
    this.loudness = volume;
    if (!this.gain) return;
    this.gain.gain.cancelScheduledValues(0);
    this.gain.gain.value = volume;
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
    if (this.loop && this.source) this.fadeTo(0);
    this.silence(this.loop ? FADE : 0);
  }

  /** It has played to its end, or can't be played at all. */
  end(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.ended();
  }

  private sound(): void {
    const { buffer, gain, loop } = this;
    if (!buffer || !gain || this.isPaused || this.isOver) return;
    const source = new AudioBufferSourceNode(gain.context, { buffer, loop });
    if (!loop && buffer.duration < VARIETY.shorterThan) {
      source.playbackRate.value = 1 + VARIETY.pitch * (2 * Math.random() - 1);
      gain.gain.value = this.loudness * (1 - VARIETY.force * Math.random());
    }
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

  private fadeTo(volume: number): void {
    const { gain, context } = this.gain!;
    gain.cancelScheduledValues(context.currentTime);
    gain.setValueAtTime(gain.value, context.currentTime);
    gain.linearRampToValueAtTime(volume, context.currentTime + FADE);
  }
}
