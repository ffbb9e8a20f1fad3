import { cloud } from '#drawing/motifs';
import { chance, ink, line, oval, paint, place } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import { glimmer, type Piece } from './glimmer';
import { lights, ring, shine, star } from './sparks';

/** Lightning in all sizes: wide and faint light outside, thin and white inside. */
const electric = (path: string, size: number) =>
  line(path, 40 * size, '#7a5cff', 0.22) +
  line(path, 24 * size, '#5fb0ff', 0.45) +
  line(path, 12 * size, '#bff4ff', 0.95) +
  line(path, 5.5 * size, '#ffffff');

/** From 0,0 up to `high`, in nine steps to alternate sides, with three branches. */
function bolt(seed: number, high: number, size = 1): Drawing {
  const random = chance(seed);
  const points = Array.from({ length: 10 }, (_, i) => {
    const side = i > 0 && i < 9 ? (i % 2 ? 1 : -1) * (16 + 30 * random()) : 0;
    return [side * size, (-high * i) / 9] as const;
  });
  const branches = [3, 5, 7].map(i => {
    const [x, y] = points[i];
    const side = i % 4 === 1 ? 1 : -1;
    return `M${x},${y}l${side * 34 * size},${high * 0.07}l${side * 8 * size},${high * 0.06}l${side * 30 * size},${high * 0.08}`;
  });
  const trunk = `M${points.map(([x, y]) => `${x.toFixed(1)},${y.toFixed(1)}`).join('L')}`;
  return () => electric(branches.join(''), size * 0.5) + electric(trunk, size);
}

/** The cloud above the place, so much higher than the hands, and the ground below them. */
const SKY = 150;
const GROUND = -333;
const high = SKY - GROUND;

const broad = bolt(3, high, 1.25);
const broader = bolt(6, high, 1.4);
const thin = bolt(4, high, 0.6);

/** One stroke: a bolt with two thin ones beside it, a blink of dark, another one, and stars where they strike. */
function stroke(at: number, side: 1 | -1): Piece[] {
  const flicker = (drawing: Drawing, x: number, side: number): Piece => [
    drawing,
    { [at]: { x, y: GROUND, size: [side, 1] }, [at + 60]: {} },
  ];
  return [
    [shine(lights.moon, 230, 0.8), { [at]: { y: GROUND + 20, size: 1.2 }, [at + 360]: { size: 0.8, alpha: 0 } }],
    flicker(broad, 0, side),
    flicker(thin, -74, 1),
    flicker(thin, 70, -1),
    [broader, { [at + 90]: { y: GROUND, size: [side, 1] }, [at + 180]: {}, [at + 300]: { alpha: 0 } }],
    [
      ring(lights.moon, 130, 14),
      { [at]: { y: GROUND, size: [0.3, 0.08] }, [at + 340]: { size: [1.3, 0.32], alpha: 0, ease: 'out' } },
    ],
    [
      star(lights.moon, 110, 10),
      { [at]: { y: GROUND + 6, size: [1.2, 0.8] }, [at + 70]: {}, [at + 280]: { alpha: 0 } },
    ],
  ];
}

/** A cloud of thunder gathers, strikes so many times and is gone. It is seen a hair before it hurts, since the battle may stand still then. */
function storm(strokes: number) {
  const times = Array.from({ length: strokes }, (_, i) => 240 + 600 * i);
  const last = times[strokes - 1];
  const dark: Drawing = () =>
    place(-74, 12, 0, 1.7, cloud(['#6a70c0', '#3f4590', '#1f2258'])) +
    place(76, 10, 0, 1.8, cloud(['#6a70c0', '#3f4590', '#1f2258'])) +
    place(0, -4, 0, 2.5, cloud(['#8a96e0', '#4a55a8', '#24285e']));
  const jolts = Object.fromEntries(
    times.flatMap(at => [
      [at, { y: SKY + 10, size: [1.1, 0.92] as const }],
      [at + 160, { y: SKY + 22, size: 1, ease: 'out' as const }],
    ]),
  );
  return {
    ms: last + 520,
    pieces: [
      ...times.flatMap((at, i) => stroke(at, i % 2 ? -1 : 1)),
      [
        dark,
        {
          0: { y: SKY + 50, size: 0.3, alpha: 0 },
          180: { y: SKY + 26, size: 1.05, alpha: 1, ease: 'out' },
          ...jolts,
          [last + 500]: { y: SKY + 60, size: 0.8, alpha: 0 },
        },
      ] as Piece,
    ],
  };
}

export const fiveThunders = () => glimmer({ strokes3: storm(3), strokes4: storm(4) }, 1);

/** A drum of the thunder god. */
const drum: Drawing = () =>
  paint('M-26,-12C-26,-20 26,-20 26,-12V12C26,22 -26,22 -26,12Z', 'red', { outline: 5, size: 0.4 }) +
  oval(0, -12, 26, 9, ink) +
  oval(0, -12, 22, 6.5, '#fff3bd') +
  line('M-20,4H20', 4, '#f0b940');
const RADIUS = 122;
const MIDDLE = 50;
const places = [-172, -131, -90, -49, -8].map(angle => {
  const at = (angle * Math.PI) / 180;
  return { x: Math.cos(at) * RADIUS, y: MIDDLE - Math.sin(at) * RADIUS, turn: -angle - 90 };
});
const hoop: Drawing = () => {
  const path = `M${-RADIUS},16A${RADIUS},${RADIUS} 0 1 1 ${RADIUS},16`;
  return line(path, 15, ink) + line(path, 7, '#f0b940') + line(path, 2.5, '#fff0a8');
};
/** They hang on a ring behind his back and are struck one after the other. */
export const thunderDrums = () =>
  glimmer({
    animation: {
      ms: 1000,
      loop: true,
      pieces: [
        [shine(lights.moon, 170, 0.5), { 0: { y: MIDDLE }, 500: { size: 1.1 }, 1000: { size: 1 } }],
        [hoop, { 0: { y: MIDDLE }, 1000: {} }],
        ...places.flatMap((place, i): Piece[] => [
          [
            drum,
            {
              0: place,
              [i * 160 + 60]: { size: 1 },
              [i * 160 + 100]: { size: 1.3 },
              [i * 160 + 240]: { size: 1, ease: 'out' },
              1000: {},
            },
          ],
          [
            star(lights.moon, 34, 6),
            { [i * 160 + 80]: { ...place, size: 0.4 }, [i * 160 + 130]: { size: 1.1 }, [i * 160 + 220]: { alpha: 0 } },
          ],
        ]),
      ],
    },
  });

/** Sparks jump around his body. */
export const crackling = () =>
  glimmer({
    animation: {
      ms: 700,
      loop: true,
      pieces: [
        [-46, 30, 70],
        [40, 110, -60],
        [-20, 140, 20],
        [52, 24, 120],
      ].map(
        ([x, y, turn], i): Piece => [
          bolt(31 + i, 130, 0.4),
          { [i * 170]: { x, y, turn }, [i * 170 + 50]: {}, [i * 170 + 120]: { alpha: 0 } },
        ],
      ),
    },
  });
