import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';

/** Tells by their content whether files are still what they were. Each file is read once, as a module is loaded once. */
export class FileStates {
  private readonly hashes = new Map<string, string>();

  /** The content of all these files as one hash. */
  of(files: string[]): string {
    const all = createHash('sha1');
    for (const file of files) all.update(this.hashOf(file));
    return all.digest('hex');
  }

  private hashOf(file: string): string {
    let hash = this.hashes.get(file);
    if (hash === undefined) {
      hash = existsSync(file) ? createHash('sha1').update(readFileSync(file)).digest('hex') : 'gone';
      this.hashes.set(file, hash);
    }
    return hash;
  }
}
