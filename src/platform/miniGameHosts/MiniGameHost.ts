import type { Answers } from './HostAdapter';

export interface ScreenInfo {
  screenHeight: number;
  safeArea: { top: number };
}

export interface UserInfo {
  nickName: string;
  avatarUrl: string;
}

/** The one video of a device, shown over and over. */
export interface RewardedVideo {
  load(): void;
  show(): Promise<unknown>;
  onLoad(loaded: () => void): void;
  onError(failed: (error: unknown) => void): void;
  onClose(closed: (result?: { isEnded: boolean }) => void): void;
}

/** What the devices with a side bar have in common. */
export interface MiniGameHost {
  onShow?(shown: (launch: Record<string, unknown>) => void): void;
  getSystemInfoSync?(): ScreenInfo & { platform?: string };
  navigateToScene?(wish: { scene: 'sidebar' } & Answers): void;
}
