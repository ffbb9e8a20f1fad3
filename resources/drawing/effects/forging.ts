import { crack } from '../motifs';
import { place } from '../paint';
import { glimmer, type Piece } from './glimmer';
import { lights, needle, pop, ring, shine, spray, spread, star } from './sparks';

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
        pop(shine(lights.gold, 190), 680),
        spread(ring(lights.gold, 170, 16), 420, 40),
        pop(star(lights.gold, 110), 420, 0, 18),
        ...spray(needle(lights.gold, 44, 9), 12, 210, 520, 60),
      ],
    },
    shibai: {
      ms: 700,
      pieces: [
        pop(shine(['#8a7ac8', '#4a3f82', '#241a4c'], 140, 0.7), 600),
        [
          () => place(0, 0, 0, 1.5, crack('#e8e4ff')),
          { 0: { size: 0.5 }, 70: { size: 1.1, ease: 'out' }, 420: { size: 1 }, 680: { alpha: 0 } },
        ],
        ...splinters,
      ],
    },
  });
}
