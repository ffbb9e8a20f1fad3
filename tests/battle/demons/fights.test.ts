import { describe, expect, it } from 'vitest';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { EnemyStateType } from '#battle/enemies/enemyKinds';
import { Lane } from '#battle/enemies/Lane';
import { BuffType } from '#battle/states/BuffType';
import { drawingOrder } from '#engine/touch/Touches';
import { EnemyAppearType, HeroState } from '#frame/types/battleKinds';
import { openHunt } from './openHunt';

const x = (demon: EnemyRole) => Math.round(demon.node.worldPosition.x);
const never = () => 0.999;
const HERE = { x: 0, y: 0 };

describe('how a demon fights', () => {
  it('waits until somebody comes near, or until it is hit', async () => {
    const { game, demon } = await openHunt();
    const near = await demon('d1', 490);
    const far = await demon('d1', 600);
    const hidden = await demon('d2', 1300);
    await game.run(1);
    expect([x(near) < 1490, x(far), hidden.node.opacity]).toEqual([true, 1600, 0]);
    far.hitDamage(1);
    hidden.hitDamage(1);
    await game.run(1);
    expect([x(far), x(hidden)]).toEqual([1600, 2300]); // fire and poison don't wake it
    far.setOpenChase(true);
    hidden.setOpenChase(true);
    await game.run(1);
    expect([x(far) < 1600, x(hidden) < 2300, hidden.node.opacity]).toEqual([true, true, 255]);
  });

  it('stands in front of its crowd while the hero strikes at it, and is seen beside it until he does again', async () => {
    const { game, hero, demon } = await openHunt();
    const crowd = [await demon('d1', 900), await demon('d11', 900), await demon('d2', 900), await demon('b1', 900)];
    const alone = await demon('d1', 700);
    const aside = ({ node }: EnemyRole) => node.getComponent(Lane)!.aside;
    const strikeAt = async (targetEnemy: EnemyRole, state = HeroState.Attack) => {
      Object.assign(hero, { targetEnemy, state });
      await game.run(0.3);
    };
    const foremost = () => crowd.find(({ node }) => node === drawingOrder(crowd.map(({ node }) => node)).at(-1));

    for (const struck of [crowd[1], crowd[0]]) {
      await strikeAt(struck);
      await strikeAt(crowd[2], HeroState.Idle); // he only looks at another one
      expect(foremost()).toBe(struck);
      expect([aside(struck), aside(alone)]).toEqual([HERE, HERE]);
      expect(new Set(crowd.map(demon => aside(demon).y)).size).toBe(crowd.length);
    }
    expect(crowd.map(x)).toEqual([1900, 1900, 1900, 1900]);

    const fallen = crowd[0];
    fallen.Hp = 0;
    await strikeAt(crowd[1]);
    expect(aside(fallen)).toEqual(HERE);
  });

  it('strikes as soon as it is there, then every 2.2 seconds', async () => {
    const { game, hero, demon } = await openHunt({ chance: never });
    const footman = await demon('d1', 300);
    expect(footman.maxHp).toBe(185);
    await game.run(8);
    expect(hero.damage.slice(0, 3)).toEqual([70, 70, 70]);
    const [first, second, third] = hero.moments;
    expect(second - first).toBeCloseTo(2.2, 1);
    expect(third - second).toBeCloseTo(2.2, 1);
    // It comes 50 closer than its reach of 150 to 170 from his side.
    expect(x(footman) - 1045).toBeLessThanOrEqual(120);
  });

  it('misses whoever has got behind it, and turns round for the next blow', async () => {
    const { game, hero, demon } = await openHunt({ chance: never });
    const footman = await demon('d1', 120);
    await game.run(0.1);
    expect(footman.state).toBe(EnemyStateType.attack);
    hero.node.x = x(footman) + 110;
    await game.run(1.5);
    expect(hero.hits).toHaveLength(0);
    await game.run(2);
    expect([hero.hits.length, footman.orientation_left]).toEqual([1, false]);
  });

  it('steps back from somebody who stands on its feet, but not out of the level', async () => {
    const { game, hero, level, demon } = await openHunt();
    const footman = await demon('d1', 60);
    await game.run(0.5);
    expect(x(footman)).toBeGreaterThan(1080);
    hero.node.x = 3950;
    footman.node.x = 3960;
    await game.run(3);
    expect(x(footman)).toBe(level.rightBoundary.x - 40);
  });

  it('comes in from above or through a door before it can be aimed at', async () => {
    const { game, level, demon } = await openHunt();
    const dropping = await demon('d1', 300, EnemyAppearType.DropFromAbove);
    const stepping = await demon('d1', 400, EnemyAppearType.AppearFromDoor);
    expect([dropping.state, stepping.state]).toEqual([EnemyStateType.enter, EnemyStateType.enter]);
    expect([dropping, stepping].map(({ node }) => node.y - level.getGroundY() > 70)).toEqual([true, true]);
    await game.run(1.4);
    expect([dropping, stepping].map(({ node }) => [Math.round(node.y), node.scaleX])).toEqual([
      [level.getGroundY(), 1],
      [level.getGroundY(), 1],
    ]);
    expect(dropping.state).not.toBe(EnemyStateType.enter);
  });

  it.each<[string, (demon: EnemyRole) => void]>([
    ['knocked down', demon => demon.reduceToughness(500)],
    [
      'stunned and thrown',
      demon => {
        demon.addBuff(BuffType.RoleDizziness, 1);
        demon.knockBack(50);
      },
    ],
  ])('one that is %s as it steps out of a door ends on the road, full-grown', async (_, strike) => {
    const { game, level, demon } = await openHunt();
    const stepping = await demon('d1', 400, EnemyAppearType.AppearFromDoor);
    await game.run(0.67);
    strike(stepping);
    await game.run(2);
    expect([stepping.node.worldPosition.y, stepping.node.scaleX]).toEqual([level.getGroundY(), 1]);
  });

  it('a flyer comes down to strike and falls to the road when its toughness breaks', async () => {
    const { game, hero, level, demon } = await openHunt();
    const kite = await demon('d11', 400);
    kite.node.y += 130;
    const height = () => kite.node.worldPosition.y - level.getGroundY();
    await game.run(0.2);
    expect(height()).toBeCloseTo(130, 0);
    await game.run(5);
    expect(height()).toBeGreaterThanOrEqual(20);
    expect(height()).toBeLessThanOrEqual(60);
    expect(hero.hits.length).toBeGreaterThan(0);
    kite.reduceToughness(1000);
    await game.run(0.5);
    expect([height(), kite.state]).toEqual([0, EnemyStateType.down]);
  });

  it('the same seed gives the same fight', async () => {
    const fight = async (seed: number) => {
      const { game, hero, demon } = await openHunt({ seed });
      for (const [i, id] of ['d1', 'd3', 'j1', 'd11'].entries()) await demon(id, 300 + 50 * i);
      await game.run(12);
      return hero.moments.map((moment, i) => `${moment.toFixed(2)}: ${hero.damage[i]}`);
    };
    const first = await fight(7);
    expect(first.length).toBeGreaterThan(8);
    expect(await fight(7)).toEqual(first);
    expect(await fight(8)).not.toEqual(first);
  });
});
