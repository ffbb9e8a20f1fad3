import type { PictureInfo } from '#engine/resources/Manifest';

/**
 * The data of a cut-out skeleton: bones, slots, skins with pictures, animations with events. Written by our figure builder,
 * read by `Skeleton`. Angles in degrees counter-clockwise, times in
 * seconds, x to the right, y up.
 */
export interface SkeletonJson {
  bones: {
    name: string;
    parent?: string;
    x?: number;
    y?: number;
    rotation?: number;
    scaleX?: number;
    scaleY?: number;
  }[];
  slots: { name: string; bone: string; attachment?: string; color?: string }[];
  skins: { name: string; attachments: Record<string, Record<string, RegionJson>> }[];
  events?: Record<string, { int?: number }>;
  animations: Record<string, AnimationJson>;
  /** The pictures of its parts, by their keys; added by the packer. */
  pictures?: Record<string, PictureInfo>;
}
export interface RegionJson {
  path?: string;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
  width: number;
  height: number;
}
export interface KeyJson {
  time?: number;
  /**
   * How the values get to the next key: by a jump, or along a cubic whose inner points lie at these heights after one and two
   * thirds of the time; without it evenly.
   */
  curve?: 'stepped' | readonly [low: number, high: number];
}
export interface AnimationJson {
  bones?: Record<
    string,
    {
      rotate?: (KeyJson & { angle?: number })[];
      translate?: (KeyJson & { x?: number; y?: number })[];
      scale?: (KeyJson & { x?: number; y?: number })[];
    }
  >;
  slots?: Record<
    string,
    { attachment?: { time?: number; name: string | null }[]; color?: (KeyJson & { color: string })[] }
  >;
  drawOrder?: { time?: number; offsets?: { slot: string; offset: number }[] }[];
  events?: { time?: number; name: string; int?: number }[];
}
