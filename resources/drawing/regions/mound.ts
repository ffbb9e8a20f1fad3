/*
 * Draws a burial ground as SVG text: bare trees, banners, tilted stones and scattered paper money,
 * in layers from sky to foreground, and a tomb door in two states. The trees are grown by a
 * recursive function from a seed, while the other shapes are fixed outlines that vary by a
 * remainder of i. The layers pass these functions to along, and what is added later covers what
 * came before.
 */
import { chance, fill, glow, ink, line, type Material, oval, paint, place } from '#drawing/paint';
import {
  along,
  dim,
  floor,
  grass,
  ground,
  haze,
  height,
  hills,
  nightSky,
  outline,
  type Region,
  scatter,
} from './strip';

/** Locust Mound: trees like hands, white banners, and money for people who can't spend it. */

const bark: Material = ['#6c6a9a', '#3c3a68', '#1c1b40'];

/** A bare tree that reaches for something. */
export function locust(seed: number): string {
  // One generator serves the whole tree, and grow calls it in a fixed order, finishing one branch
  // before the next. An added, removed or moved call to next therefore reshapes the rest of the
  // tree for the same seed.
  const next = chance(seed);
  // Path and thickness are collected here first, because the finished tree is painted in three
  // passes over the same list.
  const strokes: [string, number][] = [];
  const grow = (x: number, y: number, turn: number, length: number, thick: number) => {
    // Angles are in radians with 0 pointing straight up, which is why x uses the sine and y
    // subtracts the cosine. The random part bends a branch by at most 0.25 either way.
    const bend = turn + (next() - 0.5) * 0.5;
    const endX = x + Math.sin(bend) * length;
    const endY = y - Math.cos(bend) * length;
    // Moves the curve's control point sideways by up to a quarter of the length, so that limbs bow
    // and are not straight sticks.
    const swing = (next() - 0.5) * length * 0.5;
    strokes.push([
      `M${x.toFixed(1)},${y.toFixed(1)}Q${((x + endX) / 2 + swing).toFixed(1)},${((y + endY) / 2).toFixed(1)} ${endX.toFixed(1)},${endY.toFixed(1)}`,
      thick,
    ]);
    // Ends the recursion, after the thin stroke has been stored. Thickness falls from 30 to 18,
    // 10.8, 6.48 and 3.888, so a tree has five levels. With a factor of 1 or more in place of 0.6
    // it would never stop.
    if (thick < 5) return;
    // Only the trunk splits in three; thicker than 20 applies to 30 but not to 18. That gives 1 +
    // 3 + 6 + 12 + 24 = 46 strokes.
    const fingers = thick > 20 ? 3 : 2;
    // Branches spread evenly about the parent's direction: -0.72, 0 and 0.72 for three, -0.36 and
    // 0.36 for two, before the random part. Each is 0.62 to 0.8 times as long as its parent.
    for (let i = 0; i < fingers; i++)
      grow(
        endX,
        endY,
        bend + (i - (fingers - 1) / 2) * 0.72 + (next() - 0.5) * 0.3,
        length * (0.62 + next() * 0.18),
        thick * 0.6,
      );
  };
  grow(0, 6, (next() - 0.5) * 0.3, 120, 30);
  // All outlines go down before any bark, otherwise the dark edge of one branch would cut across
  // another at the forks. The last pass is a light streak right of the middle: on the trunk it is
  // 8.4 wide and shifted by 5.4, well within the bark.
  return (
    strokes.map(([path, thick]) => line(path, thick + 7, outline)).join('') +
    strokes.map(([path, thick]) => line(path, thick, bark[1])).join('') +
    strokes.map(([path, thick]) => place(thick * 0.18, 0, 0, 1, line(path, thick * 0.28, bark[0], 0.8))).join('')
  );
}

/**
 * Odd and even i get differently torn cloth. The pole is painted first so that the cloth hangs in
 * front of it.
 */
const banner = (i: number) =>
  line('M0,0V-250', 9, outline) +
  line('M0,0V-250', 4, '#8a84b8') +
  paint(
    i % 2
      ? 'M0,-246H50C42,-200 58,-160 48,-110L38,-124L28,-100L16,-120L4,-104Z'
      : 'M0,-246H46C54,-206 36,-170 44,-130L34,-116L24,-134L12,-112L2,-126Z',
    dim.cloth,
    {
      outline: 4,
      outlineColour: outline,
      size: 0.6,
      inside: line('M14,-226H36M25,-226V-206M14,-196H36M25,-186V-166', 4, '#5a6498', 0.8),
    },
  );

