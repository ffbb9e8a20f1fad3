/*
 * Defines three axes that share a shaft, a cord and, for two of them, the collars. Each `draw`
 * fixes the end of the shaft from `asIcon`, paints the bare body from back to front and hands it
 * to `honour`, which adds the parts that the quality has earned. The heads keep their coordinates
 * in both forms; only what hangs on the shaft's end moves. The silhouettes leave the shaft out, so
 * glow and coloured edge surround the head alone.
 */
import { fill, glow, ink, line, type MaterialName, paint, place } from '#drawing/paint';
import { honour, tassel, type Weapon, windings } from './Weapon';

/** The shaft ends a hand below the grip; in an icon it is shorter, so that the blade counts. */
const foot = (asIcon: boolean) => (asIcon ? 8 : 68);

/**
 * The top stays at -128 and only the lower end moves. The cap reaches from 10 above `end` to 4
 * below it: 58 to 72 in the hand, -2 to 12 in an icon.
 */
const shaft = (of: MaterialName, end: number) =>
  paint(`M-6.5,-128H6.5V${end}H-6.5Z`, of, { outline: 4.5, size: 0.4 }) +
  paint(`M-9,${end - 10}H9L7,${end + 4}H-7Z`, of, { outline: 4, size: 0.35 });

/**
 * Everything is measured from the end of the shaft, so the cord follows it into the icon. With an
 * end of 68 the windings start at 22 and take five turns, the last one stopping at 54, just above
 * the cap.
 */
const cord = (end: number) => windings(7.5, end - 46, end - 16) + place(0, end + 14, 0, 0.85, tassel());

/**
 * One collar above and one below the gem, which sits at about -83 on the axes that use them.
 */
const collars = () =>
  paint('M-12,-108H12V-97H-12Z', 'gold', { outline: 4, size: 0.35 }) +
  paint('M-12,-63H12V-52H-12Z', 'gold', { outline: 4, size: 0.35 });

/** The oven door is the blade; the fire behind it never went out. */
const stoveAxe: Weapon = {
  element: 'fire',
  reach: [-86, -150, 86, 50],
  draw: (quality, asIcon = false) => {
    const end = foot(asIcon);
    const door = 'M4,-122C32,-134 58,-124 64,-84C60,-44 34,-32 4,-44Z';
    // Four bars across the fire. They are drawn twice, wide in ink and then narrow in a light
    // tone, which leaves a dark rim on each.
    const bars = [16, 28, 40, 51].map(x => `M${x},-104V-62`).join('');
    // The iron sleeve comes last because it covers the seam where the back plate and the door meet
    // the shaft.
    const body =
      glow(34, -84, 50, '#ff8a2a', 0.6) +
      shaft('wood', end) +
      paint('M-8,-112L-34,-102L-40,-84L-34,-66L-8,-56Z', 'iron', { size: 0.7 }) +
      paint(door, 'iron', {
        inside:
          fill('M10,-108C30,-114 50,-108 54,-84C50,-60 30,-54 10,-58Z', '#e8283a') +
          fill('M10,-100C28,-104 46,-100 49,-82C44,-62 28,-58 10,-60Z', '#ff9a2a') +
          fill('M10,-88C22,-92 36,-88 40,-78C34,-62 22,-60 10,-61Z', '#ffe26a'),
      }) +
      line(bars, 6, ink) +
      line(bars, 2.4, '#8fa0c8') +
      paint('M-10,-116H12V-48H-10Z', 'iron', {
        outline: 4.5,
        size: 0.5,
        inside: fill('M-4,-108h9v6h-9zM-4,-62h9v6h-9z', '#3f4a80'),
      });
    // The silhouette joins back plate and door into a single outline, with the door's curve walked
    // in reverse. A change to either shape has to be repeated here.
    return honour(quality, 'fire', body, {
      silhouette:
        'M-8,-112L-34,-102L-40,-84L-34,-66L-8,-56V-48L4,-44C34,-32 60,-44 64,-84C58,-124 32,-134 4,-122L-8,-116Z',
      cord: cord(end),
      vein: 'M14,-120C36,-126 54,-116 58,-84C54,-52 36,-42 14,-46',
      fittings: collars(),
      gem: [1, -82, 1.15],
      signs: [[-24, -94], [-24, -74], 0.8],
    });
  },
};

