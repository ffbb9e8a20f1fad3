/*
 * Builds five scenery pictures as strings of SVG markup, looked up by a numeric key. The builders
 * share nothing but the palettes below: they draw props in local coordinates, with the ground near
 * y = 0 and negative y going up, and the scenes at the end hand them to along, which sets them out
 * across the strip. SVG paints in document order, so the order of the + terms decides what covers
 * what: hills come first, props next, haze last. Several builders take a number and use its
 * remainder to vary shape, colour or tilt, so that copies of one prop differ.
 */
import { chance, fill, glow, line, type Material, oval, paint, place } from '#drawing/paint';
import { brick, chimney, fireHole } from '#drawing/regions/kilns';
import { along, dim, ground, haze, hills, outline } from '#drawing/regions/strip';
import { beam, post, rope } from './parts';

/** The places of Ember Kiln Valley. */

const frost: Material = ['#c8d0f4', '#7a80b8', '#3c4078'];
/**
 * Tones run from light to dark. The darkest one is typed again as the line colour inside coldKiln,
 * so a change here needs the same change there, or the brick joints no longer match the wall.
 */
const cold: Material = ['#8a88b8', '#575486', '#2c2a58'];
/**
 * Shared by the vase, the plate and the splinters, so that the shards read as pieces of the same
 * ware.
 */
const china: Material = ['#c4ccf0', '#8490c4', '#4e5894'];
/**
 * Brush colour of the painted pattern on the china. The zigzag crack in brokenVase uses outline
 * instead, which keeps damage and decoration apart.
 */
const blue = '#2a3a8a';
/**
 * Used by both tail and dragon. They are separate props, and the common colours are what makes
 * them look like one animal.
 */
const scales: Material = ['#a84e56', '#6c2a48', '#341234'];

/**
 * The default colours are the warm evening ones; the two cold scenes pass their own three. Each
 * scene gives a different seed, and everything else about the hills stays the same.
 */
const slope = (seed: number, colours: readonly [string, string, string] = ['#3a1a40', '#6e3a54', '#c07888']) =>
  hills({ seed, count: 6, base: ground - 20, height: 110, width: 120, steepness: 1.1, colours });

/** A kiln that nobody has lit since the potter caught a cold. */
const coldKiln = (i: number) =>
  place(
    96,
    0,
    0,
    1,
    paint('M-30,-160L-22,-380H22L30,-160Z', cold, {
      outline: 4.5,
      outlineColour: outline,
      inside: line('M-28,-210H28M-26,-260H26M-24,-310H24', 3, '#2c2a58', 0.8),
    }) + paint('M-32,-384C-30,-412 30,-412 32,-384Z', frost, { outline: 4, outlineColour: outline, size: 0.4 }),
  ) +
  paint('M-190,8V-100C-180,-270 180,-270 190,-100V8Z', cold, {
    outline: 5,
    outlineColour: outline,
    inside: line(
      'M-190,-40H190M-190,-90H190M-180,-140H180M-150,-186H150M-140,-40V8M-60,-90V-40M70,-90V-40M140,-40V8M-110,-140V-90M120,-140V-90M-40,-186V-140M50,-186V-140',
      4,
      '#2c2a58',
      0.7,
    ),
  }) +
  paint(
    'M-176,-140C-150,-262 150,-262 176,-140C140,-172 120,-156 92,-178C60,-160 30,-188 0,-174C-34,-190 -60,-160 -92,-180C-124,-158 -142,-172 -176,-140Z',
    frost,
    { outline: 4, outlineColour: outline, size: 0.6 },
  ) +
  fill('M-62,10V-74C-62,-124 62,-124 62,-74V10Z', '#12102c') +
  line('M-62,8V-74C-62,-124 62,-124 62,-74V8', 9, '#2c2a58') +
  (i % 2
    ? paint('M-50,8L-40,-26L-10,-10L10,-34L40,-14L52,8Z', cold, { outline: 3.5, outlineColour: outline, size: 0.3 })
    : line('M-44,-40L44,-80M-44,-80L44,-40', 11, '#6a5a86'));

/**
 * The remainder i % 3 puts the tips at -150, -168 and -186 in turn. All icicles start at -214, so
 * their lengths repeat as 64, 46 and 28. The vessels on the ground are drawn last, and each
 * outline is mirrored around its own x.
 */
