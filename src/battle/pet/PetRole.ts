import { BattleRole } from '#battle/BattleRole';
import { DamageValue } from '#battle/DamageValue';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import type { HeroRole } from '#battle/hero/HeroRole';
import { Mover } from '#battle/Mover';
import type { Bullet, BulletHit } from '#battle/shots/Bullet';
import { BulletInfo } from '#battle/shots/BulletInfo';
import { spawnBullet } from '#battle/shots/spawnBullet';
import { showEffect } from '#battle/showEffect';
import { fill } from '#engine/fill';
import { maybe } from '#engine/links';
import { Node, type Point } from '#engine/Node';
import { BattleInfo, RoleAttackType } from '#frame/types/BattleInfo';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { PetDataManager } from '#pets/PetDataManager';
import { PetSkillBase } from '#skills/pet/PetSkillBase';
import { PetSkillTriggerType } from '#skills/pet/PetSkillTriggerType';
import type { PetSkillType } from '#skills/pet/PetSkillType';
import { petSkills } from '#skills/pet/petSkills';
import type { pet_tj_info } from '#tables/pet_tj_info';
import { pet_tj_skill_info } from '#tables/pet_tj_skill_info';
import { PetRoleAnim } from './PetRoleAnim';

export enum PetState {
  Idle = 0,
  Move = 1,
  Attack = 2,
  Skill = 3,
  /** Never: nobody can hurt it. */
  Die = 4,
}

/** Where it walks when there is nobody to bite: behind the hero. */
const HEEL = -110;
/** How far it stands from a demon's back. */
const BEHIND = 75;
/** It attacks a little before the end of its reach, so that the demon can still take a step. */
const SLACK = 10;
/** It doesn't get up for less. */
const THERE = 5;
const SHOT_SPEED = 800;

/** What can be special about a pet's shot. */
export interface PetShot extends Partial<BulletInfo> {
  onDamage?: BulletHit;
  from?: Point;
  /** Seconds in which it grows before it flies. */
  grows?: number;
}

/**
 * The pet that fights at the hero's side. Nobody can hurt it. It runs up behind the demon that is nearest to the hero and bites from
 * there; its battle skill comes whenever it has cooled down.
 */
export class PetRole extends BattleRole.links({ mover: Mover, anim: PetRoleAnim, firingPos: maybe(Node) }) {
  attackHitEffect = '';

  heroRole!: HeroRole;
  info!: pet_tj_info;
  attackType = RoleAttackType.Melee;
  state = PetState.Idle;
  orientation_left = true;
  targetRole: EnemyRole | null = null;
  battleProperty = new BattleInfo();
  harmCount = 1;
  /** How far it bites, how far from the hero it hunts, and how far its shots fly. */
  battleRange = 100;
  chaseRange = 500;
  bulletRange = 700;

  private skill: PetSkillBase | null = null;
  private moveSpeed = 100;
  /** Of its attack, as its plain skill says. */
  private finalDamageRatio = 1;
  private attackCooldown = 0;

  // ---- before the battle -------------------------------------------------------------------------------------------

  init(hero: HeroRole, pet: pet_tj_info): void {
    this.heroRole = hero;
    this.info = pet;
    this.attackType = pet.AttackType === 1 ? RoleAttackType.Range : RoleAttackType.Melee;
    this.moveSpeed = hero.mover.speed;
    this.mover.setOrientation(direction => this.updateOrientation(direction));
    this.learnAttack();
    this.learnSkill();
  }

  private learnAttack(): void {
    const { attack, range } = this.heroRole.battleProperty;
    this.battleProperty = fill(new BattleInfo(), { attack: 0, range });
    const skill = this.skillEntry(this.info.Type_Skill_ID1);
    if (!skill) return;
    const row = pet_tj_skill_info.get(skill.skillId);
    this.finalDamageRatio = PetDataManager.getInstance().GetPetSkillDamageByAttr(skill).effectValue1;
    fill(this.battleProperty, { attack, attackSpeed: row?.Des_CD });
  }

