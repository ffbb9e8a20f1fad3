import { writeFileSync } from 'node:fs';
import path from 'node:path';
import { type Canvas, createCanvas, GlobalFonts, ImageData } from '@napi-rs/canvas';
import type { Picture } from '#drawing/Picture';
import { drawingFonts } from './fonts/drawingFonts';
import type { ModuleRunner } from './moduleRunner.mjs';
import { rasterise } from './pack/rasterise';
import { readSource } from './pack/readSource';
import { findSources } from './pack/Source';

/**
 * Draws one picture, or everything below a folder or of a figure as a contact sheet:
 *   node tools/run.mjs tools/show.ts <path> <out.png> [pixels for a design unit]
 */
const usage = 'Usage: node tools/run.mjs tools/show.ts Texture/PropIcon[/name] out.png [density]';

const sheetWidth = 1600;
const margin = 14;
const captionHeight = 20;

export default async function show([wanted, out, density]: string[], modules: ModuleRunner) {
  if (!wanted || !out) throw new Error(usage);
  const asked = wanted.replace(/^(.*\/)?resources\//, '').replace(/(\/|\.ts|\.svg)$/, '');
  const fonts = await drawingFonts(path.resolve('build/cache'));
  const drawn: { name: string; canvas: Canvas }[] = [];
  for (const [name, picture] of await picturesAt(asked, modules)) {
    try {
      drawn.push({ name: name.slice(asked.length + 1), canvas: draw(picture, Number(density) || 1, fonts) });
    } catch (error) {
      console.error(`${name}: ${(error as Error).message}`);
    }
  }
  if (drawn.length === 0) throw new Error(`Nothing is drawn at ${asked}`);
  const image = drawn.length === 1 ? drawn[0].canvas : contactSheet(drawn, fonts);
  writeFileSync(out, image.toBuffer('image/png'));
  console.log(`${out}: ${drawn.length} pictures, ${image.width} x ${image.height}`);
}

async function picturesAt(asked: string, modules: ModuleRunner): Promise<[string, Picture][]> {
  const isAsked = (name: string) => name === asked || name.startsWith(`${asked}/`);
  const resources = path.resolve('resources');
  const found: [string, Picture][] = [];
  for (const source of findSources(resources)) {
    if (!isAsked(source.path) && !asked.startsWith(`${source.path}/`)) continue;
    const { pictures, faults } = await readSource(resources, source, modules.import);
    found.push(...[...pictures].filter(([name]) => isAsked(name)));
    for (const fault of faults) console.error(fault);
  }
  return found;
}

function draw(picture: Picture, density: number, fonts: string[]): Canvas {
  const raster = rasterise(picture, density, fonts);
  const canvas = createCanvas(Math.ceil(picture.width * density), Math.ceil(picture.height * density));
  const image = new ImageData(new Uint8ClampedArray(raster.pixels), raster.width, raster.height);
  canvas.getContext('2d').putImageData(image, raster.x, raster.y);
  return canvas;
}

function contactSheet(drawn: { name: string; canvas: Canvas }[], fonts: string[]): Canvas {
  for (const font of fonts.filter(file => file.includes('noto-serif-sc'))) GlobalFonts.registerFromPath(font, 'Sheet');
  let x = margin;
  let y = margin;
  let rowHeight = 0;
  const places = drawn.map(({ canvas }) => {
    const width = Math.max(canvas.width, 110);
    if (x > margin && x + width + margin > sheetWidth) {
      x = margin;
      y += rowHeight + captionHeight + margin;
      rowHeight = 0;
    }
    const place = { x, y };
    x += width + margin;
    rowHeight = Math.max(rowHeight, canvas.height);
    return place;
  });
  const width = Math.max(sheetWidth, ...drawn.map(({ canvas }) => canvas.width + 2 * margin));
  const sheet = createCanvas(width, y + rowHeight + captionHeight + margin);
  const pen = sheet.getContext('2d');
  pen.fillStyle = '#4a4470';
  pen.fillRect(0, 0, sheet.width, sheet.height);
  pen.font = '13px Sheet';
  drawn.forEach(({ name, canvas }, i) => {
    pen.drawImage(canvas, places[i].x, places[i].y);
    pen.fillStyle = '#fff6dc';
    pen.fillText(name, places[i].x, places[i].y + canvas.height + 15);
  });
  return sheet;
}
