/*
 * Checks that damaged or missing downloads are asked for again, and that the asking ends. Prepared
 * answers replace the network, and fake timers skip the pauses between attempts.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { fetchJson, fetchPicture } from '#web/fetchFile';

afterEach(() => void vi.useRealTimers());

const missing = () => new Response('<html>', { status: 404 });
/**
 * A page with status 200 where data was wanted, so the status alone does not tell that the file is
 * missing.
 */
const page = () => new Response('<html>');
const broken = () => new Response('{"a');
const data = () => new Response('{"a":1}');

// The fifth attempt is the last: it may still succeed, as in the second row, or end in an error,
// as in the third.
it.each([
  ['broke off once is asked for again, past what the browser remembers', [broken, data], { a: 1 }],
  ['a host has mislaid, too', [missing, page, missing, page, data], { a: 1 }],
  ['never comes is an error, and not a game that waits for ever', [missing, missing, page, page, page], 'data.json'],
])('data that %s', async (_, answers, result) => {
  vi.useFakeTimers();
  // The mock has counted the call by the time its body runs, so the first call takes answer 0.
  const fetch = vi.fn(async (_address: string, _how: RequestInit) => answers[fetch.mock.calls.length - 1]());
  vi.stubGlobal('fetch', fetch);
  const outcome = fetchJson('data.json').catch(error => error.message.split(':')[0]);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await outcome).toEqual(result);
  const again = Array(answers.length - 1).fill('reload');
  expect(fetch.mock.calls.map(([, { cache }]) => cache)).toEqual(['default', ...again]);
});

it('half a picture is asked for again, also where the browser would show it', async () => {
  vi.useFakeTimers();
  // The header announces 16 bytes after the first 8, so the whole file has 24. The first answer
  // breaks off after 12, and since createImageBitmap accepts anything here, only the length can
  // give it away.
  const picture = new Uint8Array([...Buffer.from('RIFF'), 16, 0, 0, 0, ...Array(16).fill(7)]);
  const answers = [picture.subarray(0, 12), picture];
  vi.stubGlobal('fetch', async () => new Response(answers.shift()));
  vi.stubGlobal('createImageBitmap', async ({ size }: Blob) => size);
  const size = fetchPicture('hero.webp');
  await vi.advanceTimersByTimeAsync(5000);
  expect(await size).toBe(picture.length);
});
