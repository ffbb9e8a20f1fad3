import { vell } from '#frame/vell';
import type { HostBridge, HostRequest, NativeMessage } from './HostBridge';

/** A device for games without a page: it answers as told and remembers what it heard. */
export class FakeHost implements HostBridge {
  /** The answers to the next logins; after the last one all succeed. */
  failedLogins: string[] = [];
  /** What becomes of the videos from now on; an unanswered one waits for `answer`. */
  videos: 'watched' | 'left' | 'failed' | 'unanswered' = 'watched';
  restarts = 0;
  language = 'en_us';
  readonly heard: { request: HostRequest; payload: string }[] = [];

  private receive: (answer: NativeMessage, value?: string) => void = () => {};

  constructor(private readonly openid = 'headless') {}

  send(request: HostRequest, payload: string): void {
    this.heard.push({ request, payload });
    if (request === 'login') this.later(() => this.answerLogin());
    if (request === 'showAd') this.later(() => this.answerVideo());
  }

  listen(receive: (answer: NativeMessage, value?: string) => void): void {
    this.receive = receive;
  }

  answer(answer: NativeMessage, value?: string): void {
    this.receive(answer, value);
  }

  restart(): void {
    this.restarts++;
  }

  private answerLogin(): void {
    const failure = this.failedLogins.shift();
    if (failure === undefined) this.answer('LoginSuccess', this.openid);
    else this.answer('LoginFailed', failure);
  }

  private answerVideo(): void {
    if (this.videos === 'watched') this.answer('AdRewarded');
    if (this.videos !== 'unanswered') this.answer(this.videos === 'failed' ? 'AdShowFailed' : 'AdClosed');
  }

  /** No device answers within the call that asks. */
  private later(answer: () => void): void {
    vell.timer.scheduleOnce(answer, 0, 'real');
  }
}
