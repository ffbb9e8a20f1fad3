import { describe, expect, it } from 'vitest';
import { BuffType } from '#battle/states/BuffType';
import { GameItemManager } from '#items/GameItemManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { daoism_info } from '#tables/daoism_info';
import { asEnemy, openDuel } from '#tests/battle/hero/openDuel';
import type { Target } from '#tests/battle/hero/Target';

const [SWORD, SPEAR, AXE, TALISMAN, BELL, ORB] = [1, 4, 7, 10, 13, 16];

/** A partner with so many stars fights: one star wakes the first skill, three the second, five the third. */
const joined = (partner: number, stars: number, wishes: Parameters<typeof openDuel>[0] = {}) =>
  openDuel({
    chance: () => 0,
    ...wishes,
    prepare() {
      const partners = RoleSkinDataManager.getInstance();
      const item = GameItemManager.instance.SkinToSkinFragment(partner, true);
      item.skinData.skinStar = stars;
      partners.AddSkin(item);
      partners.SetUsedSkin(partner);
    },
  });
const damage = ({ hits }: Target) => hits.map(hit => Math.round(hit.damage * hit.finalDamageRatio));

it.each([
  [1, 4, [1, 9]],
  [1, 5, [1, 9, 17]],
  [8, 1, [8]],
])('partner %d with %d stars brings the skills %j', async (partner, stars, skills) => {
  const { hero } = await joined(partner, stars);
  expect([...hero.skinSkillList.keys()]).toEqual(skills);
});

describe('heavy swings by chance', () => {
  it.each([
    ['with a sword', 1, SWORD, 132, []],
    ['with a spear, which breaks armour', 3, SPEAR, 57, [BuffType.RoleRendArmor]],
    ['with an axe, which shakes', 4, AXE, 68, [BuffType.Shockwave]],
    ['not with the wrong weapon', 1, SPEAR, 100, []],
  ])('%s', async (_, partner, melee, first, states) => {
    const { game, demon } = await joined(partner, 1, { melee, stats: { attackSpeed: 1e5 } });
    const target = demon(100);
    await game.run(1);
    const total = damage(target).reduce((sum, hit) => sum + hit, 0);
    expect([total, [...new Set(target.states)]]).toEqual([first, states.map(String)]);
  });
});

describe('more shots', () => {
  it('two burning papers fly as he swings', async () => {
    const { game, demon } = await joined(2, 1, { artifact: TALISMAN, stats: { attackSpeed: 1e5 } });
    const target = demon(100);
    await game.run(2.5);
    expect(damage(target).sort((a, b) => b - a)).toEqual([100, 55, 55]);
  });

  it('the bell rings once more, through two demons, and then it is quiet', async () => {
    const { game, demon } = await joined(6, 1, { artifact: BELL, stats: { randedAttackSpeed: 1e5 } });
    const [first, second, third] = [demon(290), demon(380), demon(470)];
    await game.run(5);
    expect([first, second, third].map(damage)).toEqual([[100, 100], [75], []]);
  });

  it('an orb is thrown once more, and bounces to somebody else', async () => {
    const { game, demon } = await joined(7, 1, { artifact: ORB, stats: { randedAttackSpeed: 1e5 } });
    const [target, other] = [demon(290), demon(700)];
    await game.run(6);
    expect([target, other].map(damage)).toEqual([[90, 100], [65]]);
  });

  it.each([
    ['three papers', 2, BELL, 45, 3, null],
    ['a web', 6, TALISMAN, 120, 1, BuffType.RoleCobweb],
    ['a sword of frost', 7, BELL, 50, 1, BuffType.Freeze],
  ])('%s with a shot', async (_, partner, artifact, hurt, times, state) => {
    const { game, demon } = await joined(partner, 5, { artifact, stats: { randedAttackSpeed: 1e5 } });
    const target = demon(350);
    await game.run(3);
    expect(damage(target).filter(hit => hit === hurt)).toHaveLength(times);
    expect(target.states).toEqual(state ? [`${state}`] : []);
  });

  it('lightning after a spell stuns his target', async () => {
    const { game, hero, demon } = await joined(8, 5, { stats: { attackSpeed: 1e5 } });
    const target = demon(900);
    await game.run(0.1);
    hero.useSkill(daoism_info.row(5));
    await game.run(0.6);
    expect([damage(target), target.states]).toEqual([[50], [`${BuffType.RoleDizziness}`]]);
  });
});

it('the ground cracks after a blow with the axe, and pushes everybody back', async () => {
  const { game, demon } = await joined(4, 5, { melee: AXE, stats: { attackSpeed: 1e5 } });
  const [target, behind] = [demon(100), demon(230)];
  await game.run(4);
  expect([damage(target).at(-1), damage(behind), behind.pushes]).toEqual([120, [120], [30]]);
});

it('kills bring more coins, a hundred times at most', async () => {
  const { driver, level, demon } = await joined(1, 5);
  const killed = asEnemy(demon(900));
  for (let i = 0; i < 120; i++) level.recordEnemyDeath(killed);
  expect(driver.awardList).toMatchObject([{ count: 200 }]);
});

it('a shield comes as he swings, and not again for a while', async () => {
  const { game, hero, demon } = await joined(3, 5);
  demon(100);
  await game.run(0.5);
  expect(hero.shield).toBe(100);
  hero.reduceShield(100);
  await game.run(7.2);
  expect(hero.shield).toBe(0);
  await game.run(2);
  expect(hero.shield).toBe(100);
});

it('he begins to heal as he swings', async () => {
  const { game, hero, demon } = await joined(5, 5, { stats: { healthRegenAddition: 0 }, melee: AXE });
  hero.Hp = 500;
  demon(100);
  await game.run(5);
  expect(hero.Hp).toBe(580);
});
