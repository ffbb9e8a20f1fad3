import { fill, ink, line, paint, place } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import { glimmer, type Piece } from './glimmer';
import { raised } from './shots';
import { erupt, lights, ring, shine, spray, star } from './sparks';

/** What spells do with stone. The hands that cast them are so much higher than the ground. */
const GROUND = -88;

const slopes = 'M-104,0L-92,-46L-66,-74L-52,-126L-30,-142L-4,-216L26,-168L40,-120L66,-98L78,-52L104,0Z';
const snow = 'M-60,-230V-112L-34,-120L-22,-96L-2,-124L12,-102L26,-128L46,-108L60,-230Z';
/** A whole mountain; its foot is 208 wide and stands on 0,0. */
const peak: Drawing = () =>
  paint(slopes, 'rock', { outline: 6, inside: fill(snow, '#f3f6ff') }) +
  line('M-58,-60L-40,-34L-46,-8M20,-84L36,-50L26,-24', 5, '#30346e') +
  line('M-70,-8L-60,-24M60,-10L52,-28', 5, '#30346e', 0.8);

export const stone =
  (size: number): Drawing =>
  () =>
    place(0, 0, 0, size, paint('M-20,8L-16,-14L4,-20L20,-6L16,14L-6,18Z', 'rock', { outline: 5, size: 0.4 }));

/** Dust that rolls away to both sides of where something heavy has landed. */
const dust = (at: number, size: number): Piece[] =>
  [-1, 1].map(
    (side): Piece => [
      () =>
        place(
          0,
          0,
          0,
          [side, 1],
          fill('M-30,6C-44,-18 -18,-38 0,-26C14,-46 48,-30 42,-4C40,8 -20,12 -30,6Z', '#c9b6e8', 0.75),
        ),
      {
        [at]: { x: 60 * side, y: GROUND, size: 0.3 * size },
        [at + 130]: { x: 120 * side, size, ease: 'out' },
        [at + 380]: { x: 158 * side, y: GROUND + 16, size: 1.2 * size, alpha: 0 },
      },
    ],
  );
const flatRing = (at: number, size: number): Piece => [
  ring(lights.gold, 150, 16),
  { [at]: { y: GROUND, size: [0.4, 0.1] }, [at + 320]: { size: [1.2 * size, 0.26 * size], alpha: 0, ease: 'out' } },
];

/**
 * It falls out of the sky, foot first, and stamps twice more before it sinks into the ground. Each time it stands there a moment before
 * it hurts, since the battle may stand still then.
 */
export const fallingMountain = () => {
  const blows = [230, 730, 1230];
  return glimmer({
    animation: {
      ms: 1600,
      pieces: [
        [
          () => fill('M-104,0C-60,-10 60,-10 104,0C60,12 -60,12 -104,0Z', ink, 0.5),
          { 0: { y: GROUND, size: 0.3, alpha: 0 }, 230: { size: 1.1, alpha: 1, ease: 'in' }, 1600: { alpha: 0 } },
        ],
        [
          peak,
          {
            0: { y: GROUND + 900, size: [0.9, 1.15] },
            230: { y: GROUND, ease: 'in' },
            250: { size: [1.14, 0.84] },
            340: { size: 1, ease: 'out' },
            580: { y: GROUND + 60, turn: -5, ease: 'out' },
            730: { y: GROUND, turn: 0, ease: 'in' },
            750: { size: [1.1, 0.88] },
            840: { size: 1, ease: 'out' },
            1080: { y: GROUND + 60, turn: 5, ease: 'out' },
            1230: { y: GROUND, turn: 0, ease: 'in' },
            1250: { size: [1.1, 0.88] },
            1340: { size: 1, ease: 'out' },
            1600: { size: [0.94, 0.1], alpha: 0, ease: 'in' },
          },
        ],
        ...blows.flatMap((at, i) => [flatRing(at, i ? 0.8 : 1), ...dust(at, i ? 0.7 : 1)]),
        ...spray(stone(1), 6, 170, 420, 230).map(
          ([drawing, moments]): Piece => [drawing, raised(moments, GROUND + 60)],
        ),
        [star(lights.gold, 90), { 230: { y: GROUND, size: [1.5, 0.5] }, 330: {}, 430: { alpha: 0 } }],
        [shine(lights.gold, 150, 0.7), { 240: { y: GROUND, size: 1.2 }, 320: {}, 560: { alpha: 0 } }],
      ],
    },
  });
};

/** A slab of ground that stands on 0,0 and leans to a side. */
export const slab =
  (high: number, side: 1 | -1): Drawing =>
  () => {
    const [x, y] = [(share: number) => (side * high * share).toFixed(1), (share: number) => (-high * share).toFixed(1)];
    const path = `M${x(-0.34)},4L${x(-0.22)},${y(0.5)}L${x(0.12)},${y(0.86)}L${x(0.42)},${y(1)}L${x(0.44)},${y(0.5)}L${x(0.36)},4Z`;
    return (
      paint(path, ['#e0b080', '#9a6a48', '#4c2f3a'], { size: high / 130 }) +
      line(`M${x(0.3)},${y(0.86)}L${x(0.16)},${y(0.5)}L${x(0.2)},${y(0.16)}`, 4, '#4c2f3a')
    );
  };

/** The ground tears open from his feet to the right, 400 far; his hands are so much higher. */
const BELOW = -63;
const tear: Drawing = () => {
  const path = 'M0,0L52,-9L96,3L150,-12L208,2L262,-10L318,4L360,-7L404,0L352,12L300,6L244,16L190,8L132,17L84,8L40,12Z';
  return line(`${path}`, 12, ink) + fill(path, '#ff8a2a') + place(20, 1, 0, [0.9, 0.5], fill(path, '#ffe26a'));
};
export const splitGround = () => {
  const slabs = 8;
  return glimmer({
    animation: {
      ms: 960,
      pieces: [
        [
          tear,
          {
            0: { y: BELOW, size: [0.05, 0.5] },
            90: { size: 1, ease: 'out' },
            700: {},
            960: { size: [1, 0.1], alpha: 0 },
          },
        ],
        ...Array.from(
          { length: slabs },
          (_, i): Piece => [
            slab(76 + i * 4, i % 3 === 1 ? -1 : 1),
            {
              ...erupt(i / (slabs - 1), 26 + i * 50, BELOW + (i % 2 ? 7 : -5)),
              [i * 34 + 440]: {},
              [i * 34 + 660]: { size: [0.8, 0.05], ease: 'in' },
            },
          ],
        ),
        ...[120, 260, 390].map(
          (x, i): Piece => [
            stone(0.9),
            {
              [90 + i * 90]: { x, y: BELOW, size: 0.6 },
              [260 + i * 90]: { x: x + 24, y: 90, turn: 160, size: 1, ease: 'out' },
              [440 + i * 90]: { x: x + 50, y: BELOW, turn: 320, ease: 'in' },
            },
          ],
        ),
      ],
    },
  });
};
