import { afterEach, expect, it, vi } from 'vitest';
import { fetchJson } from '#web/fetchFile';

afterEach(() => void vi.useRealTimers());

it.each([
  ['broke off once is asked for again, past what the browser remembers', ['{"a', '{"a":1}'], { a: 1 }, 2],
  ['is a page of the host is an error, and not a game that waits for ever', ['<html>'], 'data.json', 5],
])('data that %s', async (_, answers, result, asked) => {
  vi.useFakeTimers();
  const fetch = vi.fn(
    async (_address: string, _how: RequestInit) => new Response(answers[fetch.mock.calls.length - 1] ?? answers.at(-1)),
  );
  vi.stubGlobal('fetch', fetch);
  const outcome = fetchJson('data.json').catch(error => error.message.split(':')[0]);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await outcome).toEqual(result);
  expect(fetch.mock.calls.map(([, { cache }]) => cache)).toEqual(['default', ...Array(asked - 1).fill('reload')]);
});
