/*
 * Checks the rules of the talent tower on the data managers, without opening a page: which tiers
 * are open, how many points the hero has, what can be learned or forgotten, and what a talent adds
 * in battle. Each test gets a new headless game with the real tables, so levels and talents do not
 * carry over. Refusals are checked by the returned value and by the keys of the toasts.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { RoleGeniusType } from '#frame/types/effectKinds';
import { RoleDataManager } from '#hero/RoleDataManager';
import { genius_info } from '#tables/genius_info';
import { forgetTalents, learnTalent } from '#talents/learning';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const tower = () => RoleGeniusDataManager.getInstance();
const hero = () => RoleDataManager.getInstance();
const learn = (id: number) => learnTalent(genius_info.row(id));
/**
 * Adds the missing levels instead of setting the level, so that the points come with them:
 * grow(15) in a new game leaves 3 to spend without RestoreUnusedGeniusPoints.
 */
const grow = (level: number) => hero().AddRoleLevel(level - hero().GetRoleLevel());

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
  SDKManager.initSDK();
});

// Five full levels bring a point (9 gives 1, 10 gives 2). After a rebirth twelve tiers are open
// even at level 1, with a point for each.
it.each([
  [4, 0, 3, 0],
  [9, 0, 3, 1],
  [10, 0, 4, 2],
  [50, 0, 12, 10],
  [1, 1, 12, 12],
])('at level %i after %i rebirths %i tiers are open, and the hero has %i points', (level, rebirths, tiers, points) => {
  hero().Data.reincarnationCount = rebirths;
  hero().SetRoleLevel(level);
  tower().RestoreUnusedGeniusPoints();
  expect([tower().GetUnlockLevel(), tower().Data.geniusPoints]).toEqual([tiers, points]);
});

// An empty list is filled up to the newest open tier. A list that has begun stops one short of it:
// with 6 open it ends at 5.
it.each([
  [[], 3, [1, 2, 3]],
  [[1, 2, 3], 4, [1, 2, 3]],
  [[1, 2, 3], 6, [1, 2, 3, 4, 5]],
])('of tiers seen as %j, with %i open, the player has then seen %j', (before, open, after) => {
  // Turns a number of open tiers into a level that opens just so many: 3 gives level 5, 4 gives 10
  // and 6 gives 20.
  grow(open * 5 - 10);
  tower().Data.alreadyPlayAnimTierList = before;
  tower().UpdateAlreadyPlayAnimTierList();
  expect([tower().GetUnlockLevel(), tower().Data.alreadyPlayAnimTierList]).toEqual([open, after]);
});

describe('a talent', () => {
  it('is learned for a point, one on each tier, above one that the hero has', () => {
    grow(15);
    // In turn: 2 lacks the talent below it; 1 is learned; 1 is had already; 2 is learned; 3 shares
    // its tier with 2; 4 takes the third point; 4 is had already.
    expect([learn(2), learn(1), learn(1), learn(2), learn(3), learn(4), learn(4)]).toEqual([
      ...[false, true, false, true, false, true, false],
    ]);
    expect(tower().Data).toMatchObject({ litGeniusList: [1, 2, 4], geniusPoints: 0 });
    grow(20);
    expect([tower().CanLitGenius(8), tower().CanLitGenius(8, true), learn(6)]).toEqual([false, false, true]);
    expect(learn(9)).toBe(false);
    const learned = 'UIRoleGenius_n_2';
    const [noPoints, notBefore, isTaken] = [1, 2, 3].map(n => `RoleGeniusDataManager_t_${n}`);
    // Four of the calls above are silent: learning 1 and 4 again, asking for 8 without the second
    // argument, and learning 9 with no point left. Given true, CanLitGenius also says why it
    // refuses.
    expect(game.toasts).toEqual([notBefore, learned, learned, isTaken, learned, notBefore, learned]);
    expect([tower().CanLitGenius(9, true), game.toasts.at(-1)]).toEqual([false, noPoints]);
  });

  it('counts at once, and is forgotten with all above it for a video', () => {
    grow(30);
    const ranged = () => hero().GetBattleProperty().firearmsIncrease;
    const before = ranged();
    for (const id of [1, 2, 4, 6, 9, 12]) learn(id);
    expect(ranged() - before).toBeCloseTo(0.2);
    const { effectValue1, effectValue4 } = tower().getGeniusEffectValue(RoleGeniusType.AfterTaiji_ReduceSkillCooldown)!;
    expect([effectValue1, effectValue4]).toEqual([-0.5, 0]);

    // The 5 is a tier, not a talent: 9 and 12 stand on the fifth and sixth, so they go and their 2
    // points return.
    forgetTalents(5, () => {});
    game.pass(0.1);
    expect(tower().Data).toMatchObject({ litGeniusList: [1, 2, 4, 6], geniusPoints: 2 });
    expect([ranged(), tower().getGeniusEffectValue(RoleGeniusType.AllRangedDamageIncrease)]).toEqual([before, null]);
  });

  it('of a restored record counts, too', () => {
    expect(tower().getGeniusEffectValue(RoleGeniusType.AllMeleeDamageIncrease)).toBeNull();
    const before = hero().GetBattleProperty().combatIncrease;
    // The ids are given out of order, and the rows come back sorted. Their effects must count
    // although nothing was learned in this game.
    tower().Data = { litGeniusList: [13, 2] };
    expect(
      tower()
        .GetLitGeniusInfo()
        .map(row => row.ID),
    ).toEqual([2, 13]);
    expect(hero().GetBattleProperty().combatIncrease - before).toBeCloseTo(0.2);
  });
});
