import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import type { GameItemData } from '#frame/types/GameItemData';
import { effectOf } from '#items/itemFacts';

const KNOWN = '#ffffff';
const UNKNOWN = '#ffae1a';

/** What a gem does before it is washed, or after. */
export class WashItem extends Component.links({ bg: Sprite, washName: Label, des: Label, newFlag: Node }) {
  UpdateItem(gem: GameItemData | null, isAfter: boolean): void {
    this.bg.picture = `${Const.Texture_GemWash}bsxs_bg_${isAfter ? 2 : 1}`;
    this.washName.text = text(isAfter ? 'WashItem_n_1' : 'WashItem_n_2');
    this.des.text = gem ? effectOf(gem) : '?????';
    this.des.color = gem ? KNOWN : UNKNOWN;
    this.newFlag.active = isAfter && gem !== null;
  }
}
