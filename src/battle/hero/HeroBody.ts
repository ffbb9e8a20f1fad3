import type { BattleRole } from '#battle/BattleRole';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { Strength } from '#battle/Strength';
import type { Bullet } from '#battle/shots/Bullet';
import { maybe } from '#engine/links';
import { Node, type Point } from '#engine/Node';
import { AdditionType } from '#frame/types/AdditionInfo';
import { HeroState } from '#frame/types/battleKinds';
import type { RoleGeniusType } from '#frame/types/effectKinds';
import { WeaponType } from '#frame/types/WeaponData';
import type { GeniusSkillBase } from '#skills/talents/GeniusSkillBase';
import type { GeniusSkillTriggerType } from '#skills/talents/GeniusSkillTriggerType';
import { FarWeapon } from './FarWeapon';
import { type HeroAnimType, heroAnimations } from './HeroAnimType';
import { HeroHooks } from './HeroHooks';
import { HeroRoleAnim } from './HeroRoleAnim';
import { HeroSkinChange } from './HeroSkinChange';
import { heroStats } from './heroStats';

/** Where a held orb hangs on the figure, and what shines behind him. */
const PALM = 'root/bone/bone6';
const CHEST = 'root/bone/bone2/body';

/** Units a second that his steps are drawn for. */
const DRAWN_SPEED = 180;

/** The movement that a state begins with; with an artifact drawn some look different. */
const POSES: Partial<Record<HeroState, HeroAnimType>> = {
  [HeroState.Idle]: 'idle',
  [HeroState.Move]: 'walk',
  [HeroState.Die]: 'die',
  [HeroState.OpenBox]: 'idle',
  [HeroState.Dodge]: 'dodge',
  [HeroState.Dash]: 'dash',
};
const STANDING = new Set([HeroState.Idle, HeroState.Die, HeroState.Throw, HeroState.Stop]);

