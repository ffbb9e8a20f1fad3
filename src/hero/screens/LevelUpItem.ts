import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import type { LevelStat } from '#tables/level_info';
import { STATS } from './levelStats';

/** What a new level gives: attack, defence or HP. */
export class LevelUpItem extends Component.links({ bg: Sprite, icon: Sprite, gain: Label }) {
  UpdateItem(type: LevelStat, value: number): void {
    const { icon, name } = STATS[type];
    this.bg.picture = `${Const.Texture_RoleEquip_LevelUp}djts_bg_${type}`;
    this.icon.picture = Const.Texture_RoleEquip_GrowUp + icon;
    this.gain.text = phrase(text(name), `+${value}`);
  }
}
