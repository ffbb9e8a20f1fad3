/*
 * Draws the backdrops of five places as strings of SVG, joined with + so that whatever comes later
 * in a sum is painted over what came before. The motifs are drawn around 0,0, with height running
 * into negative y, and the table at the end hands them to `along` with their positions before it
 * lays haze over everything. The helpers keep no state between calls. Those that vary take a seed
 * or an index, so changing one of these redraws that motif and leaves the others alone.
 */
import { gourd } from '#drawing/motifs';
import { chance, fill, glow, line, type Material, oval, paint, place } from '#drawing/paint';
import { along, dim, ground, haze, hills, outline } from '#drawing/regions/strip';
import { bamboo, house, lantern } from '#drawing/scenery';
import { beam, hall, lattice, plaster, post, roof, rope, slate, steps } from './parts';

/** The places of Bamboo Lantern Village. */

const dry: Material = ['#a89a9c', '#6e627c', '#3a3456'];
const willow: Material = ['#6c6a9a', '#43406e', '#211e46'];

/**
 * As y grows downwards, the hills rest 36 above the ground line. Their callers pass nothing but a
 * seed (14, 41, 61, 81), so a change of height or colour here shows in four places at once.
 */
const meadows = (seed: number) =>
  hills({
    seed,
    count: 8,
    base: ground - 36,
    height: 110,
    width: 100,
    steepness: 1.1,
    colours: ['#27357f', '#4a4d9c', '#7f92e0'],
  });

/** A well that leans, and so does whoever looks in. */
const well = () =>
  place(
    0,
    0,
    -9,
    1,
    post(-128, 0, -300, 10) +
      post(128, 0, -300, 10) +
      beam(-150, 150, -262, 18) +
      paint('M-56,-276H56V-240H-56Z', dim.wood, {
        outline: 4,
        outlineColour: outline,
        size: 0.4,
        inside: line('M-36,-276V-240M-16,-276V-240M4,-276V-240M24,-276V-240M42,-276V-240', 4, '#c9a0a8'),
      }) +
      rope('M0,-242V-172', '#c9a0a8', 3.5) +
      paint('M-34,-172H34L26,-112H-26Z', dim.wood, {
        outline: 4,
        outlineColour: outline,
        size: 0.5,
        inside: line('M-32,-156H32M-28,-126H28', 4, '#7a80b0'),
      }) +
      place(0, -296, 0, 1, roof({ eaves: 200, rise: 84, ridge: 96 })),
  ) +
  paint('M-150,8L-138,-92C-80,-110 80,-110 138,-92L150,8Z', dim.stone, {
    outline: 5,
    outlineColour: outline,
    inside: line(
      'M-146,-30C-70,-46 70,-46 146,-30M-142,-62C-70,-78 70,-78 142,-62M-80,-100V-70M10,-104V-74M90,-100V-70M-30,-72V-42M60,-70V-40M-110,-34V4M-10,-42V0M100,-36V4',
      4.5,
      '#30346e',
      0.8,
    ),
  }) +
  oval(0, -94, 118, 17, '#141a48') +
  oval(0, -92, 84, 9, '#7fd0c8', 0.6);

/** The tree got its bent neck from listening. */
function bentWillow(seed: number): string {
  // Each switch takes three numbers from this sequence, in the order top, length, sway. One more
  // draw, or two swapped, reshapes the switches that follow although the seed stays the same.
  const next = chance(seed);
  const switches = Array.from({ length: 34 }, (_, i) => {
    // Runs from -60 to -60 + 33 * 10.5 = 286.5, a little past the end of the branch at 272.
    const x = -60 + i * 10.5;
    // The sine lifts the middle of the crown by about 60 and leaves both ends at -400. The random
    // part then lowers a top by up to 20. The 33 is the last index of the 34 switches, so the two
    // numbers have to change together.
    const top = -400 - 60 * Math.sin((i / 33) * Math.PI) + next() * 20;
    // Between 120 and 310 long. Even the longest switch on the lowest top ends at -380 + 310 =
    // -70, so none of them touches the ground at 0.
    const long = 120 + next() * 190;
    const sway = (next() - 0.5) * 30;
    // A quadratic curve that is furthest out halfway down and comes part of the way back. A sway
    // of 10 and a length of 200 give q10,100 6,200.
    return line(
      `M${x.toFixed(0)},${top.toFixed(0)}q${sway.toFixed(0)},${(long * 0.5).toFixed(0)} ${(sway * 0.6).toFixed(0)},${long.toFixed(0)}`,
      8,
      ['#3f8a8a', '#2d6a7c', '#59a89a'][i % 3],
      0.9,
    );
  });
  // The switches come after the trunk, so that they hang in front of it.
  return (
    paint(
      'M-64,8C-40,-40 -66,-130 -92,-210C-118,-300 -60,-380 40,-392C130,-402 210,-390 268,-420L272,-404C220,-366 140,-366 60,-352C-10,-340 -40,-290 -18,-210C4,-130 0,-50 36,8Z',
      willow,
      {
        outline: 4.5,
        outlineColour: outline,
        inside: line('M-40,0C-20,-60 -46,-140 -66,-220M6,-380C60,-390 110,-384 150,-388', 5, '#211e46', 0.7),
      },
    ) + switches.join('')
  );
}

