import { describe, expect, it, vi } from 'vitest';
import { EnemyType } from '#battle/enemies/enemyKinds';
import { BulletInfo } from '#battle/shots/BulletInfo';
import { Explode } from '#battle/shots/Explode';
import { FieryDragon } from '#battle/shots/FieryDragon';
import { Fire } from '#battle/shots/Fire';
import type { Laser } from '#battle/shots/Laser';
import type { Thundercloud } from '#battle/shots/Thundercloud';
import { CircleSensor } from '#engine/sensors/CircleSensor';
import { HeroState } from '#frame/types/battleKinds';
import { openDuel } from './hero/openDuel';
import type { Target } from './hero/Target';

/** The hero keeps still and sends off a shot of 100. */
async function range(change: Partial<BulletInfo> = {}, prefab = 'bullet_hero_bell_1') {
  const duel = await openDuel({ chance: () => 0.5 });
  duel.hero.switchState(HeroState.Stop);
  const info = Object.assign(new BulletInfo(100, 1000, 700), change);
  const shoot = async () => {
    const shot = duel.hero.firebullet({ x: 2000, y: duel.hero.firingPos.worldPosition.y }, 0, prefab, { info });
    await duel.game.run(0.1);
    return (await shot)!;
  };
  return { ...duel, info, shoot };
}
const damage = ({ hits }: Target) => hits.map(hit => hit.damage * hit.finalDamageRatio);

it('a thundercloud strikes whoever is nearest on its way, harder and harder, and is gone', async () => {
  const { game, level, shoot, demon } = await range({ speed: 100 }, 'thundercloudBullet');
  const [near, far] = [demon(150), demon(600)];
  const cloud = (await shoot()) as Thundercloud;
  cloud.enableDamageStacking(0.5, 1);
  cloud.setHarmAndTime(1, 4, 300);
  await game.run(3.5);
  expect([damage(near), damage(far)]).toEqual([[100, 150, 200], [200]]);
  expect(level.bulletParent.children.includes(cloud.node)).toBe(false);
});

