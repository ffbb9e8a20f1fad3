import { FakeHost } from './frame/platform/FakeHost';
import { startUp } from './frame/startup/startUp';
import { Game } from './game';
import { settings } from './resources/settings';
import { Display } from './web/Display';
import { Fonts } from './web/letters/Fonts';
import { Letters } from './web/letters/Letters';
import { PageTextMeasure } from './web/letters/PageTextMeasure';
import { PageResources } from './web/PageResources';
import { PageStore } from './web/PageStore';
import { Screen } from './web/Screen';

const fonts = new Fonts();
const measure = new PageTextMeasure(fonts);
const letters = new Letters(fonts, measure);
const [display, resources] = await Promise.all([Display.open(document.body), PageResources.open('resources/', fonts)]);
const game = new Game({
  resources,
  now: Date.now,
  seed: Date.now(),
  store: new PageStore(),
  host: new FakeHost(),
  speakers: { play: () => ({ volume: 1, paused: false, stop() {} }) },
  log: { info: console.info, warn: console.warn, error: console.error },
  config: settings,
  measure,
});
new Screen(game, display, letters, resources).start();
addEventListener('pagehide', () => game.save());
document.addEventListener('visibilitychange', () => document.hidden && game.save());

const wanted = new URLSearchParams(location.search);
if (import.meta.env.MODE === 'production' || !wanted.has('show')) startUp();
if (import.meta.env.MODE !== 'production') {
  const { Workbench } = await import('./web/Workbench');
  const bench = new Workbench(game, display, resources);
  if (wanted.get('show')) await bench.show(wanted.get('show')!, wanted.get('language') ?? 'en');
  Object.assign(window, { game: Object.assign(game, { bench }) });
}
