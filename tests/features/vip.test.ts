import { beforeEach, describe, expect, it } from 'vitest';
import { VIPPrivilegeDataManager } from '../../src/features/VIPPrivilegeDataManager';
import { UIID } from '../../src/frame/screens/UIID';
import { VIPPrivilegeType } from '../../src/frame/types/VIPPrivilegeType';
import { vell } from '../../src/frame/vell';
import { HistoryDataManager } from '../../src/hub/HistoryDataManager';
import { PlayerDataManager } from '../../src/hub/PlayerDataManager';
import { startHeadless } from '../frame/headless';
import { tables } from '../frame/realTables';

const vip = () => VIPPrivilegeDataManager.getInstance();
const watch = (videos: number) => HistoryDataManager.getInstance().AddLookAdCount(videos);
const points = () => PlayerDataManager.getInstance().Data.vipIntegral;
const discount = () => vip().GetVIPPrivilegeByType(VIPPrivilegeType.DailyShopDiscount)?.value ?? null;

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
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
