import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { Const } from '#frame/types/Const';
import type { EquipSpiritData } from '#frame/types/EquipData';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { equip_fl_cz_info } from '#tables/equip_fl_cz_info';
import type { AttachQuick } from './AttachQuick';
import { spiritGain, spiritName } from './statWords';

/** A place for a spirit in a worn piece. */
export class QuickItem extends Component.links({
  click: ButtonExt,
  bg: Sprite,
  select: Node,
  icon: Sprite,
  quickName: Label,
  quickAddition: Label,
  lock: Node,
  lockLevel: Label,
  /** The flash in which a rare one appears. */
  light: Puppet,
}) {
  spirit: EquipSpiritData | null = null;
  private tab!: AttachQuick;

  /** `index`: the place, from 0 on. */
  UpdateItem(spirit: EquipSpiritData | null, index: number, tab: AttachQuick): void {
    this.spirit = spirit;
    this.tab = tab;
    this.bg.node.active = spirit !== null;
    this.lock.active = spirit === null;
    this.lockLevel.text = index + 1;
    if (!spirit) return;
    this.icon.picture = Const.Texture_RoleEquip_AttachQuickIcon + equip_fl_cz_info.row(spirit.spiritId).Icon;
    this.bg.picture = `${Const.Texture_RoleEquip_AttachQuick}zbfl_bg_${spirit.spiritquality + 1}`;
    this.quickName.text = spiritName(spirit);
    this.quickAddition.text = spiritGain(spirit);
  }

  SetSelect(isChosen: boolean): void {
    this.select.active = isChosen;
  }

  override start(): void {
    this.click.onClick(() => this.onClick());
  }

  onClick(): void {
    this.tab.onClickItem(this);
  }
}
