import type { Node } from '../../engine/Node';
import { type Tween, tween } from '../../engine/time/Tweens';
import { SpineAnim } from '../SpineAnim';
import type { EnemyAnimType } from './EnemyAnimType';

const WHITE = { r: 255, g: 255, b: 255, a: 255 };
/** Half of the time that a hit is seen on a demon: so long it turns red, so long it turns back. */
const FLASH = 0.175;
const HURT = { r: 255, g: 140, b: 125, a: 255 };

type Told = (() => void) | null;
type Counted = ((hits: number) => void) | null;

/**
 * Moves a demon's figure. Its fight is timed by it: a blow hurts when the figure says "attack", and a movement that was asked for with
 * an end is over when the animation is. Whatever cuts it short takes its hits and its end away.
 */
export class EnemyRoleAnim extends SpineAnim {
  idleAnim = 'idle';
  walkAnim = 'walk';
  attackAnim = 'attack';
  skillAnim = 'attack2';
  dieAnim = 'die';

  enemyAnimType: EnemyAnimType | null = null;

  private onEnd: Told = null;
  private onHit: Told = null;
  private onCount: Counted = null;
  private readonly speeds = new Map<EnemyAnimType, number>();
  private flash: Tween<any> | null = null;

  override attachTo(node: Node): void {
    super.attachTo(node);
    this.anim.onEvent = (name, int) => {
      if (name === 'attack') this.onHit?.();
      else if (name === 'attackCount' || name === 'attackCount2') this.onCount?.(int);
    };
    this.anim.onComplete = () => {
      const { onEnd } = this;
      this.onEnd = null;
      onEnd?.();
    };
  }

  /** Begins another movement; a frozen demon keeps its pose. */
  switchAnimState(type: EnemyAnimType, loop = true): void {
    if (this.isFrozen || type === this.enemyAnimType) return;
    this.onEnd = this.onHit = this.onCount = null;
    this.enemyAnimType = type;
    this.playAnim(this.getAnimNameByType(type), loop && type !== 'die');
    this.setSpeed(this.speeds.get(type) ?? 1);
  }

  /** Of an attack that runs already only what it leads to is replaced. */
  attack(onEnd: Told, onHit: Told, onCount: Counted = null): void {
    this.switchAnimState('attack', false);
    Object.assign(this, { onEnd, onHit, onCount });
  }

  skill(onEnd: Told, onHit: Told = null, loop = false, onCount: Counted = null): void {
    this.switchAnimState('attack2', loop);
    Object.assign(this, { onEnd, onHit, onCount });
  }

  playOnceAnim(type: EnemyAnimType, onEnd: Told, loop = false): void {
    this.switchAnimState(type, loop);
    this.onEnd = onEnd;
  }

  /** From now on a movement is played faster or slower. */
  setAnimSpeed(type: EnemyAnimType, speed: number): void {
    this.speeds.set(type, speed);
    if (type === this.enemyAnimType && !this.isFrozen) this.setSpeed(speed);
  }

  override recover(): void {
    this.setSpeed((this.enemyAnimType && this.speeds.get(this.enemyAnimType)) ?? 1);
  }

  getAnimNameByType(type: EnemyAnimType): string {
    const named: Partial<Record<EnemyAnimType, string>> = {
      idle: this.idleAnim,
      walk: this.walkAnim,
      attack: this.attackAnim,
      attack2: this.skillAnim,
      die: this.dieAnim,
    };
    return named[type] ?? type;
  }

  /** It has been hit. */
  changeColor(color = HURT): void {
    this.blink();
    this.flash?.stop();
    this.setColor(WHITE);
    this.flash = tween(this.anim).to(FLASH, { color }).to(FLASH, { color: WHITE }).start();
  }

  /** A new life begins: nothing of the last one is left on the figure. */
  reset(): void {
    this.flash?.stop();
    this.endBlink();
    this.setColor(WHITE);
    this.speeds.clear();
    this.enemyAnimType = null;
    this.resume();
    this.recover();
  }
}
