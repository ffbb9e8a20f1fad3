import { SpineAnim, WHITE } from '#battle/SpineAnim';
import { maybe } from '#engine/links';
import { Node } from '#engine/Node';
import { type Tween, tween } from '#engine/time/Tweens';
import { vell } from '#frame/vell';
import type { EnemyAnimType } from './EnemyAnimType';

/** Half of the time that a hit is seen on a demon: so long it turns red, so long it turns back. */
const FLASH = 0.175;
const HURT = { r: 255, g: 140, b: 125, a: 255 };

type Told = (() => void) | null;
type Counted = ((hits: number) => void) | null;

/** Moves a demon's figure, whatever that calls its movements. */
export class EnemyRoleAnim extends SpineAnim.links({
  /** Parts of it that can be turned to somebody; no figure has one yet. */
  attackNode: maybe(Node),
  attackNode2: maybe(Node),
  rotatePos: maybe(Node),
}) {
  idleAnim = 'idle';
  walkAnim = 'walk';
  attackAnim = 'attack';
  skillAnim = 'attack2';
  dieAnim = 'die';

  enemyAnimType: EnemyAnimType | null = null;

  /** What the next attack or skill looks like in place of its own animation. */
  private tempAnimName: string | null = null;
  private flash: Tween<any> | null = null;

  override attachTo(node: Node): void {
    super.attachTo(node);
    this.anim.onComplete = () => {
      if (this.enemyAnimType === 'attack' || this.enemyAnimType === 'attack2') this.tempAnimName = null;
      this.endMovement();
    };
  }

  /** Begins another movement; a frozen demon keeps its pose. */
  switchAnimState(type: EnemyAnimType, loop = true): void {
    if (this.isFrozen || type === this.enemyAnimType) return;
    this.enemyAnimType = type;
    this.playMovement(type, this.getAnimNameByType(type), loop && type !== 'die');
  }

  /** Of an attack that runs already only what it leads to is replaced. */
  attack(onEnd: Told, onHit: Told, onCount: Counted = null): void {
    this.switchAnimState('attack', false);
    this.onEnd = onEnd;
    this.onHit = onHit;
    this.onCount = onCount;
  }

  skill(onEnd: Told, onHit: Told = null, loop = false, onCount: Counted = null): void {
    this.switchAnimState('attack2', loop);
    this.onEnd = onEnd;
    this.onHit = onHit;
    this.onCount = onCount;
  }

  playOnceAnim(type: EnemyAnimType, onEnd: Told, loop = false): void {
    this.switchAnimState(type, loop);
    this.onEnd = onEnd;
  }

  setTempAnimName(name: string | null): void {
    this.tempAnimName = name;
  }

  /** From now on a movement is played faster or slower. */
  setAnimSpeed(type: EnemyAnimType, speed: number): void {
    this.speeds.set(type, speed);
    if (type === this.enemyAnimType && !this.isFrozen) this.setSpeed(speed);
  }

  override recover(): void {
    this.setSpeed((this.enemyAnimType && this.speeds.get(this.enemyAnimType)) ?? 1);
  }

  setAttackRotation(angle: number): void {
    this.turn(this.attackNode, angle);
  }
  setAttackRotation2(angle: number): void {
    this.turn(this.attackNode2, angle);
  }
  setRotation(angle: number): void {
    this.turn(this.rotatePos, angle);
  }

  private turn(part: Node | null, angle: number): void {
    if (!part) {
      vell.log.warn('攻击旋转节点未设置');
      return;
    }
    const goal = angle + (this.anim.node.scaleX > 0 ? 360 : 180);
    tween(part)
      .to(0.15, { angle: goal })
      .call(() => vell.log.info(`攻击旋转完成，目标角度: ${goal}`))
      .start();
  }

  getAnimNameByType(type: EnemyAnimType): string {
    const named: Partial<Record<EnemyAnimType, string>> = {
      idle: this.idleAnim,
      walk: this.walkAnim,
      attack: this.tempAnimName ?? this.attackAnim,
      attack2: this.tempAnimName ?? this.skillAnim,
      die: this.dieAnim,
    };
    return named[type] ?? type;
  }

  /** It is hurt. */
  changeColor(color = HURT): void {
    this.flash?.stop();
    this.setColor(WHITE);
    this.flash = tween(this.anim).to(FLASH, { color }).to(FLASH, { color: WHITE }).start();
  }

  /** A new life begins: nothing of the last one is left on the figure. */
  reset(): void {
    this.flash?.stop();
    this.endBlink();
    this.endFlinch();
    this.setColor(WHITE);
    this.speeds.clear();
    this.enemyAnimType = this.tempAnimName = null;
    this.resume();
    this.recover();
  }
}
