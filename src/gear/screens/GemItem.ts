import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import type { EquipSlotData } from '#frame/types/EquipData';
import { effectOf } from '#items/itemFacts';
import { lookOf } from '#items/itemLooks';

/** A socket on a card: closed, empty, or with a gem and what that does. */
export class GemItem extends Component.links({ addition: Label, gemIcon: Sprite, gemEmpty: Node, lock: Node }) {
  SetData({ isOpen, gemData }: EquipSlotData): void {
    this.lock.active = !isOpen;
    this.addition.node.active = isOpen;
    this.gemIcon.node.active = isOpen && !!gemData;
    this.gemEmpty.active = isOpen && !gemData;
    this.gemIcon.picture = (gemData && lookOf(gemData)?.icon) ?? '';
    this.addition.text = gemData ? effectOf(gemData) : text('GemItem_n_1');
  }
}
