/*
 * Paints the parts of a puppet in the order its player gives, one for each slot that has a region,
 * a piece and some opacity. Without a player nothing is painted.
 */
import type { Puppet } from '#engine/skeleton/Puppet';
import type { Brushes } from '#web/Brushes';
import type { View } from '#web/view/View';
import { packed } from './colorOf';

/** Straight from the numbers of the player: a fight has a thousand of these parts, and all of them move all the time. */
export function paintPuppet(view: View, puppet: Puppet, brushes: Brushes): void {
  const { player } = puppet;
  if (!player) return;
  const { order, world, skeleton } = player;
  const { r, g, b, a } = puppet.color;
  view.white = puppet.isWhite;
  // Packed once for all slots with an alpha of 1.
  const solid = packed(r, g, b, a);
  for (let i = 0; i < order.length; i++) {
    const slot = order[i];
    const region = player.region(slot);
    const alpha = player.alpha(slot);
    if (!region || alpha <= 0) continue;
    const piece = brushes.piece(region.picture);
    if (!piece) continue;
    const bone = skeleton.slots[slot].bone * 6;
    const boneA = world[bone];
    const boneB = world[bone + 1];
    const boneC = world[bone + 2];
    const boneD = world[bone + 3];
    const { matrix } = region;
    view.use(piece.sheet.texture);
    // The region's matrix applies first, then the bone's, whose six numbers begin at `bone`. With
    // a region 10 to the right on a bone turned by 90 degrees, boneA is 0 and boneB is 1: that
    // adds 10 to y and nothing to x.
    view.part(
      boneA * matrix[0] + boneC * matrix[1],
      boneB * matrix[0] + boneD * matrix[1],
      boneA * matrix[2] + boneC * matrix[3],
      boneB * matrix[2] + boneD * matrix[3],
      boneA * matrix[4] + boneC * matrix[5] + world[bone + 4],
      boneB * matrix[4] + boneD * matrix[5] + world[bone + 5],
      piece.around,
      piece.cut,
      alpha === 1 ? solid : packed(r, g, b, alpha * a),
    );
  }
}