  /** Its battle skill, once it is old enough. */
  private learnSkill(): void {
    const pets = PetDataManager.getInstance();
    const skill = this.skillEntry(this.info.Type_Skill_ID3);
    if (!skill || !pets.IsPetSkillUnlock(skill, pets.GetPetById(this.info.ID)!)) return;
    const row = pet_tj_skill_info.get(skill.skillId);
    const act = petSkills[row?.Type_Battle_Skill as PetSkillType];
    if (!act) return;
    this.skill = new PetSkillBase(act);
    this.skill.init(row, pets.GetPetSkillDamageByAttr(skill), this);
    this.skill.setOnSkillEndCallback(() => this.skillEnd());
  }

  private skillEntry(id: number) {
    const pet = PetDataManager.getInstance().GetPetById(this.info.ID);
    return pet?.petInDetailData.petSkillList.find(({ skillId }) => skillId === id) ?? null;
  }

  // ---- every step --------------------------------------------------------------------------------------------------

  override update(dt: number): void {
    if (!this.heroRole) return;
    if (this.attackCooldown > 0) this.attackCooldown -= dt;
    if (this.state === PetState.Attack || this.state === PetState.Skill) return;
    if (this.heroRole.isDie) {
      this.idle();
      return;
    }
    this.targetRole = this.getTarget();
    if (this.useSkill(PetSkillTriggerType.OnApproachTarget)) return;
    if (this.targetRole) this.fight(this.targetRole);
    else this.heel();
  }

  private fight(target: EnemyRole): void {
    const isNear = this.computeDistanceToTarget(target) <= this.battleRange - SLACK;
    if (isNear && this.orientation_left === target.orientation_left) {
      if (this.useSkill(PetSkillTriggerType.OnAttack)) return;
      if (this.attackType === RoleAttackType.Range) this.rangeAttack();
      else this.meleeAttack();
      return;
    }
    const { x, y } = target.node.worldPosition;
    const way = BEHIND + target.getColliderRadius();
    this.mover.setSpeed(2 * this.moveSpeed);
    this.moveToTarget({ x: x + (target.orientation_left ? way : -way), y }, () => {
      this.faceTo(target.node.worldPosition);
      this.idle();
    });
  }

  private heel(): void {
    const { x, y } = this.heroRole.node.worldPosition;
    this.mover.setSpeed(this.moveSpeed);
    this.moveToTarget({ x: x + HEEL, y });
  }

  moveToTarget({ x }: Point, onArrive = () => this.idle()): void {
    const here = this.node.worldPosition;
    if (this.state !== PetState.Move && Math.abs(x - here.x) < THERE) {
      onArrive();
      return;
    }
    this.mover.moveTo({ x, y: here.y }, onArrive);
    this.switchState(PetState.Move);
  }

  getTarget(): EnemyRole | null {
    return EnemyManager.instance.getClosestEnemy(this.heroRole.node.worldPosition, this.chaseRange);
  }

  // ---- attacks -----------------------------------------------------------------------------------------------------

  meleeAttack(): void {
    this.attack(() => this.meleeDamage());
  }

  /** At where its target is now. */
  rangeAttack(): void {
    const aim = this.targetRole!.node.worldPosition;
    const { bullet, AttackAudio_jz: hitSound } = this.info;
    this.attack(() => void this.firebullet(aim, this.finalDamageRatio, bullet, { hitSound }));
  }

  private attack(onHit: () => void): void {
    if (this.attackCooldown > 0) {
      this.idle();
      return;
    }
    this.harmCount = 1;
    this.mover.stop();
    this.switchState(PetState.Attack);
    this.faceTo(this.targetRole!.node.worldPosition);
    this.anim.attack(
      () => this.attackEnd(),
      onHit,
      hits => this.setAttackCount(hits),
    );
  }

