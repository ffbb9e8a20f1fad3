import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import type { SpellHand } from './SpellHand';

/** The colours of the number, and of one that is not enough. */
export const PLENTY = '#b9fff0';
const SHORT = '#ff7a66';

/** The energy for spells: a number, a drop for each whole one, and the next drops filling up. */
export class EnergyRow extends Component.links({
  energyCount: Label,
  /** One for each energy that there is room for. */
  energyLimitList: [Node] as const,
  energyList: [Sprite] as const,
}) {
  show({ energy, maxEnergy, portion, nextPortion }: SpellHand): void {
    const whole = Math.floor(energy);
    this.energyCount.text = maxEnergy > 0 ? whole : '';
    this.energyLimitList.forEach((place, i) => {
      place.active = i < maxEnergy;
    });
    this.energyList.forEach((drop, i) => {
      const isNext = i >= whole && i < whole + portion;
      setFill(drop, i < whole ? 1 : isNext ? nextPortion : 0);
    });
  }

  /** The newest energy draws attention to itself. */
  burst(energy: number): void {
    const drop = this.energyList[Math.floor(energy) - 1]?.node;
    if (!drop) return;
    Engine.running.tweens.stop(drop);
    drop.scale = 1.5;
    tween(drop)
      .to(0.3, { scale: { x: 1, y: 1 } }, { easing: 'backOut' })
      .start();
  }
  /** A card that needs more has been touched: the number says so. */
  refuse(): void {
    const { energyCount } = this;
    const { node } = energyCount;
    Engine.running.tweens.stop(node);
    node.scale = 1.6;
    energyCount.color = SHORT;
    tween(node)
      .to(0.4, { scale: { x: 1, y: 1 } }, { easing: 'backOut' })
      .call(() => {
        energyCount.color = PLENTY;
      })
      .start();
  }
}

/** A picture that does not change is not drawn anew. */
function setFill(drop: Sprite, range: number): void {
  if (drop.fill.range !== range) drop.fill = { range };
}
