import { Component } from '#engine/Component';

/** Draws whoever stands lower in front of whoever stands higher. */
export class PriorityControl extends Component {
  /** For actors that change their height all the time. */
  autoUpdate = false;
  /** Raises or lowers the actor for this comparison only. */
  offsetY = 0;

  override onEnable(): void {
    this.updatePriority();
  }

  override update(): void {
    if (this.autoUpdate) this.updatePriority();
  }

  /** `y`: where it counts as standing. */
  updatePriority(y = this.node.y + this.offsetY): void {
    this.node.priority = Math.floor(-100 * y);
  }
}
