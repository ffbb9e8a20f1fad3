import { CameraFollow } from '#battle/camera/CameraFollow';
import { Component } from '#engine/Component';

/** Scenery in the distance: it passes by more slowly the further away it is. */
export class Parallax extends Component {
  /** Share of the camera's way that it passes by: 0 goes along with the camera, like the moon; 1 stands still. */
  factor = 1;
  /** What looks the same every so many units comes along a whole piece at a time, and so never ends. */
  repeat = 0;
  /** How much of it has already passed where the camera is at 0. */
  from = 0;

  override lateUpdate(): void {
    const { factor, repeat, from } = this;
    const { x } = CameraFollow.instance.place;
    const passed = x * factor + from;
    this.node.x = x - passed + (repeat && repeat * Math.round(passed / repeat));
  }
}
