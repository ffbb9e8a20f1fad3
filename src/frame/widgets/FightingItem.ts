import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { FloatExtension } from '#frame/util/FloatExtension';

/** A large number that stays: combat power, the damage done in the tower. */
export class FightingItem extends Component.links({ fightingLabel: Label }) {
  SetFighting(value: number): void {
    this.fightingLabel.text = FloatExtension.ToFiveNum(value, 1);
  }
}