const icicles = () =>
  beam(-120, 120, -230, 14) +
  post(-112, 8, -230, 8) +
  post(112, 8, -230, 8) +
  [-84, -56, -28, 0, 28, 56, 84]
    .map((x, i) =>
      paint(`M${x - 9},-214H${x + 9}L${x},${-150 - (i % 3) * 18}Z`, frost, {
        outline: 3,
        outlineColour: outline,
        size: 0.25,
      }),
    )
    .join('') +
  [-60, 0, 60]
    .map(x =>
      paint(
        `M${x - 20},0C${x - 32},-30 ${x - 20},-56 ${x - 8},-60H${x + 8}C${x + 20},-56 ${x + 32},-30 ${x + 20},0Z`,
        cold,
        { outline: 4, outlineColour: outline, size: 0.4 },
      ),
    )
    .join('');

/** A vase for a giant's flower. It was perfect for a moment. */
const brokenVase = () =>
  paint(
    'M-96,20C-176,-60 -190,-190 -120,-270C-92,-300 -76,-320 -74,-350L-40,-340L-26,-372L4,-346L22,-300L56,-330L78,-290C92,-280 110,-274 122,-262L96,-210L140,-170L116,-110L158,-70C150,-30 124,0 96,20Z',
    china,
    {
      outline: 5.5,
      outlineColour: outline,
      inside:
        line(
          'M-150,-90C-90,-60 60,-60 150,-90M-160,-130C-90,-100 60,-100 130,-120M-110,-276C-50,-256 40,-256 110,-274',
          7,
          blue,
          0.8,
        ) +
        line(
          'M-110,-170C-130,-220 -70,-240 -60,-200C-54,-176 -86,-170 -84,-190M-20,-160C-40,-220 30,-236 36,-194C38,-170 6,-166 8,-186M-100,-20C-60,0 60,0 100,-20',
          7,
          blue,
          0.8,
        ) +
        line('M20,-300L-6,-240L24,-200L4,-140', 4, outline),
    },
  );

/**
 * The rim is curved except at the upper right, where short straight pieces cut inwards from
 * (20,-130) to (110,-40): that is the broken edge. The whole plate is then lifted by 60 and tilted
 * by -24, so the path itself can stay upright and easy to edit.
 */
const plate = () =>
  place(
    0,
    -60,
    -24,
    1,
    paint(
      'M-130,30C-136,-74 -60,-136 20,-130L30,-84L62,-92L70,-44L110,-40C104,34 30,76 -40,70C-90,66 -126,50 -130,30Z',
      china,
      {
        outline: 5,
        outlineColour: outline,
        size: 0.8,
        inside: line(
          'M-108,24C-110,-54 -50,-108 20,-104M92,-22C80,24 20,52 -40,48M-40,-20C-60,-60 0,-70 10,-40C16,-16 -20,-10 -18,-30',
          7,
          blue,
          0.8,
        ),
      },
    ),
  );

/**
 * Every point is computed from x and tall, so a shard keeps its proportions at any height, and its
 * painted stroke moves along with it. The foot stays at y = 8 whatever the height.
 */
const splinters = (i: number) =>
  [-96, -58, -20, 24, 62, 100]
    .map((x, k) => {
      // Gives uneven heights without a random source, so the same i yields the same heap. For i
      // from 0 up the result lies between 34 and 89. With i = 0 the first three shards are 34, 81
      // and 72 tall: 47 % 56 is 47, and 94 % 56 is 38.
      const tall = 34 + ((i * 31 + k * 47) % 56);
      return paint(
        `M${x - 26},8L${x - 14},${-tall * 0.6}L${x + 4},${-tall}L${x + 24},${-tall * 0.3}L${x + 30},8Z`,
        china,
        {
          outline: 4,
          outlineColour: outline,
          size: 0.4,
          inside: line(`M${x - 16},${-tall * 0.3}Q${x + 4},${-tall * 0.5} ${x + 22},-4`, 5, blue, 0.75),
        },
      );
    })
    .join('');

/** Two horns and a ring: the general signs everything with it. */
const horns = (scale: number) =>
  place(
    0,
    0,
    0,
    scale,
    fill(
      'M-16,-10C-50,-14 -64,-44 -50,-70C-44,-44 -26,-34 0,-34C26,-34 44,-44 50,-70C64,-44 50,-14 16,-10L10,26C6,36 -6,36 -10,26Z',
      '#f0c060',
      0.85,
    ) + `<circle cy="34" r="9" fill="none" stroke="#f0c060" stroke-width="5"/>`,
  );