  attackEnd(): void {
    this.switchState(PetState.Idle);
  }

  /** It bites. */
  meleeDamage(): void {
    const { targetRole } = this;
    if (!targetRole || this.computeDistanceToTarget(targetRole) > this.battleRange) return;
    this.harmEffect(targetRole.getColliderCenterWorldPos());
    this.harmTarget(targetRole);
    vell.audio.playEffect(Const.Audios + this.info.AttackAudio_jz);
  }

  harmEffect(place: Point): void {
    if (this.attackHitEffect !== '') showEffect(this.attackHitEffect, place);
  }

  harmTarget(enemy: EnemyRole | null, wishes: Partial<DamageValue> = {}): void {
    if (!enemy) {
      vell.log.error('没有目标角色，无法造成伤害');
      return;
    }
    const blow = new DamageValue(this.calculateBulletDamage(1));
    enemy.hit(fill(blow, { finalDamageRatio: this.finalDamageRatio, isPetDamage: true }, wishes));
  }

  /** Its shots fly level, from where it shoots. */
  firebullet(aim: Point | null, ratio: number, prefab: string, shot: PetShot = {}): Promise<Bullet | null> {
    if (!aim) return Promise.resolve(null);
    const { from = this.getFiringPos(), onDamage, grows, ...wishes } = shot;
    const info = new BulletInfo(this.calculateBulletDamage(1), SHOT_SPEED, this.bulletRange);
    fill(info, { damageCorrection: ratio / this.harmCount, isPetDamage: true }, wishes);
    return spawnBullet(this, info, { x: aim.x, y: from.y }, from, Const.Prefab_Bullet + prefab, bullet => {
      if (onDamage) bullet.setDamageComplete(onDamage);
      if (grows) bullet.growFirst(grows);
    });
  }

  getFiringPos(): Point {
    return (this.firingPos ?? this.node).worldPosition;
  }

  calculateBulletDamage(ratio: number): number {
    return this.battleProperty.attack * ((ratio > 0 ? ratio : 1) + this.getTotalDamageAddition());
  }

  getTotalDamageAddition(): number {
    return this.battleProperty.damageModified;
  }

  setAttackCount(hits: number): void {
    this.harmCount = hits;
  }

  // ---- its skill ---------------------------------------------------------------------------------------------------

  useSkill(moment: PetSkillTriggerType): boolean {
    if (this.state === PetState.Skill || !this.skill?.trigger(moment)) return false;
    this.state = PetState.Skill;
    this.harmCount = 1;
    this.mover.stop();
    return true;
  }

  skillEnd(): void {
    this.idle();
  }

  // ---- what it does, and where it looks ----------------------------------------------------------------------------

  switchState(state: PetState): void {
    if (state === this.state) return;
    if (state === PetState.Idle) this.anim.switchAnimState('idle');
    if (state === PetState.Move) this.anim.switchAnimState('walk');
    if (state === PetState.Attack) this.attackCooldown = this.battleProperty.attackSpeed / 1000;
    this.state = state;
  }

  idle(): void {
    this.mover.stop();
    this.switchState(PetState.Idle);
  }

  private faceTo({ x }: Point): void {
    this.updateOrientation({ x: x - this.node.worldPosition.x, y: 0 });
  }

  updateOrientation({ x }: Point): void {
    const isLeft = x < 0;
    if (isLeft !== this.orientation_left) this.anim.setOrientation(!isLeft);
    this.orientation_left = isLeft;
    if (this.firingPos) this.firingPos.x = Math.abs(this.firingPos.x) * (isLeft ? -1 : 1);
  }

  // ---- nobody can hurt it ------------------------------------------------------------------------------------------

  override getColliderRadius(): number {
    return 0;
  }
  override onHpChange(): void {}
  override onDie(): void {}

  recycle(): void {
    this.skill?.breakSkill();
    this.skill = null;
  }
}
