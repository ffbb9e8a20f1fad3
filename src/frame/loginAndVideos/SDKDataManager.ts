import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';

export class SDKData extends IDataBase {
  isShowPrivacy = false;
}

/** Remembers whether the player has seen the privacy notice. */
export class SDKDataManager extends DataManagerBase<SDKData> {
  constructor() {
    super('SDKData', SDKData);
  }

  SetShowPrivacy(shown: boolean): void {
    this.Data.isShowPrivacy = shown;
    this.Save();
  }
}
