/*
 * Builds five night scenes of graves, coffins and paper figures as SVG strings, looked up by a
 * numeric key. Builders draw around a local origin with the ground near y = 0; larger ones nest
 * smaller ones, as the pile does with coffins and the morgue with lanterns, before a scene passes
 * them to along. Nothing is stored between calls. The + order is the painting order, so graves
 * come first and haze last, and within a prop whatever should shine or stand in front is added
 * late.
 */
import { paperDoll, talisman } from '#drawing/motifs';
import { fill, glow, line, type Material, oval, paint, place } from '#drawing/paint';
import { locust } from '#drawing/regions/mound';
import { along, dim, ground, haze, hills, outline } from '#drawing/regions/strip';
import { hall, lattice, plaster, post, rope, slate, steps } from './parts';

/** The places of Locust Mound. */

const boards: Material = ['#a07a8c', '#6a4664', '#38264c'];
/**
 * Chosen where i % 3 is 1, in coffin and in lying. In lying the box and the lid test this
 * separately, and the two tests have to agree or the lid gets another colour than its box.
 */
const coffinRed: Material = ['#b0506a', '#742a46', '#3e1834'];
/**
 * Shared by the roots and the trunk of the hollow tree, which are separate shapes and have to
 * blend.
 */
const bark: Material = ['#6c6a9a', '#3c3a68', '#1c1b40'];
/** Paper in the dark. */
const dimPaper: Material = ['#dcc8a8', '#a88a80', '#5e4668'];
/**
 * Lies on top of the stele and on the turtle's shoulders, painted after the stone so that it
 * covers the edges.
 */
const snow: Material = ['#f4f8ff', '#c4d2f0', '#8f9cd0'];

/**
 * Only the seed differs between scenes; colours and measures are fixed, which keeps the same
 * graveyard feeling behind all of them.
 */
const graves = (seed: number) =>
  hills({
    seed,
    count: 7,
    base: ground - 10,
    height: 70,
    width: 120,
    steepness: 1,
    colours: ['#2a3464', '#4e5888', '#8c9cd0'],
  });

/** White light: somebody in this house is not at home any more. */
const whiteLantern = () =>
  line('M0,-46V-26', 4, outline) +
  glow(0, 0, 90, '#bfe6ff', 0.7) +
  paint('M-22,-26H22C36,-10 36,14 22,30H-22C-36,14 -36,-10 -22,-26Z', ['#ffffff', '#dcecf8', '#9ab4d8'], {
    outline: 4,
    outlineColour: outline,
    size: 0.5,
    inside: line('M-10,-26C-18,-8 -18,12 -10,30M10,-26C18,-8 18,12 10,30', 3, '#8fa6d0', 0.7),
  }) +
  line('M0,30v22', 4, '#9aa6cc');

/** Standing up, as if it waited for its turn. */
const coffin = (i: number) =>
  paint('M-40,6L-66,-172L-38,-232H38L66,-172L40,6Z', i % 3 === 1 ? coffinRed : boards, {
    outline: 5,
    outlineColour: outline,
    size: 0.8,
    inside:
      line('M-28,-8L-49,-168L-29,-214H29L49,-168L28,-8Z', 4, '#2c2048', 0.7) +
      line('M0,-214V-8', 3, '#2c2048', 0.5) +
      line('M-52,-110H52M-44,-50H44', 7, '#c9a05a', 0.5),
  }) + (i % 2 ? place(0, -140, 4, 0.72, talisman()) : '');

/** Lying down, with its heavy lid and a knob for the bearers. */
const lying = (i: number) =>
  paint('M-146,0L-162,-66H150L136,0Z', i % 3 === 1 ? coffinRed : boards, {
    outline: 5,
    outlineColour: outline,
    size: 0.7,
    inside:
      line('M-150,-22H140', 4, '#2c2048', 0.6) +
      oval(-116, -32, 17, 17, '#c9a05a', 0.75) +
      oval(-116, -32, 7, 7, '#38264c'),
  }) +
  paint(
    'M-184,-62C-190,-98 -166,-114 -136,-108C-50,-98 60,-94 134,-102C166,-104 180,-86 172,-62Z',
    i % 3 === 1 ? coffinRed : boards,
    {
      outline: 5,
      outlineColour: outline,
      size: 0.6,
    },
  );

