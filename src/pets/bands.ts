import type { Numbered } from '#tables/Numbered';
import { pet_lv_info } from '#tables/pet_lv_info';
import { pet_star_info } from '#tables/pet_star_info';

/** Levels and stars of pets come in bands, each with its prices and gifts. */

export const levelBand = (level: number): pet_lv_info => {
  const bands = pet_lv_info.getAll();
  return bands.findLast(band => band.Level <= level) ?? bands[0];
};

export const starBand = (stars: number): pet_star_info => {
  const bands = pet_star_info.getAll();
  return bands.findLast(band => band.Star <= stars) ?? bands[0];
};

/** What a row says about a quality; undefined when there is no such quality. */
export const qualityText = (row: Numbered<'Type_', 8, string>, quality: number): string | undefined =>
  row[`Type_${quality as 1}`];
