import { RATE } from './Wave';

const COUNT = 28;

/** What a tone is made of. */
export interface Colour {
  /** How fast the harmonics get softer, in powers of their number, and how much faster when it is played softly. */
  slope: number;
  softSlope: number;
  /** Frequencies that the instrument's body makes louder: hertz, how much, and how wide. */
  body: readonly (readonly [frequency: number, loudness: number, width: number])[];
  /** Hertz above which it gets dull. */
  ceiling: number;
}

/** A tone that changes its pitch, strength and colour without ever beginning anew. */
export class Harmonics {
  private readonly loudness = new Float64Array(COUNT + 1);
  private readonly changes = new Float64Array(COUNT + 1);
  private readonly goals = new Float64Array(COUNT + 1);
  private phase = 0;
  private turn = 0;
  private turnChange = 0;

  constructor(private readonly colour: Colour) {}

  /** Where the tone shall be after so many samples. */
  aim(frequency: number, strength: number, samples: number): void {
    const { goals, changes, loudness } = this;
    const turn = (2 * Math.PI * frequency) / RATE;
    this.turn ||= turn;
    this.turnChange = (turn - this.turn) / samples;
    this.phase %= 2 * Math.PI;
    const power = this.setGoals(frequency, strength);
    // Whatever the colour, the strength decides how loud it is.
    const whole = strength ** 1.5 / Math.sqrt(2 * power);
    for (let n = 1; n <= COUNT; n++) changes[n] = (goals[n] * whole - loudness[n]) / samples;
  }

  /** The next sample: all harmonics of a turning pointer at once, each following from the two above it. */
  next(): number {
    const { loudness, changes } = this;
    this.turn += this.turnChange;
    this.phase += this.turn;
    const twice = 2 * Math.cos(this.phase);
    let [above, higher] = [0, 0];
    for (let n = COUNT; n > 0; n--) {
      loudness[n] += changes[n];
      const sum = loudness[n] + twice * above - higher;
      higher = above;
      above = sum;
    }
    return above * Math.sin(this.phase);
  }

  private setGoals(frequency: number, strength: number): number {
    const { slope, softSlope, body, ceiling } = this.colour;
    const fall = slope + softSlope * (1 - Math.min(strength, 1));
    let power = 0;
    for (let n = 1; n <= COUNT; n++) {
      const height = n * frequency;
      let resonance = height < RATE * 0.45 ? 1 : 0;
      for (const [middle, more, width] of body) resonance *= 1 + more / (1 + ((height - middle) / width) ** 2);
      this.goals[n] = (resonance * n ** -fall) / (1 + (height / ceiling) ** 4);
      power += this.goals[n] ** 2;
    }
    return power;
  }
}
