import { Component } from '#engine/Component';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { AwardItem } from '#items/widgets/AwardItem';
import { diamonds, layOut } from '#platform/miniGameHosts/hostGifts';

/** Shows what subscribers of the game's reminders get. No device takes subscriptions yet, so nothing is handed out. */
export class UISubscription extends Component.links({
  awardGroup: [AwardItem] as const,
  go: ButtonExt,
  get: ButtonExt,
  close: ButtonExt,
}) {
  private readonly gifts = [diamonds(500), null];

  override onEnable(): void {
    layOut(this.gifts, this.awardGroup);
  }

  override start(): void {
    for (const button of [this.get, this.close]) button.onClick(() => vell.gui.remove(UIID.UISubscription));
  }
}
