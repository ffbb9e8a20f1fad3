export type MessageHandler = (event: string, argument?: any) => void;

/** The message bus: when `dispatchEvent` returns, everybody has heard. Handlers may send, come and go meanwhile. */
export interface MessageService {
  dispatchEvent(event: string, argument?: unknown): void;
  on(event: string, handler: MessageHandler, owner: object): void;
  off(event: string, handler: MessageHandler, owner: object): void;
}
