/*
 * Builds five scenes as strings of SVG markup and exports them as one table keyed by place number.
 * Nothing of a scene is drawn until its entry is called; the entry then joins backdrop, buildings,
 * props and haze into a single string. SVG paints in the order of the markup, so the order of the
 * additions is the depth: what is added later stands in front. Drawings handed to along are made
 * around their own zero, with negative y going up, while walkway is given scene coordinates
 * directly.
 */
import { talisman } from '#drawing/motifs';
import { fill, glow, line, type Material, oval, paint, place } from '#drawing/paint';
import { pine } from '#drawing/regions/ridge';
import { along, dim, ground, haze, hills, outline } from '#drawing/regions/strip';
import { lantern } from '#drawing/scenery';
import { beam, hall, lattice, lionOn, post, roof, rope, slate, steps, vermilion } from './parts';

/** The places of Cinnabar Ridge. */

const cinnabar: Material = ['#ff7a6a', '#c8324a', '#6a1438'];
/**
 * The darkest tone is written out again as '#2e3c50' for the lines on the bell, so a change here
 * has to be made there too.
 */
const bronze: Material = ['#b8c08a', '#6a7a6e', '#2e3c50'];
/**
 * The darkest tone returns as the literal '#2a2860' in the cracks of the precipice and the
 * pithead; change them together.
 */
const cliff: Material = ['#8a86c8', '#544e92', '#2a2860'];

/**
 * The places that use it differ only in the seed (33, 52, 71, 90). The base lies 20 above the
 * ground, higher than the feet of the buildings, and the hills are added first, so whatever stands
 * before them covers their lower edge.
 */
const slopes = (seed: number) =>
  hills({
    seed,
    count: 7,
    base: ground - 20,
    height: 150,
    width: 84,
    steepness: 2,
    colours: ['#2c2a6c', '#554888', '#9a86d0'],
  });

/** The steps that the line once climbed. Halfway up somebody took a few of them along. */
function brokenSteps(): string {
  // Both the height of a step and the distance to the next, so that they meet without a gap: step
  // 3 fills -120 to -160. Twelve of them reach -480, and the gate's fixed heights below rely on
  // that.
  const rise = 40;
  let drawn = '';
  // Runs from the top step down, so that each broader, nearer step is painted over the one behind
  // it.
  for (let i = 11; i >= 0; i--) {
    // Each step is 15 narrower on either side than the one below: step 0 has half a width of 270
    // at y 0, step 11 has 105 at y -440.
    const [half, y] = [270 - i * 15, -i * rise];
    if (i === 6) {
      // Two stumps are left of step 6, mirrored by side. With half = 180 and y = -240, the right
      // one runs along the top from 180 in to 110 and breaks off in a point at 80, which leaves a
      // hole 160 wide at its narrowest.
      drawn += [-1, 1]
        .map(side =>
          paint(
            `M${side * half},${y}V${y - rise}H${side * (half - 70)}L${side * (half - 100)},${y - 14}L${side * (half - 84)},${y}Z`,
            dim.stone,
            {
              outline: 4,
              outlineColour: outline,
              size: 0.5,
            },
          ),
        )
        .join('');
      // Without this the whole step would be painted over the stumps and close the hole.
      continue;
    }
    // The red strip tapers with the climb, from 60 wide on step 0 to 38 on step 11. It is stronger
    // above the gap (0.75) than on the steps below it (0.55).
    drawn += paint(`M${-half},${y}V${y - rise}H${half}V${y}Z`, dim.stone, {
      outline: 4,
      outlineColour: outline,
      size: 0.5,
      inside:
        line(`M${-half},${y - rise + 9}H${half}`, 4, '#a9abe6', 0.5) +
        fill(`M${-30 + i},${y + 4}V${y - rise}H${30 - i}V${y + 4}Z`, '#d83a48', i > 6 ? 0.75 : 0.55),
    });
  }
  // The posts start at -470, 10 below the top of the highest step, which is painted later and
  // hides their feet. The roof comes last here and covers the heads of the posts at -640.
  const gate =
    post(-86, -470, -640, 9, vermilion) +
    post(86, -470, -640, 9, vermilion) +
    beam(-112, 112, -612, 15, vermilion) +
    place(0, -634, 0, 1, roof({ eaves: 130, rise: 42 }));
  // Gate first, as it stands farthest back, then the steps, then the lions. These sit at 316 on
  // either side, outside the lowest step's 270.
  return gate + drawn + [-1, 1].map(side => lionOn(side * 316, 0, 1.5)).join('');
}

