import { describe, expect, it, vi } from 'vitest';
import { BuffType } from '../../src/battle/effects/BuffType';
import { HeroSkillType } from '../../src/skills/spells/HeroSkillType';
import { bySpell, caster } from './caster';

const { MountainMover } = HeroSkillType;

describe('spells of the later levels', () => {
  it.each([
    ['three times a mountain of 40 %', 1, [40, 40, 40]],
    ['twice one of 60 %', 2, [60, 60]],
    ['one of 80 %', 4, [80]],
  ])('a demon on each side feels %s', async (_, quality, hits) => {
    const { game, cast, demon } = await caster(MountainMover, quality, { chance: 0.9 });
    const sides = [demon(300), demon(-300)];
    cast();
    await game.run(4);
    expect(sides.map(bySpell)).toEqual([hits, hits]);
  });

  it('mountains come down on several demons of one side, and beside a hero who is alone', async () => {
    const { game, hero, cast, demon } = await caster(MountainMover, 6, { chance: 0.9 });
    const shots = vi.spyOn(hero, 'firebullet');
    cast();
    await game.run(4);
    expect(shots.mock.calls.map(([place]) => place!.x - 1000)).toEqual([220, -220, 220]);
    const [first, second] = [demon(620), demon(300)];
    cast();
    await game.run(4);
    expect([bySpell(first), bySpell(second)]).toEqual([[80, 80], [80]]);
  });

  it('stuns, or sends into a coma, and mountains that bring mountains come to an end', async () => {
    const { game, cast, demon } = await caster(MountainMover, 7, { chance: 0.1 });
    const target = demon(300);
    cast();
    await game.run(25);
    expect(new Set(target.states)).toEqual(new Set([`${BuffType.RoleComa}`]));
    expect(bySpell(target).length).toBe(3 + 3 * 10);
  });
});