describe('a shot', () => {
  it('passes through as many as it can, and loses strength down to a limit', async () => {
    const wishes = { bulletPenetrations: 2, penetrationDamagePercent: 0.3, minPenetrationDamagePercent: 0.5 };
    const { game, shoot, demon } = await range(wishes);
    const line = [500, 560, 620, 680].map(x => demon(x));
    const bullet = await shoot();
    await game.run(0.7);
    expect(line.map(damage)).toEqual([[100], [70], [50], []]);
    expect(bullet.node.parent).toBe(null);
  });

  it('flies its way and no farther, and says once that it is over', async () => {
    const { game, shoot, demon } = await range({ range: 400 });
    const target = demon(600);
    const over = vi.fn();
    (await shoot()).setRecycleComplete(over);
    await game.run(1);
    expect([target.hits.length, over.mock.calls.length]).toEqual([0, 1]);
  });

  it.each<[string, Partial<Target>, Partial<BulletInfo>, number]>([
    ['a weak one', { Hp: 15 }, {}, 99999999],
    ['no boss', { Hp: 5, enemyType: EnemyType.boss }, {}, 100],
    ['nobody who is well', { Hp: 50 }, {}, 100],
    ['bosses take more', { enemyType: EnemyType.boss }, { bossDamageAdditionPercent: 0.2 }, 120],
  ])('finishes off %s', async (_, who, change, dealt) => {
    const { game, shoot, demon } = await range({ attackLowHpKillProb: 1, attackLowHpKillPercent: 0.2, ...change });
    const target = demon(500, 100);
    Object.assign(target, who);
    await shoot();
    await game.run(0.6);
    expect(damage(target)).toEqual([dealt]);
  });

  it('can be made stronger right before it hits', async () => {
    const { game, hero, shoot, demon } = await range();
    hero.setBulletBeforeCallback(bullet => bullet.setDamagePercent(0.5));
    const target = demon(500);
    await shoot();
    await game.run(0.6);
    expect(damage(target)).toEqual([150]);
  });

  it('bursts once: the one it meets takes his share, all around another one', async () => {
    const { game, shoot, demon } = await range({ bulletExplosionRange: 150 }, 'bullet_hero_orb_1');
    const crowd = [500, 560, 620, 900].map(x => demon(x));
    const orb = await shoot();
    expect(orb).toBeInstanceOf(Explode);
    (orb as Explode).setDamageRatio(1.2, 0.6);
    await game.run(1);
    expect(crowd.map(damage)).toEqual([[120], [60], [60], []]);
  });

  it('a beam stands still and hurts whoever it has met again and again, but not the dead', async () => {
    const { game, shoot, demon } = await range({ bulletPenetrations: 9 }, 'giantWoodFist');
    const [strong, weak, far] = [demon(130), demon(150, 100), demon(500)];
    ((await shoot()) as Laser).setDamageSettings(0.1, 3);
    await game.run(2);
    expect([strong, weak, far].map(({ hits }) => hits.length)).toEqual([3, 1, 0]);
  });

  it.each([
    ['IceWallBullet', 260],
    ['greenVineBullet', 260],
    ['skinSkillBullet20', 280],
    ['tianBengDiLieBullet', 400],
  ])('%s stands there when it hurts, also at its far end', async (prefab, reach) => {
    const { game, shoot, demon } = await range({ bulletPenetrations: 99 }, prefab);
    const target = demon(reach);
    const { player } = ((await shoot()) as Laser).laserEffect;
    for (let step = 0; step < 10 && target.hits.length === 0; step++) await game.run(1 / 60);
    // Six numbers a bone: how high what it carries has grown, and how far away that is.
    const places = player!.skeleton.slots.map(({ bone }, slot) => {
      const [, , , height, x] = player!.world.subarray(6 * bone);
      return player!.region(slot) && height >= 1 ? x : 0;
    });
    expect([target.hits.length, Math.max(...places) > 0.75 * reach]).toEqual([1, true]);
  });

  it('a dragon of fire hurts nobody itself, but the ground below it burns', async () => {
    const { game, hero, level, info, demon } = await range({ range: 500 });
    const target = demon(300);
    const node = level.bulletParent.add(
      <node link="collider" with={[FieryDragon, [CircleSensor, { radius: 30, group: 'HERO' }]]} />,
    );
    const dragon = node.getComponent(FieryDragon)!;
    const from = { x: 1000, y: level.getGroundY() + 60 };
    dragon.init(info, hero, { ...from, x: 2000 }, from);
    dragon.setHarmAndTime(20, 1.5);
    const hurt = vi.spyOn(target, 'hitDamage');
    await game.run(0.6);
    const fires = () => level.bulletParent.getComponentsInChildren(Fire).map(fire => Math.round(fire.node.x - 1000));
    expect([target.hits, dragon.isMoving, fires()]).toEqual([[], false, [150, 300, 450, 500]]);
    await game.run(2);
    expect([hurt.mock.calls.every(([damage]) => damage === 20), fires()]).toEqual([true, []]);
    expect(hurt).toHaveBeenCalled();
  });
});

describe('burning ground', () => {
  it('hurts whoever stands in it, sets him on fire and bursts at its end', async () => {
    const { game, level, demon } = await range();
    const [inside, outside] = [demon(500), demon(900)];
    const hurt = vi.spyOn(inside, 'hitDamage');
    const fire = await new Promise<Fire>(done => {
      game.services.pool.loadAndShow('Prefab/Effect/Battle/fire', level.elements, node => {
        node.worldPosition = { x: 1500, y: level.getGroundY() };
        const fire = node.getComponent(Fire)!;
        fire.init('HERO', 20, 2.5);
        fire.setBurning(0.6, 2, 500);
        fire.setExplode(90);
        done(fire);
      });
      game.step();
    });
    await game.run(3.5);
    expect(hurt.mock.calls.map(([amount]) => amount)).toEqual([20, 20, 20, 90]);
    expect([inside.states, outside.states, fire.node.parent]).toEqual([['13', '13'], [], null]);
  });
});
