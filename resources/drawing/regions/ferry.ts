/*
 * Builds the scenery of a drowned town as SVG text, in layers from the sky to the nearest plants,
 * together with a door that can be open or closed. The small functions draw shapes around an
 * origin of their own, and the layers hand them to along with a list of spots. In a sum of strings
 * the later term is painted over the earlier one, so the order of terms decides what the water
 * covers. Variation comes from index arithmetic and from the next function that scatter supplies;
 * nothing is kept between calls.
 */
import { lotus } from '#drawing/motifs';
import { fill, glow, inDrawing, line, linear, type Material, oval, paint, place } from '#drawing/paint';
import { lantern } from '#drawing/scenery';
import {
  along,
  dim,
  floor,
  ground,
  haze,
  height,
  hills,
  nightSky,
  outline,
  type Region,
  scatter,
  width,
} from './strip';

/** Sunken Moon Ferry: the water came up to the roofs and stayed. The moon is in it too. */

export const tiles: Material = ['#5f9aa8', '#2f6478', '#183c54'];

/** A house of which only the roof still looks out. */
const drownedRoof = (i: number) =>
  paint('M-150,6C-112,0 -86,-40 -76,-82H76C86,-40 112,0 150,6Z', tiles, {
    outline: 4,
    outlineColour: outline,
    inside: line('M-46,-82L-96,6M-16,-82L-34,6M16,-82L34,6M46,-82L96,6', 3.4, '#183c54', 0.8),
  }) +
  paint('M-84,-94H84V-80H-84Z', ['#8fc4cc', '#4a8a98', '#24566a'], {
    outline: 3.5,
    outlineColour: outline,
    size: 0.4,
  }) +
  (i % 2 ? line('M40,-94V-150', 6, outline) + place(40, -120, 0, 0.8, lantern()) : '') +
  line('M-170,10H170M-130,18H120M-90,26H100', 4, '#8fe0e8', 0.4);

/** It used to go to the other side. */
const halfBridge = () =>
  paint('M-230,4C-200,-110 -90,-160 20,-160L34,-146L22,-132L40,-118L28,-104C-40,-104 -90,-70 -104,4Z', dim.stone, {
    outline: 4.5,
    outlineColour: outline,
    inside: line('M-206,-40L-150,-20M-176,-88L-126,-56M-124,-128L-92,-84M-62,-150L-48,-104', 4, '#30346e'),
  }) +
  [-190, -140, -84, -26]
    .map((x, i) =>
      paint(`M${x - 6},${[-74, -122, -154, -170][i]}h12v-34h-12Z`, dim.stone, {
        outline: 3.5,
        outlineColour: outline,
        size: 0.3,
      }),
    )
    .join('') +
  line('M-190,-100C-150,-160 -90,-186 -26,-196', 8, outline) +
  line('M-190,-100C-150,-160 -90,-186 -26,-196', 3.5, '#8f93d0');

/** The mast of the wedding boat; the sail is still dressed for the day. */
const mast = () =>
  place(
    0,
    0,
    7,
    1,
    paint('M-7,20V-380H7V20Z', dim.wood, { outline: 4, outlineColour: outline, size: 0.4 }) +
      paint(
        'M10,-360C70,-350 118,-330 132,-300C120,-280 126,-262 140,-244C122,-226 128,-206 136,-186C96,-176 50,-172 10,-174Z',
        dim.red,
        {
          outline: 4,
          outlineColour: outline,
          inside:
            line(
              'M10,-312C50,-306 90,-296 126,-280M10,-264C50,-260 94,-252 134,-240M10,-218C50,-214 90,-210 128,-204',
              4,
              '#551838',
            ) + fill('M52,-300h26v10h-8v62h-10v-62h-8zM46,-250h38v9h-38z', '#f0b940', 0.55),
        },
      ) +
      line('M-4,-376L-110,16', 3, outline),
  );

/**
 * The same i gives the same clump again, since height and lean depend on i and k alone. Stalks
 * with odd k, at x = -12 and x = 14, carry a wooden head, placed at the stalk's end point and
 * turned by part of the same bend so that it follows the lean.
 */
export const reeds = (i: number) =>
  [-26, -12, 0, 14, 30]
    .map((x, k) => {
      // For whole i from 0 up the height stays within 90 to 149: i = 1 and k = 2 give 37 + 106 =
      // 143, the remainder by 60 is 23, and the stalk is 113 tall.
      const tall = 90 + ((i * 37 + k * 53) % 60);
      // The lean is -8, 2 or 12, and because k moves the remainder on by one, neighbouring stalks
      // differ.
      const bend = ((i + k) % 3) * 10 - 8;
      return (
        line(`M${x},6Q${x + bend * 0.3},${-tall * 0.6} ${x + bend},${-tall}`, 5, '#2c7a80') +
        (k % 2
          ? place(
              x + bend,
              -tall,
              bend * 0.6,
              1,
              paint('M-5,6V-26C-5,-34 5,-34 5,-26V6Z', dim.wood, { outline: 3, outlineColour: outline, size: 0.25 }),
            )
          : '')
      );
    })
    .join('');

