import { beforeEach, describe, expect, it } from 'vitest';
import { chestsForVideo, claimPointsChest, openChests, pointsStep } from '#features/onlineChests/onlineChests';
import { SweepBoxDataManager } from '#features/onlineChests/SweepBoxDataManager';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { BoxType, GameItemType } from '#frame/types/GameItemType';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const chests = () => SweepBoxDataManager.getInstance();
const bronze = () => chests().getBoxCount(BoxType.BronzeBox);

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
  SDKManager.initSDK();
});

describe('a bronze chest is made', () => {
  beforeEach(() => chests().UpdateOutGetBox());

  it('every few minutes, also while the player is away', () => {
    game.sleepUntil('2024-05-01 10:04:59');
    expect([chests().timeToChest(), bronze()]).toEqual([1000, 0]);
    game.pass(1);
    expect([chests().timeToChest(), bronze()]).toEqual([300_000, 1]);

    // Four more after 5, 5, 10 and 10 minutes; what the fifth had taken of its ten is lost.
    game.sleepUntil('2024-05-01 10:37');
    game = game.restart();
    chests().UpdateOutGetBox();
    expect([bronze(), chests().Data.sweepBoxTimeIndex, chests().productionTime]).toEqual([5, 5, 600_000]);
  });

  it('as long as there is room for it; chests from elsewhere stay', () => {
    game.sleepUntil('2024-05-20');
    chests().UpdateOutGetBox();
    // 31 periods count, and lead once through the ten waiting times and back to the second.
    expect([bronze(), chests().timeToChest(), chests().Data.sweepBoxTimeIndex]).toEqual([10, null, 1]);
    chests().AddBox(BoxType.BronzeBox, 2);
    game.pass(2);
    chests().UpdateOutGetBox();
    expect([bronze(), chests().Data.outPutBoxTime]).toEqual([12, 0]);
    openChests(BoxType.BronzeBox);
    expect([bronze(), chests().Data.outPutBoxTime > 0]).toEqual([0, true]);
  });
});

it('opening them gives gold, equipment and points; points give better chests, step by step', () => {
  chests().AddBox(BoxType.BronzeBox, 10);
  expect([openChests(BoxType.SilverBox), claimPointsChest()]).toEqual([false, false]);
  expect(openChests(BoxType.BronzeBox)).toBe(true);
  expect(PlayerDataManager.getInstance().Data.gold).toBe(740);
  expect(RoleEquipDataManager.getInstance().GetAllEquips()).toHaveLength(10);
  expect([claimPointsChest(), claimPointsChest(), chests().getBoxCount(BoxType.SilverBox)]).toEqual([true, false, 1]);
  expect(game.toasts).toEqual(['UISweepBox_n_10', 'UISweepBox_n_11', 'UISweepBox_n_11']);

  Object.assign(chests().Data, { roundID: 9, integral: 275 });
  expect([claimPointsChest(), chests().getBoxCount(BoxType.DiamondBox)]).toEqual([true, 1]);
  expect([pointsStep().Integration, chests().Data.integral]).toEqual([10, 0]);
});

it('five come for a video, ten times a day', () => {
  const watch = () => {
    const isShown = chestsForVideo(BoxType.BronzeBox, () => {});
    game.pass(0.1);
    return isShown;
  };
  chests().IsNextTime();
  expect([chestsForVideo(BoxType.GoldBox, () => {}), watch(), bronze()]).toEqual([false, true, 5]);
  chests().Data.adBoxCount = 10;
  expect([watch(), bronze()]).toEqual([false, 5]);
  game.sleepUntil('2024-05-02');
  chests().IsNextTime();
  expect(watch()).toBe(true);
});

describe('the equipment in a chest', () => {
  const found = (kind: BoxType, level: number, heroLevel: number) => {
    GameDataManager.getInstance().JumpLevel(level);
    RoleDataManager.getInstance().SetRoleLevel(heroLevel);
    const piece = chests().getOpenBoxAward(kind, 1)[1];
    return [piece.quality, piece.equipData?.equipStage, piece.equipData?.equipLevel];
  };

  it('follows the campaign level, but is never above the hero', () => {
    expect(found(BoxType.SilverBox, 1, 1)).toEqual([2, 0, 1]);
    const [, stage, level] = found(BoxType.SilverBox, 45, 60);
    expect([stage, level]).toEqual([0, 55]);
    // At level 60 of the campaign pieces are for reborn heroes; this one gets what was found at his tier.
    const [quality, ...tier] = found(BoxType.DiamondBox, 60, 60);
    expect([quality, tier]).toEqual([chestQuality(45), [0, 55]]);
  });

  /** The quality drawn in the middle of the odds of a diamond chest. */
  const chestQuality = (level: number) => {
    let sum = 0;
    const weights = chests().getBoxProbability(BoxType.DiamondBox, chests().getOpenBoxProbability(level));
    return weights.findIndex(weight => (sum += weight) >= 0.5) + 1;
  };

  it('has odds for endless levels, too, and none for what is no chest', () => {
    const { Gk_min, Gk_max } = chests().getOpenBoxProbability(500);
    expect([Gk_min <= 500, 500 <= Gk_max]).toEqual([true, true]);
    expect(chests().getBoxProbability(GameItemType.Weapon as number as BoxType)).toEqual([]);
    // These levels share a tier, but not their odds.
    RoleDataManager.getInstance().Data.reincarnationCount = 9;
    expect(found(BoxType.DiamondBox, 300, 1)[0]).toBe(chestQuality(300));
  });
});
