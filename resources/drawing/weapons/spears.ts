/*
 * Defines three spears on a common shaft whose top is fixed while its lower end depends on
 * `asIcon`. Each `draw` paints shaft, tip and trimmings from back to front and gives the result to
 * `honour`. The silhouettes hold only the tip, so glow and coloured edge are the same for the long
 * and the short form. Rings, cord and shaft are all placed from `shaftTop` or the shaft's end,
 * whereas the tips have fixed coordinates that must fit `shaftTop`.
 */
import { fill, glow, line, type Material, type MaterialName, paint, place } from '#drawing/paint';
import { honour, tassel, type Weapon } from './Weapon';

const shaftTop = -150;
/**
 * The point of the foot lies 10 further down: at 150 in the hand, and at 2 in an icon, which stays
 * inside a `reach` that ends at 6.
 */
const shaftEnd = (asIcon: boolean) => (asIcon ? -8 : 140);

/**
 * It starts 8 above `shaftTop`, at -158, so that the tip painted over it leaves no gap at the
 * joint.
 */
const shaft = (of: MaterialName | Material, end: number, inside = '') =>
  paint(`M-6,${shaftTop - 8}H6V${end}H-6Z`, of, { outline: 4.5, size: 0.4, inside });

/** Two metal rings and the foot of the shaft. */
const rings = (end: number) =>
  paint(`M-9,${shaftTop + 30}h18v9h-18Z`, 'gold', { outline: 3.8, size: 0.3 }) +
  paint(`M-9,${shaftTop + 48}h18v9h-18Z`, 'gold', { outline: 3.8, size: 0.3 }) +
  paint(`M-9,${end - 16}H9V${end - 4}L0,${end + 10}L-9,${end - 4}Z`, 'gold', { outline: 3.8, size: 0.3 });

const cord = (of: 'red' | 'teal' = 'red') =>
  place(14, shaftTop + 20, -24, 0.95, tassel(of)) + line(`M-7,${shaftTop + 12}H7`, 5, '#e8453a');

/** Bamboo with three joints and a leaf for a blade. */
const bambooSpear: Weapon = {
  element: 'wood',
  reach: [-34, -236, 34, 6],
  draw: (quality, asIcon = false) => {
    const end = shaftEnd(asIcon);
    const leaf = 'M0,-150C-26,-166 -26,-206 2,-236C26,-204 24,-166 0,-150Z';
    // The joints are fractions of the length, so the short shaft keeps all three: they lie near
    // -78, 1 and 79 in the hand, and near -115, -76 and -38 in an icon.
    const joints = [0.25, 0.52, 0.79]
      .map(at => shaftTop + (end - shaftTop) * at)
      .map(y => paint(`M-9,${y - 3}H9V${y + 3}H-9Z`, 'green', { outline: 3.4, size: 0.25, moon: false }))
      .join('');
    const twig = paint('M6,0C16,-12 32,-14 42,-6C32,4 18,6 6,0Z', 'green', { outline: 3.4, size: 0.3, moon: false });
    // The leaf comes after the shaft to cover its upper end; the twig springs from a fixed height,
    // 40 below `shaftTop`.
    const body =
      shaft('green', end) +
      joints +
      place(0, shaftTop + 40, -14, 0.8, twig) +
      paint(leaf, ['#f2ffd8', '#8fe08a', '#1f8a62'], {
        shade: [8, 0],
        inside:
          line('M1,-154C2,-180 2,-204 2,-230', 3, '#1f8a62') +
          line('M1,-172l-12,-9M1,-190l-12,-9M2,-172l12,-9M2,-190l11,-9', 2, '#1f8a62', 0.7),
      });
    return honour(quality, 'wood', body, {
      silhouette: leaf,
      cord: cord(),
      vein: 'M1,-158C2,-180 2,-204 2,-226',
      fittings: paint('M-11,-160L0,-168L11,-160L9,-144H-9Z', 'gold', { outline: 4, size: 0.35 }) + rings(end),
      gem: [0, -150, 1.1],
      signs: [[1, -174], [2, -214], 0.95],
    });
  },
};

