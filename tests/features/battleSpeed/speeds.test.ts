import { beforeEach, describe, expect, it } from 'vitest';
import { OpenMultiplierSpeedDataManager } from '#features/battleSpeed/OpenMultiplierSpeedDataManager';
import { applyBattleSpeed, lendBattleSpeed, switchBattleSpeed, switchSpawnSpeed } from '#features/battleSpeed/speeds';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { SpeedType } from '#frame/types/battleKinds';
import { startHeadless } from '#tests/frame/headless';

const speeds = () => OpenMultiplierSpeedDataManager.getInstance();
const { Speed_OneDotFive: FASTER, Speed_Two: FASTEST } = SpeedType;

let game: ReturnType<typeof startHeadless>;
let offered: SpeedType[];
beforeEach(() => {
  game = startHeadless();
  SDKManager.initSDK();
  offered = [];
});

/** Presses the button so often; the speeds that result. */
const press = (times: number) =>
  Array.from({ length: times }, () => {
    switchBattleSpeed(speed => offered.push(speed));
    return game.scale.target;
  });
const lend = (speed: SpeedType) => {
  lendBattleSpeed(speed, () => {});
  game.pass(0.05);
};

describe('the speed of battles', () => {
  it('is lent for a video, and can be switched as far as is unlocked', () => {
    expect([press(1), offered]).toEqual([[1], [FASTER]]);
    lend(FASTER);
    expect([game.scale.target, press(3)]).toEqual([1.25, [1, 1.25, 1]]);
  });

  it('is unlocked by ten videos', () => {
    for (let video = 0; video < 10; video++) lend(FASTER);
    speeds().SetAdSpeedActive(false);
    expect([press(2), offered]).toEqual([
      [1.25, 1.25],
      [FASTEST, FASTEST],
    ]);
    lend(FASTEST);
    expect(press(3)).toEqual([1, 1.25, 1.5]);
  });

  it('is lent for 300 seconds of battle; a game closed in between goes on with what was used', () => {
    lend(FASTER);
    game.pass(80);
    expect(speeds().Data.speedTime).toBe(100);
    speeds().StopSpeedTimeAccumulation();
    game.pass(1000);
    game = game.restart();
    applyBattleSpeed();
    expect([speeds().Data.speedTime, game.scale.target]).toEqual([100, 1.25]);
    game.pass(161);
    expect([speeds().Data.isAdSpeedActive, speeds().Data.CurrentSpeedType, game.events]).toEqual([
      false,
      SpeedType.Speed_One,
      ['Event_SpeedChange'],
    ]);
  });
});

it('demons fall faster for 300 seconds, whatever the player does meanwhile', () => {
  const pace = () => {
    switchSpawnSpeed(() => {});
    game.pass(0.05);
    return speeds().Data.monsterSpawnSpeedType;
  };
  expect([pace(), pace(), pace(), pace(), game.videosWatched]).toEqual([1, 2, 0, 1, 1]);
  game.pass(300);
  expect([speeds().Data.isMonsterSpawnAdSpeedActive, speeds().Data.monsterSpawnSpeedType]).toEqual([false, 0]);
});
