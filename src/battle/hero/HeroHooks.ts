import type { BattleRole } from '#battle/BattleRole';
import type { DamageValue } from '#battle/DamageValue';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { Hooks } from '#battle/Hooks';
import { happens } from '#battle/happens';
import type { BulletHit } from '#battle/shots/Bullet';
import { Warrior } from '#battle/Warrior';

type Told<Args extends unknown[] = []> = ((...args: Args) => void) | null;

/**
 * What abilities change about the hero without his knowing them: they hang actions on the moments of his fight and set numbers
 * that his attacks and defences read. Every battle has a hero of its own, so all of it ends with the battle.
 */
export abstract class HeroHooks extends Warrior {
  protected readonly hooks = {
    beforeMeleeHit: new Hooks<[EnemyRole]>(),
    meleeHit: new Hooks<[EnemyRole]>(),
    rangedAttackBegins: new Hooks(),
    rangedAttack: new Hooks(),
    beforeBulletHit: new Hooks<Parameters<BulletHit>>(),
    bulletHit: new Hooks<Parameters<BulletHit>>(),
    chargeEnd: new Hooks(),
    hit: new Hooks<[damage: number], boolean>(),
    hurt: new Hooks<[damage: number, source: BattleRole]>(),
    healed: new Hooks<[amount: number], boolean>(),
    evaded: new Hooks(),
    blocked: new Hooks<[DamageValue]>(),
    hp: new Hooks<[hp: number, maxHp: number]>(),
    spiritSpent: new Hooks<[amount: number]>(),
    spirit: new Hooks<[spirit: number, max: number]>(),
    spellCast: new Hooks(),
  };

  // ---- his attacks -------------------------------------------------------------------------------------------------

  /** Each melee hit, before its damage: what is changed here counts for this very hit. */
  setMeleeDamageFrontCallback(action: (enemy: EnemyRole) => void): void {
    this.hooks.beforeMeleeHit.add(action);
  }
  removeMeleeDamageFrontCallback(action: (enemy: EnemyRole) => void): void {
    this.hooks.beforeMeleeHit.remove(action);
  }

  /** Each melee hit, after its damage. */
  setMeleeDamageCallback(action: (enemy: EnemyRole) => void): void {
    this.hooks.meleeHit.add(action);
  }
  removeMeleeDamageCallback(action: (enemy: EnemyRole) => void): void {
    this.hooks.meleeHit.remove(action);
  }

  /** A ranged attack begins; no charge attack. */
  setRangedAttackBeforeCallback(action: () => void): void {
    this.hooks.rangedAttackBegins.add(action);
  }
  /** The same, right before he moves. */
  setRangedAttackCallback(action: () => void): void {
    this.hooks.rangedAttack.add(action);
  }

  /** Before each hit of every shot of his. */
  setBulletBeforeCallback(action: BulletHit): void {
    this.hooks.beforeBulletHit.add(action);
  }
  /** After each hit of a shot that has no action of its own. */
  setBulletCallback(action: BulletHit): void {
    this.hooks.bulletHit.add(action);
  }
  /** For shots with an action of their own that want the others to act, too. */
  triggerRangedAttackCallbacks(...hit: Parameters<BulletHit>): void {
    this.hooks.bulletHit.run(...hit);
  }

  setChargeAttackCallback(action: () => void): void {
    this.hooks.chargeEnd.add(action);
  }

  /** A spell has been cast. */
  setUseTaoismCallback(action: () => void): void {
    this.hooks.spellCast.add(action);
  }

  protected attackBefore: Told = null;
  protected attackBegun: Told = null;
  protected attackOver: Told = null;
  protected weaponDrawn: Told<[isFar: boolean]> = null;
  protected heavyHit: Told<[EnemyRole]> = null;
  protected heavyStrikeProb = 0;
  protected heavyStrikeMultiplier = 1;

