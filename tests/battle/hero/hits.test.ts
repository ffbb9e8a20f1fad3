import { describe, expect, it, vi } from 'vitest';
import { CameraFollow } from '#battle/camera/CameraFollow';
import { DamageValue } from '#battle/DamageValue';
import { AttackType, EnemyType } from '#battle/enemies/enemyKinds';
import type { BattleInfo } from '#frame/types/BattleInfo';
import { HeroState, LensesPositionType } from '#frame/types/battleKinds';
import { HeroSkillType } from '#skills/spells/HeroSkillType';
import { learnSpell } from '#tests/skills/learnSpell';
import { asEnemy, openDuel } from './openDuel';

const hitOf = (damage: number, change: Partial<DamageValue> = {}) => Object.assign(new DamageValue(damage), change);

describe('what is left of a hit of 100', () => {
  const never = () => 0.999;

  it.each<[string, Partial<BattleInfo>, Partial<DamageValue>, number]>([
    ['all of it', {}, {}, 100],
    [
      'defence first, then the share, then the factor of the hit',
      { defense: 20, healingReduction: 0.25 },
      { finalDamageRatio: 0.5 },
      30,
    ],
    ['less from bosses for who is used to them', { damageFromBossReduction: 0.5 }, {}, 50],
    ['a block takes half', { block: 1 }, {}, 50],
    ['a block that takes all of it', { block: 1, blockRate: 1 }, {}, 0],
    ['a block of a single point is none', { block: 1, defense: 99, blockRate: 0.4 }, {}, 7],
    ['at least what the level says', { defense: 1000 }, {}, 7],
    ['no more than that for who is protected twice', { defense: 1000, healingReduction: 1.5 }, {}, 7],
    ['at least twice its most for a critical hit', { defense: 1000 }, { crit: true }, 16],
  ])('%s', async (_, stats, change, left) => {
    const { hero, level, demon } = await openDuel({ stats: { hp: 1000, ...stats }, chance: () => 0.5 });
    Object.assign(level, { minDamage: 5, minDamageLimit: 8 });
    const boss = asEnemy(demon(900, 100, { enemyType: EnemyType.boss }));
    expect(hero.hit(hitOf(100, { source: boss, ...change }))).toBe(left);
    expect(hero.Hp).toBe(1000 - left);
  });

  it.each([
    ['he evades eight of ten', 0.8, false, 0.79, true],
    ['half of those that are hard to dodge', 0.8, true, 0.51, false],
    ['a clumsy hero gains nothing by that', 0.3, true, 0.31, false],
  ])('%s', async (_, eva, isUnavoidable, chance, evades) => {
    const { hero } = await openDuel({ stats: { eva }, chance: () => chance });
    const dodged = vi.fn();
    hero.setDodgeCallback(dodged);
    expect(hero.hit(hitOf(100, { isUnavoidable }))).toBe(evades ? 0 : 100);
    expect(dodged).toHaveBeenCalledTimes(evades ? 1 : 0);
  });

  it('who takes the hit away from him is asked in turn, and nothing else happens then', async () => {
    const { hero, demon } = await openDuel({ chance: never });
    const asked: string[] = [];
    hero.setHitCallback(damage => asked.push(`first ${damage}`) > 1);
    hero.setHitCallback(() => asked.push('second') > 0);
    hero.setHitCallback(() => asked.push('third') > 0);
    hero.setHitDamageCallback(() => asked.push('hurt'));
    expect(hero.hit(hitOf(100, { source: asEnemy(demon(500)), hitRepel: 100 }))).toBe(0);
    expect([asked, hero.node.x]).toEqual([['first 100', 'second'], 1000]);
  });
});

it('a wound is a white flash; a crowd leaves him red and does not make him flicker', async () => {
  const { game, hero } = await openDuel({ stats: { hp: 1000 } });
  const { anim } = hero.anim;
  const flashes: boolean[] = [];
  for (const pause of [0.1, 0.2, 0.2, 0.6, 0.1]) {
    hero.hit(hitOf(10));
    flashes.push(anim.isWhite);
    await game.run(pause);
    expect(anim.isWhite).toBe(false);
  }
  expect(flashes).toEqual([true, false, false, false, true]);
});

