import { describe, expect, test } from 'vitest';
import hub from '#audios/sfx/hub';
import { EnemyStateType } from '#battle/enemies/enemyKinds';
import { weaponMoves } from '#battle/hero/weaponMoves';
import demons from '#config/game/monster_ty';
import type { Figure } from '#drawing/Figure';
import { Skeleton } from '#engine/skeleton/Skeleton';
import { loudnessOf, onPhone, peakOf } from '#engine/sound/levels';
import { RATE, type Samples } from '#engine/sound/Wave';
import { WeaponType } from '#frame/types/WeaponData';
import { vell } from '#frame/vell';
import { makeWave, soundPaths, urgentSounds } from '#resources/sounds';
import { openHunt } from '#tests/battle/demons/openHunt';
import { earwitness } from '#tests/battle/earwitness';
import { openDuel } from '#tests/battle/hero/openDuel';

const isMusic = (path: string) => path.startsWith('audios/bg/');
const nameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/** What is wrong with a sound: the names of all faults that are true. */
const faults = (found: Record<string, boolean>) => Object.keys(found).filter(fault => found[fault]);

const hasHoles = (sound: Samples) => sound.some(sample => !Number.isFinite(sample));

test.each(soundPaths().filter(path => !isMusic(path)))('%s is heard and does not hurt', path => {
  const { channels } = makeWave(path)!;
  const [sound] = channels;
  const seconds = sound.length / RATE;
  const loudness = loudnessOf(channels, 0.2);
  // Eleven effects are heard at once; in a battle none may keep its place for long.
  const isInBattle = urgentSounds().includes(path) && !(nameOf(path) in hub);
  expect(
    faults({
      'more than one channel': channels.length > 1,
      holes: hasHoles(sound),
      'too short': seconds < 0.05,
      'too long': seconds > (isInBattle ? 2.5 : 5),
      'too soft': !(loudness > -31),
      'too loud': loudness > -13 || peakOf(sound) > 0.5,
      'breaks off': Math.abs(sound[sound.length - 1]) > 0.002,
    }),
  ).toEqual([]);
});

/** The step from the last sample to the first is longer than any near it. */
function clicks(sound: Samples): boolean {
  const step = (i: number) => Math.abs(sound.at(i)! - sound.at(i - 1)!);
  const near = Array.from({ length: 200 }, (_, i) => Math.max(step(i + 1), step(-1 - i)));
  return step(0) > 1.5 * Math.max(...near) + 0.001;
}

test.each(soundPaths().filter(isMusic))('%s goes round without a seam', path => {
  const { channels } = makeWave(path)!;
  const seconds = channels[0].length / RATE;
  expect(
    faults({
      'not in stereo': channels.length !== 2,
      holes: channels.some(hasHoles),
      'not as long as a loop': seconds < 45 || seconds > 75,
      'another loudness than the others': Math.abs(loudnessOf(channels) + 23) > 0.5,
      'too high peaks': Math.max(...channels.map(peakOf)) > 0.9,
      'clicks as it begins again': channels.some(clicks),
    }),
  ).toEqual([]);
});

test.each([WeaponType.sword, WeaponType.spear, WeaponType.axe])('no two strokes of weapon %i are the same', weapon => {
  const { sound, heavySound } = weaponMoves[weapon as WeaponType.sword];
  expect([sound, heavySound].map(name => makeWave(`audios/sfx/${name}`)!.varies)).toEqual([true, true]);
});

const figures = import.meta.glob<() => Figure>('/resources/spine/Role/{Hero,Enemy}/*.ts', {
  eager: true,
  import: 'default',
});

/** Seconds after the beginning of an animation at which it hits. */
function hitsOf(figure: string, animation: string): number[] {
  const skeleton = new Skeleton(figure, figures[`/resources/spine/Role/${figure}.ts`]().skeleton);
  return skeleton.animations
    .get(animation)!
    .events.filter(event => event.name === 'attack')
    .map(event => event.time);
}

