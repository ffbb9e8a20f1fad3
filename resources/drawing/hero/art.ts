/** The hero's parts, each drawn round its joint at 0,0; limbs hang down, blades point up. */
import { fill, glow, ink, line, type Material, materials, oval, paint, place } from '../paint';

/** What makes one partner differ from another. */
export interface Dress {
  robe: Material;
  /**
   * Just the middle tone is used, as a flat colour for collar and hems.
   */
  trim: Material;
  sash: Material;
  /**
   * The links tail2 and tail3 take a flattened copy of this, see strand.
   */
  hair: Material;
  /**
   * One plain colour, laid half transparent over the hair at opacities from 0.4 to 0.8.
   */
  streak: string;
}
/**
 * Skin, trousers and boots are not part of a Dress: the parts below name those materials
 * themselves, so they stay the same for whatever Dress is passed.
 */
export const HERO: Dress = {
  robe: materials.saffron,
  trim: materials.indigo,
  sash: materials.red,
  hair: materials.hair,
  streak: '#7d86d6',
};

/**
 * Layers from back to front: ink, iris, a bright strip low in the iris, a white glint above. For
 * eye(6, -48, 10.5, 16) the iris is centred at y -41.28 and ends at -34.56, inside the ink that
 * ends at -32, so a dark edge stays below it.
 */
const eye = (x: number, y: number, rx: number, ry: number) =>
  oval(x, y, rx, ry, ink) +
  oval(x + 1, y + ry * 0.42, rx * 0.62, ry * 0.42, '#c9702c') +
  oval(x + 1, y + ry * 0.6, rx * 0.4, ry * 0.2, '#ffdf7a') +
  oval(x + rx * 0.25, y - ry * 0.38, rx * 0.4, ry * 0.3, '#fff');
/**
 * Fitted to the open eyes of calm; the other faces draw their own lids.
 */
const lashes =
  line('M-8,-60 C-2,-68 12,-68 18,-61', 5) + line('M37,-61 C42,-68 52,-67 56,-61', 5) + line('M-8,-60 L-14,-64', 4);
/**
 * The face is turned to the right, so the far cheek gets the narrower spot, just as the far eye
 * has the smaller radius.
 */
const blush = oval(-8, -30, 13, 7, '#f2705c', 0.4) + oval(55, -32, 9, 7, '#f2705c', 0.4);
const nose = line('M33,-33 l3,2', 3, '#c9745f');
/**
 * Takes one path for each side. The colour is fixed here and does not follow the hair of the
 * Dress.
 */
const brow = (a: string, b: string) => line(a, 5.5, '#2b2b52') + line(b, 5.5, '#2b2b52');

/**
 * Features alone, in the coordinates of the head in heroArt: moving an eye there means checking it
 * against that outline.
 */
export const faces = {
  calm: () =>
    blush +
    eye(6, -48, 10.5, 16) +
    eye(46, -49, 8.5, 15) +
    lashes +
    nose +
    brow('M-10,-76 C0,-82 12,-80 21,-74', 'M36,-74 C44,-81 54,-81 60,-77') +
    line('M22,-20 C29,-15 37,-17 42,-23', 4, '#7c2b3a'),
  // Keeps the mouth and nose of calm and lowers the brows by two or three units, so a switch
  // between the two reads as a blink and not as a new expression.
  blink: () =>
    blush +
    line('M-8,-46 C-1,-40 12,-40 19,-46', 5) +
    line('M37,-47 C42,-42 51,-42 56,-47', 5) +
    nose +
    brow('M-10,-74 C0,-79 12,-77 21,-72', 'M36,-72 C44,-78 54,-78 60,-75') +
    line('M22,-20 C29,-15 37,-17 42,-23', 4, '#7c2b3a'),
  // The brows fall from y -80 outside to -64 at the nose, which gives the scowl. The white band
  // for the teeth is wider than the mouth, x 14 to 50 against about 18 to 46, and needs paint to
  // keep it within the outline.
  fierce: () =>
    blush +
    eye(7, -46, 10.5, 14) +
    eye(47, -47, 8.5, 13) +
    line('M-10,-62 C0,-62 12,-60 20,-54', 5.5) +
    line('M36,-54 C42,-60 52,-62 58,-62', 5.5) +
    nose +
    brow('M-12,-80 C0,-78 14,-72 24,-64', 'M34,-64 C42,-72 54,-78 62,-80') +
    paint(
      'M18,-24 C26,-27 38,-28 45,-26 C46,-14 38,-7 30,-8 C22,-9 17,-16 18,-24Z',
      ['#b8434a', '#8d2638', '#5a1030'],
      { outline: 3, size: 0.3, moon: false, rim: false, inside: fill('M14,-30 H50 V-21 H14Z', '#fff') },
    ),
  // The eyes are two angles whose tips, at x 14 and 40, point at each other. The brows rise
  // towards the middle, the reverse of fierce.
  hurt: () =>
    blush +
    line('M-8,-58 L14,-48 L-8,-38', 5.5) +
    line('M58,-58 L40,-48 L58,-38', 5.5) +
    brow('M-12,-70 C0,-78 10,-80 18,-80', 'M38,-80 C46,-80 54,-76 62,-70') +
    paint('M20,-16 C24,-26 38,-27 42,-18 C38,-12 26,-11 20,-16Z', ['#b8434a', '#8d2638', '#5a1030'], {
      outline: 3,
      size: 0.3,
      moon: false,
      rim: false,
    }),
};

