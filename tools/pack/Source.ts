import { existsSync, readdirSync, statSync } from 'node:fs';
import path from 'node:path';

/** Where drawings come from: a folder of pictures, or the module of one figure. What it draws shares its sheets. */
export interface Source {
  kind: 'pictures' | 'figure';
  /** The path that the code loads by: of the folder, or of the skeleton. */
  path: string;
  /** The files that say what is drawn, relative to the resources folder. */
  files: string[];
}

/** Every source below `within`, a path relative to the resources folder. */
export function findSources(resources: string, within = ''): Source[] {
  const file = path.join(resources, within);
  if (!existsSync(file)) return [];
  if (within === '') {
    const tops = readdirSync(file).filter(name => /^(Texture|spine)/.test(name));
    return tops.sort().flatMap(name => findSources(resources, name));
  }
  const names = readdirSync(file).sort();
  const below = names
    .filter(name => statSync(path.join(file, name)).isDirectory())
    .flatMap(name => findSources(resources, `${within}/${name}`));
  return [...sourcesIn(within, names), ...below];
}

function sourcesIn(folder: string, names: string[]): Source[] {
  if (folder.startsWith('spine')) {
    const modules = names.filter(name => name.endsWith('.ts'));
    return modules.map(name => ({
      kind: 'figure',
      path: `${folder}/${name.slice(0, -'.ts'.length)}`,
      files: [`${folder}/${name}`],
    }));
  }
  const files = names.filter(name => name === 'pictures.ts' || name.endsWith('.svg'));
  return files.length === 0 ? [] : [{ kind: 'pictures', path: folder, files: files.map(name => `${folder}/${name}`) }];
}