/**
 * Neighbours lean opposite ways, by 5 or -4, so a row of them looks neglected. The slab goes on 8
 * below its zero to keep its foot sunk while it leans.
 */
const boundary = (i: number) =>
  place(
    0,
    0,
    i % 2 ? 5 : -4,
    1,
    paint('M-26,8V-190L0,-214L26,-190V8Z', dim.stone, {
      outline: 4,
      outlineColour: outline,
      size: 0.6,
      inside: line('M0,-176V-136M-14,-158H14M-14,-112H14M0,-112V-70M-14,-70H14M-10,-40H10', 7, '#d83a48', 0.85),
    }),
  );

/** A bell as tall as two people, gagged with a rope and a cloth. It used to talk all night. */
const gaggedBell = () =>
  paint(
    'M-16,-232C-16,-262 16,-262 16,-232C74,-226 78,-120 84,-50C88,-24 100,-14 104,0H-104C-100,-14 -88,-24 -84,-50C-78,-120 -74,-226 -16,-232Z',
    bronze,
    {
      outline: 5,
      outlineColour: outline,
      inside:
        line(
          'M-90,-24C-40,-12 40,-12 90,-24M-74,-150C-30,-138 30,-138 74,-150M-66,-186C-30,-176 30,-176 66,-186',
          5,
          '#2e3c50',
        ) + line('M-40,-136V-64M0,-132V-60M40,-136V-64', 4, '#2e3c50', 0.6),
    },
  ) +
  paint('M-98,-76C-40,-56 40,-56 98,-76L102,-38C40,-18 -40,-18 -102,-38Z', dim.cloth, {
    outline: 4,
    outlineColour: outline,
    size: 0.6,
    inside: line('M-100,-58C-40,-38 40,-38 100,-58', 4, '#5a6498', 0.6),
  }) +
  paint('M60,-66L92,-92L98,-60L128,-44L96,-36L88,-8L66,-36Z', dim.cloth, {
    outline: 4,
    outlineColour: outline,
    size: 0.4,
  });

/**
 * Three steps of 18 make the 54 by which all the rest is raised; change one and the other must
 * follow. The line for the bell ends at -270, just behind its crown, and the ropes at -150 end
 * inside the log, so whatever hangs has to be painted after what it hangs from. The gold tip
 * starts at -446: the roof at -340, its rise of 96 and the 10 of its ridge cap.
 */
const bellPavilion = () =>
  steps(250, 3, 18) +
  place(
    0,
    -54,
    0,
    1,
    post(-176, 0, -330, 12, vermilion) +
      post(176, 0, -330, 12, vermilion) +
      line('M0,-330V-270', 12, outline) +
      place(0, -30, 0, 0.98, gaggedBell()) +
      post(-206, 0, -330, 12, vermilion) +
      post(206, 0, -330, 12, vermilion) +
      beam(-224, 224, -330, 22, vermilion) +
      rope('M130,-308L150,-150M196,-308L190,-150') +
      paint('M104,-168H236V-138H104Z', dim.wood, { outline: 4, outlineColour: outline, size: 0.4 }) +
      place(0, -340, 0, 1, roof({ eaves: 290, rise: 96, ridge: 120 })) +
      paint('M-10,-446C-30,-470 -16,-492 0,-506C16,-492 30,-470 10,-446Z', 'gold', {
        outline: 4,
        outlineColour: outline,
        size: 0.3,
      }),
  );

/**
 * The same drawing as in the pavilion, so a change to the bell shows twice in place 212. Moved 26
 * down and turned by -24, it lies with part of its rim lower than its standing point.
 */
const fallenBell = () => place(30, 26, -24, 1.2, gaggedBell());