/**
 * Even and odd i choose between two torn hems. Both cloths start at (8,-410) beside the pole, so
 * the emblem and the stripe along the top fit either one; a third shape would have to keep that
 * corner and leave room around (74,-316).
 */
const standard = (i: number) =>
  post(0, 8, -430, 7) +
  paint('M-4,-426L0,-462L4,-426Z', 'gold', { outline: 4, outlineColour: outline, size: 0.2 }) +
  paint(
    i % 2
      ? 'M8,-410H150L126,-330L150,-240L96,-214L66,-232L8,-206Z'
      : 'M8,-410H146L156,-320L130,-238L84,-222L50,-244L8,-214Z',
    dim.red,
    {
      outline: 4.5,
      outlineColour: outline,
      inside: place(74, -316, 0, 1, horns(0.86)) + line('M14,-398H140', 5, '#f0c060', 0.6),
    },
  );

/**
 * The two round paths are circles around (0,-220) with radius 132 and 106. Each arc ends .1 beside
 * its start, because SVG draws nothing for an arc whose two ends coincide. The studs sit at radius
 * 119, halfway between the two edges, one every 22.5 degrees; i = 4 gives (0,-101), the lowest
 * stud. Moving the drum means changing the centre in all three places.
 */
const drum = () =>
  rope('M-120,8L-40,-150M120,8L40,-150M-90,-50H90', '#8a6a94', 11) +
  paint('M0,-352a132,132 0 1 0 .1,0Z', dim.red, { outline: 5.5, outlineColour: outline }) +
  paint('M0,-326a106,106 0 1 0 .1,0Z', ['#e8c8a8', '#b08a84', '#6a4460'], {
    outline: 4.5,
    outlineColour: outline,
    inside: place(0, -216, 0, 1, horns(1.1)),
  }) +
  Array.from({ length: 16 }, (_, i) =>
    oval(
      Math.round(Math.cos((i * Math.PI) / 8) * 119),
      Math.round(-220 + Math.sin((i * Math.PI) / 8) * 119),
      5,
      5,
      '#f0c060',
    ),
  ).join('');

/** It has been beaten every morning for as long as there were mornings. */
const strawMan = (i: number) =>
  place(
    0,
    0,
    [-5, 6, -3][i % 3],
    1,
    post(0, 8, -190, 6) +
      beam(-72, 72, -150, 10) +
      paint('M-30,-60C-42,-100 -38,-140 -20,-156H20C38,-140 42,-100 30,-60Z', ['#c8a07c', '#8a5c5c', '#4a2c48'], {
        outline: 4,
        outlineColour: outline,
        size: 0.5,
        inside: line('M-36,-84H36M-36,-126H36', 5, '#4a2c48'),
      }) +
      paint('M0,-218a30,30 0 1 0 .1,0Z', ['#c8a07c', '#8a5c5c', '#4a2c48'], {
        outline: 4,
        outlineColour: outline,
        size: 0.4,
        inside: line('M-14,-194l10,10M-4,-194l-10,10M6,-194l10,10M16,-194l-10,10', 4, outline),
      }) +
      line('M10,-130L70,-190', 5, outline),
  );

/**
 * Each shaft is stroked twice, 9 wide in the outline colour and then 4 wide in wood, which leaves
 * a dark rim of 2.5 on both sides. A shaft leans 12 over a height of 234, about 3 degrees, and
 * that is why its head is placed at (x + 12, -230) with a turn of 3. Change the lean and both must
 * follow. Odd i gets a point, even i a hooked blade.
 */
const racks = () =>
  post(-110, 8, -130, 7) +
  post(110, 8, -130, 7) +
  beam(-126, 126, -110, 11) +
  [-80, -40, 0, 40, 80]
    .map(
      (x, i) =>
        line(`M${x},4L${x + 12},-230`, 9, outline) +
        line(`M${x},4L${x + 12},-230`, 4, '#a07a8c') +
        place(
          x + 12,
          -230,
          3,
          1,
          i % 2
            ? paint('M-9,0L0,-52L9,0Z', dim.iron, { outline: 3.5, outlineColour: outline, size: 0.25 })
            : paint('M-6,4V-40H6V-34C34,-46 40,-6 30,8C20,-4 12,-6 6,-4V4Z', dim.iron, {
                outline: 3.5,
                outlineColour: outline,
                size: 0.25,
              }),
        ),
    )
    .join('');