/**
 * The stone follows the earth heap and stands before it; its carved strokes alternate with i.
 */
const grave = (i: number) =>
  paint('M-120,0C-104,-84 104,-84 120,0Z', ['#6f74a8', '#464a7c', '#282a54'], {
    outline: 4,
    outlineColour: outline,
    inside: line('M-70,-40L-50,-30M-20,-56L0,-48M40,-50L58,-40', 3, '#8f94c8', 0.5),
  }) +
  paint('M-24,0V-74C-24,-94 24,-94 24,-74V0Z', dim.stone, {
    outline: 4,
    outlineColour: outline,
    size: 0.5,
    inside: line(
      i % 2 ? 'M0,-70V-20M-10,-58H10M-10,-36H10' : 'M-10,-66H10M0,-66V-22M-12,-44H12M-8,-22H8',
      4,
      '#30346e',
    ),
  });

/**
 * The tilt repeats after three stones: i = 4 leans by 7, like i = 1. A negative i would find no
 * entry in the list.
 */
const stele = (i: number) =>
  place(
    0,
    0,
    [-9, 7, -4][i % 3],
    1,
    paint('M-30,6V-112C-30,-134 30,-134 30,-112V6Z', dim.stone, {
      outline: 4,
      size: 0.7,
      inside: line('M-12,-100V-30M4,-100V-44M16,-100V-20', 4, '#30346e', 0.8),
    }),
  );

/** A paper horse that nobody has burned yet. It looks relieved. */
const horse = () =>
  paint(
    'M-52,0L-48,-48C-58,-52 -66,-44 -70,-30L-78,-32C-76,-60 -58,-72 -36,-72H22L40,-112L48,-126L56,-112C72,-108 80,-94 82,-84L66,-78L54,-84L42,-46L46,0H30L26,-36H-30L-34,0Z',
    dim.cloth,
    {
      outline: 4,
      outlineColour: outline,
      size: 0.7,
      inside: line('M-20,-72V-40M22,-72L16,-38', 4, '#9a3050') + fill('M-22,-74H22L18,-50H-18Z', '#9a3050', 0.8),
    },
  ) + oval(60, -98, 3.5, 4.5, ink);

/**
 * The pair of scales squashes the coin to 0.45 of its width, so it seems to lie on the ground. At
 * size 0.8 the radius of 16 becomes 12.8 across and 5.76 in height.
 */
const paperMoney = (x: number, y: number, size: number, turn: number) =>
  place(
    x,
    y,
    turn,
    [size, size * 0.45],
    `<circle r="16" fill="#e8e2c8" fill-opacity=".85" stroke="#6a6490" stroke-width="3"/><rect x="-5" y="-5" width="10" height="10" fill="#5a5684"/>`,
  );

