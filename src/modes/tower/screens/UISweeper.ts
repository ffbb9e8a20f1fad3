import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { FloatExtension } from '#frame/util/FloatExtension';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import { sweep } from '#modes/tower/tower';
import type { gk_level_tower_info } from '#tables/gk_level_tower_info';
import type { UITownTower } from './UITownTower';

/** Tells what a sweep through the tower brings, and asks whether it shall be. */
export class UISweeper extends Component.links({
  performance: Label,
  boxLabel: Label,
  /** Not to be asked again today. */
  hint: ToggleExt,
  confirm: ButtonExt,
  cancel: ButtonExt,
  close: ButtonExt,
}) {
  private info!: gk_level_tower_info;
  private uiTownTower!: UITownTower;

  init(king: gk_level_tower_info, screen: UITownTower): void {
    const tower = TownTowerDataManager.getInstance();
    const damage = tower.Data.todayTowerDamageRecord?.damage ?? 0;
    this.info = king;
    this.uiTownTower = screen;
    this.hint.checked = false;
    this.performance.text = text('UISweeper_n_1') + FloatExtension.ToFiveNum(damage, 0) + text('UISweeper_n_2');
    this.boxLabel.text = `×${tower.calculateBoxCount(king, damage)}`;
  }

  override start(): void {
    this.confirm.onClick(() => this.onConfirmClick());
    for (const button of [this.cancel, this.close]) button.onClick(() => this.Hide());
  }

  private onConfirmClick(): void {
    if (!sweep(this.info, this.hint.checked)) return;
    this.uiTownTower.UpdateItem();
    this.Hide();
  }

  private Hide(): void {
    vell.gui.remove(UIID.UISweeper);
  }
}
