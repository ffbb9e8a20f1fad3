import { Resvg } from '@resvg/resvg-js';

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Drawings of figures stay within this distance from their joint. */
const SPACE = 900;
/** Pixels per unit of the small picture that is searched for ink: exact to 4 units. */
const ROUGH = 0.25;

const known = new Map<string, Box>();

/** The box around everything that a drawing paints, found by painting it very small. */
export function inkBox(svg: string): Box {
  const before = known.get(svg);
  if (before) return before;
  const size = SPACE * 2 * ROUGH;
  const view = `viewBox="${-SPACE} ${-SPACE} ${SPACE * 2} ${SPACE * 2}"`;
  const small = `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" ${view}>${svg}</svg>`;
  const { pixels } = new Resvg(small, { font: { loadSystemFonts: false } }).render();
  let left = size;
  let top = size;
  let right = -1;
  let bottom = -1;
  for (let i = 3; i < pixels.length; i += 4) {
    if (pixels[i] < 3) continue;
    const x = ((i - 3) / 4) % size;
    const y = Math.floor((i - 3) / 4 / size);
    left = Math.min(left, x);
    right = Math.max(right, x);
    top = Math.min(top, y);
    bottom = Math.max(bottom, y);
  }
  if (right < 0) throw new Error(`an empty drawing: ${svg.slice(0, 200)}`);
  // one rough pixel more on every side for what was too faint
  const unit = 1 / ROUGH;
  const box = {
    x: (left - 1) * unit - SPACE,
    y: (top - 1) * unit - SPACE,
    width: (right - left + 3) * unit,
    height: (bottom - top + 3) * unit,
  };
  known.set(svg, box);
  return box;
}
