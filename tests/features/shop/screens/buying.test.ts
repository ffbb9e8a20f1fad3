import { beforeEach, describe, expect, it } from 'vitest';
import { BuyMaterialType } from '#features/shop/BuyMaterialType';
import { ShoppingMallDataManager } from '#features/shop/ShoppingMallDataManager';
import { UIBuyProp } from '#features/shop/screens/UIBuyProp';
import { PhysicalPowerDataManager } from '#features/stamina/PhysicalPowerDataManager';
import { UIPhysicalPower } from '#features/stamina/screens/UIPhysicalPower';
import { UIVipIntegral } from '#features/vip/screens/UIVipIntegral';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { UIID } from '#frame/screens/UIID';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { held } from '#items/props';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { openGrownGame } from '#tests/hub/screens/grownGame';
import { answer, show } from '#tests/player';

let game: HeadlessGame;
const wallet = () => PlayerDataManager.getInstance();

beforeEach(async () => {
  game = await openGrownGame();
});

describe('a material that is missing', () => {
  const { PartnerUpgrade, PetAdvance } = BuyMaterialType;
  let closed: number;
  const offer = (material: BuyMaterialType) => {
    closed = 0;
    return show(game, UIBuyProp, popup => popup.UpdateItem(material, () => closed++));
  };

  it('costs what the mall takes, and whoever asked for it hears of it once', async () => {
    VIPPrivilegeDataManager.getInstance().Data.vipLevel = 4;
    wallet().addDiamond(200);
    const popup = await offer(PartnerUpgrade);
    expect([popup.fairyMoney.text, popup.vip.node.active, popup.residueCount.text]).toEqual([
      '95',
      false,
      'Remaining Today 10 times',
    ]);
    game.press(popup.fairy.node);
    expect([wallet().Data.diamond, held(PropId.SoulCrystal), closed, vell.gui.has(UIID.UIBuyProp)]).toEqual([
      105,
      10,
      1,
      false,
    ]);
    expect(ShoppingMallDataManager.getInstance().GetBuyCount(211)).toBe(1);
  });

  it('stays in the shop when the player can not pay', async () => {
    wallet().addVIPIntegral(500);
    const popup = await offer(PetAdvance);
    game.press(popup.vip.node);
    expect(await answer(game)).toBe('VIP privileges are not activated, so purchase is unavailable');
    game.press(popup.close.node);
    expect([wallet().Data.vipIntegral, held(PropId.PetPearl), closed]).toEqual([500, 0, 1]);
  });
});

it('stamina comes for a video or for spirit stones, and flies to its counter', async () => {
  const stamina = () => PhysicalPowerDataManager.getInstance().Data;
  wallet().addDiamond(100);
  const open = () => show(game, UIPhysicalPower, popup => popup.RefreshFlotageParam({ x: 0, y: 500 }));
  const popup = await open();
  game.press(popup.ad.node);
  await game.run(0.5);
  expect([stamina().physicalPower, stamina().adCount, vell.gui.has(UIID.UIPhysicalPower)]).toEqual([125, 4, false]);
  vell.gui.remove(UIID.UIAwardPopup);
  await open();
  game.press(popup.expenditure.node);
  await game.run(0.5);
  expect([stamina().physicalPower, wallet().Data.diamond]).toEqual([150, 0]);
  vell.gui.remove(UIID.UIAwardPopup);
  await open();
  game.press(popup.expenditure.node);
  expect([await answer(game), stamina().physicalPower, popup.expenditureResidueCount.text]).toEqual([
    'Insufficient spirit stones, unable to purchase',
    150,
    'Remaining Today 2 times',
  ]);
});

it('VIP points for a video share their limit with the mall', async () => {
  for (let i = 0; i < 19; i++) ShoppingMallDataManager.getInstance().AddBuyCount(89);
  const popup = await show(game, UIVipIntegral);
  expect(popup.adResidueCount.text).toBe('Remaining Today 1 times');
  game.press(popup.ad.node);
  await game.run(0.5);
  expect([wallet().Data.vipIntegral, vell.gui.has(UIID.UIVipIntegral)]).toEqual([25, false]);
});
