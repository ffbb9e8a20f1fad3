import type { Material, MaterialName } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import type { PetMotion } from './motions/pets';

/** What a pet has below its head. The middle of the body lies at 0,0; it is about 110 wide. */
export interface PetBody {
  coat: MaterialName | Material;
  /** Colour of chest and feet, if they have one of their own. */
  bib?: string;
  socks?: string;
  torso?: Drawing;
  /** Markings cut to the body. */
  marks?: string;
  /** What stands behind its head, where that is not what the icon shows there. */
  crest?: string;
  legs?: 4 | 2 | 1 | 0;
  leg?: Drawing;
  /** Length of the legs. */
  tall?: number;
  /** Where the head sits. */
  neck?: readonly [x: number, y: number];
  /** Tail and its tip, each drawn from its joint; `fan` turns several of them. */
  tail?: Drawing;
  tip?: Drawing;
  tipAt?: readonly [x: number, y: number];
  fan?: readonly number[];
  /** What it carries on its back, from the middle of the back. */
  load?: Drawing;
  /** The near wing or fin, from its joint; the far one is its twin. */
  wing?: Drawing;
  floats?: true;
  walk: PetMotion;
  attack: PetMotion;
  skill: PetMotion;
}
