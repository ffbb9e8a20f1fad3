/*
 * Builds the pictures of items as strings of SVG markup. A big piece goes through `body` and a
 * small one through `detail`, which fix ink width and shading so that the items look alike; ready
 * motifs and emblems are laid on with `set`, while `place` moves, turns and scales whole groups.
 * The strings are joined with +, and SVG paints in that order, so a part that must hide another
 * has to come later. The functions keep no state of their own: what varies comes in as a tone, a
 * sign, a kind or a rank.
 */
import { set } from './emblems';
import { cash, cloud, flame, question, spiritFlame } from './motifs';
import { clip, fill, glow, ink, line, type Material, type MaterialName, material, oval, paint, place } from './paint';
import { tassel } from './weapons/Weapon';

/** What lies in the bag and the shops: money, tokens, stones, books, eggs and chests, each about 96 across around 0,0. */

type Tone = MaterialName | Material;

/**
 * `inside` is markup for the surface of the piece, such as facets, seams and gloss. Several
 * callers draw it a little past `path`, so they count on `paint` cutting it to the shape.
 */
const body = (path: string, of: Tone, inside = '', size = 0.62) =>
  paint(path, of, { outline: 5, size, inside, moon: false });
/**
 * Thinner ink (3.6 against 5) and a smaller shade size (0.28 against 0.62) keep straps, locks and
 * labels from looking as heavy as the piece they sit on.
 */
const detail = (path: string, of: Tone, inside = '') =>
  paint(path, of, { outline: 3.6, size: 0.28, inside, moon: false });
/**
 * The points reach 12 from the middle before scaling, so a scale of 0.9 gives a star of 10.8 to
 * each side. It has no ink outline and therefore reads as light, not as a thing.
 */
const spark = (x: number, y: number, scale: number) =>
  place(x, y, 0, scale, fill('M0,-12L2.6,-2.6L12,0L2.6,2.6L0,12L-2.6,2.6L-12,0L-2.6,-2.6Z', '#fff'));

/** The blue stone that the sect calls a Spirit Stone. */
export function spiritStone(): string {
  // The facets and the white edges below repeat these corners and meet at -14,-10 and 14,-10, so a
  // changed corner has to be changed in all of them. The facets overshoot the outline (x -50
  // against -45, y -40 against -38) so that no strip of the base tone shows at the rim.
  const shape = 'M-24,-38H24L45,-10L0,46L-45,-10Z';
  return (
    body(
      shape,
      ['#d4f4ff', '#3f9af2', '#1b3f9e'],
      fill('M-24,-40L-14,-10H14L24,-40Z', '#e9fbff', 0.85) +
        fill('M-50,-10H-14L0,48Z', '#7fc4ff', 0.75) +
        fill('M-14,-10H14L0,48Z', '#b4e4ff', 0.7) +
        fill('M24,-40L50,-10H14Z', '#5fb0f5', 0.9) +
        line('M-45,-10H45M-24,-38L-14,-10L0,46L14,-10L24,-38', 2.2, '#ffffff', 0.8),
    ) + spark(-26, -26, 0.9)
  );
}

export const coins = () => cash();

/**
 * The stalk is one path drawn twice: 9 wide in ink, then 4 wide in brown, which leaves 2.5 of ink
 * on both sides. The leaf comes last and covers the place where it grows from the stalk.
 */
export const peach = () =>
  body(
    'M2,-26C14,-44 48,-34 46,2C44,30 18,44 0,48C-20,44 -46,30 -47,2C-48,-34 -12,-44 2,-26Z',
    ['#ffe2ee', '#ff9ab4', '#c2426e'],
    fill('M2,-28C-20,-10 -22,22 0,50C-8,22 -6,-6 2,-28Z', '#d8607f', 0.55) + oval(-26, -8, 7, 12, '#fff', 0.65),
  ) +
  line('M2,-26C0,-36 2,-42 8,-48', 9, ink) +
  line('M2,-26C0,-36 2,-42 8,-48', 4, '#9a5a3c') +
  detail('M8,-38C18,-52 36,-52 46,-42C36,-30 20,-28 8,-38Z', 'green');

