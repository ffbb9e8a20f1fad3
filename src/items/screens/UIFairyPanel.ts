import { Component } from '#engine/Component';
import type { Point } from '#engine/Node';
import { flyIcons } from '#items/flyingIcons';

/** Stands over the whole screen and takes no touches: what flies here goes on when the popup that it came from is gone. */
export class UIFairyPanel extends Component {
  showSkillItem(start: Point, target: Point, prefab: string, ...values: unknown[]): void {
    flyIcons({ start, target, prefab, parent: this.node, values: [values] });
  }
}
