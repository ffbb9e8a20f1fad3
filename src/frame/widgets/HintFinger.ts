import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { TouchArea } from '#engine/touch/TouchArea';
import { Finger } from '#frame/widgets/Finger';

/** Seconds until it points: the screen must have come to rest. */
const PATIENCE = 0.5;
/** The hero's screens do so sooner. */
export const SHORT_PATIENCE = 0.3;

/** Points at one thing until the player touches the screen, wherever that is; his touch does what it would have done. */
export class HintFinger extends Component.links({ click: TouchArea, finger: Finger }) {
  private target: Node | null = null;

  pointAt(target: Node, patience = PATIENCE): void {
    this.target = target;
    this.scheduleOnce(this.show, patience);
  }

  override onLoad(): void {
    this.click.onTouch = ({ phase }) => {
      if (phase === 'start') this.hide();
    };
  }

  override onDisable(): void {
    this.hide();
  }

  private readonly show = (): void => {
    this.click.node.active = true;
    this.finger.MoveFinger(this.target!.worldPosition);
  };

  hide(): void {
    this.unschedule(this.show);
    this.click.node.active = false;
    this.finger.EndAnim();
  }
}
