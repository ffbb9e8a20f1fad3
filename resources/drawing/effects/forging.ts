import { ink, line } from '#drawing/paint';
import { glimmer, type Piece } from './glimmer';
import { lights, needle, pop, ring, shine, spray, spread, star } from './sparks';

/** Runs through the piece from top to bottom. */
const crack = () => {
  const path = 'M14,-72L-12,-34L16,-10L-14,22L10,40L-4,72M16,-10L44,-26M-14,22L-42,34';
  return line(path, 17, ink) + line(path, 7, '#f4f0ff');
};

/** What comes of a blow with the hammer: a stronger piece shines, a weaker one gets a crack. */
export function strengthening() {
  const splinters = Array.from({ length: 7 }, (_, i): Piece => {
    const x = (i - 3) * 22;
    return [
      needle(['#d8d4ec', '#8d889f', '#3a364e'], 16, 6),
      {
        [i * 14]: { x: x * 0.3, y: 0, turn: i * 50 },
        [i * 14 + 160]: { x, y: 34 - Math.abs(x) * 0.3, turn: i * 90, ease: 'out' },
        [i * 14 + 560]: { x: x * 1.5, y: -90, turn: i * 150, alpha: 0, ease: 'in' },
      },
    ];
  });
  return glimmer({
    shengli: {
      ms: 700,
      pieces: [
        pop(shine(lights.fire, 170), 680),
        spread(ring(lights.fire, 170, 18), 420, 40),
        pop(star(lights.fire, 118), 460, 0, 18),
        ...spray(needle(lights.fire, 46, 12), 12, 200, 520, 60),
      ],
    },
    shibai: {
      ms: 700,
      pieces: [
        pop(shine(['#8a7ac8', '#4a3f82', '#241a4c'], 140, 0.7), 600),
        [crack, { 0: { size: 0.5 }, 70: { size: 1.1, ease: 'out' }, 420: { size: 1 }, 680: { alpha: 0 } }],
        ...splinters,
      ],
    },
  });
}
