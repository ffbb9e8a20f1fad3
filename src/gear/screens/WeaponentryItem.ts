import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { RichText } from '#engine/visuals/RichText';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { FormatTool } from '#frame/util/FormatTool';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { equipFramePath } from '#gear/looks';
import type { weapon_fw_info } from '#tables/weapon_fw_info';
import type { WeaponInfoItem } from './WeaponInfoItem';

/** Seen of what is more than one quality away. */
export const SECRET = '????????';

const status = (key: string) => key && `<color=#7B3535>【<u>${text(key)}</u>】</color>`;

/** What a weapon can do from some quality on. The next effect can be read already, the ones after it are secret. */
export class WeaponentryItem extends Component.links({
  des: RichText,
  quality: Sprite,
  lock: Node,
  openDesBtn: ButtonExt,
}) {
  /** Explains the states that the text names; nothing when it names none. */
  private explain: (() => void) | null = null;

  UpdateItem(row: weapon_fw_info, quality: number, card: WeaponInfoItem): void {
    const { Type_ID, Des, Effect0, Effect1, Effect2, Effect3, Effect4, Effect5, Effect6, Buff } = row;
    const isKnown = Type_ID <= quality + 1;
    const values = [Effect0, Effect1, Effect2, Effect3, Effect4, status(Effect5), status(Effect6)];
    this.des.text = isKnown ? FormatTool.FormatString(text(Des), ...values) : SECRET;
    this.quality.picture = equipFramePath(Type_ID);
    this.lock.active = Type_ID > quality;
    const { node } = this;
    node.height = this.openDesBtn.node.height = Math.max(50, this.des.node.height + 12);
    const explain = () => card.OpenWeaponEntryDes(node.toWorld({ x: 0, y: -node.height / 2 }), Buff);
    this.explain = isKnown && Buff.length > 0 && Buff[0] !== 0 ? explain : null;
  }

  override start(): void {
    this.openDesBtn.onClick(() => this.explain?.());
  }
}
