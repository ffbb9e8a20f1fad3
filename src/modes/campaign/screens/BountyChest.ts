import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Sprite } from '#engine/visuals/Sprite';
import { Const } from '#frame/types/Const';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import type { gk_box_info } from '#tables/gk_box_info';

/** A chest for beaten demons as it is seen: shut, shining when it can be opened, and open when it is empty. */
export class BountyChest extends Component.links({ btn: ButtonExt, icon: Sprite, light: Node, redPoint: Node }) {
  show({ Box }: gk_box_info, isFull: boolean, isReceived: boolean): void {
    const picture = `${Const.Texture_LevelSelection}bounty_${Box}`;
    this.icon.picture = isReceived ? `${picture}_open` : picture;
    this.light.active = this.redPoint.active = isFull && !isReceived;
  }
}
