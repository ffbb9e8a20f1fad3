import type { BattleRole } from '#battle/BattleRole';
import { PriorityControl } from '#battle/PriorityControl';
import { Strength } from '#battle/Strength';
import { Warrior } from '#battle/Warrior';
import { maybe } from '#engine/links';
import { Node, type Point } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { AdditionType } from '#frame/types/AdditionInfo';
import { MonsterSoundType } from '#frame/types/battleKinds';
import type { monster_ty_info } from '#tables/monster_ty_info';
import type { EnemyAnimType } from './EnemyAnimType';
import type { EnemyRole } from './EnemyRole';
import { EnemyRoleAnim } from './EnemyRoleAnim';
import { type AttackType, EnemyMoveType, EnemyStateType, type EnemyType } from './enemyKinds';
import { enemyStats } from './enemyStats';

/** The movement that a state begins with; attacks and skills bring their own. */
const POSES: Partial<Record<EnemyStateType, EnemyAnimType>> = {
  [EnemyStateType.idle]: 'idle',
  [EnemyStateType.move]: 'walk',
  [EnemyStateType.die]: 'die',
  [EnemyStateType.down]: 'die',
  [EnemyStateType.enter]: 'idle',
};
const STANDING = new Set([EnemyStateType.skill, EnemyStateType.die, EnemyStateType.down, EnemyStateType.enter]);

/** A demon's body: what it is made of, how strong it is at the moment, what it does and where it looks. */
export abstract class EnemyBody extends Warrior.links({
  anim: EnemyRoleAnim,
  priorityControl: PriorityControl,
  /** Holds all that is mirrored with it. */
  front: Node,
  /** Where its shots start. */
  firingPos: Node,
  /** Where its bar hangs. */
  hpItemPos: maybe(Node),
  /** Where signs over its head hang. */
  dizzinessPos: maybe(Node),
  /** The height at which its blows land. */
  hitEffectPos: maybe(Node),
  /** Seen only while it walks. */
  moveEffectPos: maybe(Node),
  /** A flash beside its blows. */
  attackEffect: maybe(Puppet),
}) {
  /** The effect of a blow that lands; '' for none. */
  attackHitEffect = '';

  /** Its row; set by `init` with everything else that a life begins with. */
  info!: monster_ty_info;
  state = EnemyStateType.enter;
  targetRole: BattleRole | null = null;
  /** Gone from sight: nobody's target. */
  isVanish = false;

  override isEnemy(): this is EnemyRole {
    return true;
  }

  get enemyType(): EnemyType {
    return this.info.EnemyType;
  }
  get attackType(): AttackType {
    return this.info.AttackType;
  }
  protected get canFly(): boolean {
    return this.info.MoveType === EnemyMoveType.flying;
  }

  // ---- strength ----------------------------------------------------------------------------------------------------

  protected readonly strength = new Strength(enemyStats, ({ speed, attackSpeed }, changed) => {
    if (changed.has(AdditionType.Speed)) this.mover.setSpeed(speed);
    if (changed.has(AdditionType.AttackSpeed)) {
      this.anim.setAnimSpeed('attack', this.strength.base.attackSpeed / attackSpeed);
    }
  });

  /** How far it reaches without modifiers. */
  protected get baseRange(): number {
    return this.strength.base.range;
  }

  // ---- what it does ------------------------------------------------------------------------------------------------

  switchState(state: EnemyStateType): void {
    if (state === this.state || (this.isDie && state !== EnemyStateType.die)) return;
    if (STANDING.has(state)) this.mover.stop();
    if (state === EnemyStateType.idle) {
      this.isBodyguard = false;
      this.harmCount = 1;
    }
    this.state = state;
    this.showState();
    this.setMoveEffect(state === EnemyStateType.move);
  }

  idle(): void {
    this.switchState(EnemyStateType.idle);
  }
  move(): void {
    this.switchState(EnemyStateType.move);
  }

  /** Lets the figure look like what it does. */
  protected showState(): void {
    const pose = this.pose(this.state);
    if (pose) this.anim.switchAnimState(pose);
  }

  /** Some demons stand and walk in a way of their own. */
  protected pose(state: EnemyStateType): EnemyAnimType | null {
    return POSES[state] ?? null;
  }

  setMoveEffect(isShown: boolean): void {
    if (this.moveEffectPos) this.moveEffectPos.active = isShown;
  }

  setBodyguard(isOn: boolean): void {
    this.isBodyguard = isOn;
  }

  // ---- where it is and looks ---------------------------------------------------------------------------------------

  private turned: ((direction: Point) => void) | null = null;

  /** Told where it walks, step by step, and where it turns. */
  setDirectionUpdateCallback(onTurn: ((direction: Point) => void) | null): void {
    this.turned = onTurn;
  }

  faceTarget(point: Point): void {
    const way = point.x - this.node.worldPosition.x;
    if (way < 0 === this.orientation_left) return;
    this.look(way < 0);
    this.turned?.({ x: way, y: 0 });
  }

  /** It walks in a direction. */
  updateOrientation(direction: Point): void {
    if (direction.x === 0) return;
    if (direction.x < 0 !== this.orientation_left) this.look(direction.x < 0);
    this.turned?.(direction);
  }

  protected look(isLeft: boolean): void {
    this.orientation_left = isLeft;
    this.anim.setOrientation(!isLeft);
    this.front.scaleX = -this.forward;
  }

  // ---- effects and sounds -------------------------------------------------------------------------------------------

  override addEffect(...effect: Parameters<Warrior['addEffect']>): void {
    if (!this.isDie) super.addEffect(...effect);
  }

  getAudioByID(type: MonsterSoundType): string {
    const { AttackAudio, AttackAudio_jz, SkillAudio } = this.info;
    switch (type) {
      case MonsterSoundType.Attack:
        return AttackAudio;
      case MonsterSoundType.AttackHit:
        return AttackAudio_jz;
      case MonsterSoundType.Skill:
        return SkillAudio;
      default:
        return '';
    }
  }
}
