import { createCanvas, loadImage } from '@napi-rs/canvas';
import type { Page, Route } from 'playwright-core';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { Arena, COMPARED } from '#bench/arena/Arena';
import buildArena from '#bench/scenes/arena';
import type { Button } from '#engine/controls/Button';
import { STEP } from '#engine/Engine';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/visuals/Label';
import { createHeadlessGame } from '#headless';
import { type OpenGame, openGame } from './openGame';

let game: OpenGame;
beforeAll(async () => {
  game = await openGame({ show: 'proofs' });
});
afterAll(() => game.close());

/** The colours in the middle of nodes, as "#rrggbb". */
async function colours(names: string[]): Promise<string[]> {
  const picture = await loadImage(await game.screenshot());
  const canvas = createCanvas(picture.width, picture.height).getContext('2d');
  canvas.drawImage(picture, 0, 0);
  const places = await game.inPage((game, names) => names.map(name => game.bench.placeOf(name)), names);
  const density = picture.width / game.page.viewportSize()!.width;
  return places.map(({ x, y }) => {
    const [red, green, blue] = canvas.getImageData(x * density, y * density, 1, 1).data;
    return `#${((red << 16) | (green << 8) | blue).toString(16).padStart(6, '0')}`;
  });
}

test('colours, grey, opacity, order, mirrors, masks and bars look as the tree says', async () => {
  const names = ['plain', 'grey', 'quarter', 'front', 'mirrored', 'uncovered', 'cut', 'empty'];
  const seen = Object.fromEntries((await colours(names)).map((colour, i) => [names[i], colour]));
  const [plain, night] = ['#30a060', '#0b0e36'];
  // Grey keeps the lightness of a colour and a breath of blue; white at half of a half lies over black at a half.
  expect(seen).toEqual({
    plain,
    grey: '#6f6d81',
    quarter: '#444554',
    front: plain,
    mirrored: plain,
    uncovered: plain,
    cut: night,
    empty: night,
  });
  expect(game.complaints).toEqual([]);
});

test('fingers press, the wheel turns, words are typed, and another window shape moves nothing out of reach', async () => {
  const { page } = game;
  await game.inPage(game => {
    const label = game.find('pressed')!.getComponent('Label') as Label;
    game
      .find('button')!
      .getComponent('Button')
      .onClick(() => (label.text = Number(label.text) + 1));
  });
  const pressed = () => game.inPage(game => game.texts(game.find('button')!));
  await game.tap('button');
  await page.setViewportSize({ width: 500, height: 500 });
  // A square window shows as much as a tablet, and the page beside it.
  await page.waitForFunction(() => Math.abs((window as any).game.root.width - 1000.5) < 0.01);
  await game.tap('button');
  expect(await pressed()).toEqual(['2']);

  const { x, y } = await game.inPage(game => game.bench.placeOf('list'));
  await page.mouse.move(x, y);
  await page.mouse.wheel(0, 120);
  await page.waitForFunction(() => (window as any).game.find('list').getComponent('ScrollView').offset > 0);

  await game.tap('field');
  await page.keyboard.type('Little Taoist');
  await page.keyboard.press('Enter');
  expect(await game.inPage(game => game.find('field')!.getComponent('EditBox').text)).toBe('Little Taoist');
  await page.setViewportSize({ width: 375, height: 667 });
  await page.waitForFunction(() => (window as any).game.root.width === 750);
});

test('a page that is busy with closing a window still knows that two taps were one gesture', async () => {
  const { x, y } = await game.inPage(game => game.bench.placeOf('button'));
  const pressed = () => game.inPage(game => game.texts(game.find('button')!)[0]);
  const before = Number(await pressed());
  await game.inPage(game => {
    const [NodeClass, ButtonClass] = [game.root, game.find('button')!.getComponent('Button')].map(
      made => made.constructor,
    ) as any;
    const window = game.root.add(new NodeClass('window') as Node);
    window.size = game.root.size;
    window.addComponent(new ButtonClass() as Button).onClick(() => {
      window.detach();
      for (const end = performance.now() + 500; performance.now() < end; );
    });
  });
  const browser = await game.page.context().newCDPSession(game.page);
  // Real touches that say themselves when they happen, later than all others: the machine that runs this may be busy, too.
  const start = Date.now() / 1000 + 10;
  for (const after of [0, 0.3, 1]) {
    expect(await pressed()).toBe(String(before));
    const timestamp = start + after;
    await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }], timestamp });
    await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
  }
  expect(await pressed()).toBe(String(before + 1));
});

