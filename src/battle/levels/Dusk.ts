import { CameraFollow } from '#battle/camera/CameraFollow';
import { Component } from '#engine/Component';

/** What lies below falls over the scenery while the camera goes from one place to another; before, none of it is there. */
export class Dusk extends Component {
  from = 0;
  to = 1;

  override lateUpdate(): void {
    const passed = (CameraFollow.instance.place.x - this.from) / (this.to - this.from);
    for (const veil of this.node.children) {
      veil.active = passed > 0;
      veil.opacity = 255 * Math.min(1, passed);
    }
  }
}
