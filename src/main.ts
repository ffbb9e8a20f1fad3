import { Game } from './game';
import { settings } from './resources/settings';
import { startUp } from './startup/startUp';
import { Display } from './web/Display';
import { PageHost } from './web/host/PageHost';
import { Fingers } from './web/input/Fingers';
import { PageTextInput } from './web/input/PageTextInput';
import { keepProgress } from './web/keepProgress';
import { Fonts } from './web/letters/Fonts';
import { Letters } from './web/letters/Letters';
import { PageTextMeasure } from './web/letters/PageTextMeasure';
import { PageResources } from './web/PageResources';
import { PageStore } from './web/PageStore';
import { Screen } from './web/Screen';
import { PageSpeakers } from './web/sound/PageSpeakers';
import { allowStyle, loadAnew } from './web/strictHosts';
import { Workbench } from './web/Workbench';

/** Were it to wait at the top level, the game would come in several files before its first picture: slower, and any of them may get lost. */
async function main(): Promise<void> {
  allowStyle();
  const fonts = new Fonts();
  const measure = new PageTextMeasure(fonts);
  const display = new Display(document.body);
  const { canvas } = display;
  // What the page shows until the game has a picture of its own.
  const moon = document.querySelector('#moon')!;
  // The graphics card wakes up while the first files are on their way.
  const awake = display.open().catch(error => {
    moon.remove();
    document.querySelector<HTMLElement>('#sorry')!.hidden = false;
    throw error;
  });
  const resources = await PageResources.open('resources/', fonts).catch(error => {
    // The page is older than the files that its host still has.
    loadAnew();
    throw error;
  });

  const store = await PageStore.open();
  const game: Game = new Game({
    resources,
    measure,
    textInput: new PageTextInput(display, fonts),
    store,
    host: new PageHost(canvas, fonts, store, () => game.save()),
    speakers: new PageSpeakers(),
    now: Date.now,
    seed: Date.now(),
    log: console,
    config: settings,
  });
  // Developers and tests can look at a single part of the game in place of the whole.
  const isWorkbench = import.meta.env.MODE !== 'production';
  if (!isWorkbench || !new URLSearchParams(location.search).has('show')) startUp(() => moon.remove());
  else moon.remove();

  await awake;
  const screen = new Screen(game, display, new Letters(fonts, measure), resources);
  screen.start();
  new Fingers(canvas, game.engine.touches, point => display.toWorld(point));
  if (isWorkbench) Workbench.open(game, screen, display, resources);

  keepProgress(game, store);
}

main();
