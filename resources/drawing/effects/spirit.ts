import { claws, taiji } from '#drawing/motifs';
import { glow, line, place } from '#drawing/paint';
import { glimmer } from './glimmer';
import { lights, ring, shine, spray, spread, star } from './sparks';

/** What gathered spirit looks like, and what it does. */

/** The eight trigrams in a circle: three lines each, whole or broken. */
export const trigrams = (radius: number, colour: string) =>
  [0b111, 0b110, 0b101, 0b100, 0b011, 0b010, 0b001, 0b000]
    .map((lines, i) => {
      const whole = (row: number) => (lines >> row) & 1;
      const path = [0, 1, 2].map(
        row => `M-15,${-radius - row * 9}${whole(row) ? 'H15' : 'H-4M4,' + (-radius - row * 9) + 'H15'}`,
      );
      return place(0, 0, i * 45, 1, line(path.join(''), 5, colour));
    })
    .join('');

/** The disc behind him: he is ready to step away. */
export const taijiDisc = () =>
  glimmer({
    animation: {
      ms: 4000,
      pieces: [
        [
          () => glow(0, 0, 150, '#8ff6ff', 0.6),
          { 0: { y: 70 }, 2000: { size: 1.08, ease: 'both' }, 4000: { size: 1, ease: 'both' } },
        ],
        [() => trigrams(92, '#d9fbff'), { 0: { y: 70, alpha: 0.9 }, 4000: { turn: 360 } }],
        [() => place(0, 0, 0, 1.7, taiji()), { 0: { y: 70, alpha: 0.75 }, 4000: { turn: -360 } }],
      ],
    },
  });

/** The array on the ground, seen from the side, and how it bursts. */
const array = () =>
  place(0, 0, 0, [1, 0.3], ring(lights.gold, 130, 10)() + trigrams(94, '#ffe26a') + ring(lights.gold, 78, 6)());

export const bellArray = () =>
  glimmer({
    animation: {
      ms: 1600,
      loop: true,
      pieces: [
        [() => place(0, 0, 0, [1, 0.35], glow(0, 0, 170, '#ffb52e', 0.55)), { 0: {} }],
        [
          array,
          {
            0: { alpha: 0.7 },
            800: { alpha: 1, size: 1.04, ease: 'both' },
            1600: { alpha: 0.7, size: 1, ease: 'both' },
          },
        ],
      ],
    },
    burst: {
      ms: 460,
      pieces: [
        spread(ring(lights.gold, 330, 26), 420, 100, 0.32),
        spread(ring(lights.fire, 270, 16), 360, 60, 0.32),
        [shine(lights.gold, 200), { 60: { y: 50, size: 0.3 }, 180: { size: 1.2, ease: 'out' }, 400: { alpha: 0 } }],
        ...spray(star(lights.gold, 22, 5), 8, 240, 380, 80),
      ],
    },
  });

/** A claw of light; it comes down. */
export const spiritClaw = () =>
  glimmer({
    fly: {
      ms: 160,
      loop: true,
      pieces: [
        [shine(lights.soul, 120), { 0: {}, 80: { size: 1.15 }, 160: { size: 1 } }],
        [
          () => place(0, 0, 180, [1.2, 1.5], claws(['#fbeaff', '#c98af6', '#6a2ab8'])),
          { 0: {}, 80: { y: 4 }, 160: { y: 0 } },
        ],
      ],
    },
  });
