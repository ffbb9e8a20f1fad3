/** The pixels of a drawing without its empty edges. */
export interface Raster {
  /** Where the pixels lie in the whole picture, from its top left, in pixels. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** Red, green, blue, alpha; colours not multiplied by alpha. */
  pixels: Uint8Array;
}
