import { expect, it } from 'vitest';
import { Archive } from '#platform/cloudSave/Archive';
import { growth } from '#tools/life/growth';
import { Life } from '#tools/life/Life';

/** Everything that the player has, without the marks of when a new day was last looked for. */
function belongings(): unknown {
  const isMark = (field: string) => field === 'lastDay' || field === 'lastWeek';
  return JSON.parse(JSON.stringify(Archive.GetData(), (field, value) => (isMark(field) ? undefined : value)));
}

it('a player grows from day to day, and loses nothing when he closes the game', () => {
  const player = new Life(1);
  const strength: number[] = [];
  for (let day = 0; day < 4; day++) {
    player.live();
    strength.push(growth()['fight number']);
    const before = belongings();
    player.reopen();
    expect(belongings()).toEqual(before);
  }
  // Bad luck at the smith may cost a little from one day to the next, but never what the days before have brought.
  expect(strength[3]).toBeGreaterThan(2 * strength[0]);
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