/** A command tablet with a cord; the sign on it says what it opens. */
export const token = (of: Tone, face: Tone, sign: string) =>
  place(30, 30, -16, 0.85, tassel()) +
  line('M0,-36C-10,-52 10,-56 0,-38', 8, ink) +
  line('M0,-36C-10,-52 10,-56 0,-38', 3.4, '#e8453a') +
  body('M0,-46L14,-36H30L36,-22V34L22,48H-22L-36,34V-22L-30,-36H-14Z', of) +
  detail('M-14,-26H14L26,-16V28L16,38H-16L-26,28V-16Z', face) +
  set(sign, 0.5, 0, 6);

/** A thread-bound book with its title strip; `mark` lies on the cover. */
export const book = (cover: Tone, mark: string) =>
  place(
    0,
    0,
    -8,
    1,
    body('M-30,-40H40V46H-30Z', 'paper', line('M34,-36V44M37,-36V44', 1.8, '#c98a3a')) +
      body('M-38,-46H32V40H-38Z', cover, fill('M-38,-46H-26V40H-38Z', '#000', 0.2)) +
      line('M-26,-44V38M-36,-30H-26M-36,-10H-26M-36,10H-26M-36,28H-26', 2.6, '#fff3bd', 0.9) +
      detail('M12,-40H26V-4H12Z', 'paper', line('M19,-35V-9', 3, '#c42a35')) +
      set(mark, 0.56, -1, 12),
  );

/** An egg in its nest; better ones have more on the shell. */
export function egg(kind: 1 | 2 | 3 | 'any'): string {
  // The lookup yields a plain string, so the cast is what makes it fit `Tone`. The compiler does
  // not check the names in this table; a new one must be compared with `MaterialName` by hand.
  const shell: Tone = { 1: 'cream', 2: 'blue', 3: 'violet', any: 'jade' }[kind] as MaterialName;
  const shape = 'M0,-46C22,-46 38,-10 36,12C34,32 18,42 0,42C-18,42 -34,32 -36,12C-38,-10 -22,-46 0,-46Z';
  // The spots of kind 1 are circles made of one arc that ends 0.1 beside its start, because SVG
  // leaves out an arc whose two ends are the same point. Such a circle hangs below its start:
  // `M-22,-10a8,8` has its middle near -22,-2. The bands of 2 and 3 run past the shell on both
  // sides.
  const marks = {
    1: fill(
      'M-22,-10a8,8 0 1 0 .1,0ZM12,-22a6,6 0 1 0 .1,0ZM18,8a9,9 0 1 0 .1,0ZM-8,18a6,6 0 1 0 .1,0Z',
      '#bba59c',
      0.8,
    ),
    2: fill('M-40,-2L-26,-12L-12,0L2,-12L16,0L30,-12L42,0V14L30,2L16,14L2,2L-12,14L-26,2L-40,12Z', '#fff3bd', 0.95),
    3:
      fill('M-40,-8C-20,2 20,2 40,-8V4C20,14 -20,14 -40,4Z', '#ffd65a') +
      fill('M0,-34L5,-24L16,-22L8,-14L10,-4L0,-9L-10,-4L-8,-14L-16,-22L-5,-24Z', '#ffe98a'),
    any: '',
  }[kind];
  // The glow goes first to lie behind the shell, and the nest goes last to lie in front. In the
  // middle the nest's upper edge is at y 36 while the shell reaches 42, so the lowest 6 units of
  // the egg are hidden and it seems to sit inside.
  return (
    (kind === 3 ? glow(0, 0, 58, '#d7a3ff', 0.8) : '') +
    body(shape, shell, marks + oval(-16, -20, 6, 11, '#fff', 0.7)) +
    (kind === 'any' ? set(question(), 0.72, 0, 2) : '') +
    (kind === 3 ? spark(28, -34, 1) : '') +
    detail(
      'M-46,30C-30,38 30,38 46,30C46,42 30,50 0,50C-30,50 -46,42 -46,30Z',
      'leather',
      line('M-40,38L-20,46M-24,38L4,48M0,40L28,46M20,38L40,40', 2.6, '#542a34'),
    )
  );
}