/** Bamboo that has had enough: no leaves, broken tops. */
function dryBamboo(height: number, seed: number): string {
  // The draws depend on the path through the loop: one for the lean, one more for the broken top,
  // and up to three for a twig. Changing the twig condition therefore also changes the top that is
  // drawn from the same seed.
  const next = chance(seed);
  // Heights are rounded to whole joints of 58: 380, 390 and 430 all become 7 joints, 520 and 540
  // become 9. Below 29 there are no joints and the result is an empty string.
  const joints = Math.round(height / 58);
  const lean = (next() - 0.5) * 50;
  // The square keeps the foot upright and gathers the bend at the top. With a lean of 20 over 7
  // joints, the stem is off by 0.4 after one joint, 6.5 after four and the full 20 after seven.
  const at = (i: number) => lean * (i / joints) ** 2;
  let drawn = '';
  for (let i = 0; i < joints; i++) {
    // An ordinary joint is 55 long in a step of 58, which leaves a gap of 3 as the ring between
    // two joints. The last one is 38 to 64 long, so canes with equally many joints still differ in
    // height.
    const [y, up] = [-i * 58, i === joints - 1 ? -38 - next() * 26 : -55];
    // The upper end uses `at(i + 1)`, which is where the next joint starts, so the cane stays in
    // one piece as it bends. On the last joint the right corner moves in by 6 and up by 16, which
    // makes the splintered tip.
    drawn += paint(
      `M${at(i) - 7},${y}L${at(i + 1) - 6},${y + up}L${at(i + 1) + (i === joints - 1 ? 0 : 6)},${y + up + (i === joints - 1 ? -16 : 0)}L${at(i) + 7},${y}Z`,
      dry,
      { outline: 3, outlineColour: outline, size: 0.35 },
    );
    // The first three joints stay bare and use up no draw, because `i > 2` is tested first. Above
    // them about six joints in ten get a twig that reaches up to 45 to either side and ends
    // between 20 above and 30 below its joint.
    if (i > 2 && next() < 0.6)
      drawn += line(`M${at(i)},${y}l${(next() - 0.5) * 90},${-20 + next() * 50}`, 4, '#8a7e94');
  }
  return drawn;
}

/**
 * Every second stick is 16 taller, so the tips stand at -178 and -194 in turn. The term `(i % 2) *
 * 16` appears in the stick, the glow and the ember, and has to be the same in all three or the
 * embers leave their sticks.
 */
const burner = () =>
  paint('M-62,0L-50,-46H-34L-30,-4ZM62,0L50,-46H34L30,-4Z', dim.iron, {
    outline: 4,
    outlineColour: outline,
    size: 0.4,
  }) +
  paint('M-86,-122H86C84,-64 50,-38 0,-38C-50,-38 -84,-64 -86,-122Z', dim.iron, {
    outline: 4.5,
    outlineColour: outline,
    size: 0.6,
    inside: line('M-74,-100H74', 5, '#c9a05a', 0.7),
  }) +
  paint('M-96,-138H96V-120H-96Z', dim.iron, { outline: 4, outlineColour: outline, size: 0.4 }) +
  [-40, -14, 14, 40]
    .map(
      (x, i) =>
        line(`M${x},-138V${-178 - (i % 2) * 16}`, 5, '#a04458') +
        glow(x, -180 - (i % 2) * 16, 18, '#ff8a35') +
        oval(x, -180 - (i % 2) * 16, 3, 3, '#ffe27a'),
    )
    .join('');

/**
 * The upper hall is a second `hall` set at -276, just past the 178 + 96 = 274 of the lower hall's
 * `tall` and `rise`. That number and the lift of -44 over the steps are written by hand, so they
 * must be moved when the sizes change.
 */
