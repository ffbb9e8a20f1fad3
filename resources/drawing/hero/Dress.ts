import type { Material } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';

/** What a partner wears: colours for the robe that all share, and the drawings that make him somebody. */
export interface Colours {
  robe: Material;
  trim: Material;
  /** The thin line along hems and collars. */
  thread: string;
  lining: Material;
  sash: Material;
  trousers: Material;
  boots: Material;
}

export type Face = 'calm' | 'blink' | 'talk' | 'fierce' | 'hurt';

/** The drawings of one partner, each round its joint at 0,0; limbs hang down. Missing ones are not worn. */
export interface Dress {
  head: Drawing;
  ear: Drawing;
  faces: Record<Face, Drawing>;
  hairBack?: Drawing;
  fringe: Drawing;
  /** The head from behind, for spins. */
  away: Drawing;
  /** Sits on the head. */
  headgear: Drawing;
  /** Swing on the head, behind it and before it: loops, wings of a cap, a talisman. */
  crestBack?: Drawing;
  crestFront?: Drawing;
  /** The long thing that flies behind: ponytail, veil, scarf, in links that share one outline. */
  tail1?: Drawing;
  tail2?: Drawing;
  tail3?: Drawing;
  /** Hangs on the back. */
  pack?: Drawing;

  torso: Drawing;
  /** The same from behind. */
  back: Drawing;
  arm: Drawing;
  sleeve: Drawing;
  hand: Drawing;
  skirtBack: Drawing;
  skirtFront: Drawing;
  skirt: Drawing;
  /** Hangs from the belt. */
  sash: Drawing;
  thigh: Drawing;
  shin: Drawing;
  foot: Drawing;
}
