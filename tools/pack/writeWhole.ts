import { renameSync, writeFileSync } from 'node:fs';

/** Writes a file so that others who read it meanwhile find it old or new, never half written. */
export function writeWhole(file: string, content: string | Uint8Array): void {
  writeFileSync(`${file}.${process.pid}`, content);
  renameSync(`${file}.${process.pid}`, file);
}