/**
 * Lays three strokes over the same path, from wide and faint to narrow and bright, so the metal
 * seems hottest in the middle. A thickness of 20 gives widths of 30, 20 and 9. The order matters:
 * drawn the other way round, the wide strokes would cover the bright core.
 */
const hot = (path: string, thick: number) =>
  line(path, thick + 10, '#ff5a2a', 0.3) + line(path, thick, '#ff8a35') + line(path, thick * 0.45, '#ffe27a');

/** Iron runs through it like water, only faster and with more complaints. */
const aqueduct = () =>
  [-330, -110, 110, 330]
    .map(x =>
      paint(`M${x - 34},8L${x - 24},-250H${x + 24}L${x + 34},8Z`, brick, {
        outline: 4.5,
        outlineColour: outline,
        size: 0.6,
        inside: line(`M${x - 34},-60H${x + 34}M${x - 34},-120H${x + 34}M${x - 34},-180H${x + 34}`, 3.5, '#3f1c38', 0.8),
      }),
    )
    .join('') +
  hot('M-420,-288H230C262,-288 262,-262 262,-220V-30', 20) +
  paint('M-430,-280H228V-244H-430Z', dim.iron, {
    outline: 4.5,
    outlineColour: outline,
    size: 0.5,
    inside: line('M-330,-280V-244M-220,-280V-244M-110,-280V-244M0,-280V-244M110,-280V-244', 5, '#23264e'),
  }) +
  glow(262, -20, 150, '#ffb04a', 0.8);

/**
 * The glow comes before the vessel and so shines from behind it. The two ovals come after it,
 * because they are the surface of the metal at the rim, y = -196. The pouring stream is last; it
 * starts just inside the right edge and runs down over the wall to y = -6.
 */
const ladle = () =>
  rope('M0,-420V-250M0,-250L-76,-190M0,-250L76,-190', '#7a80b0', 6) +
  beam(-150, 150, -440, 20, dim.iron) +
  post(-140, 8, -440, 11, dim.iron) +
  post(140, 8, -440, 11, dim.iron) +
  glow(0, -190, 150, '#ff8a35', 0.7) +
  paint('M-96,-196H96L72,-70H-72Z', dim.iron, {
    outline: 5,
    outlineColour: outline,
    size: 0.7,
    inside: line('M-90,-160H90', 6, '#23264e'),
  }) +
  oval(0, -196, 94, 14, '#ff8a35') +
  oval(0, -197, 76, 8, '#ffe27a') +
  hot('M70,-190C96,-180 92,-120 92,-6', 12);

/**
 * Positions are listed from the bottom row upwards: three, two, one. Rows are 40 apart and an
 * ingot is 36 high, so the gap of 4 is taken up by the outlines. The remainder i % 3 is zero for
 * entries 0 and 3, which makes the left ingot of the two lower rows glow; reordering the list
 * moves the heat.
 */
const ingots = () =>
  [
    [-80, 0],
    [0, 0],
    [80, 0],
    [-40, -40],
    [40, -40],
    [0, -80],
  ]
    .map(([x, y], i) =>
      paint(
        `M${x - 36},${y}L${x - 26},${y - 36}H${x + 26}L${x + 36},${y}Z`,
        i % 3 ? dim.iron : ['#ffd07a', '#e0703a', '#8a2c38'],
        { outline: 4, outlineColour: outline, size: 0.4 },
      ),
    )
    .join('');

/** The chimney: its tail points at the moon, and smokes. */
const tail = () =>
  paint(
    'M-90,10C-70,-70 0,-90 30,-150C60,-220 20,-300 60,-400C70,-430 100,-430 104,-400C96,-300 140,-240 120,-150C110,-80 90,-40 90,10Z',
    scales,
    {
      outline: 5,
      outlineColour: outline,
      inside: line(
        'M20,-120q40,30 90,6M40,-180q36,26 84,4M44,-240q30,22 72,2M48,-300q24,18 56,0M60,-360q18,12 38,0M-30,-50q50,30 116,6',
        5,
        '#3f1438',
        0.75,
      ),
    },
  ) +
  paint('M46,-396L30,-470L66,-444L84,-500L104,-444L140,-466L118,-396Z', 'orange', {
    outline: 5,
    outlineColour: outline,
    size: 0.5,
  });

