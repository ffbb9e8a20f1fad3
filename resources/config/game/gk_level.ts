import { fraction } from '#config/curve';
import { levelFactor } from '#config/curves/demons';
import { qualityFound, tierFound } from '#config/curves/drops';
import { firstRepeated, lastLevel, stopOf } from '#config/journey';
import { rows } from '#config/rows';
import { GameItemType as Item } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import type { LevelColumns, LevelFeature } from '#tables/gk_level_info';

type Event = Pick<LevelFeature, 'Lock_cs' | 'Lock_js' | 'Lock_icon'>;
const opens = (name: string, icon: string): Event => ({ Lock_cs: name, Lock_js: 'gk_level_opens', Lock_icon: icon });
const joins = (partner: string): Event => ({ Lock_cs: partner, Lock_js: 'gk_level_joins', Lock_icon: 'function_9' });

/** Levels that open something, under the name and with the icon that `lock_t` gives it, and levels where a partner joins. */
const events: Record<number, Event> = {
  2: opens('lock_t_4', 'function_1'),
  3: opens('lock_t_5', 'function_2'),
  8: opens('lock_t_8', 'function_3'),
  12: opens('lock_t_12', 'function_4'),
  15: opens('lock_t_22', 'function_11'),
  19: opens('lock_t_20', 'function_9'),
  30: joins('skin_6'),
  62: joins('skin_3'),
};

function feature(level: number): LevelFeature {
  // 101: the icon lies in Texture/Main.
  if (events[level]) return { ...events[level], Lock_ys: '#F57AC0', Lock: 101 };
  // All others name the equipment that they drop; where a new tier begins, they say so.
  const { Phase, LV } = tierFound(level);
  const before = level > 1 && tierFound(level - 1);
  const isNew = before && (before.Phase !== Phase || before.LV !== LV);
  const quality = Math.max(1, Math.round(qualityFound(level)));
  return {
    Lock_cs: `gk_level_drop_${Phase}_${LV}_${quality}`,
    Lock_js: isNew ? 'gk_level_xh_4' : '',
    Lock_icon: '',
    Lock_ys: '#FDDDEF',
    Lock: 0,
  };
}

/** Tokens and diamonds for the first victory: for weapons and for spells in turn. The first level adds stamina. */
const gift = (level: number) =>
  level === 1
    ? {
        Giftprop: [Item.Prop, Item.Diamond, Item.PhysicalPower],
        GiftType: [PropId.WeaponToken, 0, 0],
        GiftCount: [2, 50, 15],
      }
    : {
        Giftprop: [Item.Prop, Item.Diamond],
        GiftType: [level % 2 === 0 ? PropId.SpellToken : PropId.WeaponToken, 0],
        GiftCount: [2, 50],
      };

export default rows(lastLevel, (level): LevelColumns => {
  const { place, region, boss } = stopOf(level);
  const attack = fraction(levelFactor.attack(level));
  const hitPoints = fraction(levelFactor.hitPoints(level));
  const defence = fraction(levelFactor.defence(level));
  return {
    Name: `gk_level_${level}`,
    Circulation: level >= firstRepeated ? 1 : 0,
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
