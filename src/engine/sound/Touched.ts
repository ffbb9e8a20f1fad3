import { chance } from './chance';
import { Instrument } from './Instrument';
import type { Tape } from './Tape';
import type { Tone } from './Tone';
import type { Samples } from './Wave';

/** Nobody plays to the millisecond: so many seconds late a stroke can be. */
const LATENESS = 0.007;
/** Strokes a second of a roll. */
const ROLL = 13;

/** What is struck or plucked: each tone begins by itself and rings on as long as it likes. */
export abstract class Touched extends Instrument {
  protected abstract ring(tone: Tone): Samples;

  override play(tones: readonly Tone[], tape: Tape): void {
    const rung = new Map<string, Samples>();
    for (const tone of tones.flatMap(strokesOf)) {
      // A player doesn't strike twice with the same strength; a listener can't tell more than a few.
      const strength = Math.max(1, Math.round(tone.strength * 12)) / 12;
      const key = JSON.stringify([tone.pitch, strength, tone.slides ?? tone.seconds > LONG]);
      let sound = rung.get(key);
      if (!sound) rung.set(key, (sound = this.ring({ ...tone, strength })));
      tape.lay(sound, tone.at + chance(0, LATENESS), tone.strength / strength);
    }
  }
}

/** Seconds from which on a player has time to shake a string that he has plucked. */
export const LONG = 0.7;

/** A roll begins strongly, falls back and grows again. */
function strokesOf(tone: Tone): Tone[] {
  if (!tone.isRolled) return [tone];
  const count = Math.max(2, Math.round(tone.seconds * ROLL));
  return Array.from({ length: count }, (_, i) => ({
    ...tone,
    at: tone.at + (i * tone.seconds) / count,
    seconds: tone.seconds / count,
    strength: tone.strength * (i === 0 ? 1 : 0.55 + 0.3 * (i / count)) * chance(0.9, 1),
    isRolled: false,
  }));
}
