import { Texture, TextureSource } from 'pixi.js';

const SIZE = 1024;
/** Free pixels between letters, so that none shows at the edge of another. */
const GAP = 1;

/** Where something was put on a page. */
export interface Place {
  x: number;
  y: number;
}

/** A sheet that letters are written on as they are needed. Only what is new goes to the graphics card. */
export class LetterPage extends TextureSource<HTMLCanvasElement> {
  readonly texture: Texture;
  readonly pen: CanvasRenderingContext2D;
  /** Where its white spot lies, for everything of one plain colour. */
  readonly white = 2 / SIZE;

  /** The part that the graphics card does not know yet. */
  private fresh = { left: SIZE, top: SIZE, right: 0, bottom: 0 };
  private x = 5;
  private y = 0;
  private rowHeight = 4;

  constructor() {
    const canvas = document.createElement('canvas');
    canvas.width = canvas.height = SIZE;
    super({ resource: canvas, width: SIZE, height: SIZE, autoGarbageCollect: true });
    this.uploadMethodId = 'letters';
    this.pen = canvas.getContext('2d', { willReadFrequently: true })!;
    this.pen.fillStyle = this.pen.strokeStyle = 'white';
    this.pen.lineJoin = 'round';
    this.pen.fillRect(0, 0, 4, 4);
    this.touched(0, 0, 4, 4);
    this.texture = new Texture({ source: this });
  }

  /** Finds room for a box of pixels; nothing when the page is full. */
  take(width: number, height: number): Place | null {
    if (this.x + width > SIZE) {
      this.x = 0;
      this.y += this.rowHeight + GAP;
      this.rowHeight = 0;
    }
    if (this.y + height > SIZE) return null;
    const place = { x: this.x, y: this.y };
    this.x += width + GAP;
    this.rowHeight = Math.max(this.rowHeight, height);
    return place;
  }

  /** Something was written here. */
  touched(x: number, y: number, width: number, height: number): void {
    const { fresh } = this;
    fresh.left = Math.min(fresh.left, x);
    fresh.top = Math.min(fresh.top, y);
    fresh.right = Math.max(fresh.right, x + width);
    fresh.bottom = Math.max(fresh.bottom, y + height);
  }

  /** Sends what is new, or all of it to a graphics card that knows nothing of the page. */
  send(gl: WebGL2RenderingContext, isKnown: boolean): void {
    const { fresh, pen } = this;
    if (!isKnown) gl.texImage2D(gl.TEXTURE_2D, 0, gl.RGBA, gl.RGBA, gl.UNSIGNED_BYTE, pen.canvas);
    else if (fresh.right > fresh.left) {
      const { left, top, right, bottom } = fresh;
      const pixels = pen.getImageData(left, top, right - left, bottom - top);
      gl.texSubImage2D(gl.TEXTURE_2D, 0, left, top, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
    }
    this.fresh = { left: SIZE, top: SIZE, right: 0, bottom: 0 };
  }

  /** Tells the renderer if there is something to send. */
  publish(): void {
    if (this.fresh.right > this.fresh.left) this.update();
  }
}