const temple = () =>
  steps(330, 3, 15) +
  place(
    0,
    -44,
    0,
    1,
    hall({
      half: 252,
      tall: 178,
      rise: 96,
      over: 64,
      columns: 6,
      inside:
        [-168, 168].map(x => lattice(x, -80, 74, 96)).join('') +
        fill('M-62,0V-150H62V0Z', '#2a1c4a') +
        glow(0, -60, 90, '#ff9a3c', 0.6) +
        fill('M-34,0C-36,-40 -18,-52 0,-92C18,-52 36,-40 34,0Z', '#3a2450', 0.9),
    }) +
      place(
        0,
        -276,
        0,
        1,
        hall({
          half: 140,
          tall: 66,
          rise: 84,
          over: 66,
          columns: 4,
          inside: [-80, 0, 80].map(x => lattice(x, -30, 46, 36)).join(''),
        }),
      ),
  );

/** A wall of drawers, none of which helps. */
const pharmacy = () =>
  steps(290, 1, 14) +
  place(
    0,
    -12,
    0,
    1,
    hall({
      half: 250,
      tall: 218,
      rise: 90,
      columns: 3,
      column: ['#5a9a8c', '#2f6a6c', '#183a50'],
      inside:
        glow(0, -120, 300, '#9fe08a', 0.3) +
        Array.from({ length: 40 }, (_, i) => {
          // Ten columns 46 apart and four rows 36 apart, for drawers of 40 by 30, so the gaps are
          // 6 both ways. Drawer 23 lands in column 3 of row 2, at -88,-112. The last row ends at
          // -46, just above the counter that starts at -38.
          const [x, y] = [-226 + (i % 10) * 46, -184 + Math.floor(i / 10) * 36];
          // As 7 leaves 1 when divided by 3, the tone moves on by one with each drawer, and by one
          // with each row of ten. Neighbours beside or below each other therefore never share a
          // tone.
          return (
            `<rect x="${x}" y="${y}" width="40" height="30" rx="3" fill="${['#6a4a6a', '#7a5674', '#5e4264'][(i * 7) % 3]}" stroke="#2c2048" stroke-width="3"/>` +
            oval(x + 20, y + 15, 4, 4, '#c9a05a')
          );
        }).join('') +
        fill('M-250,-34H250V0H-250Z', '#4a3458') +
        fill('M-250,-38H250V-30H-250Z', '#a08090'),
    }),
  ) +
  rope('M286,-240H346M330,-240V-206', '#8a6a94', 6) +
  post(286, 0, -262, 9) +
  place(330, -150, 6, 1.15, gourd(['#b4d890', '#6a9a5c', '#2f5a4c']));

/** The last dose is still boiling. */
const cauldron = () =>
  glow(0, -150, 170, '#8fe070', 0.45) +
  rope('M-120,0L0,-330L120,0M0,-330V-170', '#8a6a94', 9) +
  paint('M-92,-138H92C96,-64 60,-24 0,-24C-60,-24 -96,-64 -92,-138Z', dim.stone, {
    outline: 5,
    outlineColour: outline,
    size: 0.7,
  }) +
  oval(0, -138, 92, 15, '#2a5a48') +
  oval(0, -139, 76, 10, '#9fe08a') +
  [-40, 10, 44].map((x, i) => oval(x, -146 - i * 5, 11 - i * 2, 9 - i * 2, '#d0ffb0')).join('') +
  paint('M-60,0L-20,-22L0,-8L22,-24L62,0Z', 'orange', { outline: 4, outlineColour: outline, size: 0.4 });

/**
 * Position, scale and colour are matched by index, so a fourth vessel needs an entry in all three
 * lists. `as const` keeps the colour list a tuple; without it the inline triple would widen to
 * string[].
 */
const remedies = () =>
  [-60, 0, 60]
    .map((x, i) =>
      place(
        x,
        0,
        0,
        [1, 1.25, 0.9][i],
        paint(
          'M-14,-74H14L10,-60C32,-50 32,-8 18,0H-18C-32,-8 -32,-50 -10,-60Z',
          ([dim.wood, ['#6a9a8c', '#3c6a70', '#1c3c50'], dim.red] as const)[i],
          { outline: 4, outlineColour: outline, size: 0.5, inside: fill('M-16,-40H16V-16H-16Z', '#d8cfa8', 0.9) },
        ),
      ),
    )
    .join('');

