import { Component } from '#engine/Component';
import { BattleManager } from './BattleManager';

/** The shadow of somebody who flies, falls or is thrown stays on the road, and is smaller the higher he is. */
export class GroundShadow extends Component {
  override lateUpdate(): void {
    const { node } = this;
    const { parent } = node;
    const { level } = BattleManager.instance;
    if (!level || !parent) return;
    const height = parent.worldPosition.y - level.getGroundY();
    node.y = -height / parent.scaleY;
    node.scale = Math.max(0.4, 1 - height / 500);
  }
}
