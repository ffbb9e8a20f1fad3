/*
 * Passes the game's requests to the publisher's object and turns its replies into callbacks. Plain
 * reports go through call, which logs a missing function and drops the report. Methods whose
 * caller waits for an outcome ask offers first, so that a missing function can be answered with
 * fail. A closed video goes through onVideoClosed, which subclasses replace to judge an early end
 * differently.
 */
import { vell } from '#frame/vell';
import { HostAdapter } from './HostAdapter';
import type { PublisherSDK, VideoReply } from './PublisherSDK';
import { VideoAnswer } from './VideoAnswer';

interface Settings {
  videoID: string;
  content_id?: string;
  content_id_offline?: string;
}

/** The publisher's services: login, videos, reports and stored data, as far as the device offers them. */
export class QuillmereSDKManager extends HostAdapter<PublisherSDK> {
  constructor(
    qlx: PublisherSDK,
    protected readonly settings: Settings,
  ) {
    super(qlx);
  }

  creatRole(): void {
    this.call('createRole', { server_id: 1, server_name: '1', role_name: '1' }, this.note('创建角色上报成功'));
  }

  /** The player's id is nobody else's business: it isn't logged. */
  login(done: (openid: string) => void): void {
    this.call('getQlxUserInfo', reply => {
      // A reply without a user is logged and done isn't called, so whatever depends on the id
      // doesn't start.
      if (reply?.user) done(reply.user.openid);
      else vell.log.error('登录失败:openid为空');
    });
  }

  ShowVideoAD(success: (outcome: string | boolean) => void, fail: (reason: string) => void): void {
    // Replies may come more than once for one video; VideoAnswer lets the first outcome through
    // and drops the rest.
    const answer = new VideoAnswer(success, fail);
    if (!this.offers('createVideoAd')) answer.fail('视频广告错误');
    else
      this.host.createVideoAd!({ videoID: this.settings.videoID }, (reply = {}) => {
        this.note('视频广告:')(reply);
        // Only 'close' can lead to success. 'error' and any other state fail, and so does an empty
        // reply, which becomes {} and has no state.
        if (reply.state === 'close') return this.onVideoClosed(reply, answer);
        const problem = reply.state === 'error' ? `视频广告错误${reply.msg}` : '视频广告状态未知';
        vell.log.error(problem);
        answer.fail(problem);
      });
  }

  AdNameReward(ad_name: string, ad_is_reward: boolean, level?: number): void {
    this.call('adNameReward', { ad_name, ad_is_reward, level }, this.note('上报广告名称:'));
  }

  addDesktop(success: () => void, fail: () => void): void {
    if (!this.offers('addShortcut')) fail();
    else
      this.host.addShortcut!(reply => {
        this.note('添加桌面:')(reply);
        // Code 1 alone means that the game was added; without a reply neither callback is called.
        if (reply) reply.code === 1 ? success() : fail();
      });
  }

  UpAdvertisementShow(): void {
    this.call('upAdvertisement', 'show', this.note('上报广告:'));
  }

  UpAdvertisementClose(): void {
    this.call('upAdvertisement', 'close', this.note('上报广告:'));
  }

  gameLevel(level: number, result?: unknown): void {
    this.call('gameLevel', level, String(result), this.note('上报游戏关卡'));
  }

  gameGrade(grade: number): void {
    this.call('gameGrade', grade, this.note('上报等级'));
  }

  upUserEventVal(stamina: number, stamina_time: number): void {
    // Without a content id in the settings an empty text is sent, so the field is always there.
    this.report({ stamina, stamina_content_id: this.settings.content_id ?? '', stamina_time });
  }

  upUserEvent_offline(offline_income: number, offline_income_time: number): void {
    const offline_income_content_id = this.settings.content_id_offline ?? '';
    this.report({ offline_income, offline_income_content_id, offline_income_time });
  }

  ABTest(testKey: number, done: (reply: unknown) => void): void {
    // Written as a negated comparison so that NaN is turned away too: NaN < 1 would be false and
    // let it through.
    if (!(testKey >= 1)) {
      vell.log.error('AB测试test_key必须>=1');
      return;
    }
    this.call('userBelongTest', { belong_num: testKey }, reply => {
      // The caller gets the reply before it is logged, and an empty reply is passed on as well.
      done(reply);
      this.note('上报Ab测试:')(reply);
    });
  }

  getData(success: (data: unknown) => void, fail: (reason: string) => void): void {
    // Any falsy answer counts as a failure, so success can rely on getting something.
    if (!this.offers('getData')) fail('获取数据失败');
    else this.host.getData!(data => (data ? success(data) : fail('获取数据失败')));
  }

  /** Only a plain 0, written either way, says that the data is safe. */
  setData(data: unknown, success: (reply: unknown) => void, fail: (reason: string) => void): void {
    if (!this.offers('setData')) fail('code不为0');
    else
      this.host.setData!(data, reply => {
        this.note('保存数据:')(reply);
        reply?.code === 0 || reply?.code === '0' ? success(reply) : fail('code不为0');
      });
  }

  /** Here a video that was left early has failed. */
  protected onVideoClosed({ isEnded }: VideoReply, answer: VideoAnswer<string | boolean>): void {
    if (isEnded) answer.succeed('视频广告展示成功');
    else answer.fail('视频广告加载中,请稍后再试');
  }

  /**
   * Both kinds of user values, stamina and offline income, leave through this one call and differ
   * in their fields alone.
   */
  private report(values: Record<string, string | number>): void {
    this.call('upUserEventVal', values, this.note('发送推荐流直玩能力:'));
  }
}
