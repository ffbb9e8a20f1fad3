import { type Browser, chromium, type Page } from 'playwright-core';
import type { Game } from '#game';
import type { Workbench } from '#web/Workbench';
import { findChromium } from './findChromium';
import { Site } from './Site';

export interface Wishes {
  language?: 'zh' | 'zh_tw' | 'en';
  /** Pixels of the screen. */
  size?: readonly [width: number, height: number];
  /** A screen, a prefab or a scene to look at by itself, in place of the whole game; see `Workbench.show`. */
  show?: string;
  /** The player's records from earlier days, by their full keys: "1_PlayerData". */
  storage?: Record<string, unknown>;
}

/** What the page offers to tests as `window.game`. */
export type GameInPage = Game & { bench: Workbench };

const locales = { zh: 'zh-CN', zh_tw: 'zh-TW', en: 'en-US' };

/** The real game in the real browser, built as players get it. Close it at the end. */
export async function openGame(wishes: Wishes = {}): Promise<OpenGame> {
  const { language = 'en', size = [750, 1334], show, storage } = wishes;
  const site = await Site.open();
  // There is no graphics card where tests run.
  const args = ['--no-sandbox', '--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'];
  const browser = await chromium.launch({ executablePath: await findChromium(), args });
  const density = Math.max(1, Math.round(size[0] / 390));
  const context = await browser.newContext({
    viewport: { width: Math.round(size[0] / density), height: Math.round(size[1] / density) },
    deviceScaleFactor: density,
    locale: locales[language],
    hasTouch: true,
    ignoreHTTPSErrors: true,
  });
  const game = new OpenGame(await context.newPage(), browser, site);
  if (storage) await game.remember(storage);
  if (show === undefined) await game.goTo();
  else await game.show(show, language);
  return game;
}

export class OpenGame {
  /** Errors and warnings that the page has written. */
  readonly complaints: string[] = [];

  constructor(
    readonly page: Page,
    private readonly browser: Browser,
    private readonly site: Site,
  ) {
    page.on('console', message => {
      if (/error|warning/.test(message.type())) this.complaints.push(message.text());
    });
    page.on('pageerror', error => this.complaints.push(error.stack || String(error.message)));
  }

  /** Runs a function in the page, with the running game. */
  inPage<Result, Argument>(
    work: (game: GameInPage, argument: Argument) => Result,
    argument?: Argument,
  ): Promise<Awaited<Result>> {
    return this.page.evaluate(`(${work})(window.game, ${JSON.stringify(argument)})`);
  }

  /** Touches the middle of a node, given by its names from any node on. */
  async tap(path: string): Promise<void> {
    const { x, y } = await this.inPage((game, path) => game.bench.placeOf(path), path);
    await this.page.touchscreen.tap(x, y);
  }

  /** A picture of the page once everything on it has arrived. */
  async screenshot(file?: string): Promise<Buffer> {
    await this.inPage(game => game.bench.settled());
    return this.page.screenshot({ path: file });
  }

  /** Gives the player records of earlier days. */
  async remember(records: Record<string, unknown>): Promise<void> {
    await this.goTo('?show=');
    await this.inPage(({ services: { storage } }, records) => {
      for (const [key, record] of Object.entries(records)) storage.set(key, record);
    }, records);
  }

  /** Gives the player the device of somebody who has played without a page. */
  async takeOver(device: ReadonlyMap<string, string>): Promise<void> {
    await this.goTo('?show=');
    await this.inPage(
      ({ platform: { store } }, records) => {
        for (const [key, text] of records) store.set(key, text);
      },
      [...device],
    );
  }

  /** From now on the page runs on a cheap phone, four times slower than this machine, with a slow network. */
  async slowDown(): Promise<void> {
    const browser = await this.page.context().newCDPSession(this.page);
    await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await browser.send('Network.enable');
    const speed = { downloadThroughput: 1_600_000 / 8, uploadThroughput: 750_000 / 8 };
    await browser.send('Network.emulateNetworkConditions', { offline: false, latency: 150, ...speed });
  }

  /**
   * Opens the game for the first time and answers when a screen, named by its class, stood with all its pictures, and what had come
   * over the network.
   */
  async firstSight(screen: string): Promise<{ seconds: number; megabytes: number }> {
    const browser = await this.page.context().newCDPSession(this.page);
    await browser.send('Network.clearBrowserCache');
    await this.page.goto(this.site.address);
    const sight = await this.page.waitForFunction(
      screen => {
        const { game } = window as unknown as { game?: GameInPage };
        const node = game?.root.getComponentInChildren(screen as 'UIMain')?.node;
        if (!node?.activeInTree || !game!.bench.isComplete) return null;
        const loaded = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
        const bytes = loaded.reduce((sum, { transferSize }) => sum + transferSize, 0);
        return { seconds: performance.now() / 1000, megabytes: bytes / 1e6 };
      },
      screen,
      { polling: 'raf', timeout: 120_000 },
    );
    return (await sight.jsonValue())!;
  }

  /** Loads the page anew with nothing but this on it. Scenes may have settings behind their names: "fight&level=12". */
  async show(what: string, language = 'en'): Promise<void> {
    await this.goTo(`?show=${what}&language=${language}`);
    await this.inPage(game => game.bench.shown);
  }

  /** Loads the page anew. */
  async goTo(address = ''): Promise<void> {
    await this.page.goto(this.site.address + address);
    await this.page.waitForFunction(() => 'game' in window);
  }

  async close(): Promise<void> {
    await this.browser.close();
    await this.site.close();
  }
}
