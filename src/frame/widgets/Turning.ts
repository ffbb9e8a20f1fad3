import { Component } from '#engine/Component';
import { STEP } from '#engine/Engine';

/** Turns a node for ever, also while the battle stands still. */
export class Turning extends Component {
  /** Degrees a second, counter-clockwise. */
  speed = 12;

  override update(): void {
    this.node.angle += this.speed * STEP;
  }
}
