import { BattleManager } from '#battle/BattleManager';
import type { BattleRole } from '#battle/BattleRole';
import { battleScreen } from '#battle/BattleScreen';
import { CameraFollow } from '#battle/camera/CameraFollow';
import type { DamageValue } from '#battle/DamageValue';
import { AttackType, EnemyType } from '#battle/enemies/enemyKinds';
import { feelBlow } from '#battle/feelBlow';
import type { HpBar } from '#battle/HpBar';
import { happens } from '#battle/happens';
import { heading } from '#battle/heading';
import { showEffectOn } from '#battle/showEffect';
import { Pulse } from '#battle/states/Pulse';
import { mastered } from '#battle/states/stateKinds';
import type { Point } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { FlotageType, HeroState, LensesPositionType } from '#frame/types/battleKinds';
import { TaoistMagicEffectType } from '#frame/types/effectKinds';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { GeniusSkillTriggerType } from '#skills/talents/GeniusSkillTriggerType';
import { HeroBody } from './HeroBody';

/** The best evasion against hits that are hard to dodge. */
const UNAVOIDABLE = 0.5;
/** Seconds of a dodge, and the pale blue of somebody too fast to be hit. */
const DODGE = 0.7;
export const PALE = { r: 163, g: 215, b: 255, a: 190 };
/** How far and how high the last hit throws him. */
const FALL = { way: 100, height: 100, seconds: 0.3 };
/** Where signs over his head hang, and what has caught him. */
const HEAD: Point = { x: 0, y: 250 };
const OVER_HEAD: Point = { x: 0, y: 290 };
const CHEST: Point = { x: 0, y: 100 };

/** How the hero takes hits, loses and regains hit points, gets out of the way, suffers and dies. */
export abstract class HeroDefence extends HeroBody {
  shield = 0;
  isInvincible = false;
  protected hpItem: HpBar | null = null;
  /** From whoever hit him last: there he falls. */
  private knockBackDirection: Point | null = null;

  // ---- a hit -------------------------------------------------------------------------------------------------------

  /** Answers the damage that got through to him or his shield. */
  override hit(value: DamageValue): number {
    if (this.state === HeroState.Die || this.isInvincible) return 0;
    if (this.evades(value) || this.stepsAside(value)) return 0;
    let damage = this.afterDefence(value);
    if (this.hooks.hit.ask(damage)) return 0;
    this.slots.hit.action?.(value);
    if (this.hitGainEnergy !== 0) this.addEnergy(this.hitGainEnergy);
    if (value.hitRepel > 0) this.knockBack(value.hitRepel, value.hitRepelDir);

    const blocked = this.block(damage, value);
    if (blocked > 0 && blocked === damage) return 0;
    damage -= blocked;
    if (this.escapesDeath(damage)) return 0;
    damage = BattleManager.level.atLeast(damage, value.crit);
    const { source } = value;
    if (source) this.knockBackDirection = heading(source.node.worldPosition, this.node.worldPosition);
    this.flinch();
    this.hitDamage(damage, value.crit);
    if (value.crit) feelBlow();
    if (source) this.hooks.hurt.run(damage, source);
    return damage;
  }

  /**
   * Away from whoever hit him, and so little that his own movements stay what they are. Who is still red from the last hit stays so:
   * a crowd must not make him flicker and tremble.
   */
  private flinch(): void {
    if (this.anim.isTinted) return;
    this.anim.blink();
    if (!this.isBodyguard) this.anim.flinch(0.5 * Math.sign(this.knockBackDirection?.x ?? 0));
  }

  private evades({ isUnavoidable }: DamageValue): boolean {
    const { eva } = this.battleProperty;
    if (!happens(isUnavoidable ? Math.min(eva, UNAVOIDABLE) : eva)) return false;
    this.say(0, FlotageType.DodgeFont, 100);
    this.slots.evaded.action?.();
    this.hooks.evaded.run();
    return true;
  }

  /** Somebody who strikes from nearby wakes some talents; one of them lets him step out of the way. */
  private stepsAside({ source }: DamageValue): boolean {
    const isNear = !!source?.isEnemy() && source.attackType === AttackType.CloseCombat;
    if (isNear) this.useGeniusSkill(GeniusSkillTriggerType.Hit);
    if (!this.isNextDodge || this.isBodyguard) return false;
    this.isNextDodge = false;
    this.dodge(this.dodgeDistance, this.slots.taiChiStepOver.action);
    return true;
  }

