import { describe, expect, it } from 'vitest';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { PropDataManager } from '#items/PropDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { tables } from '#resources/tables';
import { startHeadless } from '#tests/frame/headless';

const prop = (id: number, count: number) => GameItemData.of(GameItemType.Prop, id, count);

describe('money', () => {
  it.each([
    ['gold', 'addGold', 'useGold', 'Event_GoldChanage'],
    ['diamond', 'addDiamond', 'useDiamond', 'Event_DiamondChanage'],
    ['vipIntegral', 'addVIPIntegral', 'useVIPIntegral', 'Event_VIPIntegralChanage'],
  ] as const)('%s is spent only when it is there, and never owed', (money, add, use, event) => {
    const { events } = startHeadless();
    const wallet = PlayerDataManager.getInstance();
    wallet[add](99);
    expect([wallet[use](100), wallet[use](-5), wallet.Data[money]]).toEqual([false, false, 99]);
    expect([wallet[use](0), wallet[use](59), wallet.Data[money]]).toEqual([true, true, 40]);
    wallet[add](-50);
    expect(wallet.Data[money]).toBe(0);
    expect(events).toEqual([event, event, event, event]);
  });
});

describe('the bag of props', () => {
  it('keeps one stack of each and gives it up with the last one', () => {
    startHeadless({ tables });
    const bag = PropDataManager.getInstance();
    bag.AddProp(prop(16, 3));
    bag.AddProp(prop(16, 2));
    expect(bag.Data.propList).toEqual([prop(16, 5)]);
    expect([bag.UseProp(prop(16, 1), 6), bag.UseProp(prop(12, 1), 1), bag.GetPropCount(PropId.Spade)]).toEqual([
      false,
      false,
      5,
    ]);
    expect([bag.RemoveProp(prop(16, 1), 5), bag.GetPropById(16)]).toEqual([true, null]);
  });

  it('drops at the next start what no longer exists or never lay in it', () => {
    const stored = [prop(9999, 1), prop(81, 1), prop(12, 4)];
    startHeadless({ tables, device: new Map([['PropData', JSON.stringify({ propList: stored })]]) });
    PropDataManager.getInstance().RefreshProp();
    expect(PropDataManager.getInstance().Data.propList.map(({ id }) => id)).toEqual([12]);
  });
});
