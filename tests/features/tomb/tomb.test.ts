import { beforeEach, describe, expect, it } from 'vitest';
import { Random } from '#engine/services/Random';
import {
  BRICKS,
  brickAt,
  collectFinds,
  currentLayer,
  dig,
  explode,
  goDeeper,
  isBare,
  rewardAt,
  spadesForVideo,
} from '#features/tomb/digging';
import { Statue } from '#features/tomb/Statue';
import { spades, spadesHeld, TreasureHuntDataManager } from '#features/tomb/TreasureHuntDataManager';
import type { Axle, TreasureHuntReward } from '#features/tomb/TreasureHuntInfo';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { GameItemType } from '#frame/types/GameItemType';
import { GameItemManager } from '#items/GameItemManager';
import { PropDataManager } from '#items/PropDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const tomb = () => TreasureHuntDataManager.getInstance();
const nothing = () => {};
const start = () => {
  SDKManager.initSDK();
  tomb().RefreshIsRecoverShovel();
  tomb().IsNextTime();
};
const spend = (count: number) => {
  PropDataManager.getInstance().UseProp(spades(1), count);
  tomb().RefreshIsRecoverShovel();
};
/** Chance that differs from draw to draw, but is the same in every test. */
const random = new Random(1);
const chance = Array.from({ length: 500 }, () => random.fraction());

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables, chance });
  start();
});

describe('spades', () => {
  it('are there for the first visit, and come back every ten minutes', () => {
    expect([spadesHeld(), tomb().Data.beginRecoverTime]).toEqual([60, 0]);
    spend(2);
    game.pass(599);
    expect(spadesHeld()).toBe(58);
    game.pass(1.1);
    expect(spadesHeld()).toBe(59);
  });

  it.each([
    { left: 50, back: '10:25', after: 52 },
    { left: 59, back: '11:00', after: 60 },
    { left: 90, back: '11:00', after: 90 },
  ])('$left are $after when the player is back at $back', ({ left, back, after }) => {
    if (left > 60) GameItemManager.instance.AddGameItem(spades(left - 60));
    else spend(60 - left);
    game.sleepUntil(`2024-05-01 ${back}`);
    game = game.restart();
    start();
    expect(spadesHeld()).toBe(after);
    // What had passed of the next one is lost.
    game.pass(400);
    expect(spadesHeld()).toBe(after);
  });

  it('come for videos, three times a day, wherever those are shown', () => {
    const watch = (place: 'tomb' | 'popup') => {
      const isShown = spadesForVideo(place, null, nothing);
      game.pass(0.1);
      return isShown;
    };
    expect([watch('tomb'), watch('popup'), watch('tomb'), watch('popup'), watch('tomb')]).toEqual([
      ...[true, true, true],
      ...[false, false],
    ]);
    expect([spadesHeld(), game.toasts]).toEqual([150, ['UIDiamond_n_1', 'UITreasureHunt_n_5']]);
  });
});

describe('a layer', () => {
  const places = ({ axleList }: TreasureHuntReward) => axleList.map(({ xAxle, yAxle }) => `${xAxle},${yAxle}`);

  it.each([
    [1, 1, 21],
    [2, 4, 24],
    [4, 6, 26],
    [18, 6, 21],
    [19, 1, 21],
  ])('%i has a statue under %i bricks, and something under %i', (tier, statueSize, covered) => {
    tomb().Data.tier = tier;
    for (let time = 0; time < 20; time++) {
      const rewards = tomb().GetNewTreasureHuntAwardList(BRICKS);
      const all = rewards.flatMap(places);
      expect([rewards[0].isTreasure, rewards[0].axleList.length]).toEqual([true, statueSize]);
      expect([all.length, new Set(all).size]).toEqual([covered, covered]);
      expect(all.every(place => /^[0-4],[0-5]$/.test(place))).toBe(true);
    }
  });

  it('has only as much as there is room for', () => {
    expect(tomb().GetNewTreasureHuntAwardList(7).flatMap(places)).toHaveLength(7);
    expect(tomb().GetNewTreasureHuntAwardList(0)).toHaveLength(1);
  });

  it('stays as it is until the player goes deeper', () => {
    const before = structuredClone(currentLayer());
    game = game.restart();
    expect(currentLayer()).toEqual(before);
    goDeeper();
    expect([tomb().Data.tier, currentLayer().bricks.some(({ isOpen }) => isOpen)]).toEqual([2, false]);
  });
});

