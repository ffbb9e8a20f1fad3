/*
 * Pairs SVG drawings with tables of moments, keyed by milliseconds, to make the demons' shots and
 * beams. Simple shots go through flying, which wraps pieces into a looping "fly", while turning,
 * still and flutter supply the moments. The jar adds a burst to its flight, and the wedding cloud
 * has a loop and a single strike. A Drawing is a function, so calling it yields markup that place
 * can set inside another drawing. The thrown head and the wedding cloud borrow pictures from the
 * demons' figures and change with them.
 */
import { headmaster } from '#drawing/demons/headmaster';
import { stone } from '#drawing/demons/millstoneGiant';
import { sedanBride } from '#drawing/demons/sedanBride';
import { fill, glow, ink, line, oval, paint, place } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import { beam } from './beam';
import { glimmer, type Piece } from './glimmer';
import { blast, flutter, tail } from './shots';
import { flame, flare, type Light, lights, shine, spray } from './sparks';

/** What demons throw and spit. Shots fly upwards in their drawing; "fly" repeats, "animation" is the burst. */

const flying = (ms: number, ...pieces: Piece[]) => ({ fly: { ms, loop: true, pieces } });
/** Thirds, or it would be back before it has left. */
const turning = (drawing: Drawing, ms: number): Piece => [
  drawing,
  {
    0: { turn: 0 },
    [Math.round(ms / 3)]: { turn: 120 },
    [Math.round(ms / 1.5)]: { turn: 240 },
    [ms - 1]: { turn: 359 },
  },
];
/**
 * Keeps a drawing as it is for a whole loop: the empty moment at ms changes nothing and marks the
 * end. Pass the ms of the loop, as fortuneStick does with 200.
 */
const still = (drawing: Drawing, ms: number): Piece => [drawing, { 0: {}, [ms]: {} }];

/** The Embroidery Spider's ball of thread, unwinding. */
export const threadBall = () =>
  glimmer(
    flying(
      360,
      flutter(
        () =>
          line('M0,0C18,26 -18,48 4,78C16,96 -8,112 0,128', 8, ink) +
          line('M0,0C18,26 -18,48 4,78C16,96 -8,112 0,128', 4, '#ff8fae'),
        360,
      ),
      turning(
        () =>
          paint('M0,-26a26,26 0 1 0 .1,0Z', 'red', {
            outline: 5,
            size: 0.5,
            inside: line(
              'M-26,-8C-8,-18 10,-18 26,-6M-26,8C-8,-2 10,-2 26,10M-14,-24C-22,-6 -20,12 -8,26M8,-26C2,-8 4,12 14,24',
              3.5,
              '#ffe2ee',
              0.8,
            ),
          }),
        360,
      ),
    ),
  );

/**
 * Three layers on one beat of 200: a glow that swells to 1.2 at 100 and is back at 1 when the loop
 * starts over, a tail, and a flame turned by 180 degrees. flame(lights.fire) gives a Drawing, so
 * the extra call is needed to hand place its markup.
 */
export const spitFire = () =>
  glimmer(
    flying(
      200,
      [shine(lights.fire, 50), { 0: {}, 100: { size: 1.2 }, 200: { size: 1 } }],
      flutter(tail(lights.fire, 22, 90), 200, 0.86),
      flutter(() => place(0, -22, 180, 0.5, flame(lights.fire)()), 200),
    ),
  );

/** One of the fortune sticks; it burns at its end. */
export const fortuneStick = () =>
  glimmer(
    flying(
      200,
      flutter(() => place(0, 42, 180, 0.5, flame(lights.fire)()), 200, 1.2),
      still(
        () =>
          paint('M-9,-46L0,-56L9,-46V44H-9Z', 'red', { outline: 5, size: 0.4 }) +
          fill('M-5,-28H5V18H-5Z', '#fff3bd') +
          line('M-2,-22H3M0,-22V-6M-3,-12H4M-2,2L3,12M3,2L-2,12', 2.4, '#8d1c37'),
        200,
      ),
    ),
  );

/**
 * Bright, middle, dark. The puffs of the jar's burst repeat these three colours by hand, so change
 * both together. The last puff starts at 3 * 30 = 90 and has faded at 510, just inside the burst's
 * 520.
 */
