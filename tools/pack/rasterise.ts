import { Resvg } from '@resvg/resvg-js';
import type { Picture } from '#drawing/Picture';
import type { Raster } from './Raster';
import { unwritable } from './unwritable';

type Box = Omit<Raster, 'pixels'>;

/** Pictures with more pixels are first looked at in small, so that only the part with paint on it is drawn in full. */
const largeArea = 300 * 300;
const smaller = 8;

/** Paints a picture with `density` pixels for a design unit. */
export function rasterise(picture: Picture, density: number, fontFiles: string[]): Raster {
  const letters = unwritable(picture.svg, fontFiles);
  if (letters) throw new Error(`no font has ${letters}`);
  const whole: Box = { x: 0, y: 0, width: pixels(picture.width, density), height: pixels(picture.height, density) };
  // Stretched pictures need their edges where the borders expect them.
  if (picture.slice) return { ...whole, pixels: plainColours(paint(picture, density, whole, fontFiles)) };

  const area = whole.width * whole.height > largeArea ? roughBox(picture, density, whole, fontFiles) : whole;
  const painted = paint(picture, density, area, fontFiles);
  const box = paintedBox(painted, area.width, area.height);
  const cut = new Uint8Array(box.width * box.height * 4);
  for (let row = 0; row < box.height; row++) {
    const from = ((box.y + row) * area.width + box.x) * 4;
    cut.set(painted.subarray(from, from + box.width * 4), row * box.width * 4);
  }
  return { ...box, x: area.x + box.x, y: area.y + box.y, pixels: plainColours(cut) };
}

const pixels = (units: number, density: number) => Math.max(1, Math.ceil(units * density - 1e-6));

function roughBox(picture: Picture, density: number, whole: Box, fontFiles: string[]): Box {
  const small = { x: 0, y: 0, width: Math.ceil(whole.width / smaller), height: Math.ceil(whole.height / smaller) };
  const found = paintedBox(paint(picture, density / smaller, small, fontFiles), small.width, small.height);
  const x = Math.max(0, (found.x - 1) * smaller);
  const y = Math.max(0, (found.y - 1) * smaller);
  return {
    x,
    y,
    width: Math.min(whole.width, (found.x + found.width + 1) * smaller) - x,
    height: Math.min(whole.height, (found.y + found.height + 1) * smaller) - y,
  };
}

function paint(picture: Picture, density: number, area: Box, fontFiles: string[]): Uint8Array {
  const [left, top, width, height] = picture.box ?? [0, 0, picture.width, picture.height];
  // Units of the drawing for one pixel; the drawing's own coordinates may be larger or smaller than design units.
  const unitX = width / picture.width / density;
  const unitY = height / picture.height / density;
  const view = [left + area.x * unitX, top + area.y * unitY, area.width * unitX, area.height * unitY];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${area.width}" height="${area.height}" viewBox="${view.join(' ')}" preserveAspectRatio="none">${picture.svg}</svg>`;
  const font = { loadSystemFonts: false, fontFiles: picture.svg.includes('<text') ? fontFiles : [] };
  return new Resvg(svg, { font }).render().pixels;
}

function paintedBox(pixels: Uint8Array, width: number, height: number): Box {
  let left = width;
  let right = -1;
  let top = height;
  let bottom = -1;
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (pixels[(y * width + x) * 4 + 3] === 0) continue;
      if (x < left) left = x;
      if (x > right) right = x;
      if (y < top) top = y;
      bottom = y;
    }
  }
  if (right < 0) throw new Error('nothing is painted inside the picture');
  return { x: left, y: top, width: right - left + 1, height: bottom - top + 1 };
}

/** The rasteriser multiplies colours by alpha, image formats want them plain. */
function plainColours(pixels: Uint8Array): Uint8Array {
  for (let i = 0; i < pixels.length; i += 4) {
    const alpha = pixels[i + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let c = i; c < i + 3; c++) pixels[c] = Math.min(255, Math.round((pixels[c] * 255) / alpha));
  }
  return pixels;
}
