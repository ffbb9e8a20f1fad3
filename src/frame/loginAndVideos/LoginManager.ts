import { perGame } from '#engine/perGame';
import { vell } from '#frame/vell';
import { AccountDataManager } from './AccountDataManager';
import { QuickSDKManager } from './QuickSDKManager';

const RETRY_SECONDS = 5;

/** Logs the player in, and asks again until it works. */
export class LoginManager {
  private static get started(): { done?: () => void } {
    return perGame(LoginManager, () => ({}));
  }

  /** `done` runs within the device's answer, once the player is known. */
  static StartLogin(done: () => void): void {
    LoginManager.started.done = done;
    LoginManager.Login();
  }

  static Login(): void {
    QuickSDKManager.login(
      openid => {
        if (!openid) {
          vell.log.error('登录失败:openid为空');
          return LoginManager.loginFail('登录失败:openid为空');
        }
        vell.log.info(`登录成功,openid:${openid}`);
        AccountDataManager.getInstance().saveOpenId(openid);
        LoginManager.LoginFinsh();
      },
      reason => {
        vell.log.error(`登录失败:${reason}`);
        LoginManager.loginFail(`登录失败：${reason}`);
      },
    );
  }

  static loginFail(text: string): void {
    vell.gui.toast(text);
    vell.timer.scheduleOnce(LoginManager.Login, RETRY_SECONDS, 'real');
  }

  static LoginFinsh(): void {
    const { done } = LoginManager.started;
    if (done) done();
    else vell.log.error('登录回调函数为空');
  }
}
