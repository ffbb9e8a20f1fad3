/*
 * Stacks the parts of a partner's dress from back to front into one head and hands the drawing to
 * `fitted` with 96.
 */
import { fitted } from './fitted';
import type { Dress } from './hero/Dress';
import { dui } from './hero/partners/dui';
import { gen } from './hero/partners/gen';
import { kan } from './hero/partners/kan';
import { kun } from './hero/partners/kun';
import { li } from './hero/partners/li';
import { qian } from './hero/partners/qian';
import { xun } from './hero/partners/xun';
import { zhen } from './hero/partners/zhen';
import { place } from './paint';
import type { Drawing } from './rig/Rig';

/** The partners by their key in the table `skin`. */
const partners: Record<number, Dress> = { 1: qian, 2: li, 3: xun, 4: gen, 5: kan, 6: kun, 7: dui, 8: zhen };

/** A partner's head with everything that he wears on it. */
export function portrait(partner: number): string {
  // Needs a key from 1 to 8; with any other, `dress` is undefined and the next read throws.
  const dress = partners[partner];
  const at = (x: number, y: number, drawing?: Drawing) => (drawing ? place(x, y, 0, 1, drawing()) : '');
  // The order is the depth: rear crest and hair lie behind the head, fringe and headgear over the
  // face.
  return fitted(
    at(-26, -146, dress.crestBack) +
      at(0, 0, dress.hairBack) +
      dress.head() +
      dress.ear() +
      dress.faces.calm() +
      dress.fringe() +
      dress.headgear() +
      at(34, -146, dress.crestFront),
    96,
  );
}
