import { GameComponent } from '#frame/GameComponent';
import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { GameItemManager } from '#items/GameItemManager';
import { AwardItem } from '#items/widgets/AwardItem';
import { DouYinDataManager } from '#platform/miniGameHosts/DouYinDataManager';
import { diamonds, layOut, offerNext } from '#platform/miniGameHosts/hostGifts';

/** A gift for players who come in through the device's side bar. Only the device can lead there, so "Go to" waits for one. */
export class UISidebarPopup extends GameComponent.links({
  awardItems: [AwardItem] as const,
  go: ButtonExt,
  get: ButtonExt,
  close: ButtonExt,
}) {
  private readonly gifts = [diamonds(100)];

  override onLoad(): void {
    this.on(GameEvent.Event_SidebarChange, () => this.UpdateBtn());
  }

  override onEnable(): void {
    layOut(this.gifts, this.awardItems);
    this.UpdateBtn();
  }

  override start(): void {
    this.get.onClick(() => this.Get());
    this.close.onClick(() => this.hide());
  }

  private UpdateBtn(): void {
    const { isSideBar, isSideBarGet } = DouYinDataManager.getInstance().Data;
    offerNext(this.go, this.get, isSideBar, isSideBarGet);
  }

  private Get(): void {
    DouYinDataManager.getInstance().GetSideBarAward();
    GameItemManager.instance.AddGameItems(this.gifts, true);
    this.hide();
  }

  private hide(): void {
    vell.gui.remove(UIID.UISidebarPopup);
  }
}
