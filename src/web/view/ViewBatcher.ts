import { type BatchableMeshElement, Batcher, type BatcherOptions, BatchGeometry, ExtensionType } from 'pixi.js';
import type { Strip } from './Strip';
import { WHITE } from './View';
import { viewShader } from './viewShader';

/** Numbers of one corner: x, y, u, v, colour, and sheet with way of drawing. */
const PER_CORNER = 6;

/** Writes all quads on the screen into one buffer, whatever they show: pictures, figures, letters, plain colour. */
export class ViewBatcher extends Batcher {
  static readonly extension = { type: [ExtensionType.Batcher], name: 'view' } as const;

  readonly name = 'view';
  readonly geometry = new BatchGeometry();
  readonly shader;
  protected readonly vertexSize = PER_CORNER;

  constructor(options: BatcherOptions) {
    super(options);
    this.shader = viewShader(options.maxTextures);
  }

  override packAttributes(
    element: BatchableMeshElement,
    floats: Float32Array,
    integers: Uint32Array,
    index: number,
    texture: number,
  ): void {
    const { view, from, count, attributeSize, glow } = element as unknown as Strip;
    const { corners, colors, grey, white, crisp } = view;
    const { a, b, c, d, tx, ty } = view.groupTransform;
    const upright = crisp && b === 0 && c === 0;
    const left = upright ? Math.round(tx) : tx;
    const top = upright ? Math.round(ty) : ty;
    const shade = view.groupColorAlpha >>> 0;
    const sheetAndWay = (texture << 16) | (grey ? 1 : 0) | (glow ? 2 : 0) | (white ? 4 : 0);
    const end = index + attributeSize * PER_CORNER;
    const last = (from + count) * 4;
    for (let corner = from * 4; corner < last; corner++) {
      const i = corner * 4;
      const x = corners[i];
      const y = corners[i + 1];
      floats[index] = a * x + c * y + left;
      floats[index + 1] = b * x + d * y + top;
      floats[index + 2] = corners[i + 2];
      floats[index + 3] = corners[i + 3];
      integers[index + 4] = shade === WHITE ? colors[corner] : multiply(colors[corner], shade);
      integers[index + 5] = sheetAndWay;
      index += PER_CORNER;
    }
    // Quads that are not in use lie in one point.
    floats.fill(0, index, end);
  }

  override packIndex(element: BatchableMeshElement, indices: Uint16Array | Uint32Array, at: number, first: number) {
    for (const end = at + element.indexSize; at < end; at += 6, first += 4) this.packQuadIndex(indices, at, first);
  }

  /** Strips are never packed as a single quad. */
  override packQuadAttributes(): void {}
}

function multiply(own: number, shade: number): number {
  if (own === WHITE) return shade;
  const channel = (shift: number) => (((own >>> shift) & 255) * ((shade >>> shift) & 255) + 127) / 255;
  return (channel(24) << 24) | (channel(16) << 16) | (channel(8) << 8) | channel(0);
}