test('a sound is heard to its end once the page has been touched', async () => {
  const ended = await game.inPage(
    ({ services: { audio } }) =>
      new Promise(done => {
        const start = performance.now();
        (audio as any).effects.load('audios/sfx/button', () => done(performance.now() - start));
      }),
  );
  expect(ended).toBeGreaterThan(50);
});

test('one blow on ten demons is not ten times as loud', async () => {
  await game.page.touchscreen.tap(10, 10);
  const [one, ten] = await game.inPage(async ({ services: { audio }, platform: { speakers } }) => {
    const { effects, desk } = speakers as any;
    const clang = 'audios/sfx/resilience';
    await effects.get(clang);
    const ear = new AnalyserNode(desk.context, { fftSize: 2 ** 15 });
    desk.effects.connect(ear);
    const heard = new Float32Array(ear.fftSize);
    const loudest = async (blows: number) => {
      for (let blow = 0; blow < blows; blow++) audio.playEffect(clang);
      let peak = 0;
      for (const end = performance.now() + 1000; performance.now() < end; ) {
        await new Promise(requestAnimationFrame);
        ear.getFloatTimeDomainData(heard);
        peak = heard.reduce((most, sample) => Math.max(most, sample), peak);
      }
      return peak;
    };
    return [await loudest(1), await loudest(10)];
  });
  expect(one).toBeGreaterThan(0.1);
  expect(ten / one).toBeLessThan(2);
});

test('leaving the page writes what has not been written yet', async () => {
  await game.inPage(game => {
    game.save = () => localStorage.setItem('saved', 'yes');
  });
  await game.show('proofs');
  expect(await game.page.evaluate(() => localStorage.getItem('saved'))).toBe('yes');
});

test('an older page takes nothing back that was earned since, and starts anew when it is touched, not before', async () => {
  const { page } = game;
  const other = await page.context().newPage();
  const isReady = async (where: Page) => {
    await where.waitForFunction(() => 'game' in window);
    await where.evaluate(() => (window as any).game.bench.shown);
  };
  const store = (where: Page, gold: number) =>
    where.evaluate(gold => (window as any).game.services.storage.set('gold', gold), gold);
  await store(page, 31);
  await other.goto(page.url());
  await isReady(other);
  await store(other, 5031);
  let loads = 0;
  page.on('framenavigated', () => loads++);
  await store(page, 30);
  await page.waitForTimeout(500);
  expect(loads).toBe(0);
  await Promise.all([page.waitForEvent('load'), page.touchscreen.tap(10, 10)]);
  await isReady(page);
  expect(await game.inPage(({ services: { storage } }) => storage.get('gold'))).toBe('5031');
  await other.close();
});

test('a page that is opened behind another one reads the records when it is seen: the player may still be earning', async () => {
  const { page } = game;
  const behind = await page.context().newPage();
  // Whether a browser lets hidden pages run is its own affair.
  await behind.addInitScript("Object.defineProperty(document, 'hidden', { get: () => !window.isSeen })");
  await behind.goto(page.url());
  await behind.waitForTimeout(3000);
  const isThere = () => behind.evaluate(() => 'game' in window);
  expect(await isThere()).toBe(false);
  await behind.evaluate("isSeen = true; dispatchEvent(new Event('visibilitychange'))");
  // The page in front hears a moment later that it is left, and saves.
  await game.inPage(({ services: { storage } }) => storage.set('gold', 77));
  await expect.poll(isThere, { timeout: 60_000 }).toBe(true);
  const gold = await behind.evaluate("game.bench.shown.then(() => game.services.storage.get('gold'))");
  expect(gold).toBe('77');
  await behind.close();
  await game.show('proofs');
});

