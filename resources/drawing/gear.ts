/*
 * Draws equipment from a slot and a tier: the slot selects the function that cuts the shape, the
 * tier a row of colours, sign and stone. The functions take the tier's number and look the row up
 * at tier - 1, because the number also decides which plates, stones and ornaments are added. They
 * return strings of SVG joined from back to front, so the order of the terms is the order of the
 * layers. Rows and slot functions are found by position, so their order must not change.
 */
import { clip, fill, glow, ink, line, linear, type Material, type MaterialName, material, paint, place } from './paint';

/** The six pieces of equipment in twenty tiers: one cut for each slot, in the cloth, metal and pattern of the tier. */

interface Tier {
  /**
   * Materials are triples of light, base and shade. The drawing functions also pick single tones
   * from them, such as trim[1] for flat hems, cloth[2] for seams and metal[0] for the glow.
   */
  cloth: Material;
  /** Hems, collar and sash. */
  trim: Material;
  metal: Material;
  /** Woven into the cloth: signs on a field of 20 by 20, in a colour and an opacity of their own. */
  pattern?: readonly [sign: string, colour: string, opacity?: number];
  /** The stone in rings, pendants and buckles. */
  stone: MaterialName;
}

/**
 * Keeps the three tones in their order. In spite of its name it mixes metals and trims as well.
 */
const cloth = (light: string, base: string, shade: string): Material => [light, base, shade];
const of = material;

const dullSteel = cloth('#c9cede', '#8c93b0', '#4c5274');
const darkGold = cloth('#f0d488', '#b98a3c', '#6a4228');
const greenGold = cloth('#e6f0a8', '#9fae4c', '#3f6a4a');
const paleSteel = cloth('#f6fbff', '#c6d3ea', '#7482ac');
const copper = cloth('#ffd0a0', '#e07a42', '#8a3430');
const silver = cloth('#ffffff', '#d2d8f2', '#8088b8');

const stars =
  'M5,2L6.2,5.2L9.4,5.4L6.8,7.3L7.8,10.6L5,8.6L2.2,10.6L3.2,7.3L.6,5.4L3.8,5.2ZM15,13L15.8,15L18,15.2L16.3,16.4L16.9,18.6L15,17.3L13.1,18.6L13.7,16.4L12,15.2L14.2,15Z';
/**
 * Both bands enter at the left and leave at the right at the same heights, 6 to 9 and 16 to 19, so
 * the zigzag runs on without a break from one field to the next.
 */
const zigzag = 'M0,6L5,1L10,6L15,1L20,6V9L15,4L10,9L5,4L0,9ZM0,16L5,11L10,16L15,11L20,16V19L15,14L10,19L5,14L0,19Z';

/**
 * Twenty rows, with tier 1 at index 0. Tiers 10 and 19 have no pattern because woven draws theirs
 * by hand; 2, 3 and 5 have none and stay plain.
 */
