import { expect, test } from 'vitest';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { GuideManager } from '#guides/GuideManager';
import { DESTINATIONS, goTo } from '#items/destinations';
import { GoToType } from '#items/GoToContent';
import { enterHub } from '#tests/hub/screens/hubGame';

const PAGES = [UIID.UIShoppingMall, UIID.UIRoleEquip, UIID.UIMainPanel, UIID.UIPropPopup, UIID.UICampsite];
const IN_PLACE_OF_THE_HUB = [
  ...[UIID.UILevelSelection, UIID.UITreasureHunt, UIID.UITownTowerMain, UIID.UIChasm],
  ...[UIID.UISkin, UIID.UIRoleGenius, UIID.UIPet, UIID.UISignPopup, UIID.UITaskPopup],
];
/** Some of those in which an item can be tapped; one of them lies over each start. */
const POPUPS = [UIID.UISweepBox, UIID.UISetting, UIID.UILevelAdvanceNotice, UIID.UIGemCompound];
const LINKS = [
  ...[GoToType.ChestShop, GoToType.SealedTomb, GoToType.TreasureVault, GoToType.DemonTower],
  ...[GoToType.DemonTowerShop, GoToType.Skin, GoToType.StageChallenge, GoToType.Pet],
];

test('links of items lead from everywhere to one place, and leave nothing behind or in front of it', async () => {
  const game = await enterHub({ earlier: () => GuideManager.instance.completeAllGuide() });
  const starts = [...PAGES, ...IN_PLACE_OF_THE_HUB];
  const seen = () => [...starts, ...POPUPS].filter(screen => vell.gui.has(screen)).map(id => UIID[id]);
  const wrong: string[] = [];
  for (const [i, start] of starts.entries()) {
    for (const link of LINKS) {
      for (const screen of IN_PLACE_OF_THE_HUB) vell.gui.remove(screen);
      for (const screen of [UIID.UIMain, UIID.UIMainPanel]) if (!vell.gui.has(screen)) vell.gui.open(screen);
      await game.run(0.1);
      for (const screen of [start, POPUPS[(i + link) % POPUPS.length]]) vell.gui.open(screen);
      await game.run(0.1);
      goTo(DESTINATIONS[link]!);
      do await game.run(0.3);
      while (vell.gui.has(UIID.UISwitch));
      const { screen } = DESTINATIONS[link]!;
      const hasTabs = vell.gui.has(UIID.UIMain);
      const isThere = String(seen()) === UIID[screen] && hasTabs === PAGES.includes(screen);
      if (!isThere) wrong.push(`${UIID[start]} to ${UIID[screen]}: ${seen()}, tabs: ${hasTabs}`);
    }
  }
  expect(wrong).toEqual([]);
});

test.each([
  ['the hub', UIID.UIRoleEquip],
  ['the shop itself', UIID.UIShoppingMall],
])('the doors open onto the shop, also when a second tap has led to %s meanwhile', async (_, page) => {
  const game = await enterHub({ earlier: () => GuideManager.instance.completeAllGuide() });
  vell.gui.open(UIID.UITaskPopup);
  await game.run(0.5);
  goTo(DESTINATIONS[GoToType.DailyShop]!);
  for (const screen of [UIID.UIMain, page]) vell.gui.open(screen);
  await game.run(4);
  const open = [UIID.UISwitch, UIID.UITaskPopup, UIID.UIRoleEquip, UIID.UIShoppingMall, UIID.UIMain];
  expect(open.filter(screen => vell.gui.has(screen))).toEqual([UIID.UIShoppingMall, UIID.UIMain]);
});

test('a link in the shop leads to the counter that it names', async () => {
  const game = await enterHub({ earlier: () => GuideManager.instance.completeAllGuide() });
  const counters: number[] = [];
  for (const link of [GoToType.VIPShop, GoToType.DailyShop, GoToType.ChestShop]) {
    goTo(DESTINATIONS[link]!);
    await game.run(0.5);
    counters.push(vell.gui.get(UIID.UIShoppingMall)!.getComponent('UIShoppingMall').selectToggleIndex);
  }
  expect(counters).toEqual([2, 1, 0]);
});
