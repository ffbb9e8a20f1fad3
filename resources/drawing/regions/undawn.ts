/*
 * Draws the city region: an umbrella spanned over the night sky, storeyed towers, lanterns
 * standing on their strings and a crowd under umbrellas. `ribs` and `tower` compute their shapes,
 * while the other drawers mostly place fixed outlines. `undawn` joins them into layers, and
 * `along` hands each drawer the index of its place, which picks seed, height, tilt or colour.
 * Reordering a list of places therefore changes what stands there, not just where.
 */
import { umbrella } from '#drawing/motifs';
import { chance, clip, fill, glow, line, type Material, oval, paint, place } from '#drawing/paint';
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
  slabs,
  zenith,
} from './strip';

/** Undawn City: black towers under the ribs of the umbrella. Lanterns hang upside down; nobody here has seen a morning. */

export const lacquer: Material = ['#6a4a9a', '#38225e', '#180c34'];
export const eaves: Material = ['#b0406a', '#6e1e48', '#340c2c'];

/** The umbrella over the sky, seen from below. */
export function ribs(): string {
  // The hub lies above the upper edge, so the ribs come into the picture already spread.
  const top: [number, number] = [640, -120];
  // Must stay in order from left to right, since each panel of cloth is stretched between two
  // neighbours. The outermost ends lie beyond the sky's width of 1200.
  const ends: [number, number][] = [
    [-60, 700],
    [130, 800],
    [380, 860],
    [640, 870],
    [900, 860],
    [1130, 800],
    [1280, 700],
  ];
  // The curve of one rib from hub to end. For the end 380,860 the control points are 510,-80 and
  // 380,361.2.
  const bend = ([x, y]: [number, number]) =>
    `M${top[0]},${top[1]}C${top[0] + (x - top[0]) * 0.5},${top[1] + 40} ${x},${y * 0.42} ${x},${y}`;
  // Seven ends give six panels. After `slice(1)` the index `i` points at the end before the
  // current one.
  const cloth = ends
    .slice(1)
    .map(([x, y], i) => {
      const [lastX, lastY] = ends[i];
      // Down the left rib, along a hem that arches up between the ends, and back up the right rib.
      // The way back repeats the control points of `bend` in reverse; if `bend` changes, this must
      // follow, or cloth and rib drift apart.
      return fill(
        `${bend([lastX, lastY])}Q${(x + lastX) / 2},${(y + lastY) / 2 - 70} ${x},${y}C${x},${y * 0.42} ${top[0] + (x - top[0]) * 0.5},${top[1] + 40} ${top[0]},${top[1]}Z`,
        i % 2 ? '#7a1844' : '#5a1440',
        0.34,
      );
    })
    .join('');
  // The ribs come after all the cloth and cover its seams.
  return cloth + ends.map(end => line(bend(end), 13, '#180c34', 0.85) + line(bend(end), 4, '#a04a80', 0.6)).join('');
}

/** Storeys that grow narrower, each with its own roof. Only some people are at home. */
export function tower(storeys: number, seed: number): string {
  const next = chance(seed);
  let drawn = '';
  // From the bottom up, so that each wall stands in front of the roof ridge below it: a ridge lies
  // at `y - 100`, the next floor at `y - 92`.
  for (let i = 0; i < storeys; i++) {
    // Loses 9 per storey. Seven storeys, the tallest used here, leave 12 at the top; an eighth
    // would leave 3, and the roof's `half - 8` would turn negative and cross over itself.
    const half = 66 - i * 9;
    const y = -i * 92;
    // Two numbers per storey, left window first, whether lit or not. A taller tower with the same
    // seed therefore keeps its lower windows as they were.
    const lit = [next() < 0.5, next() < 0.6];
    drawn +=
      paint(`M${-half},${y}V${y - 74}H${half}V${y}Z`, lacquer, { outline: 4, outlineColour: '#120a2c', size: 0.8 }) +
      lit
        .map((on, k) => {
          const x = k ? half * 0.42 : -half * 0.42;
          return (
            (on ? glow(x, y - 36, 30, '#ff6a8a', 0.5) : '') +
            `<rect x="${x - 10}" y="${y - 52}" width="20" height="30" rx="3" fill="${on ? '#ff9aa0' : '#1c1038'}" stroke="#120a2c" stroke-width="3"/>`
          );
        })
        .join('') +
      paint(
        `M${-half - 34},${y - 70}C${-half - 8},${y - 76} ${-half + 2},${y - 92} ${-half + 8},${y - 100}H${half - 8}C${half - 2},${y - 92} ${half + 8},${y - 76} ${half + 34},${y - 70}L${half + 26},${y - 60}H${-half - 26}Z`,
        eaves,
        { outline: 4, outlineColour: '#120a2c', size: 0.5 },
      );
  }
  // The last ridge lies 8 above this and the spike starts 4 above it, so they overlap. For 3
  // storeys that is -276, with the ridge at -284 and the spike from -280 to -356.
  const top = -storeys * 92;
  return (
    drawn +
    paint(`M-7,${top - 4}L0,${top - 80}L7,${top - 4}Z`, 'gold', { outline: 3.5, outlineColour: '#120a2c', size: 0.3 })
  );
}

