import type { Node, Point } from '#engine/Node';
import { UIID } from '#frame/screens/UIID';
import type { Game } from '#game';
import type { Display } from './Display';
import type { PageResources } from './PageResources';
import { PlainSprites } from './PlainSprites';
import type { Screen } from './Screen';

/** They build a node to look at, or do something with the game. */
type Scene = (game: Game) => Node | Promise<void>;
const scenes = import.meta.glob<Scene>('/bench/scenes/*.{ts,tsx}', { import: 'default' });

/** Shows single parts of the game, and tells tests where on the page something is. Not part of the game that players get. */
export class Workbench {
  /** Offers the game to tests as `window.game`, and shows what the address asks for. */
  static open(game: Game, screen: Screen, display: Display, resources: PageResources): void {
    const bench = new Workbench(game, screen, display, resources);
    Object.assign(window, { game: Object.assign(game, { bench }) });
    const wanted = new URLSearchParams(location.search);
    const show = () => bench.show(wanted.get('show')!, wanted.get('language') ?? undefined);
    // Code that is on its way gets lost when the network changes, even if page and server are on the same machine.
    if (wanted.get('show')) bench.shown = show().catch(show);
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
    // Not earlier: it needs the whole game, and nobody shall wait for that to see the loading screen.
    const { launched } = await import('#bench/launched');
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

  /** Moves the game on by some seconds of its own time, but never ahead of what it has to load. */
  async play(seconds: number): Promise<void> {
    for (let left = seconds; left > 0; left--) {
      await this.settled();
      await this.game.run(Math.min(1, left));
    }
  }

  /** Where on the page the middle of a node is. */
  placeOf(target: string | Node): Point {
    const node = typeof target === 'string' ? this.game.find(target) : target;
    if (!node) throw new Error(`There is no "${target}"`);
    return this.display.toPage(node.middle);
  }

  /**
   * Milliseconds of script that a frame takes: the game's step, its picture, and as many moving pictures by the renderer
   * alone. They take turns and their medians count, since the machine has other things to do as well.
   */
  async measure(turns: number): Promise<{ step: number; picture: number; renderer: number }> {
    const { game, screen, display } = this;
    const steps: number[] = [];
    const pictures: number[] = [];
    const renderer: number[] = [];
    for (let turn = 0; turn < turns; turn++) {
      for (let frame = 0; frame < FRAMES; frame++) {
        steps.push(timeOf(() => game.step()));
        pictures.push(timeOf(() => screen.draw()));
        // The graphics card needs time between frames, or the next command would wait for it.
        await new Promise(requestAnimationFrame);
      }
      const plain = new PlainSprites(screen.view);
      display.show(plain);
      display.draw();
      for (let frame = 0; frame < FRAMES; frame++) {
        const draw = () => {
          plain.move(frame);
          display.draw();
        };
        renderer.push(timeOf(draw));
        await new Promise(requestAnimationFrame);
      }
      display.show(screen.view);
      plain.destroy({ children: true });
    }
    return { step: median(steps), picture: median(pictures), renderer: median(renderer) };
  }
}

/** In one turn. */
const FRAMES = 30;

function timeOf(work: () => void): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}

const median = (times: number[]): number => times.sort((a, b) => a - b)[Math.floor(times.length / 2)];
