/*
 * Sends the channel its start, video reports and level results, and fetches the player's id.
 * Values are turned into the texts and whole seconds that the channel's calls take. init passes on
 * the app key given to the constructor.
 */
import { vell } from '#frame/vell';
import { HostAdapter } from './HostAdapter';

/** The channel's object `VqSdk`. */
export interface ChannelSDK {
  init?(appKey: string): void;
  reportAdRewardedVideo?(name: string, value: string): void;
  reportLevelResult?(level: string, result: string, seconds: number): void;
  getOpenId?(): Promise<string>;
}

const RESULTS: Record<number, string> = { 1: 'success', 2: 'fail', 3: 'exit', 4: 'skip' };

/** The channel's login and reports. */
export class VqSDKManager extends HostAdapter<ChannelSDK> {
  constructor(
    sdk: ChannelSDK,
    private readonly appKey: string,
  ) {
    super(sdk);
  }

  init(): void {
    this.call('init', this.appKey);
  }

  AdNameReward(name: string, value: unknown): void {
    this.call('reportAdRewardedVideo', name, String(value));
  }

  gameLevel(level: number, result: number, milliseconds: number): void {
    // A result outside 1 to 4 is logged and not reported. The time is cut, not rounded: 1999
    // milliseconds are reported as 1 second.
    if (!RESULTS[result]) vell.log.error(`关卡上报结果错误${result}`);
    else this.call('reportLevelResult', String(level), RESULTS[result], Math.trunc(milliseconds / 1000));
  }

  getOpenID(done: (openid: string) => void): void {
    // Without the call there is no promise and nothing happens; a rejected promise is logged, and
    // done isn't called.
    this.call('getOpenId')?.then(done, error => vell.log.error(`获取openid失败:${error}`));
  }
}
