import { beforeEach, describe, expect, it } from 'vitest';
import { ShoppingMallDataManager } from '#features/shop/ShoppingMallDataManager';
import { ShoppingMallItem } from '#features/shop/screens/ShoppingMallItem';
import { UIBoxProbability } from '#features/shop/screens/UIBoxProbability';
import { UIShoppingMall } from '#features/shop/screens/UIShoppingMall';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { UIID } from '#frame/screens/UIID';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import type { HeadlessGame } from '#headless';
import { UIMain } from '#hub/screens/UIMain';
import { GameItemManager } from '#items/GameItemManager';
import { lookOf } from '#items/itemLooks';
import { UISkip } from '#items/screens/UISkip';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { openGrownGame } from '#tests/hub/screens/grownGame';
import { answer, closeRewards, screen, show, tapAt } from '#tests/player';

let game: HeadlessGame;
let mall: UIShoppingMall;
let bar: UIMain;
const wallet = () => PlayerDataManager.getInstance().Data;
const weapons = () => RoleEquipDataManager.getInstance().GetAllWeapons().length;
const tab = async (index: number) => {
  game.press(mall.toggleGroup[index].node);
  await game.run(0.1);
};
const cards = () => mall.counters[mall.selectToggleIndex].getComponentsInChildren(ShoppingMallItem);

beforeEach(async () => {
  game = await openGrownGame();
  PlayerDataManager.getInstance().addDiamond(1000);
  bar = await show(game, UIMain);
  bar.UpdatePanel(0);
  await game.run(0.5);
  mall = screen(UIShoppingMall);
});

describe('a box', () => {
  it('is paid once, however wildly the player taps, and shows what was in it', async () => {
    const [, one, ten] = mall.weaponBtnGroup;
    const before = weapons();
    for (const button of [ten, ten, one, mall.btnGroup[2], ten]) game.press(button.node);
    // What he buys at the next counter would hide what was in the box.
    await tab(1);
    game.press(cards()[0].buy.node);
    await tab(0);
    expect(wallet().diamond).toBe(730);
    await game.run(1.6);
    expect([weapons() - before, wallet().diamond, vell.gui.has(UIID.UIAwardPopup)]).toEqual([10, 730, true]);
    await closeRewards(game);
    expect([mall.weaponBox.scheduleLabel.text, one.boxCount.text]).toEqual(['10/30', '730/30']);
    game.press(one.node);
    expect(wallet().diamond).toBe(700);
  });

  it('is not paid again by the second of two quick taps on what was in the last one', async () => {
    const { node } = mall.weaponBtnGroup[1];
    game.press(node);
    await game.run(2);
    for (const seconds of [0.15, 0.3]) {
      tapAt(game, node);
      await game.run(seconds);
      expect([vell.gui.has(UIID.UIAwardPopup), wallet().diamond]).toEqual([false, 970]);
    }
    tapAt(game, node);
    expect(wallet().diamond).toBe(940);
  });

  it('comes although the player has left the shop', async () => {
    const before = weapons();
    game.press(mall.weaponBtnGroup[1].node);
    bar.UpdatePanel(2);
    await game.run(2);
    expect([vell.gui.has(UIID.UIShoppingMall), weapons()]).toEqual([false, before + 1]);
  });

  it('takes tokens as soon as there are some', async () => {
    const [, one, ten] = mall.btnGroup;
    expect([one.boxBuy.active, one.red.active]).toEqual([true, false]);
    const token = GameItemData.of(GameItemType.Prop, PropId.SpellToken, 9);
    GameItemManager.instance.AddGameItem(token);
    expect([one.boxToken.node.active, one.red.active, ten.boxBuy.active]).toEqual([true, true, true]);
    expect([one.boxToken.picture, one.boxCount.text]).toEqual([lookOf(token)!.icon, '9/1']);
  });

  it('gives five for a video that was watched, and nothing for one that was left', async () => {
    const [video] = mall.weaponBtnGroup;
    const before = weapons();
    game.host.videos = 'left';
    game.press(video.node);
    await game.run(2);
    expect([weapons(), video.boxCount.text]).toEqual([before, '10/10']);
    game.host.videos = 'watched';
    game.press(video.node);
    await game.run(2);
    expect([weapons(), video.boxCount.text]).toEqual([before + 5, '9/10']);
  });

  it('tells its odds up to the next level', async () => {
    ShoppingMallDataManager.getInstance().AddWeaponBoxLevel(1);
    game.press(mall.weaponBox.issue.node);
    await game.run(0.4);
    const odds = screen(UIBoxProbability);
    expect([odds.boxLevel.text, ...odds.probabilityGroup.slice(0, 4).map(({ text }) => text)]).toEqual([
      'Lv.2',
      '75.0%',
      '17.0%',
      '5.0%',
      '2.0%',
    ]);
    game.press(odds.right.node);
    game.press(odds.right.node);
    expect([odds.boxLevel.text, await answer(game)]).toEqual([
      'Lv.3',
      'Please upgrade the treasure chest level first!',
    ]);
    for (let i = 0; i < 3; i++) game.press(odds.left.node);
    expect([odds.boxLevel.text, await answer(game)]).toEqual(['Lv.1', 'is already the lowest level ']);
  });
});

