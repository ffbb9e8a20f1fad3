/*
 * Draws five city scenes as SVG markup, each from a function in the exported table that returns a
 * fresh string. Small builders make one stall, figure, umbrella or building around its own zero,
 * and along repeats them over the strip, giving each an index. The builders turn that index into
 * variety with remainders, so the same index gives the same colours, goods and tilt on every call.
 * Only the two rows of parasols bypass along: they compute their own positions and go through
 * wrapped. Order of addition is depth, and haze closes every scene.
 */
import { bell, gourd, umbrella } from '#drawing/motifs';
import { fill, glow, line, type Material, oval, paint, place } from '#drawing/paint';
import { along, dim, ground, haze, outline, width } from '#drawing/regions/strip';
import { canopy, eaves, lacquer, tower } from '#drawing/regions/undawn';
import { lantern, wrapped } from '#drawing/scenery';
import { beam, hall, lattice, lionOn, post, rope, steps } from './parts';

/** The places of Undawn City. */

const bone: Material = ['#c4a4cc', '#7e6098', '#44285e'];
/**
 * Two of its tones are repeated as literals: '#9a5c5c' in the crosses of the banisters, '#4c2444'
 * on the pawnshop's coin and the palace door.
 */
const gilded: Material = ['#e8b878', '#9a5c5c', '#4c2444'];
/**
 * Booths, parasols and giant umbrellas pick from it with a fixed i % 4. A fifth cloth would not be
 * used until those change, and with fewer than four some would get undefined.
 */
const cloths: Material[] = [
  dim.red,
  ['#c87a5a', '#8a3e4a', '#4a1a3a'],
  ['#8a7ac8', '#4e4490', '#281e5a'],
  ['#6aa8a0', '#35707e', '#1c3c58'],
];

/** It opens at midnight. It is always midnight. */
const booth = (i: number) => {
  const cloth = cloths[i % 4];
  // Functions, not drawings: they are called when the goods are laid out. The start moves with the
  // booth, so booth 0 shows gourd, bell, umbrella and booth 1 bell, umbrella, gourd. The second
  // gourd makes the list as long as its remainder of 4.
  const goods = [gourd, bell, umbrella, gourd];
  // Six strips make the awning, cloth and pale in turn, so three of each.
  const scallops = Array.from({ length: 6 }, (_, k) => {
    // Strip 0 runs from -156 to -104 and strip 5 from 104 to 156; each right edge is the next
    // one's left. The top edge is drawn in to 0.86, about 134, which gives the awning its slope.
    // The 26 in the arc is half of 52, so the two have to change together.
    const [left, right] = [-156 + k * 52, -104 + k * 52];
    return paint(
      `M${left * 0.86},-276H${right * 0.86}L${right},-206A26,20 0 0 1 ${left},-206Z`,
      k % 2 ? ['#d8c0c8', '#a08aa8', '#5e4a78'] : cloth,
      { outline: 3.5, outlineColour: outline, size: 0.5 },
    );
  });
  // From back to front: posts, the dark inside and its light, goods, counter, awning, lanterns.
  // The goods must come before the counter, whose top at -92 hides whatever of them hangs lower.
  return (
    post(-138, 8, -250, 7) +
    post(138, 8, -250, 7) +
    fill('M-134,-250H134V0H-134Z', '#1e0f38', 0.75) +
    glow(0, -150, 180, '#ffa04a', 0.6) +
    [-84, 0, 84].map((x, k) => place(x, -128, 0, 0.66, goods[(k + i) % 4]())).join('') +
    paint('M-150,-92H150V6H-150Z', ['#8a4a6a', '#5a2a54', '#2c1238'], {
      outline: 4.5,
      outlineColour: outline,
      size: 0.7,
      inside: line('M-150,-74H150M-75,-74V6M0,-74V6M75,-74V6', 4, '#2c1238'),
    }) +
    scallops.join('') +
    [-110, 110].map(x => place(x, -176, 180, 0.66, lantern())).join('')
  );
};

