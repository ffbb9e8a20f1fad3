import type { BattleRole } from '#battle/BattleRole';
import type { DamageValue } from '#battle/DamageValue';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { Hooks, Slot } from '#battle/Hooks';
import { happens } from '#battle/happens';
import type { BulletHit } from '#battle/shots/Bullet';
import { Warrior } from '#battle/Warrior';

/**
 * What abilities change about the hero without his knowing them: they hang actions on the moments of his fight and set numbers
 * that his attacks and defences read. Every battle has a hero of its own, so all of it ends with the battle.
 */
export abstract class HeroHooks extends Warrior {
  /** Moments at which whoever hung an action on them is heard, in turn. */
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
  /** Moments that one action at a time can hang on. */
  protected readonly slots = {
    swingBegins: new Slot(),
    attackBegun: new Slot(),
    attackOver: new Slot(),
    weaponDrawn: new Slot<[isFar: boolean]>(),
    hit: new Slot<[DamageValue]>(),
    evaded: new Slot(),
    taiChiStepOver: new Slot(),
    shield: new Slot<[shield: number, maxHp: number]>(),
  };

  // ---- his attacks -------------------------------------------------------------------------------------------------

  /** Each melee hit, before its damage: what is changed here counts for this very hit. */
  readonly setMeleeDamageFrontCallback = this.hooks.beforeMeleeHit.add;
  readonly removeMeleeDamageFrontCallback = this.hooks.beforeMeleeHit.remove;
  /** Each melee hit, after its damage. */
  readonly setMeleeDamageCallback = this.hooks.meleeHit.add;
  readonly removeMeleeDamageCallback = this.hooks.meleeHit.remove;

  protected triggerMeleeDamageFrontCallbacks(enemy: EnemyRole): void {
    this.hooks.beforeMeleeHit.run(enemy);
  }
  protected triggerMeleeDamageCallbacks(enemy: EnemyRole): void {
    this.hooks.meleeHit.run(enemy);
  }

  /** A ranged attack begins; no charge attack. */
  readonly setRangedAttackBeforeCallback = this.hooks.rangedAttackBegins.add;
  /** The same, right before he moves. */
  readonly setRangedAttackCallback = this.hooks.rangedAttack.add;

  /** Before each hit of every shot of his. */
  readonly setBulletBeforeCallback = this.hooks.beforeBulletHit.add;
  /** After each hit of a shot that has no action of its own. */
  readonly setBulletCallback = this.hooks.bulletHit.add;
  /** For shots with an action of their own that want the others to act, too. */
  triggerRangedAttackCallbacks(...hit: Parameters<BulletHit>): void {
    this.hooks.bulletHit.run(...hit);
  }

  readonly setChargeAttackCallback = this.hooks.chargeEnd.add;
  /** A spell has been cast. */
  readonly setUseTaoismCallback = this.hooks.spellCast.add;

  /** A melee swing, before it is known whether it is a heavy one. */
  readonly setAttackBeforeCallback = this.slots.swingBegins.set;
  /** A normal attack has begun, with either weapon. */
  readonly setAttackCallback = this.slots.attackBegun.set;
  /** A normal attack is over, and he stands again. */
  readonly setMeleeAttackEndCallback = this.slots.attackOver.set;
  readonly addSwitchWeaponCallback = this.slots.weaponDrawn.set;

  protected heavyStrikeProb = 0;
  protected heavyStrikeMultiplier = 1;
  protected heavyHit: ((enemy: EnemyRole) => void) | null = null;
  /** A chance for heavy swings of more damage; `action` after each of their hits. */
  setCriticalHitEffect(chance: number, multiplier: number, action: typeof this.heavyHit = null): void {
    this.heavyStrikeProb = chance;
    this.heavyStrikeMultiplier = multiplier;
    this.heavyHit = action;
  }

  // ---- hits that he takes ------------------------------------------------------------------------------------------

  /** Each hit that is not evaded, with what defence leaves of it. Whoever answers true takes it away from him. */
  readonly setHitCallback = this.hooks.hit.add;
  readonly removeHitCallback = this.hooks.hit.remove;
  /** Each hit that got through to him or his shield. */
  readonly setHitDamageCallback = this.hooks.hurt.add;
  readonly removeHitDamageCallback = this.hooks.hurt.remove;
  readonly setDodgeCallback = this.hooks.evaded.add;
  readonly removeDodgeCallback = this.hooks.evaded.remove;
  readonly setBlockCallback = this.hooks.blocked.add;
  readonly removeBlockCallback = this.hooks.blocked.remove;
  /** Each healing. Whoever answers true takes it away from him. */
  readonly setHealCallback = this.hooks.healed.add;
  readonly setHpChangeCallback = this.hooks.hp.add;

  /** Each hit that nobody took away, before he blocks. */
  readonly setWaterHitCallback = this.slots.hit.set;
  readonly removeWaterHitCallback = this.slots.hit.free;
  /** Each evaded hit. */
  readonly setFrostbiteCallback = this.slots.evaded.set;
  /** The dodge that `setNextDodge` prepared is over. */
  readonly setTaiChiStepCallback = this.slots.taiChiStepOver.set;
  readonly setShieldChangeCallback = this.slots.shield.set;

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

  readonly setEnergyConsumeCallback = this.hooks.spiritSpent.add;
  /** After each gain and each spending. */
  readonly setEnergyChangeCallback = this.hooks.spirit.add;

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
    this.slots.swingBegins.set(null);
  }
}
