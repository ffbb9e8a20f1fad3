import { numbered } from '#config/rows';
import type { SpiritColumns } from '#tables/equip_fl_cz_info';

/** Spirits of quality 3 to 6 can raise a stat, those of quality 5 to 8 bring a set effect. */
const statWeights = [0, 0, 0.5, 0.3, 0.15, 0.05, 0, 0];
const setWeights = [0, 0, 0, 0, 0.5, 0.3, 0.15, 0.05];
const statQuality = [0.1, 0.2, 0.4, 0.6, 0.8, 1, 1.2, 1.4];
const setQuality = [0.1, 0.2, 0.3, 0.4, 0.5, 0.7, 0.85, 1];

/** Adds `value` at quality 6 to the stat `Type_z` (`EquipEntryType`). */
const stat = (key: number, Type_z: number, value: string): SpiritColumns => ({
  Type_z,
  EffectType: 0,
  Repel: '',
  Type_n: `equip_fl_cz_${key}`,
  Icon: `fl_icon_${key}`,
  Des: '',
  Param1: value,
  Param2: '',
  Param3: '',
  Param4: '',
  Type_cs: 0,
  ...numbered('Type_', 8, quality => statQuality[quality - 1]),
  ...numbered('gl_', 8, quality => statWeights[quality - 1]),
  LV: [1, 2],
});

/** A reward for gathering one kind of damage. The second rank asks for more, gives more, and replaces the first. */
const set = (
  key: number,
  EffectType: number,
  rank: 1 | 2,
  Des: string,
  values: [string, string, string?, string?],
  scaled: number,
): SpiritColumns => ({
  ...stat(key, 0, ''),
  EffectType,
  Repel: `set${EffectType}`,
  Des,
  Param1: values[0],
  Param2: values[1],
  Param3: values[2] ?? '',
  Param4: values[3] ?? '',
  Type_cs: scaled,
  ...numbered('Type_', 8, quality => setQuality[quality - 1]),
  ...numbered('gl_', 8, quality => setWeights[quality - 1]),
  LV: rank === 1 ? [1, 2] : [2],
});

/** From so much melee, artifact or spell damage on: more of all damage. */
const master = (key: number, effect: number, rank: 1 | 2) =>
  set(key, effect, rank, `equip_fl_cz_${29 + effect}`, rank === 1 ? ['1.5', '0.2'] : ['2', '0.4'], 1);

/** From so much damage of one element on: more of all damage for each further step, up to a limit. */
const sage = (key: number, effect: number, rank: 1 | 2) =>
  set(
    key,
    effect,
    rank,
    `equip_fl_cz_${29 + effect}`,
    rank === 1 ? ['1.8', '0.1', '0.05', '0.3'] : ['3', '0.1', '0.05', '0.6'],
    3,
  );

export default {
  1: stat(1, 18, '0.9'),
  2: stat(2, 19, '0.9'),
  3: stat(3, 20, '0.9'),
  4: stat(4, 8, '0.3'),
  5: stat(5, 9, '0.3'),
  6: stat(6, 10, '0.4'),
  7: stat(7, 11, '0.4'),
  8: stat(8, 12, '0.4'),
  9: stat(9, 13, '0.4'),
  10: stat(10, 14, '0.4'),
  11: stat(11, 15, '0.4'),
  12: stat(12, 16, '0.15'),
  13: stat(13, 17, '0.08'),
  14: master(14, 1, 1),
  15: master(15, 1, 2),
  16: master(16, 2, 1),
  17: master(17, 2, 2),
  18: master(18, 3, 1),
  19: master(19, 3, 2),
  20: sage(20, 4, 1),
  21: sage(21, 4, 2),
  22: sage(22, 5, 1),
  23: sage(23, 5, 2),
  24: sage(24, 6, 1),
  25: sage(25, 6, 2),
  26: sage(26, 7, 1),
  27: sage(27, 7, 2),
  28: sage(28, 8, 1),
  29: sage(29, 8, 2),
};
