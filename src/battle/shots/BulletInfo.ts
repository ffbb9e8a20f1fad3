import { DamageType } from '#battle/DamageType';
import { ElementType } from '#frame/types/BattleInfo';

/** How a shot flies and what it does. The shot keeps this very record for its whole flight. */
export class BulletInfo {
  /** More damage to bosses, and to everybody else. */
  bossDamageAdditionPercent = 0;
  minionDamageAdditionPercent = 0;
  /** Share of the damage that heals the hero. */
  lifeStealPercent = 0;
  /** What each target passed through takes off the damage, and what is left at least. */
  penetrationDamagePercent = 0;
  minPenetrationDamagePercent = 0;
  isPetDamage = false;

  constructor(
    public damage: number,
    /** Units a second. */
    public speed: number,
    /** How far it flies. */
    public range: number,
    /** Targets it passes through before the one that stops it; 99 for all. */
    public bulletPenetrations = 0,
    /** Radius of its blast; 0 keeps the one of its prefab. */
    public bulletExplosionRange = 0,
    public isCritical = false,
    public hitSound = '',
    public hitRepel = 0,
    /** Share of the target's defence that it ignores. */
    public penetrationRatio = 0,
    public damageType = DamageType.normal,
    /** Factor on the damage of each hit. */
    public damageCorrection = 1,
    public damageAttribute = ElementType.None,
    public chargeToughnessPierce = 0,
    /** Chance to kill a demon, but no boss, that has less than this share of its hit points. */
    public attackLowHpKillProb = 0,
    public attackLowHpKillPercent = 0,
    public isUnavoidable = false,
  ) {}
}