/** The lantern stands on its string. */
export const wrongLantern = () =>
  line('M0,0V-120', 6, outline) + line('M0,0V-120', 2.5, '#a04a80') + place(0, -150, 180, 0.95, lantern());

/** Somebody's shadow, kept from leaving. */
const pinnedShadow = () =>
  paint('M-8,0V-190H8V0Z', dim.wood, { outline: 4, size: 0.4 }) +
  fill(
    'M0,-176C16,-176 20,-160 12,-150C34,-142 44,-110 46,-84L30,-88L26,-20L14,-24L4,-14L-8,-24L-20,-16L-22,-90L-36,-82C-34,-112 -24,-142 -8,-150C-18,-162 -14,-176 0,-176Z',
    '#120826',
    0.9,
  ) +
  paint('M0,-154a8,8 0 1 0 .1,0Z', 'red', { outline: 3, size: 0.2, moon: false });

/**
 * Tilt and colour follow the same index and start again after three.
 */
const openUmbrella = (i: number) =>
  place(0, -26, [64, -58, 72][i % 3], 0.86, umbrella((['red', 'purple', 'hide'] as const)[i % 3]));

/** An umbrella with somebody under it. */
export const canopy = (i: number) =>
  place(
    0,
    0,
    [-9, 7, -4, 10][i],
    1,
    paint('M-7,120V-206H7V120Z', dim.wood, { outline: 4, size: 0.3 }) +
      paint(
        'M0,-184C120,-170 198,-84 208,16C178,-16 132,-16 106,16C74,-20 32,-20 0,16C-32,-20 -74,-20 -106,16C-132,-16 -178,-16 -208,16C-198,-84 -120,-170 0,-184Z',
        i % 2 ? dim.wood : dim.red,
        { inside: line('M0,-184V16M-6,-182C-70,-130 -96,-60 -106,16M6,-182C70,-130 96,-60 106,16', 5, '#340c2c', 0.7) },
      ),
  );