/** Brushes as long as a man, hung up to dry. */
const brushes = () =>
  post(-150, 0, -330, 10) +
  post(150, 0, -330, 10) +
  beam(-186, 186, -346, 18) +
  [-104, -52, 0, 52, 104]
    .map((x, i) => {
      // One length for each of the five positions above; a sixth brush without a sixth length
      // would put NaN into its path. Handles take 0.6 of it: at 210 the handle ends at -180 and
      // the tip hangs at -86, still clear of the ground.
      const long = [150, 196, 172, 210, 140][i];
      return (
        line(`M${x},-330v24`, 4, outline) +
        paint(`M${x - 7},${-306}H${x + 7}V${-306 + long * 0.6}H${x - 7}Z`, i % 2 ? dim.red : dim.wood, {
          outline: 3.5,
          outlineColour: outline,
          size: 0.3,
        }) +
        paint(
          `M${x - 12},${-306 + long * 0.6}H${x + 12}C${x + 18},${-306 + long * 0.8} ${x + 8},${-306 + long} ${x},${-296 + long}C${x - 8},${-306 + long} ${x - 18},${-306 + long * 0.8} ${x - 12},${-306 + long * 0.6}Z`,
          ['#5a5a8c', '#2b2b52', '#17152f'],
          { outline: 3.5, outlineColour: outline, size: 0.3 },
        )
      );
    })
    .join('');

/** The school: scrolls down its front, and a cold light in every window. */
const academy = () =>
  steps(300, 2) +
  place(
    0,
    -32,
    0,
    1,
    hall({
      half: 250,
      tall: 170,
      rise: 84,
      columns: 6,
      column: slate,
      inside:
        [-190, -95, 95, 190].map(x => lattice(x, -84, 58, 84, '#7fe0e8')).join('') +
        fill('M-44,0V-140H44V0Z', '#0e1030') +
        glow(0, -60, 70, '#5fd8f0', 0.5),
    }) +
      place(
        0,
        -252,
        0,
        1,
        hall({
          half: 150,
          tall: 84,
          rise: 66,
          columns: 4,
          column: slate,
          inside: [-96, 0, 96].map(x => lattice(x, -40, 54, 46, '#7fe0e8')).join(''),
        }),
      ) +
      [-220, 220]
        .map(x =>
          paint(`M${x - 22},-168H${x + 22}V-30L${x},-16L${x - 22},-30Z`, dim.cloth, {
            outline: 4,
            outlineColour: outline,
            size: 0.5,
            inside: line(
              `M${x},-150V-60M${x - 9},-130H${x + 9}M${x - 9},-100H${x + 9}M${x - 9},-74H${x + 9}`,
              5,
              '#3a4480',
            ),
          }),
        )
        .join(''),
  );

/**
 * Stacks hold three to five books, by i % 3, and i also shifts the colours: stack 1 has four,
 * starting with slate. Each book is 24 high and sits 26 above the last. The offsets list has five
 * entries, so that is the highest stack it allows.
 */
const books = (i: number) =>
  [0, 1, 2, 3, 4]
    .slice(0, 3 + (i % 3))
    .map(k =>
      place(
        [0, 8, -6, 5, -3][k],
        -k * 26,
        0,
        1,
        paint('M-60,0V-24H60V0Z', ([dim.red, slate, dim.cloth, dim.wood, slate] as const)[(k + i) % 5], {
          outline: 4,
          outlineColour: outline,
          size: 0.4,
          inside: line('M-48,-12H40', 4, '#d8dcf4', 0.5),
        }),
      ),
    )
    .join('');

/** A wall of rock, with a road of planks that somebody nailed to it. */
const precipice = (i: number) =>
  paint(
    i % 2
      ? 'M-190,40L-176,-120L-196,-300L-150,-470L-92,-560L-30,-590L60,-572L110,-500L150,-330L140,-150L176,40Z'
      : 'M-230,40L-214,-200L-236,-380L-170,-560L-90,-640L20,-652L112,-610L160,-470L196,-300L184,-110L216,40Z',
    cliff,
    {
      outline: 4.5,
      outlineColour: outline,
      inside:
        line(
          'M-150,-470L-110,-330L-150,-180L-120,20M-30,-590L10,-420L-20,-260L20,-100L0,30M110,-500L80,-330L110,-160L90,20M-90,-400L-60,-300M60,-380L40,-240',
          6,
          '#2a2860',
          0.7,
        ) + line('M-110,-330L-40,-290M10,-420L80,-380M-20,-260L70,-230', 4, '#b4aee8', 0.4),
    },
  );

