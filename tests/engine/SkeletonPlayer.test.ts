import { describe, expect, test } from 'vitest';
import { Skeleton } from '#engine/skeleton/Skeleton';
import type { AnimationJson } from '#engine/skeleton/SkeletonJson';
import { SkeletonPlayer } from '#engine/skeleton/SkeletonPlayer';

const picture = { width: 10, height: 10 };

/** An arm of 10 with a hand 5 further up, and two slots. */
const figure = (animations: Record<string, AnimationJson>, path = 'test/arm') =>
  new Skeleton(path, {
    bones: [
      { name: 'root' },
      { name: 'arm', parent: 'root', x: 10, rotation: 90 },
      { name: 'hand', parent: 'arm', x: 5 },
    ],
    slots: [
      { name: 'back', bone: 'root', attachment: 'a' },
      { name: 'front', bone: 'hand', attachment: 'a' },
    ],
    skins: [
      { name: 'default', attachments: { back: { a: picture }, front: { a: picture, b: picture } } },
      { name: 'gold', attachments: { front: { a: { ...picture, path: 'golden' } } } },
    ],
    events: { hit: { int: 2 } },
    animations,
  });

/** A player that writes down what it tells. */
function recorded(animations: Record<string, AnimationJson>) {
  const player = new SkeletonPlayer(figure(animations));
  const log: string[] = [];
  player.onEvent = (name, int) => log.push(`${name} ${int}`);
  player.onComplete = name => log.push(`end of ${name}`);
  player.onMissing = name => log.push(`no ${name}`);
  return { player, log };
}

const swing: AnimationJson = {
  bones: { arm: { rotate: [{ time: 0 }, { time: 1, angle: 90 }] } },
  events: [
    { time: 0, name: 'start' },
    { time: 0.5, name: 'hit' },
    { time: 1, name: 'hit', int: 3 },
  ],
};
const lap = ['start 0', 'hit 2', 'hit 3', 'end of swing'];

describe('what a figure tells', () => {
  test('events and ends come in their order, once a play and once a lap', () => {
    const { player, log } = recorded({ swing });
    player.play('swing');
    for (let i = 0; i < 90; i++) player.advance(1 / 60);
    expect(log).toEqual(lap);

    log.length = 0;
    player.play('swing', { loop: true });
    player.advance(2.6);
    expect(log).toEqual([...lap, ...lap, 'start 0', 'hit 2']);
  });

  test('speed stretches time: 0 freezes, 100 runs a whole animation in a frame', () => {
    const { player, log } = recorded({ swing });
    player.play('swing');
    player.speed = 0;
    player.advance(5);
    expect(log).toEqual([]);
    player.speed = 100;
    player.advance(1 / 60);
    expect(log).toEqual(lap);
  });

  test('an animation started by a listener takes over at once, and the old one never completes', () => {
    const hits: AnimationJson = {
      events: [
        { time: 0.2, name: 'hit' },
        { time: 0.3, name: 'hit' },
      ],
    };
    const { player, log } = recorded({ hits, swing });
    player.onEvent = name => {
      log.push(name);
      if (name === 'hit' && player.animation === 'hits') player.play('swing');
    };
    player.play('hits');
    for (let i = 0; i < 8; i++) player.advance(0.1);
    expect(log).toEqual(['hit', 'start', 'hit']);
  });

  test('a queued animation waits for the end of the running one, or of its lap, and gets the time left over', () => {
    const { player, log } = recorded({ swing, rest: { events: [{ time: 0.4, name: 'breath' }] } });
    player.play('swing', { loop: true });
    player.playNext('rest');
    player.advance(1.25);
    expect(log).toEqual(lap);
    expect([player.animation, player.position]).toEqual(['rest', 0.25]);
    player.advance(1);
    expect(log.slice(4)).toEqual(['breath 0', 'end of rest']);
    player.playNext('swing');
    expect(player.animation, 'nothing runs any more: it starts at once').toBe('swing');
  });

  test('a missing animation is reported and completes in the next step', () => {
    const { player, log } = recorded({ swing });
    player.play('dance', { loop: true });
    expect(log).toEqual(['no dance']);
    player.advance(1 / 60);
    player.advance(1 / 60);
    expect(log).toEqual(['no dance', 'end of dance']);
  });
});

