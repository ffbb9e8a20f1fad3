import type { Numbered } from '#tables/Numbered';

/** How the tables of equipment are read. */

interface Tier {
  Phase: number;
  LV: number;
}

/** A piece belongs to the first tier that is at least its own stage and level. */
export function findTier<Row extends Tier>(rows: readonly Row[], stage: number, level: number): Row | undefined {
  return rows.find(row => row.Phase >= stage && row.LV >= level);
}

/** Above all tiers of its stage, a piece belongs to the last of them. */
export function tierOf<Row extends Tier>(rows: readonly Row[], stage: number, level: number): Row {
  return findTier(rows, stage, level) ?? rows.findLast(row => row.Phase <= stage)!;
}

/** What a row is worth at a quality. All qualities above 8 count as 8; 0 means that there is no such quality. */
export function qualityFactor(row: Numbered<'Type_', 8>, quality: number): number {
  return quality < 1 ? 0 : row[`Type_${Math.min(quality, 8) as 1}`];
}

/** Weapons get stars above the seventh quality. */
export const starsOf = (quality: number) => Math.max(0, quality - 7);

export const toTwoDecimals = (value: number) => Number(value.toFixed(2));
