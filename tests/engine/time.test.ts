import { beforeEach, expect, test } from 'vitest';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Timers } from '#engine/services/Timers';
import { tween } from '#engine/time/Tweens';
import { freshEngine } from './support';

let game: ReturnType<typeof freshEngine>;
beforeEach(() => {
  game = freshEngine();
});

test('schedules fire after their time, never at once, and wait while their component is off', () => {
  const part = game.root.add(new Node()).addComponent(Component);
  const fired: string[] = [];
  part.scheduleOnce(() => fired.push('zero'));
  expect(fired).toEqual([]);
  game.run();
  expect(fired.splice(0)).toEqual(['zero']);

  let ticks = 0;
  part.schedule(() => ticks++, 1);
  game.run(59);
  expect(ticks).toBe(0);
  game.run(1);
  expect(ticks).toBe(1);
  game.run(60 * 9);
  expect(ticks, 'ten seconds are ten ticks').toBe(10);
  part.enabled = false;
  game.run(120);
  expect(ticks).toBe(10);
  part.enabled = true;
  game.run(60);
  expect(ticks).toBe(11);
  part.node.destroy();
  game.run(120);
  expect(ticks).toBe(11);
});

test('a schedule made before the node was ever shown counts from the call', () => {
  const part = new Node().addComponent(Component);
  let fired = false;
  part.scheduleOnce(() => (fired = true), 0.5);
  game.run(30);
  expect(fired).toBe(true);
});

test('one callback has one timer, and may end or renew it from within', () => {
  const timers = new Timers(game.engine);
  let calls = 0;
  const poll = () => {
    calls++;
    if (calls === 2) timers.unschedule(poll);
    else timers.schedule(poll, 1);
  };
  timers.schedule(poll, 1);
  timers.schedule(poll, 1);
  game.run(60 * 5);
  expect(calls).toBe(2);

  let rings = 0;
  const ring = () => rings++;
  timers.schedule(ring, 1);
  timers.schedule(ring, 1, 'real');
  game.run(60);
  expect(rings, 'also when it changes to the other clock').toBe(1);
});

test('the battle speed moves game time; holds stop it; real time goes on', () => {
  const timers = new Timers(game.engine);
  const { time } = game.engine;
  let seconds = 0;
  let real = 0;
  timers.schedule(() => seconds++, 1);
  timers.schedule(() => real++, 1, 'real');
  time.target = 1.5;
  game.run(120);
  expect([seconds, real]).toEqual([3, 2]);

  time.hold('pause');
  time.hold('hint', 0.01);
  expect(time.value, 'the lowest hold counts').toBe(0);
  time.target = 1;
  game.run(120);
  expect([seconds, real], 'a new target waits').toEqual([3, 4]);
  time.release('pause');
  expect(time.value).toBe(0.01);
  time.release('hint');
  game.run(60);
  expect(seconds).toBe(4);

  time.slowMotion(0.5, 0.25);
  game.run(120);
  expect(time.value, 'half a second of game time takes two real ones').toBe(1);
  expect(seconds).toBe(4);

  time.standStill(0.05);
  expect(time.value).toBe(0);
  game.run(3);
  expect(time.value, 'a blink later everything goes on').toBe(1);

  time.slowMotion(0.1, 0.5);
  time.slowMotion(0.1, 0.2);
  game.run(60);
  expect(time.value, 'slow motion on slow motion is over after half a second, as if it were the only one').toBe(1);
});

test('tweens: parts follow each other without losing time, and end exactly', () => {
  const node = game.root.add(new Node());
  const log: string[] = [];
  tween(node)
    .to(0.5, { x: 10, scale: { x: 2 } }, { easing: 'sineOut' })
    .by(0.5, { x: 5 })
    .delay(1)
    .call(() => log.push(`at ${node.x}`))
    .start();
  game.run(60);
  expect(node.x).toBeCloseTo(15);
  expect(node.scale).toEqual({ x: 2, y: 1 });
  game.run(61);
  expect(log).toEqual(['at 15']);
});

test('tweens: rounds, parallel ones, stopping, targets that are gone', () => {
  const node = game.root.add(new Node());
  tween(node).by(1, { y: 20 }).by(1, { y: -20 }).repeat().start();
  game.run(60 * 7);
  expect(node.y).toBeCloseTo(20, 3);
  game.engine.tweens.stop(node);
  game.run(60);
  expect(node.y).toBeCloseTo(20, 3);

  let done = 0;
  tween(node)
    .parallel(tween(node).to(0.2, { x: 1 }), tween(node).to(0.6, { opacity: 0 }))
    .call(() => done++)
    .start();
  game.run(30);
  expect([node.x, done]).toEqual([1, 0]);
  game.run(10);
  expect([node.opacity, done]).toEqual([0, 1]);

  const record = { fill: 0 };
  const shares: number[] = [];
  tween(record)
    .to(0, { fill: 1 }, { onUpdate: share => shares.push(share) })
    .call(() => done++)
    .start();
  game.run();
  expect([record.fill, done, shares]).toEqual([1, 2, [1]]);

  const stopper = tween(node).to(0.1, { x: 50 });
  stopper
    .call(() => stopper.stop())
    .call(() => done++)
    .start();
  game.run(20);
  expect(done, 'what follows a stop does not happen').toBe(2);

  tween(node)
    .to(1, { x: 100 })
    .call(() => done++)
    .start();
  node.destroy();
  game.run(90);
  expect([node.x, done]).toEqual([50, 2]);
});