  /** A melee swing, before it is known whether it is a heavy one. One action only, as all that follow here. */
  setAttackBeforeCallback(action: Told): void {
    this.attackBefore = action;
  }
  /** A normal attack has begun, with either weapon. */
  setAttackCallback(action: Told): void {
    this.attackBegun = action;
  }
  /** A normal attack is over, and he stands again. */
  setMeleeAttackEndCallback(action: Told): void {
    this.attackOver = action;
  }
  addSwitchWeaponCallback(action: Told<[isFar: boolean]>): void {
    this.weaponDrawn = action;
  }
  /** A chance for heavy swings of more damage; `action` after each of their hits. */
  setCriticalHitEffect(chance: number, multiplier: number, action: Told<[EnemyRole]> = null): void {
    this.heavyStrikeProb = chance;
    this.heavyStrikeMultiplier = multiplier;
    this.heavyHit = action;
  }

  // ---- hits that he takes ------------------------------------------------------------------------------------------

  /** Each hit that is not evaded, with what defence leaves of it. Whoever answers true takes it away from him. */
  setHitCallback(action: (damage: number) => boolean): void {
    this.hooks.hit.add(action);
  }
  removeHitCallback(action: (damage: number) => boolean): void {
    this.hooks.hit.remove(action);
  }

  /** Each hit that got through to him or his shield. */
  setHitDamageCallback(action: (damage: number, source: BattleRole) => void): void {
    this.hooks.hurt.add(action);
  }
  removeHitDamageCallback(action: (damage: number, source: BattleRole) => void): void {
    this.hooks.hurt.remove(action);
  }

  /** Each healing. Whoever answers true takes it away from him. */
  setHealCallback(action: (amount: number) => boolean): void {
    this.hooks.healed.add(action);
  }

  setDodgeCallback(action: () => void): void {
    this.hooks.evaded.add(action);
  }
  removeDodgeCallback(action: () => void): void {
    this.hooks.evaded.remove(action);
  }

  setBlockCallback(action: (value: DamageValue) => void): void {
    this.hooks.blocked.add(action);
  }
  removeBlockCallback(action: (value: DamageValue) => void): void {
    this.hooks.blocked.remove(action);
  }

  setHpChangeCallback(action: (hp: number, maxHp: number) => void): void {
    this.hooks.hp.add(action);
  }

  protected shieldChanged: Told<[shield: number, maxHp: number]> = null;
  protected taiChiStepOver: Told = null;
  protected waterHit: Told<[DamageValue]> = null;
  protected frostbite: Told = null;

  setShieldChangeCallback(action: Told<[shield: number, maxHp: number]>): void {
    this.shieldChanged = action;
  }
  /** The dodge that `setNextDodge` prepared is over. */
  setTaiChiStepCallback(action: Told): void {
    this.taiChiStepOver = action;
  }
  /** Each hit that nobody took away, before he blocks. */
  setWaterHitCallback(action: Told<[DamageValue]>): void {
    this.waterHit = action;
  }
  /** Only whoever holds the place gives it up. */
  removeWaterHitCallback(action: Told<[DamageValue]>): void {
    if (this.waterHit === action) this.waterHit = null;
  }
  /** Each evaded hit. */
  setFrostbiteCallback(action: Told): void {
    this.frostbite = action;
  }

  // ---- numbers that his attacks and defences read ------------------------------------------------------------------

  isNextAttackCharge = false;
  chargeAttackMultiplier = 1.5;
  chargeAttackToughnessPierce = 0;
  attackLowHpKillPercent = 0;
  attackLowHpKillProb = 0;
  dodgeDistance = 300;
  protected isNextDodge = false;
  /** Seconds until he may attack again. */
  protected attackCooldown = 0;
  protected rangedKnockBackDistance = 0;
  protected rangedKnockBackProb = 0;
  protected meleeToughnessPierceEffect = 0;
  protected meleeToughnessPierceProb = 0;
  protected nextBullet = { penetrations: 0, loss: 0, least: 0 };

