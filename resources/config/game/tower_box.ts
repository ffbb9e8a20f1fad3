/*
 * Lays out the tower's rewards in eleven rows: one for 0, then ten bands of five. Counts come from
 * pairs of curves over the row number, which `between` rounds into a least and a most, while eggs
 * and other extras change in steps.
 */
import { fraction, steady } from '#config/curve';
import { rows } from '#config/rows';
import { GameItemType as Item } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import type { TowerBoxColumns } from '#tables/tower_box_info';

/** Counts, least and most, by row: the first is for no fall at all, the last for 46 to 50. */
const soulStones = [steady({ 1: 15, 2: 26, 11: 116 }), steady({ 1: 25, 2: 35, 11: 150 })];
const snacks = [steady({ 1: 2, 11: 31 }), steady({ 1: 5, 11: 49 })];
/**
 * These start at row 2, since row 1 gets a fixed single pill instead.
 */
const pills = [steady({ 2: 1, 11: 5 }), steady({ 2: 2, 11: 12 })];

const between = ([least, most]: ((row: number) => number)[], row: number) => [
  Math.round(least(row)),
  Math.round(most(row)),
];

/** Eggs get better every few rows: novice, intermediate, advanced. */
const egg = (row: number) => (row <= 4 ? PropId.SmallPetEgg : row <= 8 ? PropId.PetEgg : PropId.LargePetEgg);

/**
 * Row 2 covers 1 to 5 and row 11 covers 46 to 50; the formula would give row 1 negative bounds,
 * hence its zeros. `Type_ew` climbs from 0.1 in row 2 to 1 in row 11. `Type_lx` changes after rows
 * 4 and 8, just where `egg` does.
 */
export default rows(
  11,
  (row): TowerBoxColumns => ({
    Box_min: row === 1 ? 0 : 5 * row - 9,
    Box_max: row === 1 ? 0 : 5 * row - 5,
    Getprop_1: Item.TownTowerSoulStone,
    GetType_1: 0,
    GetCount_1: between(soulStones, row),
    Getprop_2: Item.Prop,
    GetType_2: PropId.PetSnack,
    GetCount_2: between(snacks, row),
    Getprop_3: Item.Prop,
    GetType_3: PropId.PetPill,
    GetCount_3: row === 1 ? [1] : between(pills, row),
    Type_ew: row === 1 ? 0 : fraction((row - 1) / 10),
    Type_lx: row <= 4 ? [1] : row <= 8 ? [1, 2] : [1, 3],
    egg_max: 30,
    Getprop_4: Item.Prop,
    GetType_4: egg(row),
    GetCount_4: row <= 6 ? 1 : 2,
    Getprop_5: Item.Prop,
    GetCount_5: 1,
    GetType_5: [PropId.PetAssistBook, PropId.PetSpecialBook],
    Getprop_6: Item.Prop,
    GetType_6: PropId.PetLock,
    GetCount_6: row <= 6 ? [1, 2] : [2, 4],
  }),
);
