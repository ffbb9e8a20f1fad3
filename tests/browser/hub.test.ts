import { afterAll, beforeAll, expect, test } from 'vitest';
import { type OpenGame, openGame } from './openGame';

let game: OpenGame;
beforeAll(async () => {
  game = await openGame({ storage: { '1_PlayerData': { isOpenHint: true } } });
});
afterAll(() => game.close());

/** Waits until some words can be read, and taps them. */
async function tapWords(words: string): Promise<void> {
  await waitForWords(words);
  const { x, y } = await game.inPage((game, words) => {
    const label = [...game.root.walk()].find(
      node => node.activeInTree && node.getComponent('Label')?.text === words && node.worldPosition.x > -375,
    );
    return game.bench.placeOf(label!);
  }, words);
  await game.page.touchscreen.tap(x, y);
}

const waitForWords = (words: string) =>
  game.page.waitForFunction(words => (window as any).game.texts().includes(words), words, { timeout: 60_000 });

/** Taps words that close what they stand on; a busy machine may still be opening it at the first tap. */
async function tapAway(words: string): Promise<void> {
  for (let left = 10; left > 0; left--) {
    await tapWords(words);
    const gone = game.page.waitForFunction(words => !(window as any).game.texts().includes(words), words, {
      timeout: 15_000,
    });
    if (await gone.catch(() => null)) return;
  }
  throw new Error(`"${words}" can't be tapped away`);
}

test('a player comes into the hub, takes a gift, and changes the language', async () => {
  await waitForWords('1. Village Gate');
  await game.page.waitForFunction(() => !(window as any).game.services.gui.has(5), undefined, { timeout: 60_000 });
  await tapWords('can be claimed');
  await waitForWords('x25');
  await tapAway('Click on the blank area to close');
  await waitForWords('125/100');
  await tapWords('Setting');
  await tapWords('English');
  await tapWords('繁體中文');
  await waitForWords('1.竹燈村口');
  expect(game.complaints).toEqual([]);
}, 240_000);
