import type { Part, Rig } from '#drawing/rig/Rig';
import { body, type ChestMotion, emptied, opening, waiting } from './motions/chest';
import { box, type ChestKind, lidOpen, lidShut, light, lock, moth, treasure } from './parts';

/** The names under which the game plays one chest. */
export interface ChestNames {
  waits?: string;
  opens?: string;
  /** Emptied, until tomorrow. */
  spent?: string;
}

/** A chest that wants to be opened. Several kinds can share one figure, each with animations of its own. */
export function chestRig(chests: Partial<Record<ChestKind, ChestNames>>, scale: number): Rig<typeof body.controls> {
  const kinds = Object.keys(chests) as ChestKind[];
  const part = (bone: string, drawing: (kind: ChestKind) => () => string): Part => ({
    bone,
    show: null,
    pictures: Object.fromEntries(kinds.map(kind => [kind, drawing(kind)])),
  });
  const single = (bone: string, drawing: () => string): Part => ({ bone, show: null, pictures: { is: drawing } });
  const motions: Record<string, ChestMotion> = {};
  for (const kind of kinds) {
    const { waits, opens, spent } = chests[kind]!;
    if (waits) motions[waits] = waiting(kind);
    if (opens) motions[opens] = opening(kind);
    if (spent) motions[spent] = emptied(kind);
  }
  return {
    ...body,
    scale,
    faces: 'right',
    parts: {
      lidOpen: part('lidOpen', lidOpen),
      light: single('light', light),
      treasure: single('treasure', treasure),
      box: part('box', box),
      lid: part('lid', lidShut),
      lock: part('lock', lock),
      moth: single('wings', moth),
    },
    order: 'lidOpen light treasure box lid lock moth',
    motions,
    // large, soft and mostly shown smaller
    density: 1,
  };
}
