import { BattleManager } from '#battle/BattleManager';
import { BattleRole } from '#battle/BattleRole';
import { CameraFollow } from '#battle/camera/CameraFollow';
import { DamageValue } from '#battle/DamageValue';
import { EnemyType } from '#battle/enemies/enemyKinds';
import { heading } from '#battle/heading';
import { showEffect } from '#battle/showEffect';
import { Component } from '#engine/Component';
import { fill } from '#engine/fill';
import { maybe } from '#engine/links';
import { Node, type Point } from '#engine/Node';
import { removeFrom } from '#engine/removeFrom';
import { Sensor } from '#engine/sensors/Sensor';
import { tween } from '#engine/time/Tweens';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import type { BulletInfo } from './BulletInfo';

export type BulletHit = (bullet: Bullet, target: BattleRole) => void;

/** Shots that pass through so many targets pass through all. */
const ALL = 99;
const EXECUTION = 99999999;

/**
 * Something shot or thrown: flies straight on, hurts everybody whom it touches once, and is gone when it has flown its way or can pass
 * through nobody else. Other kinds of shots fly, hit or end in their own way.
 */
export class Bullet extends Component.links({ collider: Sensor, hitPos: maybe(Node) }) {
  // ---- its prefab says ---------------------------------------------------------------------------------------------

  /** The effect of a hit, at `hitPos` if it has one. */
  hitEffect = '';
  hitEffectScale = 1;
  /** Turns to where it flies; drawings point up. */
  isRotation = true;
  /** Is mirrored instead; drawings look left. */
  isFlipX = false;
  /** The first hit of a flight shakes the view. */
  isShakeCamera = false;

  // ---- a flight ----------------------------------------------------------------------------------------------------

  info!: BulletInfo;
  role: BattleRole | null = null;
  target: Point = { x: 0, y: 0 };
  startPosition: Point = { x: 0, y: 0 };
  /** Unit vector. */
  direction: Point = { x: 0, y: 0 };
  moveSpeed = 0;
  isMoving = false;
  traveledDistance = 0;
  protected remainingPenetrations = 0;
  protected readonly damagedTargets = new Set<Node>();
  /** What a kind of shot multiplies its next hit with. */
  protected commonDamagePercent = 1;
  private isCritical = false;
  private hasShaken = false;
  /** Added by abilities, as a share of the damage. */
  private bulletDamagePercent = 0;
  /** What is left of the damage after the targets passed through. */
  private bulletDamageCorrection = 1;
  private damageAction: BulletHit[] = [];
  private beforeDamageAction: BulletHit[] = [];
  private recycleAction: ((bullet: Bullet) => void)[] = [];

  override onLoad(): void {
    this.collider.onBegin = (_, other) => this.onTriggerEnter(other.node);
  }

  /** Starts a flight; callbacks are attached after it. */
  init(info: BulletInfo, role: BattleRole | null, targetPos: Point, startPos: Point): void {
    this.info = info;
    this.role = role;
    this.target = targetPos;
    this.startPosition = startPos;
    this.isCritical = info.isCritical;
    this.direction = heading(startPos, targetPos);
    this.node.worldPosition = startPos;
    this.moveSpeed = info.speed;
    this.remainingPenetrations = info.bulletPenetrations;
    this.traveledDistance = this.bulletDamagePercent = 0;
    this.commonDamagePercent = this.bulletDamageCorrection = 1;
    this.hasShaken = false;
    this.damagedTargets.clear();
    this.damageAction = [];
    this.beforeDamageAction = [];
    this.collider.enabled = true;
    this.startMovement();
    this.turn();
    this.onInit();
  }

  protected onInit(): void {}

  override update(dt: number): void {
    if (!this.isMoving) return;
    this.move(dt);
    this.checkRange();
  }

  startMovement(): void {
    this.isMoving = true;
  }
  stopMovement(): void {
    this.isMoving = false;
  }

  /** It appears and grows; only then it flies and hurts. */
  growFirst(seconds: number): void {
    const { node, collider } = this;
    const hurts = collider.enabled;
    collider.enabled = false;
    this.stopMovement();
    node.scale = 0;
    tween(node)
      .to(seconds, { scaleX: 1, scaleY: 1 })
      .call(() => {
        collider.enabled ||= hurts;
        this.startMovement();
      })
      .start();
  }

  protected move(dt: number): void {
    const { node, direction } = this;
    const way = this.moveSpeed * dt;
    node.position = { x: node.x + direction.x * way, y: node.y + direction.y * way };
    this.traveledDistance += way;
  }

  /** Moves it to a point of the world, looking there. */
  protected flyTo(point: Point): void {
    this.direction = heading(this.node.worldPosition, point);
    this.node.worldPosition = point;
    this.turn();
  }

  protected checkRange(): void {
    if (this.traveledDistance >= this.info.range) this.onOutOfRange();
  }

  protected onOutOfRange(): void {
    this.recycle();
  }

  /** Aims anew from where it is. */
  resetTarget(point: Point, smooth = false): void {
    this.target = point;
    this.direction = heading(this.node.worldPosition, point);
    this.turn(smooth);
  }

  /** Looks where it flies. */
  protected turn(smooth = false): void {
    if (this.isRotation) this.setBulletRotation(smooth);
    this.updateFlipX();
  }

  setBulletRotation(smooth = false): void {
    const { node, direction } = this;
    const angle = (Math.atan2(direction.y, direction.x) * 180) / Math.PI - 90;
    if (smooth) tween(node).to(0.05, { angle }, { easing: 'sineInOut' }).start();
    else node.angle = angle;
  }

  updateFlipX(): void {
    const { node, direction } = this;
    if (this.isFlipX) node.scaleX = Math.abs(node.scaleX) * (direction.x >= 0 ? -1 : 1);
  }