/** A gable that climbs like a horse's head, so that fire doesn't. */
const gable = (i: number) =>
  paint('M-200,8V-330H-130V-392H-62V-446H62V-392H130V-330H200V8Z', plaster, {
    outline: 4.5,
    outlineColour: outline,
    inside:
      line('M-150,-60V-250M120,-120V-300M-60,-20V-120M40,-260V-340', 5, '#4a4684', 0.5) +
      (i % 2
        ? lattice(-70, -210, 54, 66)
        : fill('M-54,10V-130C-54,-170 54,-170 54,-130V10Z', '#1c1840') + line('M0,-160V8', 4, '#4a4684')),
  }) +
  [
    [-165, -330, 50],
    [165, -330, 50],
    [-96, -392, 48],
    [96, -392, 48],
    [0, -446, 78],
  ]
    .map(([x, y, half]) =>
      place(
        x,
        y,
        0,
        1,
        paint(`M${-half},0L${-half + 6},-16H${half - 6}L${half},0L${half + 8},8H${-half - 8}Z`, slate, {
          outline: 4,
          outlineColour: outline,
          size: 0.4,
        }),
      ),
    )
    .join('');

/** From up there he decides when it is tomorrow. */
const watchtower = () =>
  paint('M-96,8L-80,-330H80L96,8Z', plaster, {
    outline: 4.5,
    outlineColour: outline,
    inside:
      line('M-88,-110H88M-84,-220H84', 5, '#4a4684', 0.6) + fill('M-30,10V-86C-30,-118 30,-118 30,-86V10Z', '#1c1840'),
  }) +
  beam(-116, 116, -348, 20) +
  place(
    0,
    -346,
    0,
    1,
    hall({
      half: 92,
      tall: 124,
      rise: 70,
      over: 50,
      columns: 2,
      wall: ['#4a4684', '#2c2860', '#1a1640'],
      inside:
        glow(0, -60, 120, '#ffb04a', 0.55) +
        paint('M0,-104a44,44 0 1 0 .1,0Z', 'gold', {
          outline: 4.5,
          outlineColour: outline,
          size: 0.5,
          inside: '<circle cy="-60" r="17" fill="#fff0a8" stroke="#a65a22" stroke-width="4"/>',
        }),
    }),
  );

/**
 * The lantern hangs from the cord at x 50, with its origin 36 below the cord's end at -262. Move
 * cord and lantern together.
 */
const pole = () =>
  post(0, 8, -300, 6) + rope('M0,-292H58M50,-292V-262', '#8a6a94', 4) + place(50, -226, 0, 1, lantern());

/**
 * The index picks the colour by its remainder by 4 and the mouth by whether it is odd: odd masks
 * smile, even ones frown. Number 0 is the cream one and alone gets red lines, the others yellow.
 * The pattern repeats after four, so 5 looks like 1.
 */
const mask = (i: number) =>
  paint(
    'M0,-66C44,-66 54,-30 48,6C42,42 20,62 0,66C-20,62 -42,42 -48,6C-54,-30 -44,-66 0,-66Z',
    (['cream', dim.red, slate, 'gold'] as const)[i % 4],
    {
      outline: 4.5,
      outlineColour: outline,
      size: 0.6,
      inside:
        fill(
          'M-40,-20C-30,-40 -12,-30 -8,-14C-18,-6 -34,-6 -40,-20ZM40,-20C30,-40 12,-30 8,-14C18,-6 34,-6 40,-20Z',
          outline,
        ) +
        fill(
          i % 2 ? 'M-20,30C-8,44 8,44 20,30C8,34 -8,34 -20,30Z' : 'M-20,40C-8,26 8,26 20,40C8,36 -8,36 -20,40Z',
          outline,
        ) +
        line('M0,-66V-30M-6,-4L0,12L6,-4', 6, i % 4 === 0 ? '#d93a33' : '#f7d56a'),
    },
  );

