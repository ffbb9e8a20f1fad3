import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { Node, type Point } from '#engine/Node';
import { tween } from '#engine/time/Tweens';

/** Units that a spark runs in a second. */
const SPEED = 130;

/** The groove between a talent and one that it builds on. Light runs through it as soon as that one is learned. */
export class UILineItem extends Component.links({
  light: Node,
  /** Runs through the light again and again. */
  spark: Node,
}) {
  /** Between two places of the world: the light comes from the second one. */
  DrawLine(from: Point, to: Point): void {
    const { node, light } = this;
    node.worldPosition = from;
    const end = node.parent!.toLocal(to);
    const way = { x: end.x - node.x, y: end.y - node.y };
    const length = Math.hypot(way.x, way.y);
    node.width = light.height = light.x = length;
    node.angle = (Math.atan2(way.y, way.x) * 180) / Math.PI;
  }

  SetLineLight(isLit: boolean, isSeenComing = true): void {
    const { light } = this;
    Engine.running.tweens.stop(light);
    light.active = isLit;
    light.scaleY = isSeenComing ? 0 : 1;
    if (isLit && isSeenComing) tween(light).to(0.5, { scaleY: 1 }, { easing: 'quadOut' }).start();
  }

  override update(dt: number): void {
    this.spark.y = (this.spark.y + SPEED * dt) % this.light.height;
  }
}
