import type { Node, Point } from '../../engine/Node';
import type { BoxSensor } from '../../engine/sensors/BoxSensor';
import type { AdditionInfo } from '../../frame/types/AdditionInfo';
import type { BattleInfo, ElementType } from '../../frame/types/BattleInfo';
import { HeroState } from '../../frame/types/battleKinds';
import type { BuffParam } from '../../frame/types/effectValues';
import { WeaponType } from '../../frame/types/WeaponData';
import type { daoism_info } from '../../tables/daoism_info';
import { BattleRole } from '../BattleRole';
import type { DamageValue } from '../DamageValue';
import type { Box } from '../drops/Box';
import type { BuffProcessor } from '../effects/BuffProcessor';
import type { BuffType } from '../effects/BuffType';
import type { EnemyRole } from '../enemies/EnemyRole';
import type { HpBar } from '../HpBar';
import type { Mover } from '../Mover';
import type { Bullet, BulletHit } from '../shots/Bullet';
import type { BulletInfo } from '../shots/BulletInfo';

/** The hero in a battle: what levels, demons, shots, effects and screens ask of him. */
export abstract class HeroRole extends BattleRole {
  declare mover: Mover;
  declare collider: BoxSensor;
  declare firingPos: Node;

  state = HeroState.Idle;
  orientation_left = true;
  targetEnemy: EnemyRole | null = null;
  buffProcessor: BuffProcessor | null = null;
  shield = 0;
  isInvincible = false;
  /** Can't be knocked back or stunned: during charge attacks and dodges. */
  isBodyguard = false;
  /** The artifact is drawn, not the weapon. */
  isFar = true;
  nearWeaponType = WeaponType.Null;
  farWeaponType = WeaponType.Null;

  /** Stats with all modifiers. */
  abstract get battleProperty(): BattleInfo;
  abstract set battleProperty(stats: BattleInfo);

  // ---- level and driver --------------------------------------------------------------------------------------------

  /** `onReady`: he holds his weapons, the battle may begin. */
  abstract init(hpItem: HpBar | null, stats: BattleInfo, onReady: () => void): void;
  /** Where he walks while there is nobody to fight. */
  abstract setTargetPos(point: Point, onArrive: () => void): void;
  /** A box stands there for him to open. */
  abstract setBox(box: Box): void;
  abstract getTargetBoxCount(): number;
  /** New stats in the middle of a battle. */
  abstract setBattleInfo(stats: BattleInfo): void;
  abstract addLevelUpEffect(): void;
  abstract setShieldChangeCallback(onChange: ((shield: number, maxHp: number) => void) | null): void;
  /** Ends everything that he and his spells have begun. */
  abstract recycle(): void;

  // ---- demons, shots, effects --------------------------------------------------------------------------------------

  abstract override hit(value: DamageValue): number;
  abstract override hitDamage(amount: number, crit?: boolean): number;
  abstract AddHP(amount: number, effect?: string, offset?: Point): void;
  abstract addShield(amount: number): void;
  abstract addShieldByPercent(share: number): void;
  abstract knockBack(distance: number, direction?: Point | null): void;
  abstract dodge(distance?: number, onEnd?: (() => void) | null, direction?: Point | null): void;
  abstract setInvincible(seconds: number): void;

  abstract addBuff(type: BuffType, duration?: number, params?: BuffParam | null, attack?: number): void;
  abstract removeBuff(type: BuffType): void;
  abstract addition(info: AdditionInfo): void;
  abstract cancelAddition(info: AdditionInfo | null): void;
  abstract setWeb(isOn: boolean): void;
  abstract setPoison(isOn: boolean, damage: number): void;
  abstract setRejuvenate(
    isOn: boolean,
    amount: number,
    interval?: number,
    lowHpAmount?: number,
    lowHpRatio?: number,
  ): void;
  abstract setRockShield(isOn: boolean, amount?: number, interval?: number): void;
  abstract setSoulDevourer(isOn: boolean, drain: number, interval?: number): void;
  /** One effect a name. */
  abstract addEffect(name: string, prefab?: string | null, parent?: Node | null, place?: Point, index?: number): void;
  abstract cancelEffect(name: string): void;

  // ---- spells and other abilities ----------------------------------------------------------------------------------

  abstract useSkill(spell: daoism_info): boolean;
  abstract idle(): void;
  abstract switchState(state: HeroState): void;
  abstract updateOrientation(direction: Point): void;
  abstract computeDistanceToTarget(role: BattleRole | null): number;
  abstract getTotalDamageAddition(base: number, isCrit: boolean, element?: ElementType, isSpell?: boolean): number;
  abstract firebullet(
    targetPos: Point | null,
    addition: number,
    prefabName: string,
    info?: BulletInfo | null,
    onDamage?: BulletHit | null,
    firingPos?: Point | null,
    onSpawned?: ((bullet: Bullet) => void) | null,
    isCharge?: boolean,
    hitRepel?: number,
    lowHpKillProb?: number,
    lowHpKillPercent?: number,
    hitSound?: string,
    correctByHits?: boolean,
    speed?: number,
  ): Promise<Bullet | null>;
}
