/*
 * Keeps one dot in step with one badge kind. It is registered with the manager while enabled, so
 * `type` has to stay the same until it is disabled.
 */
import { Component } from '#engine/Component';
import { maybe } from '#engine/links';
import { Sprite } from '#engine/visuals/Sprite';
import { RedPointType } from '#frame/types/RedPointType';
import { type Badge, RedPointManager } from './RedPointManager';

/** The red dot on a button, as long as something waits behind it. */
export class RedPointItem extends Component.links({ redPoint: maybe(Sprite) }) implements Badge {
  type = RedPointType.None;
  isShow = false;

  override onEnable(): void {
    RedPointManager.instance.register(this.type, this);
    // The manager reaches registered badges alone, so the present state is asked for here.
    this.updateState(RedPointManager.instance.getIsShow(this.type));
  }

  override onDisable(): void {
    RedPointManager.instance.cancelRegister(this.type, this);
  }

  updateState(show: boolean): void {
    if (!this.redPoint) return;
    this.redPoint.node.active = show;
    this.isShow = show;
  }
}