  /** The next attack with a weapon that can becomes a charge attack. */
  setNextAttackCharge(multiplier: number, toughness: number): void {
    this.isNextAttackCharge = true;
    this.chargeAttackMultiplier = multiplier;
    this.chargeAttackToughnessPierce = toughness;
  }
  /** He steps out of the way of the next hit. */
  setNextDodge(): void {
    this.isNextDodge = true;
  }
  setDodgeDistance(distance: number): void {
    this.dodgeDistance = distance;
  }
  setRangedKnockBackEffect(distance: number, chance: number): void {
    this.rangedKnockBackDistance = distance;
    this.rangedKnockBackProb = chance;
  }
  /** A chance for swings that do this much to toughness. */
  setMeleeToughnessPierceEffect(toughness: number, chance: number): void {
    this.meleeToughnessPierceEffect = toughness;
    this.meleeToughnessPierceProb = chance;
  }
  /** His shots may finish off demons, but no bosses, with less than this share of their hit points. */
  setAttackLowHpKillEffect(share: number, chance: number): void {
    this.attackLowHpKillPercent = share;
    this.attackLowHpKillProb = chance;
  }
  /** For the next shot only: it passes through more targets, and each takes `loss` off its damage, down to `least`. */
  setBulletPierceEffect(penetrations: number, loss: number, least: number): void {
    this.nextBullet = { penetrations, loss, least };
  }
  /** He may attack again at once. */
  modifyAttackCD(): void {
    this.attackCooldown = 0;
  }

  // ---- spirit: gathered in the fight, spent by talents -------------------------------------------------------------

  currentEnergy = 0;
  maxEnergy = 50;
  protected attackGainEnergy = 0;
  protected hitGainEnergy = 0;
  private spiritGainRate = 0;
  private energyReturn = { amount: 0, chance: 0 };

  setAttackGainEnergy(amount: number): void {
    this.attackGainEnergy = amount;
  }
  setHitGainEnergy(amount: number): void {
    this.hitGainEnergy = amount;
  }
  /** What he gains grows by this share. */
  setEnergyChargeEfficiency(share: number): void {
    this.spiritGainRate = share;
  }
  setMaxEnergy(max: number): void {
    this.maxEnergy = max;
  }
  /** A chance to get something back whenever he spends. */
  setEnergyReturn(amount: number, chance: number): void {
    this.energyReturn = { amount, chance };
  }

  setEnergyConsumeCallback(action: (amount: number) => void): void {
    this.hooks.spiritSpent.add(action);
  }
  /** After each gain and each spending. */
  setEnergyChangeCallback(action: (spirit: number, max: number) => void): void {
    this.hooks.spirit.add(action);
  }

  addEnergy(amount: number, isScaled = true): void {
    const gain = isScaled ? Math.round(amount * (1 + this.spiritGainRate)) : amount;
    this.currentEnergy = Math.min(this.currentEnergy + gain, this.maxEnergy);
    this.hooks.spirit.run(this.currentEnergy, this.maxEnergy);
  }

  /** Answers false, and takes nothing, when there is not enough. */
  useEnergy(amount: number): boolean {
    if (this.currentEnergy < amount) return false;
    this.currentEnergy -= amount;
    const { amount: refund, chance } = this.energyReturn;
    if (happens(chance)) this.addEnergy(refund, false);
    this.hooks.spiritSpent.run(amount);
    this.hooks.spirit.run(this.currentEnergy, this.maxEnergy);
    return true;
  }

  /** His fight is over: nothing hangs on it any more, but for shots in the air and spirit. */
  protected forgetHooks(): void {
    const { beforeBulletHit, spiritSpent, spirit, ...ended } = this.hooks;
    for (const hooks of Object.values(ended)) hooks.clear();
    this.attackBefore = null;
  }
}