const poison: Light = ['#f3d2ff', '#a658ec', '#1f7a4a'];
/** The Five-Poison Doctor's jar, lobbed; whatever was in it is out now. */
export const jar = () =>
  glimmer({
    ...flying(
      420,
      turning(
        () =>
          paint('M-22,-16C-34,6 -26,28 0,30C26,28 34,6 22,-16Z', 'violet', { outline: 5, size: 0.5 }) +
          paint('M-18,-26H18V-14H-18Z', 'red', { outline: 4.5, size: 0.3 }) +
          fill('M-9,-2L0,-10L9,-2L0,16Z', '#b4ffd9'),
        420,
      ),
    ),
    animation: {
      ms: 520,
      pieces: [
        ...blast(poison, 100, 0).pieces,
        ...[-52, -16, 24, 58].map(
          (x, i): Piece => [
            () =>
              oval(0, 0, 30, 24, '#1f7a4a', 0.75) +
              oval(2, -4, 24, 18, '#a658ec', 0.8) +
              oval(8, -9, 9, 6, '#f3d2ff', 0.9),
            {
              [i * 30]: { x: x / 2, y: 10, size: 0.3 },
              [i * 30 + 180]: { x, y: 34, size: 1.1, ease: 'out' },
              [i * 30 + 420]: { y: 70, alpha: 0 },
            },
          ],
        ),
      ],
    },
  });

/**
 * Shared by both layers of the bolt, the yellow one with its ink edge and the white core at 0.55
 * of the size, so that they keep one shape.
 */
const zigzag = 'M4,-46L-14,-8H2L-8,24L-2,20L-6,62L18,4H4L16,-22H6Z';
/**
 * The bolt rocks from -5 to 5 degrees and ends at 120 where it began; otherwise it would jerk
 * whenever the loop starts over.
 */
export const thunderbolt = () =>
  glimmer(
    flying(
      120,
      [shine(lights.moon, 54), { 0: {}, 60: { size: 1.3 }, 120: { size: 1 } }],
      [
        () =>
          `<path d="${zigzag}" fill="#ffe26a" stroke="${ink}" stroke-width="5" stroke-linejoin="round"/>` +
          place(0, 4, 0, 0.55, fill(zigzag, '#fff')),
        { 0: { turn: -5 }, 60: { turn: 5 }, 120: { turn: -5 } },
      ],
    ),
  );

/** A silver ingot, and a pity. */
export const ingot = () =>
  glimmer(
    flying(
      360,
      turning(
        () =>
          paint(
            'M-40,-10C-30,-2 -22,2 -16,2C-12,-18 12,-18 16,2C22,2 30,-2 40,-10C36,14 22,24 0,24C-22,24 -36,14 -40,-10Z',
            'gold',
            {
              outline: 5,
              size: 0.5,
            },
          ),
        360,
      ),
    ),
  );

/**
 * The glint is a white line on the blade. The waiting needle in "fly1" has it, the one on its way
 * in "fly2" does not.
 */
const rib =
  (glint: boolean): Drawing =>
  () =>
    paint('M0,-64C7,-40 8,-8 5,44L-5,44C-8,-8 -7,-40 0,-64Z', 'steel', { outline: 4.5, size: 0.4 }) +
    paint('M-7,40H7V58H-7Z', 'red', { outline: 4, size: 0.2 }) +
    (glint ? line('M0,-58V-20', 3, '#fff') : '');
/** A tip of the Umbrella Witch's ribs: waiting, then on its way. */
export const ribNeedle = () =>
  glimmer({
    fly1: {
      ms: 500,
      loop: true,
      pieces: [
        [shine(['#fff', '#ff7a55', '#8d1c37'], 46, 0.6), { 0: {}, 250: { size: 1.2 }, 500: { size: 1 } }],
        [rib(true), { 0: { turn: -4 }, 250: { turn: 4, ease: 'both' }, 500: { turn: -4, ease: 'both' } }],
      ],
    },
    fly2: {
      ms: 160,
      loop: true,
      pieces: [flutter(tail(['#ffe0d0', '#d93a33', '#8d1c37'], 12, 130), 160, 0.9), still(rib(false), 160)],
    },
  });

/**
 * Layered like spitFire, but bigger and quicker: the tail takes 34 and 140 instead of 22 and 90,
 * the flame 0.85 instead of 0.5. The glow's last moment and both flutters have to keep to the 160
 * of the loop.
 */
export const maneFire = () =>
  glimmer(
    flying(
      160,
      [shine(lights.fire, 80), { 0: {}, 80: { size: 1.15 }, 160: { size: 1 } }],
      flutter(tail(lights.fire, 34, 140), 160, 0.88),
      flutter(() => place(0, -36, 180, 0.85, flame(lights.fire)()), 160),
    ),
  );

/**
 * This stone is part of the Millstone Giant's figure, not the stone of the earth spells. With 700
 * ms the thirds fall at 233 and 467, and 359 degrees at 699.
 */