/**
 * Baskets are 38 high and set 42 apart, so three take up the heights to -126, where the lid
 * begins. Another basket means raising the lid by 42.
 */
const steamer = () =>
  [0, 1, 2]
    .map(i =>
      place(
        0,
        -i * 42,
        0,
        1,
        paint('M-66,0V-38H66V0Z', ['#c8a07c', '#8a5c5c', '#4a2c48'], {
          outline: 4,
          outlineColour: outline,
          size: 0.5,
          inside: line('M-66,-19H66', 4, '#4a2c48'),
        }),
      ),
    )
    .join('') +
  paint('M-70,-126C-50,-156 50,-156 70,-126Z', ['#c8a07c', '#8a5c5c', '#4a2c48'], {
    outline: 4,
    outlineColour: outline,
    size: 0.5,
  });

/** A man, a woman, a crooked one: what is left when the owner has gone home. */
const shadow = (i: number) =>
  fill(
    [
      'M0,0C16,2 20,18 12,28C34,36 44,68 46,94L30,90L28,170L14,164L4,176L-8,164L-20,172L-22,88L-36,96C-34,66 -24,36 -8,28C-18,16 -14,0 0,0Z',
      'M0,0C18,0 22,20 12,30C30,40 34,70 30,90L48,176L26,166L8,178L-10,166L-30,178L-46,170L-28,90C-34,70 -28,40 -10,30C-22,18 -16,0 0,0Z',
      'M10,0C28,4 26,26 16,30C30,50 30,80 20,100L34,166L16,160L4,172L-10,158L-24,166L-18,100C-40,96 -44,70 -34,56C-24,38 -10,34 0,28C-8,14 -2,-2 10,0Z',
    ][i % 3],
    '#0e0620',
    0.92,
  );

/**
 * The height follows the sagging rope roughly: figures at 54 hang at about -281, those at 160 at
 * about -288, as the rope rises towards the posts. The red pegs reach far enough up to cross it.
 * There are three figures for four places, so the first and the last on a line are the same.
 */
const washing = (i: number) =>
  post(-230, 8, -320, 8) +
  post(230, 8, -320, 8) +
  rope('M-240,-312Q0,-262 240,-312', '#c08ab0', 4) +
  [-160, -54, 54, 160]
    .map((x, k) =>
      place(
        x,
        -292 + Math.abs(x) * -0.06 + 14,
        [4, -3, 3, -5][k],
        1.12,
        shadow(k + i) + paint('M-6,-12H6V10H-6Z', dim.red, { outline: 3, outlineColour: outline, size: 0.2 }),
      ),
    )
    .join('');

/** The counter is higher than any customer, and the sign is a coin with nobody in it. */
const pawnshop = () =>
  steps(300, 2, 14, lacquer) +
  place(
    0,
    -28,
    0,
    1,
    hall({
      half: 250,
      tall: 236,
      rise: 92,
      tiles: eaves,
      wall: lacquer,
      column: gilded,
      columns: 4,
      inside:
        glow(0, -150, 250, '#ff8ab0', 0.45) +
        fill('M-250,-110H250V0H-250Z', '#2c1648') +
        fill('M-250,-118H250V-106H-250Z', '#c07a8a') +
        [-200, -150, -100, -50, 0, 50, 100, 150, 200].map(x => line(`M${x},-236V-118`, 6, '#180c34')).join('') +
        place(-30, -176, 0, 0.7, shadow(0)),
    }) +
      place(
        0,
        -292,
        0,
        1,
        hall({
          half: 120,
          tall: 60,
          rise: 70,
          over: 70,
          tiles: eaves,
          wall: lacquer,
          column: gilded,
          columns: 2,
          inside: lattice(0, -26, 150, 32, '#ff9aa0'),
        }),
      ),
  ) +
  post(330, 8, -360, 9) +
  rope('M280,-348H380M330,-340V-300', '#c08ab0', 5) +
  paint('M330,-304a76,76 0 1 0 .1,0Z', gilded, {
    outline: 5,
    outlineColour: outline,
    size: 0.8,
    inside: line('M330,-290a62,62 0 1 0 .1,0', 4, '#4c2444'),
  }) +
  fill('M306,-252H354V-204H306Z', '#180c34');

