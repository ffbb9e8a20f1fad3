/*
 * Draws a night scene in two kinds of pieces. `clearing` returns the whole backdrop in picture
 * coordinates, from the sky down to the meadow and the trodden ground. The other exported
 * functions return single props around 0,0, which the backdrop doesn't include, so the caller has
 * to place them. All of them give back strings of SVG in which later parts cover earlier ones.
 */
import { spade } from '#drawing/items';
import { talisman } from '#drawing/motifs';
import { chance, fill, glow, inDrawing, line, linear, type Material, oval, paint, place } from '#drawing/paint';
import { bamboo, cloud, house, lantern, mist, moon, peaks, range, stars } from '#drawing/scenery';
import { lion } from '#drawing/statues';
import { dim, outline } from './strip';

/** The clearing behind the temple: a camp fire, three ways into trouble, and a fence. */

const width = 1000;
/**
 * The scene proper runs from 0 to this height. The extra sky lies above it in negative y, so with
 * its 366 the backdrop is 1700 tall and nothing below 0 has to move.
 */
const height = 1334;
/** Tall screens see more of the night. */
export const MORE_SKY = 366;

const white: Material = ['#f4f6ff', '#b8c0e4', '#6a74b0'];
const slate: Material = ['#5b6fc0', '#38478f', '#232a63'];

/** The ground rises towards the temple, so that everybody can be seen. */
export function clearing(): string {
  // The stops are measured in the drawing from 0 to `height`, not from the top of the extended
  // rectangle. The last colour is therefore reached at 0.46 * 1334 = 614, about where the meadow
  // begins.
  const sky = linear(
    [
      [0, '#0b0e36'],
      [0.16, '#1d2668'],
      [0.3, '#3d4aa0'],
      [0.4, '#8a74c4'],
      [0.46, '#c98fc0'],
    ],
    [0, 0, 0, height],
    inDrawing,
  );
  const meadow = linear(
    [
      [0, '#4a5fa0'],
      [0.3, '#37508c'],
      [1, '#1a2758'],
    ],
    [0, 520, 0, height],
    inDrawing,
  );
  const trodden = linear(
    [
      [0, '#8a7ab0'],
      [1, '#54487e'],
    ],
    [0, 560, 0, 1200],
    inDrawing,
  );
  // Each tuft draws its x and y before it may be dropped, so altering the path's shape doesn't
  // move the tufts that remain.
  const next = chance(7);
  const tufts = Array.from({ length: 110 }, (_, i) => {
    const x = Math.round(next() * width);
    const y = Math.round(612 + next() * 680);
    // Keeps the trodden ground bare. The half width swells from 90 at y 590 to 340 at y 845, where
    // x from 160 to 840 is left free, and shrinks to 90 again at 1100. From 1110 on, tufts may
    // grow anywhere.
    const isOnThePath = Math.abs(x - 500) < 90 + Math.sin(((y - 590) / 510) * Math.PI) * 250 && y < 1110;
    if (isOnThePath) return '';
    // Grass lower in the picture is nearer, hence taller: about 14 at y 612 and 34 at y 1292.
    const tall = 12 + (y - 560) * 0.03;
    return fill(
      `M${x - 6},${y}Q${x - 8},${(y - tall * 0.6).toFixed(1)} ${x - 11},${(y - tall).toFixed(1)}L${x},${(y - tall * 0.5).toFixed(1)}L${x + 9},${(y - tall * 1.1).toFixed(1)}Q${x + 7},${(y - tall * 0.4).toFixed(1)} ${x + 6},${y}Z`,
      ['#4f8a98', '#3a6c88', '#6aa8a8'][i % 3],
      0.8,
    );
  }).join('');
  // Painted from far to near. The stars start at the top of the extra sky and reach down to 380.
  // House and bamboo have to come before the meadow, whose edge passes over their feet: at x 500
  // it lies at 580, while the house stands at 590.
  return (
    `${sky.definition}${meadow.definition}${trodden.definition}<rect y="${-MORE_SKY}" width="${width}" height="${height + MORE_SKY}" fill="${sky.url}"/>` +
    place(0, -MORE_SKY, 0, 1, stars(77, 110, width, 380 + MORE_SKY)) +
    place(690, 210, 0, 0.72, moon()) +
    place(280, 220, 0, 1, cloud('#8f9cf0', 0.6)) +
    place(800, 300, 0, 0.9, cloud('#a9b4ff', 0.5)) +
    range(
      peaks(width, { seed: 14, count: 4, base: 560, height: 230, width: 90 }),
      ['#4a55ae', '#a68ccf', '#c9d2ff'],
      360,
      720,
    ) +
    mist(520, 150, width, '#d9b4e0', 0.5) +
    [
      [60, 430, 3],
      [110, 520, 4],
      [20, 380, 8],
      [900, 500, 5],
      [960, 430, 6],
      [860, 370, 7],
    ]
      .map(([x, tall, seed]) => place(x, 600, 0, 1, bamboo(tall, 14, seed)))
      .join('') +
    place(500, 590, -2, 0.86, house(1)) +
    mist(590, 90, width, '#b6a8ee', 0.5) +
    `<path d="M0,600C200,560 360,584 500,580C660,576 820,566 ${width},600V${height}H0Z" fill="${meadow.url}" stroke="${outline}" stroke-width="4"/>` +
    `<path d="M452,586C420,680 240,760 200,900C170,1010 260,1090 500,1096C740,1090 840,1010 800,900C760,760 590,690 552,586Z" fill="${trodden.url}" opacity=".75"/>` +
    tufts
  );
}

