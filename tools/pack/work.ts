import path from 'node:path';
import { normalizePath } from 'vite';
import type { Picture } from '#drawing/Picture';
import type { SkeletonJson } from '#engine/skeleton/SkeletonJson';
import { drawingFonts } from '#tools/fonts/drawingFonts';
import type { ModuleRunner } from '#tools/moduleRunner.mjs';
import { FileStates } from './FileStates';
import type { Packed } from './Packed';
import { RasterCache } from './RasterCache';
import { readSource } from './readSource';
import { largestSheet, type Piece, Sheets } from './Sheets';
import type { Source } from './Source';
import { writeSkeleton } from './writeSkeleton';

/** What the packer asks for: one source, without the drawings that ended an earlier process. */
export interface Order {
  source: Source;
  without: string[];
}
/** What it hears back: the drawing that is being painted (nothing when all are), and at last the result. */
export interface News {
  painting?: string;
  packed?: Packed;
}

/** The life of a drawing process: it packs one source after the other until the packer hangs up. */
export default async function work([resources, build]: string[], modules: ModuleRunner) {
  const cache = path.join(build, 'cache');
  const rasters = new RasterCache(cache, await drawingFonts(cache));
  const project = path.dirname(resources);
  const states = new FileStates(project);
  // Nobody is left to hear a failure to tell: then the packer was stopped.
  const tell = (news: News) => process.send!(news, () => {});

  process.on('message', async ({ source, without }: Order) => {
    const { pictures, skeleton, faults } = await readSource(resources, source, modules.import);
    const files = filesBehind([...source.files.map(file => path.join(resources, file)), import.meta.filename], modules)
      // A copied or moved project finds everything drawn.
      .map(file => path.relative(project, file));
    const state = states.of(files);

    const pieces: Piece[] = [];
    for (const [name, picture] of pictures) {
      if (without.includes(name)) continue;
      tell({ painting: name });
      try {
        const density = densityOf(source, picture);
        pieces.push({ name, picture, density, ...rasters.get(picture, density) });
      } catch (error) {
        faults.push(`${name}: ${(error as Error).message}`);
      }
    }
    tell({});

    const folder = path.join(build, 'resources');
    const name = path.basename(source.path);
    const size = sheetSize(source, skeleton);
    const packed = await new Sheets(folder, name, size).pack(pieces);
    const manifest = { ...packed, skeletons: {} };
    if (skeleton) {
      // Nobody needs the parts of a figure without its data.
      const data = writeSkeleton(folder, name, { ...skeleton, pictures: packed.pictures });
      manifest.skeletons = { [source.path]: { data, atlases: size > 0 ? Object.keys(packed.atlases) : [] } };
      manifest.pictures = {};
    }
    tell({ packed: { manifest, faults, files, state } });
  });
  await new Promise(resolve => process.once('disconnect', resolve));
}

/**
 * Of icons a screen shows a few out of a hundred, and a hand holds one of the weapons that a figure without movements has: nobody shall
 * load all the others for them.
 */
function sheetSize({ path }: Source, skeleton?: SkeletonJson): number {
  if (skeleton && Object.keys(skeleton.animations).length === 0) return 0;
  return path.endsWith('Icon') ? 512 : largestSheet;
}

/** Small things get two pixels for a design unit, as sharp as phones show them; larger ones need less. */
function densityOf(source: Source, { width, height, density }: Picture): number {
  const longest = Math.max(width, height);
  const usual = source.kind === 'figure' ? 1.5 : longest <= 300 ? 2 : longest <= 600 ? 1.5 : 1;
  return Math.min(density ?? usual, largestSheet / longest);
}

/** These files and all that they import. */
function filesBehind(files: string[], { environment }: ModuleRunner): string[] {
  const found = new Set(files);
  const waiting = files.flatMap(file => [...(environment.moduleGraph.getModulesByFile(normalizePath(file)) ?? [])]);
  for (const module of waiting) {
    for (const imported of module.importedModules) {
      if (!imported.file || found.has(imported.file)) continue;
      found.add(imported.file);
      waiting.push(imported);
    }
  }
  return [...found];
}
