/*
 * Turns a gem name and a quality into SVG markup for one jade. The name picks three tones and a
 * sign path from one table; the quality decides the size of the stone, its facets, its setting and
 * its lights. The helpers return strings that jade joins, and since later markup covers earlier
 * markup, the order of joining is the order of layers. The inlay gradients and the sparkle are
 * constants set up below jade, so jade must not be called until the module has finished loading.
 */
import {
  clip,
  type Definition,
  fill,
  glow,
  ink,
  line,
  linear,
  type Material,
  type MaterialName,
  materials,
  paint,
  place,
  round,
} from './paint';

/** Jades: eight-sided stones with a carved sign. The sign names the stat, the cut and the setting name the quality. */

interface Gem {
  /**
   * Three tones in the order light, base, dark; jade unpacks them by position.
   */
  of: Material;
  /** The carved sign in a box of 48 around 0,0; crossing areas are holes. */
  sign: string;
  /** Gold would not show on this stone: its sign is inlaid with cinnabar. */
  pale?: boolean;
}

const stone = (of: MaterialName) => materials[of];

/**
 * Checked with satisfies rather than annotated as a Record, so the keys stay literal and GemName
 * follows this table: a new entry extends the type by itself.
 */
const gems = {
  attack: { of: ['#ff9a8a', '#e0303a', '#7a1238'], sign: 'M0,-24L8,-14V10H16V17H4V25H-4V17H-16V10H-8V-14Z' },
  defence: {
    of: ['#9aa6ff', '#4a55b8', '#24265e'],
    sign: 'M0,-24L21,-12V12L0,24L-21,12V-12ZM0,-16L-14,-8V8L0,16L14,8V-8ZM0,-8L7,-4V4L0,8L-7,4V-4Z',
  },
  hp: {
    of: stone('pink'),
    sign: 'M1,-25C9,-14 24,-10 23,6C22,17 12,22 4,20L0,25L-4,20C-12,22 -22,17 -23,6C-24,-10 -8,-14 1,-25ZM2,-15C-6,-5 -8,6 -1,15C-3,6 -2,-5 2,-15Z',
    pale: true,
  },
  melee: {
    of: stone('hide'),
    sign: 'M-20,-8V-15C-20,-21 -11,-21 -11,-16C-10,-22 -1,-22 -1,-16C0,-22 9,-22 9,-16C10,-21 19,-20 19,-14V4C19,16 12,22 0,22C-12,22 -20,15 -20,2H4V-4H-20Z',
  },
  artifact: {
    of: ['#fff0a8', '#eeb02e', '#97501e'],
    sign: 'M0,-24C4,-24 6,-20 4,-17C18,-13 14,2 17,10L22,16H-22L-17,10C-14,2 -18,-13 -4,-17C-6,-20 -4,-24 0,-24ZM-6,19H6C6,26 -6,26 -6,19Z',
    pale: true,
  },
  spell: {
    of: stone('paper'),
    sign: 'M-20,-18C-6,-24 8,-16 22,-22C20,-12 8,-8 2,-6C14,-6 18,4 8,10C-2,16 -12,12 -16,22C-22,12 -14,4 -4,2C4,0 2,-4 -6,-4C-14,-4 -22,-8 -20,-18Z',
    pale: true,
  },
  metal: {
    of: stone('steel'),
    sign: 'M0,-23A23,23 0 0 1 0,23A23,23 0 0 1 0,-23ZM0,-15A15,15 0 0 0 0,15A15,15 0 0 0 0,-15ZM-7,-7H7V7H-7Z',
    pale: true,
  },
  wood: { of: stone('teal'), sign: 'M-20,20C-26,-8 -4,-24 22,-22C25,4 6,24 -14,19L4,-4L-17,16Z' },
  water: {
    of: ['#9fc4ff', '#2f62d6', '#1a2a7e'],
    sign: 'M-23,20C-23,-8 -8,-23 10,-20C22,-18 24,-4 14,-2C15,-10 6,-12 2,-5C-2,6 6,12 23,12V20Z',
  },
  fire: {
    of: stone('orange'),
    sign: 'M0,23C-14,20 -19,6 -12,-6C-10,0 -6,0 -5,-2C-9,-14 -2,-22 6,-26C4,-16 14,-12 16,0C20,14 12,23 0,23ZM1,16C7,14 7,7 2,2C1,6 -4,8 -4,12C-3,15 -1,16 1,16Z',
    pale: true,
  },
  earth: { of: ['#e0a878', '#96603e', '#4c2a34'], sign: 'M-24,20L-12,-4L-6,4L3,-22L13,2L17,-3L24,20Z' },
  crit: { of: stone('violet'), sign: 'M0,-25L6,-7L25,-6L10,5L15,23L0,12L-15,23L-10,5L-25,-6L-6,-7Z' },
  savage: {
    of: ['#b08af0', '#542a9a', '#24104e'],
    sign: 'M0,-25L6,-7L25,-6L10,5L15,23L0,12L-15,23L-10,5L-25,-6L-6,-7ZM4,-15L-8,3H-1L-4,13L8,-3H1Z',
  },
  dodge: {
    of: stone('ghost'),
    sign: 'M-20,25L-16,13C-20,-6 0,-22 24,-25C24,-18 22,-12 19,-7L11,-7L16,-2C12,4 6,9 0,11L-5,8L-4,13L-10,15L13,-14L-15,21Z',
    pale: true,
  },
  block: {
    of: stone('bone'),
    sign: 'M0,-25C9,-25 14,-18 12,-9C24,-4 24,23 0,24C-24,23 -24,-4 -12,-9C-14,-18 -9,-25 0,-25ZM-11,-1C-16,8 -10,16 0,16C10,16 16,8 11,-1C6,3 -6,3 -11,-1ZM-5,-16V-11H-1V-16ZM1,-16V-11H5V-16Z',
    pale: true,
  },
} satisfies Record<string, Gem>;

