import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { vell } from '#frame/vell';

/** Who the player is for the device, and where he came from. */
export class AccountData extends IDataBase {
  openId = '';
  clickId = '';
  projectId = '';
  promotionId = '';
  creativeType = '';
  query = '';
}

export class AccountDataManager extends DataManagerBase<AccountData> {
  /** The player's name and picture, if his device tells them; never stored. */
  name = '';
  head = '';

  constructor() {
    super('AccountData', AccountData);
  }

  saveOpenId(openId: string): void {
    this.Data.openId = openId;
    this.SaveData();
  }

  setName(name: string): void {
    this.name = name;
  }

  setHead(head: string): void {
    this.head = head;
  }

  saveId(clickId: string, projectId: string, promotionId: string, creativeType: string): void {
    fill(this.Data, { clickId, projectId, promotionId, creativeType });
    this.SaveData();
  }

  /** Takes the launch query out of what the device was started with. */
  saveQuery(launchOptions: string): void {
    if (!launchOptions.trim()) return;
    try {
      const query = JSON.parse(launchOptions)?.query;
      if (typeof query === 'string' && query.trim()) this.setQuery(query);
    } catch (error) {
      vell.log.error(` 解析query失败:${(error as Error).message}`);
    }
  }

  setQuery(query: string): void {
    this.Data.query = query;
    this.SaveData();
  }
}
