import type { Controls } from './Motion';
import type { Rig } from './Rig';
import { type Stroke, trails } from './trails';

/** The light of its blows as part of a figure: strokes by the motion in which they shine. */
export function withTrails<C extends Controls>(rig: Rig<C>, strokes: Record<string, readonly Stroke[]>): Rig<C> {
  const sweeps = Object.entries(strokes).map(([motion, all]) => [motion, [motion, ...all]] as const);
  const light = trails(rig, Object.fromEntries(sweeps));
  const motions = Object.entries(rig.motions).map(([name, motion]) => {
    const { show, fade } = light.motions[name] ?? {};
    return [name, show ? { ...motion, show: { ...motion.show, ...show }, fade: { ...motion.fade, ...fade } } : motion];
  });
  return {
    ...rig,
    parts: { ...rig.parts, ...light.parts },
    order: `${rig.order} ${light.order}`,
    motions: Object.fromEntries(motions),
  };
}