/** The valley's oldest kiln. Its back goes over the hill, its breath comes out in front. */
function dragon(): string {
  // Builds the back from the neck to the far end and then reverses it, so that the farthest hump
  // is painted first and each nearer one overlaps it. Humps are 132 wide but only 92 apart, which
  // leaves an overlap of 40 and no gaps in the body.
  const humps = Array.from({ length: 9 }, (_, i) => {
    // Runs from 210, just behind the head, to 946 for the last hump.
    const x = 210 + i * 92;
    // A sine arch plus a steady climb of 8 per hump: y is -40 at i = 0, -148 at i = 4 and -104 at
    // i = 8. Only the top of a hump follows y. Its lower edge is fixed at 60, so the body reaches
    // below the ground line however high it arches.
    const y = -40 - 76 * Math.sin((i / 8) * Math.PI) - i * 8;
    return (
      paint(`M${x - 8},${y - 150}L${x + 10},${y - 214}L${x + 40},${y - 146}Z`, 'orange', {
        outline: 4.5,
        outlineColour: outline,
        size: 0.4,
      }) +
      paint(`M${x - 66},60V${y - 60}C${x - 66},${y - 172} ${x + 66},${y - 172} ${x + 66},${y - 60}V60Z`, scales, {
        outline: 5,
        outlineColour: outline,
        inside: line(
          [0, 1, 2, 3]
            .map(row =>
              [-1, 0, 1].map(k => `M${x + k * 44 - 22 + (row % 2) * 22},${y - 116 + row * 40}q22,26 44,0`).join(''),
            )
            .join(''),
          4,
          '#3f1438',
          0.75,
        ),
      }) +
      (i % 2 ? '' : fireHole(x, y - 40, 15))
    );
  }).reverse();
  // The head goes over the nearest humps. Inside the mouth the order is dark opening, glow, teeth,
  // which keeps the teeth bright in front of the fire. The teeth follow the slanting jaws: from
  // one to the next, 40 to the left or right, the upper roots shift by 5 and the lower ones by 6,
  // close to the slope of the mouth's two edges. Reshape the mouth and these steps need adjusting
  // too.
  return (
    humps.join('') +
    glow(-30, -120, 260, '#ff7a2a', 0.6) +
    // horns, mane, head, lower jaw
    paint('M120,-290C150,-360 210,-400 280,-400C240,-360 210,-310 190,-262Z', 'horn', {
      outline: 5,
      outlineColour: outline,
      size: 0.6,
    }) +
    paint('M150,-300L236,-316L208,-262L262,-236L212,-196L250,-150L196,-136L216,-84L150,-90Z', 'orange', {
      outline: 5,
      outlineColour: outline,
      size: 0.7,
    }) +
    paint(
      'M190,10V-180C196,-270 130,-318 50,-306C10,-300 -10,-268 -46,-262C-92,-256 -140,-262 -160,-226C-172,-200 -150,-176 -118,-172L60,-150V-96L-110,-70C-140,-60 -140,-20 -110,10Z',
      scales,
      {
        outline: 6,
        outlineColour: outline,
        inside:
          line(
            'M150,-220q22,26 40,0M120,-180q22,26 44,0M140,-130q22,26 44,0M120,-80q22,26 44,0M140,-30q22,26 44,0M80,-60q22,20 40,0',
            4,
            '#3f1438',
            0.7,
          ) + line('M-110,-40H40', 5, '#3f1438', 0.7),
      },
    ) +
    fill('M64,-148L-118,-170L-100,-74L64,-98Z', '#2a0c20') +
    glow(-10, -120, 110, '#ffb04a', 0.95) +
    [-104, -64, -24]
      .map((x, i) =>
        fill(
          `M${x},${-168 + i * 5}L${x + 14},${-134 + i * 4}L${x + 26},${-165 + i * 5}ZM${x + 6},${-72 - i * 6}L${x + 18},${-102 - i * 4}L${x + 32},${-76 - i * 6}Z`,
          '#fff2d0',
        ),
      )
      .join('') +
    paint('M20,-262C34,-290 74,-290 84,-258C64,-240 36,-242 20,-262Z', ['#fff6a8', '#ffc83a', '#e0602a'], {
      outline: 4.5,
      outlineColour: outline,
      size: 0.3,
      inside: fill('M50,-288h9v54h-9z', outline),
    }) +
    line('M12,-282C40,-312 80,-308 100,-280', 9, outline) +
    oval(-126, -226, 9, 7, outline) +
    rope('M-130,-196C-200,-190 -230,-130 -214,-70M-120,-190C-180,-160 -190,-110 -172,-60', '#ffb07a', 4)
  );
}