/** Of these moments of a sound, in seconds, those at which nothing strikes. */
function silentAt(name: string, moments: number[]): number[] {
  const [sound] = makeWave(`audios/sfx/${name}`)!.channels;
  const loudness = (from: number, to: number) =>
    peakOf(sound.subarray(Math.max(0, (from + 0.001) * RATE), Math.max(1, to * RATE)));
  return moments.filter(at => !(loudness(at, at + 0.04) > 1.2 * loudness(at - 0.02, at)));
}

const HERO = 'Hero/hero_1';
/** Those whose blow is heard from the beginning of their movement. */
const HEARD_EARLY = ['d1', 'b4'];

test.each([
  ...Object.values(weaponMoves).map(moves => [moves.sound, HERO, moves.normal, moves.soundDelay] as const),
  ...Object.values(weaponMoves)
    .filter(moves => moves.heavy !== moves.normal)
    .map(moves => [moves.heavySound, HERO, moves.heavy, moves.heavySoundDelay] as const),
  ...Object.entries(demons)
    .filter(([key, { AttackType }]) => AttackType === 1 || HEARD_EARLY.includes(key))
    .map(
      ([key, { AttackAudio, AttackAudioDelay }]) => [AttackAudio, `Enemy/${key}`, 'attack', AttackAudioDelay] as const,
    ),
])('%s is loudest when %s hits with %s', (name, figure, animation, delay) => {
  const hits = hitsOf(figure, animation).map(hit => hit - delay);
  expect(silentAt(name, hits), 'hits without a sound').toEqual([]);
});

/** When, in seconds, a phone plays the loudest part of a sound. */
function loudestAt(name: string): number {
  const sound = onPhone(makeWave(`audios/sfx/${name}`)!.channels[0]);
  const [part, step] = [0.03 * RATE, 0.01 * RATE];
  const force = (from: number) => sound.subarray(from, from + part).reduce((sum, sample) => sum + sample ** 2, 0);
  const forces = Array.from({ length: Math.ceil(sound.length / step) }, (_, i) => force(i * step));
  return 0.01 * forces.indexOf(Math.max(...forces));
}

test.each(
  Object.entries(demons)
    .filter(([key, { AttackType }]) => AttackType === 0 && !HEARD_EARLY.includes(key))
    .map(([, { AttackAudio }]) => AttackAudio),
)('%s, which is heard as the blow lands, is loudest then', name => {
  expect(loudestAt(name)).toBeLessThan(0.1);
});

// He draws back in slow motion, and sounds don't.
describe.each([1, 1.5])('at battle speed x%f', speed => {
  test.each([
    ['sword_3', { melee: 1 }, 100],
    ['spear_3', { melee: 4 }, 100],
    ['axe_3', { melee: 7 }, 100],
    ['tailsman_2', { artifact: 10 }, 290],
    ['bell_2', { artifact: 13 }, 290],
    ['orb_2', { artifact: 16 }, 290],
  ])('%s is heard as a charged attack hits', async (sound, weapon, distance) => {
    const { game, hero, demon } = await openDuel(weapon);
    vell.game.target = speed;
    demon(distance);
    const ear = earwitness(game);
    const blows = ear.blowsOf(hero.anim, () => hero.isBodyguard);
    hero.setNextAttackCharge(1.6, 20);
    await game.run(2.5);
    expect(blows).not.toEqual([]);
    // In a faster battle the blows after the first come sooner than the sound has them.
    const heard = speed === 1 ? blows : blows.slice(0, 1);
    expect(silentAt(sound, ear.placesIn(sound, heard)), 'blows without a sound').toEqual([]);
  });
});

test.each(['b2', 'b3'])('the great attack of %s is heard as it hits', async id => {
  const { game, demon } = await openHunt();
  const boss = await demon(id, 400);
  boss.setOpenChase(true);
  const ear = earwitness(game);
  const blows = ear.blowsOf(boss.anim, () => boss.state === EnemyStateType.skill);
  await game.run(6);
  expect(blows).not.toEqual([]);
  expect(silentAt(`${id}_j`, ear.placesIn(`${id}_j`, blows)), 'blows without a sound').toEqual([]);
});