/** The tip is a small peak with snow on it. */
const mountainSpear: Weapon = {
  element: 'earth',
  reach: [-36, -232, 36, 6],
  draw: (quality, asIcon = false) => {
    const end = shaftEnd(asIcon);
    const peak = 'M-26,-148L-30,-168L-18,-178L-14,-200L0,-232L12,-204L20,-196L20,-176L30,-164L26,-148Z';
    // The snow is one wide shape with a ragged lower edge. It reaches -240 while the peak ends at
    // -232, so it depends on `paint` to cut `inside` to the peak.
    const body =
      shaft('leather', end) +
      paint(peak, ['#f0d09a', '#b0804a', '#5f3a38'], {
        inside:
          fill('M-30,-186L-16,-196L-8,-188L0,-200L8,-190L18,-198L30,-190V-240H-30Z', '#fffaf0') +
          line('M-12,-150L-4,-176L-10,-188M12,-150L8,-168L14,-180', 3, '#5f3a38', 0.7),
      }) +
      paint('M-15,-152H15L11,-136H-11Z', 'wood', { outline: 4.2, size: 0.4 });
    // The gold fitting is 2 larger on each side than the wooden socket, so from quality 4 it hides
    // the wood completely. The gem sits in its middle.
    return honour(quality, 'earth', body, {
      silhouette: peak,
      cord: cord(),
      vein: 'M0,-156L4,-172L-3,-184L1,-212',
      fittings: paint('M-17,-154H17L13,-134H-13Z', 'gold', { outline: 4, size: 0.4 }) + rings(end),
      gem: [0, -145, 1.1],
      signs: [[-1, -164], [0, -210], 0.95],
    });
  },
};

/** The tassel burns, the shaft does not. */
const tasselSpear: Weapon = {
  element: 'fire',
  reach: [-36, -234, 36, 6],
  draw: (quality, asIcon = false) => {
    const end = shaftEnd(asIcon);
    const blade = 'M-7,-156L-17,-184L-7,-194L0,-234L7,-194L17,-184L7,-156Z';
    const flame =
      'M0,-162C-12,-152 -30,-146 -30,-120C-30,-112 -26,-106 -20,-102C-22,-112 -18,-118 -14,-120C-14,-106 -8,-96 2,-88C0,-100 4,-108 8,-112C10,-104 14,-100 20,-98C28,-110 34,-130 22,-146C16,-154 8,-156 0,-162Z';
    // The same flame is laid down three times, smaller and brighter each time. The inner `place`
    // moves a point of the flame to 0,0, and the outer one scales and moves it back, so the flame
    // shrinks towards that point: with 0.7 around -132, its lowest point goes from -88 to about
    // -101. A single scaling would pull it towards the grip instead.
    const body =
      glow(0, -124, 46, '#ff8a2a', 0.55) +
      shaft('dark', end) +
      paint(blade, 'steel', { shade: [6, 0], inside: line('M0,-160V-222', 2.4, '#8ea6d4') }) +
      paint(flame, ['#ff7a3a', '#e8283a', '#a0162e'], { outline: 4.5, shade: false, moon: false, rim: false }) +
      place(0, -132, 0, 0.7, place(0, 132, 0, 1, fill(flame, '#ff9a2a'))) +
      place(0, -136, 0, 0.4, place(0, 136, 0, 1, fill(flame, '#ffe26a'))) +
      paint('M-10,-164H10V-154H-10Z', 'gold', { outline: 3.8, size: 0.3 });
    // The burning tassel already hangs where the shared `cord` would go, so this cord is three
    // plain turns at -78 to -62, below the flame's end at -88.
    return honour(quality, 'fire', body, {
      silhouette: blade,
      cord: place(0, 0, 0, 1, line('M-7,-78H7M-7,-70H7M-7,-62H7', 4, '#e8453a')),
      vein: 'M0,-166V-222',
      fittings: paint('M-15,-166L-10,-150H10L15,-166L6,-162H-6Z', 'gold', { outline: 4, size: 0.35 }) + rings(end),
      gem: [0, -157, 1.1],
      signs: [[0, -172], [0, -212], 0.85],
    });
  },
};

export const spears = { bambooSpear, mountainSpear, tasselSpear };
