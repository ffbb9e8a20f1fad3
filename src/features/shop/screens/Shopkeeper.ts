import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { Puppet } from '#engine/skeleton/Puppet';
import { tween } from '#engine/time/Tweens';
import { Merchant } from '#hub/screens/Merchant';

/** Who serves at each counter, and the type of his lines in the table `dialogue`. */
const KEEPERS = {
  boxes: { figure: 'uncleChest', lines: 3 },
  daily: { figure: 'oldClapper', lines: 4 },
  vip: { figure: 'masterToad', lines: 5 },
  tower: { figure: 'clerkLedger', lines: 6 },
} as const;
export type Counter = keyof typeof KEEPERS;

/** Seconds in which a shopkeeper comes up from below his counter, and how far. */
const RISE = 0.3;
const DEPTH = 230;

/** The merchant behind a counter: he praises his goods for as long as somebody stands there. */
export class Shopkeeper extends Component.links({ figure: Puppet, speech: Merchant }) {
  serve(counter: Counter): void {
    const { figure, speech } = this;
    const keeper = KEEPERS[counter];
    figure.skeleton = `spine/Role/People/${keeper.figure}`;
    figure.idle = 'idle';
    Engine.running.tweens.stop(figure.node);
    figure.node.y = -DEPTH;
    tween(figure.node).to(RISE, { y: 0 }, { easing: 'backOut' }).real().start();
    speech.updateRoleAndType(keeper.lines);
  }

  override onEnable(): void {
    this.speech.UpdateMusic(true);
  }

  override onDisable(): void {
    this.speech.UpdateMusic(false);
  }
}
