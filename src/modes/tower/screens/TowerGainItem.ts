import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { tower_buff_info } from '#tables/tower_buff_info';
import type { UITownTower } from './UITownTower';

/** The kind of `tower_buff` rows that make the Monster King stronger. */
const STRENGTH = 2;

/** A strength or weakness that the Monster King has today; a tap tells what it does. */
export class TowerGainItem extends Component.links({
  skillBgBtn: ButtonExt,
  skillBg: Sprite,
  skillIcon: Sprite,
  skillEffect: Label,
  up: Node,
  down: Node,
}) {
  private towerBuffInfo!: tower_buff_info;
  private uiTownTower!: UITownTower;

  override start(): void {
    this.skillBgBtn.onClick(() => this.uiTownTower.SetSkillDes(this.towerBuffInfo, this.node.worldPosition));
  }

  UpdateData(id: number, tower: UITownTower): void {
    const row = tower_buff_info.get(id);
    if (!row) return;
    const isStrength = row.Type === STRENGTH;
    this.towerBuffInfo = row;
    this.uiTownTower = tower;
    this.skillBg.picture = `${Const.Texture_Common_quality}ty_pzk_${row.Type_dk}`;
    this.skillIcon.picture = Const.Texture_BossSkillIcon + row.Buff_icon;
    this.skillEffect.text = text(isStrength ? 'TowerGainItem_n_1' : 'TowerGainItem_n_2');
    this.skillEffect.color = isStrength ? '#47b548' : '#db3232';
    this.up.active = isStrength;
    this.down.active = !isStrength;
  }
}
