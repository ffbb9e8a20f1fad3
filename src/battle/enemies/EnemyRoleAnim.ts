import { SpineAnim, WHITE } from '#battle/SpineAnim';
import type { Node } from '#engine/Node';
import { type Tween, tween } from '#engine/time/Tweens';
import type { EnemyAnimType } from './EnemyAnimType';

/** Half of the time that a hit is seen on a demon: so long it turns red, so long it turns back. */
const FLASH = 0.175;
const HURT = { r: 255, g: 140, b: 125, a: 255 };

type Told = (() => void) | null;
type Counted = ((hits: number) => void) | null;

/** Moves a demon's figure, whatever that calls its movements. */
export class EnemyRoleAnim extends SpineAnim {
  idleAnim = 'idle';
  walkAnim = 'walk';
  attackAnim = 'attack';
  skillAnim = 'attack2';
  dieAnim = 'die';

  enemyAnimType: EnemyAnimType | null = null;

  private flash: Tween<any> | null = null;

  override attachTo(node: Node): void {
    super.attachTo(node);
    this.anim.onComplete = () => this.endMovement();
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
    this.enemyAnimType = null;
    this.resume();
    this.recover();
  }
}
