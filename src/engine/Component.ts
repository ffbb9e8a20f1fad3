import { type LinkSpec, type Links, resolveLinks } from './links';
import type { ComponentClass, Node } from './Node';
import { removeFrom } from './removeFrom';
import { type Callback, Scheduler } from './time/Scheduler';

/**
 * Behaviour on a node. Its life:
 * constructed and links filled, from then on usable, also while its node is in no tree yet;
 * `onLoad` once, when its node is first seen by the tree; `onEnable` every time it is switched on; `start` once, in the step
 * after that and before the first `update`; `update` and `lateUpdate` each step; `onDisable`; `onDestroy`.
 */
export class Component {
  static linkSpec: LinkSpec = {};

  /** Set when the component is added to a node; a rule object that is never added has none. */
  node!: Node;

  #wanted = true;
  #loaded = false;
  #running = false;
  #started = false;
  #ended = false;

  onLoad(): void {}
  onEnable(): void {}
  start(): void {}
  /** `dt`: seconds of game time since the last step. */
  update(_dt: number): void {}
  lateUpdate(_dt: number): void {}
  onDisable(): void {}
  onDestroy(): void {}

  /** Declares the nodes and components that a prefab must bring for this class: `Component.links({ title: Label })`. */
  static links<L extends LinkSpec, B extends abstract new () => Component>(this: B, spec: L) {
    abstract class WithLinks extends (this as any) {
      static linkSpec = { ...Object.getPrototypeOf(this).linkSpec, ...spec };
    }
    return WithLinks as unknown as (abstract new () => InstanceType<B> & Links<L>) & Omit<B, 'prototype'>;
  }

  /** Switches this component off or on, whatever its node does. */
  get enabled(): boolean {
    return this.#wanted;
  }
  set enabled(value: boolean) {
    if (value === this.#wanted) return;
    this.#wanted = value;
    if (value ? this.node?.activeInTree : this.#running) value ? this.wake() : this.sleep();
  }

  /** True from `onEnable` to `onDisable`. */
  get isRunning(): boolean {
    return this.#running;
  }

  get hasStarted(): boolean {
    return this.#started;
  }

  get isValid(): boolean {
    return !this.#ended;
  }

  /** Pictures and skeletons that must be at hand before this is shown for the first time. */
  get assets(): readonly string[] {
    return [];
  }

  getComponent<T extends Component>(wanted: ComponentClass<T>): T | null {
    return this.node.getComponent(wanted);
  }

  /** Takes this component off its node. */
  destroy(): void {
    if (this.#ended) return;
    if (this.#running) this.sleep();
    removeFrom(this.node.components, this);
    this.finish();
  }

  // ---- time --------------------------------------------------------------------------------------------------------

  /** Calls once after some seconds of game time; with 0 in the next step. Waits while the component is switched off. */
  scheduleOnce(callback: Callback, delay = 0): void {
    this.#scheduler.add(callback, { owner: this, delay, times: 1 });
  }

  /** Calls every `interval` seconds, the first time after one interval. */
  schedule(callback: Callback, interval: number, times = Number.POSITIVE_INFINITY): void {
    this.#scheduler.add(callback, { owner: this, delay: interval, interval, times });
  }

  unschedule(callback: Callback): void {
    this.#scheduler.remove(callback, this);
  }

  unscheduleAll(): void {
    this.#scheduler.removeOwner(this);
  }

  /** Schedules of a component wait while it is switched off, but run before it was ever switched on. */
  get isWaiting(): boolean {
    return this.#loaded && !this.#running;
  }

  get #scheduler(): Scheduler {
    return Scheduler.game;
  }

  // ---- called by the tree ------------------------------------------------------------------------------------------

  attachTo(node: Node): void {
    this.node = node;
  }

  /** Fills the declared links from the node and what stands below it. */
  fillLinks(): void {
    resolveLinks(this, (this.constructor as typeof Component).linkSpec);
  }

  load(): void {
    if (this.#loaded || this.#ended) return;
    this.#loaded = true;
    this.onLoad();
  }

  wake(): void {
    if (this.#running || this.#ended || !this.#wanted) return;
    this.load();
    this.#running = true;
    this.node.tree!.woke(this);
    this.onEnable();
  }

  begin(): void {
    if (this.#started || !this.#running) return;
    this.#started = true;
    this.start();
  }

  sleep(): void {
    if (!this.#running) return;
    this.#running = false;
    this.onDisable();
  }

  finish(): void {
    if (this.#ended) return;
    this.#ended = true;
    this.#scheduler.removeOwner(this);
    this.onDestroy();
  }
}
