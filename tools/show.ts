import { writeFileSync } from 'node:fs';
import path from 'node:path';
import type { Picture } from '#drawing/Picture';
import { canvasOf } from './canvasOf';
import { contactSheet, type Shown } from './contactSheet';
import { drawingFonts } from './fonts/drawingFonts';
import type { ModuleRunner } from './moduleRunner.mjs';
import { readSource } from './pack/readSource';
import { findSources } from './pack/Source';

/**
 * Draws one picture, or everything below a folder or of a figure as a contact sheet:
 *   node tools/run.mjs tools/show.ts <path> <out.png> [pixels for a design unit]
 */
const usage = 'Usage: node tools/run.mjs tools/show.ts Texture/PropIcon[/name] out.png [density]';

export default async function show([wanted, out, density]: string[], modules: ModuleRunner) {
  if (!wanted || !out) throw new Error(usage);
  const asked = wanted.replace(/^(.*\/)?resources\//, '').replace(/(\/|\.ts|\.svg)$/, '');
  const fonts = await drawingFonts(path.resolve('build/cache'));
  const drawn: Shown[] = [];
  for (const [name, picture] of await picturesAt(asked, modules)) {
    try {
      drawn.push({ name: name.slice(asked.length + 1), canvas: canvasOf(picture, Number(density) || 1, fonts) });
    } catch (error) {
      console.error(`${name}: ${(error as Error).message}`);
    }
  }
  if (drawn.length === 0) throw new Error(`Nothing is drawn at ${asked}`);
  const image = drawn.length === 1 ? drawn[0].canvas : contactSheet(drawn);
  writeFileSync(out, image.toBuffer('image/png'));
  console.log(`${out}: ${drawn.length} pictures, ${image.width} x ${image.height}`);
}

async function picturesAt(asked: string, modules: ModuleRunner): Promise<[string, Picture][]> {
  const isAsked = (name: string) => name === asked || name.startsWith(`${asked}/`);
  const resources = path.resolve('resources');
  const found: [string, Picture][] = [];
  for (const source of findSources(resources)) {
    if (!isAsked(source.path) && !asked.startsWith(`${source.path}/`)) continue;
    const { pictures, faults } = await readSource(resources, source, modules.import);
    found.push(...[...pictures].filter(([name]) => isAsked(name)));
    for (const fault of faults) console.error(fault);
  }
  return found;
}
