/*
 * Drives WeChat's object for the game: the rewarded video, measures of the window, updates,
 * dialogs, the club button, sharing and reminders. init sets up just the updates and the share
 * menu; the video is created by the first LoadVideoAD, or by a ShowVideoAD that comes before it.
 * Window info, performance level, video and club button are kept once the device has given them,
 * and later calls reuse them.
 */
import { Engine } from '#engine/Engine';
import type { Point } from '#engine/Node';
import { vell } from '#frame/vell';
import { HostAdapter } from './HostAdapter';
import type { RewardedVideo } from './MiniGameHost';
import { DESIGN_HEIGHT, safeHeightOf } from './safeHeightOf';
import { VideoAnswer } from './VideoAnswer';
import type { ClubButton, Question, WeChat, WindowInfo } from './WeChat';

interface Settings {
  videoID: string;
  /** The reminder to which players can subscribe once. */
  offlineMsgTmplId: string;
}

/** The reminder of new versions, which WeChat sends itself. */
const NEWS = 'SYS_MSG_TYPE_WHATS_NEW';
const LATER = '广告加载中，请稍候再试';
const CLUB_BUTTON = 40;

/** The game on WeChat. */
export class WXSDKManager extends HostAdapter<WeChat> {
  /**
   * The keys must match the names of the device's calls; a call without an entry here gets the
   * general message with its name.
   */
  protected override readonly complaints = {
    getWindowInfo: '当前微信版本不支持获取窗口信息',
    createRewardedVideoAd: '当前微信版本不支持创建激励视频广告',
    getUpdateManager: '当前微信版本不支持更新操作',
    restartMiniProgram: '当前微信版本不支持重启小程序',
    getDeviceInfo: '当前微信版本不支持获取系统平台信息',
    getDeviceBenchmarkInfo: '当前微信版本不支持获取机型档位',
    showModal: '当前微信版本不支持显示对话框',
    exitMiniProgram: '当前微信版本不支持退出小程序',
    createGameClubButton: '当前微信版本不支持创建游戏圈按钮',
    showShareMenu: '当前微信版本不支持分享功能',
    shareAppMessage: '当前微信版本不支持设置分享内容',
    getSetting: '当前微信版本不支持获取订阅消息设置',
    requestSubscribeSystemMessage: '当前微信版本不支持订阅消息',
    requestSubscribeMessage: '当前微信版本不支持订阅消息',
  };
  private systemInfo: WindowInfo | undefined;
  private videoAd: RewardedVideo | undefined;
  /**
   * The request made last. The video's handlers are registered once for all showings and find the
   * waiting caller through this field.
   */
  private answer: VideoAnswer | null = null;
  /**
   * Negative means that the device hasn't told its level yet.
   */
  private modelLevel = -1;
  private clubButton: ClubButton | undefined;

  constructor(
    wx: WeChat,
    private readonly settings: Settings,
  ) {
    super(wx);
  }

  get SystemInfo(): WindowInfo | undefined {
    // The first answer is kept, so a later change of the window isn't noticed. A missing answer
    // isn't kept, and the next read asks again.
    return (this.systemInfo ??= this.call('getWindowInfo'));
  }

  init(): void {
    this.registerUpdate();
    this.showShareAppMessage();
  }

  // ---- videos ------------------------------------------------------------------------------------------------------

  LoadVideoAD(): void {
    // The video exists already and has its handlers; registering them again would make each event
    // arrive twice.
    if (this.videoAd) {
      this.videoAd.load();
      return;
    }
    const video = this.call('createRewardedVideoAd', { adUnitId: this.settings.videoID });
    this.videoAd = video;
    video?.onLoad(() => vell.log.info('视频广告加载成功'));
    video?.onClose(result => this.onVideoADClose(result));
    video?.onError(error => {
      this.note('视频广告加载错误：')(error);
      // When loading fails before anyone has asked for a video, answer is still null and the error
      // is just logged.
      this.answer?.fail(LATER);
    });
  }

  ShowVideoAD(success: (isEnded: boolean) => void, fail: (reason: string) => void, shown: () => void = () => {}): void {
    const answer = new VideoAnswer(success, fail);
    this.answer = answer;
    // Fails its own answer, not this.answer, which may belong to a newer request by the time show
    // is rejected.
    const later = (error?: unknown) => {
      if (error) this.note('视频广告加载错误：')(error);
      // Loads anew so that a later try can succeed; the present caller is told to wait and isn't
      // served afterwards.
      this.LoadVideoAD();
      answer.fail(LATER);
    };
    if (this.videoAd) this.videoAd.show().then(shown, later);
    else later();
  }

  /** Old versions don't tell whether the video was watched: then it counts. */
  private onVideoADClose(result?: { isEnded: boolean }): void {
    vell.game.release('video');
    this.answer?.succeed(result ? result.isEnded : true);
  }

  // ---- the device --------------------------------------------------------------------------------------------------

  getSafeHeight(): number {
    return safeHeightOf(this.SystemInfo);
  }

  getMenuButtonRect(): number {
    // Without window info the button isn't asked for, as its height couldn't be scaled. A button
    // of 32 on a screen of 800 gives 32 / 800 * 1334 = 53.36 units of the design.
    const button = this.SystemInfo && this.call('getMenuButtonBoundingClientRect');
    return button ? (button.height / this.SystemInfo!.screenHeight) * DESIGN_HEIGHT : 0;
  }

