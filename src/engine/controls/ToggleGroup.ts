import { Component } from '#engine/Component';
import { Toggle } from './Toggle';

/** Of the toggles below it one is on: switching one on switches the others off. */
export class ToggleGroup extends Component {
  get toggles(): Toggle[] {
    return this.node.getComponentsInChildren(Toggle);
  }

  chosen(toggle: Toggle): void {
    for (const other of this.toggles) if (other !== toggle) other.checked = false;
  }
}