  private afterDefence({ damage, source, finalDamageRatio }: DamageValue): number {
    const { defense, healingReduction, damageFromBossReduction, damageFromMinionReduction } = this.battleProperty;
    let reduction = healingReduction + mastered(TaoistMagicEffectType.ShieldReduction);
    if (source?.isEnemy()) {
      const isBoss = source.enemyType === EnemyType.boss;
      reduction += isBoss ? damageFromBossReduction : damageFromMinionReduction;
    }
    return Math.max(0, damage - defense) * Math.max(0, 1 - reduction) * finalDamageRatio;
  }

  /** Answers what a block takes off; one that would take a single point is none. */
  private block(damage: number, value: DamageValue): number {
    const { block, blockRate } = this.battleProperty;
    const amount = happens(block) ? Math.ceil(damage * blockRate) : 0;
    if (amount <= 1) return 0;
    const blocked = Math.min(amount, damage);
    this.thunderousBlock?.(value.source);
    this.say(blocked, FlotageType.BlockFont, 100);
    this.hooks.blocked.run(value);
    return blocked;
  }

  /** Whether a doll takes the hit for him. */
  protected abstract escapesDeath(damage: number): boolean;

  /** What a spell does to whoever is blocked. */
  protected thunderousBlock: ((source: BattleRole | null) => void) | null = null;

  // ---- hit points and shield ---------------------------------------------------------------------------------------

  /** Takes damage past all defences but the shield; answers what he lost. */
  override hitDamage(amount: number, crit = false): number {
    if (this.state === HeroState.Die || this.isInvincible) return 0;
    this.hitAnim();
    const rest = this.reduceShield(Math.max(1, amount));
    if (rest === 0) return 0;
    this.say(Math.ceil(rest), crit ? FlotageType.CritFont : FlotageType.AttackFont, 80, '-');
    return super.hitDamage(rest);
  }

  hitAnim(): void {
    this.anim.flashRed();
  }

  AddHP(amount: number, effect = 'buff_1', offset: Point = { x: -27, y: 80 }): void {
    if (this.isDie) return;
    const healed = Math.max(1, Math.ceil(amount * (1 + this.battleProperty.healthRegenAddition)));
    if (this.hooks.healed.ask(healed)) return;
    this.Hp += healed;
    this.say(healed, FlotageType.RecoverFont, 60, '+');
    showEffectOn(this.node, effect, offset);
  }

  addShield(amount: number): void {
    const grown = this.shield + amount * (1 + this.battleProperty.shieldRegenAddition);
    this.shield = Math.min(grown, this.maxHp);
    this.slots.shield.action?.(this.shield, this.maxHp);
    if (this.shield > 0) this.addEffect('soilShield_effect');
  }

  addShieldByPercent(share: number): void {
    this.addShield(this.maxHp * share);
  }

  /** Answers what the shield does not take. */
  reduceShield(amount: number): number {
    if (this.shield <= 0) return amount;
    const taken = Math.min(this.shield, amount);
    this.shield -= taken;
    this.say(Math.ceil(taken), FlotageType.ShieldFont, 120, '-');
    this.slots.shield.action?.(this.shield, this.maxHp);
    if (this.shield === 0) this.cancelEffect('soilShield_effect');
    return amount - taken;
  }

  override onHpChange(hp: number, maxHp: number): void {
    this.hpItem?.updateUI(hp, maxHp);
    this.hooks.hp.run(hp, maxHp);
  }

  // ---- out of the way ----------------------------------------------------------------------------------------------

  /** Without a direction he is pushed back from where he was going. */
  knockBack(distance: number, direction: Point | null = null): void {
    if (this.isBodyguard) return;
    const side = direction ? Math.sign(direction.x) : -this.mover.getDirection().x;
    const here = this.node.worldPosition;
    const goal = BattleManager.level.clampPosition(
      { x: here.x + side * distance, y: here.y },
      this.getColliderRadius() + 50,
    );
    if (goal.x !== here.x)
      tween(this.node)
        .to(distance / 1000, { worldPosition: goal })
        .start();
  }

  /** Without a direction he leaps backwards. Where the level ends he goes the other way. */
  dodge(distance = 300, onEnd: (() => void) | null = null, direction: Point | null = null): void {
    if (this.state === HeroState.Die) return;
    this.switchState(HeroState.Dodge);
    this.anim.changeColor(PALE, DODGE);
    const { x } = this.node.worldPosition;
    const way = distance * (direction ? Math.sign(direction.x) : -this.forward);
    const goal = BattleManager.level.checkPosition(x + way) ? x + way : x - way;
    this.updateOrientation({ x: x - goal, y: 0 });
    this.setInvincible(DODGE);
    this.slideTo(goal, DODGE, () => {
      this.idle();
      onEnd?.();
    });
  }

