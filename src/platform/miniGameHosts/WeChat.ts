/*
 * Describes the part of WeChat's object that the game uses, as types without running code. The
 * calls are optional because versions differ in what they offer, so a caller has to check before
 * using one. Some answer directly, others through the success and fail of the wish they are given.
 */
import type { Answers } from './HostAdapter';
import type { RewardedVideo, ScreenInfo } from './MiniGameHost';

export interface WindowInfo extends ScreenInfo {
  windowWidth: number;
  windowHeight: number;
}

export interface ClubButton {
  show(): void;
  hide(): void;
}

interface UpdateManager {
  onCheckForUpdate(heard: (result: { hasUpdate: boolean }) => void): void;
  onUpdateReady(ready: () => void): void;
  applyUpdate(): void;
}

export interface Question {
  title: string;
  content: string;
  showCancel?: boolean;
  confirmText?: string;
  cancelText?: string;
}

interface Subscriptions {
  mainSwitch: boolean;
  /**
   * Choices by reminder id; an id may be absent, and the whole record too.
   */
  itemSettings?: Record<string, string>;
}

/** WeChat's object `wx`. */
export interface WeChat {
  getWindowInfo?(): WindowInfo;
  createRewardedVideoAd?(wish: { adUnitId: string }): RewardedVideo;
  getMenuButtonBoundingClientRect?(): { height: number };
  getUpdateManager?(): UpdateManager;
  restartMiniProgram?(): void;
  exitMiniProgram?(): void;
  getDeviceInfo?(): { platform?: string };
  getDeviceBenchmarkInfo?(wish: Answers<{ modelLevel: number; benchmarkLevel: number }>): void;
  showModal?(wish: Question & Answers<{ confirm: boolean }>): void;
  createGameClubButton?(wish: object): ClubButton;
  showShareMenu?(wish: { menus: string[] }): void;
  shareAppMessage?(content: object): void;
  getSetting?(wish: { withSubscriptions: true } & Answers<{ subscriptionsSetting?: Subscriptions }>): void;
  /**
   * The reply is keyed by the requested message types.
   */
  requestSubscribeSystemMessage?(wish: { msgTypeList: string[] } & Answers<Record<string, string>>): void;
  /**
   * Here the reply is keyed by template id, with one choice for each.
   */
  requestSubscribeMessage?(wish: { tmplIds: string[] } & Answers<Record<string, string>>): void;
  triggerGC?(): void;
  getLaunchOptionsSync?(): { scene: number } | undefined;
}
