import { Component } from '#engine/Component';
import type { ComponentClass, Node } from '#engine/Node';
import { vell } from '#frame/vell';

/** A place on a screen for one figure or the like: whatever was asked for last is shown, however late it comes. */
export class Showcase extends Component {
  private path = '';
  private thing: Node | null = null;
  private prepare: (thing: Node) => void = () => {};

  /**
   * Shows an instance of a prefab behind what else stands there, nothing for "". `prepare` gets the part of it that is asked for
   * by its class, as soon as it is there and also when it was there before.
   */
  show<T extends Component>(path: string, part: ComponentClass<T>, prepare: (part: T) => void): void {
    this.prepare = thing => {
      const found = thing.getComponentInChildren(part);
      if (found) prepare(found);
    };
    if (path !== this.path) this.bring(path);
    else if (this.thing) this.prepare(this.thing);
  }

  clear(): void {
    this.path = '';
    this.thing?.destroy();
    this.thing = null;
  }

  private bring(path: string): void {
    this.clear();
    this.path = path;
    if (path === '') return;
    const arrived = (thing: Node) => {
      // Who is called, sent away and called again may arrive twice.
      if (path !== this.path || this.thing || !this.isValid) {
        thing.destroy();
        return;
      }
      this.thing = this.node.add(thing, 0);
      this.prepare(thing);
    };
    // What could not be had can be asked for again.
    const failed = () => {
      if (path === this.path) this.path = '';
    };
    vell.res.make(path, arrived, failed);
  }
}
