import type { Node } from '#engine/Node';
import type { UIID } from '#frame/screens/UIID';

/** What whoever opens a screen wants to hear of it. */
export interface ScreenCallbacks {
  /** The screen is made but not yet shown: the moment to fill it. Answering false refuses it. */
  onAdded?(node: Node, params: any): boolean | void;
  /** Closing waits until `next` is called. */
  onBeforeRemove?(node: Node, next: () => void): void;
  onRemoved?(node: Node | null, params: any): void;
  onLoadFailure?(): void;
}

/** Opens and closes screens. One that is open or loading isn't opened again, and the second opener hears nothing. */
export interface ScreenService {
  open(id: UIID, params?: unknown, callbacks?: ScreenCallbacks): void;
  /** Answers the screen's node, or null when it didn't open. */
  openAsync(id: UIID, params?: unknown): Promise<Node | null>;
  /** Whether the screen is open or loading. */
  has(id: UIID): boolean;
  /** The node of an open screen, else null. */
  get(id: UIID): Node | null;
  remove(id: UIID, destroy?: boolean): void;
  /** Closes every screen. */
  clear(destroy?: boolean): void;
  /** A short notice on top of everything but the tutorials. */
  toast(text: string): void;
  /** Takes away all notices. */
  clearToasts(): void;
  /** Shows that something is loading, and keeps every touch from the game. */
  waitOpen(): void;
}