/**
 * Two below, two above, one on top, listed from the ground up so that upper coffins are painted
 * over lower lids. A lid peaks at -108, which becomes about -104 at scale 0.96, so steps of 108
 * rest each layer on the one beneath. The index picks the colour: entries 1 and 4, the lower right
 * and the top one, are red.
 */
const pile = () =>
  [
    [-172, 0],
    [176, 0],
    [-10, -108],
    [-168, -108],
    [20, -216],
  ]
    .map(([x, y], i) => place(x, y, 0, 0.96, lying(i)))
    .join('');

/** A ring of paper flowers on three legs, for the last good-bye. */
const wreath = (i: number) =>
  rope('M-50,6L-8,-200M50,6L8,-200', '#8a84b8', 5) +
  paint('M0,-300a96,96 0 1 0 .1,0Z', dim.cloth, { outline: 4.5, outlineColour: outline, size: 0.8 }) +
  Array.from({ length: 12 }, (_, k) => {
    // Twelve flowers, one every 30 degrees. The colour index (k + i) % 3 turns the pattern with i,
    // and since 12 divides by 3 the ring closes without two equal neighbours.
    const turn = (k * Math.PI) / 6;
    // The centre (0,-204) is also that of the ring, radius 96, and of the middle disc, radius 36.
    // Flowers of radius 17 at a distance of 72 reach from 55 to 89 and so stay between the two.
    // For k = 3 the flower hangs at (0,-132).
    const [x, y] = [Math.cos(turn) * 72, -204 + Math.sin(turn) * 72];
    return (
      oval(Math.round(x), Math.round(y), 17, 17, ['#f4f8ff', '#a8b8e8', '#e8c8d8'][(k + i) % 3]) +
      oval(Math.round(x), Math.round(y), 6, 6, '#6a74b0')
    );
  }).join('') +
  paint('M0,-240a36,36 0 1 0 .1,0Z', slate, { outline: 4, outlineColour: outline, size: 0.5 }) +
  paint('M-40,-176L-30,-60L-42,-52L-50,-66L-60,-170ZM40,-176L30,-60L42,-52L50,-66L60,-170Z', dim.cloth, {
    outline: 3.5,
    outlineColour: outline,
    size: 0.4,
  });

/**
 * Hall and lanterns are lifted together by 12 to stand on the steps, while the coffin stays
 * outside that group and leans in front at ground level. The inner lanterns hang over the middle
 * of the two doors, at -76 and 76. Passing 1 to coffin has two effects: it is red, and as an odd
 * number it carries a talisman.
 */
const morgue = () =>
  steps(340, 1, 14) +
  place(
    0,
    -12,
    0,
    1,
    hall({
      half: 300,
      tall: 196,
      rise: 86,
      columns: 5,
      wall: plaster,
      column: slate,
      inside:
        lattice(-222, -96, 60, 56, '#bfe6ff') +
        lattice(222, -96, 60, 56, '#bfe6ff') +
        fill('M-134,0V-150H-18V0Z', '#0e1030') +
        glow(-76, -60, 90, '#8fd8ff', 0.45) +
        fill('M18,0V-150H134V0Z', '#2c2860') +
        line('M76,-150V0M32,-136H64V-14H32ZM88,-136H120V-14H88Z', 4, '#5a6498'),
    }) + [-224, -76, 76, 224].map(x => place(x, -160, 0, 0.82, whiteLantern())).join(''),
  ) +
  place(-150, 0, 9, 0.8, coffin(1));

