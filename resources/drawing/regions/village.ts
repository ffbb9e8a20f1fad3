/*
 * Draws the village region: bamboo, houses and hills by night, with a road where the other regions
 * use `floor`. Much of it comes ready from `#drawing/scenery`; here it is mainly given places,
 * sizes and seeds. `village` joins the pieces from back to front, and what sticks out over an end
 * of the strip is drawn a second time through `along` or `wrapped`.
 */
import { fill, glow, line, paint, place } from '#drawing/paint';
import { bamboo, house, road, wrapped } from '#drawing/scenery';
import { along, dim, ground, haze, height, hills, nightSky, outline, type Region, width } from './strip';

/** Bamboo Lantern Village: a feast gone slightly wrong. */

const bambooStems: [x: number, tall: number, thick: number, seed: number][] = [
  [60, 470, 13, 3],
  [108, 560, 15, 4],
  [20, 400, 12, 8],
  [700, 520, 14, 5],
  [752, 600, 15, 6],
  [800, 430, 12, 7],
  [1180, 560, 15, 12],
  [1226, 440, 13, 13],
];

/**
 * The glow goes first, behind the stone. The rest is stacked from the foot up, and the roof comes
 * last, over the upper edge of the lit box.
 */
const stoneLantern = () =>
  glow(0, -104, 120, '#ffb04a', 0.65) +
  paint('M-14,-70H14L20,0H-20Z', dim.stone, { outline: 4 }) +
  paint('M-32,-80H32V-66H-32Z', dim.stone, { outline: 4, size: 0.5 }) +
  paint('M-24,-128H24V-80H-24Z', ['#ffe48a', '#ffb13e', '#e2662a'], {
    outline: 4,
    moon: false,
    inside: line('M0,-130V-78M-24,-104H24', 4, '#5b3f6f'),
  }) +
  paint('M-46,-124C-24,-130 -14,-150 0,-164C14,-150 24,-130 46,-124L40,-116H-40Z', dim.stone, {
    outline: 4,
    size: 0.6,
  });

const boulder = () =>
  paint('M-60,10C-64,-26 -30,-46 -4,-40C20,-60 58,-30 60,10Z', dim.stone, {
    outline: 4.5,
    shade: [10, -10],
    inside: line('M-10,-30L-18,-10L-8,2', 3.5, '#30346e'),
  });

export const village: Region = {
  sky: () => nightSky(['#0b0e36', '#1d2668', '#3d4aa0', '#7b6cc0', '#c98fc0'], 5),
  far: () =>
    hills({ seed: 11, count: 6, base: 760, height: 330, width: 92, colours: ['#4a55ae', '#a68ccf', '#c9d2ff'] }) +
    haze(720, 220, '#d9b4e0', 0.5) +
    hills({ seed: 23, count: 7, base: 840, height: 290, width: 80, colours: ['#333f94', '#7d78c4', '#9fb0ff'] }) +
    haze(830, 200, '#c7b4ee', 0.55),
  // The stems call `wrapped` themselves because each brings its own height, thickness and seed,
  // where `along` would pass just an index. Those at 20, 60 and 108 lie within 120 of the left end
  // and so appear at the right end too. The strings between the houses stay between 440 and 1300
  // and need no second copy.
  middle: () =>
    hills({
      seed: 41,
      count: 8,
      base: ground - 36,
      height: 110,
      width: 100,
      steepness: 1.1,
      colours: ['#27357f', '#4a4d9c', '#7f92e0'],
    }) +
    bambooStems
      .map(([x, tall, thick, seed]) => wrapped(x, 120, width, at => place(at, ground, 0, 1, bamboo(tall, thick, seed))))
      .join('') +
    along(
      [
        [330, 1.05],
        [560, 0.8],
        [980, 0.92],
        [1380, 0.95],
      ],
      190,
      i => house(i % 2 ? 1 : 2),
      ground - 6,
    ) +
    // the lanterns on them swing
    line('M440,640Q600,710 760,640M1080,650Q1190,720 1300,650', 3, outline) +
    haze(880, 130, '#b6a8ee', 0.45),
  // The reach of 135 allows for the light around a lantern, not just its stone. The one at 1420
  // therefore counts as crossing the end and is repeated.
  near: () =>
    road(ground, width, height) +
    along(
      [
        [210, 1],
        [1260, 1.1],
      ],
      80,
      boulder,
      ground + 130,
    ) +
    along(
      [
        [660, 0.95],
        [1420, 0.95],
      ],
      135,
      stoneLantern,
      ground + 18,
    ),
  // Bamboo and houses have their feet far below the lower edge, so just their upper parts show.
  // `house` is wrapped in a function because `along` passes an index, which would otherwise be
  // taken as its argument.
  front: () =>
    along(
      [
        [500, 0.9],
        [1010, 1],
      ],
      120,
      i => bamboo(460, 17, i + 20),
      height + 220,
    ) +
    along(
      [
        [230, 1.9],
        [760, 1.6],
        [1290, 1.75],
      ],
      190,
      () => house(1),
      height + 165,
    ),
  // Open leaves are hinged at 68 to each side and widen outwards to 96, from -186 to 8, as if
  // swung towards the eye. Closed ones leave a gap of 4 and carry sixteen studs: side -1, column
  // 1, row 3 falls at -46,-30. The ring handles end 0.1 beside their start, since an SVG arc that
  // ends where it starts draws nothing.
  door: open =>
    paint('M-92,0V-196H92V0Z', dim.wood, { outline: 5, outlineColour: outline }) +
    (open
      ? fill('M-68,0V-172H68V0Z', '#120c30') +
        glow(0, -70, 78, '#ff8a35', 0.55) +
        paint('M-68,0V-172L-96,-186V8Z', dim.red, { outline: 4, size: 0.5 }) +
        paint('M68,0V-172L96,-186V8Z', dim.red, { outline: 4, size: 0.5 })
      : paint('M-68,0V-172H-2V0Z', dim.red, { outline: 4, size: 0.6 }) +
        paint('M2,0V-172H68V0Z', dim.red, { outline: 4, size: 0.6 }) +
        [-1, 1]
          .map(side =>
            [0, 1, 2, 3]
              .map(row =>
                [0, 1]
                  .map(
                    column =>
                      `<circle cx="${side * (20 + column * 26)}" cy="${-150 + row * 40}" r="5" fill="#f0b940" stroke="${outline}" stroke-width="2"/>`,
                  )
                  .join(''),
              )
              .join(''),
          )
          .join('') +
        paint('M-16,-92a9,9 0 1 0 .1,0ZM16,-92a9,9 0 1 0 .1,0Z', 'gold', { outline: 3, size: 0.2 })) +
    paint(
      'M-122,-190C-84,-200 -76,-226 -66,-250H66C76,-226 84,-200 122,-190L112,-178H-112Z',
      ['#5b6fc0', '#38478f', '#232a63'],
      {
        outline: 4.5,
        outlineColour: outline,
        inside: line('M-40,-250L-62,-180M-14,-250L-20,-180M14,-250L20,-180M40,-250L62,-180', 3, '#232a63'),
      },
    ) +
    paint('M-72,-262H72V-248H-72Z', ['#7f92e0', '#4b5cae', '#2c3474'], { outline: 4, size: 0.4 }),
};