/**
 * The pole is painted first and its head at -58 disappears under the cloth, which starts at -70.
 */
const parasol = (i: number) =>
  post(0, 62, -58, 3.5) +
  paint(
    'M0,-70C52,-64 88,-28 92,12C78,0 60,0 47,12C32,-2 15,-2 0,12C-15,-2 -32,-2 -47,12C-60,0 -78,0 -92,12C-88,-28 -52,-64 0,-70Z',
    cloths[i % 4],
    {
      outline: 4,
      outlineColour: outline,
      size: 0.6,
      inside:
        line('M0,-70V12M-2,-70C-28,-50 -42,-22 -47,12M2,-70C28,-50 42,-22 47,12', 3, '#340c2c', 0.7) +
        line('M-78,-20C-40,-34 40,-34 78,-20', 4, '#f0b940', 0.5),
    },
  );

/** They hang over the street, so that nobody asks about the sky. */
const overhead = () =>
  [330, 424]
    .map((y, row) => {
      // Two equal dips, each half the strip wide. A curve of this kind sinks only half as far as
      // its control point, so the 70 gives a sag of 35. Both ends go 10 beyond the strip, out of
      // sight.
      const string = rope(
        `M-10,${y}Q${width / 4},${y + 70} ${width / 2},${y}Q${(width * 3) / 4},${y + 70} ${width + 10},${y}`,
        '#a04a80',
        3,
      );
      // Seven parasols on each rope, painted after it.
      const hung = Array.from({ length: 7 }, (_, i) => {
        // They hang 214 apart. The second row is shifted by 107, half of that, so its parasols
        // fill the gaps of the first.
        const x = 60 + row * 107 + i * 214;
        // A sine stands in for the curve of the rope: 0 where it is tied, 35 in the middle of each
        // dip. Both numbers belong to the rope above, so a deeper rope needs a bigger 35 here.
        const sag = 35 * Math.sin(((x % (width / 2)) / (width / 2)) * Math.PI);
        // The sag is taken from x and not from at, so the height stays the same wherever wrapped
        // has it drawn. The extra 70 brings the top of the cloth to the rope. Tilts go from -12 to
        // 12 in steps of 4; since 5 and 7 share no factor, the seven in a row all differ. Stepping
        // the cloth by 3 out of 4 keeps neighbours in different colours.
        return wrapped(x, 110, width, at =>
          place(at, y + sag + 70, ((i * 5 + row * 3) % 7) * 4 - 12, 1, parasol(i * 3 + row)),
        );
      });
      return string + hung.join('');
    })
    .join('');

/** An umbrella for a family of twelve, leaning on the wall. */
const giantUmbrella = (i: number) =>
  place(
    0,
    -150,
    i % 2 ? -9 : 8,
    1,
    post(0, 160, -150, 9) +
      paint(
        'M0,-190C150,-176 250,-80 262,30C226,-6 168,-6 134,30C94,-14 40,-14 0,30C-40,-14 -94,-14 -134,30C-168,-6 -226,-6 -262,30C-250,-80 -150,-176 0,-190Z',
        cloths[i % 4],
        {
          outline: 5,
          outlineColour: outline,
          inside:
            line('M0,-190V30M-6,-190C-80,-130 -120,-60 -134,30M6,-190C80,-130 120,-60 134,30', 5, '#340c2c', 0.7) +
            line('M-226,-70C-120,-110 120,-110 226,-70', 8, '#f0b940', 0.6) +
            [-170, -66, 66, 170]
              .map(x => oval(x, -36 - (Math.abs(x) < 100 ? 26 : 0), 17, 17, '#f0c8a8', 0.75))
              .join(''),
        },
      ),
  );

