import { beforeEach, describe, expect, it } from 'vitest';
import { ShoppingMallItem } from '#features/shop/screens/ShoppingMallItem';
import { UIShoppingMall } from '#features/shop/screens/UIShoppingMall';
import { UIVIPEnjoy } from '#features/vip/screens/UIVIPEnjoy';
import { UIVIPPrivilege } from '#features/vip/screens/UIVIPPrivilege';
import { UIVIPPrivilegepromote } from '#features/vip/screens/UIVIPPrivilegepromote';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { UIID } from '#frame/screens/UIID';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { PropDataManager } from '#items/PropDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { openGrownGame } from '#tests/hub/screens/grownGame';
import { answer, show, tapBeside } from '#tests/player';

let game: HeadlessGame;
const vip = () => VIPPrivilegeDataManager.getInstance();
/** The last popup goes. */
const close = async (popup: UIID) => {
  vell.gui.remove(popup);
  await game.run(0.2);
};

beforeEach(async () => {
  game = await openGrownGame();
});

it('one video opens VIP, and uncovers its shop at once', async () => {
  const mall = await show(game, UIShoppingMall, shop => shop.OnClickGoToChallenge(2));
  const card = () => mall.counters[2].getComponentInChildren(ShoppingMallItem)!;
  game.press(card().vipShade.node);
  await game.run(0.4);
  const invitation = vell.gui.get(UIID.UIVIPEnjoy)!.getComponent(UIVIPEnjoy)!;
  expect(game.texts(invitation.itemGroup)).toContain('Daily gift of <color=#ffd65a>1500</color> Spirit Stones.');
  game.host.videos = 'left';
  game.press(invitation.ad.node);
  await game.run(0.1);
  expect([vip().Data.vipIsActive, card().vipShade.node.active]).toEqual([false, true]);
  game.host.videos = 'watched';
  game.press(invitation.ad.node);
  await game.run(0.1);
  expect([vell.gui.has(UIID.UIVIPEnjoy), card().vipShade.node.active, card().red.active]).toEqual([false, false, true]);
});

describe('the VIP screen', () => {
  let screen: UIVIPPrivilege;
  beforeEach(async () => {
    vip().SetVIPActive();
    screen = await show(game, UIVIPPrivilege);
  });

  it('gives the gift of a level for its videos, once, and counts them all', async () => {
    expect([screen.scheduleLabelExt.text, screen.left.node.active, screen.adCount.text]).toEqual([
      '0/10',
      false,
      '0/1',
    ]);
    game.press(screen.ad.node);
    await game.run(0.5);
    expect([PropDataManager.getInstance().GetPropCount(PropId.WeaponToken), screen.received.active]).toEqual([5, true]);
    expect([screen.scheduleLabelExt.text, vip().Data.vipAdCount]).toEqual(['1/10', 1]);
  });

  it('lets the player leaf to the levels to come, whose gifts wait for him', async () => {
    for (let i = 0; i < 4; i++) game.press(screen.right.node);
    expect([screen.title.text, screen.adCount.text]).toEqual(['Exclusive Privilege Level 5', '0/3']);
    game.press(screen.ad.node);
    expect(await answer(game)).toBe('The current VIP level cannot claim this reward');
  });

  it('gives the gift of the day once', async () => {
    game.press(screen.awardBtn.node);
    game.press(screen.awardBtn.node);
    await game.run(0.5);
    expect([PlayerDataManager.getInstance().Data.diamond, screen.open.active]).toEqual([50, true]);
    tapBeside(game);
    await game.run(0.2);
    game.press(screen.awardBtn.node);
    expect([await answer(game), PlayerDataManager.getInstance().Data.diamond]).toEqual(['Reward has been claimed', 50]);
  });

  it('celebrates the next level and marks what it brings', async () => {
    HistoryDataManager.getInstance().AddLookAdCount(10);
    await game.run(0.5);
    const party = vell.gui.get(UIID.UIVIPPrivilegepromote)!.getComponent(UIVIPPrivilegepromote)!;
    const rows = party.itemGroup.children.map(row => row.getComponent('VIPPrivilegeItem').newIcon.active);
    expect([party.newLevel.text, rows]).toEqual(['VIP2', [false, false, true, true]]);
    await close(UIID.UIVIPPrivilegepromote);
    expect([screen.vipLevel.text, screen.scheduleLabelExt.text]).toEqual(['2', '10/30']);
  });
});