export const undawn: Region = {
  // The ribs are clipped because they run past both sides. `nightSky` already has a veil, but it
  // lies under them, so a second one in the same colour lets their tops fade as well.
  sky: () =>
    nightSky(['#0c0620', '#28104a', '#54206a', '#983a6e', '#d86a7c'], 47, '#9a5a9c') +
    clip('M0,0H1200V1334H0Z', ribs()) +
    zenith('#0c0620'),
  // The opacity sits on a group, so a tower fades as a whole and its overlapping walls and roofs
  // don't show through one another.
  far: () =>
    along(
      [
        [90, 0.5],
        [330, 0.62],
        [560, 0.46],
        [820, 0.66],
        [1080, 0.5],
        [1330, 0.6],
      ],
      110,
      i => `<g opacity=".55">${tower(5 + (i % 3), i + 60)}</g>`,
      830,
    ) +
    haze(800, 220, '#d06a90', 0.42) +
    hills({
      seed: 16,
      count: 9,
      base: 870,
      height: 110,
      width: 60,
      steepness: 3,
      colours: ['#4a1e5c', '#8a3a70', '#d080a8'],
    }) +
    haze(860, 160, '#b85a8a', 0.42),
  // The list of storeys is read by index without wrapping round: one more place needs one more
  // number.
  middle: () =>
    along(
      [
        [170, 0.95],
        [520, 0.8],
        [930, 1],
        [1290, 0.85],
      ],
      110,
      i => tower([4, 3, 5, 3][i], i + 7),
      ground - 2,
    ) +
    along(
      [
        [340, 1],
        [710, 0.9],
        [1110, 1],
      ],
      60,
      wrongLantern,
      ground - 6,
    ) +
    haze(880, 120, '#a8508c', 0.36),
  // The glints use the places of `middle`, merged from left to right: even entries are towers,
  // with wide pink spots, odd ones lanterns, with narrow orange ones. Move them together and keep
  // them alternating.
  near: () =>
    floor({
      surface: ['#6a3f80', '#432660', '#1e1038'],
      marks:
        slabs(51, ['#74488c', '#63397a', '#80529a'], '#f0b0e0', 0.7) +
        // the lacquer gives the lights back
        [170, 340, 520, 710, 930, 1110, 1290]
          .map(
            (x, i) =>
              oval(x, ground + 34, i % 2 ? 26 : 44, 16, i % 2 ? '#ff9a5a' : '#ff8ab0', 0.2) +
              oval(x, ground + 62, i % 2 ? 18 : 30, 9, i % 2 ? '#ffd08a' : '#ffb0d0', 0.16),
          )
          .join(''),
      kerb: ['#c07ac0', '#2c1648'],
      bank: ['#40205a', '#22103c'],
      edge: scatter(
        23,
        70,
        12,
        (x, next) =>
          `<circle cx="${x}" cy="${(ground + 118 + next() * 120).toFixed(0)}" r="${(1.5 + next() * 2.4).toFixed(1)}" fill="#e0405a" fill-opacity=".6"/>`,
      ),
    }) +
    along(
      [
        [250, 0.9],
        [800, 0.8],
        [1390, 0.9],
      ],
      70,
      openUmbrella,
      ground + 26,
    ) +
    along([[1020, 0.9]], 60, pinnedShadow, ground + 16),
  // `canopy` knows four tilts, one for each place here, so a fifth place needs a fifth tilt. The
  // poles run past the lower edge. The reach of 210 covers the half width of 208; the first
  // umbrella sticks out on the left and is repeated on the right.
  front: () =>
    // people who came to see the show, and still wait for its end
    along(
      [
        [150, 1],
        [520, 0.8],
        [840, 1.05],
        [1230, 0.9],
      ],
      210,
      canopy,
      height - 65,
    ),
  // The closed leaves are plain rectangles cut to the round opening by the same path that fills it
  // dark, so both copies must change together. The gold lozenge lies outside the clip, over the
  // gap between the leaves, and the roof comes last to cover the top of the wall.
  door: open =>
    paint('M-126,0V-216H126V0Z', lacquer, {
      outline: 5,
      outlineColour: '#120a2c',
      inside: line('M-112,-14V-202H112V-14', 4, '#f0b940', 0.55),
    }) +
    paint('M0,-198a92,92 0 0 1 70,152V0H-70V-46A92,92 0 0 1 0,-198Z', 'gold', { outline: 4, size: 0.6 }) +
    fill('M0,-186a80,80 0 0 1 58,136V0H-58V-50A80,80 0 0 1 0,-186Z', '#120826') +
    (open
      ? glow(0, -90, 88, '#ff4a8a', 0.7)
      : clip(
          'M0,-186a80,80 0 0 1 58,136V0H-58V-50A80,80 0 0 1 0,-186Z',
          paint('M-90,0V-190H-2V0Z', eaves, { outline: 4, size: 0.8 }) +
            paint('M2,0V-190H90V0Z', eaves, { outline: 4, size: 0.8 }) +
            line('M-40,-150V-20M40,-150V-20', 4, '#340c2c'),
        ) +
        paint('M0,-122L26,-96L0,-70L-26,-96Z', 'gold', {
          outline: 4,
          size: 0.4,
          inside: oval(0, -96, 8, 8, '#6e1e48'),
        })) +
    paint('M-130,-206C-104,-214 -92,-234 -88,-250H88C92,-234 104,-214 130,-206L118,-194H-118Z', eaves, {
      outline: 4.5,
      outlineColour: '#120a2c',
      size: 0.6,
    }),
};
