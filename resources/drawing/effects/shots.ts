/*
 * Makes the hero's shots and blows, and lends its tail, flutter and blast to other effects. A shot
 * is a list of pieces that loops as flight, with an optional burst under a second key; the pieces
 * must end at the same millisecond as the loop they sit in, or the repeat would show. Sizes are
 * passed down as factors, so one drawing serves weak and strong versions. The wooden fist has no
 * flight and carries its whole movement in its moments.
 */
import { fist, talisman } from '#drawing/motifs';
import { fill, glow, linear, oval, place } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import { weapons } from '#drawing/weapons/weapons';
import { glimmer, type Piece } from './glimmer';
import { flame, flare, type Light, lights, needle, ring, shine, spray, spread, star } from './sparks';

/** What the hero shoots and throws. Shots fly upwards in their drawing; "fly" repeats, "animation" is the burst. */

/** A tail of light behind a shot. */
export const tail =
  ([bright, middle]: Light, width: number, length: number): Drawing =>
  () => {
    const light = linear([
      [0, bright, 0.9],
      [0.35, middle, 0.6],
      [1, middle, 0],
    ]);
    // A rounded head at y 0 that narrows to a point at y length, behind a shot that flies upwards.
    // With width 15 and length 74 it is 30 across, and its dome reaches up to about -11.
    const path = `M${-width},0C${-width},${-width} ${width},${-width} ${width},0L0,${length}Z`;
    // The fill only refers to the gradient by its url, so the definition has to go out in the same
    // markup.
    return light.definition + fill(path, light.url);
  };

/** Breathes while it flies. */
export const flutter = (drawing: Drawing, ms: number, wide = 1.08): Piece => [
  drawing,
  { 0: {}, [ms / 2]: { size: [wide, 2 - wide], ease: 'both' }, [ms]: { size: 1, ease: 'both' } },
];
/**
 * Phase 1 goes from 1.12 of the height to 0.88 and back, phase -1 the other way round. Burning
 * papers use one of each, so one flame shrinks while the other grows.
 */
const flicker = (drawing: Drawing, ms: number, phase: 1 | -1): Piece => [
  drawing,
  {
    0: { size: [1, 1 + 0.12 * phase] },
    [ms / 2]: { size: [1, 1 - 0.12 * phase] },
    [ms]: { size: [1, 1 + 0.12 * phase] },
  },
];

const paper =
  (size: number): Drawing =>
  () =>
    place(0, 0, 0, size, talisman());

/** A burning paper. */
const burningPaper = (size: number): Piece[] => [
  flutter(tail(lights.fire, 22 * size, 110 * size), 160, 0.9),
  flicker(() => place(-10 * size, 8 * size, 172, 1, flame(lights.fire, 0.55 * size)()), 160, 1),
  flicker(() => place(11 * size, 4 * size, 190, 1, flame(lights.fire, 0.45 * size)()), 160, -1),
  flutter(paper(0.62 * size), 160, 1.03),
];

/** A blast of so many units to each side. */
export const blast = (light: Light, radius: number, sparks: number): { ms: number; pieces: Piece[] } => ({
  ms: 420,
  pieces: [
    flare(shine(light, radius * 1.15, 0.9), 400),
    spread(ring(light, radius, 16), 380),
    ...spray(flame(light, radius / 190), sparks, radius * 0.8, 400),
    flare(star(light, radius * 0.62, 10), 260, 14),
  ],
});

export const paperShot = () => glimmer({ fly: { ms: 160, loop: true, pieces: burningPaper(0.8) } });
export const fireBall = () =>
  glimmer({ fly: { ms: 160, loop: true, pieces: burningPaper(1.5) }, animation: blast(lights.fire, 130, 8) });
/**
 * A smaller paper than the fire ball's but a wider burst: its ten flames fly 160 or 192 units in
 * turn.
 */
export const fireTalisman = () =>
  glimmer({ fly: { ms: 160, loop: true, pieces: burningPaper(1.15) }, animation: blast(lights.fire, 200, 10) });

