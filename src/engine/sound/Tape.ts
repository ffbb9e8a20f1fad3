import { RATE, type Samples } from './Wave';

/** Sounds are laid onto a tape, over what is there already. It is as long as it has to be, or a loop of fixed length. */
export class Tape {
  private samples: Samples;
  private length = 0;

  /** Seconds of the loop; without them the tape grows. */
  constructor(private readonly loop = 0) {
    this.samples = new Float32Array(Math.round((loop || 1) * RATE));
    if (loop) this.length = this.samples.length;
  }

  /** On a loop, what rings on after the end is heard at the beginning. */
  lay(sound: Samples, at = 0, loudness = 1): this {
    const start = Math.round(at * RATE);
    if (this.loop) this.layAround(sound, start, loudness);
    else {
      this.makeRoom(start + sound.length);
      const { samples } = this;
      for (let i = 0; i < sound.length; i++) samples[start + i] += sound[i] * loudness;
    }
    return this;
  }

  get sound(): Samples {
    return this.samples.subarray(0, this.length);
  }

  private layAround(sound: Samples, start: number, loudness: number): void {
    const { samples, length } = this;
    let place = ((start % length) + length) % length;
    for (let i = 0; i < sound.length; i++) {
      samples[place] += sound[i] * loudness;
      if (++place === length) place = 0;
    }
  }

  private makeRoom(length: number): void {
    if (length > this.samples.length) {
      const longer = new Float32Array(Math.max(length, 2 * this.samples.length));
      longer.set(this.samples);
      this.samples = longer;
    }
    this.length = Math.max(this.length, length);
  }
}
