import { describe, expect, it, vi } from 'vitest';
import { CameraFollow } from '#battle/camera/CameraFollow';
import { DamageType } from '#battle/DamageType';
import { DamageValue } from '#battle/DamageValue';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { HeroRole } from '#battle/hero/HeroRole';
import { Fire } from '#battle/shots/Fire';
import { BuffType } from '#battle/states/BuffType';
import type { LayerManager } from '#frame/screens/LayerManager';
import { GreenVineItem } from '#skills/spells/GreenVineItem';
import { HeroSkillType } from '#skills/spells/HeroSkillType';
import { SpiritSwordItem } from '#skills/spells/SpiritSwordItem';
import { asEnemy } from '#tests/battle/hero/openDuel';
import { bySpell, caster } from './caster';

const { FireTalisman, GiantWoodFist, Healing, EarthShield, Substitution, SpiritSword, IceWall, GreenVine } =
  HeroSkillType;

describe('spells', () => {
  it.each([
    [1, 100, [30, 30, 30]],
    [4, 100, [60, 60, 60]],
    [6, 100, [60, 60, 60, 60, 60]],
  ])('a fire talisman of quality %d bursts and leaves a fire', async (quality, blast, burns) => {
    const { game, level, cast, demon } = await caster(FireTalisman, quality);
    const target = demon(600);
    const hurt: number[] = [];
    const { hitDamage } = target;
    target.hitDamage = amount => hurt.push(Math.round(amount)) && hitDamage.call(target, amount);
    expect(cast()).toBe(true);
    await game.run(11.5);
    expect(bySpell(target)).toEqual([blast]);
    expect(hurt.filter(amount => amount === burns[0])).toEqual(burns);
    expect(level.elements.getComponentsInChildren(Fire)).toEqual([]);
  });

  it.each<[string, (hero: HeroRole) => void]>([
    ['nothing happens', () => {}],
    ['he is stunned', hero => hero.addBuff(BuffType.Dizziness, 1)],
    ['he steps aside', hero => hero.dodge()],
  ])('the paper flies once, also when %s while he throws it', async (_, interrupt) => {
    const { game, hero, cast, demon } = await caster(FireTalisman, 1);
    const target = demon(600);
    cast();
    await game.run(0.1);
    interrupt(hero);
    await game.run(4);
    expect(bySpell(target)).toEqual([100]);
  });

  it('each of two talismans makes its fire', async () => {
    const { game, level, cast, demon } = await caster(FireTalisman, 1);
    demon(600);
    cast();
    await game.run(0.1);
    cast();
    await game.run(2);
    expect(level.elements.getComponentsInChildren(Fire).length).toBe(2);
  });

  it('fists strike the first one before the hero, push him back and hold him with roots', async () => {
    const { game, cast, demon } = await caster(GiantWoodFist, 7);
    const target = demon(130);
    const tick: number[] = [];
    target.addBuff = type => void target.states.push(BuffType[type]);
    target.hitDamage = amount => tick.push(Math.round(amount));
    cast();
    await game.run(1);
    expect(bySpell(target)).toEqual([315, 315]);
    expect(target.hits.find(hit => hit.damageType === 3)!.hitRepel).toBe(70);
    expect(target.states).toEqual(['Immobilize', 'Immobilize']);
    await game.run(6);
    expect(tick.filter(amount => amount === 20).length).toBe(5);
  });

  it.each([
    ['two pulses of a tenth', 1, 700],
    ['of a fifth, and then it goes on healing', 7, 500 + 2 * 200 + 5 * 80],
  ])('healing: %s', async (_, quality, hp) => {
    const { game, hero, cast } = await caster(Healing, quality);
    hero.Hp = 500;
    cast();
    await game.run(6);
    expect(hero.Hp).toBe(Math.min(1000, hp));
  });

  it('the Golden Bell Shield grows for a while from quality 3 on', async () => {
    const { game, hero, cast } = await caster(EarthShield, 3);
    cast();
    expect(hero.shield).toBe(220);
    await game.run(4);
    expect(hero.shield).toBe(340);
  });

  it('a doll takes one heavy hit, and the hero stands somewhere else', async () => {
    const { game, hero, cast } = await caster(Substitution, 1);
    cast();
    await game.run(0.2);
    const hit = (damage: number) => hero.hit(new DamageValue(damage));
    expect([hit(99), hit(100)]).toEqual([99, 0]);
    expect(hero.node.x).toBe(700);
    expect(hit(100)).toBe(100);
    await game.run(3);
    // 7 % of what he lacks, three times
    expect(hero.Hp).toBeGreaterThan(801);
  });

  it('an array of swords circles him, and every one finds the target', async () => {
    const { game, level, cast, demon } = await caster(SpiritSword, 1);
    const target = demon(500);
    cast();
    await game.run(1.3);
    expect(bySpell(target)).toEqual([]);
    await game.run(4);
    expect(bySpell(target)).toEqual(Array(10).fill(20));
    cast();
    target.initHP(0);
    EnemyManager.instance.removeEnemy(asEnemy(target));
    await game.run(4);
    // with nobody there seven wait for the next one
    const swords = [...level.elements.children, ...level.bulletParent.children];
    expect(swords.filter(node => node.getComponent(SpiritSwordItem)).length).toBe(7);
  });

  it('a lone demon feels the splinters, too', async () => {
    const { game, cast, demon } = await caster(SpiritSword, 5, { chance: 0 });
    const target = demon(500);
    cast();
    await game.run(7);
    const splinters = target.hits.filter(({ damageType }) => damageType === DamageType.normal);
    expect(splinters.map(hit => Math.round(hit.damage * hit.finalDamageRatio))).toEqual(Array(15).fill(10));
  });

  it('ice strikes the first row and leaves a wall that takes its hits in halves', async () => {
    const { game, hero, level, cast, demon } = await caster(IceWall, 5);
    const row = [demon(200), demon(280)];
    cast();
    await game.run(1.2);
    expect(row.map(bySpell)).toEqual([[120], [120]]);
    const [wall] = level.otherRoles;
    expect([wall.maxHp, level.getNearestFriendlyRole(row[1].node.worldPosition, 900)]).toEqual([300, wall]);
    wall.hit(new DamageValue(5000));
    expect(wall.Hp).toBe(150);
    cast();
    await game.run(1.2);
    expect([wall.isDie, level.otherRoles.length]).toEqual([true, 1]);
    // whoever stood near when it burst freezes
    expect(row[0].states).toContain(`${BuffType.Freeze}`);
    await game.run(8);
    expect([level.otherRoles, hero.Hp]).toEqual([[], 1000]);
  });

  it.each([
    ['is heard melting', 300, 750, true],
    ['has been left behind and melts unheard', 700, 750, false],
    ['is heard on a screen that still shows it', 700, 1400, true],
  ])('a wall of ice %s', async (_, way, width, isHeard) => {
    const { game, level, cast } = await caster(IceWall, 1);
    (game.services.gui as LayerManager).fit({ width, height: 1334 });
    cast();
    await game.run(1.2);
    CameraFollow.instance.place.x = level.otherRoles[0].node.x + way;
    await game.run(9);
    expect([level.otherRoles, game.speakers.heard.includes('audios/sfx/daoism_7_sl')]).toEqual([[], isHeard]);
  });

  it.each([
    [1, 12],
    [6, 18],
  ])('a thicket of quality %d holds whoever steps into it for %d seconds', async (quality, seconds) => {
    const { game, level, cast, demon } = await caster(GreenVine, quality);
    const target = demon(320);
    const late = demon(900);
    const hurt = vi.spyOn(late, 'hitDamage');
    cast();
    await game.run(1.5);
    expect(bySpell(target)).toEqual(quality === 1 ? [90, 90] : [120, 120]);
    expect(target.states).toContain(`${BuffType.RoleEntangle}`);
    expect(target.states.includes(`${BuffType.RolePoison}`)).toBe(quality >= 5);
    late.node.x = target.node.x;
    await game.run(seconds - 1);
    expect(hurt.mock.calls.length).toBeGreaterThan(seconds - 4);
    await game.run(2);
    expect(level.elements.getComponentsInChildren(GreenVineItem)).toEqual([]);
  });

  it('a dead hero casts nothing', async () => {
    const { hero, driver, cast } = await caster(Healing, 1);
    driver.onHeroDead = () => {};
    hero.hitDamage(5000);
    expect(cast()).toBe(false);
  });
});