/**
 * The list runs from the outer blades to the inner ones, so the middle of the clump is painted
 * over its sides. Sorting it by x would make the blades overlap in one direction.
 */
const rushes = (i: number) =>
  [-54, 48, -30, 30, -8, 12]
    .map((x, k) => {
      const tall = 120 + ((i * 37 + k * 53) % 90);
      // Tips fan out wider than their roots: x = -54 with i = 0 and k = 0 gives -118.8 - 12 =
      // -130.8. The last part shifts a tip by -12, 0 or 12.
      const tip = x * 2.2 + ((i + k) % 3) * 12 - 12;
      return paint(
        `M${x - 9},70Q${x - 5},${-tall * 0.6} ${tip},${-tall}Q${x + 12},${-tall * 0.5} ${x + 9},10Z`,
        tiles,
        {
          outline: 4,
          size: 0.4,
        },
      );
    })
    .join('');

/** A leaf of the lotus, large enough to sit on. */
const leaf = () =>
  paint('M-180,0C-150,-40 150,-40 180,0C150,34 20,40 0,8C-20,40 -150,34 -180,0Z', tiles, {
    inside: line('M0,-24V8M0,4L-120,-14M0,4L120,-14M0,4L-90,18M0,4L90,18', 4, '#183c54'),
  });

/**
 * Both top and bottom are y positions, so bottom must be the larger number; 764 and 940 give a
 * sheet 176 high. The gradient runs between the same two values, which keeps the first colour at
 * the surface and the second at the lower edge.
 */
export const water = (top: number, colours: readonly [string, string], bottom: number) => {
  const depth = linear(
    [
      [0, colours[0]],
      [1, colours[1]],
    ],
    [0, top, 0, bottom],
    inDrawing,
  );
  // The gradient definition travels with the rect that refers to it. The middle layer searches
  // this text for the start of the rect tag to add an opacity, and replaces the first match only,
  // so the tag's spelling and place matter.
  return `${depth.definition}<rect y="${top}" width="${width}" height="${bottom - top}" fill="${depth.url}"/>`;
};

/**
 * The glow lies behind the half-size blossom and the flame comes last, otherwise the petals would
 * cover it.
 */
const lotusLamp = () =>
  glow(0, -12, 64, '#ffb04a', 0.6) + place(0, -14, 0, 0.5, lotus()) + oval(0, -12, 6, 9, '#ffe9a0');

