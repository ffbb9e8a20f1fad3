import { describe, expect, it, vi } from 'vitest';
import { DamageValue } from '#battle/DamageValue';
import { Fire } from '#battle/shots/Fire';
import { BuffType } from '#battle/states/BuffType';
import { type AdditionInfo, AdditionType } from '#frame/types/AdditionInfo';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { HeroSkillType } from '#skills/spells/HeroSkillType';
import { TianBengDiLieItem } from '#skills/spells/TianBengDiLieItem';
import { bySpell, caster } from './caster';

const {
  MountainMover,
  BurningFlame,
  ThunderMovement,
  WaterPhantom,
  FiveThunderStrike,
  TianBengDiLie,
  DragonmanBreathing,
} = HeroSkillType;

describe('spells of the later levels', () => {
  it.each([
    ['three times a mountain of 40 %', 1, [40, 40, 40]],
    ['twice one of 60 %', 2, [60, 60]],
    ['one of 80 %', 4, [80]],
  ])('a demon on each side feels %s', async (_, quality, hits) => {
    const { game, cast, demon } = await caster(MountainMover, quality, { chance: 0.9 });
    const sides = [demon(300), demon(-300)];
    cast();
    await game.run(4);
    expect(sides.map(bySpell)).toEqual([hits, hits]);
  });

  it('mountains come down on several demons of one side, and beside a hero who is alone', async () => {
    const { game, hero, cast, demon } = await caster(MountainMover, 6, { chance: 0.9 });
    const shots = vi.spyOn(hero, 'firebullet');
    cast();
    await game.run(4);
    expect(shots.mock.calls.map(([place]) => place!.x - 1000)).toEqual([220, -220, 220]);
    const [first, second] = [demon(620), demon(300)];
    cast();
    await game.run(4);
    expect([bySpell(first), bySpell(second)]).toEqual([[80, 80], [80]]);
  });

  it('stuns, or sends into a coma, and mountains that bring mountains come to an end', async () => {
    const { game, cast, demon } = await caster(MountainMover, 7, { chance: 0.1 });
    const target = demon(300);
    cast();
    await game.run(25);
    expect(new Set(target.states)).toEqual(new Set([`${BuffType.RoleComa}`]));
    expect(bySpell(target).length).toBe(3 + 3 * 10);
  });

  it('a burning heart is fast and careless for some seconds, however often it is cast', async () => {
    const { game, hero, cast } = await caster(BurningFlame, 6, { stats: { defense: 100 } });
    const before = { ...hero.battleProperty };
    cast();
    expect(hero.battleProperty).toMatchObject({ speed: 250, defense: 85, crit: 0.3 });
    await game.run(2);
    expect(hero.node.x).toBeGreaterThanOrEqual(1260);
    cast();
    expect(hero.battleProperty).toMatchObject({ speed: 250, defense: 85, crit: 0.3 });
    await game.run(9.9);
    expect(hero.battleProperty.crit).toBe(0.3);
    await game.run(0.2);
    expect({ ...hero.battleProperty }).toEqual(before);
  });

  it('sets on fire whom he strikes and who strikes him, until it ends', async () => {
    const { game, hero, cast, demon } = await caster(BurningFlame, 7);
    const [near, far] = [demon(330), demon(900)];
    const strike = () => hero.hit(Object.assign(new DamageValue(10), { source: far }));
    cast();
    await game.run(2);
    strike();
    expect([near.states, far.states].map(states => states.includes(`${BuffType.Burning}`))).toEqual([true, true]);
    await game.run(9);
    near.states.length = far.states.length = 0;
    await game.run(2);
    strike();
    expect([near.states, far.states]).toEqual([[], []]);
  });

  it('lightning carries him to his target and behind it, and energy flows faster', async () => {
    const { game, hero, cast, demon } = await caster(ThunderMovement, 6, { stats: { attackSpeed: 1e5 } });
    const target = demon(700);
    const told = vi.fn();
    vell.message.on(GameEvent.Event_EnergyChargeEfficiencyChange, told, hero);
    cast();
    expect(hero.battleProperty).toMatchObject({ chargeEfficiency: 0.7, block: 0.9 });
    await game.run(2);
    expect(hero.node.x).toBeGreaterThan(target.node.x);
    cast();
    expect(told).toHaveBeenCalledTimes(3);
    await game.run(8.1);
    expect(hero.battleProperty).toMatchObject({ chargeEfficiency: 0, block: 0 });
  });

  it('lightning leaves him where he falls', async () => {
    const { game, hero, cast, demon } = await caster(ThunderMovement, 6);
    demon(700);
    cast();
    // He has drawn the seal, and the step is on its way.
    await game.run(0.45);
    hero.hitDamage(1e9);
    const { x } = hero.node;
    await game.run(1);
    expect([hero.isDie, hero.node.x]).toEqual([true, x]);
  });

  it('whoever he blocks is shaken, and his shield grows up to a fifth', async () => {
    const { hero, cast, demon } = await caster(ThunderMovement, 7, { stats: { blockRate: 0.5 } });
    const source = demon(300);
    cast();
    for (const shield of [50, 50]) {
      hero.shield = 0;
      hero.hit(Object.assign(new DamageValue(2), { source }));
      expect(hero.shield).toBe(0);
      hero.hit(Object.assign(new DamageValue(20), { source }));
      expect(hero.shield).toBe(shield - 10);
    }
    hero.shield = 190;
    hero.hit(Object.assign(new DamageValue(20), { source }));
    expect(hero.shield).toBe(190);
    expect(source.states).toContain(`${BuffType.Shockwave}`);
  });

  it('a water phantom leaps when it is cast and when he is missed, and ends with a splash', async () => {
    const { game, hero, cast, demon } = await caster(WaterPhantom, 8, { stats: { firearmsIncrease: 0 } });
    cast();
    expect(hero.battleProperty).toMatchObject({ eva: 0.85, firearmsIncrease: 1.2 });
    for (let leaps = 1; leaps < 4; leaps++) {
      await game.run(1);
      expect(hero.node.x).toBe(1000 - 40 * leaps);
      hero.hit(new DamageValue(10));
    }
    await game.run(1);
    const [near, far] = [demon(-100), demon(300)];
    hero.hit(new DamageValue(10));
    expect(hero.battleProperty).toMatchObject({ eva: 0, firearmsIncrease: 0 });
    expect([near.states, far.states]).toEqual([[`${BuffType.Slow}`], []]);
    await game.run(0.72);
    expect(hero.node.x).toBeLessThan(810);
  });

  it('a phantom that has lost health does more with his artifact, and slows demons down only meanwhile', async () => {
    const { game, hero, cast, demon } = await caster(WaterPhantom, 7, { chance: 0.12, stats: { eva: -1 } });
    cast();
    await game.run(1);
    hero.Hp = 910;
    hero.hit(new DamageValue(10));
    expect(hero.battleProperty.firearmsIncrease).toBeCloseTo(1.25);
    const target = demon(-300);
    await game.run(3);
    expect(target.states).toContain(`${BuffType.Slow}`);
    await game.run(15);
    target.states.length = 0;
    await game.run(3);
    expect([target.states, hero.battleProperty.firearmsIncrease]).toEqual([[], 0]);
  });

  it('the end of one spell leaves what another one does with hits', async () => {
    const { game, hero, cast } = await caster(BurningFlame, 7);
    cast();
    await game.run(1);
    const other = vi.fn();
    hero.setWaterHitCallback(other);
    await game.run(10);
    hero.hit(new DamageValue(10));
    expect(other).toHaveBeenCalledTimes(1);
  });

  it.each([
    [1, [70, 70, 70], []],
    [5, [100, 100, 100, 100], [BuffType.RoleRendArmor, BuffType.RoleDizziness]],
    [7, [100, 150, 200, 250], [BuffType.RoleRendArmor, BuffType.RoleDizziness, BuffType.RoleComa]],
  ])('lightning of quality %d strikes again and again 200 before him', async (quality, bolts, states) => {
    const { game, cast, demon } = await caster(FiveThunderStrike, quality, { chance: quality === 1 ? 0.4 : 0.3 });
    const row = [demon(200), demon(600), demon(-200)];
    for (const target of row) target.knockBack = () => {};
    cast();
    await game.run(3);
    expect(row.map(bySpell)).toEqual([bolts, [], []]);
    expect(new Set(row[0].states)).toEqual(new Set(states.map(String)));
  });

  it('the ground splits, and whoever stands in the mud loses speed, health and strength until he leaves it', async () => {
    const { game, level, cast, demon } = await caster(TianBengDiLie, 7);
    const target = demon(180);
    const laid = new Set<AdditionInfo>();
    Object.assign(target, {
      addition: (info: AdditionInfo) => laid.add(info),
      cancelAddition: (info: AdditionInfo) => laid.delete(info),
      ...{ addEffect() {}, cancelEffect() {}, removeBuff() {} },
    });
    cast();
    await game.run(0.8);
    expect(bySpell(target)).toEqual([180]);
    const hurt = vi.spyOn(target, 'hitDamage');
    await game.run(3);
    const suffers = () => [...laid].map(({ type, ratio }) => [type, Math.round(ratio * 100)]);
    expect(suffers()).toEqual([
      [AdditionType.AttackSpeed, -20],
      [AdditionType.Defense, -10],
      [AdditionType.Speed, -75],
    ]);
    expect(hurt.mock.calls.filter(([damage]) => Math.round(damage) === 30).length).toBe(3);
    expect(target.states).toContain(`${BuffType.RolePoison}`);
    target.node.x += 900;
    await game.run(0.1);
    expect(suffers()).toEqual([]);
    await game.run(6);
    expect(level.elements.getComponentsInChildren(TianBengDiLieItem)).toEqual([]);
  });

  it('the mud hurts once for every second that it lasts', async () => {
    const { game, cast, demon } = await caster(TianBengDiLie, 3);
    const target = demon(180);
    Object.assign(target, { addition() {}, cancelAddition() {}, addEffect() {}, cancelEffect() {}, removeBuff() {} });
    const hurt = vi.spyOn(target, 'hitDamage');
    cast();
    await game.run(9);
    expect(hurt.mock.calls.filter(([damage]) => Math.round(damage) === 30).length).toBe(6);
  });

  it.each([
    [1, 5, 50, 6],
    [4, 7, 60, 6],
    [7, 7, 60, 8],
  ])(
    'a dragon of quality %d breathes on everybody %d times, and three fires stay',
    async (quality, hits, damage, seconds) => {
      const { game, level, cast, demon } = await caster(DragonmanBreathing, quality);
      const [target, behind] = [demon(300), demon(-200)];
      cast();
      await game.run(1);
      const fires = () => level.bulletParent.getComponentsInChildren(Fire).map(({ node }) => node.x - 1000);
      expect(fires()).toEqual([100, 280, 460]);
      await game.run(3.5);
      expect([bySpell(target), bySpell(behind)]).toEqual([Array(hits).fill(damage), []]);
      const burns = quality === 7 ? [BuffType.Burning, BuffType.Blast] : quality === 4 ? [BuffType.Burning] : [];
      expect(new Set(target.states)).toEqual(new Set(burns.map(String)));
      await game.run(seconds - 4);
      expect(fires().length).toBe(3);
      await game.run(1.2);
      expect(fires()).toEqual([]);
    },
  );
});
