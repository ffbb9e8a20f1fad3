import { Component } from '../../engine/Component';
import { PlayerDataManager } from '../../hub/PlayerDataManager';
import { UIID } from '../screens/UIID';
import { openHub } from '../startup/openHub';
import { vell } from '../vell';
import { ButtonExt } from '../widgets/ButtonExt';

/** The notice that every launch begins with until the player has agreed to it. */
export class UIHint extends Component.links({ confirm: ButtonExt }) {
  private isClickConfirm = false;

  override start(): void {
    this.confirm.onClick(() => this.onConfirmClick());
  }

  private onConfirmClick(): void {
    if (this.isClickConfirm) {
      vell.gui.toast(vell.language.getLangByID('UIHint_t_1'));
      return;
    }
    this.isClickConfirm = true;
    PlayerDataManager.getInstance().setOpenHint(true);
    openHub(() => vell.gui.remove(UIID.UIHint));
  }
}
