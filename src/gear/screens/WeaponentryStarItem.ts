import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { RichText } from '#engine/visuals/RichText';
import { text } from '#frame/language/text';
import { FormatTool } from '#frame/util/FormatTool';
import { starsOf } from '#gear/tables';
import type { weapon_fw_info } from '#tables/weapon_fw_info';
import { SECRET } from './WeaponentryItem';

/** What awakes in a weapon with a star. */
export class WeaponentryStarItem extends Component.links({ starNumber: Label, des: RichText, shade: Node }) {
  UpdateItem(row: weapon_fw_info, quality: number): void {
    const { Type_ID, Des, Effect0, Effect1, Effect2, Effect3, Effect4, Effect5, Effect6 } = row;
    const isAwake = Type_ID <= quality;
    const values = [Effect0, Effect1, Effect2, Effect3, Effect4, Effect5, Effect6].map(
      value => `<color=#2A4D00>${value}</color>`,
    );
    this.starNumber.text = starsOf(Type_ID);
    this.shade.active = !isAwake;
    this.des.text = isAwake ? FormatTool.FormatString(text(Des), ...values) : SECRET;
    this.node.height = Math.max(42, this.des.node.height + 12);
  }
}
