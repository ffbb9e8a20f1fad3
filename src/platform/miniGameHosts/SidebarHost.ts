import { AccountDataManager } from '#frame/loginAndVideos/AccountDataManager';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { HostAdapter } from './HostAdapter';
import type { MiniGameHost, UserInfo } from './MiniGameHost';
import { safeHeightOf } from './safeHeightOf';

/** A device with a side bar, through which players come back for a gift. */
export abstract class SidebarHost<Host extends MiniGameHost> extends HostAdapter<Host> {
  /** Whether the player has just come in through the side bar. */
  protected abstract isFromSidebar(launch: Record<string, unknown>): boolean;
  /** Promises him the gift for it. */
  protected abstract welcome(): void;
  /** Tells whether the device could say anything about its side bar. */
  abstract isCanJumpSidebar(answer: (isThere: boolean) => void): void;

  init(): void {
    if (!this.offers('onShow')) return;
    this.host.onShow!(launch => {
      if (this.isFromSidebar(launch)) this.welcome();
    });
  }

  jumpSidebar(success: () => void, fail: (error: unknown) => void): void {
    if (!this.offers('navigateToScene')) {
      fail('跳转失败');
      return;
    }
    this.host.navigateToScene!({
      scene: 'sidebar',
      success: this.noting('跳转成功', success),
      fail: this.noting('跳转失败', fail),
    });
  }

  getSafeHeight(): number {
    return this.offers('getSystemInfoSync') ? safeHeightOf(this.host.getSystemInfoSync!()) : 0;
  }

  protected takeUser({ nickName, avatarUrl }: UserInfo): void {
    const account = AccountDataManager.getInstance();
    account.setName(nickName);
    account.setHead(avatarUrl);
    vell.message.dispatchEvent(GameEvent.Event_RefreshHead);
    vell.log.info(`${nickName} ${avatarUrl}`);
  }
}
