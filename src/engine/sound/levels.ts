import { along, type Course } from './course';
import { RATE, type Samples } from './Wave';

/** Makes a sound so loud that its loudest sample has this value. */
export function atPeak(sound: Samples, peak: number): Samples {
  const loudest = peakOf(sound);
  return loudest > 0 ? scale(sound, peak / loudest) : sound;
}

export function peakOf(sound: Samples): number {
  let peak = 0;
  for (const sample of sound) peak = Math.max(peak, Math.abs(sample));
  return peak;
}

/** Makes a sound louder and softer in its course. */
export function shape(sound: Samples, force: Course): Samples {
  if (typeof force === 'number') return scale(sound, force);
  for (let i = 0; i < sound.length; i++) sound[i] *= along(force, i / sound.length);
  return sound;
}

/** A hand on the strings or on the metal: after so many seconds nothing is left. */
export const damped = (sound: Samples, seconds: number): Samples =>
  sound.slice(0, seconds * RATE).map((sample, i, { length }) => sample * (1 - i / length) ** 2);

export function scale(sound: Samples, factor: number): Samples {
  for (let i = 0; i < sound.length; i++) sound[i] *= factor;
  return sound;
}

/** Makes a sound louder. Its highest peaks are bent down, so that none reaches the ceiling. */
export function amplify(channels: Samples[], factor: number, ceiling: number): Samples[] {
  const knee = ceiling * 0.6;
  const room = ceiling - knee;
  for (const channel of channels) {
    for (let i = 0; i < channel.length; i++) {
      const sample = channel[i] * factor;
      const size = Math.abs(sample);
      channel[i] = size < knee ? sample : Math.sign(sample) * (knee + room * Math.tanh((size - knee) / room));
    }
  }
  return channels;
}

/** The ear takes so many seconds together when it judges how loud a moment is. */
export const EAR = 0.2;

/**
 * How loud it is for the ear, in decibels: the loudest stretch of so many seconds, or all of it. Ears hardly notice what is
 * deep, and notice most what lies above 2000 hertz (this is the weighting of ITU-R BS.1770).
 */
export function loudnessOf(channels: readonly Samples[], stretch = Number.POSITIVE_INFINITY): number {
  const length = channels[0].length;
  const window = Math.min(Math.round(stretch * RATE), length);
  const powers = new Float64Array(length);
  for (const channel of channels) addPower(channel, powers);
  let [sum, most] = [0, 0];
  for (let i = 0; i < length; i++) {
    sum += powers[i] - (i >= window ? powers[i - window] : 0);
    most = Math.max(most, sum);
  }
  return -0.691 + 10 * Math.log10(most / (stretch === Number.POSITIVE_INFINITY ? Math.max(length, 1) : stretch * RATE));
}

/** What the small loudspeaker of a phone leaves of a sound: hardly anything below 300 hertz. */
export function onPhone(sound: Samples): Samples {
  const heard = sound.slice();
  // Two filters in a row, as steep as such a loudspeaker.
  for (const q of [0.541, 1.307]) {
    const cut = highPass(300, q);
    let [a, b] = [0, 0];
    for (let i = 0; i < heard.length; i++) {
      const sample = heard[i] * cut.gain;
      heard[i] = sample + a;
      a = b - 2 * sample - cut.a1 * heard[i];
      b = sample - cut.a2 * heard[i];
    }
  }
  return heard;
}

/** High frequencies are raised by 4 decibels, deep ones cut away. */
function addPower(channel: Samples, powers: Float64Array): void {
  const shelf = highShelf(1681.97, 3.99984, 0.70718);
  const cut = highPass(38.1355, 0.500327);
  let [a1, a2, b1, b2] = [0, 0, 0, 0];
  for (let i = 0; i < channel.length; i++) {
    const raised = shelf.b0 * channel[i] + a1;
    a1 = shelf.b1 * channel[i] - shelf.a1 * raised + a2;
    a2 = shelf.b2 * channel[i] - shelf.a2 * raised;
    const heard = raised + b1;
    b1 = b2 - 2 * raised - cut.a1 * heard;
    b2 = raised - cut.a2 * heard;
    powers[i] += heard * heard;
  }
}

function highShelf(frequency: number, decibels: number, q: number) {
  const k = Math.tan((Math.PI * frequency) / RATE);
  const high = 10 ** (decibels / 20);
  const band = high ** 0.499667;
  const a0 = 1 + k / q + k * k;
  return {
    b0: (high + (band * k) / q + k * k) / a0,
    b1: (2 * (k * k - high)) / a0,
    b2: (high - (band * k) / q + k * k) / a0,
    a1: (2 * (k * k - 1)) / a0,
    a2: (1 - k / q + k * k) / a0,
  };
}

function highPass(frequency: number, q: number) {
  const k = Math.tan((Math.PI * frequency) / RATE);
  const a0 = 1 + k / q + k * k;
  return { gain: 1 / a0, a1: (2 * (k * k - 1)) / a0, a2: (1 - k / q + k * k) / a0 };
}
