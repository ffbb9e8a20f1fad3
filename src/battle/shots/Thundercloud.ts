import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { HeroRole } from '#battle/hero/HeroRole';
import { BuffType } from '#battle/states/BuffType';
import { ElementType } from '#frame/types/BattleInfo';
import { Bullet } from './Bullet';
import { BulletInfo } from './BulletInfo';
import { SideEffects } from './SideEffects';

/** How high above a demon its bolts begin, how far they reach and how far they hurt. */
const HEIGHT = 300;
const LENGTH = 500;
const BLAST = 200;
/** Strikes that one without a maker waits for him. */
const PATIENCE = 6;

/** A cloud of the hero: it flies over the demons, and every few seconds lightning strikes the nearest one. */
export class Thundercloud extends Bullet {
  private storm = { multiplier: 0, strikes: 0, reach: 0 };
  private usedCount = 0;
  /** What each strike adds to the damage, up to a limit. */
  private growth = { step: 0, cap: 0 };
  private sideEffects = new SideEffects();

  protected override onInit(): void {
    this.collider.enabled = false;
    this.usedCount = 0;
    this.growth = { step: 0, cap: 0 };
    this.sideEffects = new SideEffects();
  }

  /** Strikes at once, and then every `interval` seconds, `strikes` times in all; each may shake its target. */
  setHarmAndTime(multiplier: number, strikes: number, reach = 200, stunChance = 0.3, interval = 1): void {
    this.storm = { multiplier, strikes, reach };
    this.sideEffects.add(stunChance, enemy => enemy.addBuff(BuffType.Shockwave));
    this.schedule(this.strike, interval);
    this.strike();
  }
  enableArmorBreak(chance: number): void {
    this.sideEffects.add(chance, enemy => enemy.addBuff(BuffType.RoleRendArmor));
  }
  enableDamageStacking(step: number, cap: number): void {
    this.growth = { step, cap };
  }
  /** Shakes those who are stunned. */
  enableDizzinessToShockwave(chance: number): void {
    this.sideEffects.add(chance, enemy => enemy.IsDizziness() && enemy.addBuff(BuffType.Shockwave));
  }

  private readonly strike = (): void => {
    const hero = this.role as HeroRole | null;
    this.usedCount++;
    if (hero) this.hurl(hero);
    if (this.usedCount >= (hero ? this.storm.strikes : PATIENCE)) this.recycle();
  };

  private hurl(hero: HeroRole): void {
    const { step, cap } = this.growth;
    const place = { x: this.node.worldPosition.x, y: hero.node.worldPosition.y };
    const target = [hero.orientation_left, !hero.orientation_left]
      .map(left => EnemyManager.instance.getSideClosestEnemy(place, this.storm.reach, left))
      .find(enemy => enemy);
    if (!target) return;
    const { x, y } = target.node.worldPosition;
    const multiplier = this.storm.multiplier + Math.min(step * (this.usedCount - 1), cap);
    const info = new BulletInfo(hero.battleProperty.attack, 0, LENGTH, 0, BLAST);
    info.damageCorrection = hero.getTotalDamageAddition(multiplier, false, ElementType.None, true);
    void hero.firebullet({ x, y }, 0, 'thunder', {
      info,
      from: { x, y: y + HEIGHT },
      onDamage: (_, struck) => this.sideEffects.on(struck),
    });
  }
}
