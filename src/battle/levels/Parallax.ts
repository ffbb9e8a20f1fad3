import { CameraFollow } from '#battle/CameraFollow';
import { Component } from '#engine/Component';

/** Scenery in the distance: it passes by more slowly the further away it is. */
export class Parallax extends Component {
  /** Share of the camera's way that it passes by: 0 goes along with the camera, like the moon; 1 stands still. */
  factor = 1;

  override lateUpdate(): void {
    this.node.x = CameraFollow.instance.place.x * (1 - this.factor);
  }
}
