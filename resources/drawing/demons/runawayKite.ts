/*
 * Builds a kite-shaped bird that floats, with wings, two tails and a loose string ending in a
 * reel. Unlike a rig that spreads a ready skeleton, it writes its bones out by hand and leaves
 * controls and posing to the floater plan. The string is a chain, `string` to `string2` to `reel`,
 * so a swing higher up carries everything below it, and each link adds its own spring. One wing
 * drawing serves both sides: the right one is flipped by a scale of -1 across.
 */
import { fill, ink, line, type Material, materials, oval, paint, place } from '#drawing/paint';
import { type Floater, floaterControls, solveFloater } from '#drawing/rig/plans/floater';
import { part, type Rig } from '#drawing/rig/Rig';
import { slit } from './marks';
import { motions } from './motions/runawayKite';

const { red, jade } = materials;
/**
 * The middle tone also fills the belly in the body part, so wings and belly change colour
 * together.
 */
const paper: Material = ['#fffdf2', '#ffe9b8', '#d8a07a'];

/** Half a swallow of silk on bamboo, painted with a bat and clouds. */
const wing = () =>
  paint('M8,-16C-24,-44 -72,-58 -124,-44C-140,-38 -140,-22 -126,-16C-104,-20 -86,-10 -78,6C-52,2 -22,10 6,24Z', paper, {
    size: 0.7,
    inside:
      fill('M-150,-64C-120,-60 -96,-56 -84,-50C-100,-40 -108,-26 -110,-10H-150Z', red[1]) +
      fill('M-62,-52C-52,-30 -50,-10 -56,6L-84,10C-80,-16 -78,-36 -82,-56Z', jade[1]) +
      line('M8,-10C-30,-34 -80,-46 -128,-36', 4, '#8a4a3c') +
      oval(-34, -14, 10, 10, red[1]) +
      oval(-34, -14, 4, 4, '#ffd23c'),
  });
/**
 * The pictures hang on `pupil`, which sits at 0, 0 on the body, so these are body coordinates as
 * long as that bone is not moved. The angry size of 1.35 brings the slits to 0.999 and 0.972.
 */
const eyes = (size: number) => () =>
  slit(-15, -36, 1, '#ffd23c', 0.74 * size) + slit(19, -36, -1, '#ffd23c', 0.72 * size);
/**
 * The same path is stroked twice, 7 wide and then 3 wide, which leaves 2 units of the dark stroke
 * on each side as an edge. The wide stroke must come first or it would hide the pale one. The
 * result is a finished string, so the parts wrap the call in a function. Each length runs to 36
 * while the next bone starts at 34, so no gap shows.
 */
const cord = (path: string) => line(path, 7) + line(path, 3, '#f4e6c8');

/** Somebody let go for a second. That was in spring. */
export const runawayKite: Rig<Floater> = {
  scale: 0.66,
  faces: 'left',
  bones: {
    root: [null, 0, 0],
    bone: ['root', 0, -106],
    body: ['bone', 0, 0],
    wing_l: ['body', -18, -12],
    wing_r: ['body', 22, -12],
    tail_l: ['body', -10, 44],
    tail_r: ['body', 14, 44],
    string: ['body', 2, 22],
    string2: ['string', 0, 34],
    reel: ['string2', 0, 34],
    pupil: ['body', 0, 0],
  },
  parts: {
    tail_r: part('tail_r', () =>
      paint('M-10,-14L14,-14C26,10 34,34 54,60C36,64 16,52 2,30Z', red, {
        size: 0.5,
        inside: line('M6,-4C14,20 26,40 42,54', 3.5, '#ffdf7a'),
      }),
    ),
    tail_l: part('tail_l', () =>
      paint('M10,-14L-14,-14C-26,10 -34,34 -54,60C-36,64 -16,52 -2,30Z', red, {
        size: 0.5,
        inside: line('M-6,-4C-14,20 -26,40 -42,54', 3.5, '#ffdf7a'),
      }),
    ),
    wing_r: part('wing_r', () => place(0, 0, 0, [-1, 1], wing())),
    wing_l: part('wing_l', wing),
    body: part('body', () =>
      paint(
        'M-34,-54C-30,-82 32,-84 40,-54C46,-34 34,-20 32,-6C40,16 32,46 4,58C-22,48 -34,16 -26,-6C-28,-20 -40,-34 -34,-54Z',
        ['#5a78d8', '#2f4aa0', '#1c2a68'],
        {
          outline: 5.5,
          inside:
            fill('M-24,-2C-10,6 16,6 30,-2C34,26 20,50 4,56C-14,48 -26,24 -24,-2Z', paper[1]) +
            line('M-16,14C-6,20 14,20 24,14M-12,28C-4,34 12,34 20,28M-4,42H12', 4, red[1]),
        },
      ),
    ),
    eye: {
      bone: 'pupil',
      show: 'open',
      pictures: {
        open: eyes(1),
        angry: eyes(1.35),
        // Both lids start at y -36, the height of the open slits, so the eyes do not jump when
        // they close.
        shut: () => line('M-26,-36C-20,-28 -10,-28 -4,-34M8,-34C14,-28 24,-28 30,-36', 5, '#ffd23c'),
      },
    },
    beak: part('body', () =>
      paint('M-10,-22C0,-28 12,-28 20,-20C40,-18 50,-10 54,-2C36,2 8,4 -10,-22Z', 'gold', {
        outline: 5,
        size: 0.4,
        inside: line('M4,-14L44,-4', 3, '#a65a22'),
      }),
    ),
    string: part('string', () => cord('M0,0V36')),
    string2: part('string2', () => cord('M0,0V36')),
    reel: part(
      'reel',
      () =>
        line('M-22,12H22', 10) +
        line('M-22,12H22', 5, '#b9774a') +
        paint('M-14,0H14V24H-14Z', 'gold', {
          outline: 4.5,
          size: 0.4,
          inside: line('M-16,6H16M-16,12H16M-16,18H16', 2.6, '#a65a22'),
        }) +
        line('M22,12L30,26', 8, ink) +
        line('M22,12L30,26', 4, '#f0b940'),
    ),
  },
  order: 'string string2 reel tail_r tail_l wing_r wing_l body eye beak',
  controls: floaterControls,
  solve: solveFloater,
  springs: {
    tail_l: { hz: 2.6, damp: 0.24, tip: [-40, 56], air: 4, limit: [-30, 30] },
    tail_r: { hz: 2.8, damp: 0.24, tip: [40, 56], air: 4, limit: [-30, 30] },
    string: { hz: 2, damp: 0.2, tip: [0, 34], hang: 1, air: 2, limit: [-170, 170] },
    string2: { hz: 2.2, damp: 0.18, tip: [0, 34], hang: 0.4, air: 1, limit: [-60, 60] },
    reel: { hz: 2.4, damp: 0.18, tip: [0, 24], hang: 0.3, air: 1, limit: [-60, 60] },
  },
  motions,
};
