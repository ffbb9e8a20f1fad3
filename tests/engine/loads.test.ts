import { expect, test } from 'vitest';
import { freshEngine } from './support';

test('results come in a later step, in the order of asking; failures are reported, not thrown', async () => {
  const { engine, run } = freshEngine();
  const log: string[] = [];
  const ask = (name: string, work: () => unknown) =>
    engine.loads.ask(
      work,
      () => log.push(name),
      reason => log.push(`${name}: ${reason}`),
    );
  let finish = (_: unknown) => {};
  ask('slow', () => new Promise(done => (finish = done)));
  ask('broken', () => {
    throw new Error('no such file');
  });
  ask('quick', () => 1);
  expect(log).toEqual([]);
  run();
  expect(log.splice(0)).toEqual(['broken: no such file', 'quick']);
  finish(0);
  await null;
  ask('late', () => 1);
  run();
  expect(log).toEqual(['slow', 'late']);
});
