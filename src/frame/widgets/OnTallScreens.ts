import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';

/** Seen only where the screen is high enough: an ornament that would otherwise peep out from behind a board. */
export class OnTallScreens extends Component {
  /** Height from which on there is room for it. */
  from = 1500;

  override onEnable(): void {
    this.update();
  }

  override update(): void {
    this.node.opacity = Engine.running.tree.root.height >= this.from ? 255 : 0;
  }
}
