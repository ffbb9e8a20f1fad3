import type { FontFamily } from '#engine/visuals/TextStyle';

/**
 * What the packer tells the game about everything under `resources/` that is drawn: sizes at once, pixels when asked for.
 * Keys are the paths that the code loads by, without an ending: "Texture/PropIcon/icon_prop_dj_4", "spine/Role/Hero/hero_1".
 */
export interface Manifest {
  /** Without those of figures, which come with their data. */
  pictures: Record<string, PictureInfo>;
  skeletons: Record<string, SkeletonInfo>;
  /** The sheets of pixels, by id. */
  atlases: Record<string, AtlasInfo>;
  /**
   * The files of each language's font: "font/mavu", "font/mavu_zh_tw", "font/mavu_en" hold the letters of the first screens,
   * "font/mavu/all" and so on every letter.
   */
  fonts: Record<string, FontInfo[]>;
}

/** A picture in design units (750 units are the width of the screen). */
export interface PictureInfo {
  width: number;
  height: number;
  /** Borders that keep their size when the picture is stretched: left, top, right, bottom. */
  slice?: [left: number, top: number, right: number, bottom: number];
  atlas: string;
  /** Its place in the sheet, in pixels of the sheet: x, y, width, height. */
  frame: [x: number, y: number, width: number, height: number];
  /** Where the frame lies inside the picture when empty edges were cut away, in design units: x, y from the top left. */
  offset?: [x: number, y: number];
}

export interface SkeletonInfo {
  /** The addresses of its data, relative to the manifest: `SkeletonJson`, perhaps in parts that other figures share. */
  data: string[];
  /** The sheets with its parts, unless somebody takes them one by one; a part's picture is listed under "<skeleton path>/<region path>". */
  atlases: string[];
}

export interface AtlasInfo {
  width: number;
  height: number;
  /** Pixels of the sheet for one design unit. */
  scale: number;
}

/** The address of a sheet's image, relative to the manifest. */
export const sheetImage = (atlas: string): string => `sheets/${atlas}.webp`;

/** A web font. A family may have several files: each holds characters that the others lack. */
export interface FontInfo {
  family: FontFamily;
  /** The address of the file, relative to the manifest. */
  data: string;
}
