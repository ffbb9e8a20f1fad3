import path from 'node:path';
import { openModuleRunner, root } from './moduleRunner.mjs';

/** Draws what has changed and says what is wrong with it. */
export async function packChanges() {
  const modules = await openModuleRunner();
  try {
    const { Packer } = await modules.import(path.join(root, 'tools/pack/Packer.ts'));
    /** @type {import('./pack/Packer').Report} */
    const report = await new Packer(root).pack();
    for (const fault of report.faults) console.error(fault);
    return report;
  } finally {
    await modules.close();
  }
}
