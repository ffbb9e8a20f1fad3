import type { Bones } from '#drawing/rig/Bones';
import type { BoneTable, Rig } from '#drawing/rig/Rig';

/** Where a part of a thing is: forward, up, turn, wider, taller. */
export type PartPlace = readonly [x: number, y: number, turn: number, wide: number, high: number];
export type Thing<B extends string> = Record<B, PartPlace>;

/** At its joint, as drawn. */
export const atRest: PartPlace = [0, 0, 0, 1, 1];

/** The body plan of chests, bells, doors and other things: every part is steered by itself. */
export function thing<B extends string>(
  bones: Record<B, readonly [parent: NoInfer<B> | null, x: number, y: number]>,
): Pick<Rig<Thing<B>>, 'bones' | 'controls' | 'solve'> {
  const names = Object.keys(bones) as B[];
  const table: BoneTable = bones;
  return {
    bones: table,
    controls: Object.fromEntries(names.map(name => [name, atRest])) as Thing<B>,
    solve(figure: Bones, places) {
      for (const name of names) {
        const [x, y, turn, wide, high] = places[name];
        figure.shift(name, x, -y);
        figure.turn(name, turn);
        figure.stretch(name, wide, high);
      }
    },
  };
}
