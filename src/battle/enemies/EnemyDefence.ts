import { BattleManager } from '#battle/BattleManager';
import type { BattleRole } from '#battle/BattleRole';
import { battleScreen } from '#battle/BattleScreen';
import { DamageType } from '#battle/DamageType';
import type { DamageValue } from '#battle/DamageValue';
import { feelBlow } from '#battle/feelBlow';
import { happens } from '#battle/happens';
import { showEffect, showEffectOn } from '#battle/showEffect';
import { BuffType } from '#battle/states/BuffType';
import { Pulse } from '#battle/states/Pulse';
import { mastered } from '#battle/states/stateKinds';
import type { Point } from '#engine/Node';
import { ElementType } from '#frame/types/BattleInfo';
import { FlotageType } from '#frame/types/battleKinds';
import { Const } from '#frame/types/Const';
import { TaoistMagicEffectType } from '#frame/types/effectKinds';
import type { BuffParam } from '#frame/types/effectValues';
import { vell } from '#frame/vell';
import type { EnemyHpBar } from './EnemyHpBar';
import { EnemyManager } from './EnemyManager';
import { EnemyMotion } from './EnemyMotion';
import { EnemyStateType, EnemyType } from './enemyKinds';
import { Immunity } from './Immunity';

/** What protects against an element. */
const REDUCTIONS = {
  [ElementType.Gold]: 'goldDamageReduction',
  [ElementType.Timber]: 'timberDamageReduction',
  [ElementType.Water]: 'waterDamageReduction',
  [ElementType.Fire]: 'fireDamageReduction',
  [ElementType.Soil]: 'soilDamageReduction',
} as const;

/** From the ground to where signs over its head hang, if its prefab does not say it. */
const HEAD: Point = { x: 0, y: 150 };

/** How a demon takes hits, loses its balance, suffers and recovers. */
export abstract class EnemyDefence extends EnemyMotion {
  hpItem: EnemyHpBar | null = null;
  /** It goes for whoever is there, at any distance; before, it waits until somebody comes near or hits it. */
  protected isChase = false;
  abstract breakSkill(): void;

  // ---- a hit -------------------------------------------------------------------------------------------------------

  /** Answers the damage of the hit, also what goes beyond its last hit point. */
  override hit(value: DamageValue): number {
    if (this.isDie) return 0;
    if (!this.isChase) this.setOpenChase(true);
    if (this.isInvincible) {
      this.say(0, FlotageType.ImmuneFont, 80);
      return 0;
    }
    const driver = BattleManager.instance;
    const damage = BattleManager.level.atLeast(this.afterDefence(value));
    const before = this.Hp / this.maxHp;
    this.suffer(damage, value.crit, value.isPetDamage, value.isExecution ? this.Hp : damage);
    const lost = Math.max(0, before - this.Hp / this.maxHp);
    this.reduceToughness(100 * lost * this.info.Resilience_xl + value.toughness);
    const isHeros = value.source !== null && value.source === driver.level?.heroRole;
    if (value.hitRepel > 0) this.knockBack(value.hitRepel, value.hitRepelDir);
    else if (isHeros) this.repel();
    if (isHeros && (value.crit || value.hitRepel > 0)) feelBlow(value.damageType === DamageType.daoism);
    this.flinch(value.source);
    if (this.isDie && value.damageType === DamageType.daoism) giveEnergyBack();
    return damage;
  }

  /**
   * Away from whoever strikes. A boss hardly does; one in the middle of something strong, frozen or on the ground not at all. Fire
   * and poison only redden it, so that blows stand out.
   */
  private flinch(source: BattleRole | null): void {
    this.anim.blink();
    if (this.isBodyguard || this.anim.isFrozen || this.state === EnemyStateType.down) return;
    const way = source ? this.node.worldPosition.x - source.node.worldPosition.x : -this.forward;
    this.anim.flinch((way < 0 ? -1 : 1) * (this.enemyType === EnemyType.boss ? 1 / 3 : 1));
  }

  private afterDefence({
    damage,
    penetrationRatio,
    damageType,
    damageAttribute,
    finalDamageRatio,
  }: DamageValue): number {
    const stats = this.battleProperty;
    const left = Math.max(0, damage - stats.defense * (1 - penetrationRatio));
    const reduction = this.reduction(damageType, damageAttribute) + stats.healingReduction;
    return left * Math.max(0, 1 - reduction) * finalDamageRatio;
  }

