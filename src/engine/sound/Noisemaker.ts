import { Instrument } from './Instrument';
import type { Tape } from './Tape';
import type { Tone } from './Tone';
import type { Samples } from './Wave';

/** Rain, paper, a chain, somebody's breath: whatever makes a sound can play along. */
export class Noisemaker extends Instrument {
  constructor(private readonly make: (tone: Tone) => Samples) {
    super();
  }

  override play(tones: readonly Tone[], tape: Tape): void {
    for (const tone of tones) tape.lay(this.make(tone), tone.at, tone.strength ** 1.5);
  }
}
