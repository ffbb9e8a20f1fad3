import { lotus, plus } from '#drawing/motifs';
import { chance, glow, line, place } from '#drawing/paint';
import { glimmer, type Piece } from './glimmer';
import { flame, type Light, lights, needle, pop, ring, shine, spray, spread, star } from './sparks';

/** Light that comes and goes with something the hero does. */

/** A zigzag from the sky to the ground, which is 100 below the middle of the effect. */
function zigzag(seed: number): () => string {
  const random = chance(seed);
  const points = Array.from({ length: 9 }, (_, i) => {
    const side = i > 0 && i < 8 ? (i % 2 ? 1 : -1) * (12 + 26 * random()) : 0;
    return `${side.toFixed(1)},${(-430 + i * 66).toFixed(1)}`;
  });
  const path = `M${points.join('L')}`;
  return () =>
    line(path, 44, '#7a5cff', 0.16) +
    line(path, 26, '#5fb0ff', 0.4) +
    line(path, 13, '#bff4ff', 0.95) +
    line(path, 6, '#ffffff');
}

/** Lightning strikes where he lands: one bolt, a blink of dark, another one. */
export const lightningStep = () =>
  glimmer({
    animation: {
      ms: 380,
      pieces: [
        [shine(lights.moon, 150), { 0: { y: -100, size: 0.3 }, 110: { size: 1.1, ease: 'out' }, 360: { alpha: 0 } }],
        [zigzag(4), { 0: {}, 60: {}, 61: { alpha: 0 } }],
        [zigzag(9), { 90: {}, 180: {}, 320: { alpha: 0 } }],
        [
          star(lights.moon, 80),
          { 0: { y: -96, size: 0.4 }, 80: { size: 1.1, ease: 'out' }, 320: { size: 0.8, alpha: 0 } },
        ],
      ],
    },
  });

/** A storm far away: the clouds light up, a bolt flickers, and then it is quiet for a while. */
export const farLightning = () =>
  glimmer({
    flicker: {
      ms: 3600,
      loop: true,
      pieces: [
        [
          shine(lights.moon, 260, 0.5),
          { 0: { y: 360, alpha: 0.2 }, 60: { alpha: 1 }, 130: { alpha: 0.3 }, 190: { alpha: 1 }, 620: { alpha: 0 } },
        ],
        [zigzag(14), { 40: {}, 100: {}, 101: { alpha: 0 } }],
        [zigzag(14), { 170: {}, 240: {}, 460: { alpha: 0 } }],
      ],
    },
  });

/** The glint before a charge attack. */
export const glint = () =>
  glimmer({
    animation: {
      ms: 420,
      pieces: [
        pop(shine(lights.gold, 170), 400),
        spread(ring(lights.gold, 130, 12), 400, 40),
        [
          needle(lights.gold, 190, 16),
          { 0: { size: 0.2 }, 110: { size: 1, ease: 'out' }, 360: { size: [1.2, 0.1], alpha: 0 } },
        ],
        [
          needle(lights.gold, 190, 16),
          { 0: { size: 0.2, turn: 180 }, 110: { size: 1, ease: 'out' }, 360: { size: [1.2, 0.1], alpha: 0 } },
        ],
        pop(star(lights.gold, 60), 320, 0, 20),
      ],
    },
  });

/** Flames gather from all around into his hand. */
export function gatheringFire() {
  const flames = Array.from({ length: 8 }, (_, i): Piece => {
    const angle = (i / 8) * 2 * Math.PI;
    const from = (i % 4) * 50;
    const far = { x: Math.cos(angle) * 130, y: 110 + Math.sin(angle) * 110 };
    return [
      flame(lights.fire, 0.42),
      {
        [from]: { ...far, size: 0.2, alpha: 0, turn: 90 - (angle * 180) / Math.PI },
        [from + 110]: { size: 1, alpha: 1 },
        [from + 380]: { x: 20, y: 110, size: 0.3, ease: 'in' },
      },
    ];
  });
  const heart: Piece = [
    shine(lights.fire, 110),
    { 100: { x: 20, y: 110, size: 0.2 }, 480: { size: 1, ease: 'in' }, 640: { size: 1.3, alpha: 0 } },
  ];
  return glimmer({ animation: { ms: 650, pieces: [heart, ...flames] } });
}

/** A column of light that stands on 0,0 and has no edges. */
const beam =
  ([bright, middle]: Light) =>
  () =>
    place(0, -170, 0, [0.5, 1], glow(0, 0, 240, middle, 0.8)) +
    place(0, -130, 0, [0.34, 1], glow(0, 0, 180, bright, 0.8));

/** Light falls on him, and something in him rises. */
export function levelUp() {
  const motes = Array.from({ length: 7 }, (_, i): Piece => {
    const x = ((i * 37) % 120) - 60;
    return [
      needle(lights.gold, 26, 5),
      {
        [i * 70]: { x, y: 20, turn: -90, size: 0.4 },
        [i * 70 + 420]: { y: 250, size: 1, ease: 'out' },
        [i * 70 + 520]: { y: 280, alpha: 0 },
      },
    ];
  });
  return glimmer({
    animation: {
      ms: 1100,
      pieces: [
        [
          beam(lights.gold),
          {
            0: { size: [0.1, 1], alpha: 0 },
            160: { size: 1, alpha: 1, ease: 'out' },
            700: {},
            1050: { size: [0.3, 1], alpha: 0 },
          },
        ],
        [ring(lights.gold, 110, 12), { 60: { size: [0.2, 0.07] }, 560: { size: [1.2, 0.4], alpha: 0, ease: 'out' } }],
        [ring(lights.gold, 110, 12), { 260: { size: [0.2, 0.07] }, 760: { size: [1.2, 0.4], alpha: 0, ease: 'out' } }],
        ...motes,
      ],
    },
  });
}

/** Three green crosses rise: he has got something back. */
export const recovery = () =>
  glimmer({
    animation: {
      ms: 800,
      pieces: [-34, 30, 0].map(
        (x, i): Piece => [
          () => glow(0, 0, 40, '#8effc0', 0.6) + place(0, 0, 0, 0.34, plus('jade')),
          {
            [i * 110]: { x, y: -30, size: 0.2 },
            [i * 110 + 140]: { size: i === 2 ? 1.25 : 0.9, ease: 'out' },
            [i * 110 + 400]: { y: 40 },
            [i * 110 + 560]: { y: 66, alpha: 0 },
          },
        ],
      ),
    },
  });

/** A lotus opens behind him, and leaves go up in its light. */
export const healingLotus = () =>
  glimmer({
    animation: {
      ms: 900,
      pieces: [
        pop(shine(lights.leaf, 130), 860),
        [
          () => place(0, 0, 0, 1.15, lotus('green')),
          {
            0: { y: -70, size: 0.2, alpha: 0 },
            200: { size: 1.05, alpha: 0.85, ease: 'out' },
            560: { size: 1 },
            860: { y: -50, alpha: 0 },
          },
        ],
        ...spray(needle(lights.leaf, 24, 6), 7, 110, 600, 120),
      ],
    },
  });