/** The hero's body: what he is made of, how strong he is at the moment, what he does and where he looks, what he holds. */
export abstract class HeroBody extends HeroHooks.links({
  anim: HeroRoleAnim,
  /** A shadow of him that strikes back for a talent; hidden with its parent. */
  animShadow: maybe(HeroRoleAnim),
  skinChange: HeroSkinChange,
  /** Where his shots start. */
  firingPos: Node,
  /** What shines behind him sways and turns with him. */
  back: Node,
  farWeapon: FarWeapon,
}) {
  state = HeroState.Idle;
  targetEnemy: EnemyRole | null = null;

  override onLoad(): void {
    // Only for the eye: without a screen nobody has to work out where his bones are.
    if (this.node.tree?.changed) this.anim.anim.follow(CHEST, this.back);
    this.addFollowFlipNode(this.back);
  }

  // ---- strength ----------------------------------------------------------------------------------------------------

  protected readonly strength = new Strength(heroStats, ({ speed }, changed) => {
    if (changed.has(AdditionType.Speed)) this.walkAt(speed);
  });

  /** His steps keep pace with the ground. */
  protected walkAt(speed: number): void {
    this.mover.setSpeed(speed);
    const pace = Math.max(0.5, speed / DRAWN_SPEED);
    for (const walk of ['walk', 'walk_tailsman', 'walk_bell', 'walk_orb'] as const) this.anim.setAnimSpeed(walk, pace);
  }

  // ---- what he does ------------------------------------------------------------------------------------------------

  switchState(state: HeroState): void {
    if (state === this.state || this.state === HeroState.Die) return;
    if (STANDING.has(state)) this.mover.stop();
    if (state === HeroState.Idle) this.isBodyguard = false;
    if (state === HeroState.Dodge) this.isBodyguard = true;
    const pose = POSES[state];
    if (pose) this.anim.switchAnimState(this.withWeapon(pose));
    if (state !== HeroState.Attack) this.recycleWaitingBullet();
    this.state = state;
    if (state === HeroState.Die) this.spell = null;
    else this.releaseSpell();
  }

  idle(): void {
    this.switchState(HeroState.Idle);
  }

  /** The form of a movement for the drawn artifact, where there is one. */
  private withWeapon(pose: HeroAnimType): HeroAnimType {
    const special = `${pose}_${WeaponType[this.farWeaponType]}`;
    return this.isFar && heroAnimations.has(special) ? (special as HeroAnimType) : pose;
  }

  /** Throws a paper; `action` when it leaves the hand, or at once when his hands are busy. */
  throw(action: () => void): void {
    this.cast(action, [HeroState.Attack, HeroState.Throw, HeroState.OpenBox], 'playThrowAnim');
  }

  /** Draws a seal; the same. */
  makeSeal(action: () => void): void {
    const busy = [HeroState.Attack, HeroState.Throw, HeroState.OpenBox, HeroState.Dash, HeroState.Dodge];
    this.cast(action, busy, 'playSealAnim');
  }

  private cast(action: () => void, busy: HeroState[], movement: 'playThrowAnim' | 'playSealAnim'): void {
    if (this.state === HeroState.Die) return;
    if (busy.includes(this.state)) {
      action();
      return;
    }
    this.switchState(HeroState.Throw);
    this.spell = action;
    this.anim[movement](() => this.throwEnd());
  }

  /** The spell leaves his hands, and he stands again. */
  throwEnd(): void {
    this.releaseSpell();
    this.idle();
  }

  /** What is about to leave his hands. */
  private spell: (() => void) | null = null;

  /** It has been paid for: whatever interrupts him only makes him let go of it sooner. */
  private releaseSpell(): void {
    const { spell } = this;
    this.spell = null;
    spell?.();
  }

  // ---- where he is and looks ---------------------------------------------------------------------------------------

  private readonly flipping = new Set<Node>();

  /** Turns to the side of a direction. */
  updateOrientation({ x }: Point): void {
    const isLeft = x < 0;
    if (isLeft !== this.orientation_left) this.anim.setOrientation(!isLeft);
    this.orientation_left = isLeft;
    this.firingPos.x = Math.abs(this.firingPos.x) * this.forward;
    for (const node of this.flipping) node.scaleX = this.forward;
  }

  /** From now on a node is mirrored with him. */
  addFollowFlipNode(node: Node): void {
    this.flipping.add(node);
  }
  removeFollowFlipNode(node: Node): void {
    this.flipping.delete(node);
  }

  faceTo(point: Point): void {
    this.updateOrientation({ x: point.x - this.node.worldPosition.x, y: 0 });
  }

  /** To the side of a fighter, as the crow flies. */
  override computeDistanceToTarget(role: BattleRole | null): number {
    if (!role) return 0;
    const from = this.node.worldPosition;
    const to = role.node.worldPosition;
    return Math.hypot(Math.max(0, Math.abs(to.x - from.x) - role.getColliderRadius()), to.y - from.y);
  }

  // ---- what he holds -----------------------------------------------------------------------------------------------

  /** The artifact is drawn, not the weapon. */
  isFar = true;
  nearWeaponType = WeaponType.Null;
  farWeaponType = WeaponType.Null;
  /** An orb in his hand that he is about to throw. */
  private orb: Bullet | null = null;

  switchFarWeapon(): void {
    if (!this.isFar) this.draw(true);
  }
  switchMeleeWeapon(): void {
    if (this.isFar) this.draw(false);
  }

  private draw(isFar: boolean): void {
    this.isFar = isFar;
    this.farWeapon.show(!isFar);
    this.updateSkin();
    this.slots.weaponDrawn.action?.(isFar);
  }

  updateSkin(): void {
    this.skinChange.updateSkin(this.isFar, this.state);
  }

  /** Takes an orb into his hand, where it follows every movement until it is thrown or he does something else. */
  holdBullet(orb: Bullet): void {
    this.recycleWaitingBullet();
    this.orb = orb;
    orb.stopMovement();
    orb.collider.enabled = false;
    // The figure shows an orb of its own until then.
    orb.node.opacity = 0;
    this.anim.anim.follow(PALM, orb.node);
  }

  /** Throws it at the target. */
  fireWaitingBullet(): Bullet | null {
    const { orb, targetEnemy } = this;
    if (!orb) return null;
    this.letGo();
    if (targetEnemy) orb.resetTarget(targetEnemy.getColliderCenterWorldPos());
    orb.startMovement();
    orb.collider.enabled = true;
    return orb;
  }

  /** Drops it. */
  recycleWaitingBullet(): void {
    const { orb } = this;
    this.letGo();
    orb?.recycle();
  }

  private letGo(): void {
    if (!this.orb) return;
    this.anim.anim.unfollow(this.orb.node);
    this.orb.node.opacity = 255;
    this.orb = null;
  }

  // ---- talents -----------------------------------------------------------------------------------------------------

  readonly geniusSkillList = new Map<RoleGeniusType, GeniusSkillBase>();

  getGeniusSkillByType(type: RoleGeniusType): GeniusSkillBase | null {
    return this.geniusSkillList.get(type) ?? null;
  }

  /** It is the moment of some talents. */
  protected useGeniusSkill(moment: GeniusSkillTriggerType): void {
    for (const talent of this.geniusSkillList.values()) talent.trigger(moment);
  }
}
