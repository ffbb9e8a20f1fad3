import { air } from './air';
import { atPeak } from './levels';
import { hertz, type Pitch } from './pitch';
import { Tape } from './Tape';
import type { Tone } from './Tone';
import { Touched } from './Touched';
import { LOOK, RATE, type Samples } from './Wave';

/** One way in which a thing swings: its pitch as a multiple of the main one, how loud it is, and the seconds until it is gone. */
export type Mode = readonly [ratio: number, loudness: number, seconds: number];

export interface Thing {
  pitch: Pitch;
  modes: readonly Mode[];
  /** What is heard of the stick: the middle of its noise in hertz, its seconds, and how loud it is beside the thing. */
  stick?: readonly [band: number, seconds: number, loudness: number];
  /** Semitones by which the blow raises the pitch for a moment, because it stretches the skin; below 0 the tone rises. */
  stretch?: number;
  /** Seconds until the high swings have woken up. */
  waking?: number;
}

/** What is 60 decibels below its beginning is gone. */
const GONE = Math.log(1000);
const BLOW = Float32Array.of(1);

/** Wood, skin, stone and metal: a stroke, and the thing swings in its own ways until it is quiet. */
export class Struck extends Touched {
  private readonly pitch: number;

  constructor(private readonly thing: Thing) {
    super();
    this.pitch = hertz(thing.pitch);
  }

  /** In place of a blow: rubbed, scraped or shaken by another sound. */
  rub(by: Samples, pitch: Pitch = 0): Samples {
    return atPeak(this.swing(hertz(pitch), 1, by), 1);
  }

  protected override ring({ pitch, strength }: Tone): Samples {
    const tape = new Tape().lay(atPeak(this.swing(pitch, strength, BLOW), strength ** 1.5));
    const { stick } = this.thing;
    if (stick) {
      const [band, seconds, loudness] = stick;
      tape.lay(air({ seconds, band, force: [1, 0.3, 0] }), 0, loudness * strength ** 2);
    }
    return tape.sound;
  }

  private swing(pitch: number, strength: number, by: Samples): Samples {
    const { modes } = this.thing;
    const main = pitch || this.pitch;
    // Smaller things of the same kind are quiet sooner.
    const patience = (this.pitch / main) ** 0.5;
    const longest = Math.max(...modes.map(mode => mode[2])) * patience;
    const sound = new Float32Array(by.length + Math.ceil(longest * RATE));
    for (const [ratio, loudness, seconds] of modes) {
      // A soft stroke wakes less of what is high.
      const softness = strength ** (Math.log2(Math.max(ratio, 1)) * 0.5);
      if (main * ratio < RATE * 0.45) this.addMode(sound, [main * ratio, loudness * softness, seconds * patience], by);
    }
    return sound;
  }

  /** Turns a pointer that shrinks; what it shows from the side is the swing. */
  private addMode(sound: Samples, [frequency, loudness, seconds]: Mode, by: Samples): void {
    const { stretch = 0, waking = 0 } = this.thing;
    const length = Math.min(sound.length, by.length + Math.ceil(seconds * RATE));
    const shrink = Math.exp(-GONE / (seconds * RATE));
    const isHigh = waking > 0 && frequency > this.pitch * 1.5;
    let [x, y] = [0, 0];
    for (let start = 0; start < length; start += LOOK) {
      const time = start / RATE;
      const bent = frequency * 2 ** ((stretch * Math.exp(-time * 28)) / 12);
      const angle = (2 * Math.PI * bent) / RATE;
      const [cos, sin] = [Math.cos(angle) * shrink, Math.sin(angle) * shrink];
      const awake = isHigh ? 1 - Math.exp((-time * 3) / waking) : 1;
      const end = Math.min(start + LOOK, length);
      for (let i = start; i < end; i++) {
        if (i < by.length) x += by[i] * loudness;
        sound[i] += y * awake;
        const turned = x * cos - y * sin;
        y = x * sin + y * cos;
        x = turned;
      }
    }
  }
}