export type GemName = keyof typeof gems;

/** An octagon of the given half width. */
function octagon(half: number): string {
  // The corner cut, 0.44 of the half width: for 30 it is 13.2, so the top side runs from -13.2 to
  // 13.2 and the slanted one ends at 30,-13.2. The corners in facets use the same factor and must
  // change with it.
  const cut = round(half * 0.44);
  return `M${-cut},${-half}H${cut}L${half},${-cut}V${cut}L${cut},${half}H${-cut}L${-half},${cut}V${-cut}Z`;
}

/** A jade of quality 1 to 8, about 96 across around 0,0. */
export function jade(name: GemName, quality: number): string {
  // The Gem annotation lets pale be read, with its default, from entries that leave it out.
  const { of, sign, pale = false }: Gem = gems[name];
  const [light, base, dark] = of;
  // A set stone shrinks from 45 to 41 so that the rim, drawn at 47, shows around it.
  const outer = quality >= 5 ? 41 : 45;
  // The first quality has no facets, so its flat top may be wider; the others leave a ring of 15,
  // or 11 when set, for the faces.
  const table = quality === 1 ? 37 : 30;
  const shape = octagon(outer);
  const face = linear(
    [
      [0, light],
      [1, base],
    ],
    [0.2, 0, 0.8, 1],
  );
  // settingOf has colours for 5 to 8 alone; any other number would find none and throw at the map.
  const setting = quality >= 5 ? settingOf(quality) : '';
  const inlay = quality < 5 ? undefined : pale ? cinnabar : gold;
  return (
    (quality >= 6 ? glow(0, 0, 62, quality === 8 ? '#ff9aff' : light, 0.75) : '') +
    setting +
    paint(shape, of, {
      outline: quality >= 5 ? 3 : 5,
      size: 0.5,
      moon: false,
      inside: facets(outer, table, quality, dark),
    }) +
    `${face.definition}<path d="${octagon(table)}" fill="${face.url}" stroke="${dark}" stroke-width="2" stroke-opacity=".7"/>` +
    clip(octagon(table), fill(`M${-table},${-table}H${table}L${-table},${table * 0.5}Z`, '#fff', 0.2)) +
    place(0, 0, 0, quality === 1 ? 1.05 : 0.92, carved(sign, dark, inlay)) +
    (quality >= 4 ? sparkle(24, -27, 0.9) : '') +
    (quality >= 7 ? sparkle(-28, 24, 0.7) + sparkle(-22, -30, 0.5) : '')
  );
}

const gold = linear([
  [0, '#fffbd0'],
  [0.5, '#ffd65a'],
  [1, '#d98a2c'],
]);
const cinnabar = linear([
  [0, '#ff7a55'],
  [0.5, '#e0303a'],
  [1, '#9c1638'],
]);

/**
 * Even-odd filling turns overlapping areas into holes, as with the bolt inside the star of savage.
 */
