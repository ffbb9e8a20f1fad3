/*
 * Checks that the order of asking, and not the order of arrival, decides which font a family uses.
 */
import { expect, it, vi } from 'vitest';
import { Fonts } from '#web/letters/Fonts';

it('writes in the fonts that were asked for last, whichever come first', async () => {
  // Holds each download open until the test lets it arrive; here english, asked for last, comes
  // first.
  const arrive = new Map<string, () => void>();
  vi.stubGlobal('document', { fonts: { add() {} } });
  vi.stubGlobal('fetch', (file: string) => new Promise(done => arrive.set(file, () => done(new Response('')))));
  vi.stubGlobal(
    'FontFace',
    class {
      load = async () => this;
    },
  );
  const fonts = new Fonts();
  const load = (data: string) => fonts.load([{ family: 'label', data }], '');
  const both = [load('chinese.woff2'), load('english.woff2')];
  for (const file of ['english.woff2', 'chinese.woff2']) {
    arrive.get(file)!();
    // Lets the waiting promises run on before the next file arrives.
    await new Promise(setImmediate);
  }
  await Promise.all(both);
  expect(fonts.family('label')).toBe('english, serif');
});
