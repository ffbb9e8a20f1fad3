import { Engine } from '#engine/Engine';
import { fill } from '#engine/fill';
import type { Node } from '#engine/Node';
import { vell } from '#frame/vell';
import { Pooled } from './Pooled';

/** Keeps nodes that come and go all the time (shots, effects, floating numbers), by the path of their prefab. */
export class EffectSingleCase {
  private readonly idle = new Map<string, Node[]>();

  /**
   * Brings a node of the prefab in one of the next steps. `ready` sets it up under its parent; only then it is switched on.
   * Without a node, because there is no such prefab or the parent has gone meanwhile, `failed` is called instead.
   */
  loadAndShow(path: string, parent: Node, ready: (node: Node) => void, failed: () => void = () => {}): void {
    this.take(
      path,
      node => {
        if (!parent.isValid) {
          vell.log.warn(`指定父节点无效或已销毁，显示失败：${path}`);
          this.put(node);
          failed();
          return;
        }
        parent.add(node);
        ready(node);
        if (node.getComponent(Pooled)!.out) node.active = true;
      },
      failed,
    );
  }

  /** Takes a node back: everything that was started in its life ends. A node that is back already stays where it is. */
  put(node: Node): void {
    const mark = node.getComponent(Pooled);
    if (!mark?.out || !node.isValid) return;
    mark.out = false;
    const idle = this.idle.get(mark.path);
    if (!idle) {
      vell.log.warn(`直接删除回收的对象${mark.path}`);
      node.destroy();
      return;
    }
    node.active = false;
    node.detach();
    Engine.running.quiet(node);
    idle.push(node);
  }

  /** Makes nodes before they are needed. */
  preload(count: number, path: string): Promise<void> {
    const made = Array.from(
      { length: count },
      () => new Promise<void>(resolve => this.make(path, node => resolve(this.put(node)), resolve)),
    );
    return Promise.all(made).then(() => {});
  }

  /** How many nodes of a prefab are waiting. */
  getCount(path: string): number {
    return this.idle.get(path)?.length ?? 0;
  }

  /** Drops what waits in the pool; what is still out goes when it comes back. */
  release(path?: string): void {
    const paths = path === undefined ? [...this.idle.keys()] : [path];
    for (const path of paths) {
      for (const node of this.idle.get(path) ?? []) node.destroy();
      this.idle.delete(path);
    }
  }

  private take(path: string, ready: (node: Node) => void, failed: () => void): void {
    if (this.getCount(path) === 0) {
      this.make(path, ready, failed);
      return;
    }
    const node = this.idle.get(path)!.pop()!;
    node.getComponent(Pooled)!.out = true;
    Engine.running.loads.ask(() => node, ready, failed);
  }

  private make(path: string, ready: (node: Node) => void, failed: () => void): void {
    if (!this.idle.has(path)) this.idle.set(path, []);
    vell.res.make(
      path,
      node => {
        fill(node.addComponent(Pooled), { path, out: true });
        node.active = false;
        ready(node);
      },
      reason => {
        vell.log.error(`资源加载失败${path}: ${reason}`);
        failed();
      },
    );
  }
}
