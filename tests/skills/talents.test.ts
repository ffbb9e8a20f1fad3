import { describe, expect, it } from 'vitest';
import { DamageValue } from '#battle/DamageValue';
import { AttackType } from '#battle/enemies/enemyKinds';
import { HeroState } from '#frame/types/battleKinds';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import { asEnemy, openDuel } from '#tests/battle/hero/openDuel';
import type { Target } from '#tests/battle/hero/Target';

const [SWORD, SPEAR, AXE, TALISMAN, BELL, ORB] = [1, 4, 7, 10, 13, 16];

/** A hero who has learned some talents; chance answers 0.5 unless it is told otherwise. */
async function learned(talents: number[], wishes: Parameters<typeof openDuel>[0] = {}) {
  const duel = await openDuel({
    chance: () => 0.5,
    ...wishes,
    prepare: () => {
      for (const id of talents) RoleGeniusDataManager.getInstance().AddLitGenius(id);
    },
  });
  const hitFrom = (source: Target | null, damage = 100) =>
    duel.hero.hit(Object.assign(new DamageValue(damage), { source: source && asEnemy(source) }));
  return { ...duel, hitFrom };
}
const damage = ({ hits }: Target) => hits.map(hit => Math.round(hit.damage * hit.finalDamageRatio));

/** When the first hit of each charge attack came, in seconds. */
async function chargesOf(game: { run(seconds: number): Promise<unknown> }, { hits }: Target, seconds: number) {
  const times: number[] = [];
  for (let now = 0; now < seconds; now += 0.1) {
    const before = hits.length;
    await game.run(0.1);
    const isCharged = hits.slice(before).some(hit => hit.toughness === 20);
    if (isCharged && now - (times.at(-1) ?? -9) > 3) times.push(now);
  }
  return times;
}

describe('charged attacks', () => {
  it('come every twelve seconds, and bring a burning paper and a claw', async () => {
    const { game, demon } = await learned([1, 2, 3], { melee: SWORD });
    const target = demon(100);
    const [first, second, ...more] = await chargesOf(game, target, 30);
    expect([first > 12, first < 14, second - first > 11.9, second - first < 14, more]).toEqual([
      true,
      true,
      true,
      true,
      [],
    ]);
    const claws = target.hits.filter(hit => hit.toughness === 30);
    const papers = target.hits.filter(hit => hit.toughness === 0);
    expect([claws.length, papers.map(hit => hit.damage * hit.finalDamageRatio)]).toEqual([2, [100, 100]]);
  });

  it('come sooner after a Taiji Step', async () => {
    const { game, hero, demon, hitFrom } = await learned([1, 4, 9], { artifact: ORB });
    const target = demon(100);
    await game.run(4);
    hero.addEnergy(50, false);
    hitFrom(target);
    const [first] = await chargesOf(game, target, 10);
    expect([first > 4, first < 7]).toEqual([true, true]);
  });

  it('are stronger after a Golden Bell Array', async () => {
    const { game, hero, demon, hitFrom } = await learned([1, 5, 11], { melee: SPEAR, artifact: TALISMAN });
    const target = demon(100);
    hero.addEnergy(50, false);
    hitFrom(target);
    await chargesOf(game, target, 14);
    expect(hero.chargeAttackMultiplier).toBe(2.4);
  });
});

describe('spirit', () => {
  it.each([
    ['of a sword with the Taiji Step', [4], SWORD, 5, 50],
    ['costs and holds less', [4, 6], SWORD, 5, 40],
    ['keeps its store where there is no step to pay for', [6], AXE, 0, 50],
    ['flows faster', [4, 7], SWORD, 8, 50],
    ['of an axe with the array that hurts', [5, 8], AXE, 2, 60],
    ['has more room, whatever the array says', [5, 8, 10], AXE, 2, 120],
  ])('%s', async (_, talents, melee, gain, store) => {
    const { game, hero, demon } = await learned(talents, { melee, artifact: BELL });
    const seen: number[] = [];
    hero.setEnergyChangeCallback(spirit => seen.push(spirit));
    demon(100);
    await game.run(0.1);
    hero.addEnergy(1000, false);
    expect([...seen]).toEqual(gain > 0 ? [gain, store] : [store]);
  });

  it('pays for a step out of the way of a blow from nearby, not of a shot, and not while he charges', async () => {
    const { hero, demon, hitFrom } = await learned([4]);
    const [near, far] = [demon(900), demon(900, 1e6, { attackType: AttackType.Remote })];
    hero.addEnergy(49, false);
    expect(hitFrom(near)).toBe(100);
    hero.addEnergy(1, false);
    expect(hitFrom(far)).toBe(100);
    hero.isBodyguard = true;
    expect(hitFrom(near)).toBe(100);
    hero.isBodyguard = false;
    expect(hitFrom(near)).toBe(0);
    expect(hero.useEnergy(1)).toBe(false);
  });

  it.each([
    ['pushes everybody back', [5], 80, 0],
    ['hurts them, too', [5, 8], 100, 50],
  ])('wakes the array, which %s', async (_, talents, push, hurt) => {
    const { game, hero, demon, hitFrom } = await learned(talents, { melee: AXE, stats: { attackSpeed: 1e6 } });
    const [left, right, away] = [demon(-200), demon(220), demon(500)];
    hero.addEnergy(60, false);
    expect(hitFrom(right)).toBe(100);
    await game.run(0.2);
    expect([left, right, away].map(({ pushes }) => pushes)).toEqual([[push], [push], []]);
    expect([damage(left), damage(away)]).toEqual([[hurt], []]);
    expect(left.node.x).toBe(800 - push);
  });

  it('spent makes him stronger for five seconds, held it protects him', async () => {
    const { game, hero } = await learned([4, 10, 20, 25], { artifact: BELL });
    const now = () => [hero.battleProperty.damageModified, hero.battleProperty.healingReduction];
    hero.addEnergy(120, false);
    expect(now()).toEqual([0, 0.2]);
    hero.useEnergy(75);
    expect(now()).toEqual([0.375, 0.08]);
    await game.run(4);
    hero.useEnergy(45);
    expect(now()).toEqual([0.5, 0]);
    await game.run(4.9);
    expect(now()).toEqual([0.5, 0]);
    await game.run(0.2);
    expect(now()).toEqual([0, 0]);
  });
});

