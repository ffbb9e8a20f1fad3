import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import { daoism_info } from '#tables/daoism_info';
import { PropItem } from './PropItem';

/** A group of spells, of which one goes into battle. */
export class PropTypeItem extends Component.links({ des: Label, bg: Sprite, propGroup: [PropItem] as const }) {
  UpdateItem(group: number): void {
    const spells = daoism_info.getAll().filter(({ Type }) => Type === group);
    this.des.text = text(spells[0].Type_name);
    this.bg.picture = `${Const.Texture_Prop}dj_icon_${group}`;
    this.propGroup.forEach((cell, i) => {
      cell.node.active = i < spells.length;
      if (cell.node.active) cell.UpdateItem(spells[i], false, false, true);
    });
  }
}
