import { Component } from '#engine/Component';
import { fill } from '#engine/fill';
import { text } from '#frame/language/text';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { UIMessage } from '#frame/screens/UIMessage';
import { vell } from '#frame/vell';
import type { HotUpdateService } from './HotUpdateService';

const MB = 1_048_576;
/** Seconds until it looks again after a failure. */
const AGAIN = 5;

function sizeOf(bytes: number, [k, m]: readonly [string, string]): string {
  return bytes < MB ? Math.ceil(bytes / 1024) + k : (bytes / MB).toFixed(1) + m;
}

/**
 * Looks for newer resources before the game starts, and fetches them when the player agrees. It stands on the loading screen of
 * installed games; a page is always new, so it brings no service and nothing happens.
 */
export class HotUpdate extends Component {
  /** Looks for updates and fetches them. */
  hot: HotUpdateService | null = null;
  /** Goes on to the game. */
  enter: () => void = () => {};
  /** What the loading screen shows. */
  readonly data = { prompt: '', progress: '0.00', finished: 0, total: 0 };

  override onLoad(): void {
    if (!this.hot) return;
    this.data.prompt = text('update_tips_check_update');
    this.startHotUpdate();
  }

  startHotUpdate(): void {
    const { data } = this;
    const hot = this.hot!;
    hot.start({
      progress({ fraction, totalBytes, bytes, totalFiles, files }) {
        const [total, done] = [totalBytes, bytes].map(size => sizeOf(size, ['K', 'M']));
        const part = `${done}/${total} (${Math.trunc(100 * fraction)}%)`;
        data.prompt = totalBytes > 0 ? text('update_tips_update') + part : text('update_tips_check_update');
        if (Number.isNaN(fraction)) return;
        fill(data, { finished: files, total: totalFiles, progress: (100 * fraction).toFixed(2) });
      },
      needUpdate: totalBytes => {
        data.prompt = text('update_tips_new_version');
        const size = sizeOf(totalBytes, ['KB', 'MB']);
        this.checkForceUpdate(() => this.showUpdateDialog(size, () => hot.download()));
      },
      noNeedUpdate: () => this.enter(),
      fail() {
        data.prompt = text('update_tips_update_fail');
        vell.timer.scheduleOnce(() => hot.checkAgain(), AGAIN, 'real');
      },
      success() {
        fill(data, { progress: '100', prompt: text('update_tips_update_success') });
        vell.timer.scheduleOnce(() => SDKManager.restart(), 1, 'real');
      },
    });
  }

  checkForceUpdate(next: () => void): void {
    const agreed = () => {
      this.hot!.clearStorage();
      next();
    };
    this.ask(text('update_tips_force'), agreed, () => SDKManager.exitGame());
  }

  showUpdateDialog(size: string, start: () => void): void {
    if (this.hot!.isLocalNetwork) start();
    else this.ask(text('update_nowifi_tip') + size, start);
  }

  /** There is only one message box: what follows waits until it has closed, for it may ask again. */
  private ask(mes: string, agreed: () => void, cancel?: () => void): void {
    const click = () => vell.timer.scheduleOnce(agreed, 0, 'real');
    UIMessage.ask({ mes, title: text('common_prompt_title_sys'), click, cancel });
  }
}