/** The curtain is up, and nobody comes. */
const stage = () =>
  paint('M-330,6V-92H330V6Z', dim.wood, {
    outline: 5,
    outlineColour: outline,
    size: 0.7,
    inside: line('M-330,-70H330M-240,-70V6M-120,-70V6M0,-70V6M120,-70V6M240,-70V6', 4, '#2c2048'),
  }) +
  place(
    0,
    -90,
    0,
    1,
    hall({
      half: 286,
      tall: 262,
      rise: 108,
      over: 70,
      columns: 2,
      wall: ['#8a5a8a', '#4e2c5c', '#34184a'],
      inside:
        glow(0, -110, 260, '#ffb46a', 0.55) +
        oval(0, -150, 78, 78, '#ffe9b0', 0.7) +
        fill('M-120,0C-60,-30 60,-30 120,0Z', '#6a3a5c') +
        [-1, 1]
          .map(side =>
            place(
              0,
              0,
              0,
              [side, 1],
              paint('M290,-262H90C120,-210 190,-180 206,-130C214,-80 224,-30 220,0H290Z', dim.red, {
                outline: 4,
                outlineColour: outline,
                size: 0.8,
                inside: line('M150,-250C190,-190 232,-150 236,0M210,-255C240,-190 262,-120 262,0', 5, '#551838'),
              }),
            ),
          )
          .join('') +
        fill(
          'M-290,-262H290V-226C250,-206 210,-206 190,-226C150,-202 110,-202 90,-226C50,-202 -50,-202 -90,-226C-110,-202 -150,-202 -190,-226C-210,-206 -250,-206 -290,-226Z',
          '#9a3050',
        ),
    }),
  ) +
  [-300, 300].map(x => place(x, -296, 0, 0.9, lantern())).join('');

/** Masks on poles: the audience that stayed. */
const audience = () =>
  [-110, -36, 40, 116]
    .map((x, i) =>
      place(
        x,
        0,
        [-5, 3, -2, 6][i],
        1,
        post(0, 8, [-190, -250, -210, -270][i], 5) + place(0, [-200, -262, -222, -282][i], 0, 0.86, mask(i)),
      ),
    )
    .join('');

const bench = () => beam(-90, 90, -50, 14) + post(-70, 4, -38, 6) + post(70, 4, -38, 6);

/**
 * Each entry is a function, so nothing is drawn until a place is asked for. The order of the terms
 * is the order of depth. Where a callback looks something up by `i`, its list needs one entry for
 * each position given to `along`.
 */
export const villagePlaces = {
  // `bentWillow` is wrapped so that its seed stays 4; passed by name, it would get the index
  // instead.
  221: () =>
    meadows(14) +
    along([[800, 0.86]], 190, () => house(1), ground - 6) +
    along([[360, 1]], 240, well, ground - 2) +
    along([[1100, 1.05]], 290, () => bentWillow(4), ground - 2) +
    along([[640, 0.9]], 120, i => bamboo(440, 13, i + 4)) +
    haze(880, 130, '#a8c8e0', 0.42),
  // The dry canes form two groups of three, from 830 to 925 and from 1290 to 1385, which leaves
  // the middle free for the burner at 1110.
  222: () =>
    meadows(41) +
    along(
      [
        [70, 1],
        [120, 1],
        [1460, 1],
      ],
      120,
      i => bamboo([520, 430, 560][i], 14, i + 3),
    ) +
    along([[480, 0.98]], 350, temple, ground - 2) +
    along(
      [
        [830, 1],
        [880, 1],
        [925, 1],
        [1290, 1],
        [1340, 1],
        [1385, 1],
      ],
      80,
      i => dryBamboo([430, 520, 380, 470, 390, 540][i], i + 5),
    ) +
    along([[1110, 1.1]], 110, burner, ground - 2) +
    haze(880, 130, '#b6a8ee', 0.45),
  // The cauldron stands exactly halfway between the two groups of remedies: (850 + 1310) / 2 =
  // 1080.
  421: () =>
    meadows(61) +
    along([[380, 1]], 400, pharmacy, ground - 2) +
    along([[1080, 1]], 170, cauldron, ground - 2) +
    along(
      [
        [850, 1],
        [1310, 1.1],
      ],
      100,
      remedies,
      ground - 2,
    ) +
    haze(880, 120, '#a8d0b0', 0.4),
  // No meadows here: the gables are the back layer. `gable` is passed by name because it wants the
  // index, which gives the first and third a doorway and the second a window.
  422: () =>
    along(
      [
        [220, 1],
        [1000, 0.94],
        [1370, 0.86],
      ],
      210,
      gable,
      ground - 2,
    ) +
    along([[640, 1]], 130, watchtower, ground - 2) +
    along(
      [
        [470, 0.95],
        [1190, 1],
      ],
      90,
      pole,
      ground - 2,
    ) +
    haze(880, 120, '#8a90d8', 0.36),
  // `audience` numbers its own masks from 0 to 3, so the four colours appear once each.
  423: () =>
    meadows(81) +
    along([[410, 1]], 360, stage, ground - 2) +
    along([[1080, 1.05]], 160, audience, ground - 2) +
    along(
      [
        [880, 1],
        [1300, 1],
      ],
      100,
      bench,
      ground - 2,
    ) +
    haze(880, 120, '#d098c0', 0.4),
};