/** A rib of the great umbrella, as thick as a house. The gallery was built between them, and sways with the wind. */
const rib = (i: number) =>
  place(
    0,
    0,
    0,
    [i % 2 ? -1 : 1, 1],
    paint(
      'M-150,10C-170,-200 -110,-420 30,-560C70,-596 120,-620 176,-636C120,-570 20,-440 -20,-280C-50,-170 -66,-80 -66,10Z',
      bone,
      {
        outline: 5.5,
        outlineColour: outline,
        inside:
          line('M-130,-10C-140,-200 -80,-400 50,-540', 6, '#5a3c78', 0.6) +
          line(
            'M-150,-90H-60M-150,-170L-60,-160M-140,-260L-36,-240M-118,-350L-6,-320M-80,-440L40,-400',
            5,
            '#5a3c78',
            0.55,
          ),
      },
    ) + paint('M-168,10V-34H-50V10Z', gilded, { outline: 4.5, outlineColour: outline, size: 0.5 }),
  );

/**
 * Posts stand 110 apart and the crosses are centred halfway between them, 40 to either side, which
 * leaves 8 free next to each post. They span exactly from the lower edge of the top rail, -84, to
 * that of the lower one, -36.
 */
const banisters = () =>
  [-330, -220, -110, 0, 110, 220, 330].map(x => post(x, 6, -96, 7, gilded)).join('') +
  beam(-350, 350, -96, 12, gilded) +
  beam(-350, 350, -44, 8, gilded) +
  [-275, -165, -55, 55, 165, 275]
    .map(x => line(`M${x - 40},-84L${x + 40},-36M${x + 40},-84L${x - 40},-36`, 4, '#9a5c5c'))
    .join('');

/**
 * Lanterns with an odd index hang 50 lower, at -250 instead of -300.
 */
const hanging = (i: number) => rope('M0,-640V-330', '#a04a80', 3) + place(0, -300 + (i % 2) * 50, 180, 1.1, lantern());

/** Nobody has opened the curtains since it was built. */
const palace = () =>
  // behind it the sun that isn't let in
  glow(0, -520, 290, '#ff5a6a', 0.9) +
  `<circle cy="-520" r="220" fill="#1a0a2c" stroke="#ff8a7a" stroke-width="9"/>` +
  steps(430, 5, 18, ['#a07ab8', '#5c3c80', '#2c1650']) +
  place(
    0,
    -90,
    0,
    1,
    hall({
      half: 320,
      tall: 170,
      rise: 96,
      over: 80,
      tiles: eaves,
      wall: lacquer,
      column: dim.red,
      columns: 8,
      inside:
        glow(0, -70, 260, '#ff6a7a', 0.5) +
        [-230, -138, 138, 230].map(x => lattice(x, -76, 52, 96, '#ff9a8a')).join('') +
        paint('M-74,0V-146H74V0Z', gilded, {
          outline: 4.5,
          outlineColour: outline,
          size: 0.7,
          inside:
            line('M0,-146V0', 5, '#4c2444') +
            [-50, -24, 24, 50]
              .map(x => [-120, -90, -60, -30].map(y => oval(x, y, 4.5, 4.5, '#ffd88a')).join(''))
              .join(''),
        }),
    }) +
      place(
        0,
        -270,
        0,
        1,
        hall({
          half: 200,
          tall: 92,
          rise: 84,
          over: 84,
          tiles: eaves,
          wall: lacquer,
          column: dim.red,
          columns: 6,
          inside: [-120, -40, 40, 120].map(x => lattice(x, -42, 44, 48, '#ff9a8a')).join(''),
        }),
      ) +
      place(0, -450, 0, 1, paint('M-9,0L0,-70L9,0Z', 'gold', { outline: 4, outlineColour: outline, size: 0.3 })),
  );

/**
 * Two steps of 16 carry the lion, hence its -32.
 */
const guard = () => steps(60, 2, 16, ['#a07ab8', '#5c3c80', '#2c1650']) + lionOn(0, -32, 2.2);

