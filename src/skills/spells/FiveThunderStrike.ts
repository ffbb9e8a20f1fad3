import type { Bullet } from '#battle/shots/Bullet';
import { Laser } from '#battle/shots/Laser';
import { vell } from '#frame/vell';
import { HeroSkillBase } from './HeroSkillBase';

/** Where the lightning comes down: so far before him, out of a cloud so high above his hands. */
const AHEAD = 200;
const HIGH = 245;
/** Seconds between two bolts; the figure is drawn for them. */
const PACE = 0.6;

/** The Five Thunder True Technique: bolt after bolt out of the same cloud, each heavier than the last. */
export class FiveThunderStrike extends HeroSkillBase {
  protected override onInit(): void {
    if (this.hasQuality(2)) this.skillData.param1 = this.tier(2);
    if (this.hasQuality(3)) this.skillData.param4 = this.tier(3);
    if (this.hasQuality(5)) this.skillData.param7 = this.tier(5);
  }

  override executeSkill(): boolean {
    vell.log.info('释放技能：五雷轰顶');
    this.role.makeSeal(() => {});
    const { param1, param8 } = this.skillData;
    const info = this.shot(param1, { bulletPenetrations: 99, hitSound: 'daoism_13', hitRepel: param8 });
    const { x, y } = this.ahead(AHEAD);
    const aim = { x, y: this.role.node.worldPosition.y };
    const from = { x, y: y + HIGH };
    void this.role.firebullet(aim, 0, 'thunder', { info, from, onSpawned: cloud => this.generateBullet(cloud) });
    return true;
  }

  private generateBullet(cloud: Bullet): void {
    if (!(cloud instanceof Laser)) return;
    const { param1, param4, param7 } = this.skillData;
    cloud.laserEffect.play(`strokes${param7}`);
    cloud.setDamageSettings(PACE, param7);
    if (this.hasQuality(4)) cloud.enableArmorBreak(this.tier(4));
    if (this.hasQuality(6)) cloud.enableDamageStacking(this.tier(6), this.tier(6, 2), param1);
    cloud.enableShockwave(param4);
    if (this.hasQuality(7)) cloud.enableDizzinessToShockwave(this.tier(7));
  }
}
