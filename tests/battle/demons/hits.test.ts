import { describe, expect, it } from 'vitest';
import { DamageType } from '#battle/DamageType';
import { DamageValue } from '#battle/DamageValue';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { EnemyStateType } from '#battle/enemies/enemyKinds';
import { BuffType } from '#battle/states/BuffType';
import { AdditionInfo, AdditionType } from '#frame/types/AdditionInfo';
import { BattleInfo, ElementType } from '#frame/types/BattleInfo';
import { openHunt } from './openHunt';

const hitOf = (damage: number, change: Partial<DamageValue> = {}) => Object.assign(new DamageValue(damage), change);

/** A demon of 1000 hit points with the given stats, far from everybody. */
async function victim(stats: Partial<BattleInfo> = {}, id = 'd1') {
  const hunt = await openHunt({ chance: () => 0.5 });
  const demon = await hunt.demon(id, 1500);
  demon.resetData(Object.assign(new BattleInfo(), { hp: 1000, attackSpeed: 2000, speed: 100 }, stats));
  return { ...hunt, demon };
}

describe('what is left of a hit', () => {
  const armour = { defense: 20, meleeDamageReduction: 0.25, rangedDamageReduction: 0.5, generalDamageReduction: 0.1 };
  const skin = { ...armour, propDamageReduction: 0.2, fireDamageReduction: 0.3 };
  it.each<[string, Partial<DamageValue>, number]>([
    ['a plain one', {}, 72],
    ['a blow', { damageType: DamageType.melee }, 60],
    ['a shot', { damageType: DamageType.ranged }, 40],
    ['a spell', { damageType: DamageType.daoism }, 56],
    ['a spell of fire', { damageType: DamageType.daoism, damageAttribute: ElementType.Fire }, 32],
    ['a blow of fire', { damageType: DamageType.melee, damageAttribute: ElementType.Fire }, 60],
    ['one that goes through half of the armour', { penetrationRatio: 0.5 }, 81],
    ['a double one', { finalDamageRatio: 2 }, 144],
  ])('%s of 100', async (_, change, left) => {
    const { demon } = await victim(skin);
    expect(demon.hit(hitOf(100, change))).toBeCloseTo(left);
    expect(demon.Hp).toBe(1000 - left);
  });

  it('something always gets through, but not to the invincible and the dead', async () => {
    const { game, level, demon } = await victim({ defense: 1e6, generalDamageReduction: 1.5 });
    Object.assign(level, { minDamage: 4, minDamageLimit: 8 });
    expect(demon.hit(hitOf(100))).toBe(6);
    demon.setInvincible(1);
    expect([demon.hit(hitOf(100)), demon.hitDamage(3)]).toEqual([0, 3]);
    await game.run(1.1);
    expect(demon.hit(hitOf(100))).toBe(6);
    demon.hitDamage(1e6);
    expect(demon.hit(hitOf(100))).toBe(0);
  });

  it('the hard ones of the hero are felt: the battle stands still for a blink, and once for several', async () => {
    const { game, hero, demon } = await victim({ hp: 100000 });
    const isFelt = async (change: Partial<DamageValue>) => {
      demon.hit(hitOf(100, { source: hero, damageType: DamageType.melee, ...change }));
      const isStill = game.services.game.value === 0;
      await game.run(0.1);
      expect(game.services.game.value).toBe(1);
      return isStill;
    };
    const spell = { damageType: DamageType.daoism };
    const felt = [await isFelt({}), await isFelt({ crit: true, damageType: DamageType.ranged })];
    felt.push(await isFelt({ hitRepel: 50 }), await isFelt(spell));
    // What the player does himself counts more than what his hero does.
    felt.push(await isFelt({ ...spell, crit: true }), await isFelt({ ...spell, crit: true }));
    expect(felt).toEqual([false, true, false, false, true, false]);
    await game.run(0.6);
    expect(await isFelt({ hitRepel: 50 })).toBe(true);
  });

  it('bends it away from whoever strikes, wherever it looks, and it stands up straight again', async () => {
    const { game, hero, demon } = await victim({ hp: 100000 });
    const body = demon.anim.node;
    const lean = async () => {
      demon.hit(hitOf(100, { source: hero }));
      await game.run(0.05);
      const { angle } = body;
      await game.run(0.3);
      expect([Math.abs(body.angle), body.scale]).toEqual([0, { x: -demon.forward, y: 1 }]);
      return Math.abs(angle) < 5 ? 'not at all' : angle < 0 ? 'right' : 'left';
    };
    expect(await lean()).toBe('right');
    demon.faceTarget({ x: 9000, y: 0 });
    expect(await lean()).toBe('right');
    hero.node.x = 3000;
    expect(await lean()).toBe('left');
    demon.setBodyguard(true);
    expect(await lean()).toBe('not at all');
  });

  it('finishing off a weak one counts only what it had left', async () => {
    const { driver, demon } = await victim();
    demon.hitDamage(900);
    demon.hit(hitOf(99999999, { isExecution: true }));
    expect([demon.isDie, driver.allHarm]).toEqual([true, 1000]);
  });
});