describe('defence', () => {
  it('three heavy hits a battle do nothing', async () => {
    const { hitFrom } = await learned([24], { chance: () => 0.4 });
    expect([149, 150, 200, 149, 150, 150].map(hit => hitFrom(null, hit))).toEqual([149, 0, 0, 149, 0, 150]);
  });

  it('the icon of that talent counts them, and goes with the last one', async () => {
    const { hero, hitFrom } = await learned([24], { chance: () => 0.4 });
    const shown: string[] = [];
    const icon = { updateCD() {}, udpateText: (text: string) => shown.push(text), hide: () => shown.push('hidden') };
    hero.geniusSkillList.values().next().value!.setBuffItem(icon);
    for (let i = 0; i < 4; i++) hitFrom(null, 200);
    expect(shown).toEqual(['3', '2', '1', 'hidden']);
  });

  it('each hit makes him nimbler, until he escapes one', async () => {
    let luck = 0.99;
    const { hero, demon, hitFrom } = await learned([26], { stats: { hp: 1e6 }, chance: () => luck });
    const now = () => [hero.battleProperty.eva, hero.battleProperty.block].map(share => Math.round(share * 100));
    const source = demon(900);
    for (let i = 0; i < 25; i++) hitFrom(source);
    expect(now()).toEqual([20, 40]);
    luck = 0.19;
    expect([hitFrom(source), now()]).toEqual([0, [0, 0]]);
  });

  it('ten hits call the guardian, and for six seconds his shadow strikes back', async () => {
    const { game, hero, demon, hitFrom } = await learned([27], {
      melee: AXE,
      stats: { hp: 1e6 },
    });
    hero.setDizziness(true);
    const [near, far] = [demon(320), demon(900)];
    for (let i = 0; i < 9; i++) hitFrom(near);
    await game.run(1);
    expect([near.hits.length, hero.animShadow!.node.parent!.active]).toEqual([0, false]);
    hitFrom(near);
    hitFrom(near);
    await game.run(1.5);
    expect([damage(near), hero.animShadow!.node.parent!.active]).toEqual([[50], false]);
    hitFrom(far);
    await game.run(1.5);
    expect(far.hits).toEqual([]);
    await game.run(3.1);
    hitFrom(near);
    await game.run(1.5);
    expect(damage(near)).toEqual([50]);
  });
});

describe('the Deadly Raid', () => {
  it('with every twentieth attack he cuts through to behind his target, strikes and steps away', async () => {
    const { game, hero, demon } = await learned([29]);
    const target = demon(100);
    let attacks = 0;
    hero.setAttackBeforeCallback(() => attacks++);
    while (!target.hits.some(hit => hit.toughness === 30)) await game.run(0.1);
    const swings = target.hits.length;
    const way = () => hero.node.x - target.node.x;
    await game.run(0.6);
    const behind = way();
    await game.run(1);
    expect([attacks, behind, way() > 400]).toEqual([20, 140, true]);
    expect(target.hits.slice(swings - 1).map(hit => [hit.damage * hit.finalDamageRatio, hit.toughness])).toEqual([
      [150, 30],
      [150, 10],
    ]);
  });

  it('he strikes with his sword, also after twenty shots', async () => {
    const { game, hero, demon } = await learned([29], { artifact: TALISMAN, stats: { rangedToughnessReduction: 3 } });
    const target = demon(350);
    while (!target.hits.some(hit => hit.toughness === 30)) await game.run(0.1);
    await game.run(0.6);
    expect([target.hits.at(-1)!.toughness, hero.isFar]).toEqual([10, false]);
  });

  it('finds nobody there any more, and goes on', async () => {
    const { game, demon } = await learned([29]);
    const target = demon(100);
    while (target.hits.length < 19) await game.run(0.1);
    target.initHP(1);
    const next = demon(300);
    await game.run(4);
    expect([target.isDie, next.hits.length > 0]).toEqual([true, true]);
  });

  it('ends with him: a fallen hero does not strike', async () => {
    const { game, hero, demon } = await learned([29]);
    const target = demon(100);
    while (hero.state !== HeroState.Dash) await game.run(0.1);
    await game.run(0.5);
    hero.hitDamage(1e9);
    const before = target.hits.length;
    await game.run(2);
    expect([hero.isDie, target.hits.length]).toEqual([true, before]);
  });
});