  /** Whoever falls on the way has nothing more to do there. */
  protected slideTo(x: number, seconds: number, onArrive: () => void): void {
    tween(this.node)
      .to(seconds, { worldPosition: { x } }, { easing: 'sineOut' })
      .call(() => {
        if (!this.isDie) onArrive();
      })
      .start();
  }

  /** Of several that overlap, the first to end ends all. */
  setInvincible(seconds: number): void {
    this.isInvincible = true;
    this.scheduleOnce(() => {
      this.isInvincible = false;
    }, seconds);
  }

  // ---- what he suffers and enjoys for a while ----------------------------------------------------------------------

  private isWeb = false;
  private rejuvenation = { amount: 0, lowHpAmount: 0, lowHpRatio: 0 };
  private rockShield = 0;
  private soulDrain = 0;

  override setDizziness(isStunned: boolean, coma = false): void {
    if (isStunned === this.isDizziness || this.isDie) return;
    if (isStunned && (this.isBodyguard || this.isInvincible)) return;
    this.isDizziness = isStunned;
    if (isStunned) {
      this.idle();
      if (coma) this.addEffect('coma', null, null, HEAD);
      else this.addEffect('dizziness', null, null, HEAD);
    } else {
      this.cancelEffect('coma');
      this.cancelEffect('dizziness');
    }
  }

  getIsDizziness(): boolean {
    return this.isDizziness;
  }

  setWeb(isOn: boolean): void {
    if (isOn === this.isWeb || this.isDie) return;
    this.isWeb = isOn;
    if (isOn) this.addEffect('web', null, null, CHEST);
    else this.cancelEffect('web');
    this.walkAt(this.battleProperty.speed);
  }

  private readonly recovery = new Pulse(this, () => this.applyRejuvenate());
  applyRejuvenate(): void {
    const { amount, lowHpAmount, lowHpRatio } = this.rejuvenation;
    if (this.isDie) this.setRejuvenate(false, 0);
    else this.AddHP(lowHpRatio > 0 && this.Hp / this.maxHp <= lowHpRatio ? lowHpAmount : amount);
  }
  /** With a ratio of his hit points or less he gets the other amount. */
  setRejuvenate(isOn: boolean, amount: number, interval = 0, lowHpAmount = 0, lowHpRatio = 0): void {
    this.rejuvenation = { amount, lowHpAmount, lowHpRatio };
    if (isOn) this.recovery.start(interval);
    else this.recovery.stop();
  }

  private readonly rock = new Pulse(this, () => this.applyRockShield());
  applyRockShield(): void {
    if (this.isDie) this.setRockShield(false);
    else this.addShield(this.rockShield);
  }
  setRockShield(isOn: boolean, amount = 0, interval = 0): void {
    this.rockShield = amount;
    if (isOn) this.rock.start(interval);
    else this.rock.stop();
  }

  private readonly devourer = new Pulse(this, () => this.applySoulDevourer());
  applySoulDevourer(): void {
    if (this.isDie) {
      this.setSoulDevourer(false, 0);
      return;
    }
    battleScreen()?.reduceEnergy(this.soulDrain);
    this.say(this.soulDrain, FlotageType.EnergyFont, 120, '-');
    const bite = this.effects.find('soulDevourer')?.anim;
    bite?.play('animation2');
    bite?.playNext('animation', { loop: true });
  }
  /** Takes energy for spells from him. */
  setSoulDevourer(isOn: boolean, drain: number, interval = 0): void {
    this.soulDrain = drain;
    if (isOn) {
      this.addEffect('soulDevourer', null, null, OVER_HEAD);
      this.devourer.start(interval);
    } else {
      this.cancelEffect('soulDevourer');
      this.devourer.stop();
    }
  }

  // ---- death -------------------------------------------------------------------------------------------------------

  override onDie(): void {
    this.switchState(HeroState.Die);
    this.collider.enabled = false;
    this.DieAnim();
    // The first battle ends as its guide tells it.
    if (!goOnHere(GuideType.StartGuide)) BattleManager.instance.onHeroDead();
  }

  /** Ends everything that he and his spells have begun. */
  abstract recycle(): void;

  DieAnim(): void {
    const side = this.knockBackDirection?.x ?? -this.forward;
    const body = this.anim.node;
    const from = body.position;
    const to = { x: from.x + side * FALL.way, y: from.y };
    const fly = (ratio: number) => {
      body.position = this.calculateParabolaPosition(ratio, from, to, FALL.height);
    };
    tween(body)
      .to(FALL.seconds, {}, { onUpdate: fly })
      .call(() => this.recycle())
      .start();
    CameraFollow.instance.setLensesPosition(side < 0 ? LensesPositionType.Left : LensesPositionType.Right);
    BattleManager.instance.SlowMotion(0.6, 0.2);
  }
}
