import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import type { VIPPrivilegeEffect } from '#features/vip/VIPPrivilegeType';
import { amountOf } from '#features/vip/vip';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import { FormatTool } from '#frame/util/FormatTool';
import { vell } from '#frame/vell';
import { fillRows } from '#frame/widgets/fillRows';
import { vip_qy_info } from '#tables/vip_qy_info';

const AMOUNT = '#ffd65a';

/** What each privilege is about, by its key. */
const ICONS: Record<number, string> = {
  1: `${Const.Texture_PropIcon}icon_prop_dj_42`,
  2: `${Const.Texture_PropIcon}icon_prop_dj_3`,
  3: `${Const.Texture_PropIcon}icon_prop_dj_8`,
  4: `${Const.Texture_PropIcon}icon_prop_dj_6`,
  5: `${Const.Texture_PropIcon}icon_prop_dj_7`,
  6: `${Const.Texture_PropIcon}icon_prop_dj_10`,
  7: `${Const.Texture_Main}page_1`,
  8: `${Const.Texture_Main}page_2`,
};

/** A privilege in a list, with how much of it there is. */
export class VIPPrivilegeItem extends Component.links({
  privilegeLevel: Label,
  icon: Sprite,
  des: Label,
  newIcon: Node,
}) {
  /** `isNew`: the level before did not have it. */
  SetData(privilege: VIPPrivilegeEffect, place: number, isNew: boolean): void {
    const row = vip_qy_info.get(privilege.vipPrivilegeId);
    if (!row) {
      vell.log.error(`错误的vip特权id:${privilege.vipPrivilegeId}`);
      return;
    }
    this.privilegeLevel.text = phrase(text('UIVIPPrivilegepromote_n_2'), place + 1);
    this.icon.picture = ICONS[privilege.vipPrivilegeId];
    const amount = `<color=${AMOUNT}>${amountOf(privilege)}</color>`;
    this.des.text = FormatTool.FormatString(text(row.Des), amount);
    this.newIcon.active = isNew;
  }
}

/** Fills a list with the privileges of a level. */
export function listPrivileges(list: Node, privileges: readonly VIPPrivilegeEffect[], fresh: readonly number[] = []) {
  fillRows(list, privileges, `${Const.Prefab_UI_VIPPrivilege}VIPPrivilegeItem`, (row, privilege, i) => {
    row.getComponent(VIPPrivilegeItem)!.SetData(privilege, i, fresh.includes(privilege.vipPrivilegeId));
  });
}
