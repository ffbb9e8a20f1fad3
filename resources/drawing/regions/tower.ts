/*
 * Draws a walled cell instead of a landscape, with the same layers as the other regions but
 * without a door, so `regionPictures` leaves out both door pictures. `far` builds a brick wall on
 * a grid that repeats over the strip, `middle` hangs chains and lamps between pillars, and `front`
 * sets a railing before the eye. Wall, beams and joints are computed straight from `width`,
 * `height` and `ground`; the separate things are drawn around their own origin and set in place by
 * `along`.
 */
import { talisman } from '#drawing/motifs';
import { fill, glow, inDrawing, line, linear, type Material, oval, paint, place } from '#drawing/paint';
import { along, dim, floor, ground, haze, height, outline, type Region, scatter, width } from './strip';

/** The cell of the Demon Suppression Tower: round, indigo and gold, with bars at the back and a night behind them. */

const wall: Material = ['#6d82d8', '#384898', '#1e2660'];
const column: Material = ['#8a9af0', '#4656b4', '#252c70'];

/**
 * Stands 834 high with its foot at 898, so its top reaches y 64 and overlaps the gold beam that
 * `middle` draws before it. The rope is stroked twice along one path, wide and dark, then narrow
 * and light, which gives it an outline.
 */
const pillar = () =>
  paint(`M-40,0V-834H40V0Z`, column, {
    outline: 5,
    outlineColour: outline,
    size: 1.2,
    inside: fill('M-14,-834H2V0H-14Z', '#aebcff', 0.25),
  }) +
  paint('M-58,0V-34H58V0Z', 'gold', { outline: 4.5, size: 0.5 }) +
  paint('M-50,-42V-62H50V-42Z', 'gold', { outline: 4.5, size: 0.4 }) +
  line('M-40,-420C-10,-400 10,-440 40,-420M-40,-300C-10,-280 10,-320 40,-300', 13, outline) +
  line('M-40,-420C-10,-400 10,-440 40,-420M-40,-300C-10,-280 10,-320 40,-300', 6.5, '#9aa6d8');

/** Behind these bars is the way down; nobody has taken it. */
const bars = () =>
  paint('M-170,0V-330A170,170 0 0 1 170,-330V0Z', 'gold', { outline: 5, size: 0.7 }) +
  fill('M-150,0V-330A150,150 0 0 1 150,-330V0Z', '#0e1440') +
  glow(20, -360, 130, '#ffe9b0', 0.45) +
  oval(40, -380, 46, 46, '#ffeeb4', 0.9) +
  fill('M-150,-60C-100,-130 -60,-90 -20,-140C30,-180 70,-110 150,-150V0H-150Z', '#28347c') +
  [-112, -68, -24, 24, 68, 112]
    .map(x =>
      paint(`M${x - 7},0V${-Math.sqrt(150 * 150 - x * x) - 330}H${x + 7}V0Z`, dim.iron, { outline: 4, size: 0.3 }),
    )
    .join('') +
  paint('M-152,-210H152V-192H-152Z', dim.iron, { outline: 4, size: 0.3 }) +
  place(0, -200, 6, 0.95, talisman());

/**
 * Links sit 40 apart but are about 50 long, so they overlap. Even ones are rings seen from the
 * front, odd ones bars seen from the side. The inner loop of the ring runs against the outer one,
 * which keeps the hole open under SVG's default fill rule.
 */
const chain = (links: number) =>
  Array.from({ length: links }, (_, i) =>
    place(
      0,
      i * 40,
      0,
      1,
      i % 2
        ? paint('M-5,-24H5V24H-5Z', dim.iron, { outline: 4, size: 0.3 })
        : paint(
            'M-13,-12A13,13 0 0 1 13,-12V12A13,13 0 0 1 -13,12ZM-5,-10V10A5,5 0 0 0 5,10V-10A5,5 0 0 0 -5,-10Z',
            dim.iron,
            { outline: 4, size: 0.3, shade: false },
          ),
    ),
  ).join('');

const lamp = () =>
  glow(0, 0, 110, '#ffb04a', 0.65) +
  paint('M-24,-34H24L30,20H-30Z', ['#ffe9a0', '#ffb84a', '#e0702c'], {
    outline: 4,
    size: 0.4,
    moon: false,
    inside: line('M0,-34V20M-27,-8H27', 4, '#5a3f6f'),
  }) +
  paint('M-34,-44H34L24,-32H-24ZM-34,18H34V28H-34Z', 'gold', { outline: 4, size: 0.3 });

