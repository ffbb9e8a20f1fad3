import { BattleManager } from '#battle/BattleManager';
import type { Point } from '#engine/Node';
import { type Tween, tween } from '#engine/time/Tweens';
import { vell } from '#frame/vell';
import { EnemyBody } from './EnemyBody';
import { EnemyStateType } from './enemyKinds';

/** Those who drop in fall this far. */
const FALL = 600;
/** Seconds that somebody waits in a door, and then needs for the way to the road; there he is full-grown. */
const WAIT = 0.5;
const WAY = 0.75;
const FAR_AWAY = 0.8;
/** How high a knocked one flies, as a share of how far. */
const ARC = 0.66;

/** How a demon moves when it does not walk: how it enters, flies, is pushed and thrown. */
export abstract class EnemyMotion extends EnemyBody {
  isInvincible = false;
  abstract setOpenChase(isOpen: boolean): void;

  /** What moves it against its will, or into the field. */
  private push: Tween<any> | null = null;

  // ---- entering ----------------------------------------------------------------------------------------------------

  /** Falls into the field, in front of everybody. */
  drop(): void {
    this.node.index = -1;
    this.node.opacity = 255;
    this.enter();
    this.collider.enabled = false;
    this.push = tween(this.node)
      .by(0.35, { y: -FALL }, { easing: 'quadIn' })
      .call(() => {
        this.push = null;
        this.idle();
        this.priorityControl.updatePriority();
        this.setOpenChase(true);
        this.collider.enabled = true;
      })
      .start();
  }

  /** Steps out of a door, down to the road. Shots can hit it on the way; one that throws it throws it there. */
  comeOut(): void {
    const { Scale } = this.info;
    this.enter();
    this.node.scale = FAR_AWAY * Scale;
    this.landing = this.groundY;
    this.push = tween(this.node)
      .delay(WAIT)
      .to(WAY, { worldPosition: { y: this.groundY }, scaleX: Scale, scaleY: Scale })
      .call(() => {
        this.push = this.landing = null;
        if (this.state === EnemyStateType.enter) this.idle();
        this.priorityControl.updatePriority();
      })
      .start();
  }

  private enter(): void {
    this.switchState(EnemyStateType.enter);
    this.anim.switchAnimState('walk');
  }

  // ---- pushed and thrown -------------------------------------------------------------------------------------------

  /** Where one that is thrown in mid-air comes down. */
  private landing: number | null = null;

  /** A hit jolts it, and it is back at once. Without a direction away from where it looks. */
  repel(distance = 5, direction: Point | null = null): void {
    if (this.push) return;
    const { node } = this;
    const from = node.worldPosition;
    const goal = this.pushedTo(distance, direction);
    if (!goal) return;
    this.push = tween(node)
      .to(0.1, { worldPosition: { x: goal.x } })
      .to(0.05, { worldPosition: { x: from.x } })
      .call(() => {
        this.push = null;
      })
      .start();
  }

  /** Throws it in a small arc; the latest throw counts. */
  knockBack(distance: number, direction: Point | null = null): void {
    const goal = this.pushedTo(distance, direction);
    if (!goal) return;
    this.stopPush();
    this.flight?.stop();
    const from = this.node.worldPosition;
    this.landing ??= from.y;
    const end = { x: goal.x, y: this.canFly ? this.groundY : this.landing };
    const height = Math.ceil(ARC * distance);
    const { Scale } = this.info;
    const fly = (ratio: number) => {
      this.node.worldPosition = this.calculateParabolaPosition(ratio, from, end, height);
    };
    this.push = tween(this.node)
      .to(0.3, { scaleX: Scale, scaleY: Scale }, { onUpdate: fly })
      .call(() => {
        this.push = this.landing = null;
      })
      .start();
  }

  /** None when it can't be moved, or stands with its back to the wall. */
  private pushedTo(distance: number, direction: Point | null): Point | null {
    if (this.isCarried || this.isBodyguard || this.isInvincible || this.state === EnemyStateType.enter) return null;
    const { x, y } = this.node.worldPosition;
    const side = Math.sign(direction?.x ?? 0) || -this.forward;
    const goal = this.clamped({ x: x + side * distance, y }, this.collider.worldWidth);
    return goal.x === x ? null : goal;
  }

  private stopPush(): void {
    this.push?.stop();
    this.push = null;
  }

  // ---- by its own skills -------------------------------------------------------------------------------------------

  private isCarried = false;

  /** A skill moves it to a place of the world; nobody can push it meanwhile. */
  carryTo(place: Partial<Point>, seconds: number, onArrive: () => void): void {
    this.standStill();
    this.isCarried = true;
    this.push = tween(this.node)
      .to(seconds, { worldPosition: place })
      .call(() => {
        this.standStill();
        onArrive();
      })
      .start();
  }

  // ---- flying ------------------------------------------------------------------------------------------------------

  /** High up, where it cruises; it comes down to strike. */
  protected isFlying = false;
  private flight: Tween<any> | null = null;

  /** Whether it cruises or comes down. */
  setFlyState(isFlying: boolean): void {
    if (isFlying === this.isFlying) return;
    this.isFlying = isFlying;
    if (!isFlying) this.flyToAttackHeight();
  }

  flyToAttackHeight(): void {
    const { Attack_y_min, Attack_y_max } = this.info;
    this.flyToHeight(this.groundY + vell.random.getRandomFloat(Attack_y_min, Attack_y_max));
  }

  /** Down to the road. */
  backToGround(): void {
    this.isFlying = false;
    this.flyToHeight(this.groundY, 0.2);
  }

  /** Puts it at once where it cruises. */
  originalHeight(): void {
    const { Afloat_y_min, Afloat_y_max } = this.info;
    const y = this.groundY + vell.random.getRandomFloat(Afloat_y_min, Afloat_y_max);
    this.node.worldPosition = { x: this.node.worldPosition.x, y };
  }

  /** To a height of the world. */
  flyToHeight(y: number, seconds = 2): void {
    if (this.state === EnemyStateType.enter) return;
    this.flight?.stop();
    this.flight = tween(this.node).to(seconds, { worldPosition: { y } }).start();
  }

  // ---- ground ------------------------------------------------------------------------------------------------------

  protected get groundY(): number {
    return BattleManager.level.getGroundY();
  }

  /** A point, brought between the ends of the level. */
  protected clamped(point: Point, margin: number): Point {
    return BattleManager.level.clampPosition(point, margin);
  }

  /** Whatever moved it besides its legs ends. */
  standStill(): void {
    this.stopPush();
    this.flight?.stop();
    this.landing = null;
    this.isCarried = false;
  }
}
