import { BuffProcessor } from '#battle/states/BuffProcessor';
import type { BuffType } from '#battle/states/BuffType';
import { HeldEffects } from '#battle/states/HeldEffects';
import { Pulse } from '#battle/states/Pulse';
import type { Point } from '#engine/Node';
import { BoxSensor } from '#engine/sensors/BoxSensor';
import type { AdditionInfo } from '#frame/types/AdditionInfo';
import type { BattleInfo } from '#frame/types/BattleInfo';
import type { FlotageType } from '#frame/types/battleKinds';
import type { BuffParam } from '#frame/types/effectValues';
import { vell } from '#frame/vell';
import { arc } from './arc';
import { BattleManager } from './BattleManager';
import { BattleRole } from './BattleRole';
import { Mover } from './Mover';
import type { Strength } from './Strength';

/** What the hero and the demons have in common: a body that walks and looks to a side, stats that change, and states that come over it. */
export abstract class Warrior extends BattleRole.links({
  mover: Mover,
  collider: BoxSensor,
  buffProcessor: BuffProcessor,
}) {
  orientation_left = true;
  /** Can't be pushed or stunned: in the middle of something strong. */
  isBodyguard = false;
  /** Hits that the running attack shares its damage among. */
  harmCount = 1;

  setAttackCount(hits: number): void {
    this.harmCount = hits;
  }

  // ---- where it is -------------------------------------------------------------------------------------------------

  /** 1 to the right, -1 to the left. */
  get forward(): 1 | -1 {
    return this.orientation_left ? -1 : 1;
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

  readonly calculateParabolaPosition = arc;

  // ---- strength ----------------------------------------------------------------------------------------------------

  protected abstract readonly strength: Strength;

  /** The stats with all modifiers; assigned, they are the stats without them. */
  get battleProperty(): BattleInfo {
    return this.strength.now;
  }
  set battleProperty(stats: BattleInfo) {
    this.strength.base = stats;
  }

  /** Lays a modifier over the stats. It may be changed while it lies there, and counts anew when it is added again. */
  addition(info: AdditionInfo): void {
    this.strength.add(info);
  }
  cancelAddition(info: AdditionInfo | null): void {
    this.strength.remove(info);
  }
  protected forgetModifiers(): void {
    this.strength.clear();
  }

  // ---- states ------------------------------------------------------------------------------------------------------

  /** `duration` 0 keeps the table's; `attack` is the attacker's: what burns or poisons hurts by it. */
  addBuff(type: BuffType, duration = 0, params: BuffParam | null = null, attack = 100): void {
    if (!this.isDie) this.buffProcessor.addBuff(type, this, duration, params, attack);
  }
  removeBuff(type: BuffType): void {
    this.buffProcessor.removeBuff(type);
  }

  private poisonDamage = 0;
  private readonly poison = new Pulse(this, () => this.applyPoisonDamage());
  applyPoisonDamage(): void {
    if (this.isDie) {
      this.setPoison(false, 0);
      return;
    }
    this.hitDamage(this.poisonDamage);
    vell.log.info(`中毒伤害: ${this.poisonDamage}`);
  }
  /** `damage` every second. */
  setPoison(isOn: boolean, damage: number): void {
    this.poisonDamage = damage;
    if (isOn) {
      this.addEffect('poison');
      this.poison.start(1);
    } else {
      this.cancelEffect('poison');
      this.poison.stop();
    }
  }

  // ---- what is seen ------------------------------------------------------------------------------------------------

  protected readonly effects = new HeldEffects(this);

  /** One effect a name: it stays until `cancelEffect`. */
  addEffect(...effect: Parameters<HeldEffects['add']>): void {
    this.effects.add(...effect);
  }
  cancelEffect(name: string): void {
    this.effects.cancel(name);
  }
  clearAllEffects(): void {
    this.effects.clear();
  }

  /** A number jumps up over the head. */
  say(value: number, type: FlotageType, height: number, prefix = ''): void {
    const { x, y } = this.node.worldPosition;
    BattleManager.instance.AddArtFlutterText(value, { x, y: y + height }, type, 0, prefix, !this.isEnemy());
  }
}
