import type { Controls, Motion } from './Motion';
import { posed } from './perform';
import type { BoneTable, Drawing, Rig } from './Rig';
import type { Effect } from './trails';

type Burst = readonly [motion: string, drawing: Drawing, ...bones: string[]];

/** An effect whose picture springs open at every "attack" event of a motion, at the named bones in turn, and fades. */
export function bursts<C extends Controls>(rig: Rig<C>, all: Record<string, Burst>): Effect {
  const bones: BoneTable = { root: [null, 0, 0] };
  const parts: Effect['parts'] = {};
  const motions: Effect['motions'] = {};
  const sizes: Record<string, number> = {};
  for (const [effect, [name, drawing, ...places]] of Object.entries(all)) {
    const motion = rig.motions[name];
    const hits = (motion.events ?? []).filter(([, event]) => event === 'attack').map(([ms]) => ms);
    const at = posed(rig, motion);
    const show: NonNullable<Motion<never>['show']> = {};
    const fade: NonNullable<Motion<never>['fade']> = {};
    const keys = hits.flatMap((ms, i): Effect['motions'][string]['keys'] => {
      const slot = `${effect}_${i + 1}`;
      const [x, y] = at(ms).at(places[i % places.length]);
      bones[slot] = ['root', x, y];
      parts[slot] = { bone: slot, show: null, pictures: { is: drawing } };
      sizes[slot] = 1;
      show[slot] = [
        [0, null],
        [ms, 'is'],
        [ms + 280, null],
      ];
      fade[slot] = [
        [0, 1],
        [ms + 120, 1],
        [ms + 280, 0],
      ];
      return [
        [ms, { [slot]: 0.3 }],
        [ms + 120, { [slot]: 1 }, 'out'],
        [ms + 280, { [slot]: 1.16 }, 'line'],
      ];
    });
    motions[effect] = { ms: hits[hits.length - 1] + 300, keys, show, fade };
  }
  return {
    scale: rig.scale,
    faces: 'right',
    bones,
    parts,
    order: Object.keys(parts).join(' '),
    controls: sizes,
    solve: (figure, size) => {
      for (const slot of Object.keys(sizes)) figure.stretch(slot, size[slot], size[slot]);
    },
    motions,
  };
}