describe('toughness', () => {
  it('breaks after some hard hits: it falls, lies 3.5 seconds and gets up', async () => {
    const { game, demon } = await victim();
    const [start] = [demon.node.worldPosition.x];
    // Every percent of its hit points costs one point of 110, and the weapon takes some more.
    demon.hit(hitOf(200, { toughness: 20 }));
    demon.hit(hitOf(200, { toughness: 20 }));
    expect(demon.state).toBe(EnemyStateType.idle);
    demon.hit(hitOf(200, { toughness: 20 }));
    expect(demon.state).toBe(EnemyStateType.down);
    await game.run(0.15);
    expect(demon.node.worldPosition.y - -200).toBeCloseTo(80, -1); // thrown 120 far, at the top of the arc
    await game.run(0.2);
    expect(demon.node.worldPosition).toEqual({ x: start + 120, y: -200 });
    await game.run(3);
    expect(demon.state).toBe(EnemyStateType.down);
    await game.run(0.3);
    expect(demon.state).not.toBe(EnemyStateType.down);
  });

  it('an ability keeps it on the ground, up to a limit', async () => {
    const { game, demon } = await victim();
    demon.reduceToughness(1000);
    for (let i = 0; i < 5; i++) demon.addToughnessTime(1, 2);
    await game.run(5.3);
    expect(demon.state).toBe(EnemyStateType.down);
    await game.run(0.4);
    expect(demon.state).not.toBe(EnemyStateType.down);
  });
});

describe('what holds a demon', () => {
  /** Stuns it at these seconds; answers which of them caught it. */
  async function caught(type: BuffType, seconds: number[], length: number): Promise<boolean[]> {
    const { game, demon } = await victim();
    const answers: boolean[] = [];
    let now = 0;
    for (const at of seconds) {
      await game.run(at - now);
      now = at;
      const before = demon.hasBuff(type);
      demon.addBuff(type, length);
      answers.push(!before && demon.hasBuff(type));
    }
    return answers;
  }

  it('it learns: after each stun it can not be stunned for 2 seconds more than before', async () => {
    // They last a second each: 0 to 1, 3.5 to 4.5, 9 to 10.
    expect(await caught(BuffType.RoleDizziness, [0, 0.5, 2, 3.5, 8, 9], 1)).toEqual([
      true,
      false,
      false,
      true,
      false,
      true,
    ]);
    expect(await caught(BuffType.Freeze, [0, 2, 3.5], 1)).toEqual([true, false, true]);
    expect(await caught(BuffType.RoleComa, [0, 1.5, 3], 1)).toEqual([true, true, true]);
  });

  it('neither walks nor strikes while it is frozen; fallen in the ice, it lies when it thaws', async () => {
    const { game, hero, demon } = await openHunt();
    const footman = await demon('d1', 300);
    await game.run(0.5);
    footman.addBuff(BuffType.Freeze, 3);
    const { x } = footman.node.worldPosition;
    await game.run(1);
    footman.reduceToughness(1000);
    await game.run(1);
    expect([footman.anim.anim.animation, footman.state]).toEqual(['walk', EnemyStateType.down]);
    await game.run(1.2);
    expect(footman.anim.anim.animation).toBe('die');
    expect([hero.hits.length, Math.round(footman.node.worldPosition.x - x)]).toEqual([0, 120]);
  });

  it('a guarded one can not be stunned or thrown', async () => {
    const { game, demon } = await victim();
    demon.setBodyguard(true);
    demon.addBuff(BuffType.RoleDizziness);
    demon.addBuff(BuffType.Freeze);
    demon.knockBack(100);
    await game.run(0.5);
    expect([demon.IsDizziness(), demon.isFreeze, demon.node.worldPosition.x]).toEqual([false, false, 2500]);
  });

  it('a throw ends at the wall', async () => {
    const { game, level, demon } = await victim();
    demon.node.x = 3850;
    demon.knockBack(100, { x: 1, y: 0 });
    await game.run(0.4);
    expect(demon.node.x).toBe(level.rightBoundary.x - 80);
    demon.knockBack(100, { x: 1, y: 0 });
    await game.run(0.1);
    expect(demon.node.worldPosition.y).toBe(level.getGroundY());
  });
});

