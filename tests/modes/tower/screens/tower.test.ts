import { describe, expect, it } from 'vitest';
import { BattleManager } from '#battle/BattleManager';
import type { Node } from '#engine/Node';
import { UIID } from '#frame/screens/UIID';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { PropDataManager } from '#items/PropDataManager';
import { held } from '#items/props';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import type { UITownTowerMain } from '#modes/tower/screens/UITownTowerMain';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import { enterCamp, hubNow } from '#tests/modes/camp/enterCamp';
import { answer } from '#tests/player';

const tower = () => TownTowerDataManager.getInstance();
const main = (): UITownTowerMain => vell.gui.get(UIID.UITownTowerMain)!.getComponent('UITownTowerMain');
const tickets = () => held(PropId.TowerTicket);

let game: HeadlessGame;
async function enter(earlier?: () => void) {
  game = await enterCamp(earlier);
  game.press('tower');
  await game.run(0.5);
}

describe('up against the Monster King', () => {
  it('and back: the hero falls, the damage counts, and the records tell of it', async () => {
    await enter();
    const king = main().uiTownTower.glLevelTowerInfo;
    expect([king.Level_jd, tickets(), main().uiTownTower.empty.active]).toEqual([[1, 1], 3, true]);
    game.press('challenge');
    main().uiTownTower.startClick();
    await game.run(3);
    const driver = BattleManager.instance;
    expect([tickets(), driver.level!.boss, game.texts().includes('Demon Suppression Tower')]).toEqual([
      2,
      king.Boss,
      true,
    ]);

    for (let seconds = 0; seconds < 185 && !driver.isGameOver; seconds++) await game.run(1);
    await game.run(1.5);
    const damage = Math.ceil(driver.allHarm);
    expect([vell.gui.has(UIID.UIBattleWin), damage > 0]).toEqual([true, true]);
    expect(tower().Data.todayTowerDamageRecord?.damage).toBe(damage);
    const stones = tower().Data.townTowerCurrency;
    expect(stones).toBeGreaterThanOrEqual(15);
    game.press('continue');
    await game.run(3);
    expect(hubNow()).toEqual({ open: ['UITownTowerMain'], tab: null });
    const [first] = main().uiTownTower.TowerRankingGroup;
    expect([first.node.activeInTree, first.rankingName.text]).toEqual([true, 'Probationary Exorcist']);
    expect(main().uiTownTower.sweeperRed.active).toBe(true);

    game.press('sweeper');
    await game.run(0.5);
    game.press(vell.gui.get(UIID.UISweeper)!.getComponent('UISweeper').confirm.node);
    await game.run(1.5);
    expect([tickets(), tower().Data.townTowerCurrency > stones]).toEqual([1, true]);
    expect(tower().Data.weekAccumulatedDamage).toBe(damage + Math.max(damage, 1_000_000));
    game.press('continue');
    await game.run(1);
    expect(hubNow().open).toEqual(['UITownTowerMain']);
  });

  it('costs a ticket; more come for three videos a day, here and in the popup', async () => {
    await enter();
    PropDataManager.getInstance().UseProp({ id: PropId.TowerTicket, type: 10 }, 3);
    game.press('challenge');
    await game.run(0.5);
    const popup = vell.gui.get(UIID.UITownTickets)!.getComponent('UITownTickets');
    expect(popup.adResidueCount.text).toContain('3');
    game.press(popup.ad.node);
    await game.run(0.5);
    expect([tickets(), main().buyCount.text, main().uiTownTower.challengeRed.active]).toEqual([2, '2/3', true]);
    for (let video = 0; video < 3; video++) {
      vell.gui.remove(UIID.UIAwardPopup);
      await game.run(0.1);
      game.press('challengeRules');
      await game.run(0.3);
    }
    expect([tickets(), await answer(game)]).toEqual([6, "Today's purchase quota has been used up"]);
  });
});

it('explains what the king can do right above the icon', async () => {
  await enter();
  const { skillButton, TowerGainGroup, description } = main().uiTownTower;
  const box = description.skillDescNode;
  for (const icon of [skillButton.node, ...TowerGainGroup.map(({ skillBgBtn }) => skillBgBtn.node)]) {
    game.press(icon);
    expect(box.active).toBe(true);
    const gap = box.worldPosition.y - (icon.worldPosition.y + icon.height / 2);
    expect(gap).toBeGreaterThan(0);
    expect(gap).toBeLessThan(30);
    description.hideSkillDesc();
  }
});

it('opens its chests of the week once each', async () => {
  await enter();
  tower().AddWeekAccumulatedDamage(6_000_000);
  main().refresh();
  const [first, second] = main().uiTownTower.towerAwardGroup;
  expect([first.red.active, second.shade.active]).toEqual([true, true]);
  const { gold } = PlayerDataManager.getInstance().Data;
  game.press(first.receiveBtn.node);
  await game.run(0.3);
  vell.gui.remove(UIID.UIAwardPopup);
  game.press(first.receiveBtn.node);
  expect([await answer(game), PlayerDataManager.getInstance().Data.gold - gold]).toEqual([
    'Reward has been claimed',
    1000,
  ]);
  game.press(second.receiveBtn.node);
  expect(await answer(game)).toBe('Does not meet the eligibility criteria for collection');
});

it('links lead to its shop, where soul stones count; the next time it opens at the king again', async () => {
  game = await enterCamp(() => tower().AddTownTowerCurrency(60));
  const open = async (onAdded?: (screen: Node) => void) => {
    vell.gui.open(UIID.UITownTowerMain, undefined, { onAdded });
    await game.run(0.5);
  };
  await open(screen => screen.getComponent('UITownTowerMain').OnGoChallengeClick(1));
  const { uiTownTower, uiTownShop } = main();
  expect([uiTownTower.node.active, uiTownShop.node.active]).toEqual([false, true]);
  expect(game.texts(uiTownShop.node)).toContain('60');
  main().Hide();
  await game.run(0.5);
  await open();
  expect([uiTownTower.node.active, uiTownShop.node.active]).toEqual([true, false]);
});
