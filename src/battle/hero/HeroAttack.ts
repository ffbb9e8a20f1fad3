import { CameraFollow } from '#battle/camera/CameraFollow';
import { DamageType } from '#battle/DamageType';
import { DamageValue } from '#battle/DamageValue';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { happens } from '#battle/happens';
import type { Bullet, BulletHit } from '#battle/shots/Bullet';
import { BulletInfo } from '#battle/shots/BulletInfo';
import { spawnBullet } from '#battle/shots/spawnBullet';
import { showEffect } from '#battle/showEffect';
import { fill } from '#engine/fill';
import type { Point } from '#engine/Node';
import { ElementType } from '#frame/types/BattleInfo';
import { HeroState } from '#frame/types/battleKinds';
import { Const } from '#frame/types/Const';
import { WeaponType } from '#frame/types/WeaponData';
import { StringExtension } from '#frame/util/StringExtension';
import { vell } from '#frame/vell';
import type { ChargeAttackSkillBace } from '#skills/chargeAttacks/ChargeAttackSkillBace';
import { GeniusSkillTriggerType } from '#skills/talents/GeniusSkillTriggerType';
import type { genius_wq_info } from '#tables/genius_wq_info';
import type { HeroAnimType } from './HeroAnimType';
import { HeroDefence } from './HeroDefence';
import { movesWith, type WeaponMoves } from './weaponMoves';

/** The shortest time between two attacks, in milliseconds, and the least that slowness leaves of his speed. */
const FASTEST = 100;
const SLOWEST = 0.1;
/** The most that a critical hit adds to a spell. */
const SPELL_CRIT = 1.5;

/** Half the width of a common demon. */
const COMMON = 60;

/** Stats that raise the damage of an element. */
const INCREASES = {
  [ElementType.None]: null,
  [ElementType.Gold]: 'goldncrease',
  [ElementType.Timber]: 'timberIncrease',
  [ElementType.Water]: 'waterIncrease',
  [ElementType.Fire]: 'fireIncrease',
  [ElementType.Soil]: 'soilIncrease',
} as const;

/** What can be special about a shot. */
export interface Shot {
  /** Its damage and flight; without it his stats and his artifact decide. */
  info?: BulletInfo | null;
  /** After each hit, in place of what abilities have hung on his shots. */
  onDamage?: BulletHit;
  from?: Point;
  onSpawned?: (bullet: Bullet) => void;
  isCharge?: boolean;
  hitRepel?: number;
  /** Whether it may finish off weakened demons, when an ability lets him. */
  canExecute?: boolean;
  hitSound?: string;
  speed?: number;
}

/** How the hero attacks: swings, throws, shots, and what his hits are worth. */
export abstract class HeroAttack extends HeroDefence {
  /** How far he swings, and how far a swing reaches when it lands. */
  attackRange = 200;
  attackDamageRange = 220;
  /** From where to where he uses his artifact. */
  minRangeBattleRange = 250;
  rangeBattleRange = 400;
  meleeElementType = ElementType.None;
  rangedElementType = ElementType.None;
  bulletRange = 700;
  bulletExplosionRange = 0;
  bulletPenetrations = 0;

  /** What the tables say of his movements with the worn weapons. */
  protected readonly attackAnimMap = new Map<string, genius_wq_info>();
  protected meleeChargeAttackSkill: ChargeAttackSkillBace | null = null;
  protected rangedChargeAttackSkill: ChargeAttackSkillBace | null = null;
  /** Swings between two heavy ones, and since the last. */
  protected heavyStrikeCount = 0;
  private nearAttackCount = 0;
  /** What this swing does to toughness in place of its usual; 0 for that. */
  private nextAttackToughnessPierceEffect = 0;

  /** How he attacks with what he wears; he always has a melee weapon. */
  get meleeMoves(): WeaponMoves {
    return movesWith(this.nearWeaponType);
  }

  /** The movement of an attack with a kind of weapon, artifacts included. */
  getMeleeAttackAnimByWeaponType(kind: WeaponType, isHeavy: boolean, isCharge = false): HeroAnimType {
    const { normal, heavy, charge } = movesWith(kind);
    return isCharge ? charge : isHeavy ? heavy : normal;
  }

  getAttackSoundByWeaponType(kind: WeaponType, isHeavy = false): string {
    return movesWith(kind)[isHeavy ? 'heavySound' : 'sound'];
  }

  /** Seconds until that sound. */
  getExtendedTime(kind: WeaponType, isHeavy = false): number {
    return movesWith(kind)[isHeavy ? 'heavySoundDelay' : 'soundDelay'];
  }

  getHitSoundByWeaponType(kind: WeaponType): string {
    return movesWith(kind).hitSound;
  }