/** A hermitage on stilts, halfway up. */
const hanging = () =>
  rope('M-76,-20L-50,70M0,-20V76M76,-20L50,70', '#8a6a94', 6) +
  beam(-110, 110, -22, 16) +
  place(
    0,
    -22,
    0,
    0.62,
    hall({ half: 130, tall: 120, rise: 78, inside: [-70, 70].map(x => lattice(x, -62, 56, 60)).join('') }),
  );

/**
 * Takes scene coordinates, with y as the upper face of the planks.
 */
const walkway = (y: number, left: number, right: number) => {
  // Posts stand 70 apart, the first 30 in from the left. From 40 to 760 that makes ten, at 70 to
  // 700; the last one ends 40 to 110 short of the right edge. A road under 70 long gets none.
  const props = Array.from({ length: Math.floor((right - left) / 70) }, (_, i) => left + 30 + i * 70);
  // Struts go first so that the planks cover their upper ends. The hand rope dips between the
  // posts and is tied 6 below their heads; it stops at the last post, not at the end of the
  // planks.
  return (
    props.map(x => rope(`M${x},${y + 6}L${x - 26},${y + 54}`, '#8a6a94', 5)).join('') +
    beam(left, right, y, 13) +
    props.map(x => post(x, y, y - 44, 4)).join('') +
    rope(`M${left},${y - 38}${props.map(x => `Q${x - 20},${y - 24} ${x},${y - 38}`).join('')}`, '#c9a0a8', 2.5)
  );
};

/**
 * The big one in the middle comes last, so it stands before its two neighbours. An odd i turns the
 * whole cluster by 6, an even one by -6: the middle crystal then stands at 2 or at -10.
 */
const crystals = (i: number) =>
  glow(0, -50, 120, '#ff4a5a', 0.4) +
  [
    [-34, -24, 0.7],
    [38, 20, 0.8],
    [0, -4, 1.15],
  ]
    .map(([x, turn, size]) =>
      place(
        x,
        6,
        turn + (i % 2 ? 6 : -6),
        size,
        paint('M-20,0L-26,-70L-4,-112L20,-74L18,0Z', cinnabar, {
          outline: 4,
          outlineColour: outline,
          size: 0.5,
          inside: line('M-4,-112L-2,0M-26,-70L-2,-60L20,-74', 3.5, '#ffb0a0', 0.6),
        }),
      ),
    )
    .join('');

/** The way down. The company left; the light didn't. */
const pithead = () =>
  paint('M-330,10L-300,-130L-240,-220L-180,-330L-70,-400L50,-410L150,-350L230,-240L290,-150L330,10Z', cliff, {
    outline: 4.5,
    outlineColour: outline,
    inside:
      line(
        'M-240,-220L-210,-120L-250,0M-70,-400L-50,-300L-100,-250M150,-350L130,-270L190,-190L170,-60',
        6,
        '#2a2860',
        0.7,
      ) +
      line('M-250,-80L-200,-130L-170,-110M190,-130L240,-90L220,-40M-20,-350L30,-310L90,-330', 8, '#e0404e', 0.85) +
      line('M-250,-80L-200,-130L-170,-110M190,-130L240,-90L220,-40M-20,-350L30,-310L90,-330', 3, '#ffb0a0', 0.9),
  }) +
  fill('M-122,6L-104,-230H104L122,6Z', '#12081f') +
  glow(0, -60, 150, '#ff3a4a', 0.65) +
  paint('M-146,6L-122,-250H-92L-112,6Z', dim.wood, { outline: 4.5, outlineColour: outline, size: 0.5 }) +
  paint('M146,6L122,-250H92L112,6Z', dim.wood, { outline: 4.5, outlineColour: outline, size: 0.5 }) +
  beam(-154, 154, -272, 32) +
  line('M0,-240v30', 4, outline) +
  place(0, -196, 0, 0.8, lantern()) +
  place(-132, -150, -6, 0.8, talisman());

/** A winch over a shaft. */
const winch = () =>
  rope('M-90,0L-14,-300M90,0L14,-300M-62,-110H62M-40,-200H40', '#8a6a94', 11) +
  paint('M0,-352a44,44 0 1 0 .1,0Z', dim.iron, {
    outline: 4.5,
    outlineColour: outline,
    size: 0.5,
    inside: line('M0,-352V-264M-44,-308H44', 5, '#23264e'),
  }) +
  rope('M-44,-308V-70', '#b0a8c8', 3) +
  paint('M-78,-72H-10L-18,-22H-70Z', dim.iron, { outline: 4, outlineColour: outline, size: 0.4 }) +
  fill('M-70,-74L-52,-92L-36,-84L-22,-94L-14,-74Z', '#e0404e');

