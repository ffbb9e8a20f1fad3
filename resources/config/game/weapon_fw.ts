import { fraction } from '#config/curve';
import { rows } from '#config/rows';
import type { WeaponTraitColumns } from '#tables/weapon_fw_info';
import weapons from './weapon';

/** What wakes at a quality: a trait that acts in battle, or more of a stat (as `WeaponSkillType`, as a percentage). */
type Step = 'battle' | { stat: 'attack' | 'kind' | 'element' | 'spells'; percent: number };

/** Every weapon wakes step by step, from quality 2 to 17. Qualities 8 to 17 are the stars. */
const steps: Step[] = [
  { stat: 'kind', percent: 5 },
  'battle',
  { stat: 'element', percent: 8 },
  'battle',
  { stat: 'attack', percent: 10 },
  'battle',
  { stat: 'kind', percent: 8 },
  { stat: 'element', percent: 8 },
  { stat: 'attack', percent: 10 },
  { stat: 'spells', percent: 10 },
  { stat: 'kind', percent: 10 },
  { stat: 'element', percent: 10 },
  { stat: 'attack', percent: 12 },
  { stat: 'spells', percent: 12 },
  { stat: 'element', percent: 12 },
  { stat: 'attack', percent: 15 },
];

/** The traits that act in battle, three for each weapon: their values, and the states (`skill_buff`) that the text names. */
const traits: { values: string[]; states: number[] }[] = [
  { values: ['20%'], states: [16] },
  { values: ['25%'], states: [] },
  { values: ['1', '25%', '12', '4'], states: [] },
  { values: ['20%'], states: [18] },
  { values: ['25%', '', '2'], states: [26] },
  { values: ['1', '15%', '12', '3'], states: [] },
  { values: ['20%'], states: [14] },
  { values: ['10%'], states: [17] },
  { values: ['1', '10%', '12', '3', '20%'], states: [] },
  { values: ['20%'], states: [18] },
  { values: ['4%', '5', '5'], states: [] },
  { values: ['20%', '', '300%'], states: [18] },
  { values: ['20%'], states: [24] },
  { values: ['5%', '5', '5'], states: [] },
  { values: ['50%', '', '', '1'], states: [24, 26] },
  { values: ['20%'], states: [13] },
  { values: ['4%', '5', '5'], states: [] },
  { values: ['100%', '', '', '1'], states: [13, 20] },
  { values: ['20%'], states: [13] },
  { values: ['50%', '', '1'], states: [27] },
  { values: ['30%'], states: [] },
  { values: ['20%'], states: [24] },
  { values: ['50%'], states: [28] },
  { values: ['30%', '40%'], states: [] },
  { values: ['20%'], states: [16] },
  { values: ['50%', '', '1'], states: [25] },
  { values: ['30%', '40%'], states: [] },
  { values: ['20%', '', '1'], states: [13] },
  { values: ['10%', '5', '5'], states: [] },
  { values: ['75%', '50%', '4', '5'], states: [] },
  { values: ['30%', '', '1'], states: [14] },
  { values: ['5%', '5', '4'], states: [] },
  { values: ['4', '', '50%', '150'], states: [17, 14] },
  { values: ['20%', '', '1'], states: [18] },
  { values: ['10%', '5', '5'], states: [] },
  { values: ['75%', '100%', '25%', '30'], states: [] },
  { values: ['5%'], states: [16] },
  { values: ['10%', '5', '5'], states: [] },
  { values: ['50%', '50%', '50%'], states: [16] },
  { values: ['20%', '', '1'], states: [13] },
  { values: ['5%', '5', '5'], states: [] },
  { values: ['50%', '50%', '25%'], states: [20] },
  { values: ['20%', '', '200', '8'], states: [24] },
  { values: ['10%', '', '30%'], states: [] },
  { values: ['50%', '50%', '200%'], states: [] },
  { values: ['5%'], states: [1] },
  { values: ['25%', '240'], states: [] },
  { values: ['50%', '1', '6'], states: [] },
  { values: ['20%', '', '1'], states: [14] },
  { values: ['25%', '', '3%', '15%'], states: [] },
  { values: ['15%'], states: [17, 14] },
  { values: ['20%', '', '1'], states: [18] },
  { values: ['50%'], states: [15] },
  { values: ['50%', '', '150', '1'], states: [18, 15] },
];

/** `WeaponSkillType` of the damage of metal, wood, water, fire and earth. */
const elementDamage = [3, 7, 8, 10, 9];

export default rows(18 * steps.length, (key): WeaponTraitColumns => {
  const id = Math.ceil(key / steps.length);
  const weapon = weapons[id as 1];
  const quality = ((key - 1) % steps.length) + 2;
  const common = { Type_ID: quality, weapon: weapon.Type, weapon_ID: id };
  const step = steps[quality - 2];

  if (step === 'battle') {
    const BattleType = 3 * (id - 1) + (quality - 1) / 2;
    const { values, states } = traits[BattleType - 1];
    return {
      Des: `weapon_fw_${BattleType}`,
      Effect0: values[0],
      Effect1: values[1] ?? '',
      Effect2: values[2] ?? '',
      Effect3: values[3] ?? '',
      Effect4: values[4] ?? '',
      Effect5: states[0] ? `skill_buff_${states[0]}` : '',
      Effect6: states[1] ? `skill_buff_${states[1]}` : '',
      EffectType: 1,
      BattleType,
      ...common,
      DPS: fraction(0.025 * (quality - 1)),
      Buff: states,
    };
  }

  const EffectType = {
    attack: 2,
    kind: weapon.Category === 1 ? 5 : 4,
    element: elementDamage[weapon.Type_sx - 1],
    spells: 6,
  }[step.stat];
  return {
    Des: `weapon_fw_${54 + EffectType}`,
    Effect0: `${step.percent}%`,
    Effect1: '',
    Effect2: '',
    Effect3: '',
    Effect4: '',
    Effect5: '',
    Effect6: '',
    EffectType,
    BattleType: 0,
    ...common,
    DPS: fraction(step.percent / 200),
    Buff: [],
  };
});