  getBulletPrefabByWeaponType(kind: WeaponType): string {
    return movesWith(kind).bullet;
  }

  /** What the tables say of a movement with the worn weapons. */
  getMeleeAttackInfo(movement: HeroAnimType | null): genius_wq_info | null {
    return this.attackAnimMap.get(movement ?? '') ?? null;
  }

  // ---- with the melee weapon ---------------------------------------------------------------------------------------

  meleeAttack(): void {
    if (!this.beginAttack(() => this.switchMeleeWeapon(), this.meleeChargeAttackSkill)) return;
    this.slots.swingBegins.action?.();
    const target = this.targetEnemy!;
    const { isHeavy, isRolled } = this.rollSwing();
    this.faceTo(target.node.worldPosition);
    const movement = this.getMeleeAttackAnimByWeaponType(this.nearWeaponType, isHeavy);
    this.nextAttackToughnessPierceEffect = happens(this.meleeToughnessPierceProb) ? this.meleeToughnessPierceEffect : 0;

    const row = this.getMeleeAttackInfo(movement);
    const ratio = (isRolled ? this.heavyStrikeMultiplier : 1) * (row ? StringExtension.ToFloat(row.Param1) : 1);
    const hitRepel = isHeavy ? StringExtension.ToFloat(row?.Param2) : 0;
    const shakes = movement === 'attack_axe_1_2';
    if (isHeavy) this.updateAttackCooldown(row);
    this.anim.playAttackAnim(
      movement,
      () => this.attackEnd(),
      () => this.meleeNormalDamage(target, ratio, hitRepel, shakes, isRolled),
      hits => this.setAttackCount(hits),
    );
    const kind = this.nearWeaponType;
    this.anim.sound(this.getAttackSoundByWeaponType(kind, isHeavy), this.getExtendedTime(kind, isHeavy));
    this.slots.attackBegun.action?.();
  }

  /** Every so many swings comes a heavy one; abilities may bring others by chance. */
  private rollSwing(): { isHeavy: boolean; isRolled: boolean } {
    if (this.isNextAttackCharge) return { isHeavy: false, isRolled: false };
    const isRolled = happens(this.heavyStrikeProb);
    if (!isRolled) this.nearAttackCount = (this.nearAttackCount + 1) % (this.heavyStrikeCount + 1);
    if (this.attackGainEnergy !== 0) this.addEnergy(this.attackGainEnergy);
    return { isHeavy: isRolled || this.nearAttackCount === 0, isRolled };
  }

  /** The blade comes down: it hurts its target if that still stands before him. */
  meleeNormalDamage(enemy: EnemyRole, ratio = 1, hitRepel = 0, shakes = false, isRolled = false): void {
    if (!this.isTargetInFrontAndInRange(enemy)) return;
    this.meleeDamage(enemy, false, ratio, hitRepel, isRolled);
    if (shakes) CameraFollow.instance.shakeCamera();
  }

  override isTargetInFrontAndInRange(enemy: EnemyRole, range = this.attackDamageRange): boolean {
    return super.isTargetInFrontAndInRange(enemy, range);
  }

  /** One melee hit with everything that hangs on it. */
  meleeDamage(enemy: EnemyRole | null, isCharge = false, ratio = 1, hitRepel = 0, isRolled = false): void {
    if (!enemy) return;
    this.showMeleeHarmEffect(enemy);
    this.triggerMeleeDamageFrontCallbacks(enemy);
    this.harmTarget(enemy, isCharge, ratio, hitRepel);
    this.triggerMeleeDamageCallbacks(enemy);
    if (isRolled) this.heavyHit?.(enemy);
  }

  /** It looks to where he strikes, and is as large as whoever is hit. */
  private showMeleeHarmEffect(enemy: EnemyRole): void {
    const { hitEffect, heavyHitEffect } = this.meleeMoves;
    const isPlain = this.anim.animType?.endsWith('_1_1');
    const size = Math.max(1, enemy.getColliderRadius() / COMMON);
    showEffect(isPlain ? hitEffect : heavyHitEffect, enemy.getColliderCenterWorldPos(), spark => {
      spark.scale = { x: size * this.forward, y: size };
    });
  }

  /** The damage of a melee hit. */
  harmTarget(enemy: EnemyRole | null, isCharge = false, ratio = 1, hitRepel = 1): void {
    if (!enemy) {
      vell.log.error('没有目标角色，无法造成伤害');
      return;
    }
    const { meleeDamageMultiplier, combatIncrease, lifeStealAddition } = this.battleProperty;
    const charged = isCharge ? this.chargeAttackMultiplier - 1 : 0;
    const toughness = isCharge
      ? this.chargeAttackToughnessPierce
      : this.nextAttackToughnessPierceEffect || this.getToughnessPierce(this.anim.animType);
    const dealt = this.blow(enemy, meleeDamageMultiplier + combatIncrease + charged, toughness, {
      share: ratio / this.harmCount,
      hitRepel,
      element: this.meleeElementType,
    });
    if (lifeStealAddition > 0) this.AddHP(Math.ceil(dealt * lifeStealAddition));
  }