  registerUpdate(): void {
    const updates = this.call('getUpdateManager');
    updates?.onCheckForUpdate(this.note('有更新 '));
    updates?.onUpdateReady(() => {
      const question = { title: '更新提示', content: '新版本已经准备好，是否重启应用？' };
      this.call('showModal', { ...question, success: ({ confirm }) => confirm && updates.applyUpdate() });
    });
  }

  restart(): void {
    this.call('restartMiniProgram');
  }

  exitGame(): void {
    this.call('exitMiniProgram');
  }

  gc(): void {
    // Called directly and not through call, so a device without it causes no log entry.
    this.host.triggerGC?.();
  }

  getPlatform(): string {
    return this.call('getDeviceInfo')?.platform ?? 'unknown';
  }

  getPerformanceLevel(done: (level: number) => void): void {
    // A device that can't tell counts as level 0. Keeping the 0 also means that the complaint is
    // logged once, not on each question.
    if (this.modelLevel < 0 && !this.offers('getDeviceBenchmarkInfo')) this.modelLevel = 0;
    if (this.modelLevel >= 0) {
      done(this.modelLevel);
      return;
    }
    this.host.getDeviceBenchmarkInfo!({
      success: info => {
        this.note('机型档位')(info);
        this.modelLevel = info.modelLevel;
        done(this.modelLevel);
      },
    });
  }

  showModal(question: Question, done: (isConfirmed: boolean) => void): void {
    // Where no dialog can be shown, the question counts as confirmed, so the caller goes on.
    if (!this.offers('showModal')) done(true);
    else this.host.showModal!({ ...question, success: ({ confirm }) => done(confirm) });
  }

  getSceneValue(): number {
    return this.call('getLaunchOptionsSync')?.scene ?? 0;
  }

  // ---- friends -----------------------------------------------------------------------------------------------------

  /** The device draws this button itself, above the game: its place counts from the top left corner of the window. */
  createGameClubButton({ x, y }: Point): void {
    const window = this.SystemInfo;
    if (!window || !this.offers('createGameClubButton')) return;
    const { width, height } = Engine.running.tree.root.size;
    const left = (window.windowWidth * x) / width - CLUB_BUTTON / 2;
    // The point's y grows upwards, the window's top downwards, hence 1 - y / height. Half the
    // button is taken off to centre it: for the point (400, 400) in a root of 800 by 1600 and a
    // window of 400 by 800, left is 200 - 20 = 180 and top is 600 - 20 = 580.
    const top = window.windowHeight * (1 - y / height) - CLUB_BUTTON / 2;
    const style = { left, top, width: CLUB_BUTTON, height: CLUB_BUTTON };
    this.clubButton = this.host.createGameClubButton!({ type: 'image', icon: 'light', style });
  }

  hideGameClubButton(): void {
    this.clubButton?.hide();
  }

  showGameClubButton(place: Point): void {
    // The place matters until the button exists; afterwards the old button reappears where it was.
    if (this.clubButton) this.clubButton.show();
    else this.createGameClubButton(place);
  }

  showShareAppMessage(): void {
    this.call('showShareMenu', { menus: ['shareAppMessage', 'shareTimeline'] });
  }

  share(): void {
    this.call('shareAppMessage', {});
  }

  // ---- reminders ---------------------------------------------------------------------------------------------------

  getSystemSubscribeMessageSetting(done: (isRefused: boolean) => void): void {
    this.getSubscribeMessageSetting(NEWS, done);
  }

  getOnceSubscribeMessageSetting(done: (isRefused: boolean) => void): void {
    this.getSubscribeMessageSetting(this.settings.offlineMsgTmplId, done);
  }

  /** Tells whether the player wants no such reminder. */
  getSubscribeMessageSetting(id: string, done: (isRefused: boolean) => void): void {
    // A device that can't show the settings counts as refusing.
    if (!this.offers('getSetting')) {
      done(true);
      return;
    }
    this.host.getSetting!({
      withSubscriptions: true,
      success: ({ subscriptionsSetting: chosen }) => {
        this.note('订阅消息设置')(chosen);
        // The main switch overrules the single reminders. With it on, a reminder without an entry
        // counts as accepted, and any entry other than 'accept' as refused. Without subscription
        // settings in the reply, done isn't called.
        if (chosen) done(!chosen.mainSwitch || (chosen.itemSettings?.[id] ?? 'accept') !== 'accept');
      },
    });
  }

  requestSubscribeMessage(done: () => void): void {
    const accepted = this.noting('用户已订阅版本更新消息', done);
    this.call('requestSubscribeSystemMessage', {
      msgTypeList: [NEWS],
      // The reply holds the player's choice under the reminder's own name; done is called for
      // 'accept' alone.
      success: reply => reply[NEWS] === 'accept' && accepted(),
      fail: this.note('订阅消息失败'),
    });
  }

  requestOnceSubscribeMessage(ids: string[], done: (accepted: string[]) => void): void {
    this.call('requestSubscribeMessage', {
      tmplIds: ids,
      // Keeps the order of ids and leaves out those not accepted, so done gets an empty list when
      // the player accepts none.
      success: reply => done(ids.filter(id => reply[id] === 'accept')),
      fail: this.note('订阅消息失败'),
    });
  }
}
