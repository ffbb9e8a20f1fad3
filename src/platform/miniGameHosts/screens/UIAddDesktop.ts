/*
 * Shows a popup that leads the player to put the game on the home screen and then hands out a gift
 * for it. The state lives in DouYinDataManager, not here: UpdateBtn reads it whenever the popup is
 * enabled or Event_DesktopChange arrives. Go and getAward change it through the manager.
 */
import { GameComponent } from '#frame/GameComponent';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { GameItemManager } from '#items/GameItemManager';
import { AwardItem } from '#items/widgets/AwardItem';
import { DouYinDataManager } from '#platform/miniGameHosts/DouYinDataManager';
import { diamonds, layOut, offerNext } from '#platform/miniGameHosts/hostGifts';

/** A gift for players who put the game on their home screen. */
export class UIAddDesktop extends GameComponent.links({
  awardGroup: [AwardItem] as const,
  confirm: ButtonExt,
  get: ButtonExt,
  close: ButtonExt,
}) {
  /**
   * The same list fills the slots and is paid out, so the player gets what was shown.
   */
  private readonly gifts = [diamonds(100)];
  private whenAdded?: () => void;

  /** What else happens once the game stands on the home screen. */
  SetCallback(whenAdded: () => void): void {
    this.whenAdded = whenAdded;
  }

  override onLoad(): void {
    this.on(GameEvent.Event_DesktopChange, () => this.UpdateBtn());
  }

  override onEnable(): void {
    layOut(this.gifts, this.awardGroup);
    this.UpdateBtn();
  }

  override start(): void {
    this.confirm.onClick(() => this.Go());
    this.get.onClick(() => this.getAward());
    this.close.onClick(() => this.Hide());
  }

  private UpdateBtn(): void {
    const { isAddDesktop, isGetDesktop } = this.host.Data;
    // Not added yet shows confirm, added but not taken shows get, and once both are true neither
    // button is left.
    offerNext(this.confirm, this.get, isAddDesktop, isGetDesktop);
  }

  private Go(): void {
    SDKManager.addDesktop(() => {
      // The manager hears of it first, so whenAdded runs after SetAddDesktop.
      this.host.SetAddDesktop();
      this.whenAdded?.();
    });
  }

  private getAward(): void {
    this.host.GetDesktopAward();
    GameItemManager.instance.AddGameItems(this.gifts, true);
    this.Hide();
  }

  private Hide(): void {
    vell.gui.remove(UIID.UIAddDesktop);
  }

  private get host(): DouYinDataManager {
    return DouYinDataManager.getInstance();
  }
}
