import { Engine } from '#engine/Engine';
import type { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import type { ScreenCallbacks } from '#frame/services/ScreenService';
import { vell } from '#frame/vell';
import { DelegateComponent } from './DelegateComponent';
import type { LayerNotify } from './LayerNotify';
import { LayerType } from './LayerType';
import { Opening } from './Opening';
import type { ScreenEntry } from './ScreenEntry';

/** Seconds in which a pop-up grows to its size. */
const POP_UP = 0.2;

/** A layer of screens, known by the paths of their prefabs. */
export class LayerUI {
  onOpenFailure: (() => void) | null = null;
  private readonly openings = new Map<string, Opening>();
  /** Closed screens that wait for their next opening. */
  private readonly cached = new Map<string, Node>();
  private readonly loading = new Set<string>();

  constructor(
    readonly node: Node,
    private readonly notify: LayerNotify,
  ) {}

  /** Opens a screen in one of the next steps. Answers false, and does nothing, when it is open or loading already. */
  add(entry: ScreenEntry, params: unknown = {}, callbacks: ScreenCallbacks = {}): boolean {
    const { prefab } = entry;
    if (this.openings.has(prefab)) {
      vell.log.warn(`路径为【${prefab}】的预制重复加载`);
      return false;
    }
    this.openings.set(prefab, new Opening(entry, params, callbacks));
    // A screen that was closed while it was loading is still on its way.
    if (!this.loading.has(prefab)) this.bring(entry);
    return true;
  }

  /** Closes a screen before this returns, unless its opener makes it wait. */
  remove(prefab: string, destroy?: boolean): void {
    const opening = this.openings.get(prefab);
    if (!opening) {
      if (destroy) this.removeCache(prefab);
      return;
    }
    if (opening.stage === 'closing') return;
    opening.stage = 'closing';
    const { node, callbacks } = opening;
    const close = () => this.close(opening, destroy);
    node?.getComponent(DelegateComponent)?.beforeRemove();
    if (node && callbacks.onBeforeRemove) callbacks.onBeforeRemove(node, close);
    else close();
  }

  removeCache(prefab: string): void {
    this.cached.get(prefab)?.destroy();
    this.cached.delete(prefab);
  }

  get(prefab: string): Node | null {
    return this.openings.get(prefab)?.node ?? null;
  }

  has(prefab: string): boolean {
    return this.openings.has(prefab);
  }

  clear(destroy = false): void {
    for (const prefab of [...this.openings.keys()]) this.remove(prefab, destroy);
    if (destroy) for (const prefab of [...this.cached.keys()]) this.removeCache(prefab);
  }

  /** The prefab whose screen a node is. */
  pathOf(node: Node): string | null {
    for (const [prefab, opening] of this.openings) if (opening.node === node) return prefab;
    for (const [prefab, cached] of this.cached) if (cached === node) return prefab;
    return null;
  }

  private bring(entry: ScreenEntry): void {
    const { prefab } = entry;
    const endWait = this.notify.waitFor(vell.config.loadingTimeoutGui / 1000);
    const arrived = (node: Node) => {
      endWait();
      this.loading.delete(prefab);
      this.arrived(entry, node);
    };
    const failed = () => {
      endWait();
      this.loading.delete(prefab);
      vell.log.warn(`路径为【${prefab}】的预制加载失败`);
      const opening = this.openings.get(prefab);
      if (opening) this.fail(opening);
    };
    const cached = this.cached.get(prefab);
    this.loading.add(prefab);
    if (cached) Engine.running.loads.ask(() => cached, arrived, failed);
    else vell.res.make(prefab, arrived, failed);
  }

  private arrived(entry: ScreenEntry, node: Node): void {
    const opening = this.openings.get(entry.prefab);
    if (!opening) this.putAway(entry, node);
    else if (node.isValid) this.ask(opening, node);
    else this.bring(entry);
  }

  private ask(opening: Opening, node: Node): void {
    const { entry } = opening;
    this.cached.delete(entry.prefab);
    opening.node = node;
    const delegate = node.getComponent(DelegateComponent) ?? node.addComponent(DelegateComponent);
    delegate.add(opening, accepted => {
      // Its own opener may have closed it again.
      if (opening.stage !== 'opening') return;
      if (accepted) {
        this.show(opening, node);
        return;
      }
      vell.log.warn(
        `路径为【${entry.prefab}】的自定义预处理逻辑异常.检查预制上绑定的组件中 onAdded 方法,返回true才能正确完成窗口显示流程`,
      );
      this.putAway(entry, node);
      this.fail(opening);
    });
  }

  private show(opening: Opening, node: Node): void {
    opening.stage = 'open';
    const popsUp = this.node.name === LayerType.PopUp && opening.entry.popupAnim !== false;
    if (popsUp) {
      node.opacity = 255;
      node.scale = 0;
    }
    this.node.add(node);
    if (popsUp) tween(node).to(POP_UP, { scaleX: 1, scaleY: 1 }, { easing: 'cubicOut' }).real().start();
  }

  private fail(opening: Opening): void {
    opening.stage = 'closed';
    this.openings.delete(opening.entry.prefab);
    opening.callbacks.onLoadFailure?.();
    this.onOpenFailure?.();
  }

  private close(opening: Opening, destroy?: boolean): void {
    if (opening.stage === 'closed') return;
    const { node, entry, callbacks } = opening;
    opening.stage = 'closed';
    callbacks.onRemoved?.(node, opening.params);
    this.openings.delete(entry.prefab);
    if (node) this.putAway(entry, node, destroy);
  }

  private putAway({ prefab, destroy: goes = true }: ScreenEntry, node: Node, destroy = goes): void {
    if (destroy) {
      this.cached.delete(prefab);
      node.destroy();
      vell.log.info(`【界面管理】释放【${prefab}】界面资源`);
      return;
    }
    this.cached.set(prefab, node);
    node.detach();
  }
}
