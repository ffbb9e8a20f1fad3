import { beforeEach, describe, expect, it } from 'vitest';
import { DouYinDataManager } from '#platform/miniGameHosts/DouYinDataManager';
import { DouYinSDKManager } from '#platform/miniGameHosts/DouYinSDKManager';
import { KuaiSDKManager } from '#platform/miniGameHosts/KuaiSDKManager';
import type { RewardedVideo } from '#platform/miniGameHosts/MiniGameHost';
import { WXSDKManager } from '#platform/miniGameHosts/WXSDKManager';
import { startHeadless } from '#tests/frame/headless';

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless();
});

describe.each([
  ['WeChat', true],
  ['Douyin', false],
])('a video on %s', (name, isWatchedWithoutResult) => {
  it('is answered once, whatever happens to it', async () => {
    let close!: (result?: { isEnded: boolean }) => void;
    let fail!: (error: unknown) => void;
    const video: RewardedVideo = {
      load() {},
      show: async () => {},
      onLoad() {},
      onError: failed => void (fail = failed),
      onClose: closed => void (close = closed),
    };
    const host = { createRewardedVideoAd: () => video };
    const device =
      name === 'WeChat'
        ? new WXSDKManager(host, { videoID: '', offlineMsgTmplId: '' })
        : new DouYinSDKManager(host, { videoID: '', contentID: '', shareTitle: '', shareText: '' });
    const heard: unknown[] = [];
    const show = () =>
      device.ShowVideoAD(
        isEnded => heard.push(isEnded),
        () => heard.push('failed'),
      );
    show();
    expect(heard).toEqual(['failed']);
    show();
    close({ isEnded: true });
    close({ isEnded: true });
    show();
    fail('no film');
    close({ isEnded: true });
    show();
    close();
    expect(heard).toEqual(['failed', true, 'failed', isWatchedWithoutResult]);
  });
});

it('whoever comes in through the side bar has a gift waiting', () => {
  let enter!: (launch: Record<string, unknown>) => void;
  new KuaiSDKManager({ onShow: shown => void (enter = shown) }).init();
  enter({ from: 'desktop' });
  expect(DouYinDataManager.getInstance().Data.isSideBar).toBe(false);
  enter({ from: 'sidebar_new' });
  expect(DouYinDataManager.getInstance().Data.isSideBar).toBe(true);
});

it('a device that offers nothing is reported, and nobody waits for it', () => {
  const device = new WXSDKManager({}, { videoID: '', offlineMsgTmplId: '' });
  const heard: unknown[] = [];
  device.init();
  device.getPerformanceLevel(level => heard.push(level));
  device.getSystemSubscribeMessageSetting(isRefused => heard.push(isRefused));
  new KuaiSDKManager({}).addDesktop(
    () => heard.push('added'),
    reason => heard.push(reason),
  );
  expect([device.getSafeHeight(), ...heard]).toEqual([0, 0, true, '暂不支持该功能']);
  expect(game.logs).toContain('当前微信版本不支持更新操作');
});

it('the covered top of the screen is told in units of the design', () => {
  const getWindowInfo = () => ({ screenHeight: 844, safeArea: { top: 44 }, windowWidth: 390, windowHeight: 844 });
  const device = new WXSDKManager({ getWindowInfo }, { videoID: '', offlineMsgTmplId: '' });
  expect(device.getSafeHeight()).toBeCloseTo(69.5, 1);
});