/** Three crescents of sound, one behind the other. */
const arcs =
  (size: number): Drawing =>
  () => {
    const crescent = 'M-56,26C-40,-16 -18,-30 0,-30C18,-30 40,-16 56,26C36,0 16,-10 0,-10C-16,-10 -36,0 -56,26Z';
    const arc = (y: number, scale: number, opacity: number) =>
      place(
        0,
        y,
        0,
        scale,
        fill(crescent, '#c9702c', opacity * 0.7) + place(0, -3, 0, [0.94, 0.7], fill(crescent, '#fff0a8', opacity)),
      );
    // The rearmost crescent comes first, smallest and faintest, so that the full-sized one at the
    // front is painted over it.
    return place(
      0,
      0,
      0,
      size,
      glow(0, 0, 76, '#ffd65a', 0.55) + arc(40, 0.78, 0.4) + arc(16, 0.9, 0.7) + arc(-14, 1, 1),
    );
  };
export const soundWave = () => glimmer({ fly: { ms: 240, loop: true, pieces: [flutter(arcs(0.8), 240, 1.12)] } });
export const greatSoundWave = () => glimmer({ fly: { ms: 240, loop: true, pieces: [flutter(arcs(1.35), 240, 1.12)] } });

/**
 * Key into weapons, whose entry there must have a draw method. If that collection is reordered,
 * another weapon flies.
 */
const ORB = 17;
/** The orb itself, with a comet's tail. */
const comet = (size: number): Piece[] => [
  flutter(tail(lights.moon, 20 * size, 120 * size), 200, 0.9),
  [shine(lights.moon, 46 * size), { 0: {}, 100: { size: 1.2 }, 200: { size: 1 } }],
  [() => place(0, 0, 0, 0.5 * size, weapons[ORB].draw(1)), { 0: {}, 200: { turn: 360 } }],
  [() => oval(-5 * size, -6 * size, 6 * size, 4 * size, '#ffffff', 0.85), { 0: {}, 200: {} }],
];
/**
 * Both orbs fly alike; only the radius of the burst tells them apart, 90 here and 150 for the
 * great one.
 */
export const orbShot = () =>
  glimmer({ fly: { ms: 200, loop: true, pieces: comet(0.9) }, animation: blast(lights.moon, 90, 0) });
export const greatOrb = () =>
  glimmer({ fly: { ms: 200, loop: true, pieces: comet(0.9) }, animation: blast(lights.moon, 150, 0) });

export const spark = () => glimmer({ fly: { ms: 120, loop: true, pieces: [flutter(tail(lights.gold, 12, 70), 120)] } });

/** A fist of living wood comes out of nothing, strikes and falls to leaves. It does not fly, so it strikes upwards by itself. */
export const woodFist = () =>
  glimmer({
    animation: {
      ms: 560,
      pieces: [
        [shine(lights.leaf, 120), { 0: { y: -40, size: 0.3 }, 180: { y: 70, size: 1.2 }, 520: { alpha: 0 } }],
        [
          tail(lights.leaf, 44, 150),
          { 60: { y: -30, size: [1, 0.2] }, 190: { y: 70, size: 1, ease: 'in' }, 420: { size: [0.6, 0.6], alpha: 0 } },
        ],
        [
          () => place(0, 0, 0, 1.5, fist('wood')),
          {
            0: { y: -60, size: 0.2 },
            110: { y: -70, size: 0.95, ease: 'out' },
            190: { y: 84, size: 1.15, ease: 'in' },
            330: { y: 90, size: 1.1 },
            520: { y: 96, size: 0.9, alpha: 0 },
          },
        ],
        [
          ring(lights.leaf, 96, 14),
          { 190: { y: 110, size: [0.3, 0.1] }, 430: { size: [1.2, 0.4], alpha: 0, ease: 'out' } },
        ],
        ...spray(needle(lights.leaf, 26, 7), 7, 110, 330, 190).map(
          ([drawing, moments]): Piece => [drawing, raised(moments, 100)],
        ),
      ],
    },
  });

/**
 * Shifts a whole course by adding to y in each moment, counting a missing y as 0. That suits
 * spray, which sets y every time; a course that leaves y out of some moments would gain one there.
 * The wooden fist uses it to move its splinters from 0,0 to where the blow lands. Being a const,
 * it may stand below that function only because it is read when the function is called.
 */
export const raised = (moments: Piece[1], by: number): Piece[1] =>
  Object.fromEntries(Object.entries(moments).map(([at, moment]) => [at, { ...moment, y: (moment.y ?? 0) + by }]));
