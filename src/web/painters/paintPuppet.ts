import type { Puppet } from '../../engine/skeleton/Puppet';
import type { Brushes } from '../Brushes';
import type { View } from '../view/View';
import { packed } from './colorOf';

/** Straight from the numbers of the player: a fight has a thousand of these parts, and all of them move all the time. */
export function paintPuppet(view: View, puppet: Puppet, brushes: Brushes): void {
  const { player } = puppet;
  if (!player) return;
  const { order, world, skeleton } = player;
  const { r, g, b, a } = puppet.color;
  for (const slot of order) {
    const region = player.region(slot);
    const alpha = player.alpha(slot) * a;
    if (!region || alpha <= 0) continue;
    const piece = brushes.piece(region.picture);
    if (!piece) continue;
    const bone = skeleton.slots[slot].bone * 6;
    const boneA = world[bone];
    const boneB = world[bone + 1];
    const boneC = world[bone + 2];
    const boneD = world[bone + 3];
    const [ra, rb, rc, rd, rx, ry] = region.matrix;
    const ma = boneA * ra + boneC * rb;
    const mb = boneB * ra + boneD * rb;
    const mc = boneA * rc + boneC * rd;
    const md = boneB * rc + boneD * rd;
    const x = boneA * rx + boneC * ry + world[bone + 4];
    const y = boneB * rx + boneD * ry + world[bone + 5];
    const { cut, within, sheet } = piece;
    const left = within.left - 0.5;
    const right = within.right - 0.5;
    const bottom = within.bottom - 0.5;
    const top = within.top - 0.5;
    const color = packed(r, g, b, alpha);
    view.use(sheet.texture);
    view.corner(ma * left + mc * bottom + x, mb * left + md * bottom + y, cut.left, cut.bottom, color);
    view.corner(ma * right + mc * bottom + x, mb * right + md * bottom + y, cut.right, cut.bottom, color);
    view.corner(ma * right + mc * top + x, mb * right + md * top + y, cut.right, cut.top, color);
    view.corner(ma * left + mc * top + x, mb * left + md * top + y, cut.left, cut.top, color);
  }
}
