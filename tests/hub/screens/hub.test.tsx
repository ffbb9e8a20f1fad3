import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Component } from '#engine/Component';
import { Resources } from '#engine/resources/Resources';
import { PhysicalPowerDataManager } from '#features/stamina/PhysicalPowerDataManager';
import { UIConfigData } from '#frame/screens/UIConfigData';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { UIMainPanel } from '#hub/mainPanel/UIMainPanel';
import { UIMain } from '#hub/screens/UIMain';
import { UIAwardPopup } from '#items/screens/UIAwardPopup';
import { GoldItem } from '#items/wallet/GoldItem';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { notice, screen, tapBeside } from '#tests/player';
import { enterHub } from './hubGame';

let game: HeadlessGame;
const panel = () => screen(UIMainPanel);

describe('the main panel', () => {
  beforeEach(async () => {
    game = await enterHub();
  });

  test('gives stamina for nothing, once in half an hour, and sends it to its counter', async () => {
    const { freeStamina } = panel();
    const stamina = () => PhysicalPowerDataManager.getInstance().Data.physicalPower;
    expect([freeStamina.time.text, freeStamina.effect.active]).toEqual(['can be claimed', true]);
    game.press(freeStamina.node);
    expect([stamina(), freeStamina.effect.active]).toEqual([125, false]);
    await game.run(1.5);
    const popup = screen(UIAwardPopup);
    expect(game.texts(popup.board)).toContain('x25');
    tapBeside(game);
    await game.run(0.2);
    expect(vell.gui.has(UIID.UIAwardPopup)).toBe(false);
    const flying = vell.gui.get(UIID.UIFairyPanel)!.children[0];
    await game.run(0.78);
    const { x, y } = panel().stamina.worldPosition;
    expect(Math.hypot(flying.worldPosition.x - x, flying.worldPosition.y - y)).toBeLessThan(60);

    expect(game.texts()).toContain('125/100');
    expect(freeStamina.time.text).toMatch(/^29m5\ds$/);
    game.press(freeStamina.node);
    await game.run(0.1);
    expect([notice(game), stamina()]).toEqual(['Free stamina is not yet available for collection', 125]);
  });

  test('covers closed entries whole, their words included', async () => {
    const { onlineBox } = panel();
    const { x, y } = onlineBox.node.worldPosition;
    for (const below of [0, 60, 70, 80, 90]) {
      game.engine.touches.start(0, { x, y: y - below });
      game.engine.touches.end(0, { x, y: y - below });
    }
    await game.run(0.5);
    expect(vell.gui.has(UIID.UISweepBox)).toBe(false);
  });

  test('shows where the player is in the campaign, and who joins next', async () => {
    expect(game.texts()).toEqual(expect.arrayContaining(['1. Village Gate', '[Reward for logging in on Day 2]']));
    vell.gui.remove(UIID.UIMainPanel);
    GameDataManager.getInstance().Data.level = 12;
    const partners = RoleSkinDataManager.getInstance();
    vi.spyOn(partners, 'GetNextUnlockSkin').mockReturnValue(null);
    vell.gui.open(UIID.UIMainPanel);
    await game.run(0.5);
    expect(game.texts()).toEqual(expect.arrayContaining(['12. Withered Bamboo Temple', '[Last Battle Partner]']));
  });

  test("sells gold by its counter, and opens the developers' panel at the third tap on the coin", async () => {
    const gold = panel().node.getComponentInChildren(GoldItem)!;
    for (const expected of [false, false, true]) {
      game.press(gold.gm!.node);
      await game.run(0.2);
      expect(vell.gui.has(UIID.UITest)).toBe(expected);
    }
    vell.gui.remove(UIID.UITest);
    const { touches } = game.engine;
    const plus = { x: gold.node.worldPosition.x + 150, y: gold.node.worldPosition.y };
    touches.start(0, plus);
    touches.end(0, plus);
    await game.run(0.2);
    expect(vell.gui.has(UIID.UIGold)).toBe(true);
  });

  test('speaks another language as soon as it is chosen', async () => {
    vell.language.setLanguage('zh');
    await game.run(0.3);
    expect(game.texts()).toEqual(expect.arrayContaining(['1.竹灯村口', '【登录第2天奖励】', '可领取', '冒险']));
  });
});

/** Pages that are still being built, or that are slow to come. */
class Page extends Component {}
/** Remembers what the shop is asked for. */
class UIShoppingMall extends Component {
  readonly asked: string[] = [];
  OnClickGoToChallenge(tab: number) {
    this.asked.push(`tab ${tab}`);
  }
  UpdateFinger(kind: number) {
    this.asked.push(`finger ${kind}`);
  }
}

