/*
 * Draws three swords as SVG markup, upright with the tip towards negative y and the handle around
 * the origin. Every draw joins strings into a body, and later strings paint over earlier ones. It
 * then hands that body to honour together with an outline, cord, vein, fittings, gem and signs.
 * The quality goes only to honour, so the body is the same at every quality. The table in
 * weapons.ts lists them under keys 1 to 3, and weaponIcon centres and scales them by their reach,
 * so a drawing that grows needs its reach adjusted.
 */
import { fill, line, oval, paint, place } from '#drawing/paint';
import { coin, honour, tassel, type Weapon, windings } from './Weapon';

/**
 * The bar runs from y -14 to 24, so its ends tuck under the guard and the end piece painted after
 * it.
 */
const grip = (of: 'wood' | 'red' | 'indigo' | 'dark') => paint('M-6,-14H6V24H-6Z', of, { outline: 4.5, size: 0.4 });
/**
 * A circle from y 20 to 36. The arc ends .1 beside its start because SVG drops an arc whose two
 * ends coincide.
 */
const pommel = () => paint('M0,20a8,8 0 1 0 .1,0Z', 'gold', { outline: 4, size: 0.35 });
/**
 * Hangs from y 42, just below the pommel that ends at 36.
 */
const tasselBelow = (of: 'red' | 'teal' = 'red') => place(0, 42, 0, 0.9, tassel(of));

/** Coins tied into a blade with red thread. */
const coinSword: Weapon = {
  element: 'metal',
  reach: [-40, -192, 40, 78],
  draw: quality => {
    const rows = [-40, -62, -84, -106, -128, -150];
    // Two coins lie in each row and move inwards by 0.7 per row: x is 10 either side at y -40 and
    // 6.5 at y -150, which tapers the blade.
    const sides = rows
      .map((y, i) => place(-10 + i * 0.7, y, 0, 1, coin(12)) + place(10 - i * 0.7, y, 0, 1, coin(12)))
      .join('');
    // Two zigzags that cross between the rows and turn at the heights in rows; the second runs on
    // to the tip coin at y -172. Move the rows and this path has to follow.
    const thread =
      'M-12,-40L12,-62L-12,-84L12,-106L-11,-128L11,-150M12,-40L-12,-62L12,-84L-12,-106L11,-128L-11,-150L0,-172';
    // Serves only as the silhouette. It is wider than the leather painted below, 18 against 12
    // either side near the top.
    const blade = 'M-21,-34L-18,-158L-10,-184H10L18,-158L21,-34Z';
    // Leather lies lowest, then the coins, then the thread that ties them. The thread is drawn
    // twice, dark at 5 and bright at 2.8, which leaves a dark rim of 1.1 on both sides.
    const body =
      paint('M-13,-30L-12,-160L0,-178L12,-160L13,-30Z', 'leather', { outline: 5 }) +
      sides +
      place(0, -172, 0, 1, coin(12)) +
      line(thread, 5, '#5a0f26') +
      line(thread, 2.8, '#ff5a4a') +
      grip('red') +
      line('M-6,-6L6,-2M-6,2L6,6M-6,10L6,14', 2.4, '#ffb08a') +
      [-26, 26].map(x => place(x, -20, 0, 1, coin(11))).join('') +
      place(0, -20, 0, 1, coin(14)) +
      pommel();
    return honour(quality, 'metal', body, {
      silhouette: blade,
      cord: tasselBelow(),
      vein: 'M0,-42V-166',
      fittings: paint('M-40,-24C-34,-34 34,-34 40,-24L34,-14H-34Z', 'steel', { outline: 4, size: 0.4 }),
      gem: [0, -22, 1.15],
      signs: [[0, -66], [0, -138], 1.3],
    });
  },
};

