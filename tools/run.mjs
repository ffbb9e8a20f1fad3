/**
 * Runs one of our TypeScript files in Node: node tools/run.mjs <script.ts> [arguments]
 * The file's default export, if it has one, is called with the arguments.
 */
import path from 'node:path';
import { openModuleRunner } from './moduleRunner.mjs';

const [script, ...args] = process.argv.slice(2);
if (!script) {
  console.error('Usage: node tools/run.mjs <script.ts> [arguments]');
  process.exit(2);
}
process.argv.splice(1, 2, path.resolve(script));

const modules = await openModuleRunner();
try {
  const { default: main } = await modules.import(path.resolve(script));
  await main?.(args, modules);
} catch (error) {
  console.error(error);
  // A browser or a server that is still open would keep it from ending.
  process.exit(1);
}
await modules.close();
