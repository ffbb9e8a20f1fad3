import { describe, expect, it } from 'vitest';
import { BossHpItem } from '#battle/enemies/BossHpItem';
import type { EnemyHpItem } from '#battle/enemies/EnemyHpItem';
import { BuffType } from '#battle/states/BuffType';
import { PassiveBuffItem } from '#battle/states/PassiveBuffItem';
import { BossBar } from '#blocks/BossBar';
import { openHunt } from './openHunt';

describe('the bar over a head', () => {
  it('is seen for five seconds after a hit, whatever the speed of the battle, and is full for the next one', async () => {
    const { game, demon } = await openHunt();
    const footman = await demon('d1', 800);
    const bar = footman.hpItem as EnemyHpItem;
    expect(bar.node.opacity).toBe(0);
    footman.hitDamage(footman.maxHp / 2);
    await game.run(0.3);
    expect([bar.node.opacity, bar.progress.value.toFixed(1)]).toEqual([255, '0.5']);
    game.services.game.hold('pause');
    await game.run(4.5);
    expect(bar.node.opacity).toBe(255);
    await game.run(0.3);
    expect(bar.node.opacity).toBe(0);
    game.services.game.release('pause');
    footman.hitDamage(1e6);
    await game.run(1);
    const next = (await demon('d2', 800)).hpItem as EnemyHpItem;
    expect([next === bar, next.progress.value, next.node.opacity]).toEqual([true, 1, 0]);
  });

  it('shows states with the time that is left, and uses their icons again', async () => {
    const { game, demon } = await openHunt();
    const footman = await demon('d1', 800);
    const icons = () =>
      (footman.hpItem as EnemyHpItem).node.getComponentsInChildren(PassiveBuffItem).filter(({ node }) => node.active);
    footman.addBuff(BuffType.RolePoison);
    footman.addBuff(BuffType.Slow, 2);
    await game.run(0.5);
    expect(icons().map(({ count }) => count.text)).toEqual(['9s', '2s']);
    await game.run(2);
    expect(icons().map(({ count }) => count.text)).toEqual(['7s']);
    footman.removeBuff(BuffType.RolePoison);
    footman.addBuff(BuffType.Slow);
    footman.addBuff(BuffType.RoleCobweb);
    footman.removeBuff(BuffType.RoleCobweb); // before its icon has come
    await game.run(0.5);
    expect(icons().map(({ count }) => count.text)).toEqual(['8s']);
  });
});

describe("the boss's bars", () => {
  it('run out one after the other, each in its colour', async () => {
    const { game } = await openHunt();
    const bar = game.root.add(<BossBar />).getComponent(BossHpItem)!;
    const colour = (tint: number) => tint.toString(16).padStart(6, '0');
    const shown = () => [
      bar.hpText.text,
      bar.progress.value.toFixed(2),
      colour(bar.progressSprite.node.tint),
      colour(bar.subProgressSprite.node.tint),
    ];
    bar.init(5, 1000);
    expect(shown()).toEqual(['x5', '1.00', '3d3dac', '49ab4a']);
    bar.updateUI(950);
    await game.run(0.5);
    expect(shown().slice(0, 2)).toEqual(['x5', '0.75']);
    // The rest of bar 5 in 0.1875 seconds, bar 4 in 0.25, bar 3 down to 0.15 in 0.2125.
    bar.updateUI(430);
    await game.run(0.3);
    expect(shown()[0]).toBe('x4');
    await game.run(0.2);
    expect(shown()[0]).toBe('x3');
    await game.run(0.2);
    expect(shown()).toEqual(['x3', '0.15', '8d1793', 'c6b240']);
    bar.updateUI(800);
    await game.run(1);
    expect(shown().slice(0, 2)).toEqual(['x4', '1.00']);
    bar.updateUI(-5);
    await game.run(2);
    expect(shown()).toEqual(['x1', '0.00', '943a34', '000000']);
  });
});
