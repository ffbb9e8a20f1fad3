import { glimmer, type Piece } from './glimmer';
import { lights, needle, ring, shine, spray, spread, star } from './sparks';

/** Small stars around the middle that twinkle one after another. */
const twinkles = (count: number, radius: number, ms: number): Piece[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = (i * 2.4 + 0.5) % (2 * Math.PI);
    const way = radius * (0.7 + ((i * 0.37) % 0.4));
    const start = (i / count) * 0.72 * ms;
    return [
      star(lights.gold, 24, 4),
      {
        [start]: { x: Math.cos(angle) * way, y: Math.sin(angle) * way * 0.8, size: 0.1, turn: 45 },
        [start + 220]: { size: 1, turn: 60, ease: 'out' },
        [start + 640]: { size: 0.1, turn: 90, alpha: 0 },
      },
    ];
  });

/** Good news: light bursts out of the middle, and stars twinkle around it from then on. */
export function fanfare() {
  return glimmer({
    burst: {
      ms: 420,
      pieces: [
        [
          shine(lights.gold, 300),
          { 0: { size: 0.1, alpha: 1 }, 200: { size: 1.2, ease: 'out' }, 420: { size: 1, alpha: 0 } },
        ],
        spread(ring(lights.gold, 300, 18), 400),
        ...spray(needle(lights.gold, 46, 9), 14, 360, 420),
      ],
    },
    twinkle: { ms: 3600, loop: true, pieces: twinkles(9, 330, 3600) },
  });
}
