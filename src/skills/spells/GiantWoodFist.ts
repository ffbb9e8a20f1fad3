import type { BattleRole } from '#battle/BattleRole';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { happens } from '#battle/happens';
import { BuffType } from '#battle/states/BuffType';
import { vell } from '#frame/vell';
import { HeroSkillBase } from './HeroSkillBase';

/** Seconds between two fists, and how far they stray up and down. */
const PACE = 0.3;
const STRAY = 25;

/** The Juling Fist: fists of wood strike before the hero, push demons back and take root in them. */
export class GiantWoodFist extends HeroSkillBase {
  /** Who is being crushed by roots; one at a time. */
  private crushed: EnemyRole | null = null;

  protected override onInit(): void {
    if (this.hasQuality(2)) this.skillData.param1 = this.tier(2);
    for (const quality of [4, 6]) {
      if (!this.hasQuality(quality)) continue;
      this.skillData.param1 = this.tier(quality);
      this.skillData.param3 = this.tier(quality, 2);
    }
  }

  override executeSkill(): boolean {
    this.role.makeSeal(() => {});
    for (let i = 0; i < this.skillData.param2; i++) this.role.scheduleOnce(() => this.strike(), PACE * i);
    return true;
  }

  private strike(): void {
    const { param1, param3 } = this.skillData;
    const info = this.shot(param1, { hitSound: 'daoism_3', hitRepel: param3 });
    const from = this.ahead(60);
    from.y += vell.random.getRandomInt(-STRAY, STRAY);
    const onDamage = (_: unknown, target: BattleRole) => target.isEnemy() && this.bulletHit(target);
    this.role.firebullet(this.ahead(100), 0, 'giantWoodFist', { info, from, onDamage });
  }

  private bulletHit(enemy: EnemyRole): void {
    if (!this.hasQuality(3) || !happens(this.tier(3))) return;
    const seconds = this.hasQuality(5) ? this.tier(5) : 0;
    enemy.addBuff(BuffType.Immobilize, seconds);
    if (this.hasQuality(7) && (!this.crushed || this.crushed.isDie)) this.crush(enemy, seconds);
  }

  /** Hurts every second. It runs on the demon's own time, so that it ends with its life. */
  private crush(enemy: EnemyRole, seconds: number): void {
    const damage = this.areaDamage(this.tier(7, 2));
    this.crushed = enemy;
    enemy.schedule(() => enemy.hitDamage(damage), 1, seconds);
    this.scheduleOnce(this.letGo, seconds);
  }

  private readonly letGo = (): void => {
    this.crushed = null;
  };
}