/**
 * Returns one function per part, and a part is painted when its function is called. The parts do
 * not know each other's positions: whoever assembles them must put each joint in place and choose
 * the order of layers.
 */
export function heroArt({ robe, trim, sash, hair, streak }: Dress) {
  // The light tone is replaced by the middle one, so that the lower links of the ponytail do not
  // each begin with a highlight of their own.
  const strand: Material = [hair[1], hair[1], hair[2]];
  return {
    // A bare head: eyes and mouth come from faces. The brown fill shades the forehead where the
    // fringe hangs over it, and the red mark is painted last, without outline or shading, so it
    // lies flat on the skin.
    head: () =>
      paint('M-46,-84 C-56,-44 -38,-8 10,-4 C50,-6 72,-36 68,-78 C64,-128 -38,-132 -46,-84Z', 'skin', {
        shade: [8, -6],
        inside: fill('M-60,-92 C-20,-70 40,-66 80,-88 L80,-140 L-60,-140Z', '#c9745f', 0.55),
      }) +
      paint('M26,-92 C32,-84 32,-78 27,-72 C22,-78 22,-84 26,-92Z', 'red', {
        outline: 0,
        moon: false,
        shade: false,
        rim: false,
      }),
    // Drawn round its own origin and then moved to -44,-46, so the result is in the coordinates of
    // the head.
    ear: () =>
      place(
        -44,
        -46,
        0,
        1,
        paint('M-10,-14 C-22,-22 -30,-8 -22,4 C-16,12 -8,8 -6,2Z', 'skin', { size: 0.5 }) +
          line('M-12,-8 C-18,-10 -20,-2 -16,2', 2.5, '#d98f78'),
      ),
    // Reaches out to x -84, well past the back of the head at about -50, so it still shows when
    // the head lies over it.
    hairBack: () =>
      paint('M-40,-126 C-84,-110 -80,-44 -62,-20 C-70,-14 -78,-14 -84,-16 C-72,4 -42,8 -22,-2 L40,-30 L56,-110Z', hair),
    // The path goes over the crown and comes back along the tips of the locks. The shade offset
    // and the broad highlight are the same in away, so the light on the hair stays put when a spin
    // swaps the two; change them together.
    fringe: () =>
      paint(
        'M-56,-62 C-74,-118 -30,-160 18,-156 C66,-154 86,-118 76,-66 C72,-76 68,-84 62,-92 C62,-84 60,-78 56,-72 C52,-84 46,-94 38,-100 C34,-90 28,-82 20,-76 C20,-86 18,-94 14,-100 C4,-82 -12,-72 -24,-70 C-22,-78 -22,-84 -24,-90 C-34,-80 -38,-60 -36,-34 C-46,-40 -54,-50 -56,-62Z',
        hair,
        {
          shade: [5, -10],
          inside:
            fill('M-40,-104 C-26,-134 30,-142 58,-116 C34,-128 -10,-124 -40,-104Z', streak, 0.75) +
            fill('M-30,-94 C-20,-108 -4,-114 8,-116 C-8,-108 -20,-100 -30,-94Z', streak, 0.45),
        },
      ),
    /** The head from behind, for spins. */
    away: () =>
      paint(
        'M-58,-62 C-74,-118 -30,-160 18,-156 C66,-154 86,-118 78,-66 C76,-40 66,-18 44,-6 C20,4 -10,4 -34,-8 C-52,-22 -58,-44 -58,-62Z',
        hair,
        {
          shade: [5, -10],
          inside:
            fill('M-40,-104 C-26,-134 30,-142 58,-116 C34,-128 -10,-124 -40,-104Z', streak, 0.75) +
            line(
              'M-30,-70 C-26,-40 -18,-22 -8,-8 M10,-74 C12,-44 12,-24 12,-6 M48,-70 C46,-44 40,-24 32,-10',
              3,
              streak,
              0.5,
            ),
        },
      ),
    // The order matters: the jade pin lies over the bun, and the gold crown then hides the middle
    // of the pin, so that it seems to pass through the hair.
    knot: () =>
      paint('M-20,6 C-34,-14 -24,-42 2,-42 C28,-42 36,-14 22,6Z', hair, {
        inside: line('M-12,-8 C-12,-26 0,-34 12,-32', 3.5, streak, 0.8),
      }) +
      paint('M-44,-2 L-50,-12 L52,-22 L58,-14 L54,-10Z', 'jade', { outline: 4, size: 0.4 }) +
      paint('M-24,10 L-26,-8 L-14,-2 L0,-18 L14,-4 L26,-12 L24,8 C8,14 -10,14 -24,10Z', 'gold', {
        outline: 4.5,
        size: 0.6,
        inside: oval(0, 0, 5, 5, '#d93a33'),
      }),
    // the ponytail: three links that share one outline
    tail1: () =>
      paint('M8,-9 C-12,-22 -38,-18 -52,-4 C-62,8 -60,30 -46,34 C-32,36 -24,24 -14,16 C-6,11 4,12 9,9Z', hair, {
        joined: true,
        size: 0.7,
        moon: false,
        inside:
          line('M0,-6 C-20,-12 -40,-4 -46,14', 3, streak, 0.7) + line('M2,2 C-14,2 -26,10 -34,26', 2.5, streak, 0.5),
      }),
    // Starts above its joint, at about y -20, to overlap the link before it, and goes without
    // shade so that no shadow marks the seam.
    tail2: () =>
      paint('M-18,-10 C-12,-24 14,-24 20,-6 C24,10 14,34 4,52 C-8,58 -26,54 -32,44 C-24,26 -22,8 -18,-10Z', strand, {
        joined: true,
        size: 0.6,
        shade: false,
        moon: false,
        inside: line('M-4,-8 C-6,12 -12,28 -20,42', 3, streak, 0.6) + line('M8,-4 C6,16 2,28 -6,44', 2.5, streak, 0.4),
      }),
    // The last link, which ends in two tips at -26,60 and -62,40. Unlike tail2 it does not switch
    // the shade off.
    tail3: () =>
      paint(
        'M-19,-8 C-14,-22 14,-20 18,-4 C16,20 6,44 -26,60 C-16,46 -14,40 -12,32 C-26,46 -46,48 -62,40 C-40,38 -26,20 -19,-8Z',
        strand,
        { joined: true, size: 0.6, moon: false, inside: line('M-4,-6 C-8,14 -22,30 -40,38', 3, streak, 0.6) },
      ),
    // The inside is layered too: pale undercollar, trim over it, gold thread along the trim's
    // edges. The belt comes after the robe because it has to cover the robe's lower edge at y 8,
    // and the buckle after the belt.
    torso: () =>
      paint('M-32,-74 C-18,-84 24,-84 38,-74 C50,-54 46,-22 40,8 L-36,8 C-46,-22 -44,-56 -32,-74Z', robe, {
        inside:
          fill('M-14,-90 L-2,-90 L22,-42 L14,-24Z', '#fffaea') +
          fill('M40,-90 L22,-90 L10,-38 L22,-30Z', '#fffaea') +
          fill('M-30,-90 L-13,-90 L22,-26 L44,10 L24,10 C18,-14 -8,-50 -30,-90Z', trim[1]) +
          fill('M50,-84 L33,-86 L20,-40 L27,-28Z', trim[1]) +
          line('M-14,-88 L22,-24 L42,8', 2.5, '#ffdf7a') +
          line('M-31,-88 C-8,-48 16,-16 24,8', 2.5, '#ffdf7a'),
      }) +
      paint('M-40,-8 C-16,0 18,0 44,-10 L46,10 C20,20 -18,20 -42,10Z', sash, {
        outline: 4.5,
        size: 0.6,
        inside: line('M-42,2 C-16,10 18,10 46,0', 2, '#ffb08a', 0.7),
      }) +
      paint('M12,-8 h20 v18 h-20Z', 'gold', { outline: 4, size: 0.4 }) +
      `<circle cx="22" cy="1" r="4.6" fill="${materials.jade[1]}" stroke="${ink}" stroke-width="2"/>`,
    // The three tones are fixed, so another robe in the Dress does not change them.
    skirtBack: () =>
      paint('M-36,-6 L36,-6 C46,16 50,38 48,52 C20,62 -34,62 -58,48 C-48,34 -40,14 -36,-6Z', [
        '#d98a34',
        '#b4632c',
        '#6e3038',
      ]),
    // The gold thread runs one unit above the top of the trim band and repeats its curve; a change
    // to the hem has to move both. The folds use the dark tone of the robe and so follow the
    // Dress.
    skirt: () =>
      paint('M-38,-6 L22,-6 C28,18 30,36 26,54 C2,64 -40,64 -64,46 C-50,33 -42,14 -38,-6Z', robe, {
        inside:
          fill('M-70,36 C-40,54 0,54 30,42 L30,80 L-70,80Z', trim[1]) +
          line('M-68,35 C-40,53 0,53 30,41', 2.5, '#ffdf7a') +
          line('M-14,4 C-16,20 -22,34 -30,44', 3, robe[2], 0.8) +
          line('M6,6 C6,20 4,32 0,42', 3, robe[2], 0.8),
      }),
    // The path was laid out from x 14 to 58; moving it by -30 brings it to -16 to 28, round the
    // joint.
    skirtFront: () =>
      place(
        -30,
        0,
        0,
        1,
        paint('M14,-6 L42,-8 C52,10 58,30 58,46 C48,54 36,56 24,54 C28,36 24,14 14,-6Z', robe, {
          inside:
            fill('M16,44 C36,46 50,40 64,32 L64,80 L16,80Z', trim[1]) +
            line('M18,44 C38,46 50,40 60,33', 2.5, '#ffdf7a'),
        }),
      ),
    // The loose end alone; the band round the waist belongs to torso, and both take the same
    // material.
    sash: () =>
      paint('M-8,-4 L8,-6 L14,36 L4,46 L-8,38Z', sash, {
        outline: 4,
        size: 0.5,
        inside: line('M2,4 L3,32', 2, '#ffdf7a'),
      }),
    // The tinted area stops between y 32 and 40 while the leg goes on to about 50, so the upper
    // thigh lies in shadow and a pale strip is left above the knee.
    thigh: () =>
      paint('M-17,-10 C-8,-16 8,-16 17,-10 C21,8 20,28 17,46 C8,52 -8,52 -17,46 C-21,28 -21,8 -17,-10Z', 'cream', {
        size: 0.7,
        inside: fill('M-24,-16 H24 V34 C8,42 -10,40 -24,32Z', '#8a6c86', 0.55),
      }),
    // Shin and foot are both marked joined, like the links of the ponytail, and share a material,
    // so they read as one boot.
    shin: () =>
      paint('M-18,-6 C-8,-13 8,-13 18,-6 C19,10 18,26 16,42 C8,48 -10,48 -17,42 C-20,26 -20,10 -18,-6Z', 'dark', {
        joined: true,
        size: 0.7,
        inside: line('M-20,3 C-6,9 8,9 20,2', 3.5, '#f0b940'),
      }),
    // The pale sole begins at y 8.5 and the foot ends at 16, which leaves it 7.5 thick. The toe
    // points right, to x 42.
    foot: () =>
      paint('M-17,-10 C-8,-17 8,-17 16,-10 L17,-4 C30,-2 41,5 42,16 L-18,16 C-21,8 -20,-2 -17,-10Z', 'dark', {
        joined: true,
        size: 0.7,
        shade: false,
        inside: fill('M-30,8.5 H50 V24 H-30Z', '#fffaea'),
      }),
    // Ends flat at y 46, where the sleeve, with its top rounded above its own joint, can cover the
    // edge.
    arm: () =>
      paint('M-18,-12 C-6,-24 16,-22 20,-6 C26,12 24,30 18,46 L-18,46 C-26,28 -26,4 -18,-12Z', robe, { size: 0.8 }),
    // Drawn at the end of a forearm, from y 40 to about 68, and lifted by 56 to lie around 0,0,
    // from -16 to 12. That is the point where the weapons are held, so the shift must stay if they
    // are to sit in the hand.
    hand: () =>
      place(
        0,
        -56,
        0,
        1,
        paint('M-9,40 L11,40 C14,52 12,62 6,68 C-4,72 -14,64 -13,54Z', 'skin', {
          size: 0.5,
          outline: 4.5,
          inside: line('M-4,56 L-2,66 M4,56 L5,65', 2, '#b7654f'),
        }),
      ),
    // Widens from about 39 at the top to 66 at the cuff. As on the skirt, the thread follows the
    // trim one unit higher.
    sleeve: () =>
      paint('M-19,-14 C-8,-22 12,-22 20,-10 C26,10 32,28 32,44 C14,54 -18,54 -34,42 C-26,24 -22,4 -19,-14Z', robe, {
        size: 0.8,
        inside:
          fill('M-40,32 C-18,44 14,44 40,32 L40,60 L-40,60Z', trim[1]) +
          line('M-40,31 C-18,43 14,43 40,31', 2.5, '#ffdf7a'),
      }),
  };
}

