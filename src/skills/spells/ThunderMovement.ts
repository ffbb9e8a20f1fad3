import type { BattleRole } from '#battle/BattleRole';
import { happens } from '#battle/happens';
import { BuffType } from '#battle/states/BuffType';
import { AdditionType } from '#frame/types/AdditionInfo';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { Transformation } from './Transformation';

/** Three Thousand Thunderbolt Movements: energy flows faster, he blocks more, and lightning carries him to his target. */
export class ThunderMovement extends Transformation {
  private extraBlock = 0;

  protected override onInit(): void {
    for (const quality of [2, 5]) {
      if (!this.hasQuality(quality)) continue;
      this.skillData.param1 = this.tier(quality);
      this.skillData.param3 = this.tier(quality, 2);
    }
    for (const quality of [3, 6]) {
      if (!this.hasQuality(quality)) continue;
      this.skillData.param2 = this.tier(quality);
      this.extraBlock = this.tier(quality, 2);
    }
  }

  protected override change(): void {
    vell.log.info('释放技能：三千雷动');
    const { role } = this;
    const { param1, param3, param5 } = this.skillData;
    this.give(AdditionType.EnergyChargeEfficiency, param1);
    this.give(AdditionType.Block, param3);
    this.give(AdditionType.Block, this.extraBlock);
    role.setThunderousState(true, param5, source => this.thunderousBlockEffect(source));
    role.addEffect('thunderous_effect', null, role.back);
    role.addEffect('lightning_effect');
    vell.message.dispatchEvent(GameEvent.Event_EnergyChargeEfficiencyChange);
  }

  protected override EndEffect(): void {
    const { role } = this;
    role.setThunderousState(false, 0, null);
    role.cancelEffect('thunderous_effect');
    role.cancelEffect('lightning_effect');
    vell.message.dispatchEvent(GameEvent.Event_EnergyChargeEfficiencyChange);
  }

  /** Shakes whoever he has blocked, and fills his shield up to a limit. */
  private thunderousBlockEffect(source: BattleRole | null): void {
    const { role } = this;
    if (this.hasQuality(4) && source?.isEnemy() && happens(this.tier(4))) source.addBuff(BuffType.Shockwave);
    if (!this.hasQuality(7)) return;
    const missing = this.tier(7, 2) - role.shield / role.maxHp;
    if (missing > 0) role.addShieldByPercent(Math.min(this.tier(7), missing));
  }
}
