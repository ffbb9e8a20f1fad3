import { describe, expect, it } from 'vitest';
import { DamageType } from '#battle/DamageType';
import { DamageValue } from '#battle/DamageValue';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { EnemyStateType } from '#battle/enemies/enemyKinds';
import { BuffType } from '#battle/states/BuffType';
import { MonsterSoundType } from '#frame/types/battleKinds';
import { openHunt } from './openHunt';

const place = (demon: EnemyRole) => Math.round(demon.node.worldPosition.x);
const kinds = () => EnemyManager.instance.getAllEnemies().map(({ info }) => info.ID);

/** One demon that has seen the hero; what has an even chance happens. */
async function hunter(id: string, distance: number) {
  const hunt = await openHunt({ chance: () => 0.3 });
  const demon = await hunt.demon(id, distance);
  demon.setOpenChase(true);
  return { ...hunt, demon };
}

describe('what demons can do besides striking', () => {
  it.each<[string, string, number, number[], BuffType[]]>([
    ['the scorpion poisons', 'd5', 3, [70], [BuffType.Poison]],
    ['the spider ties him up', 'd6', 2, [70], [BuffType.Cobweb]],
    ['the stump splits armour with a heavy chop', 'j2', 3, [122.5], [BuffType.RendArmor]],
    ['the doctor weakens', 'j4', 2, [70], [BuffType.Weaken]],
    ['the bailiff stuns, when he is near', 'j9', 13, [175], [BuffType.Dizziness]],
    [
      'the apprentice shares his blow among three bolts and takes energy',
      'j11',
      2.2,
      [17.5, 17.5, 17.5],
      [BuffType.SoulDevourer],
    ],
    ['the giant rolls a stone through him', 'j5', 2.5, [175], [BuffType.Dizziness]],
    ['the abbot pushes with a flat palm', 'b2', 4, [126], [BuffType.RendArmor]],
  ])('%s', async (_, id, seconds, damage, states) => {
    const { game, hero } = await hunter(id, 300);
    await game.run(seconds);
    expect(hero.damage.slice(0, damage.length).map(hit => hit.toFixed(3))).toEqual(damage.map(hit => hit.toFixed(3)));
    expect(hero.states).toEqual(states);
  });

  it('the hairball rolls through him, far and hard, and is itself again afterwards', async () => {
    const { game, hero, demon } = await hunter('d4', 300);
    const { speed } = demon.battleProperty;
    const start = place(demon);
    await game.run(2.4);
    expect([place(demon), hero.hits.length]).toEqual([start, 0]);
    await game.run(2.3);
    expect([place(demon) < 720, hero.damage, demon.battleProperty.speed]).toEqual([true, [175], speed]);
  });

  it('one that is knocked down before it rolls does not roll', async () => {
    const { game, hero, demon } = await hunter('d4', 300);
    await game.run(1);
    demon.reduceToughness(1000);
    await game.run(3);
    expect([demon.state, hero.hits.length, demon.battleProperty.damageModified]).toEqual([EnemyStateType.down, 0, 0]);
  });

  it('one that is knocked down before its great blow is not heard striking', async () => {
    const { game, demon } = await hunter('j5', 300);
    await game.run(0.5);
    expect(demon.state).toBe(EnemyStateType.skill);
    demon.reduceToughness(1000);
    await game.run(1.5);
    expect(game.speakers.heard).not.toContainEqual(expect.stringContaining(demon.getAudioByID(MonsterSoundType.Skill)));
  });

  it('the doll leaps through him once in its life, and is shy from then on', async () => {
    const { game, hero, demon } = await hunter('d7', 200);
    await game.run(1);
    expect([hero.states, place(demon) < 850]).toEqual([[BuffType.Dizziness], true]);
    hero.node.x = 3000;
    await game.run(2);
    expect(demon.anim.enemyAnimType).toBe('walk2');
    hero.node.x = place(demon) + 200;
    await game.run(3);
    expect(hero.states).toHaveLength(1);
  });

  it('the wok shuts itself for three seconds, and takes less', async () => {
    const { game, demon } = await hunter('d9', 100);
    const blow = () =>
      demon.hit(Object.assign(new DamageValue(10), { damageType: DamageType.melee, penetrationRatio: 1 }));
    await game.run(0.2);
    // A tenth of all blows never arrives, and now another three tenths.
    expect(blow()).toBeCloseTo(6);
    await game.run(3);
    expect(blow()).toBeCloseTo(9);
  });

  it('the caged one breaks out once, badly hurt', async () => {
    const { demon } = await hunter('j1', 600);
    const { attackSpeed } = demon.battleProperty;
    demon.hitDamage(demon.Hp * 0.75);
    expect(demon.battleProperty.attackSpeed).toBeCloseTo(attackSpeed / 1.5);
    demon.removeBuff(BuffType.Rage);
    demon.AddHP(1000);
    demon.hitDamage(demon.Hp * 0.9);
    expect(demon.hasBuff(BuffType.Rage)).toBe(false);
  });

  it('the caller has two hounds at most, and the level counts them', async () => {
    const { game, level, demon } = await hunter('j7', 300);
    await game.run(30);
    expect([kinds(), level.totalEnemies]).toEqual([['j7', 'j8', 'j8'], 2]);
    EnemyManager.instance.getAllEnemies()[1].hitDamage(1e6);
    await game.run(10);
    expect([kinds(), level.totalEnemies]).toEqual([['j7', 'j8', 'j8'], 3]);
    expect(demon.isDie).toBe(false);
  });

  it('the bailiff is out of reach for eleven seconds and comes down behind him', async () => {
    const { game, level, demon } = await hunter('j9', 500);
    await game.run(3.4);
    expect([demon.isVanish, demon.node.worldPosition.y > level.getGroundY() + 400]).toEqual([true, true]);
    expect(EnemyManager.instance.getClosestEnemy({ x: 1000, y: 0 }, 5000)).toBeNull();
    await game.run(8);
    // The hero looks to the right.
    expect([demon.isVanish, place(demon) < 1000, demon.node.worldPosition.y]).toEqual([
      false,
      true,
      level.getGroundY(),
    ]);
  });

  it('the wolf travels as a blot and rises on his other side', async () => {
    const { game, demon } = await hunter('j12', 500);
    await game.run(1);
    expect([demon.isVanish, demon.anim.enemyAnimType]).toEqual([true, 'walk']);
    await game.run(6);
    expect([demon.isVanish, place(demon) < 1000]).toEqual([false, true]);
  });

  it('the miser runs from whoever hurts him; a minute later he is gone, and nobody has to kill him', async () => {
    const { game, level, demon } = await hunter('j13', 200);
    level.totalEnemies = 1;
    demon.hitDamage(5);
    const farthest = { walk: 0, run: 0 };
    for (let i = 0; i < 50; i++) {
      await game.run(0.1);
      const way = demon.anim.enemyAnimType === 'run' ? 'run' : 'walk';
      farthest[way] = Math.max(farthest[way], place(demon));
      const { active, children, worldPosition } = demon.moveEffectPos!;
      expect(active && children.length > 0, 'smoke').toBe(way === 'run');
      if (way === 'run') expect(worldPosition.x, 'at his heels').toBeLessThan(place(demon));
    }
    expect(farthest.run).toBeGreaterThan(1400);
    // Hurt again as he runs, he runs on.
    demon.hitDamage(5);
    await game.run(0.2);
    const before = place(demon);
    demon.hitDamage(5);
    await game.run(0.2);
    expect(place(demon)).toBeGreaterThan(before);
    await game.run(60);
    expect([kinds(), level.totalEnemies, level.deadEnemies]).toEqual([[], 0, 0]);
  });

  it('the miser who is caught leaves gold', async () => {
    const { driver, demon } = await hunter('j13', 200);
    demon.hitDamage(1e6);
    const [gold] = driver.awardList;
    expect(gold.count).toBeGreaterThanOrEqual(150);
    expect(gold.count).toBeLessThanOrEqual(200);
  });

  it('the wedding cloud strikes him three times, two seconds apart, wherever he goes', async () => {
    const { game, hero } = await hunter('b1', 300);
    await game.run(3);
    hero.node.x = 2000;
    await game.run(6);
    const bolts = hero.hits.flatMap((hit, i) => (hit.isUnavoidable ? [hero.moments[i]] : []));
    expect(bolts).toHaveLength(3);
    expect(bolts[2] - bolts[0]).toBeCloseTo(4, 1);
    expect(hero.states).toEqual(Array(3).fill(BuffType.SoulDevourer));
  });

  it('the third fireball of the general sets the ground alight', async () => {
    const { game, hero } = await hunter('b4', 250);
    await game.run(2.5);
    expect(hero.damage.map(Math.round)).toEqual([84, 84, 84]);
    const before = hero.Hp;
    const blows = hero.hits.length;
    await game.run(4);
    const struck = hero.damage.slice(blows).reduce((sum, hit) => sum + hit, 0);
    // A tenth of his attack every second.
    expect(before - hero.Hp - struck).toBeGreaterThan(3 * 7);
  });

  it('the head swings out and back, hits him on every pass, and is screwed on again', async () => {
    const { game, hero, demon } = await hunter('b5', 280);
    demon.setOpenChase(true);
    await game.run(16);
    const passes = hero.hits.filter(hit => hit.isUnavoidable);
    expect(passes).toHaveLength(4);
    expect(passes[0].damage * passes[0].finalDamageRatio).toBeCloseTo(56);
    expect(demon.state).not.toBe(EnemyStateType.skill);
  });

  it('the medicine comes in six gulps, unless its bottle falls', async () => {
    const { game, hero } = await hunter('b6', 300);
    await game.run(4.2);
    expect(hero.damage.map(hit => hit.toFixed(1))).toEqual(Array(6).fill('28.0'));
    expect(hero.states).toEqual(Array(6).fill(BuffType.ProhibitionTreatment));
    const other = await hunter('b6', 300);
    await other.game.run(2.2);
    other.demon.reduceToughness(1000);
    await other.game.run(2);
    expect(other.hero.hits.length).toBeLessThan(4);
  });

  it('the medicine is not for whoever has got behind her', async () => {
    const { game, hero, demon } = await hunter('b6', 300);
    await game.run(1.2);
    hero.node.x = place(demon) + 150;
    await game.run(3);
    expect([hero.hits, demon.orientation_left]).toEqual([[], true]);
  });
});
