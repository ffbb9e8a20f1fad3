import { round } from '#drawing/paint';
import type { KeyJson } from '#engine/skeleton/SkeletonJson';

export interface FittedKey {
  /** The number of the sample at which it stands. */
  at: number;
  values: readonly number[];
  curve?: KeyJson['curve'];
}

/**
 * The fewest curved keys that stay within `slack` of the samples. After the samples numbered in `jumps` the values jump to
 * the next one.
 */
export function fitKeys(
  samples: readonly (readonly number[])[],
  slack: number,
  jumps: ReadonlySet<number>,
): FittedKey[] {
  const last = samples.length - 1;
  const keys: FittedKey[] = [];
  let from = 0;
  while (from < last) {
    let to = from + 1;
    let curve: FittedKey['curve'] = jumps.has(from) ? 'stepped' : undefined;
    for (let next = from + 2, misses = 0; next <= last && misses < 4; next++) {
      if (jumps.has(next - 1) || jumps.has(from)) break;
      const fitting = fitCurve(samples, from, next, slack);
      if (fitting === null) misses++;
      else {
        to = next;
        curve = fitting;
        misses = 0;
      }
    }
    keys.push({ at: from, values: samples[from], curve });
    from = to;
  }
  keys.push({ at: last, values: samples[last] });
  const still = samples.every(sample => sample.every((value, i) => Math.abs(value - samples[0][i]) < slack / 10));
  return keys.length === 2 && still ? [keys[0]] : keys;
}

/**
 * The heights of the two inner points of a cubic through both ends, found by least squares; undefined for a line, null
 * when none fits.
 */
function fitCurve(
  samples: readonly (readonly number[])[],
  from: number,
  to: number,
  slack: number,
): FittedKey['curve'] | null {
  const steps = to - from;
  const start = samples[from];
  const way = start.map((value, i) => samples[to][i] - value);
  const weight = way.reduce((sum, value) => sum + value * value, 0);
  let low = 1 / 3;
  let high = 2 / 3;
  if (weight > (slack * slack) / 4) {
    let pp = 0;
    let pq = 0;
    let qq = 0;
    let pr = 0;
    let qr = 0;
    for (let i = 1; i < steps; i++) {
      const u = i / steps;
      const p = 3 * (1 - u) * (1 - u) * u;
      const q = 3 * (1 - u) * u * u;
      const sample = samples[from + i];
      let rest = 0;
      for (let k = 0; k < way.length; k++) rest += way[k] * (sample[k] - start[k] - way[k] * u * u * u);
      pp += p * p * weight;
      pq += p * q * weight;
      qq += q * q * weight;
      pr += p * rest;
      qr += q * rest;
    }
    const area = pp * qq - pq * pq;
    if (area > 1e-9 * weight * weight) {
      low = round((pr * qq - qr * pq) / area);
      high = round((qr * pp - pr * pq) / area);
    }
    if (Math.abs(low) > 20 || Math.abs(high) > 20) return null;
  }
  for (let i = 1; i < steps; i++) {
    const u = i / steps;
    const share = 3 * (1 - u) * (1 - u) * u * low + 3 * (1 - u) * u * u * high + u * u * u;
    const sample = samples[from + i];
    for (let k = 0; k < way.length; k++) {
      if (Math.abs(start[k] + way[k] * share - sample[k]) > slack) return null;
    }
  }
  const straight = Math.abs(low - 1 / 3) + Math.abs(high - 2 / 3) < 0.01;
  return straight ? undefined : [low, high];
}
