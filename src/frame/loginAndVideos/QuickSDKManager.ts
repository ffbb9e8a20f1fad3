import { perGame } from '#engine/perGame';
import { vell } from '#frame/vell';
import type { HostRequest, NativeMessage } from './HostBridge';

interface Login {
  success?: (openid: string) => void;
  failed?: (reason: string) => void;
}

interface Video {
  rewarded: boolean;
  closed: (rewarded: boolean) => void;
  failed: (reason: string) => void;
}

/** What the device has not answered yet; at most one login and one video. */
interface Pending {
  login?: Login;
  video?: Video;
}

/** Forgets what was answered before anybody hears of it: whoever is told may at once ask for the next login or video. */
function answered<K extends keyof Pending>(pending: Pending, what: K): Pending[K] {
  const asked = pending[what];
  delete pending[what];
  return asked;
}

const ANSWERS: Record<NativeMessage, (pending: Pending, value: string) => void> = {
  LoginSuccess: (pending, openid) => answered(pending, 'login')?.success?.(openid),
  LoginFailed: (pending, reason) => answered(pending, 'login')?.failed?.(reason),
  AdShowSuccess: (_, value) => vell.log.info(`广告展示回调${value}`),
  AdShowFailed: pending => answered(pending, 'video')?.failed('Please try again later'),
  AdRewarded({ video }) {
    if (video) video.rewarded = true;
  },
  AdClosed(pending) {
    const video = answered(pending, 'video');
    video?.closed(video.rewarded);
  },
};

/** Speaks with the device: six messages go out, six come back. */
export class QuickSDKManager {
  private static get pending(): Pending {
    return perGame(QuickSDKManager, () => ({}));
  }

  static get isVideoPending(): boolean {
    return QuickSDKManager.pending.video !== undefined;
  }

  static init(): void {
    vell.host.listen(QuickSDKManager.receive);
    vell.log.info('[QuickSDKManager] 已注册 Native 回调');
  }

  static login(success?: Login['success'], failed?: Login['failed']): void {
    QuickSDKManager.pending.login = { success, failed };
    QuickSDKManager.sendToNative('login');
  }

  /** Asks the device to have a video ready. */
  static loadAd(): void {
    QuickSDKManager.sendToNative('loadAd');
  }

  static ShowVideoAD(placement: string, closed: Video['closed'], failed: Video['failed']): void {
    QuickSDKManager.pending.video = { rewarded: false, closed, failed };
    QuickSDKManager.sendToNative('showAd', placement);
  }

  static reportRoleInfo(level: number, vipLevel: number): void {
    const report = JSON.stringify({ level, vipLevel });
    vell.log.info(`上报角色信息${report}`);
    QuickSDKManager.sendToNative('submitRoleInfo', report);
  }

  static completeTutorial(): void {
    QuickSDKManager.sendToNative('completeTutorial');
  }

  /** Tells the analytics that something happened. */
  static customEvent(eventId: string, eventData: object = {}): void {
    const event = JSON.stringify({ eventId, eventData });
    vell.log.info(`自定义打点${event}`);
    QuickSDKManager.sendToNative('appsFlyerEvent', event);
  }

  static sendToNative(request: HostRequest, payload = ''): void {
    try {
      vell.host.send(request, payload);
    } catch (error) {
      vell.log.error(`[QuickSDKManager] 发送消息到 Native 出错: ${request} ${(error as Error).message}`);
    }
  }

  private static receive(answer: NativeMessage, value = ''): void {
    vell.log.info(`[QuickSDKManager] 收到来自 Native 的消息: key=${answer}, value=${value}`);
    if (Object.hasOwn(ANSWERS, answer)) ANSWERS[answer](QuickSDKManager.pending, value);
    else vell.log.warn(`[QuickSDKManager] 未知的 Native 消息: ${answer}`);
  }
}