describe('an offer', () => {
  it('takes exactly the price on its card, once for a double tap', async () => {
    VIPPrivilegeDataManager.getInstance().Data.vipLevel = 4;
    await tab(1);
    const stamina = cards()[3];
    expect([stamina.money.text, stamina.residueCount.text]).toEqual(['95', 'Today: 5 times']);
    game.press(stamina.buy.node);
    game.press(stamina.buy.node);
    expect([wallet().diamond, stamina.residueCount.text]).toEqual([905, 'Today: 4 times']);
  });

  it('has another colour while there is too little for it', async () => {
    await tab(1);
    const price = () => cards()[3].money.color;
    const enough = price();
    PlayerDataManager.getInstance().useDiamond(1000);
    expect(price()).not.toBe(enough);
    PlayerDataManager.getInstance().addDiamond(1000);
    expect(price()).toBe(enough);
  });

  it('is marked while it is a gift, and sealed when it is gone', async () => {
    await tab(1);
    const [gift] = cards();
    expect([gift.money.text, gift.red.active, gift.empty.active]).toEqual(['Free', true, false]);
    game.press(gift.buy.node);
    await game.run(1);
    await closeRewards(game);
    expect([wallet().diamond, gift.red.active, gift.empty.active]).toEqual([1050, false, true]);
    game.press(gift.buy.node);
    expect([await answer(game), wallet().diamond]).toEqual(["Today's purchase quota has been used up", 1050]);
  });

  it('keeps its limit wherever it is taken', async () => {
    await tab(1);
    ShoppingMallDataManager.getInstance().AddBuyCount(8);
    expect(cards()[1].residueCount.text).toBe('Today: 29 times');
  });

  it('for VIPs is covered until VIP is active', async () => {
    await tab(2);
    const [gift] = cards();
    expect([gift.vipShade.node.active, gift.red.active]).toEqual([true, false]);
    game.press(gift.vipShade.node);
    await game.run(0.3);
    expect([vell.gui.has(UIID.UIVIPEnjoy), wallet().diamond]).toEqual([true, 1000]);
  });
});

it('sells nothing to somebody who taps three times on the way that leads there', async () => {
  bar.UpdatePanel(2);
  const card = await show(game, UISkip, popup =>
    popup.SetData(GameItemData.of(GameItemType.Prop, PropId.SoulCrystal, 1)),
  );
  const way = card.skipGroup.find(({ skipName }) => skipName.text === 'Daily Shop')!;
  for (let taps = 0; taps < 3; taps++) {
    tapAt(game, way.goChallenge.node);
    await game.run(0.25);
  }
  await game.run(1);
  expect([vell.gui.has(UIID.UIShoppingMall), wallet().diamond]).toEqual([true, 1000]);
});

it('opens at the counter and points at the button that a task asks for', async () => {
  bar.UpdatePanel(2);
  await game.run(0.3);
  bar.UpdatePanel(0, 1);
  await game.run(0.3);
  expect([mall.selectToggleIndex, mall.toggleGroup[1].checked]).toEqual([1, true]);
  bar.UpdatePanel(2);
  await game.run(0.3);
  bar.UpdatePanel(0, 0, 2);
  await game.run(1);
  const { x, y } = mall.btnGroup[0].node.worldPosition;
  const finger = mall.hint.finger.node.worldPosition;
  expect([mall.selectToggleIndex, Math.hypot(finger.x - x, finger.y - y) < 20]).toEqual([0, true]);
});
