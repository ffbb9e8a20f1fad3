import { expect, it } from 'vitest';
import { growth } from '../../tools/life/growth';
import { Life } from '../../tools/life/Life';

it('a player grows from day to day, and loses nothing when he closes the game', () => {
  const player = new Life(1);
  const days: Record<string, number>[] = [];
  for (let day = 0; day < 4; day++) {
    player.live();
    days.push(growth());
    player.reopen();
    expect(growth()).toEqual(days.at(-1));
  }
  const strength = days.map(day => day['fight number']);
  expect(strength).toEqual(strength.toSorted((a, b) => a - b));
  expect(new Set(strength).size).toBe(4);
  expect(player.errors).toEqual([]);
});

it('the same seed gives the same life', () => {
  const twoDays = (seed: number) => {
    const player = new Life(seed);
    player.live();
    player.live();
    return growth();
  };
  expect(twoDays(7)).toEqual(twoDays(7));
  expect(twoDays(7)).not.toEqual(twoDays(8));
});
