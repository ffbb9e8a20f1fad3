import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import type { EquipEntryData } from '#frame/types/EquipData';
import { entryWords } from './statWords';

/** A line on a card: a stat and what the piece adds to it. */
export class AffixItem extends Component.links({ affixName: Label, affixAddition: Label }) {
  SetData(entry: EquipEntryData): void {
    [this.affixName.text, this.affixAddition.text] = entryWords(entry);
  }
}
