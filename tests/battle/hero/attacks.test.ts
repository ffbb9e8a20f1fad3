import { describe, expect, it } from 'vitest';
import { openDuel } from './openDuel';

/** Nothing that happens by chance does. */
const never = () => 0.999;

describe('with the melee weapon', () => {
  it.each([
    ['a sword: every third swing is heavy', 1, [100, 100, 120, 100], [10, 10, 15, 10], [0, 0, 30, 0]],
    ['an axe: every second one', 8, [100, 120, 100, 120], [10, 15, 10, 15], [0, 15, 0, 15]],
  ])('%s', async (_, melee, damage, toughness, repel) => {
    const { game, demon } = await openDuel({ melee, chance: never });
    const { hits } = demon(100);
    await game.run(5);
    const first = hits.slice(0, 4);
    expect(first.map(hit => hit.damage * hit.finalDamageRatio)).toEqual(damage);
    expect(first.map(hit => hit.toughness)).toEqual(toughness);
    expect(first.map(hit => hit.hitRepel)).toEqual(repel);
  });
});
