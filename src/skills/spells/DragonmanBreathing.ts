import { BattleManager } from '#battle/BattleManager';
import type { Bullet } from '#battle/shots/Bullet';
import { DragonLaser } from '#battle/shots/DragonLaser';
import type { Fire } from '#battle/shots/Fire';
import { kindle } from '#battle/shots/kindle';
import { HeroSkillBase } from './HeroSkillBase';

/** Where the ground begins to burn, how far apart the fires are, and the seconds between them. */
const FIRST = 100;
const APART = 180;
const PACE = 0.15;

/** Divine Dragon's Breath: a dragon breathes fire over everybody before the hero, and the ground goes on burning. */
export class DragonmanBreathing extends HeroSkillBase {
  protected override onInit(): void {
    if (this.hasQuality(2)) this.skillData.param1 = this.tier(2);
    if (this.hasQuality(4)) this.skillData.param4 = this.tier(4);
    if (this.hasQuality(6)) this.skillData.param7 = this.tier(6);
  }

  override executeSkill(): boolean {
    this.role.makeSeal(() => {});
    this.playSound();
    const { param1, param8 } = this.skillData;
    const info = this.shot(param1, { bulletPenetrations: 99, hitRepel: param8 });
    const onSpawned = (dragon: Bullet) => this.generateBullet(dragon);
    void this.role.firebullet(this.ahead(100), 0, 'dragonmanBreathingBullet', { info, from: this.hands, onSpawned });
    return true;
  }

  private generateBullet(dragon: Bullet): void {
    if (!(dragon instanceof DragonLaser)) return;
    const { param2, param3, param4 } = this.skillData;
    dragon.setDamageSettings(param3, Math.floor(param4 / param3));
    dragon.setBulletFloat(15, 1);
    if (this.hasQuality(5)) dragon.setBurning(this.tier(5), this.role.battleProperty.attack);
    const { forward } = this.role;
    dragon.setStartAction(() => {
      let way = 0;
      const next = () => {
        this.attackEffect(dragon.node.worldPosition.x + (FIRST + way) * forward);
        way += APART;
      };
      dragon.schedule(next, PACE, Math.floor(param2 / APART) + 1);
    });
  }

  private attackEffect(x: number): void {
    const { level } = BattleManager.instance;
    const { y } = this.role.node.worldPosition;
    if (level) kindle('dragonmanBreathing', level.bulletParent, { x, y }, fire => this.setUp(fire));
  }

  private setUp(fire: Fire): void {
    const { role } = this;
    const { param6, param7 } = this.skillData;
    fire.init(role.collider.group, this.areaDamage(param6), param7);
    if (this.hasQuality(3)) fire.setBurning(this.tier(3), this.tier(3, 2), role.battleProperty.attack);
    if (this.hasQuality(7)) fire.setBurningExplode(this.tier(7, 2));
  }
}
