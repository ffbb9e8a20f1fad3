import { type Texture, ViewContainer } from 'pixi.js';
import type { Box } from '#web/sheets/Piece';
import { Strip } from './Strip';

/** No colour of its own. Colours are numbers of alpha, blue, green and red, in this order. */
export const WHITE = 0xffffffff;

const NO_CORNERS = new Float32Array(0);
const NO_COLORS = new Uint32Array(0);

/**
 * What is seen of one node: quads with parts of sheets on them. Painters choose a sheet with `use` and then say four corners
 * for each quad. Its children are the views of the node's children.
 */
export class View extends ViewContainer {
  override readonly renderPipeId = 'view';
  override batched = true;

  readonly strips: Strip[] = [];
  /** x, y, u, v of each corner. */
  corners = NO_CORNERS;
  colors = NO_COLORS;
  /** Kept on whole pixels, for texts. */
  crisp = false;
  /** Drawn as if everything on it were white. */
  white = false;
  /** See `Mirror`. */
  edition = 0;

  private colourless = false;
  private painted = 0xffffff;
  private used = 0;
  private size = 0;
  /** What of the children is seen, when that is only a part. */
  private window: View | null = null;

  constructor() {
    super({});
    this.allowChildren = true;
  }

  /** Drawn without colour. */
  get grey(): boolean {
    return this.colourless;
  }
  set grey(grey: boolean) {
    this.colourless = grey;
    this.onViewUpdate();
  }

  /** The node's tint. The renderer would read the colour anew at every movement. */
  set paint(tint: number) {
    if (tint === this.painted) return;
    this.painted = tint;
    this.tint = tint;
  }

  /** Painted anew from here to `end`. */
  begin(): void {
    this.used = 0;
    this.size = 0;
  }

  /** The sheet that the next quads show, and whether they add their light to what lies below instead of covering it. */
  use(texture: Texture, glow = false): void {
    const last = this.strips[this.used - 1];
    if (last?.wanted === texture && last.glow === glow) return;
    const strip = (this.strips[this.used] ??= new Strip(this, texture));
    strip.wanted = texture;
    strip.glow = glow;
    strip.from = this.size / 4;
    strip.count = 0;
    this.used++;
  }

  /** Corners go round the quad; `u` and `v` are shares of the sheet's width and height. */
  corner(x: number, y: number, u: number, v: number, color = WHITE): void {
    const { size } = this;
    if (size === this.colors.length) this.grow();
    const { corners } = this;
    const i = size * 4;
    corners[i] = x;
    corners[i + 1] = y;
    corners[i + 2] = u;
    corners[i + 3] = v;
    this.colors[size] = color;
    this.size++;
    if (size % 4 === 3) this.strips[this.used - 1].count++;
  }

  /**
   * Adds a quad at once: the `box` of a picture, carried to its place by a matrix. Figures are made of hundreds of these in
   * every frame.
   */
  part(a: number, b: number, c: number, d: number, x: number, y: number, box: Box, cut: Box, color: number): void {
    if (this.size + 4 > this.colors.length) this.grow();
    const { corners, colors, size } = this;
    const leftX = a * box.left + x;
    const leftY = b * box.left + y;
    const rightX = a * box.right + x;
    const rightY = b * box.right + y;
    const bottomX = c * box.bottom;
    const bottomY = d * box.bottom;
    const topX = c * box.top;
    const topY = d * box.top;
    const i = size * 4;
    corners[i] = leftX + bottomX;
    corners[i + 1] = leftY + bottomY;
    corners[i + 2] = cut.left;
    corners[i + 3] = cut.bottom;
    corners[i + 4] = rightX + bottomX;
    corners[i + 5] = rightY + bottomY;
    corners[i + 6] = cut.right;
    corners[i + 7] = cut.bottom;
    corners[i + 8] = rightX + topX;
    corners[i + 9] = rightY + topY;
    corners[i + 10] = cut.right;
    corners[i + 11] = cut.top;
    corners[i + 12] = leftX + topX;
    corners[i + 13] = leftY + topY;
    corners[i + 14] = cut.left;
    corners[i + 15] = cut.top;
    colors[size] = colors[size + 1] = colors[size + 2] = colors[size + 3] = color;
    this.size += 4;
    this.strips[this.used - 1].count++;
  }

  end(): void {
    // A strip less leaves its place in the batches empty until they are built anew for another reason.
    for (let i = this.used; i < this.strips.length; i++) this.strips[i].count = 0;
    this.onViewUpdate();
  }

  /** Cuts off the children outside a box; no box shows them whole. */
  clip(texture: Texture, left: number, bottom: number, right: number, top: number): void {
    if (!this.window) {
      this.window = new View();
      this.addChild(this.window);
      this.mask = this.window;
    }
    const { window } = this;
    window.begin();
    window.use(texture);
    window.corner(left, bottom, 0, 0);
    window.corner(right, bottom, 0, 0);
    window.corner(right, top, 0, 0);
    window.corner(left, top, 0, 0);
    window.end();
  }

  /** Takes away all other children and draws these in their order; they have been added before. */
  showOnly(order: View[]): void {
    const children = this.children as View[];
    const wanted = this.window ? [this.window, ...order] : order;
    if (wanted.length === children.length && wanted.every((child, i) => child === children[i])) return;
    const staying = new Set(wanted);
    for (const child of [...children]) if (!staying.has(child)) this.removeChild(child);
    for (const [i, child] of wanted.entries()) children[i] = child;
    const group = this.renderGroup ?? this.parentRenderGroup;
    if (group) group.structureDidChange = true;
  }

  protected override updateBounds(): void {
    this._bounds.clear();
    for (let i = 0; i < this.size * 4; i += 4) {
      const x = this.corners[i];
      const y = this.corners[i + 1];
      this._bounds.addFrame(x, y, x, y);
    }
  }

  private grow(): void {
    const room = Math.max(4, this.size * 2);
    const { corners, colors } = this;
    this.corners = new Float32Array(room * 4);
    this.corners.set(corners);
    this.colors = new Uint32Array(room);
    this.colors.set(colors);
  }
}
