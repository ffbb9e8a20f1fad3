import { Visual } from './Visual';

/** The part of the light's circle that is lit: all angles in degrees, counter-clockwise from the right. */
export interface Cone {
  direction: number;
  /** Fully lit up to this angle to both sides of the direction, and dark from `outer` on. */
  inner: number;
  outer: number;
}

/** Night over the node's box, with one light in it, at the node's origin. */
export class Darkness extends Visual {
  color = '#05030f';
  /** How dark it is where no light falls, 0 to 1. */
  depth = 0.86;
  /** All is clear up to this distance from the light, and dark from `outer` on. */
  inner = 160;
  outer = 350;
  /** Without one the light shines all around. */
  cone: Cone | null = null;
}
