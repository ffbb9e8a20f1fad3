import { Engine } from '#engine/Engine';
import type { Node, Point } from '#engine/Node';
import type { Puppet } from '#engine/skeleton/Puppet';
import { tween } from '#engine/time/Tweens';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { flash } from '#frame/widgets/flash';
import { lookOf } from '#items/itemLooks';
import type { AwardItem } from './AwardItem';

/** From the fifth quality on a find is rare; there are eight. */
const RARE = 5;
const BEST = 8;

/** Seconds between two finds, and how long one that beats all before it keeps the player waiting. */
const BETWEEN = 0.06;
const SUSPENSE = 0.14;

/** The size of a card that is seen from its edge. */
const EDGE = { x: 1, y: 0 };

/** Something of a quality that comes into sight; what is rare appears in its light. */
interface Newcomer {
  node: Node;
  light: Puppet | null;
  quality: number;
}

/** Finds spring open one after the other, after some seconds. What is rare comes in a flash, and rings when it beats all before it. */
export function unveil(finds: readonly AwardItem[], after: number): void {
  const newcomers = finds.map(({ node, light, info }) => ({
    node,
    light,
    quality: (info && lookOf(info)?.quality) ?? 0,
  }));
  appear(newcomers, after, { x: 0, y: 0 });
}

/** Skills and spirits that luck has brought turn up like cards, in the same light. */
export const turnUp = (cards: readonly Newcomer[]): void => appear(cards, 0, EDGE);

/** What has waited behind a lock turns up in a burst of light, with a gong: from now on it works. */
export function awaken(place: Node, burst: Puppet): void {
  vell.audio.playEffect(`${Const.Audios}column`);
  burst.node.worldPosition = place.worldPosition;
  burst.play('burst');
  spring(place, EDGE, 0, () => {});
}

/** The chord of something rare; what is common makes no noise of its own. */
export function ring(quality: number): void {
  if (quality >= RARE) vell.audio.playEffect(`${Const.Audios}find${Math.min(quality, BEST)}`);
}

function appear(newcomers: readonly Newcomer[], after: number, size: Point): void {
  let at = after;
  let best = RARE - 1;
  for (const { node, light, quality } of newcomers) {
    const isBetter = Math.min(quality, BEST) > best;
    if (isBetter) {
      best = Math.min(quality, BEST);
      at += SUSPENSE;
    }
    if (light) light.node.active = false;
    spring(node, size, at, () => {
      if (quality >= RARE && light) flash(light, `find${Math.min(quality, BEST)}`);
      if (isBetter) ring(quality);
    });
    at += BETWEEN;
  }
}

/** From a size, a little too far, to its own. */
function spring(node: Node, size: Point, delay: number, seen: () => void): void {
  Engine.running.tweens.stop(node);
  node.scale = size;
  tween(node)
    .delay(delay)
    .call(() => {
      if (node.activeInTree) seen();
    })
    .to(0.26, { scale: { x: 1, y: 1 } }, { easing: 'backOut' })
    .real()
    .start();
}
