import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import type { Node, Point } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { ButtonExt } from '#frame/widgets/ButtonExt';

const FLIGHT = 0.3;

/** A bubble around the diamonds of a level. Whoever bursts one gets those of all levels. */
export class CollectionAward extends Component.links({ awardBtn: ButtonExt }) {
  private home: Point = { x: 0, y: 0 };

  override attachTo(node: Node): void {
    super.attachTo(node);
    this.home = node.position;
  }

  onClickAwardBtn(): void {
    this.awardBtn.click();
  }

  rest(): void {
    Engine.running.tweens.stop(this.node);
    this.node.position = this.home;
  }

  /** Comes to its place from where the level was gained. */
  riseFrom(start: Point, landed: () => void): void {
    this.node.active = true;
    this.rest();
    this.node.worldPosition = start;
    tween(this.node).to(FLIGHT, { position: this.home }, { easing: 'quadOut' }).call(landed).start();
  }
}
