import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';

export class TrackEventData extends IDataBase {
  eventDic: Record<string, number> = {};
}

/** Remembers what has been reported of things that are reported only once. */
export class TrackEventDataManager extends DataManagerBase<TrackEventData> {
  constructor() {
    super('TrackEventData', TrackEventData);
  }

  AddEvent(name: string): void {
    if (this.HasEvent(name)) return;
    this.Data.eventDic ??= {};
    this.Data.eventDic[name] = 1;
    this.Save();
  }

  HasEvent(name: string): boolean {
    return !!this.Data.eventDic?.[name];
  }
}
