import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import path from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome.exe', 'msedge.exe'];
/** Where browsers live that no PATH names. */
const places = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  `${process.env.PROGRAMFILES}\\Google\\Chrome\\Application\\chrome.exe`,
];

/** The browser for the tests: the one named by CHROMIUM, else the machine's own, else Debian's package where we may install it. */
export function findChromium(): string {
  const found = process.env.CHROMIUM || installed();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync('/etc/debian_version')) {
    console.log('Installing Chromium for the browser tests …');
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    for (const step of ['update', 'install --yes --no-install-recommends chromium']) {
      spawnSync('apt-get', ['--quiet', ...step.split(' ')], { env, stdio: ['ignore', 'ignore', 'inherit'] });
    }
  }
  const now = installed();
  if (!now) throw new Error('The browser tests need Chromium: install it, or set CHROMIUM to the path of the program.');
  return now;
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
