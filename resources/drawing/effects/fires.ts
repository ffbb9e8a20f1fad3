import { glow, line, oval, place } from '#drawing/paint';
import { glimmer, type Piece } from './glimmer';
import { blast } from './shots';
import { flame, lights } from './sparks';

const WIDE = 108;
/** Low enough that whoever stands in the fire is still seen. */
const HIGH = 0.55;

/** Flames side by side, each with a beat of its own. */
const flames = [-92, -52, -14, 28, 66, 98].map((x, i): Piece => {
  const size = [0.5, 0.78, 0.98, 0.86, 0.7, 0.44][i];
  const high = 0.12 * (i % 2 ? 1 : -1);
  return [
    flame(lights.fire, size),
    {
      0: { x, size: [1, HIGH * (1 + high)], turn: -3 },
      160: { size: [1.04, HIGH * (1 - high)], turn: 3 },
      320: { size: [0.97, HIGH * (1 + 1.4 * high)], turn: -2 },
      480: { size: [1, HIGH * (1 + high)], turn: -3 },
    },
  ];
});

const embers: Piece = [
  () => glow(0, 0, 150, '#ff8a2a', 0.75) + oval(0, 2, WIDE, 13, '#5a1626', 0.6),
  { 0: { size: [1, 0.9] }, 240: { size: [1.05, 1] }, 480: { size: [1, 0.9] } },
];

/** The sign under the better fire: two rings and the strokes of a spell, seen from the side. */
const rune: Piece = [
  () => {
    const strokes = Array.from({ length: 8 }, (_, i) =>
      place(0, 0, i * 45, 1, line('M-9,-104h18M0,-112v16M-7,-92l14,0', 5, '#ffe26a')),
    ).join('');
    const rings = [120, 84].map(r => `<circle r="${r}" fill="none" stroke="#ffb52e" stroke-width="6"/>`).join('');
    return place(0, 0, 0, [1, 0.2], rings + strokes);
  },
  { 0: { alpha: 1 }, 240: { alpha: 0.7 }, 480: { alpha: 1 } },
];

const fire = (pieces: readonly Piece[]) =>
  glimmer({ burning: { ms: 480, loop: true, pieces }, animation: blast(lights.fire, 190, 10) });

export const groundFire = () => fire([embers, ...flames]);
export const runeFire = () => fire([embers, rune, ...flames]);
