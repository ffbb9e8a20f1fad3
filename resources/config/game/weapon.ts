/*
 * Derives the 18 weapon rows from six kinds and a gear curve shared by them. `weapon` takes reach,
 * pace and toughness from the kind, scales the damage by pace and power, and writes one column per
 * quality and star. Scores come straight from the curve, so weapons of different kinds score alike
 * at the same quality.
 */
import { fraction, plain } from '#config/curve';
import { weaponDamage, weaponScore } from '#config/curves/gear';
import { numbered } from '#config/rows';
import type { WeaponColumns } from '#tables/weapon_info';

/** The six kinds. A slow weapon hits harder, so that all do the same in a minute; artifacts pay a little for their reach. */
const kinds = {
  sword: { Type: 1, reach: [60, 150], depth: 170, pace: 1100, toughness: 5, power: 1, shown: 1 },
  spear: { Type: 2, reach: [60, 200], depth: 220, pace: 1210, toughness: 6, power: 1, shown: 1 },
  axe: { Type: 3, reach: [60, 180], depth: 220, pace: 825, toughness: 4, power: 1, shown: 1.6 },
  talisman: { Type: 4, reach: [220, 300], depth: 0, pace: 1155, toughness: 3, power: 0.9, shown: 1 },
  bell: { Type: 5, reach: [220, 325], depth: 0, pace: 1320, toughness: 7, power: 0.9, shown: 1 },
  orb: { Type: 6, reach: [220, 350], depth: 0, pace: 1485, toughness: 9, power: 0.9, shown: 1 },
};

const [metal, wood, water, fire, earth] = [1, 2, 3, 4, 5];

function weapon(key: number, kind: keyof typeof kinds, element: number): WeaponColumns {
  const { Type, reach, depth, pace, toughness, power, shown } = kinds[kind];
  // The sword's pace of 1100 is the measure and leaves its damage unscaled. An axe gets 825 / 1100
  // = 0.75 of the curve, an orb 0.9 × 1485 / 1100 = 1.215.
  const damage = (quality: number) => fraction((weaponDamage(quality) * power * pace) / 1100);
  // Stars carry on where quality ends: star 1 reads the curve at 8 and star 10 at 17, for damage
  // and score alike. The starred weapon has one name for all its stars, text 8, next to the seven
  // by quality.
  return {
    Des: `weapon_${key}`,
    Type_sx: element,
    Type,
    Category: Type <= 3 ? 1 : 2,
    Atk_max: reach[1],
    Atk_min: reach[0],
    Atk_fw: depth,
    Speed: pace,
    Resilience: toughness,
    Type_g: 0.025,
    Type_min: 0,
    Type_max: 0.035,
    Type_xs: shown,
    ...numbered('Type_', 7, damage),
    ...numbered('Type_x_', 10, stars => damage(7 + stars)),
    DPS: 0.1,
    ...numbered('Type_icon_', 8, quality => `weapon_${key}_${quality}`),
    ...numbered('Name_', 7, quality => `weapon_${key}_${quality}`),
    Name_x: `weapon_${key}_8`,
    Rating: 3,
    ...numbered('Type_pf_', 7, quality => plain(weaponScore(quality))),
    ...numbered('Type_pf_x_', 10, stars => plain(weaponScore(7 + stars))),
  };
}

/**
 * The number is passed again because texts and icons are built from it; it must equal the key.
 */
export default {
  1: weapon(1, 'sword', metal),
  2: weapon(2, 'sword', wood),
  3: weapon(3, 'sword', water),
  4: weapon(4, 'spear', wood),
  5: weapon(5, 'spear', earth),
  6: weapon(6, 'spear', fire),
  7: weapon(7, 'axe', fire),
  8: weapon(8, 'axe', earth),
  9: weapon(9, 'axe', metal),
  10: weapon(10, 'talisman', fire),
  11: weapon(11, 'talisman', water),
  12: weapon(12, 'talisman', wood),
  13: weapon(13, 'bell', metal),
  14: weapon(14, 'bell', fire),
  15: weapon(15, 'bell', earth),
  16: weapon(16, 'orb', metal),
  17: weapon(17, 'orb', water),
  18: weapon(18, 'orb', wood),
};