  private reduction(way: DamageType, element: ElementType): number {
    const stats = this.battleProperty;
    if (way === DamageType.melee) return stats.meleeDamageReduction;
    if (way === DamageType.ranged) return stats.rangedDamageReduction;
    const spell = way === DamageType.daoism ? stats.propDamageReduction : 0;
    return stats.generalDamageReduction + spell + (element === ElementType.None ? 0 : stats[REDUCTIONS[element]]);
  }

  /** Loses hit points, whatever protects it. */
  override hitDamage(amount: number, crit = false, isPet = false): number {
    const damage = Math.max(1, amount);
    return this.suffer(damage, crit, isPet, damage);
  }

  /** `counted`: what the battle's record says of it. */
  private suffer(damage: number, crit: boolean, isPet: boolean, counted: number): number {
    const font = crit ? FlotageType.CritFont : isPet ? FlotageType.PetFont : FlotageType.AttackFont;
    this.say(Math.ceil(damage), font, 80, '-');
    this.hitAnim();
    BattleManager.instance.addAllHarm(counted);
    return super.hitDamage(damage);
  }

  hitAnim(): void {
    this.anim.changeColor();
  }

  AddHP(amount: number): void {
    if (this.isDie) return;
    const healed = Math.floor(Math.max(1, amount * (1 + this.battleProperty.healthRegenAddition)));
    this.Hp += healed;
    this.say(healed, FlotageType.RecoverFont, 60, '+');
    showEffectOn(this.node, 'buff_1', { x: 0, y: 40 });
  }

  setInvincible(seconds: number): void {
    this.isInvincible = true;
    this.addEffect('invincibleEffect');
    this.scheduleOnce(this.endInvincible, seconds);
  }
  private readonly endInvincible = (): void => {
    this.isInvincible = false;
    this.cancelEffect('invincibleEffect');
  };

  // ---- toughness: what keeps it on its feet ------------------------------------------------------------------------

  private toughness = 0;
  private maxToughness = 0;
  /** Seconds that it still lies there, and how many abilities have added. */
  private downTimer = 0;
  private downTimerExtend = 0;

  protected initToughness(): void {
    this.toughness = this.maxToughness = this.info.Resilience;
    this.onToughnessChange();
  }

  reduceToughness(amount: number): void {
    if (this.isDie) return;
    this.toughness -= amount;
    if (this.toughness <= 0) {
      this.toughness = 0;
      this.enterDownState();
    }
    this.onToughnessChange();
  }

  restoreToughness(amount: number): void {
    this.toughness = Math.min(this.toughness + amount, this.maxToughness);
    this.onToughnessChange();
  }

  /** While it lies there it lies `seconds` longer, unless abilities have added `atMost` already. */
  addToughnessTime(seconds: number, atMost: number): void {
    if (this.isDie || this.downTimerExtend >= atMost) return;
    this.downTimer += seconds;
    this.downTimerExtend += seconds;
  }

  private enterDownState(): void {
    if (this.state === EnemyStateType.skill) this.breakSkill();
    if (this.state === EnemyStateType.down) return;
    this.switchState(EnemyStateType.down);
    this.downTimer = this.info.Down / 1000;
    this.downTimerExtend = 0;
    if (this.canFly) this.backToGround();
    this.knockBack(this.info.Fly_x);
    vell.audio.playEffect(`${Const.Audios}resilience`);
  }

  protected lieThere(dt: number): void {
    this.downTimer -= dt;
    if (this.downTimer <= 0) this.recoverToughness();
  }

  private recoverToughness(): void {
    this.restoreToughness(this.maxToughness);
    this.idle();
    this.isFlying = this.canFly;
  }

  protected onToughnessChange(): void {
    this.hpItem?.updateToughness(this.toughness, this.maxToughness);
  }

  // ---- states ------------------------------------------------------------------------------------------------------

  isFreeze = false;
  private isShockwave = false;
  /** The deeper kind of stun, which teaches it nothing. */
  private isComa = false;
  private immunities = new Map<BuffType, Immunity>();

  override addBuff(type: BuffType, duration?: number, params?: BuffParam | null, attack?: number): void {
    if (!this.isDie && this.canBeCaught(type)) super.addBuff(type, duration, params, attack);
  }
  hasBuff(type: BuffType): boolean {
    return this.buffProcessor.hasBuff(type);
  }

  private canBeCaught(type: BuffType): boolean {
    const immunity = this.immunities.get(type);
    return !immunity || (!this.hasBuff(type) && immunity.gives());
  }

  /** It can't do anything for the moment. */
  protected get isHelpless(): boolean {
    return this.isDizziness || this.isFreeze || this.isShockwave;
  }

  IsDizziness(): boolean {
    return this.isDizziness;
  }