describe('modifiers', () => {
  const { Speed, AttackSpeed, Attack, HealingReduction } = AdditionType;
  it.each<[string, [AdditionType, number][], (stats: BattleInfo) => number, number]>([
    [
      'the strongest slow counts',
      [
        [Speed, -0.3],
        [Speed, -0.5],
      ],
      stats => stats.speed,
      50,
    ],
    ['nobody walks backwards', [[Speed, -100]], stats => stats.speed, 0],
    [
      'haste and slow add up',
      [
        [Speed, 1],
        [Speed, -0.5],
      ],
      stats => stats.speed,
      150,
    ],
    ['twice as often', [[AttackSpeed, 1]], stats => stats.attackSpeed, 1000],
    ['never more than ten a second', [[AttackSpeed, 50]], stats => stats.attackSpeed, 100],
    ['the slowest still strikes', [[AttackSpeed, -2]], stats => stats.attackSpeed, 20000],
    ['whole points of attack', [[Attack, 0.15]], stats => stats.attack, 11],
    ['takes a fifth more', [[HealingReduction, -0.2]], stats => stats.healingReduction, -0.2],
  ])('%s', async (_, modifiers, stat, expected) => {
    const { demon } = await victim();
    const before = stat(demon.battleProperty);
    const infos = modifiers.map(([type, ratio]) => new AdditionInfo(type, ratio));
    for (const info of infos) demon.addition(info);
    expect(stat(demon.battleProperty)).toBeCloseTo(expected);
    for (const info of infos) demon.cancelAddition(info);
    expect(stat(demon.battleProperty)).toBe(before);
  });
});

describe('death', () => {
  it('frees the place at once and leaves nothing for the next life', async () => {
    const { game, demon } = await openHunt();
    const first: EnemyRole = await demon('d1', 300);
    const deaths: string[] = [];
    first.setDieCallback(() => deaths.push('slot'));
    first.addDieCallback(() => deaths.push('list'));
    first.addBuff(BuffType.Freeze);
    first.addBuff(BuffType.RolePoison, 0, null, 1000);
    first.addition(new AdditionInfo(AdditionType.Attack, 5));
    first.hitDamage(1e6);
    await game.run(1);
    const second = await demon('d1', 300);
    expect(second === first).toBe(true);
    expect([second.isFreeze, second.battleProperty.attack, second.hasBuff(BuffType.RolePoison)]).toEqual([
      false,
      70,
      false,
    ]);
    expect([second.Hp, second.node.opacity, second.state]).toEqual([185, 255, EnemyStateType.move]);
    second.hitDamage(1e6);
    expect(deaths).toEqual(['slot', 'list']);
  });

  it('one that is shot in the door does not come out any more', async () => {
    const { game, hero, demon } = await openHunt();
    const stepping = await demon('d1', 200, 5);
    await game.run(0.6);
    stepping.hitDamage(1e6);
    await game.run(0.4);
    expect([stepping.state, stepping.anim.anim.animation]).toEqual([EnemyStateType.die, 'die']);
    await game.run(2);
    expect([hero.hits.length, stepping.node.parent]).toEqual([0, null]);
  });
});
