import { describe, expect, it, vi } from 'vitest';
import { DamageValue } from '#battle/DamageValue';
import { EnemyStateType } from '#battle/enemies/enemyKinds';
import { BuffType } from '#battle/states/BuffType';
import type { BattleInfo } from '#frame/types/BattleInfo';
import { asEnemy, openDuel } from '#tests/battle/hero/openDuel';
import type { Target } from '#tests/battle/hero/Target';

/** A hero with a weapon, or an artifact, whose three traits are awake. Chance answers 0 unless it is told otherwise. */
const armed = (weapon: number, wishes: Parameters<typeof openDuel>[0] = {}) =>
  openDuel({ chance: () => 0, quality: 7, ...(weapon > 9 ? { artifact: weapon } : { melee: weapon }), ...wishes });
const damage = ({ hits }: Target) => hits.map(hit => Math.round(hit.damage * hit.finalDamageRatio));

describe('a blow', () => {
  const { RoleDizziness, RolePoison, Slow, Muddy, Burning } = BuffType;
  const marked = (type: BuffType) => (demon: Target) => demon.states.push(`${type}`);

  it.each<[string, number, (demon: Target) => void, number]>([
    ['a stunned demon, with a peach-wood sword', 1, marked(RoleDizziness), 120],
    ['a poisoned one', 2, marked(RolePoison), 120],
    ['a slow one', 3, marked(Slow), 120],
    ['one in the mire', 5, marked(Muddy), 120],
    ['a burning one', 6, marked(Burning), 120],
    ['a burning one, with an axe', 7, marked(Burning), 120],
    ['one that is down', 7, demon => Object.assign(demon, { state: EnemyStateType.down }), 130],
    ['a weakened one', 9, demon => Object.assign(demon, { Hp: 4e5 }), 130],
    ['one that is still strong', 9, demon => Object.assign(demon, { Hp: 4.1e5 }), 100],
  ])('hurts %s', async (_, weapon, prepare, expected) => {
    const { game, hero, demon } = await armed(weapon);
    const target = demon(100);
    prepare(target);
    await game.run(1);
    expect([damage(target)[0], hero.battleProperty.damageModified]).toEqual([expected, 0]);
  });

  it.each([false, true])('from behind is critical more often, whether they look to the left: %s', async isLeft => {
    const { game, demon } = await armed(1, { chance: () => 0.2, stats: { critDamage: 2 } });
    const [target, facing] = [demon(isLeft ? -100 : 100), demon(isLeft ? 900 : -900)];
    target.orientation_left = isLeft;
    await game.run(1);
    target.orientation_left = !isLeft;
    await game.run(1);
    expect([damage(target), facing.hits]).toEqual([[200, 100], []]);
  });

  it('breaks the toughness of poisoned demons', async () => {
    const { game, demon } = await armed(4);
    const target = demon(100);
    target.states.push(`${RolePoison}`);
    await game.run(1);
    expect(target.cracks).toEqual([30]);
  });

  it('makes him faster behind his shield', async () => {
    const { game, hero, demon } = await armed(4);
    hero.addShield(10);
    demon(100);
    await game.run(3.5);
    expect(hero.battleProperty.quickness).toBeCloseTo(0.16);
    hero.reduceShield(10);
    await game.run(5.5);
    expect(hero.battleProperty.quickness).toBe(0);
  });
});

describe('a hit that he takes', () => {
  const struckBy = (source: Target) => Object.assign(new DamageValue(100), { source: asEnemy(source) });

  it.each([
    [8, BuffType.RoleWeaken],
    [9, BuffType.RoleRendArmor],
  ])('is paid back when he blocks it with axe %d', async (axe, state) => {
    const { hero, demon } = await armed(axe, { stats: { block: 1 } });
    const source = demon(900);
    hero.hit(struckBy(source));
    expect(source.states).toEqual([`${state}`]);
  });

  it('makes him stronger as long as he is weak', async () => {
    const { hero } = await armed(8);
    const strength = [450, 400, 390, 410].map(hp => {
      hero.Hp = hp;
      return hero.battleProperty.damageModified;
    });
    expect(strength).toEqual([0, 0.3, 0.3, 0]);
  });
});

