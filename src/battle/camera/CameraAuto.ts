import { Component } from '#engine/Component';
import { vell } from '#frame/vell';
import { CameraFollow } from './CameraFollow';

/** Beside the camera: shows at least the size that the game is made for, also on a screen that is narrower. Nothing uses it yet. */
export class CameraAuto extends Component {
  screne_width = 750;
  screne_height = 1334;

  override start(): void {
    const camera = this.getComponent(CameraFollow);
    if (!camera) {
      vell.log.error('Camera component not found on this node.');
      return;
    }
    const height = Math.max(this.screne_height, this.screne_width / camera.getScreenAspect());
    camera.setLensesSize(height / 2, 0);
  }
}
