import { fraction, steady } from '#config/curve';
import { rows } from '#config/rows';
import type { TowerBoxColumns } from '#tables/tower_box_info';

const [prop, soulStone] = [10, 21];

/** Counts, least and most, by row: the first is for no fall at all, the last for 46 to 50. */
const soulStones = [steady({ 1: 15, 2: 26, 11: 116 }), steady({ 1: 25, 2: 35, 11: 150 })];
const crystals = [steady({ 1: 2, 11: 31 }), steady({ 1: 5, 11: 49 })];
const books = [steady({ 2: 1, 11: 5 }), steady({ 2: 2, 11: 12 })];

const between = ([least, most]: ((row: number) => number)[], row: number) => [
  Math.round(least(row)),
  Math.round(most(row)),
];

/** Eggs get better every few rows: novice, intermediate, advanced. */
const egg = (row: number) => (row <= 4 ? 84 : row <= 8 ? 85 : 86);

export default rows(
  11,
  (row): TowerBoxColumns => ({
    Box_min: row === 1 ? 0 : 5 * row - 9,
    Box_max: row === 1 ? 0 : 5 * row - 5,
    Getprop_1: soulStone,
    GetType_1: 0,
    GetCount_1: between(soulStones, row),
    Getprop_2: prop,
    GetType_2: 27,
    GetCount_2: between(crystals, row),
    Getprop_3: prop,
    GetType_3: 28,
    GetCount_3: row === 1 ? [1] : between(books, row),
    Type_ew: row === 1 ? 0 : fraction((row - 1) / 10),
    Type_lx: row <= 4 ? [1] : row <= 8 ? [1, 2] : [1, 3],
    egg_max: 30,
    Getprop_4: prop,
    GetType_4: egg(row),
    GetCount_4: row <= 6 ? 1 : 2,
    Getprop_5: prop,
    GetCount_5: 1,
    GetType_5: [79, 80],
    Getprop_6: prop,
    GetType_6: 25,
    GetCount_6: row <= 6 ? [1, 2] : [2, 4],
  }),
);
