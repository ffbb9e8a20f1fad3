import { Component } from '#engine/Component';
import { maybe } from '#engine/links';
import { Node } from '#engine/Node';
import { Button } from './Button';

type Change = (on: boolean) => void;

/** A switch with two looks. In a `ToggleGroup` exactly one is on, and pressing that one does nothing. */
export class Toggle extends Button.links({ lit: maybe(Node), unlit: maybe(Node) }) {
  private on = false;
  private readonly listeners: Change[] = [];

  get checked(): boolean {
    return this.on;
  }
  /** Tells everybody who listens, but only when it really changes. */
  set checked(on: boolean) {
    if (on === this.on) return;
    this.on = on;
    this.show();
    for (const listener of [...this.listeners]) listener(on);
    if (on) this.group?.chosen(this);
  }

  onChange(listener: Change): void {
    this.listeners.push(listener);
  }

  override click(): void {
    if (!this.on || !this.group) this.checked = !this.on;
    super.click();
  }

  override onLoad(): void {
    this.show();
  }

  private get group(): ToggleGroup | null {
    for (let node = this.node.parent; node; node = node.parent) {
      const group = node.getComponent(ToggleGroup);
      if (group) return group;
    }
    return null;
  }

  private show(): void {
    if (this.lit) this.lit.active = this.on;
    if (this.unlit) this.unlit.active = !this.on;
  }
}

/** Of the toggles below it one is on: switching one on switches the others off. */
export class ToggleGroup extends Component {
  get toggles(): Toggle[] {
    return this.node.getComponentsInChildren(Toggle);
  }

  chosen(toggle: Toggle): void {
    for (const other of this.toggles) if (other !== toggle) other.checked = false;
  }
}