/**
 * The ore shares the line at -72 with the rim. The wheels are painted last and reach from -31 to
 * 3, over the bottom of the body.
 */
const cart = () =>
  paint('M-70,-72H70L56,-24H-56Z', dim.iron, { outline: 4, outlineColour: outline, size: 0.6 }) +
  paint('M-60,-72L-44,-96L-18,-88L4,-108L26,-90L46,-96L60,-72Z', cinnabar, {
    outline: 4,
    outlineColour: outline,
    size: 0.4,
  }) +
  [-34, 34]
    .map(x => oval(x, -14, 17, 17, outline) + oval(x, -14, 11, 11, '#7a80b0') + oval(x, -14, 4, 4, outline))
    .join('');

/**
 * The number before each drawing's name is kept a little above how far it reaches to the side: 310
 * for the academy's steps of 300, 340 for the pithead's 330. Keep that relation when a drawing
 * grows wider.
 */
export const ridgePlaces = {
  // Pines get their index plus 11 here, plus 21 and 31 in the next two places, so no two places
  // ask for the same tree.
  211: () =>
    slopes(33) +
    along(
      [
        [80, 0.95],
        [800, 1],
        [1440, 0.7],
      ],
      130,
      i => pine(i + 11),
    ) +
    along([[430, 0.92]], 340, brokenSteps, ground - 4) +
    along(
      [
        [900, 1.3],
        [1050, 1.65],
        [1210, 1.4],
        [1350, 1.2],
      ],
      40,
      boundary,
      ground - 2,
    ) +
    haze(880, 120, '#b498d8', 0.42),
  212: () =>
    slopes(52) +
    along(
      [
        [30, 1.1],
        [760, 0.9],
        [1310, 1.15],
        [1400, 0.8],
      ],
      130,
      i => pine(i + 21),
    ) +
    along([[400, 0.95]], 300, bellPavilion, ground - 2) +
    along([[1030, 1]], 190, fallenBell, ground - 6) +
    haze(880, 120, '#a8b0d8', 0.42),
  // With indexes 0 to 2 the stacks have three, four and five books. The academy's upper hall sits
  // at -252, about where the lower one's roof ends (170 of wall and 84 of rise).
  411: () =>
    slopes(71) +
    along(
      [
        [740, 0.9],
        [1440, 1],
      ],
      130,
      i => pine(i + 31),
    ) +
    along([[390, 0.98]], 310, academy, ground - 2) +
    along([[1080, 0.98]], 200, brushes, ground - 2) +
    along(
      [
        [850, 0.9],
        [1330, 1],
        [1420, 0.8],
      ],
      70,
      books,
      ground - 2,
    ) +
    haze(880, 120, '#90a8d8', 0.42),
  // No hills here: the cliffs are the backdrop. Their outlines run 40 below zero and stand at
  // ground + 10, so their feet are sunk. Roads and hermitages are added after the rock they are
  // fastened to, the hermitages at heights of their own instead of the ground, and two hazes close
  // the scene where the others have one.
  412: () =>
    along(
      [
        [210, 1],
        [620, 0.86],
        [1010, 1.04],
        [1340, 0.8],
      ],
      240,
      precipice,
      ground + 10,
    ) +
    walkway(640, 40, 760) +
    walkway(540, 840, 1180) +
    along([[640, 1]], 130, hanging, 470) +
    along([[1010, 1.05]], 130, hanging, 420) +
    haze(860, 240, '#d8ccf0', 0.75) +
    haze(900, 100, '#c8bce8', 0.6),
  // The cart follows the crystals, so it stays in front where the two come close.
  413: () =>
    slopes(90) +
    along([[400, 1]], 340, pithead, ground - 2) +
    along([[1030, 1]], 110, winch, ground - 2) +
    along(
      [
        [30, 0.8],
        [790, 1],
        [1240, 1.15],
        [1420, 0.9],
      ],
      90,
      crystals,
      ground - 2,
    ) +
    along([[900, 0.95]], 90, cart, ground - 2) +
    haze(880, 120, '#c88098', 0.4),
};
