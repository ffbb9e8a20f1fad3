import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { activateVIP } from '#features/vip/vip';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { vip_id_info } from '#tables/vip_id_info';
import { listPrivileges } from './VIPPrivilegeItem';

/** The invitation to VIP: what its last level brings. One video, and the player is in. */
export class UIVIPEnjoy extends Component.links({ itemGroup: Node, ad: ButtonExt, bg: ButtonExt }) {
  override onEnable(): void {
    const last = vip_id_info.getAll().length;
    listPrivileges(this.itemGroup, VIPPrivilegeDataManager.getInstance().GetVIPPrivilegeByLevel(last));
  }

  override start(): void {
    this.bg.onClick(() => this.Hide());
    this.ad.onClick(() => this.OnAd());
  }

  OnAd(): void {
    activateVIP(() => this.Hide());
  }

  Hide(): void {
    vell.gui.remove(UIID.UIVIPEnjoy);
  }
}
