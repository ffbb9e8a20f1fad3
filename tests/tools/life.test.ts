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
  // Bad luck at the smith may cost a little from one day to the next, but never what the days before have brought.
  expect(days[3]['fight number']).toBeGreaterThan(2 * days[0]['fight number']);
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
