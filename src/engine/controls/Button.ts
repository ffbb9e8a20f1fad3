import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import type { Node } from '#engine/Node';
import { type Tween, tween } from '#engine/time/Tweens';
import type { Touch } from '#engine/touch/Touches';

/** How far a finger may wander before a press is none any more. */
const SLIP = 40;

/** Something to press. It answers also while the battle stands still. */
export class Button extends Component {
  /** Size while it is held down. */
  pressedScale = 0.95;
  /** For a button that stands in another one: a press means this one alone. */
  isInner = false;
  /** For news that are tapped away one after the other: somebody in a hurry doesn't have to wait between them. */
  leadsOn = false;
  /** For what takes something away: where another button has just been pressed, a quick tap doesn't mean this one. */
  hesitates = false;

  private usable = true;
  private held = false;
  private rest = { x: 1, y: 1 };
  private motion: Tween<Node> | null = null;
  private readonly handlers: (() => void)[] = [];

  /** A button that is off takes the touch and does nothing. */
  get interactable(): boolean {
    return this.usable;
  }
  set interactable(value: boolean) {
    this.usable = value;
    if (!value) this.release();
  }

  /** Several may listen; they are called in the order in which they came. */
  onClick(handler: () => void): void {
    this.handlers.push(handler);
  }

  /** What a press does; tutorials call it themselves. */
  click(): void {
    for (const handler of [...this.handlers]) handler();
  }

  override attachTo(node: Node): void {
    super.attachTo(node);
    Engine.running.touches.listen(node, touch => this.touched(touch), undefined, this);
  }

  override onDisable(): void {
    this.release();
  }

  private touched({ phase, point, origin, capture }: Touch): void {
    if (phase === 'start') {
      this.press();
      if (this.isInner) capture();
    }
    if (!this.held || phase === 'start') return;
    const slipped = !this.node.contains(point) && Math.hypot(point.x - origin.x, point.y - origin.y) > SLIP;
    if (phase === 'move' && !slipped) return;
    this.release();
    if (phase !== 'end' || slipped) return;
    Engine.running.touches.pressed(this.node);
    this.click();
  }

  private press(): void {
    if (!this.usable || this.held || !this.enabled) return;
    this.held = true;
    if (!this.motion || this.motion.isOver) {
      this.motion = null;
      // What is still on its way to its size doesn't give way: it would stay as it is now.
      if (Engine.running.tweens.has(this.node)) return;
      this.rest = this.node.scale;
    }
    this.resize(0.08, this.pressedScale);
  }

  private release(): void {
    if (!this.held) return;
    this.held = false;
    if (!this.motion) return;
    if (this.node.activeInTree) this.resize(0.12, 1);
    else this.node.scale = this.rest;
  }

  private resize(seconds: number, factor: number): void {
    const { rest, node } = this;
    this.motion?.stop();
    const scale = { x: rest.x * factor, y: rest.y * factor };
    this.motion = tween(node).to(seconds, { scale }, { easing: 'quadOut' }).real().start();
  }
}
