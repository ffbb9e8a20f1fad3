/*
 * Paints a cavern as five layers, each a function that returns a string of SVG. Within a layer,
 * later terms cover earlier ones, so things hang or stand first and the rock that hides their ends
 * follows. The shapes take an index or a seed from `along` and the layer functions, and keep no
 * state between calls. Gradients travel as a pair: the definition has to be in the same output as
 * the shape that uses its url.
 */
import { cash } from '#drawing/motifs';
import { chance, fill, glow, inDrawing, line, linear, type Material, oval, paint, place } from '#drawing/paint';
import { along, dim, floor, grass, ground, haze, height, outline, type Region, scatter, width } from './strip';

/** The Abyss: a pagoda built downwards, roof first. Whatever bit the founders was thrown in here. */

const rock: Material = ['#8a68c0', '#523a86', '#28184e'];
const eaves: Material = ['#6fd0c0', '#2a7a88', '#164058'];

/** Hangs from the ceiling with its spire down. */
function downwardPagoda(storeys: number): string {
  let drawn = '';
  for (let i = 0; i < storeys; i++) {
    // Each storey is 13 narrower on both sides: 88, 75, 62, 49, 36. Six storeys are the limit,
    // since the seventh would be 10 wide to a side and the eaves, which draw in by 12, would cross
    // over. The callers ask for 3 to 5.
    const half = 88 - i * 13;
    const y = i * 92;
    // The eaves reach down to y + 104, 12 past the start of the next storey, whose wall is painted
    // later and covers the overlap. They close at half - 12, one unit wider than that wall.
    drawn +=
      paint(`M${-half},${y}V${y + 78}H${half}V${y}Z`, ['#7a62b0', '#45327a', '#221545'], {
        outline: 4,
        outlineColour: outline,
        size: 0.8,
      }) +
      glow(0, y + 40, 34, '#ffb04a', 0.4) +
      `<rect x="${-half * 0.6}" y="${y + 22}" width="22" height="34" fill="#ffce5e" stroke="${outline}" stroke-width="3"/><rect x="${half * 0.6 - 22}" y="${y + 22}" width="22" height="34" fill="#ffce5e" stroke="${outline}" stroke-width="3"/>` +
      paint(
        `M${-half - 40},${y + 66}C${-half - 10},${y + 74} ${-half + 4},${y + 90} ${-half + 12},${y + 104}H${half - 12}C${half - 4},${y + 90} ${half + 10},${y + 74} ${half + 40},${y + 66}L${half + 30},${y + 58}H${-half - 30}Z`,
        eaves,
        { outline: 4, outlineColour: outline, size: 0.5 },
      );
  }
  // For three storeys this is 276. The spire starts 8 lower at 284, while the last eaves end at
  // 288, so no gap shows.
  const foot = storeys * 92;
  return drawn + paint(`M-9,${foot + 8}L0,${foot + 90}L9,${foot + 8}Z`, 'gold', { outline: 3.5, size: 0.3 });
}

/**
 * Seven steps that stray up to 35 sideways but drop at least 24 each, so a vein never climbs. One
 * path is stroked three times, from wide and faint to thin and bright, which makes it shine.
 */
const jadeVein = (seed: number) => {
  const next = chance(seed);
  let path = 'M0,0';
  for (let i = 0; i < 7; i++) path += `l${((next() - 0.5) * 70).toFixed(1)},${(24 + next() * 30).toFixed(1)}`;
  return line(path, 16, '#3fcf9a', 0.2) + line(path, 6, '#4fd8a8', 0.75) + line(path, 2, '#d8ffe8', 0.9);
};

const stalagmite = (i: number) =>
  paint(i % 2 ? 'M-46,6L-22,-120L-10,-86L4,-170L26,-60L44,6Z' : 'M-60,6L-30,-70L-14,-46L2,-110L22,-40L54,6Z', rock, {
    outline: 4,
    outlineColour: outline,
  });

/**
 * Odd and even ropes bend in opposite ways, and each is 40 longer than the one before. The same
 * curve is drawn twice, 9 and 4.4 wide, which leaves a dark rim of 2.3 on both sides; the two
 * paths must stay equal.
 */
const rope = (i: number) =>
  line(`M0,0C${i % 2 ? 14 : -12},200 ${i % 2 ? -10 : 12},420 0,${560 + i * 40}`, 9, outline) +
  line(`M0,0C${i % 2 ? 14 : -12},200 ${i % 2 ? -10 : 12},420 0,${560 + i * 40}`, 4.4, '#b98a9a');

/** A heap of things that looked harmless. */
const treasure = () =>
  glow(0, -24, 80, '#ffd65a', 0.45) +
  paint('M-96,8C-70,-40 -30,-34 -14,-56C6,-70 34,-44 56,-36C80,-26 92,-4 98,8Z', ['#ffe9a0', '#d89a3c', '#7e4a3a'], {
    outline: 4,
  }) +
  [
    [-58, -8, -20],
    [-22, -30, 10],
    [20, -34, 30],
    [54, -10, -10],
    [0, -4, 0],
  ]
    .map(([x, y, turn]) => place(x, y, turn, [0.34, 0.26], cash()))
    .join('') +
  place(34, -50, 24, 1, paint('M-6,10V-46H6V10Z', dim.cloth, { outline: 3.5, size: 0.3 })) +
  place(-44, -34, -14, 1, paint('M-14,0C-22,-22 22,-22 14,0L8,12H-8Z', 'jade', { outline: 3.5, size: 0.3 }));

