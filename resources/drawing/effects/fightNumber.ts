import { arrowUp } from '#drawing/motifs';
import { place } from '#drawing/paint';
import { glimmer, type Piece } from './glimmer';
import { lights, ring, shine, spread } from './sparks';

/** Arrows that pass by on both sides of the fight number, one after another. */
const arrows = (colour: 'jade' | 'red', ms: number, loop: boolean): Piece[] =>
  [-190, 190, -236, 236].map((x, i): Piece => {
    const up = colour === 'jade' ? 1 : -1;
    const start = loop ? (i * ms) / 6 : i * 40;
    return [
      () => place(0, 0, up > 0 ? 0 : 180, i < 2 ? 0.42 : 0.3, arrowUp(colour)),
      {
        [start]: { x, y: -46 * up, alpha: 0 },
        [start + ms * 0.15]: { alpha: 1 },
        [start + ms * 0.45]: { y: 52 * up, alpha: 0, ease: 'out' },
      },
    ];
  });

/** The hero has become stronger or weaker: a flash at first, and arrows for as long as the number stands there. */
export const fightNumber = () =>
  glimmer({
    rise: {
      ms: 500,
      pieces: [
        [shine(lights.jade, 240, 0.6), { 0: { size: [0.3, 0.2] }, 160: { size: [1.4, 0.5] }, 480: { alpha: 0 } }],
        spread(ring(lights.jade, 260, 12), 460, 0, 0.3),
        ...arrows('jade', 500, false),
      ],
    },
    rising: { ms: 900, loop: true, pieces: arrows('jade', 900, true) },
    fall: {
      ms: 500,
      pieces: [
        [shine(lights.fire, 240, 0.5), { 0: { size: [0.3, 0.2] }, 160: { size: [1.4, 0.5] }, 480: { alpha: 0 } }],
        ...arrows('red', 500, false),
      ],
    },
    falling: { ms: 900, loop: true, pieces: arrows('red', 900, true) },
  });
