/*
 * Builds the 26 tower buffs in three groups: boss skills, strengths and weaknesses. Three small
 * helpers fix the type of their group and pass the values on to `row`, which spreads them over
 * five text parameters and derives texts, frame and icon.
 */
import type { TowerBuffColumns } from '#tables/tower_buff_info';

/** The frame tells the kinds apart. */
const frames = { 1: 6, 2: 4, 3: 2 };

function row(key: number, Type: 1 | 2 | 3, EffectType: number, values: string[], BOSS = ''): TowerBuffColumns {
  // Values fill the parameters by position, so an empty string holds a place: buff 7 has '1', ''
  // and '10', which puts 10 in `Param3`. Left-out values at the end become empty, but the first
  // has no fallback and must be given.
  return {
    Name: `tower_buff_${key}`,
    Type,
    EffectType,
    BOSS,
    Des: `tower_buff_${26 + key}`,
    Param1: values[0],
    Param2: values[1] ?? '',
    Param3: values[2] ?? '',
    Param4: values[3] ?? '',
    Param5: values[4] ?? '',
    Type_dk: frames[Type],
    Buff_icon: `tower_buff_${key}`,
  };
}

/** The skill of a Monster King, told with the numbers of his row in `monster_skill`. */
const skill = (key: number, boss: string, ...values: string[]) => row(key, 1, 0, values, boss);
const strength = (key: number, EffectType: number, ...values: string[]) => row(key, 2, EffectType, values);
const weakness = (key: number, EffectType: number, ...values: string[]) => row(key, 3, EffectType, values);

/**
 * The first argument repeats the key because texts and icons are built from it. Names use texts 1
 * to 26, so a 27th buff would collide with the first description.
 */
export default {
  1: skill(1, 'b1', '1.5', '0.4', '3', '2', 'skill_buff_11'),
  2: skill(2, 'b2', '1.8', '', '', '', 'skill_buff_7'),
  3: skill(3, 'b3', '', '', '2', '3', 'monster_ty_j10'),
  4: skill(4, 'b4', '1.2', '', '3', '', 'skill_buff_5'),
  5: skill(5, 'b5', '0.8', '0.35', '', '', 'skill_buff_1'),
  6: skill(6, 'b6', '2.4', '', '6', '', 'skill_buff_12'),

  7: strength(7, 1, '1', '', '10'),
  8: strength(8, 2, '1'),
  9: strength(9, 3, '1.5'),
  10: strength(10, 4, '1'),
  11: strength(11, 5, '1'),
  12: strength(12, 6, '0.5'),
  13: strength(13, 7, '0.5'),
  14: strength(14, 8, '0.5'),
  15: strength(15, 9, '0.25', '', '1', '3'),
  16: strength(16, 10, '0.3', '1'),
  17: strength(17, 11, '0.15', '', '3'),
  18: strength(18, 12, '1', '', '1'),

  19: weakness(19, 13, '0.5'),
  20: weakness(20, 14, '0.5'),
  21: weakness(21, 15, '0.5'),
  22: weakness(22, 16, '0.5'),
  23: weakness(23, 17, '0.5'),
  24: weakness(24, 18, '0.25'),
  25: weakness(25, 19, '0.25'),
  26: weakness(26, 20, '0.25'),
};
