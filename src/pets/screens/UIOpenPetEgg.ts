import { Component } from '#engine/Component';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { FloatExtension } from '#frame/util/FloatExtension';
import { TimeUtil } from '#frame/util/TimeUtil';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { hatch, hatchForVideo, hatchOne, hatchTen } from '#pets/hatching';
import { PetEggDataManager } from '#pets/PetEggDataManager';
import { PetEggType } from '#pets/PetEggType';
import { PetEggItem } from './PetEggItem';

const { Primary, Intermediate, Advanced } = PetEggType;

const eggs = () => PetEggDataManager.getInstance();

/** Where eggs become pets: one at a time, ten at once, or a few for a video. */
export class UIOpenPetEgg extends Component.links({
  bg: ButtonExt,
  toggleGroup: [ToggleExt] as const,
  primaryCount: Label,
  middleCount: Label,
  advancedCount: Label,
  primaryRed: Node,
  middleRed: Node,
  advancedRed: Node,

  /** The chosen kind. */
  eggName: Label,
  eggIcon: Sprite,
  useCount: Label,
  eggLevel: Label,
  scheduleBar: ProgressBar,
  scheduleLabel: Label,
  petEggGroup: [PetEggItem] as const,
  leftBtn: ButtonExt,
  rightBtn: ButtonExt,
  leftSptire: Node,
  rightSprite: Node,
  issue: ButtonExt,

  freeTime: Label,
  hatch: ButtonExt,
  hatchRed: Node,
  /** One of the two stands beside it: ten eggs at once, or a video while there are fewer. */
  tenHatch: ButtonExt,
  tenHatchRed: Node,
  adHatch: ButtonExt,
  adHatchLabel: Label,
  residue: Label,
}) {
  private selectEggIndex = Primary;

  override onEnable(): void {
    this.selectEggIndex = Primary;
    this.toggleGroup[0].checked = true;
    this.UpdateUI();
  }

  override start(): void {
    this.bg.onClick(() => this.Hide());
    this.toggleGroup.forEach((toggle, i) => toggle.initIndex(i + 1, kind => this.RefreshSelectEgg(kind)));
    this.leftBtn.onClick(() => this.OnClickLeftBtn());
    this.rightBtn.onClick(() => this.OnClickRightBtn());
    this.issue.onClick(() => this.OnIssue());
    this.hatch.onClick(() => this.HatchOneEgg());
    this.tenHatch.onClick(() => this.TenHatchOneEgg());
    this.adHatch.onClick(() => this.AdHatchOneEgg());
  }

  // ---- what the player does ----------------------------------------------------------------------------------------

  RefreshSelectEgg(kind: PetEggType): void {
    if (kind === this.selectEggIndex) return;
    this.selectEggIndex = kind;
    this.UpdateUI();
  }

  OnClickLeftBtn(): void {
    this.toggleGroup[this.selectEggIndex - 2]?.setOn(true);
  }

  OnClickRightBtn(): void {
    this.toggleGroup[this.selectEggIndex]?.setOn(true);
  }

  HatchOneEgg(): void {
    hatchOne(this.selectEggIndex, this.hatched);
  }

  TenHatchOneEgg(): void {
    hatchTen(this.selectEggIndex, this.hatched);
  }

  AdHatchOneEgg(): void {
    hatchForVideo(this.selectEggIndex, this.hatched);
  }

  /** For eggs that were paid for elsewhere. */
  OpenPetEggByCount(kind: PetEggType, count: number): void {
    hatch(kind, count, this.hatched);
  }

  OnIssue(): void {
    vell.gui.open(UIID.UIHatchLevel);
  }

  Hide(): void {
    vell.gui.remove(UIID.UIOpenPetEgg);
  }

  // ---- what is seen ------------------------------------------------------------------------------------------------

  UpdateUI(): void {
    this.RefreshPetEggShow();
    this.RefreshSelectEggShow(this.selectEggIndex);
    this.RefreshPageBtnShow();
  }

  private readonly hatched = () => this.UpdateUI();

  RefreshPetEggShow(): void {
    const show = (kind: PetEggType, label: Label, badge: Node) => {
      const count = eggs().GetPetEggCount(kind);
      label.text = `×${count}`;
      badge.active = count > 0;
    };
    show(Primary, this.primaryCount, this.primaryRed);
    show(Intermediate, this.middleCount, this.middleRed);
    show(Advanced, this.advancedCount, this.advancedRed);
  }

  RefreshSelectEggShow(kind: PetEggType): void {
    const count = eggs().GetPetEggCount(kind);
    this.eggName.text = text(`UIOpenPetEgg_n_${kind + 2}`);
    this.eggIcon.picture = `${Const.Texture_Pet_PetEgg}cwd_icon_${kind}`;
    this.useCount.text = phrase(text('UIOpenPetEgg_r_1'), count);
    this.showLevel(kind);
    const best = eggs().GetPetEggProbability(kind).slice(-this.petEggGroup.length);
    this.petEggGroup.forEach((row, i) => {
      row.node.active = i < best.length;
      if (row.node.active) row.UpdateItem(best[i]);
    });

    this.hatchRed.active = count > 0;
    this.tenHatch.node.active = this.tenHatchRed.active = count >= 10;
    this.adHatch.node.active = count < 10;
    this.adHatchLabel.text = phrase(
      text('UIOpenPetEgg_n_6'),
      FloatExtension.ToChineseNum(eggs().GetPetEggAdOpenCount(kind)),
      text('UIOpenPetEgg_n_7'),
    );
    const allowed = eggs().GetPetEggMaxLookAdCount(kind);
    const left = Math.max(allowed - eggs().GetPetEggLookAdCount(kind), 0);
    this.residue.text = phrase(text('UIOpenPetEgg_n_8'), `${left}/${allowed}`);

    this.unschedule(this.RefreshFreeTimeShow);
    this.freeTime.node.active = kind === Primary;
    if (kind !== Primary) return;
    this.schedule(this.RefreshFreeTimeShow, 1);
    this.RefreshFreeTimeShow();
  }

  private showLevel(kind: PetEggType): void {
    this.eggLevel.text = `Lv.${eggs().GetPetEggLevel(kind)}`;
    const [exp, needed] = [eggs().GetPetEggExp(kind), eggs().GetPetEggLevelExp(kind)];
    // There is nothing to reach beyond the last level.
    this.scheduleBar.value = needed === 0 ? 1 : exp / needed;
    this.scheduleLabel.text = needed === 0 ? '0/0' : `${exp}/${needed}`;
  }

  /** Counts the time to the free egg, and says when it is there. */
  private readonly RefreshFreeTimeShow = (): void => {
    const left = eggs().timeToFreeEgg();
    if (left > 0) {
      const time = TimeUtil.countdown(left);
      this.freeTime.text = phrase(text('UIOpenPetEgg_n_2'), time);
      return;
    }
    this.freeTime.text = text('UIOpenPetEgg_n_1');
    this.hatchRed.active = true;
    this.unschedule(this.RefreshFreeTimeShow);
  };

  RefreshPageBtnShow(): void {
    this.leftSptire.active = this.selectEggIndex > Primary;
    this.rightSprite.active = this.selectEggIndex < this.toggleGroup.length;
  }
}
