import { expect, it } from 'vitest';
import { BattleType } from '#battle/BattleType';
import { DamageType } from '#battle/DamageType';
import { DamageValue } from '#battle/DamageValue';
import { EnemyAddition } from '#battle/EnemyAddition';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import { BuffType } from '#battle/states/BuffType';
import { EnemyAppearType } from '#frame/types/battleKinds';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import { openDuel } from '#tests/battle/hero/openDuel';

/** The Monster King with strengths and weaknesses of `tower_buff`, before the real hero. */
async function meet(...buffIds: number[]) {
  const duel = await openDuel({ stats: { hp: 1e6, eva: 1, block: 0 }, chance: () => 0.1 });
  const { game, level, driver, hero } = duel;
  driver.type = BattleType.Tower;
  TownTowerDataManager.getInstance().Data.buffIds = buffIds;
  const factors = Object.assign(new EnemyAddition(), { Attack3: 1, HP3: 1, Defense3: 0 });
  const place = { x: 1200, y: level.getGroundY() };
  const coming = EnemyManager.instance.spawnEnemy('b1', place, EnemyAppearType.StandBy, factors);
  game.step();
  game.step();
  const boss = (await coming)!;
  const strike = () => hero.hit(Object.assign(new DamageValue(1000), { source: boss }));
  return { ...duel, boss, strike };
}

it('his skin is thick, but he fears fists', async () => {
  const { boss } = await meet(12, 24);
  const blow = (damageType: DamageType) => boss.hit(Object.assign(new DamageValue(100), { damageType }));
  expect([blow(DamageType.melee), blow(DamageType.ranged)]).toEqual([75, 100]);
});

it('wants to be heard before he is hit', async () => {
  const { game, boss } = await meet(7);
  expect(boss.hit(new DamageValue(100))).toBe(0);
  await game.run(10.1);
  expect(boss.hit(new DamageValue(100))).toBe(100);
});

it('has eyes that nobody dodges, and breaks shields', async () => {
  const careless = await meet();
  expect(careless.strike()).toBe(0);
  const { hero, strike } = await meet(10, 8);
  hero.addShieldByPercent(0.5);
  expect([strike(), hero.shield, hero.Hp]).toEqual([1000, 0, hero.maxHp]);
});

it('turns medicine into poison', async () => {
  const { game, hero } = await meet(9);
  hero.AddHP(100);
  await game.run(0.1);
  expect(hero.Hp).toBe(hero.maxHp - 150);
});

it('has no mercy', async () => {
  const { hero, boss } = await meet(16);
  const before = boss.getDamageValue();
  hero.hitDamage(0.8 * hero.maxHp);
  expect(boss.getDamageValue()).toBe(2 * before);
  hero.AddHP(0.5 * hero.maxHp);
  expect(boss.getDamageValue()).toBe(before);
});

it('knocks on heads, and confiscates', async () => {
  const { hero, strike } = await meet(10, 17, 18);
  hero.addBuff(BuffType.RoleRage);
  strike();
  const { buffProcessor } = hero;
  expect([buffProcessor.hasBuff(BuffType.Dizziness), buffProcessor.hasBuff(BuffType.RoleRage)]).toEqual([true, false]);
});
