import { Band } from './Band';
import { chance } from './chance';
import { atPeak } from './levels';
import type { Tone } from './Tone';
import { LONG, Touched } from './Touched';
import { LOOK, RATE, type Samples } from './Wave';

export interface Strings {
  /** Seconds that a tone of 220 hertz rings. Higher ones ring shorter. */
  ring: number;
  /** How fast its brightness fades: 0.05 like steel, 0.5 like silk. */
  dullness: number;
  /** Where on the string it is plucked, from 0 at the bridge to 0.5 in the middle. */
  place: number;
  /** How much is heard of the nail. */
  nail: number;
  /** Cents by which the strings of a choir differ; one string for each. */
  choir?: readonly number[];
  /** Frequencies that the wooden body makes louder: hertz, how much, how narrow. */
  body: readonly (readonly [frequency: number, loudness: number, focus: number])[];
}

/** Seconds in which a finger pulls a string to another pitch. */
const PULL = 0.06;
const MEMORY = 1024;

/** A string between two bridges: what was plucked runs round and round, a little weaker and duller each time. */
export class Plucked extends Touched {
  constructor(private readonly strings: Strings) {
    super();
  }

  protected override ring(tone: Tone): Samples {
    const { ring, choir = [0] } = this.strings;
    const seconds = Math.min(ring * (220 / tone.pitch) ** 0.6, ring * 1.5);
    const sound = new Float32Array(Math.ceil((seconds * 0.85 + 0.1) * RATE));
    for (const cents of choir) this.addString(sound, tone, seconds, 2 ** (cents / 1200));
    this.addBody(sound);
    // The rest of the tone is too soft to be missed.
    const end = sound.length - 1;
    for (let i = 0; i < 0.1 * RATE; i++) sound[end - i] *= i / (0.1 * RATE);
    return atPeak(sound, tone.strength ** 1.5);
  }

  private addString(sound: Samples, tone: Tone, seconds: number, detuning: number): void {
    const { dullness, place, nail } = this.strings;
    const line = new Float64Array(MEMORY);
    const loss = 10 ** (-3 / (tone.pitch * seconds));
    const period = RATE / (tone.pitch * detuning);
    const [lifted, around] = [Math.ceil(period * place), Math.ceil(period)];
    // A strong pluck leaves a sharp corner in the string.
    const edge = 0.15 + 0.8 * tone.strength ** 1.5;
    let [pluck, low] = [0, 0];
    let delay = this.delayAt(0, tone, detuning);
    for (let start = 0; start < sound.length; start += LOOK) {
      const change = (this.delayAt((start + LOOK) / RATE, tone, detuning) - delay) / LOOK;
      const end = Math.min(start + LOOK, sound.length);
      for (let i = start; i < end; i++) {
        delay += change;
        low += (lineAt(line, i, delay) - low) * (1 - dullness);
        let value = low * loss;
        if (i < 3 * period) {
          const corner = i < lifted ? 1 - place : i < around ? ((place - 1) * lifted) / (around - lifted) : 0;
          pluck += (corner + (i < around ? nail * chance(-1, 1) : 0) - pluck) * edge;
          value += pluck;
        }
        line[i & (MEMORY - 1)] = value;
        sound[i] += value;
      }
    }
  }

  /** Samples for one way round, less what the dullness delays. */
  private delayAt(time: number, tone: Tone, detuning: number): number {
    const frequency = pitchAt(time, tone) * detuning;
    const angle = (2 * Math.PI * frequency) / RATE;
    const { dullness } = this.strings;
    const lag = Math.atan2(dullness * Math.sin(angle), 1 - dullness * Math.cos(angle)) / angle;
    return RATE / frequency - lag;
  }

  private addBody(sound: Samples): void {
    const bands = this.strings.body.map(([frequency, , focus]) => new Band().tune(frequency, focus));
    const loudness = this.strings.body.map(part => part[1]);
    let [still, before] = [0, 0];
    for (let i = 0; i < sound.length; i++) {
      // A string that was lifted a little doesn't sound.
      still = sound[i] - before + 0.995 * still;
      before = sound[i];
      sound[i] = still;
      for (let band = 0; band < bands.length; band++) sound[i] += bands[band].pass(still) * loudness[band];
    }
  }
}

/** Long tones are shaken a little, after a moment. */
function pitchAt(time: number, { pitch, slides = [], seconds }: Tone): number {
  let steps = 0;
  for (const [after, to] of slides) {
    const way = Math.min(Math.max((time - after) / PULL, 0), 1);
    steps += (Math.log2(to / pitch) - steps) * way * way * (3 - 2 * way);
  }
  if (seconds > LONG) steps += 0.007 * Math.min(Math.max(time * 3 - 0.6, 0), 1) * Math.sin(2 * Math.PI * 5 * time);
  return pitch * 2 ** steps;
}

/** What was written so many samples ago; between two samples a curve is laid through four. */
function lineAt(line: Float64Array, now: number, delay: number): number {
  const whole = Math.floor(delay);
  const f = delay - whole;
  const at = now - whole;
  const mask = MEMORY - 1;
  return (
    (-f * (f - 1) * (f - 2) * line[(at + 1) & mask]) / 6 +
    ((f + 1) * (f - 1) * (f - 2) * line[at & mask]) / 2 -
    ((f + 1) * f * (f - 2) * line[(at - 1) & mask]) / 2 +
    ((f + 1) * f * (f - 1) * line[(at - 2) & mask]) / 6
  );
}
