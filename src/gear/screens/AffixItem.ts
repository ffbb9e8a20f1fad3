import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';

/** A line on a card: a stat and what the piece adds to it. */
export class AffixItem extends Component.links({ affixName: Label, affixAddition: Label }) {
  SetData([name, addition]: readonly [name: string, addition: string]): void {
    this.affixName.text = name;
    this.affixAddition.text = addition;
  }
}
