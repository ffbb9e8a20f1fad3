import { beforeEach, describe, expect, it } from 'vitest';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { takeGrowth, takeLevel, takeLevelWithGrowth } from '#hero/levelUp';
import { RoleDataManager } from '#hero/RoleDataManager';
import { beReborn } from '#hero/rebirth';
import { PropDataManager } from '#items/PropDataManager';
import { tables } from '#resources/tables';
import { level_info } from '#tables/level_info';
import { startHeadless } from '#tests/frame/headless';

const hero = () => RoleDataManager.getInstance();
const step = (from: number) => ({ from: level_info.row(from), to: level_info.row(from + 1) });
const growAll = (levels: number) => {
  for (let level = 1; level <= levels; level++) hero().SetLevelGrowth(level);
};

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
  SDKManager.initSDK();
});

describe('levels', () => {
  it('begin with 1 in every life, add up over all lives and end with the table', () => {
    expect([hero().GetRoleLevel(), hero().GetAllRoleLevel(), hero().GetRoleLevel(4)]).toEqual([1, 1, 1]);
    hero().AddRoleLevel(57);
    hero().AddRoleLevel(5);
    hero().AddReincarnationCount();
    hero().SetRoleLevel(5);
    expect([hero().GetRoleLevel(0), hero().GetAllRoleLevel()]).toEqual([60, 65]);
    const reports = game.host.heard.filter(({ request }) => request === 'submitRoleInfo');
    expect(JSON.parse(reports.at(-1)!.payload)).toEqual({ level: 60, vipLevel: 0 });
  });

  it.each([
    [1, 19, false],
    [1, 20, true],
    [60, 1e6, false],
  ])('at level %i with %i experience the next one can be had: %s', (level, exp, expected) => {
    hero().SetRoleLevel(level);
    hero().AddRoleExp(exp);
    expect(hero().OpenLevelUpPanelIfNeeded(null)).toBe(expected);
    expect(game.opened.map(({ screen }) => screen)).toEqual(expected ? ['UIRoleLevelUp'] : []);
  });

  it('cost experience, and the pool is never overdrawn', () => {
    hero().AddRoleExp(30);
    takeLevel(step(1));
    expect([hero().GetRoleLevel(), hero().Data.roleExp]).toEqual([2, 10]);
    hero().ReduceRoleExp(30);
    expect(hero().Data.roleExp).toBe(0);
  });

  it('are not given a second time by a video that ends after the plain level-up', () => {
    hero().AddRoleExp(100);
    takeLevelWithGrowth(step(1), () => {});
    takeLevel(step(1));
    game.pass(0.1);
    expect([hero().GetRoleLevel(), hero().Data.roleExp, hero().GetLevelGrowth(2)]).toEqual([2, 80, true]);
  });
});

describe('growth', () => {
  it('is taken once for each level that was reached, when the video was watched', () => {
    hero().SetRoleLevel(3);
    const done: string[] = [];
    game.host.videos = 'left';
    takeGrowth(level_info.row(2), () => done.push('left'));
    game.pass(0.1);
    game.host.videos = 'watched';
    takeGrowth(level_info.row(2), () => done.push('watched'));
    game.pass(0.1);
    expect([takeGrowth(level_info.row(2), () => {}), takeGrowth(level_info.row(4), () => {})]).toEqual([false, false]);
    expect(done).toEqual(['watched']);
    expect(game.toasts).toEqual(['GrowUpItem_t_1', 'GrowUpItem_t_2']);
    expect(hero().Data.levelGrowth).toEqual({ 0: [2] });
  });

  it('of old games is read as it is and brought into the new form at the start', () => {
    const stored = { levelGrowth: { 0: { 3: true, 5: false }, 1: [7] } };
    startHeadless({ tables, device: new Map([['RoleData', JSON.stringify(stored)]]) });
    const taken = () => [hero().GetLevelGrowth(3), hero().GetLevelGrowth(5)];
    expect(taken()).toEqual([true, false]);
    hero().ConvertLevelGrowthFormat();
    expect(taken()).toEqual([true, false]);
    expect(hero().Data.levelGrowth).toEqual({ 0: [3], 1: [7] });
  });
});

describe('a rebirth', () => {
  const fragments = (count: number) =>
    PropDataManager.getInstance().AddProp(GameItemData.of(GameItemType.Prop, PropId.LawFragment, count));

  it('takes level 60, growth and a law fragment, and leaves everything else', () => {
    hero().AddRoleExp(500);
    const tried = () => [hero().CanLevelUpAdvanced(), beReborn()];
    hero().SetRoleLevel(59);
    growAll(29);
    expect(tried()).toEqual([false, false]);
    hero().SetRoleLevel(60);
    // 60 levels and 14 grown ones count (60 + 2 * 14) / 180; the first rebirth asks for a half.
    hero().Data.levelGrowth = {};
    growAll(14);
    expect(tried()).toEqual([false, false]);
    hero().SetLevelGrowth(15);
    expect(tried()).toEqual([false, false]);
    fragments(2);
    expect(tried()).toEqual([true, true]);
    expect(game.toasts).toEqual(['UIRoleReincarnation_n_7', 'UIRoleReincarnation_n_8']);
    expect(game.opened.map(({ screen }) => screen)).toEqual(['UILawDebris']);
    const { reincarnationCount, roleExp, roleLevelDic } = hero().Data;
    expect([reincarnationCount, roleExp, roleLevelDic]).toEqual([1, 500, { 0: 60, 1: 1 }]);
    expect(PropDataManager.getInstance().GetPropCount(PropId.LawFragment)).toBe(1);
  });

  it('is not to be had after the last one, and levels still rise', () => {
    hero().Data.reincarnationCount = 60;
    hero().AddRoleExp(20);
    fragments(1);
    expect([hero().CanLevelUpAdvanced(), beReborn(), hero().levelCap()]).toEqual([false, false, 60]);
    expect(hero().OpenLevelUpPanelIfNeeded(null, false)).toBe(true);
  });
});
