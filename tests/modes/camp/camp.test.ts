import { expect, it } from 'vitest';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { DESTINATIONS, goTo } from '#items/destinations';
import { GoToType } from '#items/GoToContent';
import type { UICampsite } from '#modes/camp/UICampsite';
import { notice } from '#tests/player';
import { enterCamp, hubNow } from './enterCamp';

const camp = (): UICampsite => vell.gui.get(UIID.UICampsite)!.getComponent('UICampsite');

it('its buildings lead to tower and abyss, and both lead back to its tab', async () => {
  const game = await enterCamp();
  expect(hubNow()).toEqual({ open: ['UICampsite'], tab: 4 });
  for (const [building, screen] of [
    ['tower', 'UITownTowerMain'],
    ['sweatPore', 'UIChasm'],
  ] as const) {
    game.press(camp()[building].node);
    await game.run(0.5);
    expect(hubNow()).toEqual({ open: [screen], tab: null });
    game.press('close');
    await game.run(0.5);
    expect(hubNow()).toEqual({ open: ['UICampsite'], tab: 4 });
  }
  game.press(camp().unknown.node);
  await game.run(0.1);
  expect(notice(game)).toBe('Not yet available, please stay tuned!');
});

it('a hand points at the building that a task is about, until another call takes it away', async () => {
  const game = await enterCamp();
  const shows = async (building: number) => {
    camp().UpdateFinger(building);
    await game.run(0.6);
    return [camp().hint.finger.node.active, camp().hint.click.node.active];
  };
  expect([await shows(1), await shows(5)]).toEqual([
    [true, true],
    [false, false],
  ]);
});

it('links lead out of tower and abyss, and leave nothing in front of where they lead', async () => {
  const game = await enterCamp();
  const seen = () => [UIID.UITownTowerMain, UIID.UIChasm, UIID.UILevelSelection].filter(screen => vell.gui.has(screen));
  game.press('tower');
  await game.run(0.5);
  for (const [way, screen] of [
    [GoToType.TreasureVault, UIID.UIChasm],
    [GoToType.DemonTower, UIID.UITownTowerMain],
    [GoToType.StageChallenge, UIID.UILevelSelection],
  ]) {
    goTo(DESTINATIONS[way as GoToType]!);
    await game.run(0.5);
    expect(seen()).toEqual([screen]);
  }
});

it('everybody there speaks as often as the others, also when the player has been away', async () => {
  const game = await enterCamp();
  const { speech, dialoguePos } = camp();
  const spoken: number[] = [];
  const place = () => dialoguePos.findIndex(({ worldPosition: { x } }) => x === speech.node.worldPosition.x);
  const speakers = dialoguePos.filter(({ activeInTree }) => activeInTree).length;
  for (let bubble = 0; bubble < 2 * speakers; bubble++) {
    spoken.push(place());
    if (bubble === 1) {
      vell.gui.get(UIID.UIMain)!.getComponent('UIMain').JuapPanel(2);
      await game.run(1);
      vell.gui.get(UIID.UIMain)!.getComponent('UIMain').JuapPanel(4);
      await game.run(0.1);
    } else await game.run(7.1);
  }
  const turns = dialoguePos.map((_, i) => spoken.filter(speaker => speaker === i).length);
  expect(turns.filter(count => count > 0)).toEqual(Array.from({ length: speakers }, () => 2));
});