/** The four chests of the online reward and those of the tower. */
export const chests = {
  copper: { wood: 'wood', metal: ['#ffc48a', '#d0703a', '#7a2c2c'], stone: 'orange' },
  silver: { wood: 'indigo', metal: 'steel', stone: 'blue' },
  golden: { wood: 'red', metal: 'gold', stone: 'red' },
  magnificent: { wood: 'purple', metal: ['#fffbd0', '#ffcf5a', '#d0608a'], stone: 'jade' },
  tower: { wood: ['#8a7ad8', '#4a3a9a', '#241a5c'], metal: ['#e8f0ff', '#9fb0e8', '#4a5aa8'], stone: 'violet' },
} as const satisfies Record<string, { wood: Tone; metal: Tone; stone: MaterialName }>;

/**
 * Both states share `box` and `rich`, prepared first; `open` then decides which lid is used and
 * whether the parts behind the box are needed at all.
 */
export function chest(kind: keyof typeof chests, open = false): string {
  const { wood, metal, stone } = chests[kind];
  // `material` accepts a name as well as three colours, so the third tone can be read whichever
  // way the chest's wood is given.
  const planks = line('M-44,12H44M-44,26H44', 2.6, material(wood)[2], 0.8);
  // Two straps, 12 wide, with their middles at x -30 and 30. The box calls it with -2 to 42 and
  // the closed lid with -41 to -6, so the straps line up across the gap.
  const bands = (top: number, bottom: number) =>
    [-30, 30].map(x => detail(`M${x - 6},${top}H${x + 6}V${bottom}H${x - 6}Z`, metal)).join('');
  // The metal edge from y -6 to 4 is painted last, over the upper ends of the planks' box and its
  // straps.
  const box =
    body('M-45,-2H45V38L41,42H-41L-45,38Z', wood, planks) + bands(-2, 42) + detail('M-47,-6H47V4H-47Z', metal);
  // Gems for the two richest kinds only; the others get an empty string. A gem is 12 wide like the
  // strap beneath it: for x 30 it runs from 24 to 36, around y 21.
  const rich =
    kind === 'magnificent' || kind === 'golden'
      ? [-30, 30].map(x => detail(`M${x},15L${x + 6},21L${x},27L${x - 6},21Z`, stone)).join('')
      : '';
  // The raised lid, the dark hollow, the glow and the coins come before `box`, whose front then
  // covers them. A coin of about 92 shrinks to about 31 at 0.34; with its middle at y -8 and the
  // box edge starting at -6, roughly its lower half is hidden, as if it lay in the chest.
  if (open) {
    return (
      body(
        'M-42,-8L-47,-32C-44,-48 -24,-52 0,-52C24,-52 44,-48 47,-32L42,-8Z',
        wood,
        line('M-44,-30H44', 2.6, material(wood)[2], 0.8),
      ) +
      fill('M-39,-10L-43,-30C-20,-38 20,-38 43,-30L39,-10Z', ink, 0.75) +
      glow(0, -14, 46, '#ffe58a', 0.95) +
      [-24, 0, 24].map((x, i) => set(cash(), 0.34, x, i === 1 ? -14 : -8)).join('') +
      box +
      rich
    );
  }
  const lid =
    body(
      'M-46,-6C-47,-30 -36,-44 0,-44C36,-44 47,-30 46,-6Z',
      wood,
      line('M-44,-24C-20,-30 20,-30 44,-24', 2.6, material(wood)[2], 0.8),
    ) + bands(-41, -6);
  // The lock is drawn after box and lid because it spans their seam: it runs from y -14 to 20 and
  // the lid ends at -6. The glow must stay first, or it would veil the chest.
  return (
    (kind === 'magnificent' ? glow(0, 0, 60, '#ffb0f0', 0.7) : '') +
    box +
    lid +
    rich +
    detail(
      'M-12,-14H12V8C12,14 6,18 0,20C-6,18 -12,14 -12,8Z',
      metal,
      fill('M-3.4,-4a3.6,3.6 0 1 1 6.8,0L2,8H-2Z', ink),
    ) +
    (kind === 'magnificent' ? detail('M0,-52L9,-43L0,-34L-9,-43Z', stone) + spark(32, -40, 1) : '')
  );
}