describe('digging', () => {
  const find = (type: GameItemType) => currentLayer().rewards.filter(({ itemData }) => itemData?.type === type);
  const digUp = (reward: TreasureHuntReward) => {
    for (const place of reward.axleList) while (!brickAt(place)!.isOpen) dig(brickAt(place)!, nothing);
  };

  it('takes a spade a stroke; diamonds sit harder', () => {
    const [diamonds] = find(GameItemType.Diamond);
    const brick = brickAt(diamonds.axleList[0])!;
    expect([dig(brick, nothing), brick.isOpen, dig(brick, nothing), brick.isOpen]).toEqual([true, false, true, true]);
    expect([dig(brick, nothing), spadesHeld(), game.toasts]).toEqual([false, 58, ['TreasureHuntItem_t_1']]);
  });

  it('without a spade leads to more of them, while there are any', () => {
    const offers: string[] = [];
    const [brick] = currentLayer().bricks;
    spend(60);
    dig(brick, () => offers.push('offered'));
    tomb().AddGetShovelCount(3);
    dig(brick, () => offers.push('offered again'));
    expect([offers, game.toasts, brick.clickCount]).toEqual([['offered'], ['TreasureHuntItem_t_3'], 0]);
  });

  it('lays finds bare, which are then collected in one go', () => {
    const [first, second] = find(GameItemType.Gold);
    const [diamonds] = find(GameItemType.Diamond);
    expect(collectFinds()).toBe(false);
    for (const reward of [first, second, diamonds]) digUp(reward);
    expect([collectFinds(), collectFinds()]).toEqual([true, false]);
    expect(PlayerDataManager.getInstance().Data).toMatchObject({ gold: 100, diamond: 10 });
  });

  it('into a bomb opens its column and its row for nothing', () => {
    const bomb = currentLayer().rewards.find(({ isBomb }) => isBomb)!;
    const [{ xAxle, yAxle }] = bomb.axleList;
    const isHit = (axle: Axle) => axle.xAxle === xAxle || axle.yAxle === yAxle;
    expect(explode(bomb)).toHaveLength(10);
    for (const { axle, isOpen } of currentLayer().bricks) expect(isOpen).toBe(isHit(axle));
    expect([spadesHeld(), rewardAt(bomb.axleList[0])!.isGet]).toEqual([60, true]);
  });

  it('all around a statue sets it free', () => {
    tomb().Data.tier = 2;
    const [statue] = currentLayer().rewards;
    const [first, ...rest] = statue.axleList;
    for (const place of rest) dig(brickAt(place)!, nothing);
    expect(isBare(statue)).toBe(false);
    dig(brickAt(first)!, nothing);
    expect(isBare(statue)).toBe(true);
  });
});

describe('a statue', () => {
  it.each([
    [1, 1, 5],
    [2, 2, 5],
    [4, 3, 6],
  ])('on layer %i has a grade from %i to %i, and rises to it step by step', (tier, lowest, best) => {
    tomb().Data.tier = tier;
    for (let time = 0; time < 30; time++) {
      const statue = new Statue(5);
      expect(statue.grade).toBeGreaterThanOrEqual(lowest);
      expect(statue.grade).toBeLessThanOrEqual(best);
      expect([statue.gradeAfter(0), statue.gradeAfter(5)]).toEqual([tier === 4 ? 2 : 1, statue.grade]);
    }
  });

  it('gives its gift once, also when the game is closed before the player has looked at it', () => {
    const looked: string[] = [];
    new Statue(5).take(() => looked.push('gift'));
    const { gold } = PlayerDataManager.getInstance().Data;
    expect([gold > 0, looked]).toEqual([true, []]);
    game = game.restart();
    new Statue(5).take(nothing);
    expect(PlayerDataManager.getInstance().Data.gold).toBe(gold);
  });

  it('does not wait for a popup that could not open', () => {
    const looked: string[] = [];
    GameItemManager.instance.AddGameItem(spades(1), true);
    new Statue(5).take(() => looked.push('gift'));
    expect(looked).toEqual(['gift']);
  });
});
