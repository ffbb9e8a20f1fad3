import type { Node, Point } from '../../engine/Node';
import type { BoxSensor } from '../../engine/sensors/BoxSensor';
import type { AdditionInfo } from '../../frame/types/AdditionInfo';
import type { BattleInfo } from '../../frame/types/BattleInfo';
import type { BuffParam } from '../../frame/types/effectValues';
import type { monster_ty_info } from '../../tables/monster_ty_info';
import { BattleRole } from '../BattleRole';
import type { BuffProcessor } from '../effects/BuffProcessor';
import type { BuffType } from '../effects/BuffType';
import type { Mover } from '../Mover';
import type { EnemyHpBar } from './EnemyHpBar';
import { AttackType, EnemyStateType, EnemyType } from './enemyKinds';

/** A demon in a battle: what levels, the hero, shots and effects ask of it. */
export abstract class EnemyRole extends BattleRole {
  declare mover: Mover;
  declare collider: BoxSensor;
  declare firingPos: Node;
  /** Where signs over its head hang. */
  dizzinessPos: Node | null = null;

  /** Its row; set by `init` with everything else that a life begins with. */
  info!: monster_ty_info;
  enemyType = EnemyType.normal;
  attackType = AttackType.CloseCombat;
  state = EnemyStateType.idle;
  orientation_left = true;
  targetRole: BattleRole | null = null;
  hpItem: EnemyHpBar | null = null;
  buffProcessor: BuffProcessor | null = null;
  /** Gone from sight: nobody's target. */
  isVanish = false;
  isFreeze = false;

  override isEnemy(): this is EnemyRole {
    return true;
  }

  /** Stats with all modifiers. */
  abstract get battleProperty(): BattleInfo;
  abstract set battleProperty(stats: BattleInfo);

  // ---- levels and driver -------------------------------------------------------------------------------------------

  /** Starts a life. */
  abstract init(stats: BattleInfo, info: monster_ty_info): void;
  /** Gets up again, with other stats. */
  abstract resetData(stats: BattleInfo): void;
  abstract setOpenChase(isOpen: boolean): void;
  abstract setEndPoint(point: Point | null, onArrive?: (() => void) | null): void;
  /** The two ways to enter that take time. */
  abstract drop(): void;
  abstract comeOut(): void;
  abstract idle(): void;
  abstract switchState(state: EnemyStateType): void;
  /** Chooses its target again. */
  abstract retarget(): void;
  /** Back to the pool. */
  abstract recycle(): void;

  // ---- the hero, shots and effects ---------------------------------------------------------------------------------

  abstract override hitDamage(amount: number, crit?: boolean, isPet?: boolean): number;
  abstract AddHP(amount: number): void;
  abstract knockBack(distance: number, direction?: Point | null): void;
  abstract reduceToughness(amount: number): void;
  abstract addToughnessTime(seconds: number, atMost: number): void;
  abstract setInvincible(seconds: number): void;
  abstract setVanish(isGone: boolean): void;
  abstract setBodyguard(isOn: boolean): void;

  abstract addBuff(type: BuffType, duration?: number, params?: BuffParam | null, attack?: number): void;
  abstract removeBuff(type: BuffType): void;
  abstract hasBuff(type: BuffType): boolean;
  abstract addition(info: AdditionInfo): void;
  abstract cancelAddition(info: AdditionInfo | null): void;
  abstract setFreeze(isOn: boolean): void;
  abstract setShockwave(isOn: boolean): void;
  abstract setWeb(isOn: boolean): void;
  abstract setSpeed(isSlow: boolean): void;
  abstract setPoison(isOn: boolean, damage: number): void;
  abstract setBurning(isOn: boolean, damage: number, interval?: number): void;
  abstract setBlast(isOn: boolean, damage: number, radius: number, interval?: number): void;
  /** One effect a name. */
  abstract addEffect(
    name: string,
    prefab?: string | null,
    parent?: Node | null,
    place?: Point,
    index?: number,
    scale?: number,
  ): void;
  abstract cancelEffect(name: string): void;

  /** Single slots: a new callback replaces the old one. */
  abstract setMeleeDamageCallback(onHit: ((damage: number, target: BattleRole) => void) | null): void;
  abstract setHpChangeCallback(onChange: ((hp: number, maxHp: number) => void) | null): void;
  abstract setDieCallback(onDie: (() => void) | null): void;
  abstract addDieCallback(onDie: (enemy: EnemyRole) => void): void;
  abstract removeDieCallback(onDie: (enemy: EnemyRole) => void): void;
}