/** Rough stones with a light inside; the better the stone, the more of them. */
export function magicStone(rank: 1 | 2 | 3): string {
  // Ranks count from 1 and the list from 0, so rank 3 reads entry 2, violet. `as const` keeps the
  // names as literals, and no cast is needed.
  const tone: Tone = (['green', 'blue', 'violet'] as const)[rank - 1];
  // The vein of light is inside the same `place` as the stone, so both turn and shrink together,
  // ink included.
  const one = (x: number, y: number, scale: number, turn = 0) =>
    place(
      x,
      y,
      turn,
      scale,
      body(
        'M-6,-46L16,-40L30,-12L26,30L6,46L-20,40L-32,10L-26,-24Z',
        tone,
        fill('M-6,-46L2,-12L-26,-24ZM2,-12L30,-12L26,30ZM-32,10L2,-12L6,46Z', '#fff', 0.28),
      ) + line('M-6,-14L4,2L-4,12L6,26', 5, '#fff', 0.85),
    );
  if (rank === 1) return one(0, 0, 0.9);
  if (rank === 2) return one(-20, 8, 0.74, -12) + one(18, 2, 0.86, 8);
  // The big middle stone comes last to overlap the two small ones, which lean away from it by 18
  // degrees.
  return glow(0, 0, 58, '#d7a3ff', 0.7) + one(-26, 12, 0.66, -18) + one(27, 14, 0.64, 18) + one(0, -4, 0.92);
}

/** A polished stone with a sign on its face. */
export const tablet = (of: Tone, sign: string) =>
  body(
    'M-20,-46H20L44,-20V22L22,46H-22L-44,22V-20Z',
    of,
    fill('M-20,-46H20L8,-30H-10ZM-44,-20L-28,-10V12L-44,22Z', '#fff', 0.35),
  ) + set(sign, 0.62);

/**
 * The shaft starts at y -16 and the head ends at -14, so the head, painted later, hides the joint.
 * The whole tool is built upright and then turned by 38 degrees.
 */
export const hammer = () =>
  place(
    0,
    0,
    38,
    1,
    body('M-6,-16H6V48H-6Z', 'wood', line('M-6,26L6,30M-6,34L6,38', 3, '#e8453a')) +
      body('M-34,-44H24V-14H-34Z', 'iron', fill('M-34,-44H-24V-14H-34ZM14,-44H24V-14H14Z', '#f0b940')) +
      body('M24,-40L46,-30V-28L24,-18Z', 'steel'),
  );

/** The spade of the tomb diggers: half a pipe on a long shaft. */
export const spade = () =>
  place(
    0,
    0,
    40,
    1,
    body('M-5,-52H5V6H-5Z', 'wood') +
      detail('M-14,-54H14V-44H-14Z', 'leather') +
      body(
        'M-18,0C-18,-6 18,-6 18,0V34C16,46 6,52 0,53C-6,52 -16,46 -18,34Z',
        'steel',
        fill('M-6,-6H6V40C6,48 -6,48 -6,40Z', '#6d7fae', 0.55),
      ) +
      detail('M-10,-8H10V2H-10Z', 'gold'),
  );

/**
 * Dish, ball, rim, in this order. The ball is 60 across and ends at y 20, where the rim's upper
 * edge dips in the middle; the rim covers the ink below the ball and makes it rest in the dish.
 */