/** Weapons, held at 0,0. */
export const weapons = {
  // The guard is painted after the blade to hide its flat foot at y -18. The pommel is a circle
  // made of one arc that ends .1 beside its start: with equal end points SVG would leave the arc
  // out altogether.
  sword: () =>
    paint('M-8,-18 L8,-18 L11,-150 L0,-176 L-11,-150Z', 'steel', {
      shade: [5, 0],
      shadeOpacity: 0.9,
      inside:
        fill('M0,-20 L3,-160 L0,-176 L-14,-150 L-14,-18Z', '#8ea6d4', 0.55) +
        line('M0,-24 V-156', 3, '#ffd66b') +
        line('M-4,-50 h8 M-4,-70 l8,6 M-4,-92 h8 M-4,-112 l8,-6', 3, '#d93a33'),
    }) +
    paint('M-30,-12 C-20,-24 20,-24 30,-12 C26,-4 12,-8 0,-6 C-12,-8 -26,-4 -30,-12Z', 'gold', {
      outline: 4.5,
      size: 0.6,
    }) +
    paint('M-6,-8 h12 v34 h-12Z', 'red', {
      outline: 4.5,
      size: 0.4,
      inside: line('M-8,2 l16,6 M-8,12 l16,6', 2.5, '#ffdf7a'),
    }) +
    paint('M0,24 a9,9 0 1 0 .1,0Z', 'gold', { outline: 4, size: 0.4 }),
  // The shaft runs from -150 to 140, so it is held near the middle, where the red wrapping lies.
  // The gold collar comes last because it covers the joint of shaft, tassel and steel.
  spear: () =>
    paint('M-6,-150 h12 v290 h-12Z', 'wood', {
      outline: 4.5,
      size: 0.4,
      inside: line('M-8,-16 l16,6 M-8,-4 l16,6 M-8,8 l16,6 M-8,20 l16,6', 3, '#d93a33'),
    }) +
    paint('M-5,134 h10 l3,14 l-8,16 l-8,-16Z', 'gold', { outline: 4, size: 0.4 }) +
    paint('M-9,-148 C-24,-138 -26,-112 -15,-94 L-7,-106 L0,-88 L7,-106 L15,-94 C26,-112 24,-138 9,-148Z', 'red', {
      outline: 4,
      size: 0.5,
      inside: line('M-8,-136 C-12,-124 -12,-114 -9,-108 M0,-138 V-104 M8,-136 C12,-124 12,-114 9,-108', 2.5, '#8d1c37'),
    }) +
    paint('M-13,-152 C-22,-176 -12,-206 0,-232 C12,-206 22,-176 13,-152Z', 'steel', {
      shade: [5, 0],
      shadeOpacity: 0.9,
      inside: line('M0,-158 V-214', 3, '#8ea6d4'),
    }) +
    paint('M-12,-156 h24 v14 h-24Z', 'gold', { outline: 4, size: 0.4 }),
  // Both blades run in under the gold collar, which spans y -130 to -84 and must therefore be
  // painted after them.
  axe: () =>
    paint('M-6,-128 h12 v196 h-12Z', 'wood', {
      outline: 4.5,
      size: 0.4,
      inside: line('M-8,-14 l16,6 M-8,-2 l16,6 M-8,10 l16,6 M-8,22 l16,6', 3, '#d93a33'),
    }) +
    paint('M-8,-128 C16,-134 40,-148 56,-170 C78,-130 78,-86 56,-48 C40,-70 16,-84 -8,-88Z', 'steel', {
      shade: [-9, -3],
      shadeOpacity: 0.9,
      inside:
        fill('M-12,-140 C14,-136 26,-122 28,-108 C26,-94 14,-82 -12,-78Z', materials.dark[1]) +
        line('M10,-116 C18,-110 18,-106 10,-100', 4, '#ff8a5a'),
    }) +
    paint('M8,-122 C-14,-128 -30,-136 -40,-150 C-46,-120 -46,-98 -38,-70 C-28,-82 -12,-90 8,-94Z', 'steel', {
      size: 0.7,
    }) +
    paint('M-12,-130 h24 v46 h-24Z', 'gold', { outline: 4, size: 0.5, inside: oval(0, -107, 6, 6, '#d93a33') }) +
    paint('M0,62 a9,9 0 1 0 .1,0Z', 'gold', { outline: 4, size: 0.4 }),
  // Held near the lower edge, with 48 of the paper above the hand and 14 below. The sign is one
  // path with several starts, so all its strokes share width and colour.
  talisman: () =>
    paint('M-15,-48 h30 v62 h-30Z', 'paper', {
      outline: 4,
      size: 0.5,
      inside: line(
        'M-8,-38 h16 M0,-38 v12 M-8,-24 C8,-28 8,-16 -4,-14 C-10,-10 8,-10 6,-2 M0,-2 v10 M-6,8 h12',
        3.2,
        '#d93a33',
      ),
    }),
  // The glow goes first to stay behind the paper and is centred at y -18, next to the paper's
  // middle at -17. Naming weapons inside itself works because the lookup waits until the call.
  lit: () => glow(0, -18, 92, '#ffb52e', 0.8) + weapons.talisman(),
  /** Held by the handle, the mouth hangs below the hand. */
  bell: () =>
    paint('M-5,-34 h10 v48 h-10Z', 'gold', { outline: 4, size: 0.4 }) +
    paint(
      'M0,-30 C-18,-34 -16,-52 -12,-60 C-8,-50 -6,-48 -3,-46 L0,-62 L3,-46 C6,-48 8,-50 12,-60 C16,-52 18,-34 0,-30Z',
      'gold',
      { outline: 4, size: 0.5 },
    ) +
    paint('M-12,10 C-6,4 6,4 12,10 C20,20 20,36 30,48 C16,56 -16,56 -30,48 C-20,36 -20,20 -12,10Z', 'jade', {
      size: 0.6,
      inside: line('M-26,40 C-10,46 10,46 26,40', 6, '#f0b940') + line('M-18,20 C-8,24 8,24 18,20', 3, '#f0b940'),
    }) +
    paint('M0,50 a7,7 0 1 0 .1,0Z', 'red', { outline: 4, size: 0.4 }),
  // Glow, bell, then two pairs of arcs, the outer pair thinner and fainter, so the sound seems to
  // fade as it spreads.
  bellCast: () =>
    glow(0, 30, 90, '#ffd65a', 0.8) +
    weapons.bell() +
    line('M-44,30 C-50,44 -48,58 -38,68 M44,30 C50,44 48,58 38,68', 5, '#fff0a8', 0.9) +
    line('M-60,22 C-70,44 -66,66 -50,82 M60,22 C70,44 66,66 50,82', 4, '#ffd65a', 0.7),
  // Centred on the hand, with no handle. The control points at x 34 bulge each side to 0.75 of
  // that, 25.5, which comes close to a circle of radius 26.
  orb: () =>
    glow(0, 0, 74, '#7de8ff', 0.8) +
    paint('M0,-26 C34,-26 34,26 0,26 C-34,26 -34,-26 0,-26Z', ['#e6ffff', '#59c8ee', '#2a5fb8'], {
      size: 0.8,
      inside:
        fill('M-16,6 C-10,-8 0,4 6,-6 C14,-14 20,0 14,10 C6,20 -12,20 -16,6Z', '#c9fbff', 0.8) +
        oval(8, -14, 7, 5, '#fff'),
    }),
};