describe('where a figure is', () => {
  test('bones are found by name and by path, also while an event is told', () => {
    const { player } = recorded({ swing });
    const hand = player.skeleton.bone('root/arm/hand');
    expect(hand).toBe(player.skeleton.bone('hand'));
    expect(player.point(hand)).toEqual({ x: 10, y: 5 });

    const seen: number[] = [];
    player.onEvent = (_, int) => int === 3 && seen.push(player.point(hand).x, player.point(hand).y);
    player.play('swing');
    player.advance(1);
    expect(seen[0]).toBeCloseTo(5);
    expect(seen[1]).toBeCloseTo(0);
  });

  test.each([
    ['linear', {}, 0.25, 25],
    ['stepped', { curve: 'stepped' as const }, 0.99, 0],
    ['even ease', { curve: [0, 1] as const }, 0.25, 15.6],
    ['ease in', { curve: [0, 0] as const }, 0.5, 12.5],
  ])('%s keys', (_, curve, time, x) => {
    const move = {
      bones: {
        root: {
          translate: [
            { time: 0, x: 0, ...curve },
            { time: 1, x: 100 },
          ],
        },
      },
    };
    const { player } = recorded({ move });
    player.play('move');
    player.advance(time);
    expect(player.point(0).x).toBeCloseTo(x, 0);
  });

  test('a new animation starts from the pose shown, if anybody has seen it, and turns the short way', () => {
    const still = (angle: number): AnimationJson => ({
      bones: {
        arm: {
          rotate: [
            { time: 0, angle },
            { time: 1, angle },
          ],
        },
      },
    });
    const { player } = recorded({ low: still(-80), high: still(260) });
    const hand = player.skeleton.bone('hand');
    player.play('low');
    player.advance(0.1);
    const from = player.point(hand);
    player.play('high', { mix: 0.1 });
    expect(player.point(hand).x).toBeCloseTo(from.x);
    expect(player.point(hand).y).toBeCloseTo(from.y);
    player.advance(0.05);
    expect(player.point(hand).x).toBeGreaterThan(14.9);

    player.advance(0.1);
    player.forget();
    player.play('low', { mix: 0.1 });
    expect(player.point(hand)).toEqual(from);
  });

  test('what only the new animation shows appears in its own place, as bright as it shall be', () => {
    const shown = (name: string | null, x: number, color: string): AnimationJson => ({
      bones: { hand: { translate: [{ x }] } },
      slots: { front: { attachment: [{ name }], color: [{ color }] } },
    });
    const { player } = recorded({ hidden: shown(null, -50, 'ffffffff'), appears: shown('a', 20, 'ffffff00') });
    player.play('hidden');
    player.advance(0.1);
    player.play('appears', { mix: 0.1 });
    expect([player.point(player.skeleton.bone('hand')).y, player.alpha(1)]).toEqual([25, 0]);
  });
});

test('a slot shows pictures by skin, by animation and by hand', () => {
  const show: AnimationJson = {
    slots: {
      front: {
        attachment: [
          { time: 0, name: 'b' },
          { time: 0.5, name: null },
        ],
      },
    },
    drawOrder: [{ time: 0.2, offsets: [{ slot: 'front', offset: -1 }] }, { time: 0.4 }],
  };
  const { player } = recorded({ show, rest: {} });
  const front = () => player.region(1)?.picture ?? null;
  player.setSkin('gold');
  expect(front()).toBe('test/arm/golden');

  player.play('show');
  expect(front()).toBe('test/arm/b');
  player.advance(0.3);
  expect([...player.order]).toEqual([1, 0]);
  player.advance(0.2);
  expect([...player.order]).toEqual([0, 1]);
  expect(front()).toBeNull();

  const sword = figure({}, 'test/sword').region('default', 'front', 'a');
  player.hang('front', sword);
  expect(front(), 'the animation still hides it').toBeNull();
  player.play('rest');
  expect(front()).toBe('test/sword/a');
  player.setSkin('gold');
  expect(front(), 'a new skin takes it off').toBe('test/arm/golden');
});
