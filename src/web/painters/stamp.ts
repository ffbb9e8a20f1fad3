/*
 * Cuts the box down to the window and the texture in proportion, then gives the view one quad.
 */
import type { Texture } from 'pixi.js';
import type { Box } from '#web/sheets/Piece';
import type { View } from '#web/view/View';

/** Puts a part of a sheet into a box; only what lies in the `window` is seen. */
export function stamp(view: View, texture: Texture, cut: Box, box: Box, window: Box, glow: boolean): void {
  const left = Math.max(box.left, window.left);
  const right = Math.min(box.right, window.right);
  const bottom = Math.max(box.bottom, window.bottom);
  const top = Math.min(box.top, window.top);
  if (left >= right || bottom >= top) return;
  // The return above also keeps these widths from being zero. A box 100 wide, seen up to 25, with
  // a cut from 0.2 to 0.6 ends at 0.3.
  const wide = (cut.right - cut.left) / (box.right - box.left);
  const high = (cut.bottom - cut.top) / (box.top - box.bottom);
  const u0 = cut.left + (left - box.left) * wide;
  const u1 = cut.left + (right - box.left) * wide;
  // `v` grows downwards, `y` upwards.
  const v0 = cut.top + (box.top - top) * high;
  const v1 = cut.top + (box.top - bottom) * high;
  view.use(texture, glow);
  view.corner(left, bottom, u0, v1);
  view.corner(right, bottom, u1, v1);
  view.corner(right, top, u1, v0);
  view.corner(left, top, u0, v0);
}
