import type { BattleRole } from '#battle/BattleRole';
import type { DamageValue } from '#battle/DamageValue';
import { happens } from '#battle/happens';
import { BuffType } from '#battle/states/BuffType';
import { AdditionType } from '#frame/types/AdditionInfo';
import { vell } from '#frame/vell';
import { Transformation } from './Transformation';

/** What the dash adds to his usual one, and the seconds between two flames that he leaves behind as he walks. */
const EXTRA_WAY = 20;
const TRAIL = 0.3;

/** Heart-Burning Flames: wings of fire make him fast and careless, and set demons on fire. */
export class BurningFlame extends Transformation {
  private price = 0;
  private crit = 0;

  protected override onInit(): void {
    for (const quality of [2, 5]) {
      if (!this.hasQuality(quality)) continue;
      this.skillData.param1 = this.tier(quality);
      this.price = this.tier(quality, 2);
    }
    for (const quality of [3, 6]) {
      if (!this.hasQuality(quality)) continue;
      this.skillData.param2 = this.tier(quality);
      this.crit = this.tier(quality, 2);
    }
    if (this.hasQuality(4)) this.skillData.param3 = this.tier(4);
  }

  protected override change(): void {
    vell.log.info('释放技能：焚心烈焰');
    const { role } = this;
    const { param1, param7 } = this.skillData;
    this.give(AdditionType.AttackSpeed, param1);
    this.give(AdditionType.Speed, param7);
    this.give(AdditionType.Defense, -this.price);
    this.give(AdditionType.Crit, this.crit);
    if (this.hasQuality(8)) this.give(AdditionType.DmageModified, this.tier(8));
    role.setMeleeDamageCallback(this.attackCallback);
    if (this.hasQuality(7)) role.setWaterHitCallback(this.hitEffect);
    if (!role.isBodyguard) role.dashForward(() => role.idle(), EXTRA_WAY, true);
    role.addEffect('flame_effect', null, role.back);
    role.addEffect('flameLight_effect');
    role.addMoveEffect('littleFlame_effect', TRAIL, true);
  }

  protected override EndEffect(): void {
    const { role } = this;
    role.removeMeleeDamageCallback(this.attackCallback);
    role.removeWaterHitCallback(this.hitEffect);
    role.cancelEffect('flame_effect');
    role.cancelEffect('flameLight_effect');
    role.addMoveEffect('', 0);
  }

  private readonly attackCallback = (enemy: BattleRole): void => {
    if (!happens(this.skillData.param3)) return;
    this.playSound('daoism_10_cf');
    this.setOnFire(enemy);
  };

  private readonly hitEffect = ({ source }: DamageValue): void => {
    if (happens(this.tier(7))) this.setOnFire(source);
  };

  private setOnFire(role: BattleRole | null): void {
    if (role?.isEnemy()) role.addBuff(BuffType.Burning, 0, null, this.role.battleProperty.attack);
  }
}
