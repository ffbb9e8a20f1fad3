import { Component } from '#engine/Component';
import { ScrollView } from '#engine/controls/ScrollView';
import { Node } from '#engine/Node';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { fillRows } from '#frame/widgets/fillRows';
import { lock_t_info } from '#tables/lock_t_info';
import { AdvanceNoticeItem } from './AdvanceNoticeItem';
import { LevelAdvanceNoticeDataManager } from './LevelAdvanceNoticeDataManager';
import { takePreviewGifts } from './unlockGifts';

/** What opens on the player's way, with a small gift for each step. */
export class UILevelAdvanceNotice extends Component.links({
  bg: ButtonExt,
  close: ButtonExt,
  scrollView: ScrollView,
  itemGroup: Node,
}) {
  override start(): void {
    this.close.onClick(() => this.Hide());
    this.bg.onClick(() => this.Hide());
  }

  override onEnable(): void {
    this.RefreshItems();
    this.scrollView.scrollTo(0);
  }

  /** What can be taken comes first, then what lies ahead, then what has been taken. */
  RefreshItems(): void {
    const unlocks = LevelAdvanceNoticeDataManager.getInstance();
    const rank = (row: lock_t_info) => (unlocks.isReceivedReward(row.ID) ? 2 : unlocks.isOpen(row) ? 0 : 1);
    const rows = lock_t_info
      .getAll()
      .filter(row => row.Lock_yl === 1)
      .map(row => ({ row, rank: rank(row) }))
      .sort((a, b) => a.rank - b.rank || a.row.Order - b.row.Order);
    fillRows(this.itemGroup, rows, `${Const.Prefab_UI_AdvanceNotice}AdvanceNoticeItem`, (node, { row }) =>
      node.getComponent(AdvanceNoticeItem)!.UpdateItem(row, this),
    );
  }

  OnClickReceiveAll(): void {
    takePreviewGifts();
    this.RefreshItems();
  }

  Hide(): void {
    vell.gui.remove(UIID.UILevelAdvanceNotice);
  }
}