/**
 * The sequence is created anew on each call, so what a call draws depends on the seed and not on
 * earlier calls.
 */
const jars = (seed: number) => {
  // One sequence serves the whole row, and each jar takes one number from it. An extra next() for
  // one jar would change the size of all jars after it.
  const next = chance(seed);
  return [-70, -24, 26, 74]
    .map(x => {
      // A draw of 0 gives 0.8 and a draw of 0.5 gives 1.05. The jar's foot is at y = 0, so scaling
      // lets it grow upwards and it stays on the ground.
      const size = 0.8 + next() * 0.5;
      return place(
        x,
        0,
        0,
        size,
        paint('M-16,-58H16L12,-46C34,-38 34,-8 18,0H-18C-34,-8 -34,-38 -12,-46Z', ['#c48a94', '#84505e', '#452038'], {
          outline: 4,
          outlineColour: outline,
          size: 0.5,
          inside: line('M-28,-26C-10,-20 10,-20 28,-26', 3.4, '#452038'),
        }),
      );
    })
    .join('');
};

/**
 * The values are functions, so no markup is built until a scene is asked for, and every call
 * builds it again. The last argument of along is the ground level for that group of props.
 */
export const kilnsPlaces = {
  // The rack of icicles stands between the second and the third kiln and is drawn after them, so
  // it stays in front wherever they touch.
  251: () =>
    slope(37, ['#2c2a58', '#575486', '#a8acd8']) +
    along(
      [
        [230, 1],
        [700, 0.86],
        [1200, 1.05],
      ],
      230,
      coldKiln,
      ground - 2,
    ) +
    along([[960, 0.95]], 140, icicles, ground - 2) +
    haze(880, 120, '#b8b8e0', 0.42),
  // Splinters come after the vase and the plate and stand on both sides of each, so shards that
  // reach them lie in front of the broken edges.
  252: () =>
    slope(57, ['#34305e', '#6a5a84', '#b8a8d0']) +
    along([[330, 1.05]], 190, brokenVase, ground - 6) +
    along([[1070, 1.25]], 160, plate, ground - 6) +
    along(
      [
        [90, 1],
        [590, 1.1],
        [800, 0.9],
        [1330, 1.2],
      ],
      140,
      splinters,
      ground - 2,
    ) +
    haze(880, 120, '#c8b8e0', 0.4),
  // The standards are painted first and serve as a backdrop; drum, straw men and weapons cover
  // them where they meet.
  451: () =>
    slope(77) +
    along(
      [
        [60, 1],
        [560, 0.9],
        [760, 1],
        [1250, 0.95],
      ],
      170,
      standard,
      ground - 2,
    ) +
    along([[320, 1]], 150, drum, ground - 2) +
    along(
      [
        [660, 0.95],
        [1380, 1],
      ],
      90,
      strawMan,
      ground - 2,
    ) +
    along([[1030, 1.1]], 140, racks, ground - 2) +
    haze(880, 120, '#d88a78', 0.36),
  // The chimney is the first prop after the hills, so the works stand in front of it.
  452: () =>
    slope(97) +
    along([[1440, 0.8]], 50, chimney, ground - 4) +
    along([[450, 1]], 440, aqueduct, ground - 2) +
    along([[1060, 1]], 170, ladle, ground - 2) +
    along([[1290, 1]], 130, ingots, ground - 2) +
    haze(880, 120, '#f08a60', 0.4),
  // The tail must come before the dragon, whose back then hides the join. The jars are wrapped in
  // an arrow function because jars expects a seed: passed directly, it would receive the number
  // along hands to its drawing function.
  453: () =>
    slope(117) +
    along([[1120, 1]], 150, tail, ground - 2) +
    along([[260, 0.95]], 240, dragon, ground - 4) +
    along([[1330, 1]], 110, () => jars(4), ground - 2) +
    haze(880, 120, '#e87a58', 0.4),
};