  /** Ends the flight. */
  recycle(): void {
    this.collider.enabled = false;
    this.damagedTargets.clear();
    const actions = this.recycleAction;
    this.recycleAction = [];
    for (const action of actions) action(this);
    vell.pool.put(this.node);
  }

  // ---- a hit -------------------------------------------------------------------------------------------------------

  protected onTriggerEnter(node: Node): void {
    if (!node.getComponent(BattleRole) || this.damagedTargets.has(node) || !this.canPenetrate()) return;
    this.damagedTargets.add(node);
    this.applyDamage(node);
    this.reducePenetration();
    this.onShakeScreen();
  }

  private onShakeScreen(): void {
    if (this.isShakeCamera && !this.hasShaken) CameraFollow.instance.shakeCamera();
    this.hasShaken = true;
  }

  protected canPenetrate(): boolean {
    return this.remainingPenetrations >= 0;
  }

  protected reducePenetration(): void {
    const { penetrationDamagePercent, minPenetrationDamagePercent } = this.info;
    if (this.remainingPenetrations < ALL) {
      this.remainingPenetrations--;
      if (penetrationDamagePercent > 0) {
        const left = this.bulletDamageCorrection - penetrationDamagePercent;
        this.bulletDamageCorrection = Math.max(left, minPenetrationDamagePercent);
      }
    }
    if (!this.canPenetrate()) this.onPenetrationLimitReached();
  }

  protected onPenetrationLimitReached(): void {
    this.recycle();
  }

  protected applyDamage(node: Node): void {
    const target = node.getComponent(BattleRole)!;
    // They may still change this very hit.
    for (const action of [...this.beforeDamageAction]) action(this, target);
    const executes = this.executes(target);
    const value = this.damageTo(target, executes);
    const before = target.Hp;
    const dealt = target.hit(value);
    // Nobody drinks more than there was.
    this.stealLife(executes ? Math.min(dealt, before) : dealt);
    for (const action of [...this.damageAction]) action(this, target);
    if (this.info.hitSound !== '') vell.audio.playEffect(Const.Audios + this.info.hitSound);
    this.spawnHitEffect();
  }

  /** Finishes off a weakened demon, by chance; bosses are above that. */
  private executes(target: BattleRole): boolean {
    const { attackLowHpKillProb, attackLowHpKillPercent } = this.info;
    if (!target.isEnemy() || target.enemyType === EnemyType.boss) return false;
    const isWeak = attackLowHpKillProb > 0 && target.Hp / target.maxHp < attackLowHpKillPercent;
    return isWeak && vell.random.fraction() <= attackLowHpKillProb;
  }

  private damageTo(target: BattleRole, executes: boolean): DamageValue {
    const { info } = this;
    const value = new DamageValue((executes ? EXECUTION : info.damage) * (1 + this.bonusAgainst(target)));
    const ratio = info.damageCorrection * this.commonDamagePercent * this.bulletDamageCorrection;
    return fill(value, {
      source: this.role,
      crit: this.isCritical,
      penetrationRatio: info.penetrationRatio,
      hitRepel: info.hitRepel,
      hitRepelDir: info.hitRepel > 0 ? { ...this.direction } : null,
      damageType: info.damageType,
      damageAttribute: info.damageAttribute,
      isPetDamage: info.isPetDamage,
      isUnavoidable: info.isUnavoidable,
      isExecution: executes,
      finalDamageRatio: executes ? 1 : ratio,
      toughness: info.chargeToughnessPierce,
    });
  }

  private bonusAgainst(target: BattleRole): number {
    if (!target.isEnemy()) return 0;
    const { bossDamageAdditionPercent, minionDamageAdditionPercent } = this.info;
    const byRank = target.enemyType === EnemyType.boss ? bossDamageAdditionPercent : minionDamageAdditionPercent;
    return Math.max(0, byRank) + this.bulletDamagePercent;
  }

  private stealLife(dealt: number): void {
    const { lifeStealPercent } = this.info;
    const hero = BattleManager.instance.level?.heroRole;
    if (lifeStealPercent > 0 && hero && hero === this.role) hero.AddHP(Math.ceil(dealt * lifeStealPercent));
  }

  protected spawnHitEffect(): void {
    if (this.hitEffect === '') return;
    showEffect(this.hitEffect, (this.hitPos ?? this.node).worldPosition, node => {
      node.scale = this.hitEffectScale;
    });
  }

  // ---- for abilities -----------------------------------------------------------------------------------------------

  /** After each hit. */
  setDamageComplete(action: BulletHit): void {
    this.damageAction.push(action);
  }
  /** The list itself is kept: what is added to it later counts, too. */
  setDamageCompleteList(list: BulletHit[]): void {
    this.damageAction = list;
  }
  /** Before each hit; the same. */
  setBeforeDamageComplete(list: BulletHit[]): void {
    this.beforeDamageAction = list;
  }
  /** Once, at the end of the flight. */
  setRecycleComplete(action: (bullet: Bullet) => void): void {
    this.recycleAction.push(action);
  }
  removeRecycleComplete(action: (bullet: Bullet) => void): void {
    removeFrom(this.recycleAction, action);
  }

  addPenetration(targets: number): void {
    this.remainingPenetrations += targets;
  }
  /** More damage to demons, or less. */
  setDamagePercent(share: number): void {
    this.bulletDamagePercent += share;
  }
  isBulletCritical(): boolean {
    return this.isCritical;
  }
  setBulletCritical(isCritical: boolean): void {
    this.isCritical = isCritical;
  }
  addHitRepel(distance: number): void {
    this.info.hitRepel += distance;
  }
  /** This shot will not hit that node. */
  addDamagedTarget(node: Node): void {
    this.damagedTargets.add(node);
  }
}
