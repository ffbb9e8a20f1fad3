import { afterAll, beforeAll, expect, test } from 'vitest';
import { UIID } from '#frame/screens/UIID';
import { type OpenGame, openGame } from './openGame';

/** He has seen his first battle, and wears a spell. */
const player = {
  '1_PlayerData': { isOpenHint: true, IsNewPlayer: false },
  '1_RoleTaoistMagicData': {
    isFirstTaoist: false,
    putOnTaoistMagicIds: { 1: 1 },
    haveTaoistMagic: [
      {
        ...{ id: 1, type: 14, quality: 1, count: 1 },
        taoistMagicData: { magicLevel: 1, isActivated: true, isPutOn: true },
      },
    ],
  },
};

let game: OpenGame;
beforeAll(async () => {
  game = await openGame({ storage: player });
});
afterAll(() => game.close());

/** Lets the game run, faster than it does by itself, until one of these screens stands there with all it shows; answers which. */
const until = (...screens: UIID[]) =>
  game.inPage(
    async (game, [screens, doors]) => {
      const { gui } = game.services;
      // Pictures come in real time.
      for (const start = Date.now(); Date.now() - start < 60_000; ) {
        await game.run(0.5);
        if (!game.bench.isComplete) await game.bench.settled();
        const seen = screens.find(screen => gui.get(screen)?.activeInTree);
        if (seen && !gui.has(doors)) return seen;
      }
      throw new Error(`None of the screens ${screens} came`);
    },
    [screens, UIID.UISwitch] as const,
  );

/** Touches a part of a screen. */
async function tap(screen: UIID, part: string): Promise<void> {
  const place = await game.inPage(
    ({ services: { gui }, bench }, [screen, part]) =>
      bench.placeOf([...gui.get(screen)!.walk()].find(({ name }) => name === part)!),
    [screen, part] as const,
  );
  await game.page.touchscreen.tap(place.x, place.y);
}

test('a whole battle by touch: from the hub over the map, with a spell and a pause, to its end and back', async () => {
  await until(UIID.UIMainPanel);
  await tap(UIID.UIMainPanel, 'battle');
  await until(UIID.UILevelSelection);
  await tap(UIID.UILevelSelection, 'beginAdventure');
  await until(UIID.UIBattle);

  await game.inPage(game => game.run(8));
  const energy = () =>
    game.inPage((game, hud) => game.services.gui.get(hud)!.getComponent('UIBattle').hand.energy, UIID.UIBattle);
  const before = await energy();
  await tap(UIID.UIBattle, 'bgSprite');
  expect(await energy()).toBeLessThan(before);
  await tap(UIID.UIBattle, 'pause');
  await until(UIID.UIBattleBackpack);
  await tap(UIID.UIBattleBackpack, 'continue');

  const end = await until(UIID.UIBattleWin, UIID.UIBattleFail);
  await game.inPage(game => game.run(1.5));
  await game.page.touchscreen.tap(187, 30);
  await until(UIID.UIMainPanel);
  expect(
    await game.inPage(({ services: { gui } }, screens) => screens.map(screen => gui.has(screen)), [end, UIID.UIBattle]),
  ).toEqual([false, false]);
  // After a victory the hub has news, for some of which there is no screen yet.
  expect(game.complaints.filter(text => !text.includes('预制加载失败'))).toEqual([]);
}, 120_000);
