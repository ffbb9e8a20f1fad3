import { vell } from '#frame/vell';

type Method<F> = Extract<F, (...args: any[]) => any>;

/** What most calls of a device take: who hears that it worked, and who hears why not. */
export interface Answers<Reply = unknown, Failure = unknown> {
  success?(reply: Reply): void;
  fail?(error: Failure): void;
}

/** Speaks with the object that a device puts before the game. What the device doesn't offer is reported, never called. */
export abstract class HostAdapter<Host extends object> {
  /** What is reported of missing calls, where there is more to say than their name. */
  protected readonly complaints: Partial<Record<keyof Host, string>> = {};

  constructor(protected readonly host: Host) {}

  protected offers(name: keyof Host): boolean {
    if (this.host[name]) return true;
    vell.log.error(this.complaints[name] ?? `当前版本不支持${String(name)}`);
    return false;
  }

  /** Answers nothing when the device doesn't offer the call. */
  protected call<Name extends keyof Host>(
    name: Name,
    ...args: Parameters<Method<Host[Name]>>
  ): ReturnType<Method<Host[Name]>> | undefined {
    return this.offers(name) ? (this.host[name] as Method<Host[Name]>).apply(this.host, args) : undefined;
  }

  /** Hears an answer that only the log needs. */
  protected note(what: string): (reply?: unknown) => void {
    return reply => vell.log.info(`${what}${JSON.stringify(reply)}`);
  }

  /** Hears an answer, writes it down and passes it on. */
  protected noting<Reply extends unknown[]>(what: string, then: (...reply: Reply) => void): (...reply: Reply) => void {
    return (...reply) => {
      vell.log.info(what);
      then(...reply);
    };
  }
}