export const tiers: readonly Tier[] = [
  // Village Iron: more patches than cloth
  {
    cloth: of('wood'),
    trim: of('leather'),
    metal: dullSteel,
    stone: 'iron',
    pattern: ['M2,3H10V10H2ZM12,12H19V18H12Z', '#d8a070', 0.45],
  },
  { cloth: cloth('#7a86b8', '#4a5486', '#262c54'), trim: of('iron'), metal: of('steel'), stone: 'blue' },
  { cloth: cloth('#c08a5a', '#8a5636', '#4a2a2c'), trim: darkGold, metal: darkGold, stone: 'orange' },
  {
    cloth: of('teal'),
    trim: greenGold,
    metal: greenGold,
    stone: 'green',
    pattern: ['M0,9H8V5H12V9H20V11H12V15H8V11H0Z', '#8ff3e6', 0.3],
  },
  { cloth: of('indigo'), trim: paleSteel, metal: paleSteel, stone: 'teal' },
  {
    cloth: cloth('#6a9aff', '#2f5ad0', '#1b2f86'),
    trim: of('white'),
    metal: of('steel'),
    stone: 'red',
    pattern: ['M9,0H11V20H9Z', '#bcd2ff', 0.4],
  },
  {
    cloth: cloth('#9a86c8', '#65509a', '#352a60'),
    trim: silver,
    metal: silver,
    stone: 'violet',
    pattern: ['M10,3C14,3 15,9 10,10C5,9 6,3 10,3ZM3,13C6,13 7,18 3,18C0,18 0,13 3,13Z', '#d8ccff', 0.35],
  },
  {
    cloth: of('red'),
    trim: of('gold'),
    metal: of('gold'),
    stone: 'jade',
    pattern: ['M10,2L18,10L10,18L2,10ZM10,6L6,10L10,14L14,10Z', '#ffd66b', 0.45],
  },
  {
    cloth: of('hide'),
    trim: cloth('#6a5a86', '#2e2444', '#140f28'),
    metal: cloth('#8a80a8', '#3c3258', '#1a1430'),
    stone: 'red',
    pattern: ['M5,5a2.4,2.4 0 1 0 .1,0ZM15,14a2.4,2.4 0 1 0 .1,0Z', '#ff5a4a', 0.85],
  },
  // Ink Steel: one white brush stroke, drawn over the cloth
  {
    cloth: cloth('#3c4a8e', '#1f2858', '#0f1434'),
    trim: of('dark'),
    metal: cloth('#b8c2e8', '#6674a8', '#303a6a'),
    stone: 'steel',
  },
  {
    cloth: of('ghost'),
    trim: of('blue'),
    metal: paleSteel,
    stone: 'blue',
    pattern: ['M2,12C2,7 9,6 10,10C14,8 18,11 16,14H4C2,14 2,13 2,12Z', '#7fa6dc', 0.5],
  },
  {
    cloth: cloth('#5a6fd8', '#2c3a9a', '#181f5c'),
    trim: silver,
    metal: silver,
    stone: 'white',
    pattern: ['M12,3A7,7 0 1 0 16,14A8,8 0 0 1 12,3Z', '#f0f2ff', 0.75],
  },
  {
    cloth: cloth('#5a6ac0', '#303a86', '#1a1f52'),
    trim: of('gold'),
    metal: copper,
    stone: 'gold',
    pattern: [zigzag, '#ffd23c', 0.75],
  },
  {
    cloth: cloth('#ffffff', '#d2ecf6', '#86aed0'),
    trim: cloth('#fffbe0', '#f0dc90', '#a8a070'),
    metal: cloth('#ffffe8', '#f2e09a', '#9aa890'),
    stone: 'blue',
    pattern: ['M9,1H11V8L17,5L18,7L12,10L18,13L17,15L11,12V19H9V12L3,15L2,13L8,10L2,7L3,5L9,8Z', '#6fb4e8', 0.6],
  },
  {
    cloth: cloth('#4b4f96', '#25265c', '#121232'),
    trim: cloth('#d8e0ff', '#8a96d8', '#444c92'),
    metal: cloth('#d8e0ff', '#8a96d8', '#444c92'),
    stone: 'violet',
    pattern: [stars, '#ffe98a', 0.9],
  },
  {
    cloth: cloth('#6fe0a8', '#1f9a72', '#0f5450'),
    trim: of('gold'),
    metal: of('gold'),
    stone: 'red',
    pattern: [
      'M0,0A10,10 0 0 0 20,0V3A10,10 0 0 1 0,3ZM-10,10A10,10 0 0 0 10,10A10,10 0 0 0 30,10V13A10,10 0 0 1 10,13A10,10 0 0 1 -10,13Z',
      '#e6ffb8',
      0.6,
    ],
  },
  {
    cloth: cloth('#ff8a5a', '#e03a3a', '#8a1640'),
    trim: copper,
    metal: copper,
    stone: 'orange',
    pattern: ['M10,1C15,6 15,12 10,17C5,12 5,6 10,1ZM9.2,6H10.8V19H9.2Z', '#ffd27a', 0.75],
  },
  {
    cloth: cloth('#fff8d0', '#ffdc72', '#d8903a'),
    trim: of('orange'),
    metal: cloth('#fffbd0', '#ffc83a', '#c8642a'),
    stone: 'red',
    pattern: ['M10,4L11.5,8.5L16,10L11.5,11.5L10,16L8.5,11.5L4,10L8.5,8.5Z', '#f0703a', 0.7],
  },
  {
    cloth: cloth('#ffffff', '#e4ecfa', '#98a8d0'),
    trim: cloth('#bfe4ff', '#5aa8f0', '#2a5ab0'),
    metal: cloth('#ffffff', '#cfe0fa', '#7890c8'),
    stone: 'blue',
  },
  {
    cloth: cloth('#ffd27a', '#e08ac0', '#7a4aa8'),
    trim: of('gold'),
    metal: cloth('#fffbe0', '#ffd65a', '#e06a8a'),
    stone: 'pink',
    pattern: ['M0,12H20V14H0ZM4,12A6,6 0 0 1 16,12Z', '#fff3c0', 0.6],
  },
];

