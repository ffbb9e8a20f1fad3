import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import path from 'node:path';
import { setTimeout } from 'node:timers/promises';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome.exe', 'msedge.exe'];
/** Where browsers live that no PATH names. */
const places = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  `${process.env.PROGRAMFILES}\\Google\\Chrome\\Application\\chrome.exe`,
  `${process.env['PROGRAMFILES(X86)']}\\Microsoft\\Edge\\Application\\msedge.exe`,
];

/** The browser for the tests: the one named by CHROMIUM, else the machine's own, else Debian's package where we may install it. */
export async function findChromium(): Promise<string> {
  const found = process.env.CHROMIUM || installed();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync('/etc/debian_version')) await install();
  const now = installed();
  if (!now) throw new Error('There is no Chromium: install it, or set CHROMIUM to the path of the program.');
  return now;
}

/** Somebody else may be installing something: then this waits. */
async function install(): Promise<void> {
  console.log('Installing Chromium for the browser tests …');
  // The list of packages knows no waiting: it refuses whoever comes second.
  for (let tries = 0; /\block\b/.test(apt('update').stderr) && tries < 60; tries++) await setTimeout(2000);
  const { status, stderr } = apt('install', '--yes', '--no-install-recommends', 'chromium');
  if (status !== 0) console.error(stderr);
}

function apt(...words: string[]) {
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive', LC_ALL: 'C' };
  return spawnSync('apt-get', ['--option', 'DPkg::Lock::Timeout=600', ...words], {
    env,
    encoding: 'utf8',
    stdio: ['ignore', 'ignore', 'pipe'],
  });
}

function installed(): string | undefined {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  return [...folders.flatMap(folder => names.map(name => path.join(folder, name))), ...places].find(isProgram);
}

function isProgram(file: string): boolean {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
