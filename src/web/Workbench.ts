import { launched } from '../../bench/launched';
import type { Node, Point } from '../engine/Node';
import { UIID } from '../frame/screens/UIID';
import type { Game } from '../game';
import type { Display } from './Display';
import type { PageResources } from './PageResources';
import { PlainSprites } from './PlainSprites';
import type { Screen } from './Screen';

/** They build a node to look at, or do something with the game. */
type Scene = (game: Game) => Node | Promise<void>;
const scenes = import.meta.glob<Scene>('/bench/scenes/*.{ts,tsx}', { import: 'default' });

/** Shows single parts of the game, and tells tests where on the page something is. Not part of the game that players get. */
export class Workbench {
  /** Offers the game to tests as `window.game`. Answers whether the address asks for a part in place of the whole. */
  static open(game: Game, screen: Screen, display: Display, resources: PageResources): boolean {
    const bench = new Workbench(game, screen, display, resources);
    Object.assign(window, { game: Object.assign(game, { bench }) });
    const wanted = new URLSearchParams(location.search);
    if (wanted.get('show')) bench.shown = bench.show(wanted.get('show')!, wanted.get('language') ?? undefined);
    return wanted.has('show');
  }

  /** When the part that the address asks for is there; rejects when it can't be shown. */
  shown: Promise<void> = Promise.resolve();

  constructor(
    private readonly game: Game,
    readonly screen: Screen,
    private readonly display: Display,
    private readonly resources: PageResources,
  ) {}

  /** Shows a screen by its name in `UIID`, a prefab by its path, or a scene of the benchmark; answers when it is there. */
  async show(what: string, language = 'en'): Promise<void> {
    const { game } = this;
    const { gui, res } = game.services;
    await launched(game, language);
    if (what in UIID) {
      await gui.openAsync(UIID[what as keyof typeof UIID]);
      return;
    }
    const scene = scenes[`/bench/scenes/${what}.tsx`] ?? scenes[`/bench/scenes/${what}.ts`];
    const made = scene ? await (await scene())(game) : res.makeNow(what);
    if (made === null) throw new Error(`There is no "${what}"`);
    if (made) game.root.add(await res.complete(made));
  }

  /** Whether nothing on the screen is still on its way. */
  get isComplete(): boolean {
    return !this.resources.isBusy;
  }

  /** When everything on the screen has arrived and has been drawn. */
  async settled(): Promise<void> {
    const frame = () => new Promise(requestAnimationFrame);
    await frame();
    while (!this.isComplete) await frame();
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

  /**
   * Milliseconds of script that a frame takes: the game's step, its picture, and as many moving pictures by the renderer
   * alone. They take turns, and the best turn of each counts, since the machine has other things to do as well.
   */
  async measure(turns: number): Promise<{ step: number; picture: number; renderer: number; pictures: number }> {
    const { game, screen, display } = this;
    const best = {
      step: Number.POSITIVE_INFINITY,
      picture: Number.POSITIVE_INFINITY,
      renderer: Number.POSITIVE_INFINITY,
    };
    let pictures = 0;
    for (let turn = 0; turn < turns; turn++) {
      const step = await mean(() => game.step());
      const both = await mean(() => {
        game.step();
        screen.draw();
      });
      const plain = new PlainSprites(screen.view);
      display.show(plain);
      display.draw();
      const renderer = await mean(frame => {
        plain.move(frame);
        display.draw();
      });
      display.show(screen.view);
      plain.destroy({ children: true });
      pictures = plain.count;
      best.step = Math.min(best.step, step);
      best.picture = Math.min(best.picture, both - step);
      best.renderer = Math.min(best.renderer, renderer);
    }
    return { ...best, pictures };
  }
}

/** Of some frames; the graphics card has time between them, or the next command would wait for it. */
async function mean(work: (frame: number) => void): Promise<number> {
  const FRAMES = 30;
  let total = 0;
  for (let frame = 0; frame < FRAMES; frame++) {
    const start = performance.now();
    work(frame);
    total += performance.now() - start;
    await new Promise(requestAnimationFrame);
  }
  return total / FRAMES;
}