/** Carved wood with one blossom that never falls. */
const peachwoodSword: Weapon = {
  element: 'wood',
  reach: [-40, -192, 40, 78],
  draw: quality => {
    const blade = 'M-15,-18L-17,-140C-16,-164 -6,-178 2,-188C8,-174 17,-160 16,-138L15,-18Z';
    // Five petals, one every 72 degrees, meet at 0,0; the yellow oval added later covers the point
    // where they meet.
    const petals = [0, 72, 144, 216, 288]
      .map(turn =>
        place(
          0,
          0,
          turn,
          1,
          paint('M0,0C-8,-5 -7,-15 0,-16C7,-15 8,-5 0,0Z', 'pink', { outline: 2.8, size: 0.2, moon: false }),
        ),
      )
      .join('');
    const body =
      paint(blade, ['#e8a878', '#b36a48', '#6a3238'], {
        inside:
          line('M-2,-26C6,-60 -8,-90 1,-124C6,-146 0,-160 2,-172', 3.5, '#7d4530', 0.8) +
          line('M8,-30C12,-70 6,-110 10,-140', 2, '#7d4530', 0.5),
      }) +
      grip('wood') +
      line('M-6,-4H6M-6,6H6M-6,16H6', 2.6, '#452335') +
      paint(
        'M-34,-28C-26,-36 -14,-26 0,-32C14,-26 26,-36 34,-28C38,-20 30,-10 22,-14C12,-8 -12,-8 -22,-14C-30,-10 -38,-20 -34,-28Z',
        'wood',
        {
          outline: 4.5,
          size: 0.5,
        },
      ) +
      paint('M-9,22H9L6,36H-6Z', 'wood', { outline: 4, size: 0.35 }) +
      place(15, -36, 12, 1, petals + oval(0, 0, 3.6, 3.6, '#ffe26a'));
    // The silhouette is the painted blade itself, so both change together. The second gold band,
    // from y 24 to 34, wraps the wooden end piece.
    return honour(quality, 'wood', body, {
      silhouette: blade,
      cord: windings(7, -6, 18) + tasselBelow(),
      vein: 'M-9,-34C-2,-64 -12,-92 -7,-122C-4,-144 -6,-154 0,-166',
      fittings:
        paint('M-18,-50H18V-40H-18Z', 'gold', { outline: 4, size: 0.35 }) +
        paint('M-9,24H9V34H-9Z', 'gold', { outline: 3.6, size: 0.3 }),
      gem: [-4, -20, 1.1],
      signs: [[2, -72], [1, -146], 1.3],
    });
  },
};

/** Narrow and clear as a spring; it drips. */
const springSword: Weapon = {
  element: 'water',
  reach: [-42, -196, 42, 78],
  draw: quality => {
    const blade = 'M-9,-18L-11,-150L0,-194L11,-150L9,-18Z';
    // Drawn around its own centre, so x and y say where the middle of the drop sits and size
    // scales it in place.
    const drop = (x: number, y: number, size: number) =>
      place(
        x,
        y,
        0,
        size,
        paint('M0,-10C8,-1 8,9 0,10C-8,9 -8,-1 0,-10Z', 'blue', { outline: 3.2, size: 0.25, moon: false }),
      );
    // Both drops sit about 20 from the middle, clear of a blade at most 11 wide on either side.
    // The end piece repeats the shape of pommel because that helper is fixed to gold.
    const body =
      paint(blade, ['#ffffff', '#8fd8ff', '#2f6fc4'], {
        shade: [5, 0],
        shadeOpacity: 0.8,
        inside: fill('M0,-20L2,-160L0,-194L-12,-150L-12,-18Z', '#e8fbff', 0.6),
      }) +
      drop(21, -86, 0.9) +
      drop(-20, -128, 0.65) +
      grip('indigo') +
      line('M-6,-2L6,2M-6,7L6,11M-6,16L6,20', 2.4, '#8fb6ff') +
      paint(
        'M0,-32C12,-20 30,-20 38,-34C42,-18 30,-6 14,-8C6,-4 -6,-4 -14,-8C-30,-6 -42,-18 -38,-34C-30,-20 -12,-20 0,-32Z',
        'teal',
        {
          outline: 4.5,
          size: 0.5,
        },
      ) +
      paint('M0,20a8,8 0 1 0 .1,0Z', 'teal', { outline: 4, size: 0.35 });
    return honour(quality, 'water', body, {
      silhouette: blade,
      cord: tasselBelow('teal') + line('M-8,-10H8', 4, '#e8453a'),
      vein: 'M0,-34V-168',
      fittings: paint('M-12,-46L0,-54L12,-46L11,-32H-11Z', 'steel', { outline: 4, size: 0.35 }),
      gem: [0, -19, 1.1],
      signs: [[0, -70], [0, -142], 1.05],
    });
  },
};

export const swords = { coinSword, peachwoodSword, springSword };