  /** A single blow with a weapon, of which no ability hears; answers what it did. */
  blow(
    enemy: EnemyRole,
    multiplier: number,
    toughness: number,
    { share = 1, hitRepel = 0, element = ElementType.None } = {},
  ): number {
    const { attack, crit } = this.battleProperty;
    const isCrit = happens(crit);
    return enemy.hit(
      fill(new DamageValue(attack), {
        crit: isCrit,
        toughness,
        hitRepel,
        source: this,
        damageType: DamageType.melee,
        finalDamageRatio: share * this.getTotalDamageAddition(multiplier, isCrit, element),
      }),
    );
  }

  /** Throws a demon away from him. */
  push(enemy: EnemyRole, distance: number): void {
    const way = enemy.node.worldPosition.x - this.node.worldPosition.x;
    enemy.knockBack(distance, { x: Math.sign(way), y: 0 });
  }

  // ---- with the artifact -------------------------------------------------------------------------------------------

  rangeAttack(): void {
    if (!this.beginAttack(() => this.switchFarWeapon(), this.rangedChargeAttackSkill)) return;
    if (this.attackGainEnergy !== 0) this.addEnergy(this.attackGainEnergy);
    this.hooks.rangedAttackBegins.run();
    this.hooks.rangedAttack.run();
    this.shoot({ canExecute: true }, () => this.attackEnd());
    this.slots.attackBegun.action?.();
  }

  /** Another shot right after an attack, with his whole damage: no ability takes it for one of his own attacks. */
  shootAgain(shot: Shot = {}): void {
    this.switchFarWeapon();
    this.startAttack();
    this.shoot(shot, () => this.idle(), 1);
  }

  /** With a share of his damage, or as much as the table says of the movement. */
  private shoot(wishes: Shot, onEnd: () => void, share?: number): void {
    const aim = this.targetEnemy!.getColliderCenterWorldPos();
    this.faceTo(aim);
    const kind = this.farWeaponType;
    const movement = this.getMeleeAttackAnimByWeaponType(kind, false, this.isNextAttackCharge);
    const ratio = share ?? StringExtension.ToFloat(this.getMeleeAttackInfo(movement)?.Param1);
    const addition = this.getRangedAttackAddition() * (ratio > 0 ? ratio : 1);
    const bullet = this.getBulletPrefabByWeaponType(kind);
    const shot = { hitRepel: this.getRangedKnockBack(), hitSound: this.getHitSoundByWeaponType(kind), ...wishes };
    const fire = () => void this.firebullet(aim, addition, bullet, shot);
    const isOrb = kind === WeaponType.orb;
    this.anim.playAttackAnim(movement, onEnd, isOrb ? () => void this.fireWaitingBullet() : fire, hits =>
      this.setAttackCount(hits),
    );
    this.anim.sound(this.getAttackSoundByWeaponType(kind), this.getExtendedTime(kind));
    if (isOrb) this.firebullet(aim, addition, bullet, { ...shot, onSpawned: orb => this.grasp(orb, movement) });
  }

  /** An orb that comes when he does something else already is not thrown any more. */
  private grasp(orb: Bullet, movement: HeroAnimType): void {
    if (this.anim.animType === movement) this.holdBullet(orb);
    else orb.recycle();
  }

  getRangedKnockBack(): number {
    return happens(this.rangedKnockBackProb) ? this.rangedKnockBackDistance : 0;
  }

  /** The damage factor of his shots. */
  getRangedAttackAddition(isCharge = false): number {
    const { rangedDamageMultiplier, firearmsIncrease } = this.battleProperty;
    return rangedDamageMultiplier + firearmsIncrease + (isCharge ? this.chargeAttackMultiplier - 1 : 0);
  }

  // ---- shots -------------------------------------------------------------------------------------------------------

  getFiringPos(): Point {
    return this.firingPos.worldPosition;
  }

  /** Sends off a shot: of his artifact, or of an ability that describes its own. */
  firebullet(target: Point | null, addition: number, prefabName: string, shot: Shot = {}): Promise<Bullet | null> {
    if (!target) return Promise.resolve(null);
    const { info = null, from = this.getFiringPos(), onDamage, onSpawned } = shot;
    const aim = info ? target : (this.targetEnemy?.getColliderCenterWorldPos() ?? target);
    const description = info ?? this.describe(addition, shot);
    return spawnBullet(this, description, aim, from, Const.Prefab_Bullet + prefabName, bullet => {
      if (onDamage) bullet.setDamageComplete(onDamage);
      else bullet.setDamageCompleteList(this.hooks.bulletHit.list);
      bullet.setBeforeDamageComplete(this.hooks.beforeBulletHit.list);
      onSpawned?.(bullet);
    });
  }

