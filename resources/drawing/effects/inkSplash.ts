import { chance, fill, line } from '#drawing/paint';
import { glimmer, type Piece } from './glimmer';
import { flare, lights, needle, ring, shine, spray, spread } from './sparks';

/** Drops that a demon bursts into. */
const DROPS = 11;

/** Drawn-out drops of ink that fly apart, each of a length of its own. */
function splash(seed: number): () => string {
  const random = chance(seed);
  const drops = Array.from({ length: DROPS }, (_, i) => {
    const angle = ((i + 0.8 * random()) / DROPS) * 2 * Math.PI;
    const [along, aside] = [Math.cos(angle), Math.sin(angle)];
    const point = (far: number, wide: number) =>
      `${(far * along - wide * aside).toFixed(1)},${(far * aside + wide * along).toFixed(1)}`;
    const end = 34 + 72 * random();
    const wide = 4 + 7 * random();
    return `M${point(16, 0)}C${point(end * 0.6, 2)} ${point(end * 0.8, wide)} ${point(end, wide)}S${point(end + wide, -wide)} ${point(end, -wide)}S${point(end * 0.6, -2)} ${point(16, 0)}Z`;
  }).join('');
  return () => line(drops, 3.5, '#7a4fd0') + fill(drops, '#150c2c');
}

const burst = (seed: number, start: number, x: number, y: number, size: number): Piece => [
  splash(seed),
  {
    [start]: { x, y, size: 0.3 * size },
    [start + 120]: { size: 1.1 * size, ease: 'out' },
    [start + 200]: {},
    [start + 450]: { size: 1.25 * size, alpha: 0 },
  },
];

/** A demon ends. */
export const inkSplash = () => glimmer({ animation: { ms: 460, pieces: [burst(3, 0, 0, 0, 1)] } });

/** A boss ends, and does not do so quietly: the light that he kept in breaks out behind the ink. */
export const inkBurst = () =>
  glimmer({
    animation: {
      ms: 760,
      pieces: [
        flare(shine(lights.gold, 210), 700),
        spread(ring(lights.gold, 260, 16), 620),
        ...spray(needle(lights.gold, 44, 9), 12, 260, 640),
        burst(5, 0, -50, 30, 1.1),
        burst(8, 150, 60, 70, 1.3),
        burst(13, 300, 0, 0, 1.6),
      ],
    },
  });
