/*
 * Checks for Kuaishou's side bar, puts the game on the home screen and recognises players who
 * return through the side bar. The inherited init hands each launch to isFromSidebar and, if that
 * is true, calls welcome. The return is recorded in the shared DouYinDataManager.
 */
import { vell } from '#frame/vell';
import { DouYinDataManager } from './DouYinDataManager';
import type { Answers } from './HostAdapter';
import type { MiniGameHost } from './MiniGameHost';
import { SidebarHost } from './SidebarHost';

/** Kuaishou's object `ks`. */
export interface Kuaishou extends MiniGameHost {
  checkSliderBarIsAvailable?(wish: Answers): void;
  addShortcut?(wish: Answers<unknown, { code: number; msg?: string }>): void;
}

/** What the device answers when it has no home screen to put the game on. */
const NO_SHORTCUTS = -10005;

/** The game on Kuaishou. */
export class KuaiSDKManager extends SidebarHost<Kuaishou> {
  isCanJumpSidebar(answer: (isThere: boolean) => void): void {
    // A device without the call answers false at once; otherwise the answer comes through the
    // device's callbacks.
    if (!this.offers('checkSliderBarIsAvailable')) answer(false);
    else this.host.checkSliderBarIsAvailable!({ success: () => answer(true), fail: () => answer(false) });
  }

  addDesktop(success: () => void, fail: (reason: string) => void): void {
    const failed = (code: number, details = '') => {
      const reason = code === NO_SHORTCUTS ? '暂不支持该功能' : '添加桌面失败';
      vell.log.info(`${reason}${details}`);
      fail(reason);
    };
    // A missing call takes the same path as code -10005, so the caller hears the same reason for
    // both.
    if (!this.offers('addShortcut')) failed(NO_SHORTCUTS);
    else
      this.host.addShortcut!({
        success: this.noting('添加桌面成功', success),
        // The device's msg goes to the log alone; the caller gets one of the two fixed reasons.
        fail: ({ code, msg }) => failed(code, msg),
      });
  }

  protected isFromSidebar({ from }: Record<string, unknown>): boolean {
    return from === 'sidebar_new';
  }

  protected welcome(): void {
    DouYinDataManager.getInstance().SetIsSideBarEnter(true);
  }
}
