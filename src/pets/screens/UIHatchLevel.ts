import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { pet_g_info } from '#tables/pet_g_info';
import { HatchLevelItem } from './HatchLevelItem';

/** What can be in the three kinds of eggs, a page for each egg level. */
export class UIHatchLevel extends Component.links({
  bg: ButtonExt,
  level: Label,
  leftBtn: ButtonExt,
  rightBtn: ButtonExt,
  hatchLevelGroup: [HatchLevelItem] as const,
}) {
  private selectLevel = 1;

  override onEnable(): void {
    this.UpdatePageMessage(1);
  }

  override start(): void {
    this.bg.onClick(() => this.Hide());
    this.leftBtn.onClick(() => this.OnClickLeftBtn());
    this.rightBtn.onClick(() => this.OnClickRightBtn());
  }

  UpdatePageMessage(level: number): void {
    this.selectLevel = level;
    this.level.text = `Lv.${level}`;
    this.leftBtn.node.active = level > 1;
    this.rightBtn.node.active = level < this.maxLevel;
    const kinds = pet_g_info.getAll().filter(({ Level }) => Level === level);
    this.hatchLevelGroup.forEach((row, i) => row.UpdateItem(i + 1, kinds));
  }

  OnClickLeftBtn(): void {
    this.UpdatePageMessage(Math.max(this.selectLevel - 1, 1));
  }

  OnClickRightBtn(): void {
    this.UpdatePageMessage(Math.min(this.selectLevel + 1, this.maxLevel));
  }

  Hide(): void {
    vell.gui.remove(UIID.UIHatchLevel);
  }

  private get maxLevel(): number {
    return pet_g_info.getAll().at(-1)!.Level;
  }
}
