/*
 * Draws the backdrop of a market stall as one SVG string, built from back to front. `stall` lays
 * down the wall and the shelves, darkens both with a half-transparent gradient, and then adds
 * posts, awning and lanterns, which that gradient does not dim. The order of the joined pieces
 * decides what stands in front, and the shared measures keep them aligned.
 */
import { roundBox } from './kit';
import { bell, gourd, lotus, talisman } from './motifs';
import type { Picture } from './Picture';
import { clip, fill, ink, line, linear, paint, place } from './paint';
import { lantern } from './scenery';

/** The stall of the night market behind a counter: shelves, an awning, two lanterns. The counter's edge is at 0. */

const width = 760;
const height = 360;
const half = 340;
/** Where the awning ends, above the counter. */
const cloth = -236;

const STRIPES = 12;

function awning(): string {
  const stripe = (2 * half + 60) / STRIPES;
  // The 12 stripes share 740, about 61.7 each, and run from -370 to 370, so the cloth juts out 30
  // beyond the room on either side.
  const stripes = Array.from({ length: STRIPES }, (_, i) => {
    const [left, right] = [-half - 30 + i * stripe, -half - 30 + (i + 1) * stripe];
    // The roof is narrower than its lower edge.
    const top = (x: number) => x * 0.9;
    // The arc's horizontal radius is half a stripe, which makes it exactly half an ellipse; it
    // hangs about 24 below `cloth`.
    const path = `M${top(left)},-340L${top(right)},-340L${right},${cloth}A${stripe / 2},${stripe / 2.6} 0 0 1 ${left},${cloth}Z`;
    return paint(path, i % 2 ? ['#fff3d8', '#e9d3b0', '#a88aa0'] : ['#ff7a55', '#c9332f', '#7a1736'], {
      outline: 3.5,
      size: 0.9,
      moon: false,
      rim: false,
    });
  });
  return stripes.join('') + line(`M${-half * 0.9 - 24},-338H${half * 0.9 + 24}`, 9, ink);
}

const goods = [gourd, talisman, bell, lotus, gourd, bell, talisman, gourd];

function shelves(): string {
  // The goods are drawn before the board, so the board covers whatever reaches below `y`. `from`
  // picks where in `goods` a row starts: 0 takes the first four, 4 the last four.
  const row = (y: number, from: number) =>
    [0, 1, 2, 3].map(i => place(-218 + i * 146, y - 26, 0, 0.6, goods[(from + i) % goods.length]())).join('') +
    fill(`M${-half},${y}H${half}V${y + 12}H${-half}Z`, '#5c3a4c') +
    fill(`M${-half},${y}H${half}V${y + 3}H${-half}Z`, '#9a6a6a');
  return row(-142, 0) + row(-48, 4);
}

export function stall(): Picture {
  const wall = linear([
    [0, '#3a2560'],
    [1, '#20143f'],
  ]);
  const dusk = linear([
    [0, '#160e34', 0.86],
    [1, '#2a1a5e', 0.62],
  ]);
  const room = `M${-half},-300H${half}V20H${-half}Z`;
  const post = (side: number) =>
    paint(roundBox(side * half - 13, -300, 26, 330, 4), 'wood', { outline: 4, size: 0.7, moon: false });
  // The box spans -344 to 16 in height. The room ends at 20 and the posts at 30, so their lower
  // ends lie outside it.
  return {
    width,
    height,
    box: [-width / 2, 16 - height, width, height],
    svg:
      `${wall.definition}${dusk.definition}<path d="${room}" fill="${wall.url}"/>` +
      clip(room, shelves()) +
      `<path d="${room}" fill="${dusk.url}"/>` +
      post(-1) +
      post(1) +
      awning() +
      place(-half + 26, cloth + 62, 0, 0.8, lantern()) +
      place(half - 26, cloth + 62, 0, 0.8, lantern()),
  };
}