/** Nine white storeys in chains, a seal on every window. The lion at the door has not blinked for centuries. */
export function prison(): string {
  let drawn = '';
  for (let i = 0; i < 9; i++) {
    // Narrows from 70 at the bottom to 34 on the ninth storey.
    const half = 70 - i * 4.5;
    // Storeys are 38 apart. A roof ends 46 above its own floor, so it runs 8 into the next storey,
    // whose wall is wider than the roof's top and, painted later, hides that part. Going from the
    // bottom up is what makes this work.
    const y = -i * 38;
    drawn +=
      paint(`M${-half},${y}V${y - 34}H${half}V${y}Z`, white, { outline: 4, outlineColour: outline, size: 0.6 }) +
      [-0.45, 0.45]
        .map(
          side =>
            `<rect x="${side * half - 8}" y="${y - 27}" width="16" height="20" fill="#2a2c66" stroke="${outline}" stroke-width="2.5"/>` +
            fill(`M${side * half - 4},${y - 29}h8v18l-4,-3l-4,3Z`, '#f7d56a'),
        )
        .join('') +
      paint(
        `M${-half - 20},${y - 30}C${-half},${y - 34} ${-half + 6},${y - 42} ${-half + 10},${y - 46}H${half - 10}C${half - 6},${y - 42} ${half},${y - 34} ${half + 20},${y - 30}L${half + 12},${y - 24}H${-half - 12}Z`,
        slate,
        { outline: 3.5, outlineColour: outline, size: 0.4 },
      );
  }
  // Each row holds the two ends of a chain, which rises from left to right. The ends move inwards
  // with height because the tower narrows; another taper in the loop above needs new ends here.
  // The wide dark stroke under the light one gives the chain its outline.
  const wound = [
    [-84, -60, 78, -100],
    [-76, -150, 70, -190],
    [-66, -240, 58, -278],
  ]
    .map(
      ([x1, y1, x2, y2]) =>
        line(`M${x1},${y1}C-20,${y1 + 20} 20,${y2 + 24} ${x2},${y2}`, 12, outline) +
        line(`M${x1},${y1}C-20,${y1 + 20} 20,${y2 + 24} ${x2},${y2}`, 6, '#9aa6d8'),
    )
    .join('');
  // The spire starts at -340 and the top roof ends at -304 - 46 = -350, so they overlap by 10.
  // More storeys would mean moving the spire by hand.
  return (
    drawn +
    wound +
    paint('M-7,-340L0,-392L7,-340Z', 'gold', { outline: 3.5, size: 0.3 }) +
    fill('M-20,0V-26C-20,-40 20,-40 20,-26V0Z', '#12143a') +
    place(0, -24, 0, 0.4, talisman()) +
    place(64, -66, 0, 0.66, lion())
  );
}

