import { Texture, TextureSource } from 'pixi.js';
import type { AtlasInfo } from '#engine/resources/Manifest';
import { fetchPicture } from '#web/fetchFile';

/**
 * A sheet of pictures. It can be painted with at once; its pixels come when somebody needs them, and go again when nobody has
 * shown them for a while.
 */
export class Sheet extends TextureSource {
  readonly texture: Texture;
  /** Pixels of the sheet for one design unit. */
  readonly density: number;

  /** Decoded pixels on their way to the graphics card. */
  private pixels: ImageBitmap | null = null;
  private coming: Promise<void> | null = null;
  private there = false;

  constructor(
    private readonly address: string,
    { width, height, scale }: AtlasInfo,
  ) {
    super({
      width,
      height,
      alphaMode: 'premultiplied-alpha',
      autoGenerateMipmaps: true,
      scaleMode: 'linear',
      autoGarbageCollect: true,
    });
    this.uploadMethodId = 'sheet';
    this.density = scale;
    this.texture = new Texture({ source: this });
  }

  get isThere(): boolean {
    return this.there;
  }

  get isComing(): boolean {
    return this.coming !== null && !this.there;
  }

  /** Brings the pixels; rejects when they can't be had. */
  bring(): Promise<void> {
    this.coming ??= this.fetch().catch(error => {
      this.coming = null;
      throw error;
    });
    return this.coming;
  }

  /** Seen on the screen: what has been given back comes again. */
  need(): void {
    if (!this.coming) this.bring().catch(reason => console.warn(reason.message));
  }

  /** The graphics card has forgotten the pixels. */
  override unload(): void {
    super.unload();
    this.there = false;
    this.coming = null;
  }

  /** Hands the pixels to the graphics card, and keeps none. */
  send(gl: WebGL2RenderingContext): void {
    const { pixels } = this;
    if (pixels) gl.texImage2D(gl.TEXTURE_2D, 0, gl.RGBA, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
    else gl.texImage2D(gl.TEXTURE_2D, 0, gl.RGBA, 1, 1, 0, gl.RGBA, gl.UNSIGNED_BYTE, null);
    pixels?.close();
    this.pixels = null;
  }

  private async fetch(): Promise<void> {
    this.pixels = await fetchPicture(this.address);
    this.there = true;
    this.update();
  }
}
