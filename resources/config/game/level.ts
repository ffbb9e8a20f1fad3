import { fraction } from '#config/curve';
import { experienceForLevel, levelGain, rebirthDamage, rebirthProgress, rebirthProtection } from '#config/curves/hero';
import { rows } from '#config/rows';
import type { LevelColumns, LevelStat } from '#tables/level_info';
import { gearIcon } from './equip_icon';

/** The tier of equipment that a hero wears after so many rebirths: 10 ends the first life, 19 is the best there is. */
const tierAfter = (rebirths: number) => Math.min(10 + rebirths, 19);

export default rows(60, (level): LevelColumns => {
  // The plain level-up takes the three stats in turn; the growth brings the other two.
  const first = (((level - 1) % 3) + 1) as LevelStat;
  const [second, third] = ([1, 2, 3] as const).filter(stat => stat !== first);
  const before = tierAfter(level - 1);
  const after = tierAfter(level);
  return {
    EXP: Math.round(experienceForLevel(level)),
    Type1: first,
    Type2: second,
    Type3: third,
    Type1_n: levelGain.first[first - 1],
    Type2_n: levelGain.first[second - 1],
    Type3_n: levelGain.first[third - 1],
    Type1_z: levelGain.perRebirth[first - 1],
    Type2_z: levelGain.perRebirth[second - 1],
    Type3_z: levelGain.perRebirth[third - 1],
    AD: level % 10 === 0 ? 2 : 1,
    AD_n: 1,
    Rotate_n: level,
    Rotate_z: fraction(rebirthDamage(level)),
    Rotate_j: fraction(rebirthProtection(level)),
    Rotate_lv: 60,
    Rotate_cz: rebirthProgress[level - 1] ?? 1,
    Rotate_dj: 1,
    Equip_1_n: `level_${before}`,
    Equip_2_n: `level_${after}`,
    Equip_1_i: gearIcon(before, 1),
    Equip_2_i: gearIcon(after, 1),
  };
});
