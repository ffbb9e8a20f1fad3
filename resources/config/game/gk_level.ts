import type { LevelColumns, LevelFeature } from '../../../src/tables/gk_level_info';
import { fraction } from '../curve';
import { levelFactor } from '../curves/demons';
import { qualityFound, tierFound } from '../curves/drops';
import { isFinale, lastLevel, stopOf } from '../journey';
import { rows } from '../rows';

/** Levels that open something: its name, and its icon as the rules of `lock_t` show it (101: the folder Texture/Main). */
const opens: Record<number, Pick<LevelFeature, 'Lock_cs' | 'Lock_icon'>> = {
  2: { Lock_cs: 'lock_t_4', Lock_icon: 'function_1' },
  3: { Lock_cs: 'lock_t_5', Lock_icon: 'function_2' },
  8: { Lock_cs: 'lock_t_8', Lock_icon: 'function_3' },
  12: { Lock_cs: 'lock_t_12', Lock_icon: 'function_4' },
  15: { Lock_cs: 'lock_t_22', Lock_icon: 'function_11' },
  19: { Lock_cs: 'lock_t_20', Lock_icon: 'function_9' },
};

/** Levels at which a partner joins. */
const joins: Record<number, string> = { 30: 'skin_6', 62: 'skin_3' };

function feature(level: number): LevelFeature {
  if (opens[level]) return { ...opens[level], Lock_js: 'gk_level_opens', Lock_ys: '#F57AC0', Lock: 101 };
  if (joins[level]) {
    return { Lock_cs: joins[level], Lock_js: 'gk_level_joins', Lock_ys: '#F57AC0', Lock: 101, Lock_icon: 'function_9' };
  }
  // All others name the equipment that they drop; where a new tier begins, they say so.
  const { Phase, LV } = tierFound(level);
  const before = level > 1 && tierFound(level - 1);
  const isNew = before && (before.Phase !== Phase || before.LV !== LV);
  const quality = Math.max(1, Math.round(qualityFound(level)));
  return {
    Lock_cs: `gk_level_drop_${Phase}_${LV}_${quality}`,
    Lock_js: isNew ? 'gk_level_xh_4' : '',
    Lock_ys: '#FDDDEF',
    Lock: 0,
    Lock_icon: '',
  };
}

/** A token and diamonds for the first victory: for weapons and for spells in turn. The first level adds stamina. */
const gift = (level: number) =>
  level === 1
    ? { Giftprop: [10, 2, 12], GiftType: [12, 0, 0], GiftCount: [2, 50, 15] }
    : { Giftprop: [10, 2], GiftType: [level % 2 === 0 ? 13 : 12, 0], GiftCount: [2, 50] };

export default rows(lastLevel, (level): LevelColumns => {
  const { place, region, boss } = stopOf(level);
  const attack = fraction(levelFactor.attack(level));
  const hitPoints = fraction(levelFactor.hitPoints(level));
  const defence = fraction(levelFactor.defence(level));
  return {
    Name: `gk_level_${level}`,
    Circulation: isFinale(level) ? 1 : 0,
    ...feature(level),
    EXP: 5,
    Map_ID: place,
    Map_zjm: `MainBg_${region}`,
    Map_n: `gk_level_map_${place}`,
    Map_d: `animation_${region}`,
    Boss: boss,
    NPC_lv: level,
    Boss_hp: level <= 45 ? 10 : 20,
    Attack1: attack,
    HP1: hitPoints,
    DEF1: defence,
    Attack2: attack,
    HP2: fraction(hitPoints * levelFactor.elite),
    DEF2: defence,
    Attack3: attack,
    HP3: hitPoints,
    DEF3: defence,
    Attack_xr: 0.05,
    HP_xr: 0.1,
    Attack_xr_m: 0.15,
    HP_xr_m: 0.3,
    ...gift(level),
  };
});
