import { beforeEach, describe, expect, it } from 'vitest';
import { SignDataManager } from '#features/signIn/SignDataManager';
import { checkIn, takeExtra } from '#features/signIn/signIn';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { PropId } from '#frame/types/PropId';
import { PropDataManager } from '#items/PropDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const sign = () => SignDataManager.getInstance();
const wealth = () => [
  PlayerDataManager.getInstance().Data.diamond,
  PropDataManager.getInstance().GetPropCount(PropId.WeaponToken),
];

let game: ReturnType<typeof startHeadless>;
const reopen = (date: string) => {
  game.sleepUntil(date);
  game = game.restart();
  SDKManager.initSDK();
  sign().IsNextTime();
};
beforeEach(() => {
  game = startHeadless({ tables });
  reopen('2024-05-01');
});

describe('checking in', () => {
  it('gives the next reward once a day; missed days cost nothing', () => {
    expect([checkIn(2), checkIn(1), checkIn(1), checkIn(2)]).toEqual([false, true, false, false]);
    expect(wealth()).toEqual([50, 2]);
    reopen('2024-05-06');
    expect([checkIn(1), checkIn(2)]).toEqual([false, true]);
    expect(game.toasts).toEqual(['SignParticularItem_n_5']);
  });

  it('begins anew after seven days, with the first start on another one', () => {
    for (let day = 1; day <= 7; day++) {
      reopen(`2024-05-0${day}`);
      expect(checkIn(day)).toBe(true);
    }
    // The game stays open over midnight: a reward seems to wait, but none is left.
    game.sleepUntil('2024-05-08');
    expect([sign().IsGet(), checkIn(7), checkIn(1)]).toEqual([true, false, false]);
    reopen('2024-05-08 09:00');
    expect(checkIn(1)).toBe(true);
  });
});

it('an extra reward comes for a video, once for each day that the player has checked in', () => {
  const take = (day: number) => {
    const isOffered = takeExtra(day, () => {});
    game.pass(0.1);
    return isOffered;
  };
  expect(take(1)).toBe(false);
  checkIn(1);
  game.host.videos = 'left';
  expect([take(1), wealth()]).toEqual([true, [50, 2]]);
  game.host.videos = 'watched';
  expect([take(1), take(1), wealth()]).toEqual([true, false, [150, 7]]);
  expect(game.toasts).toEqual(['SignParticularItem_n_7', 'SignParticularItem_n_6']);
});

it.each([
  { price: 'nothing', AD: 2, diamonds: 150 },
  { price: 'something unknown', AD: 0, diamonds: 50 },
])('an extra reward for $price makes $diamonds diamonds', ({ AD, diamonds }) => {
  const sign = { ...tables.sign, 8: { ...tables.sign[8], AD } };
  game = startHeadless({ tables: { ...tables, sign } });
  checkIn(1);
  takeExtra(1, () => {});
  expect(wealth()[0]).toBe(diamonds);
});
