/** What the game tells the device it runs on. */
export type HostRequest = 'login' | 'loadAd' | 'showAd' | 'submitRoleInfo' | 'completeTutorial' | 'appsFlyerEvent';

/** What the device tells the game. */
export type NativeMessage =
  'LoginSuccess' | 'LoginFailed' | 'AdShowSuccess' | 'AdShowFailed' | 'AdRewarded' | 'AdClosed';

/**
 * The device around the game: login, rewarded videos, reports. Every "login" is answered with "LoginSuccess" (the player's
 * id) or "LoginFailed" (why), every "showAd" with "AdShowFailed" or, after "AdRewarded" if it was watched, "AdClosed".
 */
export interface HostBridge {
  /** What the device speaks, in small letters with an underscore: "zh_cn", "en_us", "fr". */
  readonly language: string;
  /** The device's system; none in a browser. */
  readonly system?: 'ios' | 'android';
  send(request: HostRequest, payload: string): void;
  /** Who hears the answers. */
  listen(receive: (answer: NativeMessage, value?: string) => void): void;
  /** Starts the whole game anew. */
  restart(): void;
}
