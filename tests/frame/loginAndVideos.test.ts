import { beforeEach, describe, expect, it } from 'vitest';
import { AccountDataManager } from '#frame/loginAndVideos/AccountDataManager';
import { LoginManager } from '#frame/loginAndVideos/LoginManager';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { startHeadless } from './headless';

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless();
  SDKManager.initSDK();
});

describe('a rewarded video', () => {
  const outcome = (videos: typeof game.host.videos) => {
    game.host.videos = videos;
    const heard: string[] = [];
    SDKManager.showVideo(
      VideoType.gold_get,
      () => heard.push('reward'),
      reason => heard.push(reason),
    );
    return heard;
  };
  const reported = () =>
    game.host.heard
      .filter(({ request }) => request === 'appsFlyerEvent')
      .map(({ payload }) => JSON.parse(payload).eventId);

  it('rewards and counts when it was watched', () => {
    const heard = outcome('watched');
    expect([heard, game.scale.value]).toEqual([[], 0]);
    game.pass(0.1);
    expect([heard, game.scale.value, game.videosWatched]).toEqual([['reward'], 1, 1]);
    const click = ['adclick', 'adclick_1', 'adclick_25_1'];
    expect(reported()).toEqual([...click, 'adfinish', 'adfinish_1', 'adfinish_25_1']);
    expect(game.host.heard[2]).toEqual({ request: 'showAd', payload: 'gold_get' });
  });

  it.each([
    ['left', '视频未看完'],
    ['failed', 'Please try again later'],
  ] as const)('gives nothing when it was %s', (videos, reason) => {
    const heard = outcome(videos);
    game.pass(0.1);
    expect([heard, game.videosWatched, reported().length]).toEqual([[reason], 0, 3]);
  });

  it('refuses every other one meanwhile, and none afterwards', () => {
    const first = outcome('unanswered');
    expect(outcome('unanswered')).toEqual(['广告正在加载中，请稍等']);
    expect(game.toasts).toEqual(['SDKManager_t_1']);
    game.host.answer('AdClosed');
    game.host.answer('AdRewarded');
    expect(first).toEqual(['视频未看完']);
    const next = outcome('left');
    game.pass(0.1);
    expect(next).toEqual(['视频未看完']);
  });

  it('may lead straight to the next', () => {
    const rewards: number[] = [];
    SDKManager.showVideo(VideoType.sign, () => {
      rewards.push(1);
      SDKManager.showVideo(VideoType.sign, () => rewards.push(2));
    });
    game.pass(0.1);
    expect(rewards).toEqual([1, 2]);
  });
});

it('asks for the login again until it works', () => {
  game.host.failedLogins = ['offline', 'offline'];
  let done = 0;
  LoginManager.StartLogin(() => done++);
  game.pass(9);
  expect([done, game.toasts]).toEqual([0, ['登录失败：offline', '登录失败：offline']]);
  game.pass(2);
  expect([done, AccountDataManager.getInstance().Data.openId]).toEqual([1, 'headless']);
});

it('takes only a launch query that says something', () => {
  const account = AccountDataManager.getInstance();
  for (const options of ['  ', '{"query":" "}', '{"query":5}', 'no json']) account.saveQuery(options);
  expect([account.Data.query, game.device.size]).toEqual(['', 0]);
  account.saveQuery('{"query":"from=friend"}');
  expect(account.Data.query).toBe('from=friend');
});
