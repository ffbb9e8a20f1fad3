import { describe, expect, it } from 'vitest';
import { PetState } from '#battle/pet/PetRole';
import { Bullet } from '#battle/shots/Bullet';
import { BuffType } from '#battle/states/BuffType';
import { type AdditionInfo, AdditionType } from '#frame/types/AdditionInfo';
import { pet_tj_skill_info } from '#tables/pet_tj_skill_info';
import { target, walkPet } from './petWalk';

describe('the pet', () => {
  it('walks behind the hero while there is nobody to bite', async () => {
    const { game, pet, place } = await walkPet(1);
    await game.run(1);
    expect([place(), pet.state]).toEqual([890, PetState.Idle]);
  });

  it('runs around the demon, and bites its back every two and a half seconds', async () => {
    const walk = await walkPet(1);
    const { victim, blows } = await target(walk, 200);
    expect(victim.orientation_left).toBe(true);
    await walk.game.run(6.5);
    expect(walk.place()).toBeGreaterThan(1200);
    expect(walk.pet.orientation_left).toBe(true);
    expect(blows.map(blow => [blow.damage, blow.finalDamageRatio, blow.isPetDamage])).toEqual(
      Array(3).fill([100, 0.5, true]),
    );
  });

  it('lets demons be that are too far from the hero', async () => {
    const walk = await walkPet(1);
    const { blows } = await target(walk, 600);
    await walk.game.run(4);
    expect([blows, walk.place()]).toEqual([[], 890]);
  });

  it('throws, if that is its kind', async () => {
    const walk = await walkPet(7);
    const { blows } = await target(walk, 200);
    await walk.game.run(2.5);
    expect(blows.map(blow => [blow.damage * blow.finalDamageRatio, blow.isPetDamage])).toEqual([
      [expect.closeTo(55), true],
    ]);
  });

  it('stops when the hero falls', async () => {
    const walk = await walkPet(1);
    const { blows } = await target(walk, 200);
    walk.game.step();
    expect(walk.pet.state).toBe(PetState.Move);
    walk.hero.hitDamage(2e9);
    const last = walk.place();
    await walk.game.run(3);
    expect([walk.place(), walk.pet.state, blows]).toEqual([last, PetState.Idle, []]);
  });

  it('has no strength of its own: one that nobody owns does no harm', async () => {
    const walk = await walkPet(1, 0);
    const { blows } = await target(walk, 200);
    await walk.game.run(3);
    expect(blows[0]?.damage).toBe(0);
  });
});

/** What a pet that has just learned its skill does with it the first time; its first plain bite is left out. */
async function watchSkill(kind: number, petLevel = 99) {
  const walk = await walkPet(kind, petLevel);
  const { victim, blows } = await target(walk, 200);
  const seen: string[] = [];
  const note = (what: string) => (value: number) => seen.push(`${what} ${value}`);
  Object.assign(victim, { addBuff: note('state'), hitDamage: (lost: number) => note('torn')(lost / victim.maxHp) });
  Object.assign(walk.hero, {
    ...{ AddHP: note('healed'), addShieldByPercent: note('shield'), cancelAddition: () => {} },
    addition: ({ type, ratio }: AdditionInfo) => note(AdditionType[type])(ratio),
  });
  walk.hero.Hp = walk.hero.maxHp - 1000;
  victim.battleProperty.attack = 0;
  walk.pet.battleProperty.attackSpeed = 1e6;
  await walk.game.run(pet_tj_skill_info.row(32 + kind).Param1 + 1.2);
  return [blows.slice(1).map(blow => Math.round(blow.damage * blow.finalDamageRatio)), seen];
}

describe('what pets learn when they are old', () => {
  it.each<[string, number, number[], string[]]>([
    ['three quills share the damage', 1, [23, 23, 23], []],
    ['a pill heals a tenth of what is missing', 3, [], ['healed 100']],
    ['a hot chestnut may burn', 4, [135], [`state ${BuffType.Burning}`]],
    ['a great scale falls on the hero', 5, [], ['shield 0.1']],
    ['the fine is a quarter of all hit points', 11, [150], ['torn 0.25']],
    ['a clod hits, and he stands firmer', 15, [240], ['Defense 0.15']],
    ['the rain that it spits heals him', 18, [50], ['healed 150']],
    ['behind the stele he is shielded', 20, [180], ['shield 0.12']],
    ['the seal may stun', 25, [260], [`state ${BuffType.RoleDizziness}`]],
  ])('%s', async (_, kind, damage, rest) => {
    expect(await watchSkill(kind)).toEqual([damage, rest]);
  });

  it.each([
    [16, false],
    [17, false],
    [21, true],
  ])('whether the harm of pet %d is shown as that of a plain bite: %s', async (kind, isPetDamage) => {
    const walk = await walkPet(kind, 99);
    const { blows } = await target(walk, 200);
    walk.pet.battleProperty.attackSpeed = 1e6;
    await walk.game.run(pet_tj_skill_info.row(32 + kind).Param1 + 1.2);
    expect(blows.map(blow => blow.isPetDamage)).toEqual([true, ...blows.slice(1).map(() => isPetDamage)]);
  });

  it.each([
    [4, 0.3],
    [12, 0.1],
  ])('the shot of pet %d grows for %d seconds before it flies', async (kind, seconds) => {
    const walk = await walkPet(kind, 99);
    await target(walk, 200);
    walk.pet.battleProperty.attackSpeed = 1e6;
    const shots = walk.level.bulletParent;
    while (!shots.getComponentInChildren(Bullet)) walk.game.step();
    const shot = shots.getComponentInChildren(Bullet)!;
    const state = () => [shot.isMoving, shot.collider.enabled, shot.node.scaleX === 1];
    await walk.game.run(seconds - 0.05);
    expect(state()).toEqual([false, false, false]);
    await walk.game.run(0.05);
    expect(state()).toEqual([true, true, true]);
  });

  it('but not before', async () => {
    expect(await watchSkill(1, 98)).toEqual([[], []]);
  });
});
