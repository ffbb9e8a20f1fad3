/*
 * Rasterises a drawing and sets the pixels on a canvas of its full size.
 */
import { type Canvas, createCanvas, ImageData } from '@napi-rs/canvas';
import type { Picture } from '#drawing/Picture';
import { rasterise } from './pack/rasterise';

/** A drawing in pixels, so many for a design unit. */
export function canvasOf(picture: Picture, density: number, fonts: string[]): Canvas {
  const raster = rasterise(picture, density, fonts);
  // Rounded up, so that a broken pixel at the edge is kept: 33 units at a density of 1.5 give 50
  // pixels.
  const canvas = createCanvas(Math.ceil(picture.width * density), Math.ceil(picture.height * density));
  const pixels = new ImageData(new Uint8ClampedArray(raster.pixels), raster.width, raster.height);
  canvas.getContext('2d').putImageData(pixels, raster.x, raster.y);
  return canvas;
}
