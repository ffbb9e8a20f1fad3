import type { Node } from '../engine/Node';

type Prefab = () => Node;
/** Names, and what builds them. */
type Family = Record<string, Prefab>;

const files = import.meta.glob<Prefab | Family>(['/resources/Prefab/**/*.tsx', '/resources/common/prefab/**/*.tsx'], {
  eager: true,
  import: 'default',
});

const prefabs = new Map<string, Prefab>();
for (const [file, made] of Object.entries(files)) {
  const path = file.slice('/resources/'.length, -'.tsx'.length);
  if (typeof made === 'function') prefabs.set(path, made);
  else for (const [name, prefab] of Object.entries(made)) prefabs.set(path.replace(/\w+$/, name), prefab);
}

/**
 * The function that builds a prefab. Its path is that of its file under `resources/`, without the ending; a file `prefabs.tsx` holds a
 * family of them by name.
 */
export const findPrefab = (path: string): Prefab | null => prefabs.get(path) ?? null;

/** The paths of all prefabs. */
export const prefabPaths = (): string[] => [...prefabs.keys()];
