import { fill, glow, ink, line, type Material, oval, paint, place } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import { glimmer, type Piece } from './glimmer';
import { flame, lights, needle, ring, shine, spray, spread, star } from './sparks';

/** The Acala Guard: a king of wisdom, half flesh and half fire, who rises behind the hero. 0,0 is the hero's belt. */

const skin: Material = ['#ffe08a', '#f0922e', '#b8402e'];
const gold: Material = ['#fff6c8', '#ffc93e', '#c9702a'];
const cloth: Material = ['#ff8a5a', '#d83a3a', '#7a1f4a'];
/** How large he is, as drawn below, and how far he towers over the hero. */
const SIZE = 0.78;
const LIFT = 100;

const solid = (path: string, of: Material, inside = '') =>
  paint(path, of, { outline: 5, size: 0.8, inside, moon: false });

/** Flames all around his head. */
const halo = () =>
  glow(0, 0, 150, '#ff7a2a', 0.75) +
  Array.from({ length: 13 }, (_, i) => place(0, 0, (i * 360) / 13, 1, place(0, -78, 0, 0.62, flame()()))).join('') +
  fill('M0,-92a92,92 0 1 0 .1,0Z', '#ff9d3a', 0.85) +
  line('M0,-86a86,86 0 1 0 .1,0Z', 7, '#ffe26a');

const body = () =>
  solid('M-128,40C-124,-36 -84,-66 -40,-70H40C84,-66 124,-36 128,40C70,76 -70,76 -128,40Z', skin) +
  solid('M-66,-66C-30,-40 -6,-8 30,66L-40,66C-70,20 -86,-30 -66,-66Z', cloth) +
  line('M-44,-64C-20,-24 20,-24 44,-64', 12, ink) +
  line('M-44,-64C-20,-24 20,-24 44,-64', 6, '#ffd65a') +
  solid('M0,-44a14,14 0 1 0 .1,0Z', gold);

const head = () =>
  solid('M-24,-66C-30,-96 -8,-112 0,-118C8,-112 30,-96 24,-66Z', cloth) +
  solid('M0,-74C36,-74 54,-48 52,-16C50,16 30,40 0,40C-30,40 -50,16 -52,-16C-54,-48 -36,-74 0,-74Z', skin) +
  solid('M-56,-30C-54,-78 54,-78 56,-30C40,-50 20,-44 0,-58C-20,-44 -40,-50 -56,-30Z', gold) +
  solid('M0,-70a10,10 0 1 0 .1,0Z', cloth) +
  fill('M-38,-24L-8,-10L-10,2C-22,4 -34,-4 -38,-24ZM38,-24L8,-10L10,2C22,4 34,-4 38,-24Z', ink) +
  oval(-19, -8, 6, 5, '#fffbe0') +
  oval(19, -8, 6, 5, '#fffbe0') +
  line('M-42,-34L-8,-16M42,-34L8,-16', 8) +
  fill('M-24,16C-10,8 10,8 24,16C18,30 -18,30 -24,16Z', ink) +
  fill('M-18,15L-14,24L-9,13ZM18,15L14,24L9,13Z', '#fffbe0');

/** His hand is at 0,0 and the sword points up. */
const sword = () =>
  glow(0, -90, 90, '#ffd65a', 0.5) +
  solid(
    'M-11,-22L-8,-158L0,-176L8,-158L11,-22Z',
    ['#fffbe0', '#ffe26a', '#ff9d3a'],
    line('M0,-30V-150', 4, '#ff8a2a'),
  ) +
  solid('M-26,-26H26L20,-12H-20Z', gold) +
  solid('M-24,-12C-26,-24 24,-24 26,-10C28,14 -22,16 -24,-12Z', skin, line('M-22,-2H22', 3.5, ink, 0.7));

const arm = () =>
  solid('M-24,10C-30,-20 -16,-60 8,-84L34,-66C22,-44 24,-12 20,12Z', skin) + line('M-4,-66L22,-50', 8, '#ffd65a');

/** He breathes, or comes up in `ms` milliseconds. */
const guardian = (ms: number, rises = false): Piece[] => {
  const alpha = 0.75;
  const part = (drawing: Drawing, right: number, up: number, swing = 0, turn = 0): Piece => {
    const [x, y] = [right * SIZE, up * SIZE + LIFT];
    const breath: Piece[1] = {
      0: { x, y, turn, alpha },
      [ms / 2]: { y: y + 5, turn: turn + swing, ease: 'both' },
      [ms]: { y, turn, ease: 'both' },
    };
    const rise: Piece[1] = {
      0: { x, y: y - 70, turn, size: 0.6, alpha: 0 },
      [ms * 0.7]: { y: y + 10, size: 1.06, alpha, ease: 'out' },
      [ms]: { y, size: 1, ease: 'both' },
    };
    return [() => place(0, 0, 0, SIZE, drawing()), rises ? rise : breath];
  };
  return [
    part(halo, 0, 176),
    part(() => place(0, 0, 0, [-1, 1], arm()), -104, 92, 3, -24),
    part(arm, 104, 92, -3, 24),
    part(sword, 160, 166, 9, 14),
    part(body, 0, 82),
    part(head, 0, 176, 1),
  ];
};

export const acala = () => glimmer({ animation: { ms: 1800, loop: true, pieces: guardian(1800) } });
export const risingAcala = () =>
  glimmer({
    animation: {
      ms: 600,
      pieces: [
        ...guardian(600, true),
        spread(ring(lights.fire, 190, 14), 500),
        ...spray(star(lights.gold, 18, 5), 9, 210, 560),
      ],
    },
  });

/** A cut through everybody, from left to right. */
export const raid = () =>
  glimmer({
    animation: {
      ms: 420,
      pieces: [
        [
          needle(lights.soul, 260, 46),
          {
            0: { x: -120, size: [0.2, 1] },
            160: { x: 90, size: 1.2, ease: 'out' },
            420: { x: 240, size: [0.8, 0.1], alpha: 0 },
          },
        ],
        [
          needle(lights.moon, 220, 22),
          {
            40: { x: -100, size: [0.2, 1] },
            200: { x: 130, size: 1.2, ease: 'out' },
            400: { x: 260, size: [0.7, 0.1], alpha: 0 },
          },
        ],
        [shine(lights.soul, 90), { 0: { alpha: 0.9 }, 300: { x: 180, alpha: 0 } }],
      ],
    },
  });
