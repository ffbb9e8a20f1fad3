import { Resvg } from '@resvg/resvg-js';
import type { Picture } from './Picture';

/** A drawing around 0,0 as the picture of an item or an ability. It shows so much to each side, and more where its ink goes further. */
export function iconPicture(svg: string, reach = 52): Picture {
  const side = Math.max(reach, inkReach(svg));
  return {
    width: 100,
    height: 100,
    box: [-side, -side, 2 * side, 2 * side],
    svg,
    // Sharp on every phone, and a whole family fits on one sheet.
    density: 1.6,
  };
}

/** Farther out nothing is looked for. */
const SPACE = 80;
/** Glows are fainter, and may fade beyond the edge. */
const SOLID = 200;

/** How far from 0,0 the solid parts of a drawing go, upwards, downwards or to a side. */
function inkReach(svg: string): number {
  const view = `viewBox="${-SPACE} ${-SPACE} ${2 * SPACE} ${2 * SPACE}"`;
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${2 * SPACE}" height="${2 * SPACE}" ${view}>${svg}</svg>`;
  const { pixels, width } = new Resvg(drawing, { font: { loadSystemFonts: false } }).render();
  let reach = 0;
  for (let i = 3; i < pixels.length; i += 4) {
    if (pixels[i] < SOLID) continue;
    const pixel = (i - 3) / 4;
    const x = (pixel % width) + 0.5 - SPACE;
    const y = Math.floor(pixel / width) + 0.5 - SPACE;
    reach = Math.max(reach, Math.abs(x), Math.abs(y));
  }
  return reach + 1;
}