  /** A shot as strong as he is now. */
  private describe(addition: number, { isCharge, canExecute, hitRepel, hitSound, speed = 1000 }: Shot): BulletInfo {
    const { attack, crit, lifeStealAddition, damageToBoss, damageToMinion } = this.battleProperty;
    const isCritical = happens(crit);
    const { penetrations, loss, least } = this.nextBullet;
    this.nextBullet = { penetrations: 0, loss: 0, least: 0 };
    return fill(new BulletInfo(attack, speed, this.bulletRange, this.bulletPenetrations + penetrations), {
      bulletExplosionRange: this.bulletExplosionRange,
      isCritical,
      hitSound,
      hitRepel,
      damageType: DamageType.ranged,
      damageCorrection: this.getTotalDamageAddition(addition, isCritical, this.rangedElementType) / this.harmCount,
      chargeToughnessPierce: isCharge ? this.chargeAttackToughnessPierce : this.getToughnessPierce(this.anim.animType),
      attackLowHpKillProb: canExecute ? this.attackLowHpKillProb : 0,
      attackLowHpKillPercent: canExecute ? this.attackLowHpKillPercent : 0,
      penetrationDamagePercent: loss,
      minPenetrationDamagePercent: least,
      lifeStealPercent: lifeStealAddition,
      bossDamageAdditionPercent: damageToBoss,
      minionDamageAdditionPercent: damageToMinion,
    });
  }

  // ---- what hits are worth -----------------------------------------------------------------------------------------

  /** The factor on the damage of a hit: his bonuses of all kinds on a base. */
  getTotalDamageAddition(base: number, isCrit: boolean, element = ElementType.None, isSpell = false): number {
    const stats = this.battleProperty;
    const increase = INCREASES[element];
    let factor = base < 0 ? 1 : base;
    if (isCrit) factor *= isSpell ? Math.min(stats.critDamage, SPELL_CRIT) : stats.critDamage;
    if (isSpell) factor *= 1 + stats.propIncrease;
    if (increase) factor *= 1 + stats[increase];
    return factor * (1 + stats.damageModified);
  }

  /** What a hit of a movement takes off toughness. */
  getToughnessPierce(movement: HeroAnimType | null): number {
    const stats = this.battleProperty;
    const factor = this.getMeleeAttackInfo(movement)?.Resilience_bl ?? 1;
    return this.isFar
      ? Math.ceil(stats.rangedToughnessReduction * (factor + stats.rangedToughnessPierce))
      : Math.ceil(stats.meleeToughnessReduction * (factor + stats.meleeToughnessPierce));
  }

  // ---- beginning and end -------------------------------------------------------------------------------------------

  /** False when he has to wait, or when a charge attack takes the place of this one. */
  private beginAttack(drawWeapon: () => void, charge: ChargeAttackSkillBace | null): boolean {
    if (this.attackCooldown > 0) {
      this.idle();
      return false;
    }
    this.harmCount = 1;
    drawWeapon();
    this.useGeniusSkill(GeniusSkillTriggerType.Attack);
    this.startAttack();
    if (!this.isNextAttackCharge || !charge) return true;
    this.isNextAttackCharge = false;
    charge.trigger(() => this.chargeAttackEnd());
    this.isBodyguard = true;
    return false;
  }

  /** He stands, does nothing else until it is over, and has to rest before the next one. */
  startAttack(): void {
    this.mover.stop();
    this.switchState(HeroState.Attack);
    this.updateAttackCooldown();
    this.node.index = -1;
  }

  /** He has to wait as long as his weapon says, or a heavy swing its own time. */
  protected updateAttackCooldown(swing: genius_wq_info | null = null): void {
    const stats = this.battleProperty;
    const [interval, speed] = this.isFar
      ? [stats.randedAttackSpeed, stats.rangedAttackSpeedCoefficient]
      : [swing?.Speed || stats.attackSpeed, stats.meleeAttackSpeedCoefficient];
    this.attackCooldown = Math.max(FASTEST, interval / Math.max(SLOWEST, speed + stats.quickness)) / 1000;
  }

  attackEnd(): void {
    this.idle();
    this.slots.attackOver.action?.();
  }

  chargeAttackEnd(): void {
    this.isBodyguard = false;
    this.hooks.chargeEnd.run();
    this.idle();
  }
}
