import gameIcons from '@iconify-json/game-icons/icons.json';
import { clip, type Material, type MaterialName, paint, place } from './paint';

/**
 * One-colour silhouettes turned into solid, lit things. They are from game-icons.net (CC BY 3.0, see CREDITS.md); whatever
 * would look foreign in this world is one of our own `motifs` instead.
 */

type Tone = MaterialName | Material;

/** The silhouettes are drawn in a box of 512; ours are 92 across, like the motifs. */
const scale = 0.178;

function silhouette(name: string): string {
  const found = (gameIcons.icons as Record<string, { body: string }>)[name];
  if (!found) throw new Error(`There is no silhouette "${name}"`);
  return [...found.body.matchAll(/ d="([^"]+)"/g)].map(match => match[1]).join(' ');
}

/**
 * Paints a silhouette around 0,0. Massive shapes with few holes work best; thin lines look like wire. `zones` are parts in
 * another material, cut out by a path in the box of 512: a grip, a ribbon, a gem.
 */
export function icon(name: string, of: Tone, zones: readonly (readonly [of: Tone, area: string])[] = []): string {
  const path = silhouette(name);
  const look = { size: 2.6, moon: false } as const;
  return place(
    0,
    0,
    0,
    scale,
    place(
      -256,
      -256,
      0,
      1,
      paint(path, of, { ...look, outline: 28 }) +
        zones.map(([other, area]) => clip(area, paint(path, other, { ...look, outline: 0 }))).join(''),
    ),
  );
}
