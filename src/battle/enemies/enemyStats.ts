import { plus, type StatRules, statRules } from '#battle/Strength';
import { AdditionType as A } from '#frame/types/AdditionInfo';
import { vell } from '#frame/vell';

/** No demon attacks more often than this, in milliseconds, and none is slowed down to less than a tenth. */
const FASTEST = 100;
const SLOWEST = 0.1;

/** What can be laid over a demon's stats. */
export const enemyStats: StatRules = {
  ...statRules,
  [A.MeleeDamageReduction]: plus('meleeDamageReduction'),
  [A.RangedDamageReduction]: plus('rangedDamageReduction'),
  [A.PropDamageReduction]: plus('propDamageReduction'),
  [A.GoldDamageReduction]: plus('goldDamageReduction'),
  [A.TimberDamageReduction]: plus('timberDamageReduction'),
  [A.WaterDamageReduction]: plus('waterDamageReduction'),
  [A.FireDamageReduction]: plus('fireDamageReduction'),
  [A.SoilDamageReduction]: plus('soilDamageReduction'),
  [A.Heal]: (stats, sum) => {
    stats.healthRegenAddition = Math.floor(stats.healthRegenAddition + sum);
  },
  [A.AttackSpeed]: (stats, sum) => {
    vell.log.info(`攻速加成: ${sum}`);
    stats.attackSpeed = Math.max(FASTEST, stats.attackSpeed / Math.max(SLOWEST, 1 + sum));
  },
  // Of several slows only the strongest counts.
  [A.Speed]: (stats, sum, ratios) => {
    const slowest = Math.min(0, ...ratios);
    stats.speed = Math.max(0, stats.speed * (1 + Math.max(sum, slowest)));
  },
};
