/*
 * Drives the talent page of a headless game as a player would: by pressing nodes, letting game
 * time run and reading what the page shows. The helpers share one game, which climb starts afresh,
 * so a test has to climb before it reads or presses anything. What has been learned is read from
 * RoleGeniusDataManager and what is shown from the nodes of the page, so that a test can hold one
 * against the other.
 */
import { expect, test } from 'vitest';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { GuideManager } from '#guides/GuideManager';
import type { HeadlessGame } from '#headless';
import { RoleDataManager } from '#hero/RoleDataManager';
import { UIRoleEquip } from '#hero/screens/UIRoleEquip';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import { GeniusItem } from '#talents/screens/GeniusItem';
import { RoleGeniusItem } from '#talents/screens/RoleGeniusItem';
import { UILineItem } from '#talents/screens/UILineItem';
import { UIRoleGenius } from '#talents/screens/UIRoleGenius';
import { enterHub, goToPage, HERO } from '#tests/hub/screens/hubGame';
import { notice, screen } from '#tests/player';

let game: HeadlessGame;
const tower = () => screen(UIRoleGenius);
const talents = () => tower().skillGroup.getComponentsInChildren(GeniusItem);
const storeys = () =>
  tower()
    .skillGroup.getComponentsInChildren(RoleGeniusItem)
    .filter(({ node }) => node.active);
const links = () => tower().lineGroup.node.getComponentsInChildren(UILineItem);
const lit = () => RoleGeniusDataManager.getInstance().Data.litGeniusList;
/**
 * Whether learning and forgetting are offered, in this order; [false, false] means neither.
 */
const buttons = () => [tower().study.node.active, tower().reset.node.active];

/** A hero of a level, with the talents that he has learned, goes up the tower by his page. */
async function climb(level: number, learned: readonly number[] = []): Promise<void> {
  // The points are restored last, because they follow from the level and the talents learned:
  // level 20 brings 4 points, and with 1, 2, 4 and 6 learned none is left.
  game = await enterHub({
    earlier() {
      GuideManager.instance.completeAllGuide();
      RoleDataManager.getInstance().SetRoleLevel(level);
      for (const id of learned) RoleGeniusDataManager.getInstance().AddLitGenius(id);
      RoleGeniusDataManager.getInstance().RestoreUnusedGeniusPoints();
    },
  });
  await goToPage(game, HERO);
  await enter();
}

async function enter(): Promise<void> {
  game.press(screen(UIRoleEquip).talentBtn.node);
  await game.run(2.2);
}

async function choose(id: number): Promise<void> {
  game.press(talents().find(({ geniusInfo }) => geniusInfo.ID === id)!.btn.node);
  await game.run(0.2);
}

test('the first talent waits at the foot of the tower; it is learned once, however fast the button is tapped', async () => {
  await climb(5);
  expect([storeys().length, tower().geniusName.text, tower().geniusDot.text, buttons()]).toEqual([
    3,
    'Charged Attack',
    '1',
    [true, false],
  ]);
  expect(talents().map(({ seal }) => seal.active)).toEqual([false, true, true, true, true]);
  const { study } = tower();
  game.press(study.node);
  // The second call comes before game time has passed, like a double tap; the talent is still
  // listed once and its single point spent once.
  tower().OnStudyGenius();
  expect([lit(), tower().geniusDot.text, talents()[0].fire.node.active, buttons()]).toEqual([
    [1],
    '0',
    true,
    [false, false],
  ]);
  // Light runs to both talents that build on it, and to no other.
  await game.run(0.6);
  // An unlit link gives false, a lit one its scaleY, which has reached 1 by now.
  expect(links().map(({ light }) => light.active && light.scaleY)).toEqual([1, 1, false, false]);

  await choose(3);
  expect([tower().geniusName.text, buttons()]).toEqual(['Spirit Claw', [false, false]]);
  game.press(tower().close.node);
  await game.run(0.3);
  expect([UIID.UIMain, UIID.UIRoleEquip, UIID.UIRoleGenius].map(part => vell.gui.has(part))).toEqual([
    true,
    true,
    false,
  ]);
});

test('beside a learned talent another one can only be had by forgetting all from there on, for a video', async () => {
  await climb(20, [1, 2, 4, 6]);
  await choose(5);
  expect([notice(game), buttons()]).toEqual([
    'Other talents have already been learned in the current tier, so this talent cannot be learned',
    [false, true],
  ]);
  // A video that is left changes nothing; one that is watched takes away 4 and 6 and gives their 2
  // points back.
  game.host.videos = 'left';
  game.press(tower().reset.node);
  await game.run(0.2);
  expect(lit()).toEqual([1, 2, 4, 6]);
  game.host.videos = 'watched';
  game.press(tower().reset.node);
  await game.run(0.2);
  expect([lit(), tower().geniusDot.text, buttons()]).toEqual([[1, 2], '2', [true, false]]);
  const burning = talents().filter(({ fire }) => fire.node.active);
  expect(burning.map(({ geniusInfo }) => geniusInfo.ID)).toEqual([1, 2]);
  // What builds on 1, and on 2.
  expect(links().filter(({ light }) => light.active)).toHaveLength(3);
});

test('the tower grows with the hero, and opens where he learns next', async () => {
  await climb(12, [1]);
  // The storeys shown, the place of the one with the spire counted from 1 (0 if none has it), and
  // the links.
  const state = () => [storeys().length, storeys().findIndex(({ spire }) => spire.active) + 1, links().length];
  expect(state()).toEqual([4, 4, 8]);
  // Five levels fill a bar: at level 12 two are full, the third has 2 of its 5 levels, which is
  // 0.4, and the fourth is empty.
  expect(storeys().map(({ geniusLevelItem }) => geniusLevelItem.scheduleBar.value)).toEqual([1, 1, 0.4, 0]);
  game.press(tower().close.node);
  await game.run(0.5);
  // The hero changes while the page is closed, so the new state shows on entering again. One
  // rebirth opens twelve tiers.
  RoleDataManager.getInstance().Data.reincarnationCount = 1;
  for (const id of [2, 4, 6, 9, 12]) RoleGeniusDataManager.getInstance().AddLitGenius(id);
  await enter();
  expect(state()).toEqual([12, 12, 42]);
  const { tower: view } = tower();
  // With talents learned on six of the twelve tiers, the view opens half way along its range.
  expect(view.offset / view.end).toBeCloseTo(0.5);
});