/** Broad, chipped and patient: it has split hills before. */
const hillAxe: Weapon = {
  element: 'earth',
  reach: [-86, -150, 86, 50],
  draw: (quality, asIcon = false) => {
    const end = foot(asIcon);
    const blade = 'M-4,-108L22,-120L40,-140L56,-128L54,-112L64,-104L62,-76L56,-70L62,-58L50,-36L34,-34L22,-52L-4,-60Z';
    // The pale cutting edge reaches x 70 while the blade ends at 64, so it depends on `paint` to
    // cut `inside` to the path.
    const body =
      shaft('leather', end) +
      paint('M-6,-102L-30,-108L-44,-94L-42,-70L-30,-60L-6,-66Z', ['#c8a078', '#8a6450', '#4a3040'], { size: 0.7 }) +
      paint(blade, ['#e8c898', '#a88058', '#5a3c44'], {
        inside:
          fill('M46,-150L70,-120V-50L48,-30L42,-44L50,-62L46,-74L52,-90L46,-106L50,-118Z', '#fff0d0', 0.8) +
          line('M6,-104L20,-94L14,-82L26,-72M30,-120L34,-104', 3, '#5a3c44', 0.8),
      }) +
      paint('M-11,-114H12V-54H-11Z', 'leather', { outline: 4.5, size: 0.5 }) +
      line('M-10,-104L11,-64M11,-104L-10,-64', 4, '#f2dcae');
    // The silhouette takes `blade` as it is but repeats the path of the back plate, so those two
    // copies must stay equal.
    return honour(quality, 'earth', body, {
      silhouette: `${blade}M-6,-102L-30,-108L-44,-94L-42,-70L-30,-60L-6,-66Z`,
      cord: cord(end),
      vein: 'M16,-108L34,-122M14,-84L40,-86M16,-62L36,-50',
      fittings: collars(),
      gem: [0.5, -84, 1.2],
      signs: [[32, -104], [34, -62], 1],
    });
  },
};

/** Two moons back to back. */
const crescentAxe: Weapon = {
  element: 'metal',
  reach: [-84, -152, 84, 50],
  draw: (quality, asIcon = false) => {
    const end = foot(asIcon);
    const moon = 'M8,-96C22,-104 30,-124 26,-146C52,-136 68,-112 68,-84C68,-56 52,-32 26,-22C30,-44 22,-64 8,-72Z';
    const shine = line('M34,-134C54,-122 61,-102 61,-84C61,-66 54,-46 34,-34', 4, '#ffffff', 0.9);
    // A `side` of -1 mirrors the moon together with its shine and shading. One path therefore
    // serves both blades.
    const half = (side: 1 | -1, of: 'steel' | 'gold') =>
      place(0, 0, 0, [side, 1], paint(moon, of, { inside: shine, shade: [-8, -6] }));
    // The moons leave a gap of 16 between them at the shaft; the disc, with radius 24 around
    // 0,-84, is painted afterwards and closes it.
    const body =
      shaft('indigo', end) +
      half(-1, 'gold') +
      half(1, 'steel') +
      paint('M0,-108a24,24 0 1 0 .1,0Z', 'indigo', {
        outline: 4.5,
        size: 0.6,
        inside: fill('M4,-98a15,15 0 1 0 6,24a12,12 0 1 1 -6,-24Z', '#ffe9a8'),
      });
    // This outline is the right moon followed by its mirror image, written out by hand. The
    // collars are its own as well: the disc spans -108 to -60, and the shared ones would lie on it
    // instead of at its rim.
    return honour(quality, 'metal', body, {
      silhouette:
        'M8,-96C22,-104 30,-124 26,-146C52,-136 68,-112 68,-84C68,-56 52,-32 26,-22C30,-44 22,-64 8,-72H-8C-22,-64 -30,-44 -26,-22C-52,-32 -68,-56 -68,-84C-68,-112 -52,-136 -26,-146C-30,-124 -22,-104 -8,-96Z',
      cord: cord(end),
      vein: 'M38,-122C48,-112 52,-98 52,-84C52,-70 48,-56 38,-46M-38,-122C-48,-112 -52,-98 -52,-84C-52,-70 -48,-56 -38,-46',
      fittings:
        paint('M-12,-118H12V-107H-12Z', 'gold', { outline: 4, size: 0.35 }) +
        paint('M-12,-61H12V-50H-12Z', 'gold', { outline: 4, size: 0.35 }),
      gem: [0, -84, 1.35],
      signs: [[38, -108], [38, -60], 0.95],
    });
  },
};

export const axes = { stoveAxe, hillAxe, crescentAxe };