/** Old enough to have swallowed a road, and whoever was on it. */
function hollow(): string {
  // Every horizontal value is a multiple of x, so the sign alone decides to which side a root
  // grows. For x = -250 it leaves the trunk at -125 and ends at -287.5. The roots go in before the
  // trunk, which hides their upper ends.
  const roots = [-250, -170, 190, 268]
    .map(x =>
      paint(
        `M${x * 0.5},-70C${x * 0.7},-50 ${x * 0.9},-10 ${x * 1.15},10H${x * 0.6}C${x * 0.5},-10 ${x * 0.4},-20 ${x * 0.34},-30Z`,
        bark,
        { outline: 4.5, outlineColour: outline, size: 0.6 },
      ),
    )
    .join('');
  // The locusts are painted first, so the trunk covers part of them and they seem to sit behind
  // its crown. Their tilt grows with the distance from the middle: -170 gives -34, 60 gives 12.
  // The list of sizes needs one entry per locust. Further on, the eyes follow the glow so that it
  // cannot wash them out, and the second eye sits 4 higher than the first.
  return (
    [-170, 170, -50, 60]
      .map((x, i) => place(x * 0.72, -340, x * 0.2, [1.3, 1.25, 1.35, 1.3][i], locust(i + 61)))
      .join('') +
    roots +
    paint(
      'M-190,8C-150,-60 -176,-150 -160,-240C-150,-320 -176,-350 -186,-396C-160,-372 -130,-380 -106,-404C-84,-374 -36,-376 -6,-402C22,-374 66,-374 96,-406C118,-380 152,-372 188,-398C172,-350 150,-310 158,-236C166,-150 150,-60 194,8Z',
      bark,
      {
        outline: 5,
        outlineColour: outline,
        inside: line(
          'M-150,-40C-120,-120 -146,-220 -126,-330M150,-40C120,-130 146,-220 120,-330M-70,-340C-60,-370 -70,-390 -66,-410M60,-340C66,-370 70,-390 68,-410',
          7,
          '#1c1b40',
          0.8,
        ),
      },
    ) +
    paint('M-92,6C-116,-90 -96,-220 -8,-262C86,-240 112,-100 92,6Z', ['#3a3a70', '#181840', '#0c0c28'], {
      outline: 5,
      outlineColour: outline,
    }) +
    glow(0, -90, 150, '#7de8ff', 0.6) +
    [-34, 30]
      .map((x, i) =>
        paint(
          `M${x - 18},${-150 - i * 4}C${x - 8},-166 ${x + 8},-166 ${x + 18},${-150 - i * 4}C${x + 8},-140 ${x - 8},-140 ${x - 18},${-150 - i * 4}Z`,
          ['#f2fffb', '#bfffff', '#5ac8e8'],
          { outline: 3, outlineColour: outline, size: 0.2 },
        ),
      )
      .join('')
  );
}

/** They hang up to dry and talk about who will get legs. */
const dolls = () =>
  post(-240, 0, -330, 10) +
  post(240, 0, -330, 10) +
  rope('M-250,-322Q0,-270 250,-322', '#c9a0a8', 4) +
  [-176, -88, 0, 88, 176]
    .map(
      (x, i) =>
        line(`M${x},${-302 + Math.abs(x) * -0.08}v40`, 3, outline) +
        place(x, -204 - Math.abs(x) * 0.08, [5, -4, 2, -5, 6][i], 1.28, paperDoll(dimPaper)),
    )
    .join('');

/**
 * The lamp glow lies behind the table and the dolls in front of it. The table's two bands end at
 * 226, the same number as half, so a wider hall needs wider bands. The list of tilts is read by
 * index and must be as long as the list of dolls.
 */
const workshop = () =>
  steps(260, 1, 14) +
  place(
    0,
    -12,
    0,
    1,
    hall({
      half: 226,
      tall: 206,
      rise: 90,
      columns: 3,
      wall: ['#a06a7c', '#7a4a68', '#4a2c54'],
      inside:
        glow(0, -110, 280, '#ffc46a', 0.7) +
        fill('M-226,-52H226V0H-226Z', '#4a2c4c') +
        fill('M-226,-56H226V-48H-226Z', '#c99a7c') +
        [-150, -70, 84, 160].map((x, i) => place(x, -100, [0, 6, -5, 0][i], 0.96, paperDoll(dimPaper))).join(''),
    }),
  );

/** The bamboo bones of a paper giant; his head is finished and has opinions. */
const giant = () => {
  // Kept as one path because it is stroked twice; both strokes must follow exactly the same line.
  const bones =
    'M-70,0L-60,-170L-96,-290H96L60,-170L70,0M-66,-84H66M-60,-170H60M-82,-232H82M0,-290V-84M-96,-290L-150,-180M96,-290L150,-180';
  // A stroke of 11 under one of 5 leaves a dark rim of 3 on each side of the bamboo. The head
  // comes after the bones and the hat after the head: the skull reaches up to about -375 and the
  // brim lies at -364, so the hat has to cover the top.
  return (
    line(bones, 11, outline) +
    line(bones, 5, '#d8b88a') +
    paint('M-64,-300C-78,-400 78,-400 64,-300C40,-280 -40,-280 -64,-300Z', 'cream', {
      outline: 4.5,
      outlineColour: outline,
      size: 0.6,
      inside:
        oval(-36, -312, 14, 10, '#f2705c', 0.7) +
        oval(36, -312, 14, 10, '#f2705c', 0.7) +
        line('M-30,-340h16M14,-340h16M-10,-308Q0,-302 10,-308', 6, outline),
    }) +
    paint('M-56,-364H56L40,-412H-40Z', dim.red, { outline: 4, outlineColour: outline, size: 0.5 })
  );
};