describe('a browser that is shut by force has not yet brought everything to the disk', () => {
  const inGame = (page: Page, work: string) =>
    page.evaluate(`(async ({ services: { storage }, platform: { store } }) => { ${work} })(window.game)`);
  /** What is written after `disk` was taken is lost. */
  const lose = `
    while (store.copy.changes.size > 0) await new Promise(requestAnimationFrame);
    localStorage.clear();
    Object.assign(localStorage, disk);
  `;
  const earnAndLose = `
    await store.ready();
    storage.setAll({ gold: 1, gems: 1 });
    window.disk = { ...localStorage };
    storage.setAll({ gold: 2, gems: 2 });
    ${lose}
    return disk;
  `;
  const found = async () => {
    await game.show('proofs');
    return inGame(
      game.page,
      "await store.ready(); storage.setUser(1); return [storage.get('gold'), storage.get('gems'), store.get('unfinished')]",
    );
  };

  test('it comes back', async () => {
    await inGame(game.page, earnAndLose);
    expect(await found()).toEqual(['2', '2', null]);
  });

  test('a database that is too late keeps what is played by then, and mixes nothing older into it', async () => {
    const disk = await inGame(game.page, earnAndLose);
    const page = await game.page.context().newPage();
    await page.clock.install();
    await page.addInitScript(() => {
      const gate = new Promise<void>(open => Object.assign(window, { openGate: open }));
      const { open } = IDBFactory.prototype;
      IDBFactory.prototype.open = function (name) {
        const request = open.call(this, name);
        request.addEventListener('success', async event => {
          event.stopImmediatePropagation();
          await gate;
          request.onsuccess!(event);
        });
        return request;
      };
    });
    await page.goto(game.page.url());
    await page.waitForFunction(() => 'game' in window);
    await inGame(page, 'await game.bench.shown; window.begun = store.ready()');
    await page.clock.fastForward(5000);
    await inGame(
      page,
      `await begun; storage.set('gold', 3); openGate(); const disk = ${JSON.stringify(disk)}; ${lose}`,
    );
    await page.close();
    expect(await found()).toEqual(['3', '1', null]);
  });
});

test('the browser is asked to keep the records after the first victory, and once only', async () => {
  const asked = await game.inPage(({ services: { host } }) => {
    let times = 0;
    navigator.storage.persist = async () => ++times > 1;
    return ['level_enter_1', 'level_progress_1_3', 'level_complete_1', 'level_complete_2'].map(eventId => {
      host.send('appsFlyerEvent', JSON.stringify({ eventId }));
      return times;
    });
  });
  expect(asked).toEqual([0, 0, 1, 1]);
});

test('a graphics card that forgets everything is told again, also while the pictures are still on their way', async () => {
  const names = ['plain', 'full'];
  const before = await colours(names);
  const slowly = async (route: Route) => {
    await new Promise(done => setTimeout(done, 500));
    await route.continue();
  };
  await game.page.route(/sheets/, slowly);
  const forget = () =>
    game.inPage(async () => {
      const gl = document.querySelector('canvas')!.getContext('webgl2')!;
      const card = gl.getExtension('WEBGL_lose_context')!;
      card.loseContext();
      await new Promise(done => setTimeout(done, 100));
      card.restoreContext();
      await new Promise(done => setTimeout(done, 100));
    });
  await forget();
  await forget();
  expect(await colours(names)).toEqual(before);
  await game.page.unrouteAll();
});

test.each([
  ['while it wakes up', 'getShaderParameter'],
  ['in the middle of the first picture', 'linkProgram'],
] as const)('a graphics card that is lost %s shows everything when it comes back', async (_, moment) => {
  const { page } = game;
  const names = ['plain', 'full'];
  const before = await colours(names);
  await page.addInitScript(moment => {
    if (!location.search.includes(moment)) return;
    const card: any = WebGL2RenderingContext.prototype;
    const work = card[moment];
    let isFirst = true;
    card[moment] = function (...wishes: unknown[]) {
      if (isFirst && this.canvas.isConnected) {
        isFirst = false;
        const power = this.getExtension('WEBGL_lose_context');
        this.canvas.addEventListener('webglcontextlost', () => setTimeout(() => power.restoreContext()));
        this.canvas.addEventListener('webglcontextrestored', () => Object.assign(window, { isBack: true }));
        power.loseContext();
      }
      return work.apply(this, wishes);
    };
  }, moment);
  await game.show(`proofs&${moment}`);
  await page.waitForFunction(() => 'isBack' in window);
  expect(await colours(names)).toEqual(before);
  await game.show('proofs');
});

test('a full device refuses one record and keeps the others', async () => {
  const kept = await game.inPage(({ services: { storage } }) => {
    storage.set('gold', 128);
    const large = 'x'.repeat(400_000);
    let written = 0;
    while (storage.set(`large${written}`, large)) written++;
    const refused = storage.set('gold', large);
    const gold = storage.get('gold');
    const after = storage.set('gold', 129);
    localStorage.clear();
    return { isFull: written > 0, refused, gold, after };
  });
  expect(kept).toEqual({ isFull: true, refused: false, gold: '128', after: true });
});

