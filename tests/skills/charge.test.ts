import { describe, expect, it, vi } from 'vitest';
import { BuffType } from '#battle/states/BuffType';
import { openDuel } from '#tests/battle/hero/openDuel';
import type { Target } from '#tests/battle/hero/Target';

const [SWORD, SPEAR, AXE, TALISMAN, BELL, ORB] = [1, 4, 7, 10, 13, 16];

/** A crowd, and a hero whose next attack is a charge of 1.6 times the damage. */
async function charge(weapons: { melee?: number; artifact?: number }, places: number[]) {
  const duel = await openDuel({ ...weapons, stats: { attackSpeed: 9000, randedAttackSpeed: 9000 }, chance: () => 0.5 });
  const crowd = places.map(place => duel.demon(place));
  const ended = vi.fn();
  duel.hero.setChargeAttackCallback(ended);
  duel.hero.setNextAttackCharge(1.6, 20);
  await duel.game.run(4);
  return { ...duel, crowd, ended };
}
const damage = ({ hits }: Target) => hits.map(hit => Math.round(hit.damage * hit.finalDamageRatio));

describe('charge attacks', () => {
  it.each([
    [
      'sword: a cut around him, and another one where he ends',
      { melee: SWORD },
      [100, -120, 600],
      [[96, 96], [96], []],
      [50, 50],
    ],
    [
      'spear: four whirls, each hits the near ones twice, then the thrust',
      { melee: SPEAR },
      [150, 420],
      [[...Array(8).fill(29), 109], []],
      [],
    ],
    ['axe: three spins and a blow that stuns', { melee: AXE }, [100], [[50, 50, 50, 160]], [30, 30, 30, 30]],
    ['talisman: one fire, less for those around', { artifact: TALISMAN }, [290, 360], [[160], [128]], [80]],
    [
      'bell: three waves share the damage, the second one they meet takes less',
      { artifact: BELL },
      [290, 380],
      [
        [53, 53, 53],
        [29, 29, 29],
      ],
      [30, 30, 30],
    ],
    ['orb: one great blast', { artifact: ORB }, [290, 380], [[119], [71]], [50]],
  ] as const)('%s', async (_, weapons, places, hurt, pushes) => {
    const { crowd, ended, hero } = await charge(weapons, [...places]);
    expect(crowd.map(damage)).toEqual(hurt);
    expect(crowd[0].pushes).toEqual(pushes);
    expect(new Set(crowd.flatMap(({ hits }) => hits.map(hit => hit.toughness)))).toEqual(new Set([20]));
    expect([ended.mock.calls.length, hero.isBodyguard, hero.isNextAttackCharge]).toEqual([1, false, false]);
  });

  it('the last blow of the axe stuns, the orb shakes', async () => {
    const [axe, orb] = [await charge({ melee: AXE }, [100]), await charge({ artifact: ORB }, [290])];
    expect([axe, orb].map(({ crowd }) => crowd[0].states)).toEqual([
      [`${BuffType.Dizziness}`],
      [`${BuffType.Shockwave}`],
    ]);
  });

  it('nothing pushes or stuns him meanwhile, and his usual blows keep their count', async () => {
    const { game, hero, demon } = await openDuel();
    const target = demon(100);
    hero.setNextAttackCharge(1.6, 20);
    await game.run(0.3);
    hero.setDizziness(true);
    hero.knockBack(300);
    await game.run(5);
    // two of the charge, then normal, normal, heavy
    expect(damage(target).slice(0, 5)).toEqual([96, 96, 100, 100, 120]);
  });

  it('all waves of a bell are as strong as he was when he began', async () => {
    const { game, hero, demon } = await openDuel({ artifact: BELL, stats: { randedAttackSpeed: 9000 } });
    const target = demon(290);
    hero.setNextAttackCharge(1.6, 20);
    while (target.hits.length === 0) await game.run(0.02);
    hero.battleProperty.attack *= 2;
    await game.run(3);
    expect(damage(target)).toEqual([53, 53, 53]);
  });

  it('a talisman that has lost its target flies straight on', async () => {
    const { game, hero, level, demon } = await openDuel({ artifact: TALISMAN });
    demon(290, 1);
    hero.setNextAttackCharge(1.6, 20);
    await game.run(0.1);
    hero.targetEnemy = null;
    await game.run(1.2);
    expect([game.complaints, level.bulletParent.children.length > 0]).toEqual([[], true]);
  });
});
