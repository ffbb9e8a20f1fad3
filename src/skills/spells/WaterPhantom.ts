import type { BattleRole } from '#battle/BattleRole';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import { happens } from '#battle/happens';
import { showEffect } from '#battle/showEffect';
import { BuffType } from '#battle/states/BuffType';
import { AdditionType } from '#frame/types/AdditionInfo';
import { vell } from '#frame/vell';
import { Bonus } from '#skills/Bonus';
import { Transformation } from './Transformation';

/** The Water Phantom: he is hard to hit, and whoever misses him finds nothing but spray. */
export class WaterPhantom extends Transformation {
  private leapsLeft = 0;
  private artifactDamage = 0;
  /** Grows with the health that he has lost. */
  private despair!: Bonus;

  protected override onInit(): void {
    const { role } = this;
    this.despair = new Bonus(role, AdditionType.firearmsIncrease);
    for (const quality of [2, 5]) {
      if (!this.hasQuality(quality)) continue;
      this.skillData.param1 = this.tier(quality);
      this.artifactDamage = this.tier(quality, 2);
    }
    for (const quality of [3, 6]) {
      if (!this.hasQuality(quality)) continue;
      this.skillData.param2 = this.tier(quality);
      this.skillData.param3 = this.tier(quality, 2);
    }
    if (!this.hasQuality(4)) return;
    role.setMeleeDamageCallback(enemy => this.attackCallback(enemy));
    role.setBulletCallback((_, target) => this.attackCallback(target));
  }

  protected override change(): void {
    vell.log.info('释放技能：水型幻影');
    const { role } = this;
    const { param1, param4 } = this.skillData;
    this.leapsLeft = param4;
    this.give(AdditionType.Eva, param1);
    this.give(AdditionType.firearmsIncrease, this.artifactDamage);
    role.setFrostbiteCallback(() => this.Frostbite());
    if (this.hasQuality(7)) role.setWaterHitCallback(this.WaterHitCallback);
    role.addEffect('water_effect', null, role.back);
    role.addEffect('ripple_effect', null, null, { x: 0, y: 0 }, 0);
    this.Frostbite();
  }

  protected override EndEffect(): void {
    const { role } = this;
    role.setFrostbiteCallback(null);
    role.removeWaterHitCallback(this.WaterHitCallback);
    this.despair.set(0);
    role.cancelEffect('water_effect');
    role.cancelEffect('ripple_effect');
  }

  /** Backwards, out of one splash and into another. */
  private Frostbite(): void {
    const { role } = this;
    const splash = () => showEffect('spray_effect', role.node.worldPosition);
    this.playSound('daoism_12_cf');
    splash();
    role.dodge(this.skillData.param3, splash);
    if (--this.leapsLeft <= 0) this.expire();
  }

  private readonly WaterHitCallback = (): void => {
    const { Hp, maxHp } = this.role;
    const steps = Math.ceil((1 - Hp / maxHp) / this.tier(7));
    this.despair.set(Math.min(steps * this.tier(7, 2), this.tier(7, 4)));
  };

  private attackCallback(target: BattleRole): void {
    if (this.isOn && target.isEnemy() && happens(this.tier(4))) target.addBuff(BuffType.Slow);
  }

  /** One splash for everybody: all are slowed down, or nobody. */
  protected override onExpire(): void {
    if (!this.hasQuality(8) || !happens(this.tier(8, 2))) return;
    const here = this.role.node.worldPosition;
    for (const enemy of EnemyManager.instance.getEnemiesInRange(here, this.tier(8))) enemy.addBuff(BuffType.Slow);
  }
}
