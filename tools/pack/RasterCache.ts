import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { deflateRawSync, inflateRawSync } from 'node:zlib';
import type { Picture } from '#drawing/Picture';
import type { Raster } from './Raster';
import { rasterise } from './rasterise';
import { writeWhole } from './writeWhole';

/** Raise it when the same drawing gives other pixels than before. */
const version = 1;

/** Painted drawings by their content: what is drawn the same way is painted once, today and in later runs. */
export class RasterCache {
  private readonly folder: string;

  constructor(
    cache: string,
    private readonly fontFiles: string[],
  ) {
    this.folder = path.join(cache, 'drawings');
    mkdirSync(this.folder, { recursive: true });
  }

  /** The pixels, and a key that all drawings with the same pixels share. */
  get(picture: Picture, density: number): { key: string; raster: Raster } {
    const key = keyOf(picture, density);
    const file = path.join(this.folder, key);
    if (existsSync(file)) return { key, raster: read(readFileSync(file)) };
    const raster = rasterise(picture, density, this.fontFiles);
    writeWhole(file, write(raster));
    return { key, raster };
  }
}

function keyOf({ width, height, box, slice, svg }: Picture, density: number): string {
  const content = [version, width, height, box, slice !== undefined, density, withPlainIds(svg)];
  return createHash('sha1').update(JSON.stringify(content)).digest('hex').slice(0, 20);
}

/** Drawing code numbers its gradients and clips as it goes, so the same drawing comes with other ids each time. */
function withPlainIds(svg: string): string {
  const ids = new Map<string, number>();
  return svg.replace(/(\bid="|url\(#|href="#)([^")]+)/g, (_, before, id) => {
    if (!ids.has(id)) ids.set(id, ids.size);
    return before + ids.get(id);
  });
}

function write({ x, y, width, height, pixels }: Raster): Buffer {
  const header = new Uint32Array([x, y, width, height]);
  return Buffer.concat([new Uint8Array(header.buffer), deflateRawSync(pixels, { level: 1 })]);
}

function read(file: Buffer): Raster {
  const [x, y, width, height] = [0, 4, 8, 12].map(at => file.readUInt32LE(at));
  return { x, y, width, height, pixels: inflateRawSync(file.subarray(16)) };
}
