import { GameContents } from '#frame/GameContents';
import type { HostBridge, HostRequest, NativeMessage } from '#frame/loginAndVideos/HostBridge';
import { vell } from '#frame/vell';
import type { Fonts } from '#web/letters/Fonts';
import { newId } from '#web/newId';
import type { PageStore } from '#web/PageStore';
import { loadAnew } from '#web/strictHosts';
import { deviceLanguage } from './deviceLanguage';
import { ShadowPlay } from './ShadowPlay';

/** Where the player's id lies: beside the game's records, so that a reset does not make him somebody else. */
const OPENID = 'cinnabar-night-openid';

/** The page as the device around the game. */
export class PageHost implements HostBridge {
  readonly language = deviceLanguage(navigator.languages);
  private receive: (answer: NativeMessage, value?: string) => void = () => {};

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly fonts: Fonts,
    private readonly store: PageStore,
    private readonly save: () => void,
  ) {}

  listen(receive: (answer: NativeMessage, value?: string) => void): void {
    this.receive = receive;
  }

  send(request: HostRequest, payload: string): void {
    // No device answers within the call that asks.
    if (request === 'login') this.store.ready().then(() => this.receive('LoginSuccess', openid()));
    else if (request === 'showAd') setTimeout(() => this.play());
    else console.info(request, payload);
    // From the first victory on there is something to lose.
    if (payload.includes('level_complete_')) this.store.askToStay();
  }

  restart(): void {
    loadAnew(GameContents.texts !== undefined);
  }

  private play(): void {
    const say = (key: string) => vell.language.getLangByID(key);
    if (!navigator.onLine) {
      vell.gui.toast(say('PageHost_4'));
      this.receive('AdShowFailed', 'offline');
      return;
    }
    const words = {
      title: say('PageHost_1'),
      left: say('PageHost_2'),
      close: say('PageHost_3'),
      font: this.fonts.family('label'),
    };
    this.receive('AdShowSuccess');
    new ShadowPlay(this.canvas, words, isWatched => {
      if (isWatched) this.receive('AdRewarded');
      this.receive('AdClosed');
      // A page that was hidden meanwhile takes no step, and may never be seen again.
      this.save();
    });
  }
}

function openid(): string {
  try {
    const known = localStorage.getItem(OPENID) ?? newId();
    localStorage.setItem(OPENID, known);
    return known;
  } catch {
    return newId();
  }
}
