/*
 * Keeps a saved list of redeemed gift codes. A caller asks canUseGiftCode first and calls
 * addGiftCode once the code has been used.
 */
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';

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
    // The check keeps the list free of duplicates.
    if (this.canUseGiftCode(code)) this.Data.giftCodeList.push(code);
    this.SaveData();
  }
}
