import type { Node } from '../../engine/Node';

/** Nodes of prefabs that come and go all the time: shots, effects, floating numbers. */
export interface PoolService {
  /** A node of the prefab, under the parent and switched on; null when there is none or the parent has gone meanwhile. */
  loadAndShow(path: string, parent: Node): Promise<Node | null>;
  /** Takes the node back; whatever was started in its life ends. Doing it twice does no harm. */
  put(node: Node): void;
  /** Drops everything that waits in the pool. */
  release(): void;
}
