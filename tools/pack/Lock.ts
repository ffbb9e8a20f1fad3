import { readFileSync, rmSync, statSync, utimes, writeFileSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';

/** Milliseconds. Whoever is at it touches the file every second; on a busy machine he may be late. */
const SILENCE = 10_000;

/** Lets one process at a time do something: a file with the number of the process that is at it. */
export class Lock {
  private readonly pulse = setInterval(() => utimes(this.file, new Date(), new Date(), () => {}), 1000);

  private constructor(private readonly file: string) {}

  static async take(file: string): Promise<Lock> {
    for (let tries = 1; !claim(file); tries++) {
      if (tries === 50) console.log('Waiting for another process that draws …');
      await setTimeout(100);
    }
    return new Lock(file);
  }

  release(): void {
    clearInterval(this.pulse);
    rmSync(this.file, { force: true });
  }
}

function claim(file: string): boolean {
  try {
    writeFileSync(file, String(process.pid), { flag: 'wx' });
    return true;
  } catch (error) {
    // Windows says EPERM while the file is on its way out.
    if (!['EEXIST', 'EPERM'].includes((error as NodeJS.ErrnoException).code!)) throw error;
    if (!isHeld(file)) rmSync(file, { force: true });
    return false;
  }
}

/** A process that was stopped leaves its file behind, and another one may have its number by now. */
function isHeld(file: string): boolean {
  try {
    process.kill(Number(readFileSync(file, 'utf8')), 0);
    return Date.now() - statSync(file).mtimeMs < SILENCE;
  } catch {
    return false;
  }
}