describe('the shield', () => {
  it('takes hits before he does, and is never larger than he is', async () => {
    const { hero } = await openDuel({ stats: { shieldRegenAddition: 0.5 } });
    const seen: number[] = [];
    hero.setShieldChangeCallback(shield => seen.push(shield));
    hero.addShieldByPercent(0.1);
    hero.hitDamage(100);
    hero.hitDamage(100);
    expect([hero.Hp, seen]).toEqual([950, [150, 50, 0]]);
    hero.addShield(5000);
    expect(hero.shield).toBe(1000);
  });
});

describe('getting out of the way', () => {
  it('he steps out of the way of a blow when a talent lets him, and can not be hit meanwhile', async () => {
    const { game, hero, demon } = await openDuel();
    const over = vi.fn();
    const enemy = asEnemy(demon(900, 100, { attackType: AttackType.CloseCombat }));
    hero.setTaiChiStepCallback(over);
    hero.setNextDodge();
    expect(hero.hit(hitOf(100, { source: enemy }))).toBe(0);
    await game.run(0.3);
    expect([hero.state, hero.hit(hitOf(100)), hero.orientation_left]).toEqual([HeroState.Dodge, 0, false]);
    await game.run(0.5);
    expect([Math.round(hero.node.x), over.mock.calls.length, hero.hit(hitOf(100))]).toEqual([700, 1, 100]);
  });

  it('where the level ends he leaps the other way, and is pushed no farther than the wall', async () => {
    const { game, hero } = await openDuel();
    hero.node.x = 200;
    hero.dodge();
    await game.run(0.8);
    expect(Math.round(hero.node.x)).toBe(500);
    hero.knockBack(800, { x: -1, y: 0 });
    await game.run(1);
    expect(Math.round(hero.node.x)).toBe(95);
  });

  it('a guarded hero is neither pushed nor stunned', async () => {
    const { game, hero } = await openDuel();
    hero.isBodyguard = true;
    hero.knockBack(100, { x: 1, y: 0 });
    hero.setDizziness(true);
    await game.run(0.2);
    expect([hero.node.x, hero.isDizziness]).toEqual([1000, false]);
  });
});

describe('death', () => {
  it('ends everything: he falls away from who hit him, and nothing reaches him any more', async () => {
    const { game, hero, driver, demon } = await openDuel();
    const lost = vi.spyOn(driver, 'onHeroDead').mockImplementation(() => {});
    hero.setPoison(true, 10);
    hero.hit(hitOf(5000, { source: asEnemy(demon(-100)) }));
    hero.AddHP(100);
    hero.idle();
    await game.run(3);
    expect([hero.Hp, hero.state, hero.hit(hitOf(1)), lost.mock.calls.length]).toEqual([0, HeroState.Die, 0, 1]);
    await game.run(0.2);
    expect(CameraFollow.instance.lensesPosition, 'the camera looks where he lies').toBe(LensesPositionType.Right);
    expect(hero.anim.node.x).toBeCloseTo(100);
    expect(game.complaints).toEqual([]);
  });

  it('comes later for who has mastered the Substitution Technique: once a battle a doll dies for him', async () => {
    const { game, hero, driver } = await openDuel({ prepare: () => learnSpell(HeroSkillType.Substitution, 8) });
    const lost = vi.spyOn(driver, 'onHeroDead').mockImplementation(() => {});
    expect(hero.hit(hitOf(5000))).toBe(0);
    await game.run(0.5);
    // the doll takes one more heavy hit
    expect(hero.hit(hitOf(100))).toBe(0);
    expect(hero.hit(hitOf(5000))).toBe(5000);
    expect(lost).toHaveBeenCalledTimes(1);
  });
});
