import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';

export class BILIBILIData extends IDataBase {
  /** The player came in from the side bar today, and has his gift for it. */
  isSideBar = false;
  isSideBarGet = false;
  override lastDay = 0;
}

/** The gift of a device whose side bar is worth a visit every day. */
export class BILIBILIDataManager extends DataManagerBase<BILIBILIData> {
  constructor() {
    super('BILIBILIData', BILIBILIData);
  }

  SetIsSideBarEnter(isEntered: boolean): void {
    if (this.Data.isSideBar === isEntered) return;
    this.set(this.IsDifferentDay() ? { isSideBar: isEntered, isSideBarGet: false } : { isSideBar: isEntered });
  }

  GetSideBarAward(): void {
    this.set({ isSideBarGet: true });
  }

  RefreshAwardInfo(): void {
    this.set({ isSideBar: false, isSideBarGet: false });
  }

  /** At the start of the game. */
  IsNextDay(): void {
    if (this.IsDifferentDay()) this.RefreshAwardInfo();
  }

  private set(changes: Partial<BILIBILIData>): void {
    fill(this.Data, changes);
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_SidebarChange);
  }
}