const rolling = (ms: number): Piece => turning(() => stone(62, 62, ['#b8bcf0', '#7f84c4', '#44487f']), ms);
export const millstone = () =>
  glimmer({
    fly: { ms: 700, loop: true, pieces: [rolling(700)] },
    roll: { ms: 700, loop: true, pieces: [rolling(700)] },
  });

/** His head, without him. Drawn from the parts of his figure; it looks to the left. */
export const thrownHead = () => {
  // Read from the figure itself, so a redrawn hat or beard changes here as well.
  const { parts } = headmaster;
  // Finds a picture by the name of its part and its own, and draws it at x, y. A name that the
  // figure lacks throws once the head is drawn.
  const piece = (name: string, picture: string, x: number, y: number) =>
    place(x, y, 0, 1, parts[name].pictures[picture]());
  // Painted in this order, glow and wings first and the hat on top. The negative width mirrors the
  // figure: wing_r at 82 lands at 82 * -0.84, about 69 to the left.
  const head: Drawing = () =>
    glow(0, 0, 150, '#4ad0ff', 0.5) +
    place(
      0,
      40,
      0,
      [-0.84, 0.84],
      piece('wing_l', 'is', -64, -84) +
        piece('wing_r', 'is', 82, -84) +
        piece('beard', 'is', 12, 28) +
        piece('jaw', 'is', 10, 8) +
        piece('skull', 'is', 0, 0) +
        piece('face', 'angry', 0, 0) +
        piece('hat', 'is', 0, 0),
    );
  return glimmer({ fly: { ms: 420, loop: true, pieces: [turning(head, 420)] } }, 1);
};

/** The Headmaster looks at somebody. */
export const glare = () => beam(lights.moon, 380, 18, 900);

/**
 * Bright, middle, dark again; the dark one is also the edge of the gulps.
 */
const medicine: Light = ['#f4ffdc', '#5cd45a', '#14766f'];
/** Six gulps of it. */
export const greenMedicine = () => {
  const gulps = Array.from({ length: 6 }, (_, i): Piece => {
    // One gulp every 300 after a lead of 260, each 320 long. The last, i = 5, starts at 1760 and
    // is gone at 2080, before the 2250 given to beam; more gulps would need a longer beam.
    const from = 260 + i * 300;
    return [
      () => oval(0, 0, 34, 26, '#14766f', 0.9) + oval(-2, -3, 27, 20, '#8fe86a') + oval(-10, -9, 8, 5, '#fff', 0.9),
      {
        [from]: { y: 20, size: 0.6 },
        [from + 280]: { y: 440, size: [1, 1.3], ease: 'in' },
        [from + 320]: { size: 1.6, alpha: 0 },
      },
    ];
  });
  return beam(medicine, 460, 34, 2250, gulps);
};

/** The red wedding cloud that she has called: it hangs over him, and strikes. */
export const weddingCloud = () => {
  const red: Light = ['#ffe2d0', '#ff3a4a', '#8d1c37'];
  const { omen } = sedanBride.parts;
  const puffs: Drawing = () => place(0, 0, 0, 1.15, omen.pictures.is());
  // Paths count y downwards, moments upwards. The tip lies 300 below the start, and the bolt is
  // hung at y 300, so it strikes at the height of 0.
  const boltPath = 'M0,0L-26,90H-4L-30,190H-6L-20,300L40,150H14L34,70H12L20,0Z';
  // "animation" lets the cloud sway between 330 and 342 and loops; "animation2" is one strike of
  // 460. The bolt is gone at 180, back at 210 and gone again at 330, which makes it flicker.
  return glimmer(
    {
      animation: {
        ms: 1200,
        loop: true,
        pieces: [
          [
            puffs,
            {
              0: { y: 330 },
              600: { y: 342, size: [1.04, 0.97], ease: 'both' },
              1200: { y: 330, size: 1, ease: 'both' },
            },
          ],
        ],
      },
      animation2: {
        ms: 460,
        pieces: [
          [
            () =>
              `<path d="${boltPath}" fill="#ff3a4a" stroke="${ink}" stroke-width="6" stroke-linejoin="round"/>` +
              place(2, 10, 0, [0.55, 0.94], fill(boltPath, '#ffe2d0')),
            {
              0: { y: 300 },
              140: {},
              180: { alpha: 0 },
              210: { alpha: 1 },
              330: { alpha: 0 },
            },
          ],
          flare(shine(red, 130), 420),
          ...spray(flame(red, 0.4), 6, 90, 380, 60),
        ],
      },
    },
    1,
  );
};
