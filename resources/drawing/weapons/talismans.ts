/*
 * Draws three paper talismans that share one strip, one frame and one set of fittings, and differ
 * in element, head material and the sign written on them. The factory takes the element and uses
 * it to pick the sign and the colour, then passes the finished body to honour with the quality.
 * The table in weapons.ts holds them under keys 10 to 12.
 */
import { fill, line, type MaterialName, paint, place } from '#drawing/paint';
import { type Element, honour, tassel, type Weapon } from './Weapon';

/** Yellow paper, held at the lower end. What is written on it decides what it does. */
const strip = 'M-27,-118H27V6L18,0L9,8L0,1L-9,8L-18,0L-27,6Z';

/**
 * Partial, because only three elements have a sign. Functions put off the drawing until a talisman
 * is drawn.
 */
const written: Partial<Record<Element, () => string>> = {
  // one stroke that is a flame already
  fire: () =>
    fill(
      'M0,-20C-18,-24 -20,-44 -10,-60C-8,-52 -4,-50 -2,-54C-6,-68 2,-78 8,-84C8,-70 18,-64 17,-48C22,-34 14,-20 0,-20Z',
      '#d92a2a',
    ) + fill('M1,-26C-8,-30 -6,-42 1,-50C4,-42 11,-40 9,-32C7,-28 4,-26 1,-26Z', '#ffb03a'),
  // the ink runs upwards
  water: () =>
    line('M-14,-28C-6,-36 2,-20 14,-28M-14,-42C-6,-50 2,-34 14,-42M-14,-56C-6,-64 2,-48 14,-56', 5.5, '#2c62c8') +
    line('M-10,-66V-82M0,-64V-90M10,-66V-78', 4, '#2c62c8'),
  // the sign grows leaves
  wood: () =>
    line('M0,-16C-10,-32 10,-44 0,-60C-6,-70 4,-78 2,-86', 5, '#1f7a4a') +
    fill(
      'M-2,-36C-16,-34 -20,-44 -18,-50C-8,-50 -2,-46 -2,-36ZM3,-50C16,-48 21,-58 18,-66C8,-64 3,-60 3,-50ZM0,-66C-12,-66 -15,-74 -13,-80C-4,-79 0,-74 0,-66Z',
      '#2f9a5a',
    ),
};

/**
 * The narrow element type is what makes the non-null call on written hold: a fourth element needs
 * an entry there and in tone.
 */
const talisman = (element: 'fire' | 'water' | 'wood', head: MaterialName): Weapon => ({
  element,
  reach: [-34, -126, 34, 22],
  draw: quality => {
    const tone = { fire: '#d93a33', water: '#3458b8', wood: '#1f8a5a' }[element];
    // The coloured band is 60 wide on a strip of 54, so no paper shows at its ends. The sign comes
    // after the strip, or the paper would cover it.
    const body =
      paint(strip, 'paper', {
        inside:
          fill('M-30,-121H30V-101H-30Z', tone) +
          fill('M-30,-101H30V-97H-30Z', '#fff3bd') +
          line('M-22,-92V-6M22,-92V-6', 1.8, tone, 0.7),
      }) +
      written[element]!() +
      line('M-8,-110H8', 4, '#fff3bd');
    // The gem sits at y -115, halfway down the gold bar that runs from -122 to -108.
    return honour(quality, element, body, {
      silhouette: strip,
      cord: line('M-27,-6C-10,2 10,2 27,-6', 4.5, '#e8453a') + place(20, 2, -10, 0.62, tassel()),
      vein: 'M-22,-92V-10M22,-92V-10',
      fittings:
        paint('M-31,-122H31V-108H-31Z', 'gold', { outline: 4, size: 0.35 }) +
        paint('M-5,-104L0,-110L5,-104L0,-98Z', head, { outline: 3, size: 0.2, moon: false }),
      gem: [0, -115, 1.1],
      signs: [[-16, -91], [16, -91], 0.7],
    });
  },
});

export const talismans = {
  emberTalisman: talisman('fire', 'red'),
  rainTalisman: talisman('water', 'blue'),
  vineTalisman: talisman('wood', 'green'),
};
