import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import type { EquipSpiritData } from '#frame/types/EquipData';
import { spiritWords } from './statWords';

/** A line on a card: a spirit in the piece and what it adds. */
export class GiveQuickItem extends Component.links({ giveName: Label, giveAddition: Label }) {
  SetData(spirit: EquipSpiritData): void {
    [this.giveName.text, this.giveAddition.text] = spiritWords(spirit);
  }
}
