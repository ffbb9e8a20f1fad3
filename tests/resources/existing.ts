import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { Manifest } from '#engine/resources/Manifest';
import { prefabPaths } from '#resources/prefabs';
import { soundPaths } from '#resources/sounds';

/** Everything that the game can load, by path; "figure#animation" for what figures can do. */
export function existing(): Set<string> {
  const read = (file: string) => JSON.parse(readFileSync(path.join('build/resources', file), 'utf8'));
  const { pictures, skeletons, fonts }: Manifest = read('manifest.json');
  const animations = Object.entries(skeletons).flatMap(([figure, { data }]) =>
    Object.keys(read(data.at(-1)!).animations).map(animation => `${figure}#${animation}`),
  );
  return new Set([
    ...Object.keys(pictures),
    ...Object.keys(skeletons),
    ...Object.keys(fonts),
    ...animations,
    ...prefabPaths(),
    ...soundPaths(),
  ]);
}
