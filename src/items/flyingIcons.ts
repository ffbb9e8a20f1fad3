import type { Node, Point } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { vell } from '#frame/vell';

/** Icons that fly from where something was won to where it lives now. */
export interface Flight {
  /** A place in the world, or within `parent` when `isLocal` is set. */
  start: Point;
  /** A place in the world. */
  target: Point;
  /** What flies; a `FairyBase` on it is given `values`. */
  prefab: string;
  parent: Node;
  /** Runs when the last icon lands. */
  landed?: () => void;
  count?: number;
  isLocal?: boolean;
  /** Seconds of the way to the target, after the icons have scattered. */
  duration?: number;
  values?: readonly unknown[];
}

/** Seconds and distance of the scattering. */
const SCATTER = 0.5;
const SPREAD = 70;
/** Each icon waits this much longer than the one before. */
const QUEUE = 0.05;

export function flyIcons(flight: Flight, index = 0): void {
  const { start, target, prefab, parent, landed, count = 1, isLocal = false, duration = 0.5, values = [] } = flight;
  if (index >= count) return;
  const place = isLocal ? 'position' : 'worldPosition';
  const fly = (icon: Node) => {
    if (!parent.isValid) return icon.destroy();
    parent.add(icon);
    icon[place] = start;
    icon.getComponent('FairyBase')?.setData(values);
    tween(icon)
      .to(SCATTER, { [place]: { x: start.x + scatter(), y: start.y + scatter() } }, { easing: 'quadOut' })
      .delay(QUEUE * index)
      .to(duration, { worldPosition: { x: target.x, y: target.y } }, { easing: 'sineIn' })
      .call(() => {
        icon.destroy();
        if (index === count - 1) landed?.();
      })
      .start();
    flyIcons(flight, index + 1);
  };
  vell.res.make(prefab, fly, () => vell.log.error(`未找到预制体: ${prefab}`));
}

/** A matter of looks, which must not use up the chance of the rules. */
const scatter = () => (Math.random() * 2 - 1) * SPREAD;
