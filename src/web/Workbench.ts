import type { Node, Point } from '../engine/Node';
import type { Game } from '../game';
import type { Display } from './Display';
import type { PageResources } from './PageResources';
import type { Screen } from './Screen';

const scenes = import.meta.glob<() => Node>('/bench/scenes/*.tsx', { import: 'default' });

/** Shows single parts of the game, and tells tests where on the page something is. Not part of the game that players get. */
export class Workbench {
  /** Offers the game to tests as `window.game`. Answers whether the address asks for a part in place of the whole. */
  static async open(game: Game, screen: Screen, display: Display, resources: PageResources): Promise<boolean> {
    const bench = new Workbench(game, screen, display, resources);
    const wanted = new URLSearchParams(location.search);
    if (wanted.get('show')) await bench.show(wanted.get('show')!, wanted.get('language') ?? undefined);
    Object.assign(window, { game: Object.assign(game, { bench }) });
    return wanted.has('show');
  }

  constructor(
    private readonly game: Game,
    readonly screen: Screen,
    private readonly display: Display,
    private readonly resources: PageResources,
  ) {}

  /** Puts a prefab on the empty screen, or one of the scenes of the benchmark; answers when all of it is there. */
  async show(path: string, language = 'en'): Promise<Node> {
    const { language: texts, res } = this.game.services;
    await new Promise<boolean>(done => texts.setLanguage(language, done));
    const scene = scenes[`/bench/scenes/${path}.tsx`];
    const node = scene
      ? await res.complete((await scene())())
      : await new Promise<Node>((done, failed) => res.make(path, done, failed));
    return this.game.root.add(node);
  }

  /** When everything on the screen has arrived and has been drawn. */
  async settled(): Promise<void> {
    const frame = () => new Promise(requestAnimationFrame);
    await frame();
    while (this.resources.isBusy) await frame();
    await frame();
    await frame();
  }

  /** Where on the page the middle of a node is. */
  placeOf(target: string | Node): Point {
    const node = typeof target === 'string' ? this.game.find(target) : target;
    if (!node) throw new Error(`There is no "${target}"`);
    const { anchor, width, height } = node;
    return this.display.toPage(node.toWorld({ x: (0.5 - anchor.x) * width, y: (0.5 - anchor.y) * height }));
  }
}
