import { Band } from './Band';
import { chance } from './chance';
import { Instrument } from './Instrument';
import type { Tape } from './Tape';
import type { Tone } from './Tone';
import { RATE, type Samples } from './Wave';

/** What carries its tones on one breath or one stroke of the bow. */
export interface Singer {
  /** How fast the harmonics get softer, in powers of their number, and how much faster when it is played softly. */
  slope: number;
  softSlope: number;
  /** How loud the even harmonics are beside the odd ones; a pipe closed at one end has none. */
  even?: number;
  /** Frequencies that its body makes louder: hertz, how much, and how wide. */
  body: readonly (readonly [frequency: number, loudness: number, width: number])[];
  /** Hertz above which it gets dull. */
  ceiling: number;
  /** Breath or rosin beside the tone, how much more of it as a tone begins, and how high it lies above the pitch. */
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

/** Samples between two looks at everything that changes slowly. */
const STEP = 32;
const STEP_SECONDS = STEP / RATE;
const HARMONICS = 28;
/** A slide that is written takes so many times longer than a plain change of pitch. */
const SLIDE = 5;

/** Flutes, reeds and fiddles: the pitch never jumps, and a phrase is one line. */
export class Sung extends Instrument {
  constructor(private readonly singer: Singer) {
    super();
  }

  override play(tones: readonly Tone[], tape: Tape): void {
    for (const phrase of phrasesOf(tones)) tape.lay(this.sing(phrase), phrase[0].at);
  }

  private sing(phrase: readonly Tone[]): Samples {
    const { singer } = this;
    const first = phrase[0];
    const last = phrase[phrase.length - 1];
    const end = last.at + last.seconds - first.at;
    const sound = new Float32Array(Math.ceil((end + singer.release * 3) * RATE));
    const harmonics = new Float64Array(HARMONICS + 1);
    const changes = new Float64Array(HARMONICS + 1);
    const air = new Band();

    const pitches = phrase.map(tone => Math.log2(tone.pitch));
    let pitch = pitches[0] - singer.scoop / 1200;
    let [force, breath, drift, phase, shake] = [0, 0, 0, 0, 0];
    let turn = (2 * Math.PI * 2 ** pitch) / RATE;
    let index = 0;

    for (let start = 0; start < sound.length; start += STEP) {
      const time = start / RATE;
      while (index + 1 < phrase.length && time >= phrase[index + 1].at - first.at) index++;
      const tone = phrase[index];
      const age = time - (tone.at - first.at);
      const slide = tone.slides?.findLast(([after]) => age >= after);

      const pull = STEP_SECONDS / (singer.glide * (slide ? SLIDE : 1) + STEP_SECONDS);
      pitch += ((slide ? Math.log2(slide[1]) : pitches[index]) - pitch) * pull;
      drift += (chance(-1, 1) * (singer.unsteady ?? 4) - drift) * 0.02;
      const shaking = tone.isRolled ? 1.6 : Math.min(Math.max((age - 0.2) * 2.5, 0), 1);
      shake += 2 * Math.PI * singer.vibrato[2] * STEP_SECONDS * (tone.isRolled ? 1.3 : 1);
      const cents = shaking * singer.vibrato[0] * Math.sin(shake) + drift * 3;
      const frequency = 2 ** (pitch + cents / 1200);

      const goal = time < end ? tone.strength * this.swell(phrase, index, age) : 0;
      const pace = goal > force ? singer.attack : singer.release;
      const before = force;
      force += (goal - force) * Math.min(1, (STEP_SECONDS * 2.5) / pace);
      const tremor = 1 - shaking * singer.vibrato[1] * (0.5 + 0.5 * Math.sin(shake + 1));
      const beginning = Math.max(0, goal - before);
      const breathGoal = force * tremor * singer.breath + beginning * singer.chiff;

      this.colour(harmonics, changes, frequency, force, tremor);
      const turnChange = ((2 * Math.PI * frequency) / RATE - turn) / STEP;
      const breathChange = (breathGoal - breath) / STEP;
      air.tune(frequency * singer.breathHeight, 1.4);

      for (let i = start; i < Math.min(start + STEP, sound.length); i++) {
        turn += turnChange;
        phase += turn;
        breath += breathChange;
        sound[i] = sumOf(harmonics, changes, phase) + air.pass(chance(-1, 1)) * breath;
      }
      phase %= 2 * Math.PI;
    }
    return sound;
  }

  /** Tones begin anew after the one before, and long ones grow and fall back. */
  private swell(phrase: readonly Tone[], index: number, age: number): number {
    const { seconds, pitch } = phrase[index];
    const shape = 0.82 + 0.18 * Math.sin(Math.PI * Math.min(age / Math.max(seconds, 0.3), 1));
    const next = phrase[index + 1];
    if (!next || age < seconds - GAP) return shape;
    return shape * this.singer.between[next.pitch === pitch ? 1 : 0];
  }

  /** How loud each harmonic is to be after this step, and how much it changes with every sample until then. */
  private colour(
    harmonics: Float64Array,
    changes: Float64Array,
    frequency: number,
    force: number,
    tremor: number,
  ): void {
    const { slope, softSlope, even = 1, body, ceiling } = this.singer;
    const fall = slope + softSlope * (1 - Math.min(force, 1));
    const goals = this.goals;
    let power = 0;
    for (let n = 1; n <= HARMONICS; n++) {
      const height = n * frequency;
      let loudness = height < RATE * 0.45 ? n ** -fall / (1 + (height / ceiling) ** 4) : 0;
      if (n % 2 === 0) loudness *= even;
      let resonance = 1;
      for (const [middle, more, width] of body) resonance += more / (1 + ((height - middle) / width) ** 2);
      goals[n] = loudness * resonance;
      power += goals[n] ** 2;
    }
    // Whatever the colour, the strength decides how loud it is.
    const loudness = (force ** 1.5 * tremor) / Math.sqrt(2 * power);
    for (let n = 1; n <= HARMONICS; n++) changes[n] = (goals[n] * loudness - harmonics[n]) / STEP;
  }

  private readonly goals = new Float64Array(HARMONICS + 1);
}

/** Seconds at the end of a tone that make room for the next. */
const GAP = 0.03;

/** All harmonics of a turning pointer at once: each follows from the two above it. */
function sumOf(harmonics: Float64Array, changes: Float64Array, phase: number): number {
  const twice = 2 * Math.cos(phase);
  let [one, two] = [0, 0];
  for (let n = HARMONICS; n > 0; n--) {
    harmonics[n] += changes[n];
    const sum = harmonics[n] + twice * one - two;
    two = one;
    one = sum;
  }
  return one * Math.sin(phase);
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
