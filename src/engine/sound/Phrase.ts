import { chance } from './chance';
import type { Singer } from './Sung';
import type { Tone } from './Tone';

/** Seconds at the end of a tone that make room for the next. */
const GAP = 0.03;
/** A slide that is written takes so many times longer than a plain change of pitch. */
const SLIDE = 5;
/** Seconds until a tone is long enough to be shaken, and in which that grows. */
const STILL = 0.2;
const GROWTH = 0.4;

/** How a player gets through tones that touch each other: what lips, fingers and the bow do from moment to moment. */
export class Phrase {
  /** Now: its pitch in hertz, its strength, and what is heard of breath or rosin. */
  frequency = 0;
  strength = 0;
  breath = 0;

  private readonly start: number;
  private readonly end: number;
  private time = 0;
  private place = 0;
  /** Octaves above 1 hertz. */
  private height: number;
  private force = 0;
  private drift = 0;
  private shake = 0;

  constructor(
    private readonly tones: readonly Tone[],
    private readonly singer: Singer,
  ) {
    const last = tones[tones.length - 1];
    this.start = tones[0].at;
    this.end = last.at + last.seconds - this.start;
    this.height = Math.log2(tones[0].pitch) - singer.scoop / 1200;
  }

  /** Seconds until nothing more is heard. */
  get seconds(): number {
    return this.end + this.singer.release * 3;
  }

  moveOn(seconds: number): void {
    const { tones, singer, start } = this;
    while (this.time >= (tones[this.place + 1]?.at ?? Number.POSITIVE_INFINITY) - start) this.place++;
    const tone = tones[this.place];
    const age = this.time - (tone.at - start);
    const [cents, tremor, rate] = singer.vibrato;
    const shaking = tone.isRolled ? 1.6 : Math.min(Math.max((age - STILL) / GROWTH, 0), 1);
    this.shake += 2 * Math.PI * rate * seconds * (tone.isRolled ? 1.3 : 1);

    this.movePitch(tone, age, seconds);
    const wavering = shaking * cents * Math.sin(this.shake) + this.drift;
    this.frequency = 2 ** (this.height + wavering / 1200);
    const push = this.moveForce(tone, age, seconds);
    this.strength = this.force * (1 - shaking * tremor * (0.5 + 0.5 * Math.sin(this.shake + 1)));
    this.breath = this.strength * singer.breath + push * singer.chiff;
    this.time += seconds;
  }

  private movePitch(tone: Tone, age: number, seconds: number): void {
    const { glide, unsteady = 12 } = this.singer;
    const slide = tone.slides?.findLast(([after]) => age >= after);
    const goal = Math.log2(slide ? slide[1] : tone.pitch);
    this.height += ((goal - this.height) * seconds) / (glide * (slide ? SLIDE : 1) + seconds);
    this.drift += (chance(-unsteady, unsteady) - this.drift) * 0.02;
  }

  /** Answers how much is missing, which is heard as the beginning of a tone. */
  private moveForce(tone: Tone, age: number, seconds: number): number {
    const { attack, release } = this.singer;
    const goal = this.time < this.end ? tone.strength * this.swell(tone, age) : 0;
    const missing = goal - this.force;
    this.force += missing * Math.min(1, (seconds * 2.5) / (missing > 0 ? attack : release));
    return Math.max(0, missing);
  }

  /** Long tones grow and fall back, and each makes room for the next. */
  private swell({ seconds, pitch }: Tone, age: number): number {
    const shape = 0.82 + 0.18 * Math.sin(Math.PI * Math.min(age / Math.max(seconds, 0.3), 1));
    const next = this.tones[this.place + 1];
    if (!next || age < seconds - GAP) return shape;
    return shape * this.singer.between[next.pitch === pitch ? 1 : 0];
  }
}