export const pill = (of: Tone) =>
  body(
    'M-46,14C-30,24 30,24 46,14L36,40C20,48 -20,48 -36,40Z',
    'blue',
    line('M-38,28C-18,34 18,34 38,28', 3, '#fff', 0.7),
  ) +
  body('M0,-40a30,30 0 1 0 .1,0Z', of, line('M-18,-18C-6,-28 10,-24 12,-10C12,0 -4,2 -4,-6', 4, '#fff', 0.75)) +
  body('M-46,14C-30,22 30,22 46,14L42,26C24,32 -24,32 -42,26Z', 'blue');

/**
 * The pearl and its glow lie between two parts of the shell. The front lip, painted last, also
 * covers the lower ends of the ribs, which run down to y 36.
 */
export const pearl = () =>
  body(
    'M0,-2C-34,-2 -48,10 -46,26C-34,44 34,44 46,26C48,10 34,-2 0,-2Z',
    'pink',
    line('M-30,4L-36,30M-12,0L-14,36M12,0L14,36M30,4L36,30', 3, '#b23a6c', 0.6),
  ) +
  glow(0, -10, 44, '#bff4ff', 0.8) +
  body('M0,-38a26,26 0 1 0 .1,0Z', ['#ffffff', '#cfeaff', '#7fa6dc'], oval(-9, -22, 7, 5, '#fff')) +
  body('M-46,22C-34,32 34,32 46,22C44,38 24,46 0,46C-24,46 -44,38 -46,22Z', 'pink');

/** A bag of little fish and bones. */
export const snacks = () =>
  place(
    -16,
    -24,
    -20,
    0.8,
    body(
      'M-30,0C-16,-18 12,-16 22,0C12,16 -16,18 -30,0ZM18,0L38,-14V14Z',
      'blue',
      `<circle cx="-16" cy="-3" r="4" fill="${ink}"/>`,
    ),
  ) +
  place(
    20,
    -26,
    30,
    0.8,
    body(
      'M-26,-7a9,9 0 1 1 -6,-8a9,9 0 1 1 12,4H20a9,9 0 1 1 12,-4a9,9 0 1 1 -6,8a9,9 0 1 1 6,14a9,9 0 1 1 -12,-2H-20a9,9 0 1 1 -12,2a9,9 0 1 1 6,-14Z',
      'bone',
    ),
  ) +
  body('M-34,-14H34L44,36C30,50 -30,50 -44,36Z', 'leather', line('M-30,-4C-10,2 10,2 30,-4', 3.6, '#fff3bd', 0.8)) +
  detail(
    'M0,8a11,9 0 1 0 .1,0ZM-14,2a5,6 0 1 0 .1,0ZM-5,-5a5,6 0 1 0 .1,0ZM6,-5a5,6 0 1 0 .1,0ZM15,2a5,6 0 1 0 .1,0Z',
    'paper',
  );

/**
 * The bow is a closed shape with legs 13 wide, not a stroke. Its feet reach y -8 and the body
 * starts at -12, so the body must follow to hide them.
 */
export const padlockItem = (of: Tone) =>
  body('M-26,-8V-22C-26,-56 26,-56 26,-22V-8H13V-22C13,-38 -13,-38 -13,-22V-8Z', 'steel') +
  body(
    'M-40,-12H40V34C24,50 -24,50 -40,34Z',
    of,
    fill(
      'M0,2a12,10 0 1 0 .1,0ZM-15,-3a5,6 0 1 0 .1,0ZM-5,-9a5,6 0 1 0 .1,0ZM6,-9a5,6 0 1 0 .1,0ZM16,-3a5,6 0 1 0 .1,0Z',
      ink,
      0.85,
    ),
  );

/** A clear crystal with a soul in it. */
export const crystal = (of: Tone, soul: string) =>
  body(
    'M0,-50L30,-26V22L0,50L-30,22V-26Z',
    of,
    fill('M0,-50L30,-26L8,-20L-8,-20ZM-30,-26L-8,-20V20L-30,22Z', '#fff', 0.4),
  ) + set(soul, 0.52, 2, 4);

