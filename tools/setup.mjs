/**
 * Makes the workplace ready: installs the packages when they are missing or older than the lock file. Runs before everything
 * else, so it uses nothing but Node.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, statSync, utimesSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`Cinnabar Night needs Node.js 20.19 or later; this is ${process.version}.`);
  process.exit(1);
}

const root = fileURLToPath(new URL('..', import.meta.url));
/** Where npm writes what it has installed. */
const installed = `${root}node_modules/.package-lock.json`;

if (!existsSync(installed) || statSync(installed).mtimeMs < statSync(`${root}package-lock.json`).mtimeMs) {
  console.log('Installing the packages …');
  // Interrupted, npm takes away what it has brought so far: whoever starts again at once must not meet it.
  process.on('SIGINT', () => {});
  const { status } = spawnSync('npm', ['install', '--include=dev', '--no-audit', '--no-fund'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) {
    console.error('The packages could not be installed; npm says why above.');
    process.exit(1);
  }
  utimesSync(installed, new Date(), new Date());
}
