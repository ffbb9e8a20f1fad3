import { QuillmereSDKManager_WX } from './QuillmereSDKManager_WX';

/** The publisher's services on Bilibili: they take shorter reports. */
export class QuillmereSDKManager_BILIBILI extends QuillmereSDKManager_WX {
  override AdNameReward(ad_name: string, ad_is_reward: boolean): void {
    this.call('adNameReward', { ad_name, ad_is_reward }, this.note('上报广告名称:'));
  }

  override gameLevel(level: number): void {
    this.call('gameLevel', level, this.note('game_level:'));
  }
}