describe('the tabs', () => {
  /** Answers how to let a page arrive, or how to lose it. */
  const arrivals = new Map<string, { arrive: () => void; lose: () => void }>();
  const PAGES = [UIID.UIShoppingMall, UIID.UIRoleEquip, UIID.UIMainPanel, UIID.UIPropPopup, UIID.UICampsite];

  beforeEach(async () => {
    arrivals.clear();
    game = await enterHub({
      before() {
        const { source } = Resources.running;
        const standIns = PAGES.filter(page => page !== UIID.UIMainPanel).map(page => UIConfigData[page].prefab);
        Resources.running.source = Object.assign(Object.create(source), {
          prefab: (path: string) => {
            if (!standIns.includes(path)) return source.prefab(path);
            const kind = path === UIConfigData[UIID.UIShoppingMall].prefab ? UIShoppingMall : Page;
            return () => <node name={path} with={kind} />;
          },
        });
        const { make } = vell.res;
        vi.spyOn(vell.res, 'make').mockImplementation((path, done, failed) => {
          if (!standIns.includes(path) || !slow) return make.call(vell.res, path, done, failed);
          const lose = () => failed!('offline');
          arrivals.set(path, { arrive: () => make.call(vell.res, path, done, failed), lose });
        });
      },
    });
    slow = false;
  });
  let slow = false;

  const bar = () => screen(UIMain);
  const open = () => PAGES.flatMap((page, i) => (vell.gui.get(page) ? i : []));
  const marked = () => bar().toggleGroup.flatMap(({ checked }, i) => (checked ? i : []));
  const state = () => ({ open: open(), marked: marked(), index: bar().clickIndex });
  const at = (page: number) => ({ open: [page], marked: [page], index: page });
  const tap = (tab: number) => game.press(bar().toggleGroup[tab].node);
  const come = (page: UIID) => arrivals.get(UIConfigData[page].prefab)!;

  test('lead from page to page, and back', async () => {
    expect(state()).toEqual(at(2));
    for (const tab of [1, 3, 2, 1]) {
      tap(tab);
      await game.run(0.1);
      expect(state()).toEqual(at(tab));
    }
    tap(1);
    await game.run(0.1);
    expect(state()).toEqual(at(1));
  });

  test('go where the player tapped last, whatever arrives meanwhile', async () => {
    slow = true;
    tap(1);
    await game.run(0.1);
    tap(3);
    await game.run(0.1);
    expect([open(), marked()]).toEqual([[2], [3]]);
    come(UIID.UIRoleEquip).arrive();
    await game.run(0.1);
    expect([open(), marked()]).toEqual([[2], [3]]);
    come(UIID.UIPropPopup).arrive();
    await game.run(0.1);
    expect(state()).toEqual(at(3));
  });

  test('stay where they are when a page can not be had, and say so', async () => {
    slow = true;
    tap(3);
    await game.run(0.1);
    come(UIID.UIPropPopup).lose();
    await game.run(0.1);
    expect([state(), notice(game)]).toEqual([at(2), 'Loading failed, please try again']);
  });

  test('follow features that give the hub back themselves', async () => {
    vell.gui.remove(UIID.UIMain);
    vell.gui.remove(UIID.UIMainPanel);
    await game.run(0.1);
    vell.gui.open(UIID.UIMain);
    vell.gui.open(UIID.UICampsite);
    await game.run(0.2);
    expect(state()).toEqual(at(4));
    // The camp is left without its tab: a battle began there. A second press brings it back.
    vell.gui.remove(UIID.UICampsite);
    bar().JuapPanel(4);
    await game.run(0.1);
    expect(state()).toEqual(at(4));
  });

  test('lead into the shop at one of its own tabs, and hand the camp over', async () => {
    const seen: string[] = [];
    bar().UpdatePanel(0, 1, 2, () => seen.push('shop'));
    await game.run(0.1);
    expect([screen(UIShoppingMall).asked, seen]).toEqual([['tab 1', 'finger 2'], ['shop']]);
    bar().JuapPanel(4, camp => seen.push(camp.name));
    await game.run(0.1);
    bar().JuapPanel(2);
    await game.run(0.1);
    bar().JuapPanel(4);
    await game.run(0.1);
    expect(seen).toEqual(['shop', UIConfigData[UIID.UICampsite].prefab]);
  });
});
