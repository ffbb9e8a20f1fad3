import { hertz, type Pitch } from './pitch';
import { Tape } from './Tape';
import type { Tone } from './Tone';
import type { Samples } from './Wave';

/** Whatever plays tones. The loudest sample of a tone is about its strength. */
export abstract class Instrument {
  /** Lays tones onto a tape, each at its time. */
  abstract play(tones: readonly Tone[], tape: Tape): void;

  /** A single tone; without a pitch it is the instrument's own. */
  tone(pitch: Pitch = 0, { seconds = 0.3, strength = 0.8, slideTo }: Stroke = {}): Samples {
    const slides: Tone['slides'] = slideTo ? [[0, hertz(slideTo)]] : undefined;
    const tape = new Tape();
    this.play([{ at: 0, seconds, pitch: hertz(pitch), strength, slides }], tape);
    return tape.sound;
  }
}

interface Stroke {
  seconds?: number;
  strength?: number;
  slideTo?: Pitch;
}
