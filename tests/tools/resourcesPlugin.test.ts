/*
 * Runs the plugin on a bare event emitter in place of the real watcher, with packing mocked, to
 * see that a failed pack does not stop later ones.
 */
import { EventEmitter } from 'node:events';
import path from 'node:path';
import { expect, it, vi } from 'vitest';
import { packChanges } from '#tools/packChanges.mjs';
import { resourcesPlugin } from '#tools/resourcesPlugin.mjs';

vi.mock('#tools/packChanges.mjs', () => ({ packChanges: vi.fn() }));

it('a text that is half typed is complained of, and the page shows the next change', async () => {
  const pack = vi.mocked(packChanges);
  pack.mockResolvedValueOnce({ manifest: 'before' } as any);
  // told hears both the logged errors and the types of messages to the page, so its last call
  // shows which came latest.
  const [watcher, told] = [new EventEmitter(), vi.fn()];
  await (resourcesPlugin() as any).configureServer({
    watcher,
    middlewares: { use() {} },
    ws: { send: ({ type }: { type: string }) => told(type) },
    config: { logger: { error: told } },
  });
  const change = () => watcher.emit('all', 'change', path.resolve('resources/texts/ui/Const.ts'));
  pack.mockRejectedValueOnce(new Error('Unterminated string'));
  change();
  // The failure has to arrive before the next result is queued and the next change sent.
  await vi.waitFor(() => expect(told.mock.lastCall?.[0]).toBe('Unterminated string'));
  pack.mockResolvedValueOnce({ manifest: 'after' } as any);
  change();
  await vi.waitFor(() => expect(told.mock.lastCall?.[0]).toBe('full-reload'));
});
