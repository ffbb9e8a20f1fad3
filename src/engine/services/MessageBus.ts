import { each } from '#engine/each';

export type MessageHandler = (event: string, argument?: any) => void;

interface Listener {
  handler: MessageHandler;
  owner: object;
  gone: boolean;
}

/**
 * Tells everybody who listens, at once: when `dispatchEvent` returns, all have heard. A listener may send, come and go
 * meanwhile; whoever comes hears the next message, whoever goes hears nothing more.
 */
export class MessageBus {
  private readonly listeners = new Map<string, Listener[]>();

  dispatchEvent(event: string, argument?: unknown): void {
    each(this.listeners.get(event) ?? [], listener => listener.gone || listener.handler(event, argument));
  }

  on(event: string, handler: MessageHandler, owner: object): void {
    const known = this.listeners.get(event) ?? [];
    if (known.some(listener => listener.handler === handler && listener.owner === owner)) return;
    this.listeners.set(event, [...known, { handler, owner, gone: false }]);
  }

  off(event: string, handler: MessageHandler, owner: object): void {
    const known = this.listeners.get(event) ?? [];
    const leaving = known.find(listener => listener.handler === handler && listener.owner === owner);
    if (!leaving) return;
    leaving.gone = true;
    this.listeners.set(
      event,
      known.filter(listener => listener !== leaving),
    );
  }
}