  override setDizziness(isStunned: boolean, coma = false): void {
    if (isStunned === this.isDizziness || this.isDie || (isStunned && this.isBodyguard)) return;
    this.isDizziness = isStunned;
    if (isStunned) {
      this.isComa = coma;
      if (this.state === EnemyStateType.skill) this.breakSkill();
      this.idle();
      this.mover.stop();
      this.addEffect(coma ? 'coma' : 'dizziness', null, null, this.headPlace);
      return;
    }
    if (this.state === EnemyStateType.idle) this.move();
    if (!this.isComa) this.immunities.get(BuffType.RoleDizziness)!.begin();
    this.cancelEffect('dizziness');
    this.cancelEffect('coma');
  }

  setFreeze(isOn: boolean): void {
    if (isOn === this.isFreeze || this.isDie || (isOn && this.isBodyguard)) return;
    this.isFreeze = isOn;
    this.holdStill(isOn);
    if (isOn) this.addEffect('freezeEffect', null, null, { x: 0, y: 0 }, -1, this.info.FrozenSize);
    else {
      this.cancelEffect('freezeEffect');
      this.immunities.get(BuffType.Freeze)!.begin();
    }
  }

  setShockwave(isOn: boolean): void {
    if (isOn === this.isShockwave || this.isDie || (isOn && this.isBodyguard)) return;
    this.isShockwave = isOn;
    this.holdStill(isOn);
    if (isOn) this.addEffect('shockwave', null, null, this.headPlace);
    else this.cancelEffect('shockwave');
  }

  /** Stops it in the middle of whatever it does; released, it looks again like what it does then. */
  private holdStill(isHeld: boolean): void {
    if (isHeld) {
      this.anim.stopAnim();
      this.mover.stop();
      return;
    }
    if (this.isFreeze || this.isShockwave) return;
    this.anim.recover();
    this.showState();
    this.startMoving();
  }

  startMoving(): void {
    if (this.state === EnemyStateType.move) this.mover.startMoving();
  }

  setWeb(isOn: boolean): void {
    if (isOn) this.addEffect('web', null, null, { x: 0, y: 100 });
    else this.cancelEffect('web');
  }

  setSpeed(isSlow: boolean): void {
    this.mover.setSpeed(this.battleProperty.speed);
    if (isSlow) this.addEffect('slowDownEffect', null, null, this.headPlace);
    else this.cancelEffect('slowDownEffect');
  }

  setVanish(isGone: boolean): void {
    this.isVanish = isGone;
    this.collider.enabled = !isGone && !this.isDie;
  }

  protected get headPlace(): Point {
    return this.dizzinessPos?.position ?? HEAD;
  }

  // ---- damage over time --------------------------------------------------------------------------------------------

  private blastDamage = 0;
  private blastRadius = 0;
  private burningDamage = 0;

  private readonly blast = new Pulse(this, () => {
    const place = this.node.worldPosition;
    for (const enemy of EnemyManager.instance.getEnemiesInRange(place, this.blastRadius)) {
      if (enemy.isDie) continue;
      enemy.hitDamage(this.blastDamage);
      vell.log.info(`爆裂伤害: ${this.blastDamage} 对敌人ID: ${enemy.info.ID}`);
      showEffect('blast', place);
    }
  });
  /** `damage` to every demon within the radius, this one included. */
  setBlast(isOn: boolean, damage: number, radius: number, interval = 1): void {
    this.blastDamage = damage;
    this.blastRadius = radius;
    if (isOn) this.blast.start(interval);
    else this.blast.stop();
  }

  private readonly burning = new Pulse(this, () => this.hitDamage(this.burningDamage));
  setBurning(isOn: boolean, damage: number, interval = 1): void {
    this.burningDamage = damage;
    if (isOn) {
      this.addEffect('burning', null, null, { x: 0, y: -50 });
      this.burning.start(interval);
    } else {
      this.cancelEffect('burning');
      this.burning.stop();
    }
  }

  /** A new life: nothing holds it, and it can be caught again. */
  protected forgetSuffering(): void {
    this.isInvincible = this.isDizziness = this.isFreeze = this.isShockwave = false;
    this.isVanish = this.isBodyguard = false;
    this.immunities = new Map([BuffType.RoleDizziness, BuffType.Freeze].map(type => [type, new Immunity()]));
  }
}

/** Whoever has mastered Three Thousand Thunderbolt Movements may get energy back for a demon that a spell finishes off. */
function giveEnergyBack(): void {
  if (happens(mastered(TaoistMagicEffectType.ThreeThunderMovement))) battleScreen()?.updateEnergy(1);
}
