import type { Sound } from '#frame/audio/Speakers';

/** Seconds in which music comes and goes; effects begin and end at once. */
const FADE = 0.8;
/** Nobody strikes twice in exactly the same way: by so much the pitch of an effect differs from time to time. */
const VARIETY = 0.012;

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
    private readonly ended: () => void,
  ) {
    this.loudness = volume;
    this.loop = loop;
  }

  /** Plays to a mixer. */
  begin(mixer: AudioNode, buffer: AudioBuffer): void {
    this.buffer = buffer;
    this.gain = new GainNode(mixer.context, { gain: this.loop ? 0 : this.loudness });
    this.gain.connect(mixer);
    if (this.loop) this.fadeTo(this.loudness);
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
    if (!paused) this.sound();
    else if (this.source) {
      this.heard += this.source.context.currentTime - this.begun;
      this.silence();
    }
  }

  /** Nobody hears of its end. */
  stop(): void {
    if (this.isOver) return;
    this.isOver = true;
    if (!this.loop || !this.source) {
      this.silence();
      return;
    }
    this.fadeTo(0);
    this.source.stop(this.source.context.currentTime + FADE);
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
    const playbackRate = loop ? 1 : 1 + VARIETY * (2 * Math.random() - 1);
    const source = new AudioBufferSourceNode(gain.context, { buffer, loop, playbackRate });
    source.connect(gain);
    source.onended = () => source === this.source && this.end();
    source.start(0, this.heard % buffer.duration);
    this.source = source;
    this.begun = gain.context.currentTime;
  }

  private silence(): void {
    const { source } = this;
    this.source = null;
    source?.stop();
  }

  private fadeTo(volume: number): void {
    const { gain, context } = this.gain!;
    gain.cancelScheduledValues(context.currentTime);
    gain.setValueAtTime(gain.value, context.currentTime);
    gain.linearRampToValueAtTime(volume, context.currentTime + FADE);
  }
}
