import { Component } from '#engine/Component';
import { Puppet } from '#engine/skeleton/Puppet';

/** Lightning behind a screen. The bolts begin one after another, and so never strike together. */
export class Storm extends Component.links({ bolts: [Puppet] as const }) {
  /** Seconds between the beginnings. */
  between = 0.5;

  override onEnable(): void {
    this.bolts.forEach((bolt, i) => {
      bolt.node.active = false;
      this.scheduleOnce(() => {
        bolt.node.active = true;
        bolt.play('flicker', { loop: true });
      }, i * this.between);
    });
  }

  override onDisable(): void {
    this.unscheduleAll();
  }
}
