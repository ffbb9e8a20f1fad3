import type { Prefab } from '#engine/resources/Resources';

/** Names, and what builds them. */
type Family = Record<string, Prefab>;

const prefabs = new Map<string, Prefab>();

/** Files by path. Each holds a prefab of its own name, or, as `prefabs.tsx`, a family of them. */
export function addPrefabs(files: Record<string, Prefab | Family>): void {
  for (const [file, made] of Object.entries(files)) {
    const path = file.slice('/resources/'.length, -'.tsx'.length);
    if (typeof made === 'function') prefabs.set(path, made);
    else for (const [name, prefab] of Object.entries(made)) prefabs.set(path.replace(/\w+$/, name), prefab);
  }
}

// All others come later, see `contents.ts`: nobody shall wait for the whole game to see the loading screen.
addPrefabs(
  import.meta.glob<Prefab>(['/resources/Prefab/UI/Load/*.tsx', '/resources/common/prefab/*.tsx'], {
    eager: true,
    import: 'default',
  }),
);

/** The function that builds a prefab. Its path is that of its file under `resources/`, without the ending. */
export const findPrefab = (path: string): Prefab | null => prefabs.get(path) ?? null;

/** The paths of all prefabs. */
export const prefabPaths = (): string[] => [...prefabs.keys()];
