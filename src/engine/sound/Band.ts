import { along, type Course, slideAlong } from './course';
import { LOOK, RATE, type Samples } from './Wave';

/** Lets a band of frequencies pass, and less and less of what lies beside it. */
export class Band {
  private tangent = 0;
  private loss = 1;
  private gain = 1;
  private a = 0;
  private b = 0;

  /** The middle in hertz, and how narrow it is: 0.5 hisses, 2 blows, 10 whistles. */
  tune(middle: number, focus: number): this {
    this.tangent = Math.tan(Math.PI * Math.min(middle / RATE, 0.45));
    this.loss = 1 / focus;
    this.gain = 1 / (1 + this.tangent * (this.tangent + this.loss));
    return this;
  }

  pass(sample: number): number {
    const middle = (this.a + this.tangent * (sample - this.b)) * this.gain;
    const low = this.b + this.tangent * middle;
    this.a = 2 * middle - this.a;
    this.b = 2 * low - this.b;
    return middle * this.loss;
  }
}

/** Changes a sound: only what lies around these frequencies is left of it. */
export function through(sound: Samples, middle: Course, focus: Course): Samples {
  const band = new Band();
  for (let start = 0; start < sound.length; start += LOOK) {
    const part = start / sound.length;
    band.tune(slideAlong(middle, part), along(focus, part));
    const end = Math.min(start + LOOK, sound.length);
    for (let i = start; i < end; i++) sound[i] = band.pass(sound[i]);
  }
  return sound;
}
