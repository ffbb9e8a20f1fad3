import { createHash } from 'node:crypto';
import { existsSync, mkdirSync } from 'node:fs';
import path from 'node:path';
import { createCanvas, ImageData } from '@napi-rs/canvas';
import { MaxRectsPacker } from 'maxrects-packer';
import type { Picture } from '#drawing/Picture';
import { type AtlasInfo, type Manifest, type PictureInfo, sheetImage } from '#engine/resources/Manifest';
import type { Raster } from './Raster';
import { writeWhole } from './writeWhole';

/** A painted picture on its way to a sheet; pictures with the same key share their place. */
export interface Piece {
  name: string;
  picture: Picture;
  density: number;
  key: string;
  raster: Raster;
}

/** What every phone can show as one texture. */
export const largestSheet = 2048;
/** Pictures with more pixels get a sheet of their own, so that nobody loads them along with small ones. */
const largePicture = 700 * 700;
/** Each picture's outermost pixels are repeated once around it: stretched and turned pictures show no seams. */
const bleed = 1;
const quality = 80;
const version = 1;

interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
  piece: Piece;
}

/** Packs painted pictures into sheets of pixels and writes those to the `sheets` folder of the packed resources. */
export class Sheets {
  private readonly pictures: Record<string, PictureInfo> = {};
  private readonly atlases: Record<string, AtlasInfo> = {};

  /** `name` is only there for people who look at what the page loads. What shares a sheet has no more pixels than `size` each way. */
  constructor(
    private readonly folder: string,
    private readonly name: string,
    private readonly size: number,
  ) {
    mkdirSync(path.join(folder, 'sheets'), { recursive: true });
  }

  async pack(pieces: Piece[]): Promise<Pick<Manifest, 'pictures' | 'atlases'>> {
    const byDensity = new Map<number, Map<string, Piece>>();
    for (const piece of pieces) {
      const same = byDensity.get(piece.density) ?? new Map<string, Piece>();
      byDensity.set(piece.density, same.set(piece.key, piece));
    }
    for (const [density, unique] of byDensity) {
      const isLarge = ({ raster }: Piece) => raster.width * raster.height > Math.min(largePicture, this.size ** 2);
      const all = [...unique.values()];
      const layouts = [
        ...all.filter(isLarge).map(alone),
        ...together(
          all.filter(piece => !isLarge(piece)),
          this.size,
        ),
      ];
      for (const places of layouts) await this.write(places, density, pieces);
    }
    return { pictures: this.pictures, atlases: this.atlases };
  }

  private async write(places: Place[], density: number, pieces: Piece[]): Promise<void> {
    const content = [version, quality, ...places.map(({ x, y, piece }) => [x, y, piece.key])];
    const id = `${this.name}-${createHash('sha1').update(JSON.stringify(content)).digest('hex').slice(0, 8)}`;
    const width = Math.max(...places.map(place => place.x + place.width)) + (places.length > 1 ? bleed : 0);
    const height = Math.max(...places.map(place => place.y + place.height)) + (places.length > 1 ? bleed : 0);
    this.atlases[id] = { width, height, scale: density };

    const placeOf = new Map(places.map(place => [place.piece.key, place]));
    for (const piece of pieces) {
      const place = placeOf.get(piece.key);
      if (place) this.pictures[piece.name] = pictureInfo(piece, place, id);
    }

    const file = path.join(this.folder, sheetImage(id));
    if (existsSync(file)) return;
    const canvas = createCanvas(width, height);
    canvas.getContext('2d').putImageData(new ImageData(compose(places, width, height), width, height), 0, 0);
    writeWhole(file, await canvas.encode('webp', quality));
  }
}

function alone(piece: Piece): Place[] {
  return [{ x: 0, y: 0, width: piece.raster.width, height: piece.raster.height, piece }];
}

function together(pieces: Piece[], size: number): Place[][] {
  const packer = new MaxRectsPacker<Place>(size, size, 2 * bleed, {
    smart: true,
    pot: false,
    square: false,
    border: bleed,
  });
  packer.addArray(pieces.map(piece => ({ ...alone(piece)[0] })));
  return packer.bins.map(bin => bin.rects);
}

function pictureInfo({ picture, density, raster }: Piece, place: Place, atlas: string): PictureInfo {
  const { width, height, slice } = picture;
  const info: PictureInfo = { width, height, atlas, frame: [place.x, place.y, raster.width, raster.height] };
  if (slice) info.slice = slice;
  const isCut = raster.width < Math.ceil(width * density) || raster.height < Math.ceil(height * density);
  if (isCut) info.offset = [units(raster.x, density), units(raster.y, density)];
  return info;
}

const units = (pixels: number, density: number) => Number((pixels / density).toFixed(3));

function compose(places: Place[], width: number, height: number): Uint8ClampedArray {
  const sheet = new Uint8ClampedArray(width * height * 4);
  for (const { x, y, piece } of places) {
    const { raster } = piece;
    for (let row = -bleed; row < raster.height + bleed; row++) {
      if (y + row < 0 || y + row >= height) continue;
      const from = Math.min(Math.max(row, 0), raster.height - 1) * raster.width * 4;
      const line = raster.pixels.subarray(from, from + raster.width * 4);
      const to = ((y + row) * width + x) * 4;
      sheet.set(line, to);
      if (x > 0) sheet.set(line.subarray(0, 4), to - 4);
      if (x + raster.width < width) sheet.set(line.subarray(-4), to + line.length);
    }
  }
  return sheet;
}
