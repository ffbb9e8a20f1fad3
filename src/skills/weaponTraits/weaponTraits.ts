import { happens } from '#battle/happens';
import { BuffType as B } from '#battle/states/BuffType';
import { AdditionType as A } from '#frame/types/AdditionInfo';
import {
  breakAgainst,
  growBehindShield,
  inflictOn,
  isDown,
  isStunned,
  punishBlocked,
  rageAfterBlock,
  strongerAgainst,
  strongerAgainstWeakened,
  strongerWhenWeak,
  suffers,
  turnsItsBack,
} from './blows';
import { burstBurning, danceWithKills, growWithEachKill, growWithKills, shieldWithKills, spreadPoison } from './kills';
import {
  breakHealthy,
  critHealthy,
  freezeAfterHits,
  growWithShots,
  hurryAfterBreak,
  inflict,
  mireBelow,
  nimbleWithShots,
  pierce,
  pinUntouched,
  pushBack,
  shieldWithShots,
  slowFrozen,
} from './shots';
import type { Trait } from './Trait';
import { WeaponBattleSkillType as T } from './WeaponBattleSkillType';

/** Every weapon has three traits; each awakes at a higher quality. */
export const weaponTraits: Record<T, Trait> = {
  // Swords
  [T.k1_AttackBoostAgainstStatusEnemies]: strongerAgainst(isStunned),
  [T.k2_BackstabCritRateIncrease]: strongerAgainst(turnsItsBack, A.Crit),
  [T.k3_KillToIncreasePoisePenetration]: growWithKills(A.MeleeToughnessReduction),
  [T.k4_AttackBoostAgainstStatusEnemies]: strongerAgainst(suffers(B.RolePoison)),
  [T.k5_BackstabStatusInfliction]: inflictOn(turnsItsBack, B.RoleBluntness),
  [T.k6_KillToIncreaseMeleeAttackSpeed]: growWithKills(A.AttackSpeed),
  [T.k7_AttackBoostAgainstStatusEnemies]: strongerAgainst(suffers(B.Slow)),
  [T.k8_BackstabStatusInfliction]: inflictOn(turnsItsBack, B.Freeze),
  [T.k9_KillToIncreaseMeleeAttackSpeed]: danceWithKills,

  // Spears
  [T.k10_AttackBoostAgainstStatusEnemies]: strongerAgainst(suffers(B.RolePoison)),
  [T.k11_ShieldToIncreaseMeleeAttackSpeed]: growBehindShield(A.AttackSpeed),
  [T.k12_AgainstStatusEnemiesToughen]: breakAgainst(suffers(B.RolePoison)),
  [T.k13_AttackBoostAgainstStatusEnemies]: strongerAgainst(suffers(B.Muddy)),
  [T.k14_ShieldToReduceDamage]: growBehindShield(A.Defense),
  [T.k15_AttackSpeedReductionAgainstStatusEnemies]: inflictOn(suffers(B.Muddy), B.RoleBluntness),
  [T.k16_AttackBoostAgainstStatusEnemies]: strongerAgainst(suffers(B.Burning)),
  [T.k17_ShieldToIncreaseDamage]: growBehindShield(A.DmageModified),
  [T.k18_KillToTriggerAreaDamage]: burstBurning,

  // Axes
  [T.k19_AttackBoostAgainstStatusEnemies]: strongerAgainst(suffers(B.Burning)),
  [T.k20_BlockToInflictStatus]: rageAfterBlock,
  [T.k21_AttackBoostAgainstStatusEnemies]: strongerAgainst(isDown),
  [T.k22_AttackBoostAgainstStatusEnemies]: strongerAgainst(suffers(B.Muddy)),
  [T.k23_BlockToInflictStatus]: punishBlocked(B.RoleWeaken),
  [T.k24_LowHpToIncreaseDamage]: strongerWhenWeak,
  [T.k25_AttackBoostAgainstStatusEnemies]: strongerAgainst(suffers(B.RoleDizziness)),
  [T.k26_BlockToInflictStatus]: punishBlocked(B.RoleRendArmor),
  [T.k27_AttackBoostAgainstLowHpEnemies]: strongerAgainstWeakened,

  // Talismans
  [T.k28_AttackToInflictStatus]: inflict(B.Burning),
  [T.k29_AttackToIncreaseMagicAttackSpeed]: growWithShots(A.AttackSpeed),
  [T.k30_AttackBoostAgainstHighHpEnemies]: breakHealthy,
  [T.k31_AttackInflictStatusStacks]: inflict(B.Slow),
  [T.k32_AttackToIncreaseDodge]: nimbleWithShots,
  [T.k33_StackedAttacksToInflictStatusInRange]: freezeAfterHits,
  [T.k34_AttackInflictStatusStacks]: inflict(B.RolePoison),
  [T.k35_AttackToIncreaseMagicAttackSpeed]: growWithShots(A.AttackSpeed),
  [T.k36_AttackBoostAgainstHighHpEnemies]: critHealthy,

  // Bells
  [T.k37_AttackInflictStatus]: inflict(B.RoleDizziness),
  [T.k38_KillToIncreaseCritDamage]: growWithEachKill(A.CritDmage),
  [T.k39_AttackToPierceEnemies]: pierce((enemy, _, chance) => {
    if (happens(chance)) enemy.addBuff(B.RoleDizziness);
  }),
  [T.k40_AttackInflictStatusStacks]: inflict(B.Burning),
  [T.k41_KillToIncreaseAttack]: growWithEachKill(A.Attack),
  [T.k42_AttackPierceEnemiesTriggerEffect]: pierce((enemy, hero, chance) => {
    if (happens(chance)) enemy.addBuff(B.Blast, 0, null, hero.battleProperty.attack);
  }),
  [T.k43_AttackInflictStatusArea]: mireBelow,
  [T.k44_KillToGainHealth]: shieldWithKills,
  [T.k45_AttackPierceEnemiesToughen]: pierce((enemy, hero, factor) =>
    enemy.reduceToughness(hero.battleProperty.rangedToughnessReduction * factor),
  ),

  // Orbs
  [T.k46_AttackInflictStatus]: inflict(B.Dizziness),
  [T.k47_AttackKnockback]: pushBack,
  [T.k48_AttackOnPoiseBreak]: hurryAfterBreak,
  [T.k49_AttackInflictStatusStacks]: inflict(B.Slow),
  [T.k50_AttackGainHealthFromStatus]: shieldWithShots,
  [T.k51_AttackStatusEffect]: slowFrozen,
  [T.k52_AttackInflictStatusStacks2]: inflict(B.RolePoison),
  [T.k53_FirstAttackInflictStatus]: pinUntouched,
  [T.k54_KillToInflictStatusInRange]: spreadPoison,
};
