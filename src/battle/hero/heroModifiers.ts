import { type AdditionInfo, AdditionType } from '../../frame/types/AdditionInfo';
import { BattleInfo } from '../../frame/types/BattleInfo';
import { vell } from '../../frame/vell';

const A = AdditionType;

/** Stats that grow by a share and stay whole. */
const WHOLE: Partial<Record<AdditionType, keyof BattleInfo>> = {
  [A.Attack]: 'attack',
  [A.Hp]: 'hp',
  [A.Defense]: 'defense',
};

/** Stats that are fractions already: the modifier is added. */
const ADDED: Partial<Record<AdditionType, keyof BattleInfo>> = {
  [A.Crit]: 'crit',
  [A.CritDmage]: 'critDamage',
  [A.Eva]: 'eva',
  [A.DmageModified]: 'damageModified',
  [A.AttackSpeed]: 'quickness',
  [A.HealingReduction]: 'healingReduction',
  [A.Heal]: 'healthRegenAddition',
  [A.EnergyChargeEfficiency]: 'chargeEfficiency',
  [A.Block]: 'block',
  [A.BlockEffect]: 'blockRate',
  [A.firearmsIncrease]: 'firearmsIncrease',
  [A.CombatIncrease]: 'combatIncrease',
  [A.MeleeToughnessReduction]: 'meleeToughnessPierce',
  [A.RangedToughnessReduction]: 'rangedToughnessPierce',
  [A.FireIncrease]: 'fireIncrease',
  [A.TimberIncrease]: 'timberIncrease',
  [A.Goldncrease]: 'goldncrease',
  [A.SoilIncrease]: 'soilIncrease',
  [A.PropIncrease]: 'propIncrease',
};

export type Modifiers = Map<AdditionType, AdditionInfo[]>;

/** The hero's stats with everything that is laid over them; modifiers of one kind add up. */
export function modified(base: BattleInfo, modifiers: Modifiers): BattleInfo {
  const stats = Object.assign(new BattleInfo(), base);
  for (const [type, list] of modifiers) {
    const sum = list.reduce((sum, { ratio }) => sum + ratio, 0);
    const whole = WHOLE[type];
    const added = ADDED[type];
    if (whole) stats[whole] = Math.floor(base[whole] * (1 + sum));
    else if (added) stats[added] = base[added] + sum;
    else if (type === A.Range) stats.range = base.range * (1 + sum);
    else if (type === A.Speed) stats.speed = Math.max(0, base.speed * (1 + sum));
    else vell.log.warn(`未知的加成类型: ${type}`);
  }
  return stats;
}
