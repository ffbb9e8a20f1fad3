import { build, type Rolldown, transformWithOxc } from 'vite';
import { expect, test } from 'vitest';

test('iPhones with iOS 16.0 can read every script of the built game', async () => {
  const { output } = (await build({ logLevel: 'warn', build: { write: false } })) as Rolldown.RolldownOutput;
  const scripts = output.filter(({ fileName }) => fileName.endsWith('.js'));
  const unreadable: string[] = [];
  for (const script of scripts) {
    const code = script.type === 'chunk' ? script.code : String(script.source);
    // The compiler knows what is too new for them: it would write that in another way.
    const [asItIs, forThem] = await Promise.all(
      ['esnext', 'safari16'].map(target => transformWithOxc(code, script.fileName, { target })),
    );
    // For looking back in an expression there is no other way.
    if (forThem.code !== asItIs.code || /\(\?<[=!]/.test(code)) unreadable.push(script.fileName);
  }
  expect(scripts.map(({ fileName }) => fileName.replace(/.*\/|-.*/g, ''))).toContain('waveWorker');
  expect(unreadable).toEqual([]);
});
