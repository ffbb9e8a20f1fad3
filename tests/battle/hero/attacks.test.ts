import { describe, expect, it, vi } from 'vitest';
import { ElementType } from '#frame/types/BattleInfo';
import { HeroState } from '#frame/types/battleKinds';
import { openDuel } from './openDuel';

const [SWORD, AXE] = [1, 8];
const [TALISMAN, BELL, ORB] = [10, 13, 16];
/** Nothing that happens by chance does. */
const never = () => 0.999;

describe('what the hero does', () => {
  const { Idle, Move, Attack } = HeroState;

  it.each([
    ['swings when a demon stands in reach', 190, undefined, Attack, false],
    ['walks up to one that is farther away', 191, undefined, Move, false],
    ['walks when it is too near for his artifact and too far for his sword', 240, ORB, Move, true],
    ['uses his artifact between its two distances', 260, ORB, Attack, true],
    ['walks until he is near enough for it', 391, ORB, Move, true],
    ['sees nobody behind the horizon', 1001, ORB, Idle, true],
  ])('%s', async (_, distance, artifact, state, isFar) => {
    // distances are measured to the demon's side, 40 from its middle
    const { game, hero, demon } = await openDuel({ artifact });
    demon(distance);
    game.step();
    expect([hero.state, hero.isFar]).toEqual([state, isFar]);
  });

  it('stands before his target until he may strike again, and turns to whoever is nearest', async () => {
    const { game, hero, demon } = await openDuel({ stats: { attackSpeed: 2000 } });
    const target = demon(150);
    await game.run(1);
    expect([hero.state, target.hits.length]).toEqual([Idle, 1]);
    demon(-100);
    await game.run(1.1);
    expect([hero.orientation_left, hero.state]).toEqual([true, Attack]);
  });

  it('neither looks nor walks while he is stunned, but his arm rests meanwhile', async () => {
    const { game, hero, demon } = await openDuel();
    const target = demon(100);
    await game.run(0.1);
    hero.setDizziness(true);
    await game.run(1);
    expect([hero.state, target.hits.length]).toEqual([Idle, 0]);
    hero.setDizziness(false);
    await game.run(0.3);
    expect(target.hits.length).toBe(1);
  });

  it('goes on his way when nobody is there, and says so when he has arrived', async () => {
    const { game, hero, demon } = await openDuel();
    const arrived = vi.fn();
    hero.setTargetPos({ x: 1400, y: 0 }, arrived);
    const inTheWay = demon(300, 1);
    await game.run(2);
    expect([inTheWay.isDie, arrived.mock.calls.length]).toEqual([true, 0]);
    await game.run(1.5);
    expect([Math.round(hero.node.x), hero.state, arrived.mock.calls.length]).toEqual([1400, Idle, 1]);
  });
});

describe('with the melee weapon', () => {
  it.each([
    ['a sword: every third swing is heavy', SWORD, [100, 100, 120, 100], [10, 10, 15, 10], [0, 0, 30, 0]],
    ['an axe: every second one', AXE, [100, 120, 100, 120], [10, 15, 10, 15], [0, 15, 0, 15]],
  ])('%s', async (_, melee, damage, toughness, repel) => {
    const { game, demon } = await openDuel({ melee, chance: never });
    const { hits } = demon(100);
    await game.run(5);
    const first = hits.slice(0, 4);
    expect(first.map(hit => hit.damage * hit.finalDamageRatio)).toEqual(damage);
    expect(first.map(hit => hit.toughness)).toEqual(toughness);
    expect(first.map(hit => hit.hitRepel)).toEqual(repel);
  });

  it('a swing that became heavy by chance acts on its own and leaves the count alone', async () => {
    const { game, hero, demon } = await openDuel({ chance: () => 0.4 });
    const heavy = vi.fn();
    const { hits } = demon(100);
    hero.setCriticalHitEffect(0.5, 2, heavy);
    await game.run(0.9);
    hero.setCriticalHitEffect(0, 1);
    await game.run(3);
    expect(hits.map(hit => hit.damage * hit.finalDamageRatio)).toEqual([240, 100, 100, 120]);
    expect(heavy).toHaveBeenCalledTimes(1);
  });

  it('hurts only the one he meant, and nobody who has left', async () => {
    const { game, demon } = await openDuel();
    const target = demon(100);
    const neighbour = demon(120);
    await game.run(0.1);
    target.node.x -= 200;
    await game.run(0.3);
    expect([target.hits, neighbour.hits]).toEqual([[], []]);
  });

  it('abilities change the very hit before which they act, and nothing after it', async () => {
    const { game, hero, demon } = await openDuel();
    const told: string[] = [];
    const once = () => {
      told.push('once');
      hero.removeMeleeDamageCallback(once);
    };
    hero.setMeleeDamageFrontCallback(() => {
      hero.harmCount = 2;
    });
    hero.setMeleeDamageCallback(once);
    hero.setMeleeDamageCallback(() => told.push('always'));
    const { hits } = demon(100);
    await game.run(1.5);
    expect(hits.map(hit => hit.finalDamageRatio)).toEqual([0.5, 0.5]);
    expect(told).toEqual(['once', 'always', 'always']);
  });

  it('steals life, at least a point', async () => {
    const { game, hero, demon } = await openDuel({ stats: { lifeStealAddition: 0.1 } });
    hero.Hp = 500;
    demon(100, 1e6, { hit: () => 57 });
    await game.run(0.5);
    expect(hero.Hp).toBe(506);
  });
});