function carved(sign: string, dark: string, inlay?: Definition): string {
  const cut = (colour: string, y: number, more = '') =>
    `<path transform="translate(0 ${y})" d="${sign}" fill="${colour}" fill-rule="evenodd"${more}/>`;
  // Without an inlay, a pale copy two units lower peeps out beneath the dark sign and makes it
  // look cut in. With one, a dark stroke of width 5 leaves a border of 2.5 around the coloured
  // sign.
  if (!inlay) return cut('#fff', 2, ' fill-opacity=".65"') + cut(dark, 0);
  return (
    inlay.definition + cut(dark, 0, ` stroke="${dark}" stroke-width="5" stroke-linejoin="round"`) + cut(inlay.url, 0)
  );
}

/** Each quality cuts the rim into more faces, light ones towards the moon. */
function facets(outer: number, table: number, quality: number, dark: string): string {
  if (quality === 1) return '';
  const corners = (half: number) => {
    const cut = half * 0.44;
    return [
      [-cut, -half],
      [cut, -half],
      [half, -cut],
      [half, cut],
      [cut, half],
      [-cut, half],
      [-half, cut],
      [-half, -cut],
    ];
  };
  // The faces start two units beyond the stone's edge and end on the corners of the table.
  const outside = corners(outer + 2);
  const inside = corners(table);
  // One value for each face, clockwise from the top, in the order of corners. Above zero is the
  // opacity of white, below zero that of the dark tone: the top gets 0.5 white, the bottom 0.5
  // dark.
  const shades = [0.5, 0.3, 0.1, -0.25, -0.5, -0.35, -0.05, 0.25];
  let faces = '';
  outside.forEach(([x, y], i) => {
    const next = (i + 1) % 8;
    const shade = shades[i];
    const path = `M${round(x)},${round(y)}L${round(outside[next][0])},${round(outside[next][1])}L${round(inside[next][0])},${round(inside[next][1])}L${round(inside[i][0])},${round(inside[i][1])}Z`;
    faces += fill(path, shade > 0 ? '#fff' : dark, Math.abs(shade));
    // Quality 2 keeps its eight plain faces. From 3 on, a white line from the inner corners to the
    // middle of the outer edge splits each face into three triangles.
    if (quality < 3) return;
    const middle = [(x + outside[next][0]) / 2, (y + outside[next][1]) / 2];
    faces += line(
      `M${round(inside[i][0])},${round(inside[i][1])}L${round(middle[0])},${round(middle[1])}L${round(inside[next][0])},${round(inside[next][1])}`,
      1.6,
      '#fff',
      0.55,
    );
  });
  return faces;
}

/** From the fifth quality on a jade is set: in gold, in a double rim, in two colours, in all colours. */
function settingOf(quality: number): string {
  const metals: Record<number, readonly string[]> = {
    5: ['#fff0a8', '#f0b940', '#a65a22'],
    6: ['#fff6c8', '#ffc23c', '#c4482a'],
    7: ['#fffbd0', '#2ee6a4', '#0c8f9a'],
    8: ['#ffe46a', '#ff6ad0', '#a05aff', '#49d6ff'],
  };
  const colours = metals[quality];
  // Spreads the stops evenly: three colours land on 0, 0.5 and 1, four on 0, 1/3, 2/3 and 1.
  const metal = linear(
    colours.map((colour, i) => [i / (colours.length - 1), colour] as const),
    [0, 0, 0.5, 1],
  );
  const claw = (turn: number) =>
    place(
      0,
      0,
      turn,
      1,
      `<path d="M-7,-47H7L4,-36H-4Z" fill="${metal.url}" stroke="${ink}" stroke-width="3" stroke-linejoin="round"/>`,
    );
  // The metal covers the inner half of the ink stroke, so 3.5 units of outline remain outside. The
  // claws come last and sit on the four slanted sides.
  return (
    `${metal.definition}<path d="${octagon(47)}" fill="${ink}" stroke="${ink}" stroke-width="7" stroke-linejoin="round"/>` +
    `<path d="${octagon(47)}" fill="${metal.url}"/>` +
    (quality >= 6 ? [45, 135, 225, 315].map(claw).join('') : '')
  );
}

const sparkle = (x: number, y: number, size: number) =>
  place(x, y, 0, size, fill('M0,-12L2.6,-2.6L12,0L2.6,2.6L0,12L-2.6,2.6L-12,0L-2.6,-2.6Z', '#fff', 0.95));
