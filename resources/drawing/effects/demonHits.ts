import { fill, glow, ink, line, oval, paint, place } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import { glimmer, type Piece } from './glimmer';
import { raised } from './shots';
import { flame, flare, type Light, lights, needle, ring, shine, spray, spread, star } from './sparks';

/** Where demons hit: smaller and dirtier than the hero's light, so that a player sees at a glance who was hurt. */

const blood: Light = ['#fff0d8', '#ff7a55', '#8d1c37'];
const dust: Light = ['#fffaea', '#cfc4f5', '#5a4a78'];

const flash = (ms: number, ...pieces: Piece[]) => glimmer({ animation: { ms, pieces } });

/** A flat hand, a sleeve, a tongue. */
export const slap = () => flash(240, flare(star(blood, 46, 7), 200, 14), ...spray(needle(blood, 18, 5), 4, 66, 230));

/** One of several marks side by side, torn from the top right to the bottom left. */
const scratch: Drawing = () => {
  const path = 'M30,-66C34,-20 8,34 -34,64C-10,26 10,-16 30,-66Z';
  const core = place(2, 0, 0, [0.6, 0.74], fill(path, '#fff0d8'));
  return `<path d="${path}" fill="#f0413a" stroke="${ink}" stroke-width="8" stroke-linejoin="round"/>${fill(path, '#f0413a')}${core}`;
};
/** Three of them, one after the other. */
export const claw = () =>
  flash(
    280,
    ...[-34, 0, 34].map(
      (x, i): Piece => [scratch, { [i * 25]: { x, y: x / 3 }, 170: {}, 270: { size: [0.4, 1.1], alpha: 0 } }],
    ),
    ...spray(needle(blood, 16, 4), 4, 70, 240, 40),
  );

/** A little cloud of dust. */
const puff: Drawing = () => {
  const lumps = [
    [-15, 4, 13],
    [0, -7, 17],
    [16, 3, 14],
    [2, 8, 13],
  ];
  const cloud = (grow: number, x: number, y: number, colour: string, opacity = 1) =>
    lumps.map(([left, top, radius]) => oval(left + x, top + y, radius + grow, radius + grow, colour, opacity)).join('');
  return cloud(3, 0, 0, '#5a4a78', 0.6) + cloud(-1, 0, 0, '#b9aedd') + cloud(-6, 2, -4, '#f3efff');
};
/** Wood, iron or stone. */
export const thud = () =>
  flash(320, flare(star(dust, 60, 6), 210, 8), spread(ring(dust, 82, 12), 260, 0, 0.8), ...spray(puff, 5, 74, 310, 20));
/** The Stiff Abbot's palm meets the chest of whoever stands at 0,0. */
export const palm = () =>
  flash(
    420,
    ...[
      flare(shine(lights.jade, 130), 380),
      spread(ring(lights.jade, 130, 18), 360),
      spread(ring(lights.jade, 96, 10), 360, 70),
      flare(star(lights.jade, 88, 10), 300, 12),
      ...spray(needle(lights.jade, 34, 7), 8, 130, 380),
    ].map(([drawing, moments]): Piece => [drawing, raised(moments, 110)]),
  );
/** The Tall-Hat Bailiff's chain comes down on a head. */
export const knock = () =>
  flash(360, flare(star(lights.gold, 74, 6), 260, 20), ...spray(star(lights.gold, 18, 5), 5, 96, 350, 30));

const bubble: Drawing = () =>
  oval(0, 0, 16, 16, '#14766f', 0.9) + oval(0, 0, 13, 13, '#5cd45a') + oval(-4, -5, 4, 3, '#f4ffdc');
export const gulp = () => flash(320, flare(shine(lights.leaf, 70), 280), ...spray(bubble, 6, 74, 310));
export const threads = () =>
  flash(260, flare(ring(dust, 40, 6), 220), ...spray(needle(['#ffffff', '#f3efff', '#a9a3d6'], 30, 3), 7, 70, 250));
export const scorch = () =>
  flash(
    300,
    flare(shine(lights.fire, 80), 260),
    ...spray(flame(lights.fire, 0.34), 5, 62, 290),
    flare(star(lights.fire, 42, 7), 200),
  );
export const shock = () =>
  flash(
    280,
    flare(shine(lights.moon, 80), 240),
    ...[0, 120, 240].map(
      (turn): Piece => [
        () => line('M0,0L18,-20L10,-34L34,-62', 9, '#5fb0ff', 0.7) + line('M0,0L18,-20L10,-34L34,-62', 4, '#ffffff'),
        { 0: { turn, size: 1.1 }, 90: { turn: turn + 14 }, 260: { alpha: 0 } },
      ],
    ),
  );
export const clink = () =>
  flash(260, flare(star(lights.gold, 44, 8), 200), ...spray(star(lights.gold, 12, 4), 5, 60, 250));

/** Dust at the heels of somebody in a hurry; it flies to the right. */
const trail = (size: number, ms: number, colour: string) =>
  glimmer({
    animation: {
      ms,
      loop: true,
      pieces: [0, 1, 2, 3].map((i): Piece => {
        const from = (i * ms) / 5;
        return [
          () => glow(0, 0, 26 * size, colour, 0.5) + puff(),
          {
            [from]: { x: 0, y: 8 + 6 * (i % 2), size: 0.3 * size, alpha: 0 },
            [from + ms * 0.15]: { x: 26 * size, size: 0.8 * size, alpha: 1 },
            [from + ms * 0.4]: { x: 90 * size, y: 26 + 14 * (i % 2), size: 1.2 * size, alpha: 0 },
          },
        ];
      }),
    },
  });
export const hurry = () => trail(1, 480, '#cfc4f5');
export const rollingDust = () => trail(1.3, 360, '#b9a58a');

/** Iron shut tight. */
export const guard = () =>
  glimmer({
    animation: {
      ms: 1200,
      loop: true,
      pieces: [
        [
          () => {
            const wall = 'M-34,-168C-92,-130 -100,-40 -62,6C-78,-44 -74,-116 -34,-168Z';
            return paint(wall, 'steel', { outline: 5, size: 0.6 }) + glow(-72, -80, 70, '#d4f4ff', 0.4);
          },
          { 0: { alpha: 0.85 }, 600: { x: -6, alpha: 1, ease: 'both' }, 1200: { x: 0, alpha: 0.85, ease: 'both' } },
        ],
      ],
    },
  });
