/*
 * Makes three orbs from one template. `orb` takes a `Stone` with the material and the decoration
 * of one orb and returns a `Weapon`; its `draw` paints the ball with two highlights and lets
 * `honour` add the rest. Hand and icon share one drawing, and only the cord changes its form with
 * the quality.
 */
import { fill, line, type Material, type MaterialName, oval, paint, place } from '#drawing/paint';
import { type Element, honour, tassel, type Weapon } from './Weapon';

/**
 * A circle of radius 40 around 0,0. The arc ends .1 beside its start because SVG drops an arc
 * whose two ends coincide; `Z` closes the gap.
 */
const ball = 'M0,-40a40,40 0 1 0 .1,0Z';
/** Clouds of brass that carry the orb from the fourth quality on. */
const cradle =
  'M-46,14C-40,20 -34,16 -32,10C-22,30 22,30 32,10C34,16 40,20 46,14C48,32 30,48 12,48C8,56 -8,56 -12,48C-30,48 -48,32 -46,14Z';

interface Stone {
  element: Element;
  of: MaterialName | Material;
  inside: string;
  /**
   * Painted before the ball, which hides the overlap: the drop of `droolOrb` starts at 24 but
   * shows only from the ball's edge at 40 down to 64.
   */
  around?: string;
}

const orb = ({ element, of, inside, around = '' }: Stone): Weapon => ({
  element,
  reach: [-54, -54, 54, 72],
  draw: quality => {
    const body =
      around +
      paint(ball, of, { shade: [9, -11], inside }) +
      oval(-14, -20, 11, 7, '#fff', 0.85) +
      oval(-25, -7, 3.5, 5, '#fff', 0.7);
    // `honour` puts the cord above the fittings, so a band around the ball would cross the brass
    // cradle. From quality 4 the band is therefore left out and the tassel moves from 36 to 54,
    // the cradle's lowest point.
    return honour(quality, element, body, {
      silhouette: ball,
      cord:
        quality >= 4
          ? place(0, 54, 0, 0.75, tassel())
          : line('M-37,14C-16,26 16,26 37,14', 5, '#e8453a') + place(0, 36, 0, 0.8, tassel()),
      vein: 'M-30,-6C-22,-30 14,-34 26,-14C34,6 10,22 -4,12C-14,2 2,-12 10,-4',
      fittings: paint(cradle, 'gold', { outline: 4.2, size: 0.5 }),
      gem: [0, 38, 1.2],
      signs: [[-20, -2], [20, -2], 1.3],
    });
  },
});

/**
 * The drop is centred on `x`, `y`. The two on `quicksilverOrb` lie about 48 from the middle,
 * outside the radius of 40, so the ball does not swallow them.
 */
const drip = (x: number, y: number, size: number, of: MaterialName) =>
  place(x, y, 0, size, paint('M0,-12C9,-1 9,10 0,11C-9,10 -9,-1 0,-12Z', of, { outline: 4, size: 0.3, moon: false }));

export const orbs = {
  /** A liquid mirror. */
  quicksilverOrb: orb({
    element: 'metal',
    of: ['#ffffff', '#c3d3ec', '#5d6c9e'],
    inside:
      fill('M-44,4C-26,-8 -10,14 8,4C22,-4 34,4 44,-2V12C30,14 20,8 8,16C-10,26 -26,6 -44,18Z', '#7d8fc0', 0.85) +
      fill('M-44,22C-24,14 -8,32 10,24C24,18 34,24 44,18V28C30,32 22,26 10,34C-8,40 -26,24 -44,32Z', '#ffffff', 0.8),
    around: drip(-40, 26, 0.9, 'steel') + drip(42, -24, 0.65, 'steel'),
  }),
  /** A drop that never falls. */
  droolOrb: orb({
    element: 'water',
    of: ['#d4f4ff', '#3f9af2', '#1b3f9e'],
    inside: fill(
      'M-12,30C-34,20 -30,-8 -10,-12C6,-16 18,-2 10,10C4,18 -8,12 -4,4C-14,10 -10,24 4,24C20,22 28,4 20,-12C36,6 22,36 -12,30Z',
      '#bff4ff',
      0.75,
    ),
    around: paint('M0,24C16,44 14,62 0,64C-14,62 -16,44 0,24Z', 'blue', { outline: 5, size: 0.5, moon: false }),
  }),
  /** Dark scented wood, so heavy that it sinks. */
  agarwoodOrb: orb({
    element: 'wood',
    of: ['#b07a58', '#6a3e34', '#331c2e'],
    inside:
      line(
        'M-38,8C-20,-14 14,-16 38,4M-34,20C-16,2 14,0 34,18M-26,32C-10,18 12,16 26,30M-32,-12C-14,-30 12,-32 30,-14',
        3.4,
        '#331c2e',
        0.75,
      ) + line('M-2,4a6,5 0 1 0 .1,0', 3.4, '#331c2e', 0.9),
    around: place(
      -34,
      -30,
      -40,
      1,
      paint('M0,0C-4,-16 8,-26 20,-24C18,-10 12,-2 0,0Z', 'green', { outline: 4, size: 0.35, moon: false }),
    ),
  }),
};
