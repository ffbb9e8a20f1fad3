import { startUp } from './frame/startup/startUp';
import { Game } from './game';
import { settings } from './resources/settings';
import { Display } from './web/Display';
import { PageHost } from './web/host/PageHost';
import { Fingers } from './web/input/Fingers';
import { PageTextInput } from './web/input/PageTextInput';
import { Fonts } from './web/letters/Fonts';
import { Letters } from './web/letters/Letters';
import { PageTextMeasure } from './web/letters/PageTextMeasure';
import { PageResources } from './web/PageResources';
import { PageStore } from './web/PageStore';
import { Screen } from './web/Screen';
import { PageSpeakers } from './web/sound/PageSpeakers';

const fonts = new Fonts();
const measure = new PageTextMeasure(fonts);
const [display, resources] = await Promise.all([Display.open(document.body), PageResources.open('resources/', fonts)]);
const { canvas } = display;

const game = new Game({
  resources,
  measure,
  textInput: new PageTextInput(display, fonts),
  store: new PageStore(),
  host: new PageHost(canvas, fonts),
  speakers: new PageSpeakers(),
  now: Date.now,
  seed: Date.now(),
  log: console,
  config: settings,
});
const screen = new Screen(game, display, new Letters(fonts, measure), resources);
screen.start();
new Fingers(canvas, game.engine.touches, point => display.toWorld(point));

// Phones close hidden pages without another word.
document.addEventListener('visibilitychange', () => document.hidden && game.save());
addEventListener('pagehide', () => game.save());

/** Developers and tests can look at a single part of the game in place of the whole. */
const workbench = import.meta.env.MODE === 'production' ? null : (await import('./web/Workbench')).Workbench;
const isPart = workbench?.open(game, screen, display, resources);
if (!isPart) startUp();