/** The tier's number decides what is added to the plain cut: plates, a stone, a glow. */
const isPlated = (tier: number) => tier >= 5;
/**
 * Asked by robe, trousers, gloves and shoes. Ring and pendant go by limits of their own and carry
 * the tier's stone from tier 3 on.
 */
const isJewelled = (tier: number) => tier >= 8;
const isShining = (tier: number) => tier >= 15;

/**
 * The two tiers with a drawing of their own are handled first, so a pattern entered in their rows
 * would have no effect. A row without a pattern gives an empty string, which adds nothing to the
 * cloth.
 */
function woven(tier: number): string {
  const { pattern } = tiers[tier - 1];
  if (tier === 10)
    return line('M-30,34C-10,20 6,-2 34,-22', 9, '#f2f4ff', 0.92) + line('M-26,40C-10,28 0,20 10,8', 3, '#f2f4ff', 0.7);
  if (tier === 19) {
    const dipper = [
      [-16, -14],
      [-6, -8],
      [2, 0],
      [10, 6],
      [8, 18],
      [22, 22],
      [24, 10],
    ];
    return (
      line(`M${dipper.map(p => p.join(',')).join('L')}`, 1.6, '#5aa8f0') +
      dipper.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="3.2" fill="#2f7ad8"/>`).join('')
    );
  }
  if (!pattern) return '';
  const [sign, colour, opacity = 1] = pattern;
  let field = '';
  // x and y each take the six values from -60 to 40, which makes 36 signs over the square from -60
  // to 60, enough for a piece of about 96 around 0,0.
  for (let x = -60; x < 60; x += 20)
    for (let y = -60; y < 60; y += 20) field += place(x, y, 0, 1, `<path d="${sign}"/>`);
  // The paths have no fill of their own and inherit it from the group. Even-odd lets overlapping
  // outlines cut holes: in tier 17 the narrow stem is cleared from the leaf from y 6 to about 17
  // and is solid only below that, down to 19.
  return `<g fill="${colour}" fill-opacity="${opacity}" fill-rule="evenodd">${field}</g>`;
}

/**
 * For the large surfaces. `of` is the parameter here and hides the lookup of the same name above.
 */
const part = (path: string, of: Material, inside = '', size = 0.5) =>
  paint(path, of, { outline: 4.6, size, inside, moon: false });
const small = (path: string, of: Material | MaterialName, inside = '') =>
  paint(path, of, { outline: 3.4, size: 0.25, inside, moon: false });
/**
 * The stone is 16 wide and 19 high before scaling. At 0.72 it is about 11.5 by 13.7 and stays
 * inside the robe's buckle of 16 by 17.
 */
const jewel = (x: number, y: number, scale: number, stone: MaterialName) =>
  place(x, y, 0, scale, small('M0,-9L8,-3L8,4L0,10L-8,4L-8,-3Z', stone) + fill('M-4,-2L0,-6L3,-3L-1,1Z', '#fff', 0.8));

function robe(tier: number): string {
  const { cloth, trim, metal, stone } = tiers[tier - 1];
  const sleeve = (side: 1 | -1) =>
    place(
      0,
      0,
      0,
      [side, 1],
      part('M14,-38C26,-36 34,-28 46,0L48,12L26,18L18,-6Z', cloth, woven(tier)) +
        part('M42,-4L50,14L26,20L23,10Z', trim, '', 0.3),
    );
  // The same path is painted as the body and then clips the collar, whose bands start at y -44,
  // above the neckline at -40, and would stick out without the clip.
  const body = 'M-18,-40C-8,-34 8,-34 18,-40L24,-6L32,46C12,50 -12,50 -32,46L-24,-6Z';
  const plates = (side: 1 | -1) =>
    place(
      0,
      0,
      0,
      [side, 1],
      part(
        'M12,-43C28,-42 38,-34 40,-20C30,-24 22,-24 14,-20Z',
        metal,
        line('M15,-27C24,-30 32,-28 38,-24', 2.2, '#fff', 0.6),
        0.35,
      ),
    );
  // Sleeves come first so that the body covers the places where they join it. The sash goes over
  // the body and the buckle over the sash; the stone sits at 8.5, the middle of a buckle that
  // spans 0 to 17.
  return (
    sleeve(-1) +
    sleeve(1) +
    part(
      body,
      cloth,
      woven(tier) +
        fill('M-40,38H40V52H-40Z', trim[1]) +
        line('M-40,38H40', 2, trim[0]) +
        line('M-12,12L-16,38M12,12L16,38', 2.6, cloth[2], 0.7),
    ) +
    clip(
      body,
      fill('M-20,-44L-8,-44L14,4L2,4Z', trim[1]) +
        fill('M20,-44L8,-44L-6,-14L0,-2Z', trim[1]) +
        line('M-8,-44L14,4M8,-44L-5,-15', 1.8, trim[0]) +
        fill('M-6,-44H6L0,-30Z', '#fffaea'),
    ) +
    part('M-25,0C-10,5 10,5 25,0L27,12C10,17 -10,17 -27,12Z', trim, '', 0.3) +
    small('M-8,0H8V17H-8Z', metal) +
    (isPlated(tier) ? plates(-1) + plates(1) : '') +
    (isJewelled(tier) ? jewel(0, 8.5, 0.72, stone) : '')
  );
}

function trousers(tier: number): string {
  const { cloth, trim, metal, stone } = tiers[tier - 1];
  const leg = (side: 1 | -1) =>
    place(
      0,
      0,
      0,
      [side, 1],
      part(
        'M0,-22L31,-34C36,-8 38,14 33,34L9,34C8,16 4,2 0,-10Z',
        cloth,
        woven(tier) + line('M20,-22C24,0 24,16 21,32', 2.6, cloth[2], 0.6),
      ) +
        part('M6,30H36V46H6Z', trim, line('M4,36H40M4,41H40', 1.8, trim[2], 0.8), 0.3) +
        (isPlated(tier)
          ? small(
              'M10,2C18,-4 28,-4 34,2C34,12 28,18 21,20C14,18 10,12 10,2Z',
              metal,
              line('M14,4C20,0 26,0 31,4', 2, '#fff', 0.6),
            )
          : ''),
    );
  // The waistband has to follow the legs, since it hides their upper edges. The stone at -34.5 is
  // centred on the buckle, which spans -44 to -25, and largely covers its dark opening.
  return (
    leg(-1) +
    leg(1) +
    part('M-33,-44C-10,-40 10,-40 33,-44L34,-28C10,-23 -10,-23 -34,-28Z', trim, '', 0.35) +
    small('M-9,-44H9V-25H-9Z', metal, fill('M-4,-39H4V-30H-4Z', ink, 0.8)) +
    (isJewelled(tier) ? jewel(0, -34.5, 0.75, stone) : '') +
    line('M-24,-25C-26,-14 -22,-8 -26,2M-24,-25C-20,-16 -18,-10 -18,-2', 3.4, metal[1])
  );
}

function gloves(tier: number): string {
  const { cloth, trim, metal, stone } = tiers[tier - 1];
  const fingers =
    'M-20,-10C-26,-26 -24,-42 -14,-42C-8,-42 -8,-36 -8,-32C-8,-46 4,-48 6,-36C8,-46 20,-44 20,-32C24,-40 34,-34 32,-24L27,-2L-16,-2Z';
  // The wrist part starts at y -4 and is painted after the fingers, which end at -2, and the
  // plate, which ends at 0, so it covers the lower edges of both.
  const hand =
    part('M-18,-6C-30,-12 -40,-20 -36,-28C-30,-34 -20,-24 -12,-18Z', cloth) +
    part(fingers, cloth, woven(tier) + line('M-8,-32V-12M6,-34V-12M20,-30L18,-12', 2.8, cloth[2], 0.9)) +
    (isPlated(tier)
      ? small('M-16,-14C-4,-20 16,-20 28,-13L26,0H-15Z', metal, line('M-12,-10C0,-14 14,-14 25,-9', 2, '#fff', 0.6))
      : '') +
    part('M-18,-4H28L36,38C16,46 -8,46 -26,38Z', cloth, woven(tier)) +
    part('M-21,2H30L32,12H-23Z', trim, '', 0.3) +
    part('M-27,32C-8,38 16,38 36,32L38,42C16,49 -8,49 -29,42Z', trim, '', 0.3) +
    small('M-6,14H17L14,32H-3Z', metal, line('M-2,19H13', 2, '#fff', 0.6)) +
    (isJewelled(tier) ? jewel(5.5, 22, 0.85, stone) : '');
  return place(-2, -1, 8, 0.98, hand);
}

function shoes(tier: number): string {
  const { cloth, trim, metal, stone } = tiers[tier - 1];
  // Below tier 5 two laces cross the instep, and from 5 on a plate takes their place. The jewel
  // goes on the front shoe alone.
  const shoe = (front: boolean) =>
    part('M-18,-40H10V-2C22,2 42,4 45,20C47,29 42,34 34,34H-20Z', cloth, woven(tier)) +
    part('M-22,28C0,32 20,32 44,26C46,34 42,41 34,41H-22Z', of('white'), '', 0.3) +
    part('M-22,-46H14V-32H-22Z', trim, '', 0.3) +
    (isPlated(tier)
      ? small('M-14,-26H6V4C0,8 -8,8 -14,4Z', metal, line('M-9,-21V0', 2, '#fff', 0.6))
      : line('M-17,-14L9,-8M-17,-4L9,2', 3, trim[1])) +
    small('M26,10C34,10 40,14 42,22L24,26C20,20 20,14 26,10Z', metal) +
    (isJewelled(tier) && front ? jewel(-4, -10, 0.75, stone) : '');
  // The rear shoe is painted first, smaller and further up to the left, so the front one overlaps
  // it.
  return place(-12, -4, 0, 0.82, shoe(false)) + place(2, 7, 0, 0.92, shoe(true));
}

function ring(tier: number): string {
  const { cloth, metal, stone } = tiers[tier - 1];
  const tone = linear(
    [
      [0, metal[0]],
      [0.5, metal[1]],
      [1, metal[2]],
    ],
    [0.2, 0, 0.8, 1],
  );
  // The band is wider from tier 11 on. The ink below it is 9 wider, 19 or 22 in all, so 4.5 of it
  // shows on either side at both widths.
  const band = tier >= 11 ? 13 : 10;
  // Ink and band share this circle, and the engraving and the shine repeat its numbers. Its
  // highest point is 14 - 27 = -13, where the setting and the stone are placed, so moving the
  // circle means moving them too.
  const hoop = (width: number, colour: string) =>
    `<circle cy="14" r="27" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
  const setting =
    tier < 5
      ? small('M-13,-20L-9,-32H9L13,-20L7,-9H-7Z', metal)
      : part('M-22,-16L-14,-30L0,-24L14,-30L22,-16L10,-4H-10Z', metal, '', 0.35);
  // Tiers 1 and 2 have a round knob in the tones of the cloth. After that the stone grows in
  // steps: 1.3 for tiers 3 and 4, 1.65 for 5 to 10, and 1.9 from 11.
  const top =
    tier < 3
      ? small('M0,-30a9,9 0 1 0 .1,0Z', cloth)
      : place(
          0,
          -23,
          0,
          tier >= 11 ? 1.9 : tier >= 5 ? 1.65 : 1.3,
          small('M0,-10L8,-5L8,4L0,10L-8,4L-8,-5Z', stone) + fill('M-5,-3L0,-7L5,-4L0,1Z', '#fff', 0.75),
        );
  const engraved =
    tier >= 7
      ? `<circle cy="14" r="27" fill="none" stroke="${tier >= 13 ? '#fff' : metal[2]}" stroke-width="2.6" stroke-dasharray="${tier >= 16 ? '5 4' : '2.4 6'}" stroke-opacity=".85"/>`
      : '';
  // From tier 9 a pair of leaves, where `side` both moves and mirrors: -1 puts one at x -21 with
  // its tip to the left. From 16 they are gold, whatever the metal of the tier.
  const leaves =
    tier >= 9
      ? [-1, 1]
          .map(side =>
            place(
              side * 21,
              -9,
              0,
              [side, 1],
              small('M-4,6C-2,-8 8,-14 18,-12C16,0 8,8 -4,6Z', tier >= 16 ? 'gold' : metal),
            ),
          )
          .join('')
      : '';
  return (
    hoop(band + 9, ink) +
    `${tone.definition}${hoop(band, tone.url)}` +
    `<path d="M-24,6A27,27 0 0 1 -10,-10" fill="none" stroke="#fff" stroke-opacity=".8" stroke-width="${band * 0.3}" stroke-linecap="round"/>` +
    engraved +
    leaves +
    setting +
    top
  );
}

function pendant(tier: number): string {
  const { cloth, trim, metal, stone } = tiers[tier - 1];
  // Comes down from both upper corners and ends at y -6, behind the plate, whose upper edge lies
  // higher than that in all four shapes.
  const cord = 'M-6,-6C-20,-16 -34,-30 -32,-46M6,-6C20,-16 34,-30 32,-46';
  const beads =
    tier >= 6
      ? [
          [-30, -34],
          [-20, -20],
          [20, -20],
          [30, -34],
        ]
          .map(
            ([x, y]) =>
              `<circle cx="${x}" cy="${y}" r="6.5" fill="${ink}"/><circle cx="${x}" cy="${y}" r="4.2" fill="${metal[1]}"/><circle cx="${x - 1.4}" cy="${y - 1.4}" r="1.4" fill="#fff"/>`,
          )
          .join('')
      : '';
  // a plain disc, a lock of long life, a cloud-shaped plate, and at last a sun
  const plate =
    tier <= 4
      ? 'M0,-14a23,23 0 1 0 .1,0Z'
      : tier <= 10
        ? 'M-20,-12C-12,-18 12,-18 20,-12C32,-6 32,16 18,24C8,32 -8,32 -18,24C-32,16 -32,-6 -20,-12Z'
        : tier <= 15
          ? 'M0,-18C10,-18 14,-10 20,-8C32,-8 34,6 26,12C28,22 16,30 8,26L0,36L-8,26C-16,30 -28,22 -26,12C-34,6 -32,-8 -20,-8C-14,-10 -10,-18 0,-18Z'
          : 'M0,-24L8,-13L20,-18L20,-5L33,-1L24,9L31,20L18,22L14,34L3,27L0,36L-3,27L-14,34L-18,22L-31,20L-24,9L-33,-1L-20,-5L-20,-18L-8,-13Z';
  // The plate must follow the cord to hide its ends, and the middle comes last. Tiers 1 and 2 have
  // a dark square there, like the hole in a coin, and later ones a stone.
  return (
    line(cord, 9, ink) +
    line(cord, 4.4, tier >= 5 ? metal[1] : trim[1]) +
    beads +
    place(0, 34, 0, 1, small('M-6,-2H6L10,16L5,13L0,18L-5,13L-10,16Z', cloth)) +
    part(plate, metal, line('M-16,-4C-8,-10 8,-10 16,-4', 2.4, '#fff', 0.6), 0.5) +
    (tier <= 2
      ? fill('M-7,2H7V16H-7Z', ink)
      : place(
          0,
          8,
          0,
          tier >= 11 ? 1.55 : 1.35,
          small('M0,-10L8,-5L8,4L0,10L-8,4L-8,-5Z', stone) + fill('M-5,-3L0,-7L5,-4L0,1Z', '#fff', 0.75),
        ))
  );
}

/**
 * Slot 1 is index 0, so the order here is the numbering that gear takes. Slot 7 or tier 21 would
 * find undefined and throw.
 */
const slots = [robe, trousers, gloves, shoes, ring, pendant];

/** A piece of equipment, about 96 across around 0,0: slot 1 to 6 (robe, trousers, gloves, shoes, ring, pendant), tier 1 to 20. */
export const gear = (slot: number, tier: number) =>
  (isShining(tier) ? glow(0, 0, 60, tiers[tier - 1].metal[0], 0.55) : '') + slots[slot - 1](tier);
