import { describe, expect, test } from 'vitest';
import type { Figure } from '#drawing/Figure';
import { Skeleton } from '#engine/skeleton/Skeleton';

const builders = import.meta.glob<{ default: () => Figure }>('../../resources/spine/Role/{Enemy,Pet}/*.ts', {
  eager: true,
});

const figure = (name: string) =>
  new Skeleton(name, builders[`../../resources/spine/Role/${name}.ts`].default().skeleton);

const keys = (letter: string, count: number) => Array.from({ length: count }, (_, i) => `${letter}${i + 1}`);

/** What a skill plays beside the animations that all have; the Headmaster's skill has four of its own. */
const extra: Record<string, string[]> = {
  d4: ['attack1'],
  d7: ['idle1_1', 'idle2', 'walk2'],
  d9: ['defend', 'defend2'],
  j6: ['defend', 'defend2'],
  j9: ['walk2'],
  j12: ['walk2', 'hide', 'show'],
  j13: ['run'],
  b5: ['attack2_1', 'attack2_2', 'attack2_3', 'attack2_4'],
};
/** Blows of animations that strike more or less often than once. The game only listens to those that strike at all. */
const blows: Record<string, number> = {
  'j11 attack': 3,
  'j11 attack2': 3,
  'b3 attack': 4,
  'b4 attack2': 3,
  'd4 attack2': 0,
  'd7 attack2': 0,
};

function strikes(skeleton: Skeleton, animation: string, wanted: number) {
  const { events, duration } = skeleton.animations.get(animation)!;
  const hits = events.filter(event => event.name === 'attack');
  expect(hits, animation).toHaveLength(wanted);
  if (wanted < 2) return;
  const [count, ...more] = events.filter(event => event.name === 'attackCount');
  expect([count.int, more.length], animation).toEqual([wanted, 0]);
  expect(count.time).toBeLessThan(hits[0].time);
  expect(hits[wanted - 1].time).toBeLessThan(duration);
}

describe('demons', () => {
  test.each([...keys('d', 12), ...keys('j', 13), ...keys('b', 6)])('%s can do all that the game asks of it', key => {
    const skeleton = figure(`Enemy/${key}`);
    const skill = key === 'b5' ? [] : ['attack2'];
    const all = ['idle', 'walk', 'attack', 'die', ...skill, ...(extra[key] ?? [])];
    expect([...skeleton.animations.keys()].sort()).toEqual(all.sort());
    for (const animation of ['attack', ...skill]) strikes(skeleton, animation, blows[`${key} ${animation}`] ?? 1);
  });

  test('the last look at a doll is without its mask, after a dash that is over in 650 ms', () => {
    expect(figure('Enemy/d7').animations.get('attack2')!.duration).toBeGreaterThan(0.65);
  });

  test('the medicine flows for as long as its beam', () => {
    const { events, duration } = figure('Enemy/b6').animations.get('attack2')!;
    // the beam needs a quarter of a second to hurt, and then six gulps of 300 ms
    expect(duration - events[0].time).toBeGreaterThan(0.25 + 6 * 0.3);
  });
});

describe('pets', () => {
  /** These send three small ones where others send one. */
  const volleys = [1, 6];

  test.each(Array.from({ length: 27 }, (_, i) => i + 1))('pet_%i can do all that the game asks of it', pet => {
    const skeleton = figure(`Pet/pet_${pet}`);
    expect([...skeleton.animations.keys()]).toEqual(['1_idle_f', '2_walk_f', '6_attack1_f', '7_attack2_f']);
    strikes(skeleton, '6_attack1_f', 1);
    strikes(skeleton, '7_attack2_f', volleys.includes(pet) ? 3 : 1);
  });
});
