import { Component } from '../../engine/Component';
import { Node } from '../../engine/Node';
import { PlayerDataManager } from '../../hub/PlayerDataManager';
import { UIID } from '../screens/UIID';
import { openHub } from '../startup/openHub';
import { Const } from '../types/Const';
import { vell } from '../vell';
import { ButtonExt } from '../widgets/ButtonExt';
import { Film } from '../widgets/Film';
import type { UISwitch } from './UISwitch';

/** The notice that every launch begins with until the player has agreed to it; then a film tells how the night began. */
export class UIHint extends Component.links({ popup: Node, confirm: ButtonExt, skip: ButtonExt, videoPlayer: Film }) {
  private isClickConfirm = false;
  private isCOMPLETED = false;

  override start(): void {
    this.confirm.onClick(() => this.onConfirmClick());
    this.skip.onClick(() => this.onVideoFinish());
    this.videoPlayer.onFinish = () => this.onVideoFinish();
  }

  private onConfirmClick(): void {
    if (this.isClickConfirm) {
      vell.gui.toast(vell.language.getLangByID('UIHint_t_1'));
      return;
    }
    this.isClickConfirm = true;
    PlayerDataManager.getInstance().setOpenHint(true);
    vell.gui.open(UIID.UISwitch, (doors: UISwitch) => {
      vell.audio.playEffect(`${Const.Audios}open`);
      this.popup.active = false;
      doors.OpenWithCallback(() => {
        this.videoPlayer.node.active = this.skip.node.active = true;
      });
    });
  }

  private onVideoFinish(): void {
    if (this.isCOMPLETED) return;
    this.isCOMPLETED = true;
    this.skip.node.active = false;
    openHub(() => vell.gui.remove(UIID.UIHint));
  }
}
