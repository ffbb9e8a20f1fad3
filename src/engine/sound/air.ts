import { through } from './Band';
import { chance } from './chance';
import { along, type Course } from './course';
import { atPeak, shape } from './levels';
import { RATE, type Samples } from './Wave';

export interface Air {
  seconds: number;
  /** The middle of what is heard of the noise, in hertz. */
  band: Course;
  /** How narrow the band is: 0.5 hisses, 2 blows, 10 whistles. */
  focus?: Course;
  force?: Course;
  /** Single grains a second in place of a steady noise: paper crackles, gravel rolls. */
  grains?: Course;
  /** How much it flutters like cloth or a flame, from 0 to 1, and how often a second. */
  flutter?: number;
  flutterRate?: number;
}

/** Everything that blows, hisses, rustles and rumbles: noise through a band that moves. */
export function air({ seconds, band, focus = 1, force = [1, 0], grains, flutter = 0, flutterRate = 24 }: Air): Samples {
  const sound = grains === undefined ? noise(seconds) : crackle(seconds, grains);
  through(through(sound, band, focus), band, focus);
  const gusts = flutter > 0 ? gustsOf(seconds, flutter, flutterRate) : 1;
  return atPeak(shape(shape(sound, force), gusts), 1);
}

/** Strokes that follow each other so fast that they are one sound: what creaks, scrapes, rattles and purrs. */
export function strokes(seconds: number, rate: Course, unevenness = 0.2, force: Course = 1): Samples {
  const sound = new Float32Array(Math.round(seconds * RATE));
  let at = 0;
  while (at < sound.length) {
    const part = at / sound.length;
    sound[Math.floor(at)] = along(force, part) * chance(1 - unevenness, 1);
    at += (RATE / along(rate, part)) * chance(1 - unevenness, 1 + unevenness);
  }
  return sound;
}

export const noise = (seconds: number): Samples =>
  new Float32Array(Math.round(seconds * RATE)).map(() => chance(-1, 1));

function crackle(seconds: number, grains: Course): Samples {
  const sound = new Float32Array(Math.round(seconds * RATE));
  for (let i = 0; i < sound.length; i++) {
    if (chance(0, RATE) < along(grains, i / sound.length)) sound[i] = chance(-1, 1);
  }
  return sound;
}

const gustsOf = (seconds: number, flutter: number, rate: number): number[] =>
  Array.from({ length: Math.ceil(seconds * rate) + 2 }, () => 1 - flutter * chance(0, 1));
