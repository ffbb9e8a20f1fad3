import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';

/** Tells by their content whether files are still what they were. Each file is read once, as a module is loaded once. */
export class FileStates {
  private readonly hashes = new Map<string, string>();

  constructor(private readonly project: string) {}

  /** The content of all these files, named by their paths in the project, as one hash. */
  of(files: string[]): string {
    const all = createHash('sha1');
    for (const file of files) all.update(this.hashOf(file));
    return all.digest('hex');
  }

  private hashOf(file: string): string {
    let hash = this.hashes.get(file);
    if (hash === undefined) {
      const place = path.join(this.project, file);
      hash = existsSync(place) ? createHash('sha1').update(readFileSync(place)).digest('hex') : 'gone';
      this.hashes.set(file, hash);
    }
    return hash;
  }
}
