/**
 * Runs a script that plays the game without a page: node tools/play.mjs <script.ts> [arguments]
 * Its default export is called with the arguments and with `onAllCores`. What has changed is drawn first; then all code is put into
 * one file, which starts sooner than module by module and plays a third faster.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'vite';
import { root } from './moduleRunner.mjs';
import { onAllCores } from './onAllCores.mjs';
import { packChanges } from './packChanges.mjs';

const [script, ...args] = process.argv.slice(2);
if (!script) {
  console.error('Usage: node tools/play.mjs <script.ts> [arguments]');
  process.exit(2);
}
await packChanges();
const folder = mkdtempSync(path.join(root, 'build/play-'));
process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
process.once('SIGINT', () => process.exit(130));
await build({
  root,
  configFile: false,
  mode: 'development',
  logLevel: 'warn',
  resolve: { tsconfigPaths: true },
  build: {
    ssr: path.resolve(script),
    outDir: folder,
    sourcemap: true,
    // Components can be looked up by the names of their classes.
    rolldownOptions: { output: { keepNames: true, entryFileNames: 'script.js' }, checks: { bundlerTimings: false } },
  },
});
process.setSourceMapsEnabled(true);
const file = pathToFileURL(path.join(folder, 'script.js')).href;
const { default: main } = await import(file);
await main(args, (name, orders, worthwhile) => onAllCores(file, name, orders, worthwhile));
