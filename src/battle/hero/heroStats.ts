import { plus, type StatRules, statRules } from '#battle/Strength';
import { AdditionType as A } from '#frame/types/AdditionInfo';

/** What can be laid over the hero's stats. */
export const heroStats: StatRules = {
  ...statRules,
  [A.AttackSpeed]: plus('quickness'),
  [A.Heal]: plus('healthRegenAddition'),
  [A.EnergyChargeEfficiency]: plus('chargeEfficiency'),
  [A.Block]: plus('block'),
  [A.BlockEffect]: plus('blockRate'),
  [A.firearmsIncrease]: plus('firearmsIncrease'),
  [A.CombatIncrease]: plus('combatIncrease'),
  [A.MeleeToughnessReduction]: plus('meleeToughnessPierce'),
  [A.RangedToughnessReduction]: plus('rangedToughnessPierce'),
  [A.FireIncrease]: plus('fireIncrease'),
  [A.TimberIncrease]: plus('timberIncrease'),
  [A.Goldncrease]: plus('goldncrease'),
  [A.SoilIncrease]: plus('soilIncrease'),
  [A.PropIncrease]: plus('propIncrease'),
  [A.Speed]: (stats, sum) => {
    stats.speed = Math.max(0, stats.speed * (1 + sum));
  },
};
