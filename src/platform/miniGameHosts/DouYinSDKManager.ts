import { vell } from '#frame/vell';
import { DouYinDataManager } from './DouYinDataManager';
import type { Answers } from './HostAdapter';
import type { MiniGameHost, RewardedVideo, UserInfo } from './MiniGameHost';
import { SidebarHost } from './SidebarHost';
import { VideoAnswer } from './VideoAnswer';

interface Failure {
  errMsg: string;
}

export interface PlayedVideo {
  src: string;
  play(): void;
  onCanplay(ready: () => void): void;
  onEnded(ended: () => void): void;
}

interface FeedScenes {
  type: 'play';
  allScene: boolean;
}

/** When the feed shows the game again: as soon as `leftValue` has reached `rightValue`. */
interface FeedData {
  scene: number;
  contentID: string;
  status: number;
  extra: string;
  leftValue: 'timeStampMs';
  operator: '>=';
  rightValue: number;
}

/** Douyin's object `tt`. */
export interface Douyin extends MiniGameHost {
  createRewardedVideoAd?(wish: { adUnitId: string; multiton: boolean; progressTip: boolean }): RewardedVideo;
  checkScene?(wish: { scene: 'sidebar' } & Answers): void;
  restartMiniProgramSync?(): void;
  createVideo?(): PlayedVideo;
  shareAppMessage?(wish: { title: string; desc: string; imageUrl: string; query: string } & Answers): void;
  getUserInfo?(wish: Answers<{ userInfo: UserInfo }, Failure>): void;
  addShortcut?(wish: Answers<unknown, Failure>): void;
  triggerGC?(): void;
  canIUse?(feature: string): boolean;
  requestFeedSubscribe?(
    wish: FeedScenes & { scene: number; contentIDs: string[] } & Answers<{ success: boolean }, Failure>,
  ): void;
  checkFeedSubscribeStatus?(wish: FeedScenes & Answers<{ status: unknown }>): void;
  reportScene?(wish: { sceneId: number } & Answers): void;
  storeFeedData?(wish: FeedData & Answers): void;
  getLaunchOptionsSync?(): { scene?: string | number } | undefined;
}

interface Settings {
  videoID: string;
  contentID: string;
  shareTitle: string;
  shareText: string;
}

const SUBSCRIPTIONS = 'checkFeedSubscribeStatus.object.allScene';

/** The game on Douyin. */
export class DouYinSDKManager extends SidebarHost<Douyin> {
  private ttVideoAd: RewardedVideo | undefined;
  private answer: VideoAnswer | null = null;
  isFromRecommend = false;

  constructor(
    tt: Douyin,
    private readonly settings: Settings,
  ) {
    super(tt);
  }

  // ---- videos ------------------------------------------------------------------------------------------------------

  loadAD(): void {
    if (this.ttVideoAd) return;
    const wish = { adUnitId: this.settings.videoID, multiton: false, progressTip: false };
    const video = this.call('createRewardedVideoAd', wish);
    this.ttVideoAd = video;
    video?.onError(error => this.VideoError(error));
    video?.onLoad(() => vell.log.info('视频广告加载成功'));
    video?.onClose(result => this.VideoClose(result));
    video?.load();
  }

  ShowVideoAD(success: (isEnded: boolean) => void, fail: (reason: string) => void, shown?: () => void): void {
    this.answer = new VideoAnswer(success, fail);
    if (!this.ttVideoAd) {
      this.loadAD();
      this.answer.fail('广告加载中，请稍候再试');
      return;
    }
    const begun = () => {
      shown?.();
      vell.log.info('视频广告展示');
    };
    this.ttVideoAd.show().then(begun, error => this.VideoError(error));
  }

  private VideoError(error: unknown): void {
    vell.log.error(`视频广告错误${JSON.stringify(error)}`);
    this.answer?.fail('视频广告错误');
  }

  private VideoClose(result?: { isEnded: boolean }): void {
    vell.log.info('视频广告关闭');
    this.answer?.succeed(!!result?.isEnded);
  }

  playVideo(address: string, ready: (video: PlayedVideo) => void, ended: () => void): void {
    const video = this.call('createVideo');
    if (!video) return;
    video.src = address;
    video.onCanplay(() => {
      video.play();
      ready(video);
    });
    video.onEnded(ended);
  }

