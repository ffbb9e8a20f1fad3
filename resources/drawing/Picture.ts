/** A drawing: SVG markup in design units, y downwards, the origin at the top left corner unless `box` says otherwise. */
export interface Picture {
  width: number;
  height: number;
  /** The markup inside the <svg> element. */
  svg: string;
  /** The part of the drawing's own coordinates that the picture shows; without it 0 0 width height. */
  box?: [x: number, y: number, width: number, height: number];
  /** Borders that keep their size when the picture is stretched: left, top, right, bottom. */
  slice?: [left: number, top: number, right: number, bottom: number];
  /** Pixels for one design unit, where the usual density is too little or wasted on mist and glows. */
  density?: number;
}

/**
 * What the module `pictures.ts` of a folder under `resources/Texture*` exports by default: each name is a picture that
 * the code loads as "<folder>/<name>". A single hand-drawn picture can also lie there as `<name>.svg`.
 */
export type Pictures = Record<string, () => Picture>;
