import type { Node } from '#engine/Node';
import { removeFrom } from '#engine/removeFrom';
import { vell } from '#frame/vell';
import { ToastItem } from './ToastItem';

/** As many notices can be read at once. */
const TOASTS = 3;

/** Short notices, and the sign that something is loading. */
export class LayerNotify {
  /** The notices on the screen, the oldest first. */
  private readonly toasts: Node[] = [];
  /** Whatever takes longer than it should. */
  private readonly overdue = new Set<() => void>();
  private waitNode: Node | null = null;

  constructor(readonly node: Node) {}

  toast(text: string): void {
    // Whoever taps on and on gets the same answer: it stays, and neither piles up nor flickers.
    const latest = this.toasts.at(-1)?.getComponent(ToastItem);
    if (latest?.prompt.text === text) {
      latest.stay();
      return;
    }
    const toast = vell.res.makeNow('common/prefab/notify');
    if (!toast) {
      vell.log.warn('notify prefab is null');
      return;
    }
    this.toasts.push(this.node.add(toast));
    toast.getComponent(ToastItem)!.show(text, () => removeFrom(this.toasts, toast));
    if (this.toasts.length > TOASTS) this.toasts.shift()!.destroy();
    // Older ones make room above.
    this.toasts.forEach((shown, i) => {
      shown.getComponent(ToastItem)!.place = this.toasts.length - 1 - i;
    });
  }

  /** Something greater comes, and they would stand in front of it. */
  clearToasts(): void {
    for (const toast of this.toasts.splice(0)) toast.destroy();
  }

  /** Shows the sign if something takes longer than this; the answer is to be called when it has come. */
  waitFor(seconds: number): () => void {
    const late = () => {
      this.overdue.add(late);
      this.waitOpen();
    };
    vell.timer.scheduleOnce(late, seconds, 'real');
    return () => {
      vell.timer.unschedule(late);
      this.overdue.delete(late);
      if (this.overdue.size === 0) this.waitClose();
    };
  }

  /** There is one sign for everybody; while it is there no touch reaches the game. */
  waitOpen(): void {
    this.waitNode ??= vell.res.makeNow('common/prefab/wait');
    if (this.waitNode && !this.waitNode.parent) this.node.add(this.waitNode);
  }

  waitClose(): void {
    this.waitNode?.detach();
  }
}