export const mound: Region = {
  sky: () => nightSky(['#0a0f30', '#1b2a5c', '#3a5288', '#7a90b4', '#c0b4c8'], 13, '#9cb4d8'),
  // The far trees are wrapped in one faded group each, so their crossing limbs do not add up to
  // darker spots.
  far: () =>
    hills({
      seed: 7,
      count: 5,
      base: 800,
      height: 190,
      width: 190,
      steepness: 0.9,
      colours: ['#4a5f9a', '#9aa6c8', '#d0dcf4'],
    }) +
    haze(760, 230, '#c8d0e8', 0.5) +
    along(
      [
        [120, 0.42],
        [560, 0.36],
        [900, 0.44],
        [1290, 0.38],
      ],
      360,
      i => `<g opacity=".6">${locust(i + 40)}</g>`,
      830,
    ) +
    hills({
      seed: 19,
      count: 6,
      base: 860,
      height: 130,
      width: 150,
      steepness: 0.9,
      colours: ['#384878', '#7a84b0', '#a8b8e0'],
    }) +
    haze(850, 180, '#b8c4e4', 0.5),
  // The numbers added to i, 5 here, 40 far away and 9 in front, keep trees with the same i from
  // looking alike in different layers.
  middle: () =>
    hills({
      seed: 29,
      count: 7,
      base: ground - 10,
      height: 70,
      width: 120,
      steepness: 1,
      colours: ['#2a3464', '#4e5888', '#8c9cd0'],
    }) +
    along(
      [
        [210, 0.95],
        [840, 1.05],
        [1330, 0.85],
      ],
      340,
      i => locust(i + 5),
    ) +
    along(
      [
        [470, 0.95],
        [620, 0.7],
        [1090, 0.9],
      ],
      130,
      grave,
      ground - 2,
    ) +
    along(
      [
        [380, 0.9],
        [720, 1],
        [990, 0.85],
        [1200, 0.95],
      ],
      70,
      banner,
    ) +
    haze(880, 120, '#a8b4e0', 0.42),
  near: () =>
    floor({
      surface: ['#6f72a0', '#4b4d7e', '#262850'],
      marks:
        scatter(3, 46, 50, (x, next) => {
          // Used twice below, for the start and the length, so that the streak of 20 to 64 stays
          // centred on x.
          const long = 20 + next() * 44;
          return line(
            `M${x - long / 2},${ground + 12 + next() * 66}h${long}`,
            4 + next() * 4,
            next() < 0.5 ? '#8588b8' : '#3a3c6a',
            0.5,
          );
        }) +
        scatter(14, 26, 30, (x, next) =>
          paperMoney(x, ground + 14 + next() * 62, 0.6 + next() * 0.35, (next() - 0.5) * 30),
        ),
      kerb: ['#9a9cc8', '#34366a'],
      bank: ['#44486e', '#262a52'],
      edge:
        grass(17, ['#6a7090', '#4a5076', '#8a90a8'], 34) +
        scatter(6, 8, 20, (x, next) => paperMoney(x, ground + 136 + next() * 22, 0.8, next() * 40 - 20)),
    }) +
    along(
      [
        [160, 0.85],
        [560, 0.75],
        [1240, 0.9],
      ],
      60,
      stele,
      ground + 16,
    ) +
    along([[890, 0.75]], 100, horse, ground + 22),
  // The trees are rooted 90 below height, so only their upper parts rise into the picture, as if
  // very close.
  front: () =>
    along(
      [
        [330, 0.9],
        [980, 1],
      ],
      340,
      i => locust(i + 9),
      height + 90,
    ) +
    along(
      [
        [170, 1.7],
        [700, 1.5],
        [1290, 1.8],
      ],
      90,
      stele,
      height - 10,
    ),
  // The dark passage is painted only when open, with the slab moved aside to the right. When
  // closed, the slab has the passage's exact outline and fills the frame. The paper strip comes
  // last, across the seam at x = 0, as a seal over both halves.
  door: open =>
    paint('M-126,0C-124,-150 -84,-232 0,-232C84,-232 124,-150 126,0Z', ['#7a7fb4', '#4a4e82', '#282b56'], {
      outline: 5,
      outlineColour: outline,
      inside: line('M-100,-60L-84,-54M-84,-130L-66,-120M70,-140L88,-148M92,-60L108,-66', 4, '#8f94c8', 0.6),
    }) +
    paint('M-72,0V-130C-72,-182 72,-182 72,-130V0Z', dim.stone, { outline: 4.5, size: 0.7 }) +
    (open
      ? fill('M-52,0V-126C-52,-160 52,-160 52,-126V0Z', '#0d0a28') +
        glow(0, -62, 70, '#7de8ff', 0.6) +
        paint('M56,0L96,-8V-126L62,-140Z', dim.stone, { outline: 4, size: 0.6 })
      : paint('M-52,0V-126C-52,-160 52,-160 52,-126V0Z', ['#6a6ea4', '#454a7c', '#262950'], {
          outline: 4,
          size: 0.6,
          inside: line('M0,0V-152', 5, '#262950') + line('M-26,-116V-40M26,-116V-40', 4, '#262950', 0.7),
        }) +
        paint('M-18,-104H18V-44L10,-50L0,-42L-10,-50L-18,-44Z', 'paper', {
          outline: 4,
          size: 0.4,
          inside: line('M-8,-90H8M0,-90V-60', 4, '#c42a35'),
        })),
};