test('a video gives its reward at its end, to be saved at once, not before, and none without a network', async () => {
  const { page } = game;
  const answers = () => page.evaluate(() => (window as any).answers.splice(0));
  const play = () => game.inPage(({ services: { host } }) => host.send('showAd', 'task_box_award'));
  await game.inPage(game => {
    const heard: string[] = ((window as any).answers = []);
    game.services.host.listen(answer => heard.push(answer));
    game.save = () => heard.push('saved');
  });
  await play();
  await page.click('.shadow-play button');
  await page.waitForSelector('.shadow-play', { state: 'detached' });
  expect(await answers()).toEqual(['AdShowSuccess', 'AdClosed', 'saved']);
  await play();
  await page.waitForSelector('.shadow-play');
  await page.waitForSelector('.shadow-play', { state: 'detached' });
  expect(await answers()).toEqual(['AdShowSuccess', 'AdRewarded', 'AdClosed', 'saved']);
  await page.context().setOffline(true);
  await play();
  await page.waitForFunction(() => (window as any).answers.length > 0);
  expect(await answers()).toEqual(['AdShowFailed']);
  await page.context().setOffline(false);
});

test('the whole game starts in the browser, and nothing goes wrong', async () => {
  game.complaints.length = 0;
  await game.firstSight('UIHint');
  expect(game.complaints).toEqual([]);
});

describe('a bad network only makes the start slower, and the game is heard', () => {
  const lose = (route: Route) => route.abort();
  /** Some browsers take what had come for the whole. */
  const breakOff = async (route: Route) => {
    const response = await route.fetch();
    const body = await response.body();
    await route.fulfill({ response, body: body.subarray(0, body.length / 2) });
  };
  const saySorry = (route: Route) => route.fulfill({ contentType: 'text/html', body: '<p>Back soon</p>' });

  test.each([
    ['loses', lose],
    ['breaks off', breakOff],
    ['has a page in place of', saySorry],
  ])('when it %s every file once', async (_, fail) => {
    const { page } = game;
    const failed = new Set<string>();
    await page.route(/assets|resources/, route => {
      const file = route.request().url();
      if (failed.has(file)) return route.continue();
      failed.add(file);
      return fail(route);
    });
    await game.firstSight('UIHint');
    await page.touchscreen.tap(10, 10);
    await game.inPage(
      ({ platform: { speakers } }) => new Promise<void>(done => speakers.play('audios/sfx/button', 1, done)),
    );
    await page.unrouteAll();
    const files = [...failed].map(file => file.replace(/.*\/|-.*/g, ''));
    expect(files).toEqual(expect.arrayContaining(['Load', 'contents', 'hero', 'index', 'manifest', 'waveWorker']));
  });
});

test('a game that has to start anew waits for the network', async () => {
  const { page } = game;
  await page.context().setOffline(true);
  await game.inPage(({ services: { host } }) => host.restart());
  await page.waitForTimeout(500);
  expect(await page.evaluate(() => 'game' in window)).toBe(true);
  await Promise.all([page.waitForEvent('load'), page.context().setOffline(false)]);
});

test('a host that forbids scripts and styles inside a page can start the game anew, and the page is dressed', async () => {
  const { page } = game;
  await page.route(/show=proofs/, async route => {
    const response = await route.fetch();
    const headers = {
      ...response.headers(),
      'content-security-policy': "default-src 'self'; img-src 'self' data: blob:",
    };
    await route.fulfill({ response, headers });
  });
  await game.show('proofs');
  expect(await page.evaluate(() => getComputedStyle(document.body).touchAction)).toBe('none');
  await Promise.all([page.waitForEvent('load'), game.inPage(({ services: { host } }) => host.restart())]);
  await page.unrouteAll();
});

test('the same battle goes the same way in the page, and twice without one', async () => {
  const fight = async () => {
    const headless = await createHeadlessGame();
    const arena = headless.root.add(buildArena()).getComponent(Arena)!;
    await headless.run(COMPARED * STEP);
    return arena.digest;
  };
  const digest = await fight();
  expect(await fight()).toBe(digest);
  await game.show('arena');
  const inPage = await game.inPage(async game => {
    const arena = game.find('arena')!.getComponent('Arena');
    while (!arena.digest) await game.run(1);
    return arena.digest;
  });
  expect(inPage).toBe(digest);
});