/**
 * The flame is painted after the bowl, its lower end at about -465 and so in front of the bowl's
 * rim. With the tip it reaches to about -549, well above the shaft's end at -420.
 */
const column = () =>
  paint('M-40,8V-26H-26V-420H-44V-452H44V-420H26V-26H40V8Z', dim.red, {
    outline: 5,
    outlineColour: outline,
    size: 0.7,
    inside: line(
      'M-26,-60C10,-90 30,-130 -20,-170C-40,-210 30,-240 20,-290C0,-340 -30,-350 20,-400',
      10,
      '#f0b940',
      0.65,
    ),
  }) +
  glow(0, -490, 80, '#ff8a35', 0.7) +
  paint('M-34,-456C-30,-484 30,-484 34,-456Z', dim.iron, { outline: 4, outlineColour: outline, size: 0.3 }) +
  place(
    0,
    -500,
    0,
    0.8,
    fill(
      'M0,44C-24,38 -32,12 -21,-10C-17,-1 -11,0 -8,-2C-17,-26 -4,-48 9,-61C7,-42 22,-35 26,-14C43,-7 37,34 0,44Z',
      '#ff8a2a',
    ) + fill('M0,44C-14,38 -16,16 -4,-4C10,8 22,26 0,44Z', '#ffe27a'),
  );

export const undawnPlaces = {
  // Indexes 0 to 3 give each booth a cloth of its own. The steamer stands in the widest gap,
  // between the second booth and the third.
  261: () =>
    along(
      [
        [160, 1],
        [480, 1.04],
        [1010, 1],
        [1320, 1.02],
      ],
      170,
      booth,
      ground - 2,
    ) +
    along([[746, 1.1]], 80, steamer, ground - 2) +
    haze(880, 120, '#c07090', 0.34),
  // The tower takes fixed values, whatever index it is given. In the pawnshop two steps of 14 make
  // the 28 by which the house is raised, and the coin's square hole is centred on the coin, at 330
  // and -228; move them together.
  262: () =>
    along([[800, 0.8]], 110, () => tower(4, 27), ground - 6) +
    along([[340, 1]], 420, pawnshop, ground - 2) +
    along([[1130, 1.08]], 250, washing, ground - 2) +
    haze(880, 120, '#a878b8', 0.36),
  // The parasols are added first, so the big umbrellas and canopies stand in front of them. The
  // umbrella's pole ends 10 below its zero, which puts its foot a little into the ground.
  461: () =>
    overhead() +
    along(
      [
        [270, 0.9],
        [1040, 1],
      ],
      280,
      giantUmbrella,
      ground + 6,
    ) +
    along(
      [
        [660, 0.8],
        [1400, 0.85],
      ],
      220,
      i => canopy(i),
      ground - 90,
    ) +
    haze(880, 120, '#b070a8', 0.36),
  // Ribs with an odd index are mirrored, so each pair bends together into an arch: tips from 180
  // and 560 come to 356 and 384. Lanterns and banisters sit at 370 and 1120, the middle of each
  // pair, and have to move with the ribs. The banisters come last, in front of both.
  462: () =>
    along(
      [
        [180, 1],
        [560, 1],
        [930, 1],
        [1310, 1],
      ],
      190,
      rib,
      ground - 2,
    ) +
    along(
      [
        [370, 1],
        [1120, 1],
      ],
      40,
      hanging,
      ground - 60,
    ) +
    along(
      [
        [370, 1],
        [1120, 1],
      ],
      360,
      banisters,
      ground - 2,
    ) +
    haze(880, 120, '#c8a0d0', 0.36),
  // The palace's five steps of 18 are the 90 by which its halls are raised. The lion at 1200
  // stands exactly between the columns at 1010 and 1390, and is added after them.
  463: () =>
    along([[480, 0.96]], 440, palace, ground - 2) +
    along(
      [
        [1010, 1],
        [1390, 1],
      ],
      60,
      column,
      ground - 2,
    ) +
    along([[1200, 1.1]], 110, guard, ground - 2) +
    haze(880, 120, '#c06078', 0.36),
};
