import { Label } from '#engine/visuals/Label';
import { GameComponent } from '#frame/GameComponent';
import { text } from '#frame/language/text';
import { AccountDataManager } from '#frame/loginAndVideos/AccountDataManager';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';

/** The player's name, with the way to his settings. */
export class RoleHead extends GameComponent.links({ roleBtn: ButtonExt, roleName: Label }) {
  override onEnable(): void {
    this.roleName.text = AccountDataManager.getInstance().name || text('RoleHead_1');
  }

  override start(): void {
    this.roleBtn.onClick(() => vell.gui.open(UIID.UISetting));
  }
}
