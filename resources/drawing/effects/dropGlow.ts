/*
 * Builds the rig of the light behind loot: rays, a halo and three sparks, with one picture and one
 * motion for each quality name. A motion shows the pictures that bear its own name, so choosing
 * the motion also chooses the colour and the reach.
 */
import { qualities } from '#drawing/kit';
import { fill, glow, linear, place } from '#drawing/paint';
import type { Motion } from '#drawing/rig/Motion';
import { atRest, type PartPlace, thing } from '#drawing/rig/plans/thing';
import type { Part, Rig } from '#drawing/rig/Rig';

/**
 * These names serve as bones, parts and keys of the motion alike, so they have to match the bones
 * in body.
 */
const sparks = ['spark1', 'spark2', 'spark3'] as const;
const body = thing({
  root: [null, 0, 0],
  halo: ['root', 0, 0],
  rays: ['root', 0, 0],
  spark1: ['root', -26, 20],
  spark2: ['root', 4, 26],
  spark3: ['root', 28, 16],
});

/** Six rays that fade outwards. */
const rays = (colour: string, length: number) => () => {
  // Clear at one end and 0.8 opaque at the other. The definition has to go out with the rays,
  // since their fill refers to it.
  const ray = linear([
    [0, colour, 0],
    [1, colour, 0.8],
  ]);
  const all = Array.from({ length: 6 }, (_, i) =>
    place(0, 0, i * 60, 1, `<path d="M-4,-12L-15,${-length}H15L4,-12Z" fill="${ray.url}"/>`),
  );
  return ray.definition + all.join('');
};
const spark = (colour: string) => () =>
  glow(0, 0, 12, colour, 0.9) + fill('M0,-9L2,-2L9,0L2,2L0,9L-2,2L-9,0L-2,-2Z', '#fff');

/** The light behind loot on the ground; better loot shines farther. The names are those of the eight qualities in order. */
export function dropGlow(names: readonly string[]): Rig<typeof body.controls> {
  // The position of a name in the list is its quality, so the order of names matters.
  const shown = (bone: string, drawing: (quality: number) => () => string): Part => ({
    bone,
    show: null,
    pictures: Object.fromEntries(names.map((name, i) => [name, drawing(i)])),
  });
  // There may be no more names than qualities: a missing entry throws here, already while the rays
  // are built.
  const light = (quality: number) => qualities[quality].rim;
  // Rays reach 52 and the halo 48 at quality 0; at quality 7 it is 80 and 62.
  return {
    ...body,
    scale: 1,
    faces: 'right',
    parts: {
      rays: shown('rays', quality => rays(light(quality), 52 + quality * 4)),
      halo: shown('halo', quality => () => glow(0, 0, 48 + quality * 2, light(quality), 0.9)),
      ...Object.fromEntries(sparks.map(name => [name, shown(name, quality => spark(light(quality)))])),
    },
    order: `rays halo ${sparks.join(' ')}`,
    motions: Object.fromEntries(names.map(name => [name, shining(name)])),
    density: 1,
  };
}

/** Turns once, breathes three times, and a spark rises every second. */
function shining(name: string): Motion<typeof body.controls> {
  const ms = 6000;
  const turned = (turn: number): PartPlace => [0, 0, turn, 1, 1];
  const show: NonNullable<Motion<never>['show']> = { rays: [[0, name]], halo: [[0, name]] };
  const fade: NonNullable<Motion<never>['fade']> = {};
  const keys: Motion<typeof body.controls>['keys'][number][] = [
    // round and round: it arrives at 360 and leaves from 0
    [0, { rays: turned(360) }, 'line'],
    [0, { rays: turned(0) }],
    [ms / 2, { rays: turned(180) }, 'line'],
    ...[0, 2000, 4000].flatMap((from): typeof keys => [
      [from, { halo: [0, 0, 0, 0.92, 0.92] }],
      [from + 1000, { halo: [0, 0, 0, 1.08, 1.08] }],
    ]),
  ];
  for (const [i, spark] of sparks.entries()) {
    // Two rises for each spark: 100 and 3100, 1100 and 4100, 2100 and 5100. The last is over at
    // 5800, before the loop ends.
    const rises = [i * 1000 + 100, i * 1000 + 3100];
    show[spark] = [[0, null], ...rises.flatMap(from => [[from, name] as const, [from + 700, null] as const])];
    fade[spark] = rises.flatMap(from => [
      [from, 0] as const,
      [from + 150, 1] as const,
      [from + 450, 1] as const,
      [from + 700, 0] as const,
    ]);
    for (const from of rises) {
      keys.push([from, { [spark]: atRest }], [from + 700, { [spark]: [0, 62, 90, 0.6, 0.6] }, 'out']);
      // Back to its place one millisecond after it has vanished, so that nobody sees it return.
      keys.push([from + 701, { [spark]: atRest }]);
    }
  }
  // Keys are pushed spark by spark and have to be put in order of time. The sort is stable, so at
  // 0 the turn of 360 stays before the turn of 0.
  return { ms, loop: true, show, fade, keys: keys.sort(([a], [b]) => a - b) };
}
