import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import path from 'node:path';
import { type Manifest, sheetImage } from '#engine/resources/Manifest';
import { drawingFonts } from '#tools/fonts/drawingFonts';
import { packFonts } from '#tools/fonts/packFonts';
import { FileStates } from './FileStates';
import { Lock } from './Lock';
import type { Packed } from './Packed';
import { findSources, type Source } from './Source';
import { Worker } from './Worker';
import { writeWhole } from './writeWhole';

export interface Report {
  manifest: Manifest;
  /** Every file that the game can ask for, relative to `build/resources`. */
  files: string[];
  /** Drawings that failed, each with its path and the reason, and characters that no font has. */
  faults: string[];
  /** How many folders and figures were drawn in this run; the others had not changed. */
  drawn: number;
}

/**
 * Turns the drawings under `resources/` into what the game loads: sheets of pixels, skeleton data, fonts and their manifest in
 * `build/resources`. Run it as often as you like: only what has changed is drawn again.
 */
export class Packer {
  private readonly resources: string;
  private readonly build: string;
  private readonly folder: string;
  private readonly memory: string;

  constructor(private readonly project: string) {
    this.resources = path.join(project, 'resources');
    this.build = path.join(project, 'build');
    this.folder = path.join(this.build, 'resources');
    this.memory = path.join(this.build, 'cache', 'sources.json');
  }

  async pack(): Promise<Report> {
    mkdirSync(this.folder, { recursive: true });
    mkdirSync(path.dirname(this.memory), { recursive: true });
    // The game may be open while the tests run: whoever comes second finds everything drawn.
    const lock = await Lock.take(path.join(this.build, 'cache', 'lock'));
    try {
      return await this.packChanges();
    } finally {
      lock.release();
    }
  }

  private async packChanges(): Promise<Report> {
    const sources = findSources(this.resources);
    const known: Record<string, Packed> = existsSync(this.memory) ? JSON.parse(readFileSync(this.memory, 'utf8')) : {};
    const states = new FileStates(this.project);
    // What failed is tried again each time: the reason may lie in a file that was never read.
    const stale = sources.filter(source => !this.isCurrent(source, known[source.path], states));
    if (stale.length > 0) console.log(`Drawing ${stale.length} folders and figures …`);
    // Otherwise each drawing process would unpack all of them.
    if (stale.length > 0) await drawingFonts(path.join(this.build, 'cache'));
    const [{ fonts, faults }] = await Promise.all([packFonts(this.project, this.build), this.draw(stale, known)]);

    const current = sources.map(source => known[source.path]);
    const manifest: Manifest = {
      pictures: Object.assign({}, ...current.map(packed => packed.manifest.pictures)),
      skeletons: Object.assign({}, ...current.map(packed => packed.manifest.skeletons)),
      atlases: Object.assign({}, ...current.map(packed => packed.manifest.atlases)),
      fonts,
    };
    writeWhole(path.join(this.folder, 'manifest.json'), JSON.stringify(manifest));
    writeWhole(this.memory, JSON.stringify(Object.fromEntries(sources.map((source, i) => [source.path, current[i]]))));
    const files = [
      'manifest.json',
      ...filesOf(manifest),
      ...Object.values(fonts).flatMap(them => them.map(it => it.data)),
    ];
    this.removeAllBut(files);
    return { manifest, files, faults: [...current.flatMap(packed => packed.faults), ...faults], drawn: stale.length };
  }

  private isCurrent(source: Source, packed: Packed | undefined, states: FileStates): boolean {
    if (!packed || packed.faults.length > 0 || packed.state !== states.of(packed.files)) return false;
    return (
      source.files.every(file => packed.files.includes(path.join('resources', file))) &&
      filesOf(packed.manifest).every(file => existsSync(path.join(this.folder, file)))
    );
  }

  /** Hands the sources to as many workers as the machine has cores. */
  private async draw(sources: Source[], results: Record<string, Packed>): Promise<void> {
    const waiting = [...sources];
    const { stdout } = process;
    let drawn = 0;
    const serve = async () => {
      const worker = new Worker(this.resources, this.build);
      for (let source = waiting.shift(); source; source = waiting.shift()) {
        results[source.path] = await worker.pack(source);
        if (stdout.isTTY) stdout.write(`\r${++drawn} of ${sources.length}${drawn < sources.length ? '' : '\n'}`);
      }
      worker.dismiss();
    };
    await Promise.all(Array.from({ length: Math.min(availableParallelism(), sources.length) }, serve));
  }

  /** Removes what earlier drawings left behind, unless a page that is open may still ask for it. */
  private removeAllBut(files: string[]): void {
    const anHourAgo = Date.now() - 3_600_000;
    const wanted = new Set(files.map(file => path.join(this.folder, file)));
    for (const name of readdirSync(this.folder, { recursive: true, encoding: 'utf8' })) {
      const file = path.join(this.folder, name);
      const stats = statSync(file);
      if (stats.isFile() && stats.mtimeMs < anHourAgo && !wanted.has(file)) rmSync(file);
    }
  }
}

const filesOf = ({ atlases, skeletons }: Packed['manifest']): string[] => [
  ...Object.keys(atlases).map(sheetImage),
  ...Object.values(skeletons).flatMap(skeleton => skeleton.data),
];
