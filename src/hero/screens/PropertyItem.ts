import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import type { LevelStat } from '#tables/level_info';
import { STATS } from './levelStats';

/** One of the three stats that a level of the ladder can give. */
export class PropertyItem extends Component.links({
  frame: Sprite,
  icon: Sprite,
  number: Label,
  shade: Node,
  tick: Node,
}) {
  SetData(type: LevelStat, value: number, isReached: boolean, isTaken: boolean): void {
    const { icon, frame, name } = STATS[type];
    this.icon.picture = Const.Texture_RoleEquip_GrowUp + icon;
    this.frame.picture = Const.Texture_Common_quality + frame;
    this.number.text = phrase(text(name), `+${value}`);
    this.shade.active = !isReached;
    this.tick.active = isReached && isTaken;
  }
}