describe('with the artifact', () => {
  it.each([
    ['two papers share the damage', TALISMAN, [50, 50], [6, 6]],
    ['a bell sends one wave', BELL, [100], [10]],
    ['an orb bursts at its target', ORB, [90], [10]],
  ])('%s', async (_, artifact, damage, toughness) => {
    const { game, demon } = await openDuel({ artifact, stats: { randedAttackSpeed: 5000 }, chance: never });
    const { hits } = demon(300);
    await game.run(2);
    expect(hits.map(hit => hit.damage * hit.finalDamageRatio)).toEqual(damage);
    expect(hits.map(hit => hit.toughness)).toEqual(toughness);
  });

  it('an orb stays in his hand until he throws it; whoever disturbs him makes him drop it', async () => {
    const { game, hero, level, demon } = await openDuel({ artifact: ORB });
    const { hits } = demon(300);
    await game.run(0.2);
    const [orb] = level.bulletParent.children;
    const { x } = orb.worldPosition;
    expect(Math.abs(x - hero.node.worldPosition.x)).toBeLessThan(80);
    hero.dodge();
    expect(orb.parent).toBe(null);
    await game.run(0.6);
    expect(hits).toEqual([]);
  });

  it('only the next shot flies through more than one', async () => {
    const { game, hero, demon } = await openDuel({ artifact: BELL, chance: never });
    hero.setBulletPierceEffect(1, 0.4, 0.5);
    const [first, second] = [demon(280), demon(380)];
    await game.run(2.2);
    const ratios = (hits: typeof first.hits) => hits.map(hit => hit.finalDamageRatio);
    expect([ratios(first.hits), ratios(second.hits)]).toEqual([[1, 1], [0.6]]);
  });
});

describe('numbers', () => {
  it.each([
    ['as it is', [1.5, false], 1.5],
    ['a base below nothing counts as one', [-2, false], 1],
    ['critical', [1, true], 2],
    ['a critical spell adds half at most, and what raises spells', [1, true, ElementType.None, true], 1.5 * 1.2],
    ['of his element', [1, false, ElementType.Fire], 1.3],
  ] as const)('damage: %s', async (_, [base, isCrit, element, isSpell], factor) => {
    const { hero } = await openDuel({ stats: { critDamage: 2, propIncrease: 0.2, fireIncrease: 0.3 } });
    expect(hero.getTotalDamageAddition(base, isCrit, element, isSpell)).toBeCloseTo(factor);
  });

  it.each([
    ['twice as fast, but for the heavy swings', 1, 4],
    ['slower than slow is ten times slower, not for ever', -3, 1],
  ])('pace: %s', async (_, quickness, hits) => {
    const { game, demon } = await openDuel({ melee: AXE, stats: { quickness, attackSpeed: 1200 }, chance: never });
    const target = demon(100);
    await game.run(3);
    expect(target.hits.length).toBe(hits);
  });

  it('spirit is gathered up to a limit, spent in full or not at all, and comes back by chance', async () => {
    const { hero } = await openDuel({ chance: () => 0.1 });
    const seen: number[] = [];
    hero.setEnergyChangeCallback(spirit => seen.push(spirit));
    hero.setEnergyChargeEfficiency(0.25);
    hero.addEnergy(10);
    hero.addEnergy(60);
    hero.setEnergyReturn(5, 0.2);
    expect([hero.useEnergy(51), hero.useEnergy(20)]).toEqual([false, true]);
    expect(seen).toEqual([13, 50, 35, 35]);
  });
});
