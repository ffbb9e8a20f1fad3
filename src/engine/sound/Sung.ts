import { Band } from './Band';
import { chance } from './chance';
import { type Colour, Harmonics } from './Harmonics';
import { Instrument } from './Instrument';
import { Phrase } from './Phrase';
import type { Tape } from './Tape';
import type { Tone } from './Tone';
import { LOOK, RATE, type Samples } from './Wave';

/** What carries its tones on one breath or one stroke of the bow. */
export interface Singer extends Colour {
  /** Breath or rosin beside the tone, how much more of it as a tone begins, and how many times higher than the pitch it lies. */
  breath: number;
  chiff: number;
  breathHeight: number;
  /** Seconds until it has its full strength, and until it is silent. */
  attack: number;
  release: number;
  /** Seconds in which the pitch goes from tone to tone, and cents by which a phrase begins too low. */
  glide: number;
  scoop: number;
  /** Shaking of long tones: cents, and share of the strength, so many times a second. */
  vibrato: readonly [cents: number, tremor: number, rate: number];
  /** What is left between two tones of different pitch, and between two of the same. */
  between: readonly [other: number, same: number];
  /** Cents by which it is never quite steady. */
  unsteady?: number;
}

/** Flutes, reeds and fiddles: the pitch never jumps, and a phrase is one line. */
export class Sung extends Instrument {
  constructor(private readonly singer: Singer) {
    super();
  }

  override play(tones: readonly Tone[], tape: Tape): void {
    for (const phrase of phrasesOf(tones)) tape.lay(this.sing(phrase), phrase[0].at);
  }

  private sing(tones: readonly Tone[]): Samples {
    const phrase = new Phrase(tones, this.singer);
    const tone = new Harmonics(this.singer);
    const air = new Band();
    const sound = new Float32Array(Math.ceil(phrase.seconds * RATE));
    let breath = 0;
    for (let start = 0; start < sound.length; start += LOOK) {
      phrase.moveOn(LOOK / RATE);
      tone.aim(phrase.frequency, phrase.strength, LOOK);
      air.tune(phrase.frequency * this.singer.breathHeight, 1.4);
      const change = (phrase.breath - breath) / LOOK;
      for (let i = start; i < Math.min(start + LOOK, sound.length); i++) {
        breath += change;
        sound[i] = tone.next() + air.pass(chance(-1, 1)) * breath;
      }
    }
    return sound;
  }
}

/** Tones that touch each other are one phrase. */
function phrasesOf(tones: readonly Tone[]): Tone[][] {
  const phrases: Tone[][] = [];
  let end = Number.NEGATIVE_INFINITY;
  for (const tone of tones) {
    if (Math.abs(tone.at - end) < 0.01) phrases.at(-1)!.push(tone);
    else phrases.push([tone]);
    end = tone.at + tone.seconds;
  }
  return phrases;
}
