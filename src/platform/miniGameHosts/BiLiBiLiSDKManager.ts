import { BILIBILIDataManager } from './BILIBILIDataManager';
import type { Answers } from './HostAdapter';
import type { MiniGameHost, UserInfo } from './MiniGameHost';
import { SidebarHost } from './SidebarHost';

/** Bilibili's object `bl`. */
export interface Bilibili extends MiniGameHost {
  checkScene?(wish: { scene: 'sidebar' } & Answers): void;
  reportScene?(wish: { sceneId: number } & Answers): void;
  shareAppMessage?(content: { title: string }): void;
  checkSession?(wish: Answers): void;
  login?(wish: Answers): void;
  getUserInfo?(wish: Answers<{ userInfo: UserInfo }>): void;
}

/** The game on Bilibili. */
export class BiLiBiLiSDKManager extends SidebarHost<Bilibili> {
  protected override readonly complaints = { shareAppMessage: '当前哔哩哔哩版本不支持设置分享内容' };

  constructor(
    bl: Bilibili,
    private readonly shareTitle: string,
  ) {
    super(bl);
  }

  reportScene(): void {
    this.call('reportScene', { sceneId: 7, success: this.note('reportScene '), fail: this.note('reportScene ') });
  }

  isCanJumpSidebar(answer: (isThere: boolean) => void): void {
    if (!this.offers('checkScene')) answer(false);
    else this.host.checkScene!({ scene: 'sidebar', success: () => answer(true), fail: () => answer(false) });
  }

  share(): void {
    this.call('shareAppMessage', { title: this.shareTitle });
  }

  /** Whoever has to log in first is known afterwards just the same. */
  getUserInfo(): void {
    const ask = () => this.call('getUserInfo', { success: ({ userInfo }) => this.takeUser(userInfo) });
    this.call('checkSession', { success: ask, fail: () => this.call('login', { success: ask }) });
  }

  protected isFromSidebar({ scene }: Record<string, unknown>): boolean {
    return scene === '021036';
  }

  protected welcome(): void {
    BILIBILIDataManager.getInstance().SetIsSideBarEnter(true);
  }
}
