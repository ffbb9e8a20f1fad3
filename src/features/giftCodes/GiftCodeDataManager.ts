import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { SaveManager } from '#frame/saving/SaveManager';

export class GiftCodeData extends IDataBase {
  /** Codes that were redeemed on this device. */
  giftCodeList: string[] = [];
}

export class GiftCodeDataManager extends DataManagerBase<GiftCodeData> {
  constructor() {
    super('GiftCodeData', GiftCodeData);
  }

  canUseGiftCode(code: string): boolean {
    return !this.Data.giftCodeList.includes(code);
  }

  addGiftCode(code: string): void {
    if (this.canUseGiftCode(code)) this.Data.giftCodeList.push(code);
    // At once, and together with what the code has brought.
    this.Save();
    SaveManager.Save();
  }
}