/** A piece broken from the law of heaven: gold on one side, night on the other. */
export const lawFragment = () =>
  glow(0, 0, 56, '#ffd65a', 0.6) +
  body(
    'M-14,-48L26,-40L44,-8L22,4L34,28L4,48L-10,24L-38,30L-44,-8L-22,-16Z',
    'gold',
    fill('M-14,-48L4,-8L-22,-16ZM4,-8L44,-8L22,4ZM4,-8L-10,24L-38,30Z', '#fff', 0.35),
  ) +
  line('M-10,-4C2,-16 18,-8 10,4C4,14 -8,10 -4,2', 5, '#a65a22');

/** A demon's core: a dark pearl that still looks for its owner. */
export const monsterCore = () =>
  glow(0, 0, 60, '#b46af0', 0.85) +
  place(0, -6, 0, 1.08, flame(['#3a1a78', '#7a3ad0', '#c88aff'])) +
  body('M0,-12a28,28 0 1 0 .1,0Z', ['#ff9ad8', '#a02a8a', '#4a1050'], oval(-10, 6, 7, 5, '#fff', 0.85)) +
  fill('M-16,18C-8,8 8,8 16,18C8,28 -8,28 -16,18Z', '#ffe14a') +
  fill('M-2.6,12H2.6V24H-2.6Z', ink);

/** Points of the generous: a crown on a purple seal. */
export const vipPoint = () =>
  body(
    'M0,-48L12,-39L27,-40L32,-26L45,-18L40,-3L45,12L33,21L28,35L13,35L0,44L-13,35L-28,35L-33,21L-45,12L-40,-3L-45,-18L-32,-26L-27,-40L-12,-39Z',
    'gold',
  ) +
  detail('M0,-30a28,28 0 1 0 .1,0Z', 'purple') +
  detail('M-18,10L-21,-12L-9,-4L0,-18L9,-4L21,-12L18,10Z', 'gold', fill('M-20,4H20V12H-20Z', '#d93a33'));

/**
 * The flame is set after the stone, since the pale facets would otherwise lie over it.
 */
export const soulStone = () =>
  glow(0, 0, 56, '#7fd0ff', 0.6) +
  body(
    'M-8,-48L20,-42L40,-14L36,24L10,48L-24,40L-42,8L-34,-28Z',
    ['#7a76d0', '#35307e', '#16123e'],
    fill('M-8,-48L2,-18L-34,-28ZM2,-18L40,-14L36,24Z', '#8fb6ff', 0.35),
  ) +
  set(spiritFlame(), 0.62, 0, 4);

/** Cultivation: a calm light that rises from a small cloud. */
export const experience = () =>
  glow(0, -4, 58, '#b8fff0', 0.8) +
  body('M0,-50L11,-18L44,-14L18,6L27,38L0,20L-27,38L-18,6L-44,-14L-11,-18Z', ['#f0fff4', '#5fe0b0', '#1a8a80']) +
  set(cloud('white'), 0.6, 0, 36);

/** A jade that nobody has looked at yet. */
export const unknownJade = () =>
  body(
    'M-20,-45H20L45,-20V20L20,45H-20L-45,20V-20Z',
    'jade',
    fill('M-20,-45H20L0,-20ZM-45,-20L-20,0L-45,20ZM45,-20L20,0L45,20Z', '#fff', 0.25),
  ) + set(question(), 0.85);

/** The torn corner of a talisman marks what is only a fragment. */
export const fragmentMark = (of: Material) =>
  clip(
    'M-60,-60H60V60H-60Z',
    body(
      'M-34,-46H34L40,-12L26,4L38,22L20,46L-4,34L-26,44L-40,20L-28,2L-42,-16Z',
      of,
      fill('M-34,-46H34L0,-8Z', '#fff', 0.3) + line('M-28,2L-6,-6L8,10L26,4', 4, of[2]),
    ),
  );
