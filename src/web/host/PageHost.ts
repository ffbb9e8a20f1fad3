import type { HostAnswer, HostBridge, HostRequest } from '#frame/platform/HostBridge';
import { vell } from '#frame/vell';
import type { Fonts } from '#web/letters/Fonts';
import { deviceLanguage } from './deviceLanguage';
import { ShadowPlay } from './ShadowPlay';

/** Where the player's id lies: beside the game's records, so that a reset does not make him somebody else. */
const OPENID = 'cinnabar-night-openid';

/** The page as the device around the game. */
export class PageHost implements HostBridge {
  readonly language = deviceLanguage(navigator.languages);
  private receive: (answer: HostAnswer, value?: string) => void = () => {};

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly fonts: Fonts,
  ) {}

  listen(receive: (answer: HostAnswer, value?: string) => void): void {
    this.receive = receive;
  }

  send(request: HostRequest, payload: string): void {
    // No device answers within the call that asks.
    if (request === 'login') queueMicrotask(() => this.receive('LoginSuccess', openid()));
    else if (request === 'showAd') setTimeout(() => this.play());
    else console.info(request, payload);
  }

  restart(): void {
    location.reload();
  }

  private play(): void {
    const say = (key: string) => vell.language.getLangByID(key);
    if (!navigator.onLine) {
      vell.gui.toast(say('PageHost_6'));
      this.receive('AdShowFailed', 'offline');
      return;
    }
    const words = {
      title: say('PageHost_1'),
      left: say('PageHost_2'),
      earned: say('PageHost_3'),
      close: say('PageHost_4'),
      closeNow: say('PageHost_5'),
      font: this.fonts.family('label'),
    };
    this.receive('AdShowSuccess');
    new ShadowPlay(
      this.canvas,
      words,
      () => this.receive('AdRewarded'),
      () => this.receive('AdClosed'),
    );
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

/** Pages without a secure address have no `crypto.randomUUID`. */
const newId = (): string =>
  [...crypto.getRandomValues(new Uint8Array(16))].map(byte => byte.toString(16).padStart(2, '0')).join('');
