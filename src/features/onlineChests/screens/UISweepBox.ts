import { Component } from '#engine/Component';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { chestsForVideo, claimPointsChest, openChests, pointsStep } from '#features/onlineChests/onlineChests';
import { SweepBoxDataManager } from '#features/onlineChests/SweepBoxDataManager';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { refuse } from '#frame/screens/notices';
import { openedScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { BoxType } from '#frame/types/GameItemType';
import { TimeUtil } from '#frame/util/TimeUtil';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { isBeingRewarded } from '#items/isBeingRewarded';
import { reveal } from '#items/reveal';
import { box_weapon_info } from '#tables/box_weapon_info';
import { chestPicture, SweepBoxItem } from './SweepBoxItem';

const KINDS = [BoxType.BronzeBox, BoxType.SilverBox, BoxType.GoldBox, BoxType.DiamondBox];
/** What the movements of each kind's chest begin with. */
const MOVEMENTS = ['a', 'b', 'c', 'd'];
/** Seconds from the tap until the lid is up. */
const LID = 0.8;

/** The online chests: bronze ones come by themselves, and every opened chest earns points for better ones. */
export class UISweepBox extends Component.links({
  integral: Label,
  /** What the points bring next. */
  integralPrice: Label,
  scheduleBar: ProgressBar,
  littleBoxIcon: Sprite,
  getAward: ButtonExt,
  getAwardLabel: Label,

  bigBoxAnim: Puppet,
  bigBoxEffect: Puppet,
  boxDes: Label,
  countDown: Label,
  left: ButtonExt,
  right: ButtonExt,
  boxGroup: [SweepBoxItem] as const,

  openAward: ButtonExt,
  openAwardLabel: Label,
  red: Node,
  /** Takes the place of `openAward` while there is nothing to open. */
  adGetBox: ButtonExt,
  adGetBoxCount: Label,
  bg: ButtonExt,
  close: ButtonExt,
}) {
  private boxType = BoxType.BronzeBox;
  private isOpening = false;

  override start(): void {
    this.getAward.onClick(() => this.GetBoxAward());
    this.openAward.onClick(() => this.OpenBoxAward());
    this.adGetBox.onClick(() => this.AdGetBox());
    this.left.onClick(() => this.OnClickLeft());
    this.right.onClick(() => this.OnClickRight());
    this.bg.onClick(() => this.Hide());
    this.close.onClick(() => this.Hide());
  }

  override onEnable(): void {
    this.boxType = BoxType.BronzeBox;
    this.UpdateUI();
    this.schedule(this.updateCountDown, 1);
    goOnHere(GuideType.OnlineBoxGuide);
  }

  override onDisable(): void {
    this.unschedule(this.updateCountDown);
  }

  Hide(): void {
    openedScreen('UIMain')?.RefreshMusic();
    vell.gui.remove(UIID.UISweepBox);
  }

  // ---- what is seen ------------------------------------------------------------------------------------------------

  UpdateUI(): void {
    this.showPoints();
    this.showChest();
    this.updateCountDown();
    this.boxGroup.forEach((cell, i) => cell.SetData(KINDS[i], this));
  }

  private showPoints(): void {
    const { integral } = SweepBoxDataManager.getInstance().Data;
    const { Integration, BoxType: kind } = pointsStep();
    const missing = Integration - integral;
    const isFull = missing <= 0;
    this.integral.text = phrase(text('UISweepBox_n_1'), `${integral}/${Integration}`);
    this.scheduleBar.value = integral / Integration;
    this.littleBoxIcon.picture = chestPicture(kind);
    const next = text(box_weapon_info.row(kind + 1).Name);
    this.integralPrice.text = isFull
      ? text('UISweepBox_n_2')
      : phrase(text('UISweepBox_n_4'), missing, text('UISweepBox_n_5'), next);
    this.getAwardLabel.text = text(isFull ? 'UISweepBox_n_3' : 'UISweepBox_n_6');
    this.getAward.node.grey = !isFull;
  }

  private showChest(): void {
    const { boxType } = this;
    const store = SweepBoxDataManager.getInstance();
    this.boxGroup.forEach((cell, i) => cell.SetSelect(KINDS[i] === boxType));
    this.left.node.grey = boxType === KINDS[0];
    this.right.node.grey = boxType === KINDS.at(-1);
    this.boxDes.text = text(box_weapon_info.row(boxType + 1).Des);
    this.bigBoxAnim.play(`${MOVEMENTS[boxType]}_1`, { loop: true });
    this.bigBoxEffect.node.active = false;

    const canOpen = store.canOpenBox(boxType);
    const videos = store.adBoxMaxCount - store.Data.adBoxCount;
    const isForVideo = !canOpen && boxType === BoxType.BronzeBox && videos > 0;
    this.openAward.node.active = !isForVideo;
    this.openAwardLabel.text = text(canOpen ? 'UISweepBox_n_7' : 'UISweepBox_n_6');
    this.openAward.node.grey = !canOpen;
    this.red.active = canOpen;
    this.adGetBox.node.active = isForVideo;
    this.adGetBoxCount.text = `(${videos}/${store.adBoxMaxCount})`;
  }

  private readonly updateCountDown = (): void => {
    const left = SweepBoxDataManager.getInstance().timeToChest();
    const time = () => TimeUtil.countdown(left!);
    this.countDown.text = left === null ? text('UISweepBox_n_8') : phrase(time(), text('UISweepBox_n_9'));
  };

  // ---- choosing a kind ---------------------------------------------------------------------------------------------

  SetSelectBox(kind: BoxType): void {
    this.boxType = kind;
    this.showChest();
  }

  OnClickLeft(): void {
    if (this.boxType === KINDS[0]) refuse('UISweepBox_n_12');
    else this.SetSelectBox(this.boxType - 1);
  }

  OnClickRight(): void {
    if (this.boxType === KINDS.at(-1)) refuse('UISweepBox_n_13');
    else this.SetSelectBox(this.boxType + 1);
  }

  // ---- what the player gets ----------------------------------------------------------------------------------------

  /** All chests of the kind spring open at once, and pay whatever the player looks at by then. */
  OpenBoxAward(): void {
    const { boxType } = this;
    if (this.isOpening || isBeingRewarded()) return;
    if (!SweepBoxDataManager.getInstance().canOpenBox(boxType)) {
      refuse('UISweepBox_n_10');
      return;
    }
    this.isOpening = true;
    vell.audio.playEffect(`${Const.Audios}box`);
    this.bigBoxAnim.play(`${MOVEMENTS[boxType]}_3`);
    this.bigBoxEffect.node.active = true;
    this.bigBoxEffect.play(`${MOVEMENTS[boxType]}_2`);
    reveal(LID, () => {
      this.isOpening = false;
      openChests(boxType);
      this.UpdateUI();
    });
  }

  /** The chest for points. */
  GetBoxAward(): void {
    if (!isBeingRewarded() && claimPointsChest()) this.UpdateUI();
  }

  AdGetBox(): void {
    chestsForVideo(this.boxType, () => this.UpdateUI());
  }
}
