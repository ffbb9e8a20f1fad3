import { describe, expect, it } from 'vitest';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import type { HeroRole } from '#battle/hero/HeroRole';
import type { SpineAnim } from '#battle/SpineAnim';
import { BuffType } from '#battle/states/BuffType';
import demons from '#config/game/monster_ty';
import { AdditionInfo, AdditionType } from '#frame/types/AdditionInfo';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { openHunt } from './demons/openHunt';
import { earwitness } from './earwitness';
import { openDuel } from './hero/openDuel';

async function until(game: HeadlessGame, isSo: () => boolean): Promise<void> {
  for (let step = 0; step < 3600 && !isSo(); step++) await game.run(1 / 60);
  expect(isSo()).toBe(true);
}

/** Seconds until a figure strikes, if this is its movement and it hasn't struck yet. */
function untilBlow({ anim }: SpineAnim, movement: string): number | null {
  if (anim.animation !== movement) return null;
  const { skeleton, position } = anim.player!;
  const left = skeleton.animations.get(movement)!.events.find(({ name }) => name === 'attack')!.time - position;
  return left > -1 / 60 ? left : null;
}
const drawsBack = (anim: SpineAnim, movement: string) => {
  const left = untilBlow(anim, movement);
  return left !== null && left > 0 && left < 0.1;
};

describe('who is heard striking strikes', () => {
  const stops: ((demon: EnemyRole) => void)[] = [
    demon => demon.addBuff(BuffType.Freeze),
    demon => demon.addBuff(BuffType.RoleDizziness, 1),
    demon => demon.reduceToughness(1000),
    demon => demon.hitDamage(demon.Hp),
  ];

  it.each([
    ...Object.keys(demons).map(id => [id, 'attack']),
    ...['j5', 'j7', 'b1', 'b2', 'b3', 'b4', 'b6'].map(id => [id, 'attack2']),
  ])('%s, frozen, stunned, knocked down and killed before the blow of its %s', async (id, movement) => {
    const { game, demon } = await openHunt({ chance: () => 0.3 });
    const ear = earwitness(game);
    const sound = movement === 'attack' ? id : `${id}_j`;
    let hunter = await demon(id, 300);
    hunter.setOpenChase(true);
    const blows = ear.blowsOf(hunter.anim, () => untilBlow(hunter.anim, movement) !== null);
    await until(game, () => blows.length === 1);
    const [place] = ear.placesIn(sound, blows);

    for (const stop of stops) {
      await until(game, () => drawsBack(hunter.anim, movement));
      stop(hunter);
      await game.run(1);
    }
    // The next one has the same body.
    const before = blows.length;
    hunter = await demon(id, 300);
    hunter.setOpenChase(true);
    await until(game, () => blows.length > before);
    await game.run(0.1);
    expect(ear.compare(sound, place, blows)).toEqual({ strikes: blows.length, withoutBlow: 0, silentBlows: 0 });
  });

  const attacks = (ratio: number) => (demon: EnemyRole) =>
    demon.addition(new AdditionInfo(AdditionType.AttackSpeed, ratio));
  it.each<[string, (demon: EnemyRole) => void]>([
    ['that attacks twice as fast', attacks(1)],
    ['that attacks at half its speed', attacks(-0.5)],
    ['in a battle that the player has made faster', () => void (vell.game.target = 1.5)],
  ])('a demon %s', async (_, change) => {
    const { game, demon } = await openHunt();
    const ear = earwitness(game);
    const doctor = await demon('j4', 300);
    doctor.setOpenChase(true);
    const blows = ear.blowsOf(doctor.anim, () => true);
    await until(game, () => blows.length === 1);
    const [place] = ear.placesIn('j4', blows);
    await game.run(1);
    change(doctor);
    await until(game, () => blows.length === 4);
    await game.run(0.1);
    expect(ear.compare('j4', place, blows)).toEqual({ strikes: 4, withoutBlow: 0, silentBlows: 0 });
  });

  it.each<[string, object, number, string]>([
    ['attack_sword_1_1', { melee: 1 }, 100, 'sword_1'],
    ['attack_sword_1_2', { melee: 1 }, 100, 'sword_2'],
    ['attack_spear_1_2', { melee: 4 }, 100, 'spear_2'],
    ['attack_axe_1_2', { melee: 7 }, 100, 'axe_2'],
    ['attack_tailsman_1', { artifact: 10 }, 290, 'tailsman_1'],
    ['attack_bell_1', { artifact: 13 }, 290, 'bell_1'],
    ['attack_orb_1', { artifact: 16 }, 290, 'orb_1'],
  ])('the hero, who dodges, is stunned and falls during his %s', async (movement, weapon, distance, sound) => {
    const { game, hero, demon } = await openDuel(weapon);
    const ear = earwitness(game);
    const target = demon(distance);
    const blows = ear.blowsOf(hero.anim, () => untilBlow(hero.anim, movement) !== null);
    await until(game, () => blows.length === 1);
    const [place] = ear.placesIn(sound, blows);

    const stops: ((hero: HeroRole) => void)[] = [
      () => hero.dodge(1),
      () => hero.addBuff(BuffType.Dizziness, 1),
      () => hero.hitDamage(1e6),
    ];
    for (const stop of stops) {
      await until(game, () => drawsBack(hero.anim, movement));
      stop(hero);
      await game.run(1);
      target.node.x = hero.node.x + distance;
    }
    expect(ear.compare(sound, place, blows)).toEqual({ strikes: blows.length, withoutBlow: 0, silentBlows: 0 });
  });
});