describe('a kill', () => {
  it.each<[string, number, keyof BattleInfo, number, number, number]>([
    ['toughness', 1, 'meleeToughnessPierce', 1, 1, 12],
    ['speed', 2, 'quickness', 0.45, 0, 12],
    ['evasion', 3, 'eva', 0.3, 0, 12],
    ['critical hits', 13, 'critDamage', 2, 1.5, 5],
    ['attack', 14, 'attack', 125, 100, 5],
  ])('of the drawn weapon is good for %s, until he has killed nobody for a while', async (...given) => {
    const [, weapon, stat, best, , seconds] = given;
    const { game, hero, level, demon } = await armed(weapon);
    const now = () => Number(hero.battleProperty[stat]);
    const usual = now();
    const killed = asEnemy(demon(3000));
    hero.isFar = weapon < 10;
    level.recordEnemyDeath(killed);
    expect(now()).toBe(usual);
    hero.isFar = !hero.isFar;
    for (let i = 0; i < 6; i++) level.recordEnemyDeath(killed);
    expect(now()).toBeCloseTo(best);
    await game.run(seconds - 0.1);
    expect(now()).toBeCloseTo(best);
    await game.run(0.2);
    expect(now()).toBe(usual);
  });

  it('of the third sword makes him nimble; what he evades then strengthens his next blow, and nothing else', async () => {
    const { game, hero, level, demon } = await armed(3);
    const evade = () => {
      hero.battleProperty.eva = 1;
      hero.hit(new DamageValue(1));
    };
    evade();
    const target = demon(100);
    hero.isFar = false;
    level.recordEnemyDeath(asEnemy(demon(3000)));
    evade();
    expect(hero.battleProperty.damageModified).toBe(0);
    await game.run(2);
    expect(damage(target)).toEqual([120, 100]);
  });

  it('of a burning demon bursts among the others, when his blow did it', async () => {
    const { game, level, demon } = await armed(6);
    const [burning, near, far] = [demon(100, 1), demon(180), demon(900)];
    burning.states.push(`${BuffType.Burning}`);
    burning.onDie = () => level.recordEnemyDeath(asEnemy(burning));
    await game.run(0.7);
    // one and a half times his attack, as strong as the blow against a burning demon is
    expect([near, far].map(({ Hp }) => 1e6 - Hp)).toEqual([180, 0]);
  });

  it('of a burning demon bursts before his first blow, too, but not between two', async () => {
    const { hero, level, demon } = await armed(6);
    const [burning, near] = [demon(3000), demon(3080)];
    burning.states.push(`${BuffType.Burning}`);
    const harm = () => {
      const before = near.Hp;
      level.recordEnemyDeath(asEnemy(burning));
      return before - near.Hp;
    };
    hero.isFar = false;
    expect(harm()).toBe(150);
    hero.meleeDamage(asEnemy(near));
    expect(harm()).toBe(0);
  });

  it('of a poisoned demon poisons and pins those around it', async () => {
    const { hero, level, demon } = await armed(18);
    const [killed, near, far] = [demon(500), demon(600), demon(800)];
    const suffer = vi.spyOn(near, 'addBuff');
    killed.states.push(`${BuffType.RolePoison}`);
    killed.isVanish = true;
    hero.isFar = true;
    level.recordEnemyDeath(asEnemy(killed));
    expect([near.states, far.states]).toEqual([[`${BuffType.RolePoison}`, `${BuffType.Immobilize}`], []]);
    expect(suffer).toHaveBeenCalledWith(BuffType.RolePoison, 0, null, hero.battleProperty.attack);
  });

  it('thickens his shield up to a limit', async () => {
    const { hero, level, demon } = await armed(15);
    const killed = asEnemy(demon(900));
    hero.addShield(150);
    const shields = [1, 2, 3].map(() => {
      level.recordEnemyDeath(killed);
      return Math.round(hero.shield);
    });
    expect(shields).toEqual([250, 300, 300]);
  });
});

