import { text } from '#frame/language/text';
import { SaveManager } from '#frame/saving/SaveManager';
import { vell } from '#frame/vell';
import { QuickSDKManager } from './QuickSDKManager';
import { TrackEventDataManager } from './TrackEventDataManager';
import { VideoType } from './VideoType';

export enum TrackEventType {
  Null = 0,
  /** Reported once per player. */
  Once = 1,
}

/** Kinds of advertising besides the videos; there is none. */
export enum IaaType {
  Null = 0,
}

/** What the game asks of the device it runs on, above all the rewarded videos. */
export class SDKManager {
  static readonly GameVersion = '1.0.49';

  static get IsIOS(): boolean {
    return vell.host.system === 'ios';
  }
  static get IsAndroid(): boolean {
    return vell.host.system === 'android';
  }

  static initSDK(): void {
    vell.log.info('//初始化各种SDK');
    QuickSDKManager.init();
  }

  /** Asks the device to have a video ready. */
  static loadAD(): void {
    QuickSDKManager.loadAd();
  }

  /** Whether rewards come without their video. */
  static useSkipAD(): boolean {
    return false;
  }

  /**
   * Shows a video. `onSuccess` gives the reward and runs only when it was watched to the end; `onFail` hears why not. While
   * one video is under way every other is refused.
   */
  static showVideo(placement: VideoType, onSuccess: () => void, onFail?: (reason: string) => void): void {
    if (SDKManager.useSkipAD()) {
      onSuccess();
      return;
    }
    if (QuickSDKManager.isVideoPending) {
      onFail?.('广告正在加载中，请稍等');
      vell.gui.toast(text('SDKManager_t_1'));
      return;
    }
    const report = (event: string) => QuickSDKManager.customEvent(event);
    const level = () => vell.ledger.campaignLevel();
    report('adclick');
    report(`adclick_${level()}`);
    pauseGame();
    QuickSDKManager.ShowVideoAD(
      VideoType[placement],
      rewarded => {
        resumeGame();
        if (!rewarded) return onFail?.('视频未看完');
        report('adfinish');
        report(`adfinish_${level()}`);
        report(`adfinish_${placement}_${level()}`);
        try {
          onSuccess();
          vell.ledger.videoWatched();
        } catch (error) {
          vell.log.error(` 广告回调错误:${(error as Error).message}`);
        }
      },
      reason => {
        vell.log.info(`广告失败回调${reason}`);
        resumeGame();
        onFail?.(reason);
      },
    );
    report(`adclick_${placement}_${level()}`);
  }

  /** Starts the game anew, with everything saved. The device may wait for its network, and nobody plays on until then. */
  static restart(): void {
    SaveManager.Save();
    vell.gui.waitOpen();
    vell.host.restart();
  }

  /** Nothing is shared on this device; the player has his reward all the same. */
  static share(callback?: () => void): void {
    if (callback) vell.timer.scheduleOnce(callback, 1, 'real');
  }

  static trackEvent(name: string, event: string, type = TrackEventType.Null): void {
    if (type === TrackEventType.Once) TrackEventDataManager.getInstance().AddEvent(event);
    vell.log.info(`友盟打点:${name} ${event}`);
  }

  static trackEventMap(name: string, data: object, type = TrackEventType.Null, key = ''): void {
    if (type === TrackEventType.Once && key) TrackEventDataManager.getInstance().AddEvent(key);
    vell.log.info(`友盟打点:${name} ${JSON.stringify(data)}`);
  }

  static hasEvent(event: string): boolean {
    return TrackEventDataManager.getInstance().HasEvent(event);
  }

  // ---- what only other devices can do ------------------------------------------------------------------------------

  static getSafeHeight(): number {
    return 0;
  }

  static getMenuButtonHeight(): number {
    return 0;
  }

  static getPerformanceLevel(callback: (level: number) => void): void {
    callback(0);
  }

  /** Never calls back: there is no desktop to put the game on. */
  static addDesktop(_callback?: () => void): void {}
  static gameLevel(_id: number, _level: number): void {}
  static gameGrade(_level: number): void {}
  static setCommonMap(): void {}
  static requestSubscribeMessage(): void {}
  static hasSubscribeMessage(): void {}
  static requestOnceSubscribeMessage(): void {}
  static hasOnceSubscribeMessage(): void {}
  static gc(): void {}
  static exitGame(): void {}
}

/** The game stands still and silent behind a video. */
function pauseGame(): void {
  vell.game.hold('video');
  vell.audio.pauseAll();
}

function resumeGame(): void {
  vell.game.release('video');
  vell.audio.resumeAll();
}
