import { fill, glow, ink, line, place } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import type { Piece } from './glimmer';

/** The vocabulary of the battle's light: from the brightest to the darkest colour of each. */
export type Light = readonly [bright: string, middle: string, dark: string];

export const lights = {
  sun: ['#ffffff', '#fff3a0', '#ff8a2a'],
  moon: ['#ffffff', '#8ff6ff', '#3f7bff'],
  jade: ['#f4fff4', '#8ff3c6', '#1f9aa0'],
  gold: ['#fffbe0', '#ffd65a', '#ff7a2a'],
  fire: ['#ffe26a', '#ff8a2a', '#e8283a'],
  leaf: ['#f4ffdc', '#8fe86a', '#2f9a5a'],
  soul: ['#fbeaff', '#c98af6', '#6a2ab8'],
} satisfies Record<string, Light>;

/** A star of so many rays, long ones and short ones in turn. */
function rays(count: number, long: number, short: number, inner: number): string {
  const point = (angle: number, radius: number) =>
    `${(Math.cos(angle) * radius).toFixed(1)},${(Math.sin(angle) * radius).toFixed(1)}`;
  const step = Math.PI / count;
  const points = Array.from({ length: count }, (_, i) => [
    point(2 * i * step, i % 2 ? short : long),
    point((2 * i + 1) * step, inner),
  ]).flat();
  return `M${points.join('L')}Z`;
}

/** Where something hits. */
export const star =
  ([bright, middle, dark]: Light, radius: number, count = 8): Drawing =>
  () => {
    const path = rays(count, radius, radius * 0.62, radius * 0.26);
    return fill(path, dark, 0.85) + place(0, 0, 0, 0.84, fill(path, middle)) + place(0, 0, 0, 0.54, fill(path, bright));
  };

export const shine =
  ([, middle]: Light, radius: number, opacity = 0.8): Drawing =>
  () =>
    glow(0, 0, radius, middle, opacity);

/** A needle of light that points to the right. */
export const needle =
  ([bright, middle]: Light, length: number, width: number): Drawing =>
  () => {
    const path = `M${-length},0Q0,${-width} ${length * 0.4},0Q0,${width} ${-length},0Z`;
    return fill(path, middle, 0.9) + place(0, 0, 0, [0.86, 0.45], fill(path, bright));
  };

export const ring =
  ([bright, middle]: Light, radius: number, width: number): Drawing =>
  () => {
    const path = `M${-radius},0a${radius},${radius} 0 1 0 ${2 * radius},0a${radius},${radius} 0 1 0 ${-2 * radius},0`;
    return line(path, width, middle, 0.7) + line(path, width * 0.4, bright);
  };

const tongue =
  'M0,0C-26,-6 -34,-34 -22,-58C-18,-48 -12,-46 -8,-48C-18,-74 -4,-98 10,-112C8,-92 24,-84 28,-62C32,-68 32,-74 30,-80C46,-54 40,-10 14,0Z';

/** One flame; it stands on 0,0. */
export const flame =
  ([bright, middle, dark]: Light = lights.fire, size = 1): Drawing =>
  () =>
    place(
      0,
      0,
      0,
      size,
      `<path d="${tongue}" fill="${dark}" stroke="${ink}" stroke-width="5" stroke-linejoin="round"/>` +
        place(2, -2, 0, 0.74, fill(tongue, middle)) +
        place(3, -3, 0, 0.42, fill(tongue, bright)),
    );

/** Pieces that fly apart from one point, at even angles, for `ms` milliseconds. */
export function spray(drawing: Drawing, count: number, way: number, ms: number, start = 0): Piece[] {
  return Array.from({ length: count }, (_, i) => {
    const angle = ((i + 0.5) / count) * 2 * Math.PI + (i % 2) * 0.22;
    const at = (share: number) => ({ x: Math.cos(angle) * way * share, y: Math.sin(angle) * way * share });
    const turn = (-angle * 180) / Math.PI;
    return [
      drawing,
      {
        [start]: { ...at(0.25), turn, size: 0.5 },
        [start + ms * 0.4]: { ...at(0.75), size: 1, ease: 'out' },
        [start + ms]: { ...at(i % 2 ? 1 : 1.2), size: 0.2, alpha: 0, ease: 'out' },
      },
    ];
  });
}

/** Something that jumps open and is gone. */
export const pop = (drawing: Drawing, ms: number, start = 0, turn = 0): Piece => [
  drawing,
  {
    [start]: { size: 0.3, turn: -turn },
    [start + ms * 0.3]: { size: 1.1, turn, ease: 'out' },
    [start + ms * 0.6]: { size: 1 },
    [start + ms]: { size: 0.75, alpha: 0 },
  },
];

/** Marks a hit: there at once, as large as it gets, since the battle may stand still at this very moment. */
export const flare = (drawing: Drawing, ms: number, turn = 0): Piece => [
  drawing,
  {
    0: { size: 1.1 },
    [ms * 0.4]: { size: 1, turn },
    [ms]: { size: 0.2, ease: 'in' },
  },
];

/**
 * Something that breaks out of the ground, at this share of the way from his feet to where it ends. It runs, but it hurts everybody on the
 * way at once, a tenth of a second after it has begun: by then all of it is out, and as large as it gets.
 */
export function erupt(share: number, x: number, y: number): Piece[1] {
  const at = Math.round(40 * share);
  return {
    [at]: { x, y, size: [0.6, 0.05] },
    [at + 50]: { size: [1, 1.15], ease: 'out' },
    [at + 150]: {},
    [at + 220]: { size: 1 },
  };
}

/** A wave that runs outwards. */
export const spread = (drawing: Drawing, ms: number, start = 0, flat = 1): Piece => [
  drawing,
  {
    [start]: { size: [0.2, 0.2 * flat] },
    [start + ms]: { size: [1, flat], alpha: 0, ease: 'out' },
  },
];
