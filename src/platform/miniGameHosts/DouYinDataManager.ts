import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';

/** What the player has done for the gifts of his device, each once and for ever. */
export class DouYinData extends IDataBase {
  /** He came in from the side bar, and has his gift for it. */
  isSideBar = false;
  isSideBarGet = false;
  /** The game stands on his desktop, and he has his gift for that. */
  isAddDesktop = false;
  isGetDesktop = false;
  isSubscribe = false;
}

/** Gifts of devices that have a side bar and a desktop. */
export class DouYinDataManager extends DataManagerBase<DouYinData> {
  /** Where the game was started from. */
  isStartGame = false;
  skipScene = -1;
  sceneId = '';
  isOpenSign = false;

  constructor() {
    super('DouYinData', DouYinData);
  }

  SetIsSideBarEnter(isEntered: boolean): void {
    if (this.Data.isSideBar !== isEntered) this.set({ isSideBar: isEntered }, GameEvent.Event_SidebarChange);
  }

  GetSideBarAward(): void {
    this.set({ isSideBarGet: true }, GameEvent.Event_SidebarChange);
  }

  SetAddDesktop(): void {
    this.set({ isAddDesktop: true }, GameEvent.Event_DesktopChange);
  }

  GetDesktopAward(): void {
    this.set({ isGetDesktop: true }, GameEvent.Event_DesktopChange);
  }

  SetIsSubscribe(): void {
    this.Data.isSubscribe = true;
    this.Save();
  }

  SetStartGame(): void {
    this.isStartGame = true;
  }

  SetSkipScene(scene: number): void {
    this.skipScene = scene;
  }

  SetOpenSign(isOpen: boolean): void {
    this.isOpenSign = isOpen;
  }

  private set(changes: Partial<DouYinData>, event: GameEvent): void {
    fill(this.Data, changes);
    this.Save();
    vell.message.dispatchEvent(event);
  }
}
