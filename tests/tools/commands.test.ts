/*
 * Checks how the command line tools fail: with a reason and an exit code, and with a refusal of
 * malformed numbers.
 */
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect, it } from 'vitest';
import { wholeNumbers } from '#tools/wholeNumbers';

it('a tool that fails says why and ends, whatever it has left open', () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'tool-'));
  const script = path.join(folder, 'shot.ts');
  // The open server would keep the process alive after the throw. If the runner did not end it,
  // spawnSync would stop it after 30 seconds and status would be null, not 1.
  writeFileSync(
    script,
    `import { createServer } from 'node:http';
     createServer().listen(0);
     export default () => { throw new Error('There is no "UISeting"'); };`,
  );
  const { status, stderr } = spawnSync(process.execPath, ['tools/run.mjs', script], {
    encoding: 'utf8',
    timeout: 30_000,
  });
  rmSync(folder, { recursive: true });
  expect([status, stderr]).toEqual([1, expect.stringContaining('There is no "UISeting"')]);
});

it('an option that wants a number takes nothing else', () => {
  expect(wholeNumbers({ levels: '130', seed: '1' })).toEqual({ levels: 130, seed: 1 });
  // parseInt would take this for 11, so the whole text has to be checked.
  expect(() => wholeNumbers({ levels: '11-13', seed: '1' })).toThrow('--levels wants a whole number, not "11-13"');
});
