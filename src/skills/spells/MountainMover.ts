import type { BattleRole } from '#battle/BattleRole';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import { happens } from '#battle/happens';
import type { Bullet } from '#battle/shots/Bullet';
import { Laser } from '#battle/shots/Laser';
import { BuffType } from '#battle/states/BuffType';
import { HeroSkillBase } from './HeroSkillBase';

/** How far away it finds demons, and how far beside the hero feet land when there are none. */
const REACH = 650;
const BESIDE = 220;
/** Feet that can follow one foot without being cast. */
const MOST_EXTRA = 10;

/** Where a foot is to land. */
interface Mark {
  target: BattleRole | null;
  x: number;
  isLeft: boolean;
}

/** The Tiancan Foot: mountains come down on the demons around the hero, one after the other. */
export class MountainMover extends HeroSkillBase {
  protected override onInit(): void {
    if (this.hasQuality(2)) this.skillData.param1 = this.tier(2);
    if (this.hasQuality(3)) this.skillData.param5 = this.tier(3);
    if (this.hasQuality(4)) this.skillData.param1 = this.tier(4);
    if (this.hasQuality(6)) this.skillData.param2 = this.tier(6);
  }

  override executeSkill(): boolean {
    this.role.makeSeal(() => this.bringDown());
    return true;
  }

  private bringDown(): void {
    const { attack } = this.role.battleProperty;
    const marks = this.chooseMarks();
    for (let i = 0; i < this.skillData.param2; i++) {
      const mark = marks[i % marks.length];
      this.scheduleOnce(() => this.spawnMountain(this.placeOf(mark, i), mark.isLeft, attack, { left: MOST_EXTRA }), i);
    }
  }

  /** The nearest on both sides, or several on the only side where somebody is. */
  private chooseMarks(): Mark[] {
    const { role } = this;
    const here = role.node.worldPosition;
    const enemies = EnemyManager.instance;
    const sides = [role.orientation_left, !role.orientation_left].filter(isLeft =>
      enemies.getSideClosestEnemy(here, REACH, isLeft),
    );
    if (sides.length === 0) return [{ target: null, x: here.x, isLeft: role.orientation_left }];
    return sides.flatMap(isLeft => {
      const targets =
        sides.length === 2
          ? [enemies.getSideClosestEnemy(here, REACH, isLeft)!]
          : enemies.getSideEnemies(here, REACH, isLeft).slice(0, this.skillData.param2);
      return targets.map(target => ({ target, x: target.node.worldPosition.x, isLeft }));
    });
  }

  /** Whoever has died meanwhile is not followed any more; with nobody there it is to both sides of the hero in turn. */
  private placeOf({ target, x }: Mark, i: number): number {
    if (!target) return this.role.node.worldPosition.x + (i % 2 ? -BESIDE : BESIDE);
    return target.isDie ? x : target.node.worldPosition.x;
  }

  /** `extra` is shared by all feet that follow one another. */
  private spawnMountain(x: number, isLeft: boolean, attack: number, extra: { left: number }): void {
    const { param1, param4 } = this.skillData;
    const place = { x, y: this.hands.y };
    const info = this.shot(param1, {
      damage: attack,
      bulletPenetrations: 99,
      hitSound: 'daoism_9',
      hitRepel: param4,
    });
    const onSpawned = (foot: Bullet) => {
      if (foot instanceof Laser) foot.laserEffect.node.scaleX = isLeft ? -1 : 1;
    };
    const onDamage = (_: Bullet, target: BattleRole) => {
      if (!target.isEnemy() || target.isDie) return;
      if (happens(this.skillData.param5)) {
        target.addBuff(this.hasQuality(7) && happens(this.tier(7)) ? BuffType.RoleComa : BuffType.RoleDizziness);
      }
      if (!this.hasQuality(5) || extra.left === 0 || !happens(this.tier(5))) return;
      extra.left--;
      this.spawnMountain(target.node.worldPosition.x, isLeft, this.role.battleProperty.attack, extra);
    };
    void this.role.firebullet(place, 0, 'mountain', { info, from: place, onDamage, onSpawned });
  }
}
