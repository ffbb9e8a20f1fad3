import { Component } from '#engine/Component';
import { Engine, STEP } from '#engine/Engine';
import { Node, type Point } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import type { Touch } from '#engine/touch/Touches';

/** A finger must go this far before a press becomes a scroll. */
const BEGIN = 12;
/** Share of the speed that is left after a second of rolling on. */
const ROLL = 0.06;
/** How fast it comes back from beyond an end, in shares of the way for each step. */
const RETURN = 0.18;

/**
 * A window on a longer content, moved by the finger: it rolls on and comes back softly from beyond its ends. The content hangs
 * from the leading edge (top or left) of this node; `offset` says how far it has been moved on from there.
 */
export class ScrollView extends Component.links({ content: Node }) {
  direction: 'vertical' | 'horizontal' = 'vertical';
  /** Switched off while a screen wants the player to look at one place. */
  movable = true;

  private moved = 0;
  /** Length of the window for which the content hangs in its place. */
  private window = 0;
  private speed = 0;
  private dragging = false;
  private last: Point = { x: 0, y: 0 };
  private readonly listeners: (() => void)[] = [];

  get offset(): number {
    return this.moved;
  }
  set offset(offset: number) {
    this.moved = offset;
    const { node, content, direction } = this;
    if (direction === 'vertical') {
      content.y = (1 - node.anchor.y) * node.height - (1 - content.anchor.y) * content.height + offset;
    } else content.x = -node.anchor.x * node.width + content.anchor.x * content.width - offset;
    for (const listener of this.listeners) listener();
  }

  /** The farthest offset at which the window is still full. */
  get end(): number {
    return Math.max(0, this.content[this.side] - this.node[this.side]);
  }

  protected get side(): 'width' | 'height' {
    return this.direction === 'vertical' ? 'height' : 'width';
  }

  /** Told at every movement: of the finger, of rolling on, of an animation. */
  onScroll(listener: () => void): void {
    this.listeners.push(listener);
  }

  /** Goes to an offset, at once or in some seconds; farther than the end is the end. */
  scrollTo(offset: number, seconds = 0): void {
    this.stop();
    const goal = Math.min(Math.max(0, offset), this.end);
    if (seconds === 0) this.offset = goal;
    else
      tween(this as ScrollView)
        .to(seconds, { offset: goal }, { easing: 'quadOut' })
        .real()
        .start();
  }

  /** Ends every movement where it is. */
  stop(): void {
    this.speed = 0;
    Engine.running.tweens.stop(this);
  }

  override attachTo(node: Node): void {
    super.attachTo(node);
    Engine.running.touches.listen(node, touch => this.touched(touch));
  }

  override onEnable(): void {
    this.offset = Math.min(this.moved, this.end);
  }

  override onDisable(): void {
    this.dragging = false;
    this.stop();
  }

  override update(): void {
    const length = this.node[this.side];
    if (length !== this.window) this.offset = Math.min(this.moved, this.end);
    this.window = length;
    if (this.dragging) return;
    const beyond = this.moved < 0 ? this.moved : Math.max(0, this.moved - this.end);
    if (Math.abs(beyond) > 0.5) {
      this.speed = 0;
      this.offset -= beyond * RETURN;
    } else if (Math.abs(this.speed) > 20) {
      this.offset += this.speed * STEP;
      this.speed *= ROLL ** STEP;
    } else if (beyond !== 0) this.offset -= beyond;
  }

  private touched({ phase, point, origin, capture }: Touch): void {
    if (!this.movable) return;
    const axis = this.direction === 'vertical' ? 'y' : 'x';
    if (phase === 'start') {
      this.stop();
      this.last = point;
      return;
    }
    if (phase === 'move') {
      if (!this.dragging) {
        if (Math.abs(point[axis] - origin[axis]) < BEGIN) return;
        this.dragging = true;
        capture();
      }
      const way = (point[axis] - this.last[axis]) * (axis === 'y' ? 1 : -1);
      const beyond = this.moved < 0 || this.moved > this.end;
      this.offset += beyond ? way / 3 : way;
      this.speed = this.speed * 0.4 + (way / STEP) * 0.6;
      this.last = point;
      return;
    }
    this.dragging = false;
  }
}
