import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import { FormatTool } from '#frame/util/FormatTool';
import { percent } from '#frame/util/percent';
import { TimeUtil } from '#frame/util/TimeUtil';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { levelBuffIcon } from '#items/icons';
import type { LevelBuffParam } from '#modes/campaign/LevelBuffParam';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { seatRest, takeBuff } from '#modes/campaign/levelBuffs';
import { gk_buff_info } from '#tables/gk_buff_info';
import type { UILevelSelection } from './UILevelSelection';

/** A seat of the level map: the help that works in the next battles, or one that can be taken along. */
export class LevelPropItem extends Component.links({
  bgBtn: ButtonExt,
  frame: Sprite,
  icon: Sprite,
  des: Label,
  activate: ButtonExt,
  /** Ends the rest of the seat at once. */
  adBtn: ButtonExt,
  downTime: Label,
  /** Seen while the help is at work. */
  effective: Node,
  rounds: Label,
}) {
  private row!: gk_buff_info;
  private map!: UILevelSelection;

  override start(): void {
    for (const button of [this.bgBtn, this.activate]) button.onClick(() => this.OnItemClick());
    this.adBtn.onClick(() => this.OnAdClick());
  }

  UpdateItem({ buffId, buffRounds }: LevelBuffParam, map: UILevelSelection): void {
    const row = gk_buff_info.row(buffId);
    this.row = row;
    this.map = map;
    this.frame.picture = `${Const.Texture_Common_quality}ty_pzk_${row.Type_dk}`;
    this.icon.picture = levelBuffIcon(row);
    const gains = [percent(row.Param1, 0), percent(row.Param2), percent(row.Param3)];
    this.des.text = FormatTool.FormatString(text(row.Des), ...gains);

    const isActive = LevelSelectionDataManager.getInstance().IsBuffActivated(buffId);
    this.effective.active = isActive;
    this.rounds.text = FormatTool.FormatString(text('LevelPropItem_n_1'), buffRounds);
    this.unschedule(this.UpdateDownTime);
    this.activate.node.active = this.adBtn.node.active = false;
    if (isActive) return;
    this.schedule(this.UpdateDownTime, 1);
    this.UpdateDownTime();
  }

  OnItemClick(): void {
    takeBuff(this.row, () => this.map.UpdateLevelProp());
  }

  /** The seat may have woken since the button was shown; then nobody has to watch a video. */
  OnAdClick(): void {
    this.OnItemClick();
  }

  /** While the seat rests a video can wake it; then its help is free. */
  private readonly UpdateDownTime = (): void => {
    const rest = seatRest(this.row);
    this.adBtn.node.active = rest > 0;
    this.activate.node.active = rest <= 0;
    this.downTime.text = TimeUtil.countdown(rest);
    if (rest <= 0) this.unschedule(this.UpdateDownTime);
  };
}
