import path from 'node:path';
import { Packer } from './pack/Packer';

/** Draws everything under `resources/` that has changed: npm run pack */
export default async function pack() {
  const start = performance.now();
  const { manifest, faults, drawn } = await new Packer(path.resolve()).pack();
  for (const fault of faults) console.error(fault);
  const [pictures, figures, sheets] = [manifest.pictures, manifest.skeletons, manifest.atlases].map(
    it => Object.keys(it).length,
  );
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  console.log(`${pictures} pictures, ${figures} figures, ${sheets} sheets; ${drawn} sources drawn in ${seconds} s`);
}
