import { fraction, steady } from '#config/curve';
import { lastEndlessLevel } from '#config/journey';

/** The tiers of equipment found along the campaign: from this level on, this tier. */
const found: [level: number, Phase: number, LV: number][] = [
  [1, 0, 1],
  [2, 0, 5],
  [3, 0, 10],
  [6, 0, 15],
  [10, 0, 20],
  [16, 0, 25],
  [24, 0, 30],
  [29, 0, 40],
  [34, 0, 50],
  [40, 0, 55],
  [46, 1, 0],
  [61, 2, 0],
  [79, 3, 0],
  [100, 4, 0],
  [124, 5, 0],
  [145, 6, 0],
  [170, 7, 0],
  [200, 8, 0],
  [230, 9, 0],
];

/** The tier that a campaign level drops. */
export function tierFound(level: number): { Phase: number; LV: number } {
  const [, Phase, LV] = found.findLast(([from]) => from <= level)!;
  return { Phase, LV };
}

/** The quality to expect there. Each of the first new lives starts low again, with better tiers. */
export function qualityFound(level: number): number {
  if (level <= 45) return steady({ 1: 1, 45: 5 })(level);
  if (level >= 124) return steady({ 124: 0, 136: 3, [lastEndlessLevel]: 6 })(level);
  const [start] = found.findLast(([from]) => from <= level)!;
  return (level - start) / 4;
}

/** How what is found spreads over the expected quality and the three above it. */
const spread = {
  bronze: [0.7775, 0.13, 0.065, 0.0275],
  silver: [0.45, 0.35, 0.15, 0.05],
  gold: [0.15, 0.5, 0.25, 0.1],
  diamond: [0, 0.55, 0.3, 0.15],
};

export type Chest = keyof typeof spread;

/** The weights of qualities 1 to `best` when about `quality` is to be expected; it may lie between two, or below 1. */
export function qualityWeights(chest: Chest, quality: number, best = 8): number[] {
  const weights = Array<number>(best).fill(0);
  const whole = Math.floor(quality);
  const part = quality - whole;
  spread[chest].forEach((weight, above) => {
    weights[Math.min(Math.max(whole + above, 1), best) - 1] += weight * (1 - part);
    weights[Math.min(Math.max(whole + above + 1, 1), best) - 1] += weight * part;
  });
  return weights.map(fraction);
}
