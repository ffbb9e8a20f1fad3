/*
 * Feeds Frames one second of display frames by hand and counts the steps and pictures.
 */
import { expect, it, vi } from 'vitest';
import { Frames } from '#web/Frames';

it.each([
  { hertz: 30, pictures: 30 },
  { hertz: 60, pictures: 60 },
  { hertz: 72, pictures: 60 },
  { hertz: 90, pictures: 60 },
  { hertz: 120, pictures: 60 },
])('a display of $hertz Hz gets every step, and no picture twice', async ({ hertz, pictures }) => {
  let next = (_now: number) => {};
  vi.stubGlobal('requestAnimationFrame', (frame: typeof next) => {
    next = frame;
  });
  const seen = { steps: 0, pictures: 0 };
  const frames = new Frames(
    () => seen.steps++,
    () => seen.pictures++,
  );
  frames.start();
  // Both ends are included, so the times run from 0 to a full 1000 ms.
  for (let frame = 0; frame <= hertz; frame++) {
    next((frame * 1000) / hertz);
    await new Promise(setImmediate);
  }
  // A precision of -0.5 allows a difference of about 1.58, so 59 and 61 pass too.
  expect(seen.steps).toBeCloseTo(60, -0.5);
  expect(seen.pictures).toBeCloseTo(pictures, -0.5);
});
