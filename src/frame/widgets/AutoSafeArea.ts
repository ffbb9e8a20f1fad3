import { Component } from '#engine/Component';
import { Align } from '#engine/controls/Align';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';

/** Keeps a node clear of what the device itself shows at the top of the screen. */
export class AutoSafeArea extends Component {
  override start(): void {
    const height = SDKManager.getSafeHeight();
    const align = this.getComponent(Align);
    if (align) align.edges = { ...align.edges, top: (align.edges.top ?? 0) + height };
    else this.node.y -= height;
  }
}
