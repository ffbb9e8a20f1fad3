import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { fanfare } from '#frame/widgets/fanfare';
import { vip_id_info } from '#tables/vip_id_info';
import { listPrivileges } from './VIPPrivilegeItem';

/** Celebrates the next VIP level, and marks the privileges that it brings. */
export class UIVIPPrivilegepromote extends Component.links({
  bg: ButtonExt,
  openAnim: Puppet,
  oldLevel: Label,
  newLevel: Label,
  vipTitle: Label,
  itemGroup: Node,
}) {
  override onEnable(): void {
    vell.audio.playEffect(`${Const.Audios}level`);
    this.UpdateAnim();
    this.UpdateUI();
  }

  override start(): void {
    this.bg.onClick(() => this.Hide());
  }

  UpdateAnim(): void {
    fanfare(this.openAnim);
  }

  UpdateUI(): void {
    const vip = VIPPrivilegeDataManager.getInstance();
    const level = vip.Data.vipLevel;
    this.oldLevel.text = `VIP${level - 1}`;
    this.newLevel.text = `VIP${level}`;
    this.vipTitle.text = phrase(text('UIVIPPrivilegepromote_n_1'), level, text('UIVIPPrivilegepromote_n_2'));
    const before = vip_id_info.get(level - 1)?.Type ?? [];
    const fresh = vip_id_info.row(level).Type.filter(kind => !before.includes(kind));
    listPrivileges(this.itemGroup, vip.GetVIPPrivilegeByLevel(level), fresh);
  }

  Hide(): void {
    vell.gui.remove(UIID.UIVIPPrivilegepromote);
  }
}
