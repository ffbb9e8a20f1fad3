import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { tell } from '#frame/screens/notices';
import { Const } from '#frame/types/Const';
import { GameItemData } from '#frame/types/GameItemData';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { unlockIcon } from '#items/icons';
import { AwardItem } from '#items/widgets/AwardItem';
import type { lock_t_info } from '#tables/lock_t_info';
import { LevelAdvanceNoticeDataManager } from './LevelAdvanceNoticeDataManager';
import type { UILevelAdvanceNotice } from './UILevelAdvanceNotice';

const [READY, AHEAD] = ['tgyg_bg_3', 'tgyg_bg_4'];

/** One milestone of the preview, with its gift. */
export class AdvanceNoticeItem extends Component.links({
  bg: Sprite,
  bgBtn: ButtonExt,
  icon: Sprite,
  noticeName: Label,
  noticeDes: Label,
  awardItem: AwardItem,
  alreadyReceived: [Node] as const,
  recommend: Node,
  red: Node,
  light: Node,
}) {
  private row!: lock_t_info;
  private screen!: UILevelAdvanceNotice;

  UpdateItem(row: lock_t_info, screen: UILevelAdvanceNotice): void {
    this.row = row;
    this.screen = screen;
    this.icon.picture = unlockIcon(row);
    this.noticeName.text = text(row.Type);
    this.noticeDes.text = text(row.Des);
    this.awardItem.SetData(GameItemData.of(row.Gift_lx, row.Gift_ID, row.Gift_n));
    this.awardItem.setShowInfoAction(() => this.onClickAward());
    this.recommend.active = row.push === 1;

    const { isReceived, isReady } = this;
    this.SetAlreadyReceived(isReceived);
    this.red.active = this.light.active = isReady;
    this.bg.picture = Const.Texture_AdvanceNotice + (isReady ? READY : AHEAD);
  }

  override start(): void {
    this.bgBtn.onClick(() => this.onClickBg());
  }

  SetAlreadyReceived(isReceived: boolean): void {
    for (const mark of this.alreadyReceived) mark.active = isReceived;
  }

  onClickBg(): void {
    if (this.isReceived) tell('TowerAward_n_2');
    else if (this.isReady) this.screen.OnClickReceiveAll();
    else tell('AdvanceNoticeItem_t_1');
  }

  /** What lies ahead can be looked at. */
  private onClickAward(): void {
    if (this.isReceived || this.isReady) {
      this.onClickBg();
      return;
    }
    this.awardItem.setShowInfoAction(null);
    this.awardItem.showInfo();
    this.awardItem.setShowInfoAction(() => this.onClickAward());
  }

  private get isReceived(): boolean {
    return LevelAdvanceNoticeDataManager.getInstance().isReceivedReward(this.row.ID);
  }

  private get isReady(): boolean {
    return LevelAdvanceNoticeDataManager.getInstance().isCanReceiveReward(this.row);
  }
}
