import { ProgressBar } from '#engine/controls/ProgressBar';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { levelGift, takeDailyGift, watchForLevelGift } from '#features/vip/vip';
import { GameComponent } from '#frame/GameComponent';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { fillRows } from '#frame/widgets/fillRows';
import { isBeingRewarded } from '#items/isBeingRewarded';
import { AwardItem } from '#items/widgets/AwardItem';
import { vip_id_info } from '#tables/vip_id_info';
import { listPrivileges } from './VIPPrivilegeItem';

const vip = () => VIPPrivilegeDataManager.getInstance();
const lastLevel = () => vip_id_info.getAll().length;

/** The player's VIP level and his gift of the day; he leafs through all levels, with the privileges and the gift of each. */
export class UIVIPPrivilege extends GameComponent.links({
  close: ButtonExt,
  vipLevel: Label,
  /** How many videos it still takes. */
  des: Label,
  scheduleBar: ProgressBar,
  scheduleLabelExt: Label,
  /** The gift of the day, before and after it was taken. */
  awardBtn: ButtonExt,
  closeAward: Node,
  open: Node,
  awardBtnLabel: Node,
  /** The level that is shown. */
  title: Label,
  left: ButtonExt,
  right: ButtonExt,
  itemGroup: Node,
  propGroup: Node,
  ad: ButtonExt,
  adCount: Label,
  received: Node,
}) {
  private selectVipLevel = 1;

  override onLoad(): void {
    this.on(GameEvent.Event_VIPPrivilegeChange, () => this.UpdateUI());
  }

  override onEnable(): void {
    this.selectVipLevel = Math.max(1, vip().Data.vipLevel);
    this.UpdateUI();
  }

  override start(): void {
    this.close.onClick(() => this.Hide());
    this.left.onClick(() => this.onLeftClick());
    this.right.onClick(() => this.onRightClick());
    this.ad.onClick(() => this.onAdClick());
    this.awardBtn.onClick(() => this.onEverydayAward());
  }

  // ---- what the player does ----------------------------------------------------------------------------------------

  onLeftClick(): void {
    this.UpdateVIPPrivilegeList(Math.max(this.selectVipLevel - 1, 1));
  }

  onRightClick(): void {
    this.UpdateVIPPrivilegeList(Math.min(this.selectVipLevel + 1, lastLevel()));
  }

  onAdClick(): void {
    if (isBeingRewarded()) return;
    watchForLevelGift(this.selectVipLevel, () => this.UpdateVIPPrivilegeList(this.selectVipLevel));
  }

  onEverydayAward(): void {
    if (!isBeingRewarded() && takeDailyGift()) this.UpdateEverydayAward();
  }

  Hide(): void {
    vell.gui.remove(UIID.UIVIPPrivilege);
  }

  // ---- what is seen ------------------------------------------------------------------------------------------------

  UpdateUI(): void {
    this.UpDateVipMessage();
    this.UpdateVIPPrivilegeList(this.selectVipLevel);
    this.UpdateEverydayAward();
  }

  UpDateVipMessage(): void {
    const { vipLevel, vipAdCount } = vip().Data;
    const next = vip_id_info.get(vipLevel + 1);
    this.vipLevel.text = vipLevel;
    this.scheduleBar.value = next ? vipAdCount / next.AD : 1;
    this.scheduleLabelExt.text = next ? `${vipAdCount}/${next.AD}` : '0/0';
    // The texts open the tags that are closed here.
    this.des.text = next
      ? `${text('UIVIPPrivilege_r_1')}${next.AD - vipAdCount}${text('UIVIPPrivilege_r_2')}${next.ID}</color></outline>`
      : text('UIVIPPrivilege_r_3');
  }

  UpdateEverydayAward(): void {
    const { vipLevel, isGetEverydayAward } = vip().Data;
    const isTaken = vipLevel > 0 && isGetEverydayAward;
    this.open.active = isTaken;
    this.closeAward.active = this.awardBtnLabel.active = !isTaken;
  }

  /** Shows the privileges and the gift of a level. */
  UpdateVIPPrivilegeList(level: number): void {
    this.selectVipLevel = level;
    this.left.node.active = level > 1;
    this.right.node.active = level < lastLevel();
    this.title.text = phrase(text('UIVIPPrivilege_n_1'), level);
    listPrivileges(this.itemGroup, vip().GetVIPPrivilegeByLevel(level));
    fillRows(this.propGroup, levelGift(level), `${Const.Prefab_UI_Common}AwardItem`, (slot, item) =>
      slot.getComponent(AwardItem)!.SetData(item),
    );
    const isTaken = vip().IsGetedVIPPrivilege(level);
    this.received.active = isTaken;
    this.ad.node.active = !isTaken;
    this.adCount.text = `${vip().GetVIPADCount(level)}/${vip_id_info.row(level).AD_n}`;
  }
}
