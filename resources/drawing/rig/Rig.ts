import type { Bones } from './Bones';
import type { Controls, Motion } from './Motion';

export type Drawing = () => string;

/** What hangs on a bone: one slot of the finished figure. */
export interface Part {
  bone: string;
  /** The picture shown at rest, or none. */
  show: string | null;
  pictures: Record<string, Drawing>;
  /** The skin that the pictures belong to, if not to all. */
  skin?: string;
  /** Drawings that take the place of the picture `show` when the figure wears the skin of that name. */
  skins?: Record<string, Drawing>;
  alpha?: number;
  /** A light without edges: a few pixels are enough. */
  soft?: true;
}

/** A part with one picture. */
export const part = (bone: string, drawing: Drawing): Part => ({ bone, show: 'is', pictures: { is: drawing } });

/** A bone that is not steered but follows: hair, cloth, tails, tassels. */
export interface Spring {
  /** Swings a second: low is heavy and slow. */
  hz: number;
  /** 0 swings for ever, 1 not at all. */
  damp: number;
  /** Where its weight is, from its joint. */
  tip: readonly [x: number, y: number];
  /** How far it hangs by its own weight instead of turning with its parent, 0 to 1. */
  hang?: number;
  /** How much moving air holds it back. */
  air?: number;
  /** Farthest turn to both sides of where it is steered. */
  limit: readonly [low: number, high: number];
  /** Turns that push it along, such as a thigh under a skirt: the bone and its share, negative for the other side. */
  pushed?: readonly (readonly [bone: string, share: number])[];
}

/** Parent and joint of each bone, the joint from its parent's joint. Parents come first. */
export type BoneTable = Record<string, readonly [parent: string | null, x: number, y: number]>;

/**
 * A figure as its animator sees it: bones with painted parts, controls to steer them by, motions. Everything is said as
 * the parts are drawn: facing right, y down, in units of the drawing; bones turn clockwise; limbs and blades point by the
 * clock of a hanging arm, 0 down, 90 forward, 180 up, 270 back.
 */
export interface Rig<C extends Controls> {
  /** Game units per unit of the drawing. */
  scale: number;
  /** Actors face left in the game's data, their effects right. */
  faces: 'left' | 'right';
  bones: BoneTable;
  /** By the names of their slots. */
  parts: Record<string, Part>;
  /** Slots from back to front; "~name" is the place of the outline of a part that is `joined` to others. */
  order: string;
  controls: C;
  /** Puts the bones where the controls say. */
  solve: (bones: Bones, controls: C) => void;
  springs?: Record<string, Spring>;
  motions: Record<string, Motion<C>>;
  /** Pixels per game unit, where the usual density is wasted on glows. */
  density?: number;
}