export const tower: Region = {
  sky: () => {
    const dark = linear([
      [0, '#10163e'],
      [0.45, '#26327c'],
      [0.68, '#3a4aa0'],
      [1, '#1c2460'],
    ]);
    // The definition has to stand in the same string as the rectangle, which refers to it by its
    // url.
    return `${dark.definition}<rect width="1200" height="${height}" fill="${dark.url}"/>`;
  },
  far: () => {
    const bricks = Array.from({ length: 17 }, (_, row) => {
      const y = 60 + row * 52;
      // Odd rows are shifted by half a brick. The step of 100 divides the width of 1500, so the
      // joints meet across the seam of the strip.
      const joints = Array.from({ length: 15 }, (_, i) => `M${i * 100 + (row % 2 ? 50 : 0)},${y}v52`).join('');
      return line(`M-10,${y}H${width + 10}${joints}`, 3.5, '#1a2258', 0.75);
    }).join('');
    // Measured in units of the drawing from 0 to `ground`, so the middle tone falls at y 450.
    const tone = linear(
      [
        [0, wall[2]],
        [0.5, wall[1]],
        [1, '#2c3a88'],
      ],
      [0, 0, 0, ground],
      inDrawing,
    );
    // Wall, tinted bricks, bars and the dark foot of the wall, in that order. The wall ends 30
    // below the ground line, where the floor of `near` covers it.
    return (
      `${tone.definition}<rect width="${width}" height="${ground + 30}" fill="${tone.url}"/>${bricks}` +
      scatter(81, 30, 60, (x, next) => {
        // Snaps the scattered spot to the brick grid: x 730 in row 3 gives 700 + 50 + 6 = 756 and
        // y 60 + 156 + 6 = 222. The tile of 88 by 40 leaves 6 free on each side of a brick of 100
        // by 52.
        const row = Math.floor(next() * 15);
        return fill(
          `M${Math.floor(x / 100) * 100 + (row % 2 ? 50 : 0) + 6},${60 + row * 52 + 6}h88v40h-88Z`,
          next() < 0.5 ? '#5a6cc8' : '#26307a',
          0.35,
        );
      }) +
      along(
        [
          [375, 1],
          [1125, 1],
        ],
        190,
        bars,
        ground - 6,
      ) +
      fill(`M0,${ground - 10}H${width}V${ground + 30}H0Z`, '#1a2258', 0.6)
    );
  },
  // Chains and lamps share places and order, because a lamp works out its drop from the length of
  // the chain with the same index. Nine links end at 345 below the hook; the lamp is centred at 40
  // * 9 + 20 = 380 and its cap starts at 336, so the two touch. Change the link count in both.
  middle: () =>
    fill(`M-10,0H${width + 10}V70H-10Z`, '#141a48') +
    fill(`M-10,70H${width + 10}V84H-10Z`, '#f0b940') +
    fill(`M-10,70H${width + 10}V75H-10Z`, '#fff3b8') +
    along(
      [
        [150, 1],
        [900, 1],
      ],
      70,
      pillar,
      ground - 2,
    ) +
    along(
      [
        [520, 1],
        [1290, 1],
      ],
      20,
      i => chain(9 + i * 3),
      90,
    ) +
    along(
      [
        [520, 1],
        [1290, 1],
      ],
      110,
      i => place(0, 40 * (9 + i * 3) + 20, 0, 1, lamp()),
      90,
    ) +
    haze(880, 130, '#7a8ae0', 0.36),
  near: () =>
    floor({
      surface: ['#5f70b8', '#3c4a90', '#1c2458'],
      // rings of brass in the floor, seen from the side
      marks:
        [0, 375, 750, 1125]
          .map(
            x =>
              `<ellipse cx="${x + 187}" cy="${ground + 44}" rx="170" ry="30" fill="none" stroke="#f0b940" stroke-opacity=".5" stroke-width="6"/><ellipse cx="${x + 187}" cy="${ground + 44}" rx="120" ry="20" fill="none" stroke="#f0b940" stroke-opacity=".35" stroke-width="4"/>`,
          )
          .join('') +
        Array.from({ length: 12 }, (_, i) =>
          line(`M${i * 125 + 62},${ground + 2}L${i * 125 + 50},${ground + 82}`, 3.5, '#1c2458', 0.6),
        ).join(''),
      kerb: ['#ffd66b', '#8a5a3a'],
      bank: ['#2c3878', '#1a2252'],
      edge: '',
    }),
  // Six bars at steps of 250 fill 1500 evenly, so the railing goes on across the seam. Their lower
  // ends fall exactly on the bottom edge, and the crossbar is laid over them.
  front: () =>
    along(
      [0, 250, 500, 750, 1000, 1250].map(x => [x, 1]),
      20,
      () => paint('M-12,110V-70L0,-110L12,-70V110Z', dim.iron),
      height - 110,
    ) + paint(`M-20,${height - 120}H${width + 20}V${height - 96}H-20Z`, dim.iron),
};
