import { Engine } from '#engine/Engine';
import type { Node } from '#engine/Node';
import { perGame } from '#engine/perGame';
import type { Skeleton } from '#engine/skeleton/Skeleton';
import type { PictureInfo } from './Manifest';

/** Builds a new node. Some prefabs look different in each `variant`; without one they look as usual. */
export type Prefab = (variant?: number) => Node;

/** Where resources come from: files in Node, the network in the page. */
export interface ResourceSource {
  /** The function that builds a prefab, by its path. */
  prefab(path: string): Prefab | null;
  /** What is known of a picture before its pixels are there. */
  picture(path: string): PictureInfo | null;
  /** The data of a skeleton, once it has been fetched. */
  skeleton(path: string): Skeleton | null;
  /** Brings pictures and skeletons into memory; answers nothing when all of them are there. Rejects with a reason. */
  fetch(paths: readonly string[]): Promise<void> | void;
}

/** The ending that marks a picture in the paths of the game's tables and constants. */
const FRAME = '/frame';

/** Loads by path. The path in the code is the path of the file under `resources/`, without its ending. */
export class Resources {
  source: ResourceSource = { prefab: () => null, picture: () => null, skeleton: () => null, fetch: () => {} };

  static get running(): Resources {
    return perGame(Resources, () => new Resources());
  }

  /**
   * Makes a new instance of a prefab with everything it shows and hands it over in a later step. The reason of a failure is
   * reported, never thrown.
   */
  make(
    path: string,
    done: (node: Node) => void,
    failed: (reason: string) => void = console.warn,
    variant?: number,
  ): void {
    const work = () => {
      const node = this.makeNow(path, variant);
      if (!node) throw new Error(`There is no prefab "${path}"`);
      return this.complete(node);
    };
    Engine.running.loads.ask(work, done, failed);
  }

  /** The node as soon as everything it shows is in memory. Lacking a picture is better than not being shown at all. */
  complete(node: Node): Node | Promise<Node> {
    const fetched = this.source.fetch(this.assetsOf(node));
    return fetched?.catch(({ message }) => console.warn(message)).then(() => node) ?? node;
  }

  /** An instance at once, for prefabs whose pictures are known to be there; null when there is no such prefab. */
  makeNow(path: string, variant?: number): Node | null {
    return this.source.prefab(path)?.(variant) ?? null;
  }

  /** Brings pictures and skeletons into memory before they are needed. */
  load(paths: readonly string[], done: () => void, failed: (reason: string) => void = console.warn): void {
    Engine.running.loads.ask(() => this.source.fetch(paths.map(path => this.plain(path))), done, failed);
  }

  picture(path: string): PictureInfo | null {
    return path === '' ? null : this.source.picture(this.plain(path));
  }

  skeleton(path: string): Skeleton | null {
    return this.source.skeleton(path);
  }

  /** The path without the mark for pictures. */
  plain(path: string): string {
    return path.endsWith(FRAME) ? path.slice(0, -FRAME.length) : path;
  }

  private assetsOf(node: Node): string[] {
    const paths = new Set<string>();
    for (const part of node.walk()) {
      for (const component of part.components) for (const path of component.assets) paths.add(this.plain(path));
    }
    return [...paths];
  }
}