/** A hole with a roof in it: the pagoda was built downwards. */
export const pit = () =>
  oval(0, -20, 150, 52, outline) +
  oval(0, -22, 142, 46, '#7a62b0') +
  oval(0, -16, 122, 36, '#1c1040') +
  glow(0, -20, 110, '#3fcf9a', 0.5) +
  paint(
    'M-70,-12C-40,-20 -30,-40 -24,-56H24C30,-40 40,-20 70,-12C30,0 -30,0 -70,-12Z',
    ['#6fd0c0', '#2a7a88', '#164058'],
    { outline: 4, outlineColour: outline, size: 0.5, inside: line('M-10,-56L-26,-4M10,-56L26,-4', 3, '#164058') },
  ) +
  paint('M-7,-54L0,-96L7,-54Z', 'gold', { outline: 3.5, size: 0.3 }) +
  [-118, 118].map(x => paint(`M${x - 6},-26V-150H${x + 6}V-26Z`, dim.wood, { outline: 4, size: 0.4 })).join('') +
  paint('M-136,-150H136V-136H-136Z', dim.wood, { outline: 4, size: 0.4 }) +
  line('M-60,-136C-64,-90 -56,-60 -62,-24M64,-136C60,-90 68,-50 62,-20', 7, outline) +
  line('M-60,-136C-64,-90 -56,-60 -62,-24M64,-136C60,-90 68,-50 62,-20', 3.4, '#b98a9a') +
  place(0, -112, 0, 0.62, lantern());

/** A grassy mound with a round door, and spades for whoever comes by. */
export const tomb = () =>
  paint('M-160,0C-150,-130 -70,-178 0,-178C70,-178 150,-130 160,0Z', ['#6aa8a0', '#35707e', '#1c4258'], {
    outline: 5,
    outlineColour: outline,
    inside: line(
      'M-110,-80l8,-18l8,18M-60,-136l8,-18l8,18M50,-142l8,-18l8,18M104,-84l8,-18l8,18M-130,-30l8,-18l8,18M126,-34l8,-18l8,18',
      4.5,
      '#8fd0b8',
      0.8,
    ),
  }) +
  paint('M0,-124a62,62 0 1 0 .1,0Z', dim.stone, { outline: 4.5, outlineColour: outline }) +
  paint('M0,-108a46,46 0 1 0 .1,0Z', ['#6a6ea4', '#454a7c', '#262950'], {
    outline: 4,
    outlineColour: outline,
    inside: line('M0,-108V-16M-46,-62H46', 4, '#262950'),
  }) +
  place(0, -62, 0, 0.5, talisman()) +
  paint('M84,0V-74H168V0H156V-60H96V0Z', dim.wood, { outline: 4, size: 0.4 }) +
  [104, 126, 148].map((x, i) => place(x, -34, [4, -3, 6][i] - 40, 0.6, spade())).join('');

/** It has been "almost ready" for years. */
export const fence = () =>
  [-110, -66, -22, 22, 66, 110]
    .map((x, i) =>
      paint(
        `M${x - 18},0V${-96 - (i % 3) * 10}L${x},${-116 - (i % 3) * 10}L${x + 18},${-96 - (i % 3) * 10}V0Z`,
        dim.wood,
        { outline: 4, size: 0.6, inside: line(`M${x - 4},-8v-60`, 3, '#2c2048', 0.7) },
      ),
    )
    .join('') +
  paint('M-136,-40H136V-26H-136ZM-136,-84H136V-70H-136Z', dim.wood, { outline: 4, size: 0.4 }) +
  place(
    -4,
    -128,
    -5,
    1,
    paint('M-50,-20H50V22H-50Z', 'paper', { outline: 4, size: 0.5, inside: line('M-30,-6H30M-30,8H14', 5, '#c98a3a') }),
  ) +
  line('M104,-120V-176', 5, outline) +
  place(104, -150, 0, 0.7, lantern());

/** Stones and logs, for a fire to burn on. */
export const hearth = () =>
  oval(0, 2, 84, 18, '#2a1c4a', 0.6) +
  [-58, -36, -8, 22, 50, 66]
    .map(x =>
      paint(`M${x - 15},10C${x - 16},-8 ${x + 14},-10 ${x + 15},8L${x + 10},14H${x - 10}Z`, dim.stone, {
        outline: 3.5,
        size: 0.35,
      }),
    )
    .join('') +
  [12, -14]
    .map(turn => place(0, -4, turn, 1, paint('M-50,-7H50V7H-50Z', dim.wood, { outline: 4, size: 0.35 })))
    .join('');
