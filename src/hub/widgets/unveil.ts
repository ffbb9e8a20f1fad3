import { Engine } from '#engine/Engine';
import { tween } from '#engine/time/Tweens';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { flash } from '#frame/widgets/flash';
import { lookOf } from '#hub/itemLooks';
import type { AwardItem } from './AwardItem';

/** From the fifth quality on a find is rare; there are eight. */
const RARE = 5;
const BEST = 8;

/** Seconds between two finds, and how long one that beats all before it keeps the player waiting. */
const BETWEEN = 0.06;
const SUSPENSE = 0.14;

/** Finds spring open one after the other, after some seconds. What is rare comes in a flash, and rings when it beats all before it. */
export function unveil(finds: readonly AwardItem[], after: number): void {
  let at = after;
  let best = RARE - 1;
  for (const find of finds) {
    const quality = Math.min((find.info && lookOf(find.info)?.quality) ?? 0, BEST);
    const isBetter = quality > best;
    if (isBetter) {
      best = quality;
      at += SUSPENSE;
    }
    springOpen(find, at, () => {
      if (quality >= RARE && find.light) flash(find.light, `find${quality}`);
      if (isBetter) vell.audio.playEffect(`${Const.Audios}find${quality}`);
    });
    at += BETWEEN;
  }
}

/** From nothing, a little too far, to its size. */
function springOpen({ node, light }: AwardItem, delay: number, appear: () => void): void {
  Engine.running.tweens.stop(node);
  if (light) light.node.active = false;
  node.scale = 0;
  tween(node)
    .delay(delay)
    .call(() => {
      if (node.activeInTree) appear();
    })
    .to(0.26, { scale: { x: 1, y: 1 } }, { easing: 'backOut' })
    .real()
    .start();
}