/** Nobody knows whom the turtle carries; the name has been worn off, or was never there. */
const stele = (i: number) =>
  paint('M-66,-66V-300C-66,-372 66,-372 66,-300V-66Z', dim.stone, {
    outline: 5,
    outlineColour: outline,
    size: 0.8,
    inside:
      line('M-44,-90V-296C-44,-340 44,-340 44,-296V-90Z', 4, '#30346e', 0.6) +
      (i % 2 ? line('M-20,-250l14,20M18,-200l-20,26M-10,-150l16,12', 5, '#30346e', 0.5) : ''),
  }) +
  paint('M-72,-306C-70,-384 70,-384 72,-306C40,-330 20,-318 0,-330C-24,-316 -44,-330 -72,-306Z', snow, {
    outline: 4,
    outlineColour: outline,
    size: 0.5,
  }) +
  paint(
    'M-120,4C-124,-50 -70,-84 0,-84C66,-84 104,-56 112,-30C134,-60 172,-54 176,-26C176,-8 150,0 128,4Z',
    ['#9a9ed0', '#62669c', '#363a70'],
    {
      outline: 4.5,
      outlineColour: outline,
      size: 0.7,
      inside:
        line('M-86,-10C-70,-40 -40,-56 0,-58C40,-56 70,-36 84,-8M-30,-54L-40,-10M30,-54L40,-10', 4, '#363a70') +
        oval(152, -34, 5, 6, outline),
    },
  ) +
  paint(
    'M-118,-30C-100,-72 -60,-86 -66,-86L-66,-66C-84,-56 -96,-40 -118,-30ZM66,-86C86,-80 104,-60 110,-40C96,-50 80,-60 66,-66Z',
    snow,
    { outline: 3, outlineColour: outline, size: 0.3 },
  );

/**
 * Calls to along that leave out the last argument, as those for the locusts do, use its own
 * default level in place of one near the ground.
 */
export const moundPlaces = {
  // The offset added to i gives these locusts other numbers than those in the next scene, which
  // adds 25, so the two scenes do not ask for the same ones.
  231: () =>
    graves(29) +
    along([[760, 0.9]], 340, i => locust(i + 15)) +
    along([[380, 1]], 360, morgue, ground - 2) +
    along(
      [
        [960, 0.95],
        [1180, 1.05],
        [1390, 0.9],
      ],
      110,
      wreath,
      ground - 2,
    ) +
    haze(880, 120, '#a8c0e8', 0.42),
  // The five upright coffins share one builder; i alone decides which are red and which carry a
  // talisman.
  232: () =>
    graves(49) +
    along([[1460, 0.7]], 340, i => locust(i + 25)) +
    along([[360, 1]], 290, pile, ground - 2) +
    along(
      [
        [740, 0.9],
        [880, 1.1],
        [1030, 0.95],
        [1180, 1.15],
        [1330, 0.9],
      ],
      70,
      coffin,
      ground - 2,
    ) +
    haze(880, 120, '#98c8c8', 0.42),
  // The tree ignores i, so both trees are the same drawing and differ only by the factor in their
  // pair.
  431: () =>
    graves(69) +
    along(
      [
        [420, 0.95],
        [1130, 0.62],
      ],
      500,
      hollow,
      ground - 2,
    ) +
    haze(880, 120, '#90a8e0', 0.42),
  432: () =>
    graves(89) +
    along([[330, 1]], 290, workshop, ground - 2) +
    along([[820, 0.95]], 170, giant, ground - 2) +
    along([[1220, 1]], 260, dolls, ground - 2) +
    haze(880, 120, '#c8a8c8', 0.4),
  // Two rows make the depth. The far one stands 24 higher, has the smaller factors and is painted
  // first, so the near row overlaps it. Swapping the two calls would put the distant stones in
  // front.
  433: () =>
    graves(109) +
    along(
      [
        [130, 0.8],
        [820, 0.74],
        [1120, 0.8],
      ],
      180,
      stele,
      ground - 26,
    ) +
    along(
      [
        [390, 1.15],
        [650, 0.95],
        [980, 1.1],
        [1310, 1.2],
      ],
      180,
      stele,
      ground - 2,
    ) +
    haze(880, 130, '#d0dcf8', 0.5),
};