export const abyss: Region = {
  sky: () => {
    const depth = linear([
      [0, '#1c1040'],
      [0.35, '#33206a'],
      [0.65, '#4a3a8a'],
      [1, '#2a1c58'],
    ]);
    return (
      `${depth.definition}<rect width="1200" height="${height}" fill="${depth.url}"/>` +
      glow(600, 40, 420, '#a8b4ff', 0.5) +
      oval(600, -30, 210, 110, '#dfe6ff', 0.5) +
      scatter(61, 50, 4, (x, next) =>
        oval(x * 0.8, Math.round(next() * 860), 1.6 + next() * 2, 1.6 + next() * 2, '#b8ffe0', 0.3 + next() * 0.4),
      )
    );
  },
  // The opacity sits on the group, so a pagoda fades as a whole and its overlapping parts don't
  // show through.
  far: () =>
    along(
      [
        [220, 0.62],
        [760, 0.78],
        [1240, 0.58],
      ],
      150,
      i => `<g opacity=".6">${downwardPagoda(4 + (i % 2))}</g>`,
      -30,
    ) +
    rockWall(830, 240, 3, ['#5a4a9c', '#7a6ab8', '#8f80d0']) +
    haze(820, 200, '#8a78d0', 0.4),
  // The ceiling reaches down to at least 50 along its teeth, exactly where these pagodas begin, so
  // it has to come after them.
  middle: () =>
    along(
      [
        [440, 0.95],
        [1060, 1.05],
      ],
      150,
      i => downwardPagoda(3 + i),
      50,
    ) +
    along(
      [
        [120, 1],
        [690, 0.9],
        [1330, 1],
      ],
      20,
      rope,
      0,
    ) +
    // Everything hangs out of the dark above.
    ceiling() +
    rockWall(ground + 6, 150, 7, ['#2c1e5c', '#4a3a88', '#8a74d0']) +
    along(
      [
        [250, 0.9],
        [820, 1],
        [1400, 0.8],
      ],
      70,
      stalagmite,
      ground - 4,
    ) +
    along(
      [
        [560, 0.7],
        [1180, 0.8],
      ],
      60,
      i => jadeVein(i + 4),
      ground - 210,
    ) +
    haze(880, 120, '#8a74cc', 0.4),
  near: () =>
    floor({
      surface: ['#6e589e', '#473478', '#21154a'],
      marks:
        scatter(71, 46, 60, (x, next) =>
          fill(
            `M${x - 30},${ground + 14 + next() * 58}l20,-7l28,3l14,9l-22,8l-32,-3Z`,
            next() < 0.5 ? '#7f6ab0' : '#3a2866',
            0.55,
          ),
        ) +
        scatter(73, 9, 60, (x, next) => {
          // Kept in a constant because it draws from `next`: written out twice, the halo and the
          // vein would lie at different heights.
          const path = `M${x - 40},${ground + 20 + next() * 40}l20,8l16,-6l22,10`;
          return line(path, 9, '#3fcf9a', 0.2) + line(path, 3.6, '#5fe0b0', 0.8);
        }),
      kerb: ['#a892e0', '#2c1c58'],
      bank: ['#3c2a6a', '#221644'],
      edge: grass(75, ['#2a8a80', '#1c6670', '#4ab098'], 16),
    }) +
    along(
      [
        [380, 0.85],
        [1130, 0.9],
      ],
      100,
      treasure,
      ground + 22,
    ),
  // The feet are 30 below the lower edge of the picture, so only the upper parts rise into view.
  // The fourth, 170 tall at scale 1.8, shows about 276.
  front: () =>
    along(
      [
        [180, 1.7],
        [330, 1.1],
        [560, 1.4],
        [900, 1.8],
        [1010, 1.2],
        [1300, 1.6],
      ],
      70,
      stalagmite,
      height + 30,
    ),
};

/** A jagged wall of rock from `top` down. */
function rockWall(base: number, tall: number, seed: number, [shade, body, rim]: readonly string[]): string {
  const next = chance(seed);
  // Every peak has between 35% and 100% of `tall`; for 240 that is 84 to 240.
  const heights = Array.from({ length: 25 }, () => tall * (0.35 + next() * 0.65));
  // A peak every 60, each with a shoulder 34 further on and 12 lower.
  const edge = heights
    .map((rise, i) => `L${i * 60},${(base - rise).toFixed(0)}L${i * 60 + 34},${(base - rise + 12).toFixed(0)}`)
    .join('');
  const tone = linear(
    [
      [0, body],
      [1, shade],
    ],
    [0, base - tall, 0, base],
    inDrawing,
  );
  // The left end takes the height of the last shoulder and the right end that of the first peak,
  // so the edge closes like a loop. The 24 is the last index of the 25 heights.
  return `${tone.definition}<path d="M-20,${base + 40}L-20,${(base - heights[24] + 12).toFixed(0)}${edge}L${width + 20},${(base - heights[0]).toFixed(0)}V${base + 40}Z" fill="${tone.url}" stroke="${rim}" stroke-opacity=".4" stroke-width="5" stroke-linejoin="round"/>`;
}

function ceiling(): string {
  const next = chance(91);
  let edge = '';
  // Each tooth takes 100: shallow at 20, its tip between 110 and 230 deep at 50, shallow again at
  // 78.
  for (let i = 0; i < 15; i++)
    edge += `L${i * 100 + 20},${50 + next() * 50}L${i * 100 + 50},${(110 + next() * 120).toFixed(0)}L${i * 100 + 78},${60 + next() * 40}`;
  return `<path d="M-20,-20V70${edge}L${width + 20},70V-20Z" fill="#1c1040" stroke="#6a52b0" stroke-opacity=".6" stroke-width="5" stroke-linejoin="round"/>`;
}