export const ferry: Region = {
  sky: () => nightSky(['#081030', '#143060', '#2a5c8c', '#6a9cb4', '#c8a8bc'], 21, '#8fc0d8'),
  // The reflected moon is six flat ovals, 16 apart, shifted left and right in turn to look broken
  // by ripples. They are widest at i = 2 with 84 and shrink by 14 a step: i = 0 gives 56 at x =
  // 554, and i = 5 gives 42 at x = 568 with the opacity down to 0.35.
  far: () =>
    hills({
      seed: 8,
      count: 6,
      base: 770,
      height: 190,
      width: 140,
      steepness: 1.1,
      colours: ['#34608e', '#8ab0c4', '#c0e4f0'],
    }) +
    haze(730, 200, '#b8dce8', 0.5) +
    water(764, ['#5a94ac', '#2a5878'], 940) +
    // the second moon
    glow(560, 840, 150, '#ffe9b0', 0.45) +
    [0, 1, 2, 3, 4, 5]
      .map(i => oval(560 + (i % 2 ? 8 : -6), 800 + i * 16, 84 - Math.abs(i - 2) * 14, 5, '#ffeeb4', 0.6 - i * 0.05))
      .join('') +
    scatter(5, 40, 60, (x, next) => line(`M${x - 30},${776 + next() * 110}h${24 + next() * 50}`, 3, '#bfe8f0', 0.32)),
  // Roofs, mast and bridge are drawn before the water, whose surface is at ground - 44, so their
  // lower parts sink into it; at .92 opacity they still show faintly. Drawn afterwards, they would
  // stand on top of the water. Ripples and reeds follow because they belong above the surface.
  middle: () =>
    along(
      [
        [300, 0.95],
        [660, 0.72],
        [1340, 0.9],
      ],
      190,
      drownedRoof,
      ground - 44,
    ) +
    along([[520, 1]], 170, mast, ground - 40) +
    along([[1030, 0.95]], 250, halfBridge, ground - 30) +
    water(ground - 44, ['#3a7890', '#1c4862'], ground + 20).replace('<rect', '<rect opacity=".92"') +
    scatter(15, 46, 60, (x, next) =>
      line(`M${x - 30},${ground - 38 + next() * 34}h${26 + next() * 60}`, 3.5, '#a8e4ee', 0.4),
    ) +
    along(
      [
        [90, 1],
        [480, 0.85],
        [830, 1],
        [1190, 0.9],
      ],
      60,
      reeds,
      ground - 14,
    ) +
    haze(872, 110, '#a8d4e4', 0.4),
  // The jetty's boards are the marks of the floor, and five posts begin at ground + 84, just under
  // the boards' lower end at ground + 82. The lower part of a post is tinted with the bank's
  // darker colour from ground + 146 down, as if it stood in water.
  near: () =>
    floor({
      surface: ['#6f7c9c', '#4b5680', '#232c54'],
      marks: Array.from({ length: 20 }, (_, i) => {
        const x = i * 75;
        // Seven leaves 1 when divided by 3, so the colours simply go round in order, and two
        // boards side by side never share one.
        const colour = ['#7c86ac', '#6c769e', '#868fb4'][(i * 7) % 3];
        // A board is 69 wide at its far edge and 73 at its near edge, which suggests depth. The
        // gap to the next one narrows from 6 to 2: the first board ends at 72 and 74, the second
        // begins at 78 and 76.
        return (
          fill(`M${x + 3},${ground + 3}H${x + 72}L${x + 74},${ground + 82}H${x + 1}Z`, colour, 0.75) +
          line(`M${x + 12},${ground + 7}H${x + 62}`, 2.5, '#d0dcf4', 0.45) +
          line(`M${x + 18 + (i % 3) * 12},${ground + 24}v${26 + (i % 4) * 8}`, 2.5, '#3a4470', 0.5) +
          `<circle cx="${x + 12}" cy="${ground + 74}" r="2.6" fill="#2a3258"/><circle cx="${x + 62}" cy="${ground + 74}" r="2.6" fill="#2a3258"/>`
        );
      }).join(''),
      kerb: ['#aab4d8', '#2c3660'],
      bank: ['#1f5a72', '#123a58'],
      edge: scatter(25, 40, 70, (x, next) =>
        line(`M${x - 34},${ground + 130 + next() * 90}h${30 + next() * 60}`, 4, '#7fd0e0', 0.28),
      ),
    }) +
    [90, 390, 690, 990, 1290]
      .map(x =>
        paint(`M${x - 13},${ground + 84}H${x + 13}V${ground + 176}H${x - 13}Z`, dim.wood, {
          outline: 4,
          size: 0.4,
          inside: fill(`M${x - 16},${ground + 146}h32v40h-32z`, '#123a58', 0.6),
        }),
      )
      .join('') +
    along(
      [
        [240, 1],
        [840, 0.85],
        [1150, 1.05],
      ],
      70,
      lotusLamp,
      ground + 176,
    ) +
    along(
      [[560, 0.9]],
      110,
      () =>
        place(
          0,
          0,
          76,
          1,
          paint('M-5,60V-60H5V60ZM-14,-58C-16,-110 16,-110 14,-58Z', dim.wood, { outline: 4, size: 0.4 }),
        ),
      ground + 40,
    ),
  // These plants are measured from height and not from ground, so they stay by the lower edge of
  // the picture if the ground line moves. The leaves come second and cover the rushes where they
  // meet.
  front: () =>
    along(
      [
        [110, 1],
        [470, 0.8],
        [830, 1.1],
        [1230, 0.9],
      ],
      130,
      rushes,
      height - 50,
    ) +
    along(
      [
        [290, 1],
        [640, 0.8],
        [1030, 1.1],
        [1400, 0.9],
      ],
      200,
      leaf,
      height - 80,
    ),
  // The origin is the middle of the threshold. The dark opening is painted in both states and then
  // either lit, with two leaves swung in from x = -68 and x = 68, or covered by the closed door
  // and its gold ring. The little roof comes last so that it overlaps the top of the frame.
  door: open =>
    paint('M-98,0V-190H98V0Z', dim.wood, {
      outline: 5,
      outlineColour: outline,
      inside: line('M-98,-46H-70M-98,-94H-70M-98,-142H-70M70,-46H98M70,-94H98M70,-142H98', 4, '#2c2048'),
    }) +
    fill('M-68,0V-166H68V0Z', '#0a1432') +
    (open
      ? glow(0, -60, 80, '#4fe0e8', 0.6) +
        line('M-50,-20H50M-40,-36H36', 4, '#8fe0e8', 0.6) +
        [-1, 1]
          .map(side =>
            paint(`M${side * 68},0V-166L${side * 44},-156V-12Z`, ['#5f9aa8', '#2f6478', '#183c54'], {
              outline: 4,
              size: 0.5,
            }),
          )
          .join('')
      : paint('M-66,0V-164H66V0Z', ['#5f9aa8', '#2f6478', '#183c54'], {
          outline: 4,
          size: 0.7,
          inside:
            line('M-33,0V-164M0,0V-164M33,0V-164', 4, '#183c54') +
            fill('M-70,-30C-40,-44 40,-22 70,-36V6H-70Z', '#183c54', 0.5),
        }) +
        paint('M0,-104a20,20 0 1 0 .1,0Z', 'gold', {
          outline: 4,
          size: 0.4,
          inside: `<circle cy="-84" r="9" fill="#183c54"/>`,
        })) +
    place(
      0,
      -186,
      0,
      1,
      paint('M-124,4C-90,-4 -74,-30 -66,-58H66C74,-30 90,-4 124,4Z', tiles, {
        outline: 4.5,
        outlineColour: outline,
        inside: line('M-36,-58L-62,4M0,-58V4M36,-58L62,4', 3.4, '#183c54'),
      }),
    ),
};
