import { RoleGeniusType as T } from '../../frame/types/effectKinds';
import { ActivateWeaponTrait } from './ActivateWeaponTrait';
import { AfterJinZhong_IncreaseNextSkillDamage } from './AfterJinZhong_IncreaseNextSkillDamage';
import { AfterTaiji_ReduceSkillCooldown } from './AfterTaiji_ReduceSkillCooldown';
import { ArtifactKnockbackEffect } from './ArtifactKnockbackEffect';
import { CounterAttackOnHit } from './CounterAttackOnHit';
import { DamageImmunityOnThreshold } from './DamageImmunityOnThreshold';
import { DashBehindTarget } from './DashBehindTarget';
import { EnergyRecoveryOnSpiritConsumption } from './EnergyRecoveryOnSpiritConsumption';
import { EvasionAndBlockStacking } from './EvasionAndBlockStacking';
import { ExtendBreakDuration } from './ExtendBreakDuration';
import { GainSpiritOnAttack_DodgeOnMelee } from './GainSpiritOnAttack_DodgeOnMelee';
import { GainSpiritOnHit_ShieldAndKnockback } from './GainSpiritOnHit_ShieldAndKnockback';
import type { GeniusSkillBase } from './GeniusSkillBase';
import { InstantKillLowHpEnemies } from './InstantKillLowHpEnemies';
import { JinZhongArray_ModifyCostDamageKnockback } from './JinZhongArray_ModifyCostDamageKnockback';
import { MeleeExtraSpiritDamage } from './MeleeExtraSpiritDamage';
import { OnRelease_CriticalTrigger } from './OnRelease_CriticalTrigger';
import { OnRelease_TriggerExtraDamage } from './OnRelease_TriggerExtraDamage';
import { SpiritConsumptionDamageBoost } from './SpiritConsumptionDamageBoost';
import { SpiritGainIncrease } from './SpiritGainIncrease';
import { SpiritReducesDamageTaken } from './SpiritReducesDamageTaken';
import { SpiritRefundOnConsumption } from './SpiritRefundOnConsumption';
import { SpiritStorageIncrease } from './SpiritStorageIncrease';
import { TaijiCostReducedTo } from './TaijiCostReducedTo';

/** The talents that act in battle; the others only change his stats. */
export const talents: Partial<Record<T, new () => GeniusSkillBase>> = {
  [T.ActivateWeaponTrait]: ActivateWeaponTrait,
  [T.OnRelease_TriggerExtraDamage]: OnRelease_TriggerExtraDamage,
  [T.OnRelease_CriticalTrigger]: OnRelease_CriticalTrigger,
  [T.GainSpiritOnAttack_DodgeOnMelee]: GainSpiritOnAttack_DodgeOnMelee,
  [T.GainSpiritOnHit_ShieldAndKnockback]: GainSpiritOnHit_ShieldAndKnockback,
  [T.TaijiCostReducedTo]: TaijiCostReducedTo,
  [T.SpiritGainIncrease]: SpiritGainIncrease,
  [T.JinZhongArray_ModifyCostDamageKnockback]: JinZhongArray_ModifyCostDamageKnockback,
  [T.AfterTaiji_ReduceSkillCooldown]: AfterTaiji_ReduceSkillCooldown,
  [T.SpiritStorageIncrease]: SpiritStorageIncrease,
  [T.AfterJinZhong_IncreaseNextSkillDamage]: AfterJinZhong_IncreaseNextSkillDamage,
  [T.SpiritRefundOnConsumption]: SpiritRefundOnConsumption,
  [T.ArtifactKnockbackEffect]: ArtifactKnockbackEffect,
  [T.MeleeExtraSpiritDamage]: MeleeExtraSpiritDamage,
  [T.InstantKillLowHpEnemies]: InstantKillLowHpEnemies,
  [T.SpiritConsumptionDamageBoost]: SpiritConsumptionDamageBoost,
  [T.ExtendBreakDuration]: ExtendBreakDuration,
  [T.DamageImmunityOnThreshold]: DamageImmunityOnThreshold,
  [T.SpiritReducesDamageTaken]: SpiritReducesDamageTaken,
  [T.EvasionAndBlockStacking]: EvasionAndBlockStacking,
  [T.CounterAttackOnHit]: CounterAttackOnHit,
  [T.EnergyRecoveryOnSpiritConsumption]: EnergyRecoveryOnSpiritConsumption,
  [T.DashBehindTarget]: DashBehindTarget,
};
