import { beforeEach, describe, expect, it } from 'vitest';
import { ShoppingMallDataManager } from '#features/shop/ShoppingMallDataManager';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { VIPPrivilegeType } from '#features/vip/VIPPrivilegeType';
import { activateVIP, amountOf, pointsForVideo, takeDailyGift, watchForLevelGift } from '#features/vip/vip';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { UIID } from '#frame/screens/UIID';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { PropDataManager } from '#items/PropDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const vip = () => VIPPrivilegeDataManager.getInstance();
const watch = (videos: number) => HistoryDataManager.getInstance().AddLookAdCount(videos);
const points = () => PlayerDataManager.getInstance().Data.vipIntegral;
const discount = () => vip().GetVIPPrivilegeByType(VIPPrivilegeType.DailyShopDiscount)?.value ?? null;

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
  SDKManager.initSDK();
});

describe('VIP', () => {
  it('counts no videos before it is active, and has no privileges', () => {
    watch(100);
    expect([vip().Data.vipLevel, points(), discount()]).toEqual([0, 0, null]);
  });

  it.each([
    [1, 1, null],
    [9, 1, null],
    [10, 2, null],
    [49, 3, null],
    [50, 4, 0.05],
    [9999, 14, 0.54],
    // Levels 15 to 20 take the same number.
    [10_000, 20, 0.6],
  ])('after %i videos is at level %i, with %s off in the daily shop', (videos, level, off) => {
    vip().SetVIPActive();
    watch(videos);
    expect([vip().Data.vipLevel, points(), discount()]).toEqual([level, 10 * videos, off]);
  });

  it('tells of a new level, but not in the middle of a battle', () => {
    vip().SetVIPActive();
    vell.gui.open(UIID.UIBattle);
    watch(10);
    vell.gui.remove(UIID.UIBattle);
    watch(1);
    expect(game.opened.map(({ screen }) => screen)).toEqual(['UIBattle']);
    watch(20);
    expect(game.opened.at(-1)!.screen).toBe('UIVIPPrivilegepromote');
    const reports = game.host.heard.filter(({ request }) => request === 'submitRoleInfo');
    expect(new Set(reports.map(({ payload }) => JSON.parse(payload).vipLevel))).toEqual(new Set([1, 2, 3]));
  });
});

it('privileges are told as shares or as counts, whatever their number', () => {
  const amounts = VIPPrivilegeDataManager.getInstance().GetVIPPrivilegeByLevel(15).map(amountOf);
  expect(amounts).toEqual(['100.0%', '1000', '100', '10', '65.0%', '60.0%', '55.0%', '55.0%']);
});

describe('the player', () => {
  const seeVideo = (offer: (done: () => void) => boolean) => {
    const isShown = offer(() => {});
    game.pass(0.1);
    return isShown;
  };
  const token = () => PropDataManager.getInstance().GetPropCount(PropId.WeaponToken);

  it('opens VIP with a video, once', () => {
    expect([takeDailyGift(), seeVideo(activateVIP), seeVideo(activateVIP)]).toEqual([false, true, false]);
    expect(vip().Data).toMatchObject({ vipIsActive: true, vipLevel: 1 });
    expect(game.toasts).toEqual(['UIVIPPrivilege_n_6', 'UIVIPEnjoy_t_2', 'UIVIPEnjoy_t_1']);
  });

  it('gets a gift every day', () => {
    seeVideo(activateVIP);
    expect([vip().IsShowRedPoint(), takeDailyGift(), takeDailyGift(), vip().IsShowRedPoint()]).toEqual([
      true,
      true,
      false,
      false,
    ]);
    expect(PlayerDataManager.getInstance().Data.diamond).toBe(50);
    game.sleepUntil('2024-05-02');
    vip().IsNextTime();
    expect(takeDailyGift()).toBe(true);
  });

  it('gets the gift of a level with the last of its videos', () => {
    seeVideo(activateVIP);
    watch(10);
    const seeFor = (level: number) => seeVideo(done => watchForLevelGift(level, done));
    expect([seeFor(3), seeFor(2), token(), seeFor(2), token(), seeFor(2)]).toEqual([false, true, 0, true, 10, false]);
    expect(game.toasts).toContain('UIVIPPrivilege_n_2 1 UIVIPPrivilege_n_3');
  });

  it('gets points for videos, as many as the VIP shop still has', () => {
    expect([seeVideo(pointsForVideo), points()]).toEqual([true, 25]);
    ShoppingMallDataManager.getInstance().Data.buyCountMap[89] = 20;
    expect(seeVideo(pointsForVideo)).toBe(false);
  });
});