  // ---- the player and his device -----------------------------------------------------------------------------------

  isCanJumpSidebar(answer: (isThere: boolean) => void): void {
    if (!this.offers('checkScene')) answer(false);
    else this.host.checkScene!({ scene: 'sidebar', success: () => answer(true), fail: () => answer(false) });
  }

  getUserInfo(): void {
    this.call('getUserInfo', {
      success: ({ userInfo }) => this.takeUser(userInfo),
      fail: ({ errMsg }) => vell.log.info(`getUserInfo 调用失败${errMsg}`),
    });
  }

  checkAddDesktop(): boolean {
    return !!this.host.addShortcut;
  }

  addDesktop(success: () => void, fail: () => void): void {
    const failed = ({ errMsg }: Failure) => {
      vell.log.info(`添加桌面失败${errMsg}`);
      fail();
    };
    if (!this.offers('addShortcut')) fail();
    else this.host.addShortcut!({ success: this.noting('添加桌面成功', success), fail: failed });
  }

  share(success: () => void, fail: (error: unknown) => void): void {
    const { shareTitle: title, shareText: desc } = this.settings;
    if (!this.offers('shareAppMessage')) fail('分享失败');
    else
      this.host.shareAppMessage!({
        title,
        desc,
        imageUrl: '',
        query: '',
        success: this.noting('分享成功', success),
        fail: this.noting('分享失败', fail),
      });
  }

  getPlatform(): string {
    return this.call('getSystemInfoSync')?.platform ?? '';
  }

  restart(): void {
    this.call('restartMiniProgramSync');
  }

  gc(): void {
    this.call('triggerGC');
  }

  // ---- the feed in which the game is recommended -------------------------------------------------------------------

  subscribeScene(scene: number, success: (isSubscribed: boolean) => void, fail: () => void): void {
    if (!this.offers('requestFeedSubscribe')) {
      fail();
      return;
    }
    this.host.requestFeedSubscribe!({
      scene,
      contentIDs: [this.settings.contentID],
      type: 'play',
      allScene: true,
      success: reply => success(reply.success),
      fail: ({ errMsg }) => {
        vell.log.info(errMsg);
        fail();
      },
    });
  }

  checkSubscribeScene(answer: (status: unknown) => void, fail: () => void): void {
    if (!this.host.canIUse?.(SUBSCRIPTIONS) || !this.host.checkFeedSubscribeStatus) {
      vell.log.error('当前版本不支持查询订阅状态');
      fail();
      return;
    }
    this.host.checkFeedSubscribeStatus({ type: 'play', allScene: true, success: ({ status }) => answer(status), fail });
  }

  reportScene(): void {
    const reported = () => {
      this.isFromRecommend = false;
    };
    if (this.isFromRecommend) this.call('reportScene', { sceneId: 7001, success: reported });
  }

  /** Asks the feed to show the game again after a moment, in milliseconds. */
  storeFeedDataFull(time: number): void {
    vell.log.info(`上报直流提醒时间${time}`);
    this.call('storeFeedData', {
      scene: 3,
      contentID: this.settings.contentID,
      status: 1,
      extra: 'extra',
      leftValue: 'timeStampMs',
      operator: '>=',
      rightValue: time,
      success: () => vell.log.info('storeFeedData success'),
      fail: () => vell.log.info('storeFeedData fail'),
    });
  }

  isFromRecommendStream(): boolean {
    const isFromFeed = String(this.getLaunchScene() ?? '').endsWith('3041');
    vell.log.info(isFromFeed ? '推荐流直玩场景' : '非推荐流直玩场景');
    return isFromFeed;
  }

  getLaunchScene(): string | number | undefined {
    const scene = this.call('getLaunchOptionsSync')?.scene;
    vell.log.info(`启动场景${scene}`);
    return scene;
  }

  protected isFromSidebar({ launch_from, location }: Record<string, unknown>): boolean {
    return launch_from === 'homepage' && location === 'sidebar_card';
  }

  protected welcome(): void {
    DouYinDataManager.getInstance().SetIsSideBarEnter(true);
  }
}
