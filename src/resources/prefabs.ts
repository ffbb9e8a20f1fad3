import type { Node } from '../engine/Node';

type Prefab = () => Node;

const files = import.meta.glob<Prefab>(['/resources/Prefab/**/*.tsx', '/resources/common/prefab/**/*.tsx'], {
  eager: true,
  import: 'default',
});

/** The function that builds a prefab. Its path is that of its file under `resources/`, without the ending. */
export const findPrefab = (path: string): Prefab | null => files[`/resources/${path}.tsx`] ?? null;

/** The paths of all prefabs. */
export const prefabPaths = (): string[] =>
  Object.keys(files).map(file => file.slice('/resources/'.length, -'.tsx'.length));
