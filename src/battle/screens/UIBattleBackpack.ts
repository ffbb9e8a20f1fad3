import { BattleManager } from '#battle/BattleManager';
import { Component } from '#engine/Component';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Loot } from './Loot';

/** The pause: what the battle has brought so far, and the way out, which leaves all of it behind. */
export class UIBattleBackpack extends Component.links({
  loot: Loot,
  exit: ButtonExt,
  continue: ButtonExt,
  close: ButtonExt,
}) {
  override start(): void {
    this.continue.onClick(() => this.onContinueClick());
    this.close.onClick(() => this.onContinueClick());
    this.exit.onClick(() => this.onExitClick());
  }

  override onEnable(): void {
    const { awardList, expAward } = BattleManager.instance;
    this.loot.show(awardList, expAward, () => {});
  }

  onContinueClick(): void {
    vell.gui.remove(UIID.UIBattleBackpack);
  }

  /** The doors close over this screen. A battle that was decided in the same moment has a screen of its own. */
  onExitClick(): void {
    const driver = BattleManager.instance;
    if (driver.isGameOver) this.onContinueClick();
    else driver.exitBattle();
  }
}
