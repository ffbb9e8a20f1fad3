import { beforeEach, expect, it } from 'vitest';
import type { PublisherSDK, VideoReply } from '#platform/miniGameHosts/PublisherSDK';
import { QuillmereSDKManager } from '#platform/miniGameHosts/QuillmereSDKManager';
import { QuillmereSDKManager_WX } from '#platform/miniGameHosts/QuillmereSDKManager_WX';
import { VqSDKManager } from '#platform/miniGameHosts/VqSDKManager';
import { startHeadless } from '#tests/frame/headless';

beforeEach(() => void startHeadless());
const settings = { videoID: 'video' };

const watched: VideoReply = { state: 'close', isEnded: true };
const left: VideoReply = { state: 'close', isEnded: false };
it.each([
  [QuillmereSDKManager, watched, '视频广告展示成功'],
  [QuillmereSDKManager, left, 'failed: 视频广告加载中,请稍后再试'],
  [QuillmereSDKManager_WX, watched, true],
  [QuillmereSDKManager_WX, left, false],
  [QuillmereSDKManager, { state: 'error', msg: '!' }, 'failed: 视频广告错误!'],
  [QuillmereSDKManager_WX, {}, 'failed: 视频广告状态未知'],
])('%o tells once that a video ended with %o', (Publisher, reply, outcome) => {
  const heard: unknown[] = [];
  const createVideoAd: PublisherSDK['createVideoAd'] = (_, answer) => [reply, watched].forEach(answer);
  new Publisher({ createVideoAd }, settings).ShowVideoAD(
    result => heard.push(result),
    reason => heard.push(`failed: ${reason}`),
  );
  expect(heard).toEqual([outcome]);
});

it.each([
  [0, true],
  ['0', true],
  ['', false],
  [false, false],
  [undefined, false],
])('data answered with the code %o is stored: %o', (code, isStored) => {
  let stored: boolean | null = null;
  new QuillmereSDKManager({ setData: (_, answer) => answer({ code }) }, settings).setData(
    {},
    () => (stored = true),
    () => (stored = false),
  );
  expect(stored).toBe(isStored);
});

it('the channel hears of results it knows, in whole seconds', () => {
  const reports: unknown[][] = [];
  const channel = new VqSDKManager({ reportLevelResult: (...report) => void reports.push(report) }, 'key');
  channel.gameLevel(7, 2, 61_999);
  channel.gameLevel(7, 5, 1000);
  expect(reports).toEqual([['7', 'fail', 61]]);
});
