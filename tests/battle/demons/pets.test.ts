import { describe, expect, it } from 'vitest';
import type { DamageValue } from '../../../src/battle/DamageValue';
import type { EnemyRole } from '../../../src/battle/enemies/EnemyRole';
import type { HeroRole } from '../../../src/battle/hero/HeroRole';
import { PetRole, PetState } from '../../../src/battle/PetRole';
import type { Node } from '../../../src/engine/Node';
import { BattleInfo } from '../../../src/frame/types/BattleInfo';
import { Const } from '../../../src/frame/types/Const';
import { vell } from '../../../src/frame/vell';
import { GameItemManager } from '../../../src/hub/GameItemManager';
import { PetDataManager } from '../../../src/pets/PetDataManager';
import { pet_tj_info } from '../../../src/tables/pet_tj_info';
import { openHunt } from './openHunt';

const stats = Object.assign(new BattleInfo(), { attack: 100, range: 200 });

/** A hero at x 1000 and his pet. */
async function walkPet(kind: number, isOwned = true) {
  const hunt = await openHunt();
  const { hero, level, game } = hunt;
  const owner = Object.assign(hero, { battleProperty: stats, mover: { speed: 200 } }) as unknown as HeroRole;
  if (isOwned) PetDataManager.getInstance().AddPet(GameItemManager.instance.GetPetById(kind)!);
  const row = pet_tj_info.get(kind)!;
  const coming = new Promise<Node>((ready, failed) => {
    vell.res.make(Const.Prefab_PetRole + row.Pet_DH, ready, failed);
  });
  game.step();
  const pet = (await coming).getComponent(PetRole)!;
  level.setPetRole(pet);
  pet.init(owner, row);
  const place = () => Math.round(pet.node.worldPosition.x);
  return { ...hunt, pet, place };
}

/** A demon that stands and remembers what it gets. */
async function target({ demon }: Awaited<ReturnType<typeof walkPet>>, distance: number) {
  const blows: DamageValue[] = [];
  const victim: EnemyRole = await demon('d1', distance);
  victim.hit = blow => blows.push(blow);
  victim.setOpenChase(false);
  return { victim, blows };
}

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
    const walk = await walkPet(1, false);
    const { blows } = await target(walk, 200);
    await walk.game.run(3);
    expect(blows[0]?.damage).toBe(0);
  });
});
