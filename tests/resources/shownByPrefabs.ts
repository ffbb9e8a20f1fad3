import type { JsonTable } from '#engine/services/JsonTables';
import { Puppet } from '#engine/skeleton/Puppet';
import { findPrefab, prefabPaths } from '#resources/prefabs';

/**
 * Every picture, figure and resting animation that prefabs bring along, with the prefab; those of battle maps in every place of the
 * campaign. A game must be running.
 */
export function shownByPrefabs({ gk_level_map }: Record<string, JsonTable>): Map<string, string> {
  const places = Object.entries(gk_level_map).map(
    ([place, { MapPrefab }]) => [`Prefab/Level/${MapPrefab}`, Number(place)] as const,
  );
  const shown = new Map<string, string>();
  for (const [prefab, variant] of [...prefabPaths().map(path => [path] as const), ...places]) {
    for (const node of findPrefab(prefab)!(variant).walk()) {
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
