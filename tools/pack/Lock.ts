import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';

/** Lets one process at a time do something: a file with the number of the process that is at it. */
export class Lock {
  private constructor(private readonly file: string) {}

  static async take(file: string): Promise<Lock> {
    while (!claim(file)) await setTimeout(100);
    return new Lock(file);
  }

  release(): void {
    rmSync(this.file, { force: true });
  }
}

function claim(file: string): boolean {
  try {
    writeFileSync(file, String(process.pid), { flag: 'wx' });
    return true;
  } catch {
    if (!isHeld(file)) rmSync(file, { force: true });
    return false;
  }
}

/** A process that was stopped leaves its file behind. */
function isHeld(file: string): boolean {
  try {
    process.kill(Number(readFileSync(file, 'utf8')), 0);
    return true;
  } catch {
    return false;
  }
}
