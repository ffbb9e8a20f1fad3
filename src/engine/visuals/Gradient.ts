import { Visual } from './Visual';

/** Colours that flow into each other from the top of the node's box to its foot: skies and mist. */
export class Gradient extends Visual {
  /** Where each of them is pure, 0 at the top to 1, and how much it covers. */
  stops: readonly (readonly [at: number, color: string, opacity?: number])[] = [];
}
