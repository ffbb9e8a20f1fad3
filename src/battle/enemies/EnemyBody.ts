import { maybe } from '../../engine/links';
import { Node, type Point } from '../../engine/Node';
import { BoxSensor } from '../../engine/sensors/BoxSensor';
import { Puppet } from '../../engine/skeleton/Puppet';
import { type AdditionInfo, AdditionType } from '../../frame/types/AdditionInfo';
import type { BattleInfo } from '../../frame/types/BattleInfo';
import { type FlotageType, MonsterSoundType } from '../../frame/types/battleKinds';
import { Const } from '../../frame/types/Const';
import { vell } from '../../frame/vell';
import type { monster_ty_info } from '../../tables/monster_ty_info';
import { BattleManager } from '../BattleManager';
import { BattleRole } from '../BattleRole';
import { BuffProcessor } from '../effects/BuffProcessor';
import { HeldEffects } from '../effects/HeldEffects';
import { Mover } from '../Mover';
import { PriorityControl } from '../PriorityControl';
import { Strength } from '../Strength';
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
export abstract class EnemyBody extends BattleRole.links({
  mover: Mover,
  anim: EnemyRoleAnim,
  collider: BoxSensor,
  buffProcessor: BuffProcessor,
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
  orientation_left = true;
  targetRole: BattleRole | null = null;
  /** Can't be pushed or stunned, until it is idle again. */
  isBodyguard = false;
  /** Gone from sight: nobody's target. */
  isVanish = false;
  /** Hits that the running attack shares its damage among. */
  protected harmCount = 1;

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

  private readonly strength = new Strength(enemyStats, ({ speed, attackSpeed }, changed) => {
    if (changed.has(AdditionType.Speed)) this.mover.setSpeed(speed);
    if (changed.has(AdditionType.AttackSpeed)) {
      this.anim.setAnimSpeed('attack', this.strength.base.attackSpeed / attackSpeed);
    }
  });

  /** Its stats with all modifiers; assigned, they are its stats without them. */
  get battleProperty(): BattleInfo {
    return this.strength.now;
  }
  set battleProperty(stats: BattleInfo) {
    this.strength.base = stats;
  }

  /** How far it reaches without modifiers. */
  protected get baseRange(): number {
    return this.strength.base.range;
  }

  /** Lays a modifier over its stats. */
  addition(info: AdditionInfo): void {
    this.strength.add(info);
  }
  cancelAddition(info: AdditionInfo | null): void {
    this.strength.remove(info);
  }
  protected forgetModifiers(): void {
    this.strength.clear();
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

  setAttackCount(hits: number): void {
    this.harmCount = hits;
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

  /** 1 to the right, -1 to the left. */
  get forward(): 1 | -1 {
    return this.orientation_left ? -1 : 1;
  }

  /** To the side of a fighter, along the ground. */
  computeDistanceToTarget(role: BattleRole | null): number {
    if (!role) return 0;
    const way = Math.abs(this.node.worldPosition.x - role.node.worldPosition.x);
    return Math.max(0, way - role.getColliderRadius());
  }

  isTargetInFrontAndInRange(role: BattleRole, range: number): boolean {
    const way = role.node.worldPosition.x - this.node.worldPosition.x;
    return way * this.forward > 0 && this.computeDistanceToTarget(role) <= range;
  }

  override getColliderRadius(): number {
    return this.collider.worldWidth / 2;
  }

  override getColliderCenterWorldPos(): Point {
    return this.node.toWorld(this.collider.offset);
  }

  // ---- effects, sounds, numbers ------------------------------------------------------------------------------------

  protected readonly effects = new HeldEffects(this);

  /** One effect a name: it stays until `cancelEffect`. */
  addEffect(
    name: string,
    prefab?: string | null,
    parent?: Node | null,
    place?: Point,
    index?: number,
    scale?: number,
  ): void {
    if (!this.isDie) this.effects.add(name, prefab, parent, place, index, scale);
  }
  cancelEffect(name: string): void {
    this.effects.cancel(name);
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

  protected sound(name: string, delay = 0): void {
    if (name === '') return;
    const play = () => vell.audio.playEffect(Const.Audios + name);
    if (delay > 0) this.scheduleOnce(play, delay);
    else play();
  }

  /** A number jumps up over it. */
  protected say(value: number, type: FlotageType, height: number, prefix = ''): void {
    const { x, y } = this.node.worldPosition;
    BattleManager.instance.AddArtFlutterText(value, { x, y: y + height }, type, 0, prefix);
  }
}
