/*
 * Paints a picture over the box of a sprite in one of three ways: repeated, stretched or swept by
 * a hand. Filling in a straight line only narrows the window given to `stamp`, so the picture is
 * cut off and not squeezed. The sweep adds its corners itself.
 */
import type { Fill, Sprite } from '#engine/visuals/Sprite';
import type { Brushes } from '#web/Brushes';
import type { Box, Piece } from '#web/sheets/Piece';
import type { View } from '#web/view/View';
import { boxOf } from './boxOf';
import { stamp } from './stamp';

export function paintSprite(view: View, sprite: Sprite, brushes: Brushes): void {
  const piece = brushes.piece(sprite.picture);
  if (!piece) return;
  const box = boxOf(sprite.node);
  const { kind, fill, glow } = sprite;
  // `fill` counts only for kinds other than tiled and plain.
  if (kind === 'tiled') tile(view, piece, box, glow);
  else if (kind === 'plain') spread(view, piece, box, box, glow);
  else if (fill.direction === 'clockwise') turn(view, piece, box, fill, glow);
  else spread(view, piece, box, filledPart(box, fill), glow);
}

/** Stretches the picture over the box; its borders, if it has some, keep their size. */
function spread(view: View, piece: Piece, box: Box, window: Box, glow: boolean): void {
  const { info, sheet, cut } = piece;
  if (!info.slice) {
    // The cut covers only the shares `within` of the box: from 0.1 on, it starts 20 into a box 200
    // wide.
    stamp(view, sheet.texture, cut, inside(box, piece.within), window, glow);
    return;
  }
  const [left, top, right, bottom] = info.slice;
  // A box smaller than the borders squeezes them, evenly.
  const fit = Math.min(1, (box.right - box.left) / (left + right || 1), (box.top - box.bottom) / (top + bottom || 1));
  // Borders of 30 and 30 in a box 40 wide get a `fit` of 2/3: each takes 20 and the middle is
  // empty.
  const xs = [box.left, box.left + left * fit, box.right - right * fit, box.right];
  const ys = [box.top, box.top - top * fit, box.bottom + bottom * fit, box.bottom];
  const { density, width, height } = sheet;
  // Border times density, over the sheet's size, is a share of the sheet: 10 * 2 / 1000 = 0.02.
  // `fit` is left out, so a squeezed border still shows whole.
  const us = [cut.left, cut.left + (left * density) / width, cut.right - (right * density) / width, cut.right];
  const vs = [cut.top, cut.top + (top * density) / height, cut.bottom - (bottom * density) / height, cut.bottom];
  for (let row = 0; row < 3; row++) {
    for (let column = 0; column < 3; column++) {
      const part = { left: us[column], right: us[column + 1], top: vs[row], bottom: vs[row + 1] };
      const place = { left: xs[column], right: xs[column + 1], top: ys[row], bottom: ys[row + 1] };
      stamp(view, sheet.texture, part, place, window, glow);
    }
  }
}

/** Repeats the picture from the upper left corner on. */
function tile(view: View, { info, sheet, cut, within }: Piece, box: Box, glow: boolean): void {
  // A picture 40 wide in a box of 100 starts at 0, 40 and 80; the window cuts the last one to 20.
  // Its sizes have to be above zero, or the loops never end.
  for (let top = box.top; top > box.bottom; top -= info.height) {
    for (let left = box.left; left < box.right; left += info.width) {
      const whole = { left, top, right: left + info.width, bottom: top - info.height };
      stamp(view, sheet.texture, cut, inside(whole, within), box, glow);
    }
  }
}

/** The part of a box that is given in shares of it. */
function inside(box: Box, shares: Box): Box {
  const width = box.right - box.left;
  const height = box.top - box.bottom;
  return {
    left: box.left + shares.left * width,
    right: box.left + shares.right * width,
    bottom: box.bottom + shares.bottom * height,
    top: box.bottom + shares.top * height,
  };
}

function filledPart(box: Box, fill: Fill): Box {
  // Every direction but 'right' that gets here fills from the bottom up.
  const { from, to } = seen(fill);
  return inside(
    box,
    fill.direction === 'right' ? { ...WHOLE, left: from, right: to } : { ...WHOLE, bottom: from, top: to },
  );
}

const WHOLE: Box = { left: 0, bottom: 0, right: 1, top: 1 };

function seen({ start, range }: Fill): { from: number; to: number } {
  const limit = (share: number) => Math.min(1, Math.max(0, share));
  // A negative range goes back from the start: 1 and -0.25 show 0.75 to 1. Nothing wraps round:
  // 0.9 and 0.3 end at 1.
  return { from: limit(Math.min(start, start + range)), to: limit(Math.max(start, start + range)) };
}

/** Shows the part of the picture that a hand sweeps over, going clockwise from twelve. */
function turn(view: View, { sheet, cut, within }: Piece, box: Box, fill: Fill, glow: boolean): void {
  const { from, to } = seen(fill);
  if (from >= to) return;
  const part = inside(box, within);
  const middle = { x: (box.left + box.right) / 2, y: (box.top + box.bottom) / 2 };
  const halfWidth = box.right - middle.x;
  const halfHeight = box.top - middle.y;
  const edge = (turned: number) => {
    const x = Math.sin(turned * 2 * Math.PI);
    const y = Math.cos(turned * 2 * Math.PI);
    // The hand ends at the side it meets first. Straight up, `x` is 0 and its quotient infinite,
    // so the height decides.
    const reach = Math.min(halfWidth / Math.abs(x), halfHeight / Math.abs(y));
    return { x: middle.x + x * reach, y: middle.y + y * reach };
  };
  const corner = ({ x, y }: { x: number; y: number }) => {
    // Points outside the cut are moved to its edge, so `u` and `v` stay within it.
    const inX = Math.min(part.right, Math.max(part.left, x));
    const inY = Math.min(part.top, Math.max(part.bottom, y));
    const u = cut.left + ((inX - part.left) / (part.right - part.left)) * (cut.right - cut.left);
    const v = cut.top + ((part.top - inY) / (part.top - part.bottom)) * (cut.bottom - cut.top);
    view.corner(inX, inY, u, v);
  };
  // Where the hand points at a corner of the box, the edge takes another direction.
  const slant = Math.atan2(halfWidth, halfHeight) / (2 * Math.PI);
  // In a square box the bends are at 0.125, 0.375, 0.625 and 0.875.
  const bends = [slant, 0.5 - slant, 0.5 + slant, 1 - slant].filter(at => at > from && at < to);
  const stops = [from, ...bends, to];
  view.use(sheet.texture, glow);
  for (let i = 1; i < stops.length; i++) {
    // A triangle, given as four corners with the middle twice.
    corner(middle);
    corner(edge(stops[i - 1]));
    corner(edge(stops[i]));
    corner(middle);
  }
}
