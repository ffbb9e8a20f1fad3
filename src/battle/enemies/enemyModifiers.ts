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
  [A.HealingReduction]: 'healingReduction',
  [A.MeleeDamageReduction]: 'meleeDamageReduction',
  [A.RangedDamageReduction]: 'rangedDamageReduction',
  [A.PropDamageReduction]: 'propDamageReduction',
  [A.GoldDamageReduction]: 'goldDamageReduction',
  [A.TimberDamageReduction]: 'timberDamageReduction',
  [A.WaterDamageReduction]: 'waterDamageReduction',
  [A.FireDamageReduction]: 'fireDamageReduction',
  [A.SoilDamageReduction]: 'soilDamageReduction',
};

/** No demon attacks more often than this, in milliseconds, and none is slowed down to less than a tenth. */
const FASTEST = 100;
const SLOWEST = 0.1;

/** A demon's stats with everything that is laid over them. Modifiers of one kind add up, but slows only to the strongest of them. */
export function modified(base: BattleInfo, modifiers: ReadonlyMap<AdditionType, readonly AdditionInfo[]>): BattleInfo {
  const stats = Object.assign(new BattleInfo(), base);
  for (const [type, list] of modifiers) {
    const sum = list.reduce((sum, { ratio }) => sum + ratio, 0);
    const whole = WHOLE[type];
    const added = ADDED[type];
    if (whole) stats[whole] = Math.floor(base[whole] * (1 + sum));
    else if (added) stats[added] = base[added] + sum;
    else if (type === A.Range) stats.range = base.range * (1 + sum);
    else if (type === A.Heal) stats.healthRegenAddition = Math.floor(base.healthRegenAddition + sum);
    else if (type === A.AttackSpeed)
      stats.attackSpeed = Math.max(FASTEST, base.attackSpeed / Math.max(SLOWEST, 1 + sum));
    else if (type === A.Speed) {
      const strongest = Math.min(0, ...list.map(({ ratio }) => ratio));
      stats.speed = Math.max(0, base.speed * (1 + Math.max(sum, strongest)));
    } else vell.log.warn(`未知的加成类型: ${type}`);
  }
  return stats;
}
