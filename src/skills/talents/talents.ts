import type { HeroRole } from '#battle/hero/HeroRole';
import { RoleGeniusType as T } from '#frame/types/effectKinds';
import type { RoleGeniusSkillEffectValue } from '#frame/types/effectValues';
import { ActivateWeaponTrait } from './ActivateWeaponTrait';
import { AfterJinZhong_IncreaseNextSkillDamage } from './AfterJinZhong_IncreaseNextSkillDamage';
import { AfterTaiji_ReduceSkillCooldown } from './AfterTaiji_ReduceSkillCooldown';
import { CounterAttackOnHit } from './CounterAttackOnHit';
import { DamageImmunityOnThreshold } from './DamageImmunityOnThreshold';
import { DashBehindTarget } from './DashBehindTarget';
import { EnergyRecoveryOnSpiritConsumption } from './EnergyRecoveryOnSpiritConsumption';
import { EvasionAndBlockStacking } from './EvasionAndBlockStacking';
import { ExtendBreakDuration } from './ExtendBreakDuration';
import { GainSpiritOnAttack_DodgeOnMelee } from './GainSpiritOnAttack_DodgeOnMelee';
import { GainSpiritOnHit_ShieldAndKnockback } from './GainSpiritOnHit_ShieldAndKnockback';
import { GeniusSkillBase } from './GeniusSkillBase';
import { JinZhongArray_ModifyCostDamageKnockback } from './JinZhongArray_ModifyCostDamageKnockback';
import { OnRelease_CriticalTrigger } from './OnRelease_CriticalTrigger';
import { OnRelease_TriggerExtraDamage } from './OnRelease_TriggerExtraDamage';
import { SpiritConsumptionDamageBoost } from './SpiritConsumptionDamageBoost';
import { SpiritReducesDamageTaken } from './SpiritReducesDamageTaken';
import { TaijiCostReducedTo } from './TaijiCostReducedTo';

/** A talent that changes how the hero fights, once, and has nothing to do afterwards. */
const changes = (change: (hero: HeroRole, values: RoleGeniusSkillEffectValue) => void) =>
  class extends GeniusSkillBase {
    protected override onInit(): void {
      change(this.role, this.skillData);
    }
  };

/** The talents that act in battle; the others only count for his stats. */
export const talents: Partial<Record<T, new () => GeniusSkillBase>> = {
  [T.ActivateWeaponTrait]: ActivateWeaponTrait,
  [T.OnRelease_TriggerExtraDamage]: OnRelease_TriggerExtraDamage,
  [T.OnRelease_CriticalTrigger]: OnRelease_CriticalTrigger,
  [T.GainSpiritOnAttack_DodgeOnMelee]: GainSpiritOnAttack_DodgeOnMelee,
  [T.GainSpiritOnHit_ShieldAndKnockback]: GainSpiritOnHit_ShieldAndKnockback,
  [T.TaijiCostReducedTo]: TaijiCostReducedTo,
  [T.SpiritGainIncrease]: changes((hero, { effectValue1: share }) => hero.setEnergyChargeEfficiency(share)),
  [T.JinZhongArray_ModifyCostDamageKnockback]: JinZhongArray_ModifyCostDamageKnockback,
  [T.AfterTaiji_ReduceSkillCooldown]: AfterTaiji_ReduceSkillCooldown,
  [T.SpiritStorageIncrease]: changes((hero, { effectValue1: most }) => hero.setMaxEnergy(most)),
  [T.AfterJinZhong_IncreaseNextSkillDamage]: AfterJinZhong_IncreaseNextSkillDamage,
  [T.SpiritRefundOnConsumption]: changes((hero, { effectValue1: chance, effectValue2: spirit }) =>
    hero.setEnergyReturn(spirit, chance),
  ),
  [T.ArtifactKnockbackEffect]: changes((hero, { effectValue1: chance, effectValue2: distance }) =>
    hero.setRangedKnockBackEffect(distance, chance),
  ),
  [T.MeleeExtraSpiritDamage]: changes((hero, { effectValue1: chance, effectValue2: toughness }) =>
    hero.setMeleeToughnessPierceEffect(toughness, chance),
  ),
  [T.InstantKillLowHpEnemies]: changes((hero, { effectValue1: chance, effectValue2: weak }) =>
    hero.setAttackLowHpKillEffect(weak, chance),
  ),
  [T.SpiritConsumptionDamageBoost]: SpiritConsumptionDamageBoost,
  [T.ExtendBreakDuration]: ExtendBreakDuration,
  [T.DamageImmunityOnThreshold]: DamageImmunityOnThreshold,
  [T.SpiritReducesDamageTaken]: SpiritReducesDamageTaken,
  [T.EvasionAndBlockStacking]: EvasionAndBlockStacking,
  [T.CounterAttackOnHit]: CounterAttackOnHit,
  [T.EnergyRecoveryOnSpiritConsumption]: EnergyRecoveryOnSpiritConsumption,
  [T.DashBehindTarget]: DashBehindTarget,
};