describe('a shot', () => {
  it.each([
    ['talisman', 10, BuffType.Burning],
    ['talisman', 11, BuffType.Slow],
    ['talisman', 12, BuffType.RolePoison],
    ['bell', 13, BuffType.RoleDizziness],
    ['bell', 14, BuffType.Burning],
    ['orb', 16, BuffType.Dizziness],
    ['orb', 17, BuffType.Slow],
    ['orb', 18, BuffType.RolePoison],
  ])('of %s %d may bring a state along', async (_, artifact, state) => {
    const { game, hero, demon } = await armed(artifact);
    const suffer = vi.spyOn(demon(350), 'addBuff');
    await game.run(1.5);
    expect(suffer).toHaveBeenCalledWith(state, 0, null, hero.battleProperty.attack);
  });

  it('of a bell may go through one more demon, weakened, and stuns it', async () => {
    const { game, demon } = await armed(13, { chance: () => 0.4, stats: { randedAttackSpeed: 1e5 } });
    const [first, second, third] = [demon(290), demon(400), demon(520)];
    await game.run(2);
    expect([first, second, third].map(damage)).toEqual([[100], [50], []]);
    expect([first.states, second.states]).toEqual([[], [`${BuffType.RoleDizziness}`]]);
  });

  it('at a healthy demon is critical, and flies on as it was', async () => {
    const { game, hero, demon } = await armed(12, { stats: { randedAttackSpeed: 1e5 } });
    const [healthy, weak] = [demon(290), demon(400)];
    hero.bulletPenetrations = 1;
    weak.Hp = 7e5;
    await game.run(2);
    const first = [healthy, weak].map(({ hits: [hit] }) => [hit.damage, hit.crit, hit.hitRepel]);
    expect(first).toEqual([
      [150, true, 30],
      [100, false, 0],
    ]);
  });

  it('freezes a demon after four hits, and slows those around it', async () => {
    const { hero, demon } = await armed(11);
    const [target, beside] = [demon(900), demon(1000)];
    const bullet = Object.create(null);
    for (let i = 0; i < 4; i++) hero.triggerRangedAttackCallbacks(bullet, asEnemy(target));
    expect(target.states.filter(state => state === `${BuffType.Freeze}`)).toHaveLength(1);
    expect(beside.states).toEqual([`${BuffType.Slow}`]);
  });

  it('leaves a mire that slows down whoever stands in it', async () => {
    const { game, level, demon } = await armed(15, { stats: { randedAttackSpeed: 1e5 } });
    const target = demon(350);
    const slow: number[] = [];
    Object.assign(target, {
      addition: ({ ratio }: { ratio: number }) => slow.push(ratio),
      ...{ cancelAddition() {}, addEffect() {}, cancelEffect() {}, removeBuff() {} },
    });
    await game.run(4);
    expect(target.states).toEqual([`${BuffType.Muddy}`]);
    expect(slow.slice(0, 6).map(share => Math.round(share * 100))).toEqual([-15, -30, -45, -60, -75, -75]);
    await game.run(7);
    expect(level.elements.children.some(({ name }) => name === 'mire')).toBe(false);
  });

  it('that knocks a demon off its feet lets him shoot again at once', async () => {
    const { game, hero, demon } = await armed(16, { stats: { randedAttackSpeed: 5000 } });
    const target = demon(350);
    target.hit = value => {
      target.hits.push(value);
      target.state = EnemyStateType.down;
      return 1;
    };
    await game.run(4);
    expect([target.hits.length, hero.battleProperty.quickness]).toEqual([2, 0.5]);
  });

  it('may bring him a shield, so much in a whole battle', async () => {
    const { game, hero, demon } = await armed(17);
    demon(350);
    await game.run(10);
    expect(hero.shield).toBe(150);
  });
});

it('traits sleep until the weapon is good enough', async () => {
  const { game, demon } = await armed(1, { quality: 2 });
  const target = demon(100);
  target.states.push(`${BuffType.RoleDizziness}`);
  await game.run(1);
  expect(damage(target)).toEqual([100]);
});
