/*
 * Connects the game with Alipay's object for sharing, restarting, memory and the covered top of
 * the screen. init sets the content to share, which the device fetches by itself; share opens the
 * panel.
 */
import { type Answers, HostAdapter } from './HostAdapter';
import type { ScreenInfo } from './MiniGameHost';
import { safeHeightOf } from './safeHeightOf';

/** Alipay's object `my`. */
export interface Alipay {
  getWindowInfo?(): ScreenInfo;
  /**
   * Works the other way round: the game assigns this function, and the device calls it.
   */
  onShareAppMessage?: () => { title: string; desc: string } & Answers;
  showSharePanel?(wish: Answers): void;
  restartMiniProgram?(): void;
  triggerGC?(): void;
}

/** The game on Alipay. */
export class ZFBSDKManager extends HostAdapter<Alipay> {
  protected override readonly complaints = { restartMiniProgram: '当前版本不支持重启小程序' };
  private systemInfo: ScreenInfo | undefined;

  get SystemInfo(): ScreenInfo | undefined {
    // Asked once and kept; a missing answer is asked for again.
    return (this.systemInfo ??= this.call('getWindowInfo'));
  }

  init(): void {
    this.setShareContent();
  }

  setShareContent(): void {
    const answers = { success: this.note('分享成功'), fail: this.note('分享失败') };
    // Assigned without asking offers, since nothing of the device is called here.
    this.host.onShareAppMessage = () => ({ title: '小游戏', desc: '这个小游戏真好玩', ...answers });
  }

  share(): void {
    this.call('showSharePanel', { success: this.note('分享成功'), fail: this.note('分享失败') });
  }

  restart(): void {
    this.call('restartMiniProgram');
  }

  gc(): void {
    this.call('triggerGC');
  }

  getSafeHeight(): number {
    return safeHeightOf(this.SystemInfo);
  }
}
