import { Puppet } from '#engine/skeleton/Puppet';
import { findPrefab, prefabPaths } from '#resources/prefabs';

/** Every picture, figure and resting animation that prefabs bring along, with the prefab. A game must be running. */
export function shownByPrefabs(): Map<string, string> {
  const shown = new Map<string, string>();
  for (const prefab of prefabPaths()) {
    for (const node of findPrefab(prefab)!().walk()) {
      for (const component of node.components) {
        for (const path of component.assets) shown.set(path, prefab);
        if (component instanceof Puppet && component.skeleton && component.idle) {
          shown.set(`${component.skeleton}#${component.idle}`, prefab);
        }
      }
    }
  }
  return shown;
}
