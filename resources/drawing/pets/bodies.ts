/*
 * Holds the look and the movements of each pet below its head, in a table keyed by number. Helpers
 * such as bushy, wing or hoof take colours or sizes and return a function, which an entry stores
 * as its tail, wing or leg. Others, such as scaleRows and shell, return the drawing at once, for
 * use within a larger one. A helper doesn't know the entry it serves, so coat colours, leg lengths
 * and the end of a tail are repeated by hand and must be changed together.
 */
import { fill, ink, line, type Material, type MaterialName, material, oval, paint, place } from '#drawing/paint';
import { curls } from './heads';
import {
  bounding,
  breathe,
  butt,
  call,
  gliding,
  hopping,
  pounce,
  somersault,
  stamp,
  swoop,
  toss,
  trotting,
  volley,
} from './motions/pets';
import type { PetBody } from './PetBody';
import { paw } from './petRig';

/**
 * A colour set by name or spelled out. Helpers that need a single shade call material() first,
 * because indexing the name itself would give a letter: 'fox'[2] is 'x'.
 */
type Tone = MaterialName | Material;

// ---- tails, each from its root ---------------------------------------------------------------------------------------

const bushy = (of: Tone) => () =>
  paint('M2,8C-24,12 -58,0 -76,-34C-82,-58 -62,-78 -42,-72C-18,-64 12,-40 17,-8C16,4 10,8 2,8Z', of, {
    joined: true,
    rim: false,
  });
/**
 * The light tone is replaced by the middle one, so the tip's base has no highlight of its own
 * beside the tail. The zigzag fill colours everything from about y -20 upwards with end and leaves
 * the coat showing near the joint.
 */
const bushyTip = (of: Tone, end: string) => () =>
  paint(
    'M-25,4C-34,-30 -16,-70 20,-78C4,-58 8,-42 20,-32C32,-18 28,6 14,17C0,25 -18,20 -25,4Z',
    [material(of)[1], material(of)[1], material(of)[2]],
    {
      joined: true,
      rim: false,
      inside: fill('M-50,-100H50V-24C34,-18 24,-28 12,-18C2,-28 -10,-16 -20,-22L-50,-18Z', end),
    },
  );
/**
 * The shape surrounds its joint at 0,0 on all sides, so it can turn without coming away from the
 * body.
 */
const puff = (of: Tone) => () =>
  paint('M-6,-22C8,-26 18,-14 14,-2C12,12 -8,18 -18,8C-28,-2 -22,-20 -6,-22Z', of, { size: 0.5 });
/** Long and thin, swung up at the end. */
const whip =
  (of: Tone, rings = '') =>
  () =>
    paint('M10,8C-14,12 -44,6 -56,-18C-64,-36 -60,-52 -50,-52C-40,-52 -44,-38 -38,-26C-28,-8 -8,-6 12,-6Z', of, {
      size: 0.5,
      joined: true,
      inside: rings,
    });
/**
 * Reaches about 10 below its joint and so overlaps the end of the tail it sits on. The strand is
 * black at a fifth of full strength, which darkens any tone it is given.
 */
const tuft = (of: Tone) => () =>
  paint(
    'M-12,10C-28,0 -26,-18 -16,-26C-18,-40 -4,-50 8,-54C6,-42 18,-36 18,-22C28,-14 22,4 10,10C4,16 -6,16 -12,10Z',
    of,
    { size: 0.5, joined: true, inside: line('M0,4C-4,-10 -2,-24 4,-38', 3, '#000', 0.2) },
  );
/**
 * Takes no colours, so entries pass it uncalled. It has to sit where the tail ends: -50,-46 suits
 * whip, but bushy and serpentTail end elsewhere and come with another tipAt.
 */
const flame = () =>
  paint(
    'M-10,10C-30,-2 -26,-24 -14,-34C-14,-26 -8,-22 -4,-26C-10,-44 2,-58 14,-66C12,-52 24,-44 24,-28C32,-12 20,8 4,14Z',
    ['#ffb04a', '#f0582e', '#b0203c'],
    { size: 0.5, joined: true, moon: false },
  ) + fill('M-2,6C-12,-2 -8,-14 2,-26C6,-16 14,-12 12,-2C10,6 4,8 -2,6Z', '#ffe26a');
/**
 * The same open path is drawn 13 wide and then 6 wide in colour, which leaves a rim of 3.5 on both
 * sides. A change to one path must be made in the other.
 */
const corkscrew = (colour: string) => () =>
  line('M6,2C-10,6 -22,0 -20,-10C-18,-20 -4,-18 -8,-8C-12,0 -28,-2 -30,-14', 13) +
  line('M6,2C-10,6 -22,0 -20,-10C-18,-20 -4,-18 -8,-8C-12,0 -28,-2 -30,-14', 6, colour);
/**
 * The root is the short edge at x 14, and the fin spreads backwards from there to x -60. Besides
 * being a tail it also serves as a tail tip, turned and shrunk, in entry 18.
 */
const fin = (of: Tone, ribs: string) => () =>
  paint('M14,-8C-6,-16 -22,-40 -52,-50C-48,-34 -52,-24 -60,-14C-48,-8 -46,4 -50,20C-24,18 -4,14 14,10Z', of, {
    size: 0.6,
    joined: true,
    inside: line('M4,-4L-44,-38M4,0L-50,-12M4,4L-42,12', 3, ribs, 0.8),
  });
/**
 * Here marks is a finished drawing and not a colour. Its coordinates count from the root of the
 * tail, like those of the outline, which narrows from 44 high at x 14 to a point at -92,16.
 */
const wedge = (of: Tone, marks: string) => () =>
  paint('M14,-26C-20,-30 -56,-14 -92,16C-60,22 -20,22 14,18Z', of, { size: 0.7, inside: marks });

// ---- what they carry ------------------------------------------------------------------------------------------------

const scaleRows = (colour: string) =>
  line(
    'M-50,-26A11,11 0 0 0 -28,-26A11,11 0 0 0 -6,-28A11,11 0 0 0 16,-26A11,11 0 0 0 38,-22M-56,-8A11,11 0 0 0 -36,-8A11,11 0 0 0 -14,-10A11,11 0 0 0 8,-8A11,11 0 0 0 30,-6',
    3.2,
    colour,
    0.75,
  );
/**
 * All spines belong to one outline whose points go out and in by turns: out to -88,-10, back to
 * -62,-10, out again to -74,-36. Moving an inner point changes the two spines beside it.
 */
const quills = () =>
  paint(
    'M-62,34L-86,20L-66,10L-88,-10L-62,-10L-74,-36L-46,-28L-48,-56L-24,-40L-14,-64L2,-42L20,-58L26,-34L46,-40L44,-14L56,2L40,26C10,40 -36,44 -62,34Z',
    ['#ffffff', '#c4d0ea', '#6a78ac'],
    {
      inside: line('M-64,4L-40,12M-50,-20L-28,-6M-22,-36L-10,-16M16,-34L10,-14', 3.4, '#6a78ac', 0.8),
    },
  );
/**
 * Returns the drawing at once, so an entry can move it with place but must wrap it in a function
 * of its own to use it as a load.
 */
const shell = (of: Tone, lines: string) =>
  paint('M-66,26C-70,-22 -38,-50 -4,-50C32,-50 60,-24 58,22C30,36 -36,38 -66,26Z', of, {
    outline: 5.5,
    inside: line(
      'M-28,-42L-18,-16L-44,6L-66,4M-18,-16H16L26,-40M16,-16L38,6L58,2M-44,6L-34,32M38,6L28,30',
      4,
      lines,
      0.85,
    ),
  });
/** A wing seen from the side, spread backwards. */
const wing = (of: Tone, tips: string) => () =>
  paint(
    'M12,-8C0,-40 -34,-66 -72,-70C-70,-56 -76,-50 -86,-44C-74,-38 -74,-28 -80,-18C-64,-18 -60,-8 -60,2C-44,-4 -34,4 -30,14C-14,16 6,10 12,-8Z',
    of,
    {
      size: 0.7,
      inside:
        fill('M-100,-80C-60,-60 -56,-30 -70,10H-100Z', tips) +
        line(
          'M2,-4C-20,-26 -40,-44 -62,-54M0,0C-24,-14 -46,-26 -68,-30M-4,6C-24,-2 -38,-6 -52,-6',
          3,
          material(of)[2],
          0.7,
        ),
    },
  );

// ---- other bodies ---------------------------------------------------------------------------------------------------

const bird = (of: Tone, belly: string) => () =>
  paint('M-46,-30C-34,-50 22,-54 38,-34C52,-10 40,20 10,24C-22,26 -62,4 -46,-30Z', of, {
    inside: fill('M2,-44C42,-40 50,-8 28,26C4,28 -10,-10 2,-44Z', belly),
  });
/**
 * The toes branch off 6 above the given length: with 22 the stem runs from y -6 to 16 and the toes
 * end at 16,21 and -9,21. The length has to equal the entry's tall, since nothing ties the two
 * together.
 */
const claw = (colour: string, tall: number) => () =>
  line(`M0,-6V${tall - 6}M0,${tall - 6}L16,${tall - 1}M0,${tall - 6}L-9,${tall - 1}`, 11) +
  line(`M0,-6V${tall - 6}M0,${tall - 6}L16,${tall - 1}M0,${tall - 6}L-9,${tall - 1}`, 5, colour);
/**
 * The leg is narrowest 12 above the given length and widens to the foot. With 42 that is y 30 and
 * 44, and the dark band covers 33 to 50. The band is 40 wide against a leg of about 20, so it
 * reaches both edges. As with claw, the length repeats the entry's tall.
 */
const hoof =
  (coat: Tone, tall: number, dark = '#4a3a5a') =>
  () =>
    paint(`M-10,-10C-5,-15 5,-15 10,-10L7,${tall - 12}L10,${tall + 2}H-9L-7,${tall - 12}Z`, coat, {
      size: 0.5,
      inside: fill(`M-20,${tall - 9}H20V${tall + 8}H-20Z`, dark),
    });
/** The front of a long body that goes on in its tail. */
const serpent = (of: Tone, belly: string, ridge: string) => () =>
  paint('M-54,-24C-30,-46 24,-50 46,-34C58,-12 44,16 18,18C-10,24 -44,24 -58,12C-66,0 -64,-14 -54,-24Z', of, {
    joined: true,
    rim: false,
    inside:
      fill('M52,-30C56,-6 44,20 10,22C-20,26 -50,26 -64,14L-60,4C-30,14 10,10 30,-12Z', belly) +
      scaleRows(material(of)[2]) +
      line('M-46,-30L-40,-40M-24,-38L-18,-48M0,-42L6,-52M22,-40L30,-48', 6, ridge),
  });
/**
 * The outline runs out along the coil and back on its inner side, ending in a small curl near
 * -26,-59. Entries 18 and 27 put their tips at -24,-62 to meet it, so a new shape here needs a new
 * tipAt there.
 */
const serpentTail = (of: Tone, belly: string) => () =>
  paint(
    'M14,-22C-16,-26 -48,-20 -60,-44C-64,-64 -44,-72 -32,-60C-26,-44 -4,-42 16,-6C20,10 12,20 2,20C-30,22 -66,4 -80,-30C-88,-56 -74,-84 -50,-86C-30,-86 -16,-72 -20,-58L-32,-60C-36,-70 -56,-70 -60,-48C-60,-30 -36,-18 14,-22Z',
    of,
    { joined: true, rim: false, inside: line('M4,8C-30,8 -60,-8 -68,-36', 6, belly, 0.8) },
  );
/**
 * The end lies between -48,-56 and -76,-50. Entry 22 sets its tuft at -62,-58, halfway across,
 * while entry 12 leaves the end bare.
 */
const simpleTail = (of: Tone, belly: string) => () =>
  paint('M12,-20C-18,-20 -40,-32 -48,-56C-54,-72 -78,-70 -76,-50C-72,-14 -34,16 8,18C18,10 18,-10 12,-20Z', of, {
    joined: true,
    rim: false,
    inside: line('M8,10C-28,6 -58,-18 -66,-48', 7, belly, 0.8),
  });

/**
 * Not the same as the material name 'gold', which is used as a string further down. Changing these
 * tones affects entry 6 but neither the tufts nor the bowl that ask for 'gold'.
 */
const gold: Material = ['#fff0a8', '#e8b83c', '#96602a'];
/**
 * Spread into an entry, this fills walk and attack. PetBody also requires skill, so the entry
 * still has to name that itself.
 */
const strides = { walk: bounding, attack: pounce };

/** Who looks how below the neck; their heads are in `heads.ts`. */
export const bodies: Record<number, PetBody> = {
  1: { coat: ['#fff4e0', '#f2d4b0', '#b98a70'], tall: 24, load: quills, walk: trotting, attack: butt, skill: volley },
  2: {
    coat: 'fox',
    bib: '#fffaea',
    socks: '#5a2d3f',
    tail: bushy('fox'),
    tip: bushyTip('fox', '#fffaea'),
    fan: [-30, 30, 0],
    walk: bounding,
    attack: somersault,
    skill: call,
  },
  3: {
    coat: ['#ffffff', '#f4f2ff', '#a9a3d6'],
    tall: 28,
    tail: puff('white'),
    // Drawn round its own origin and then moved by -6,14, so the whole load can be shifted without
    // touching the paths. The upper left corner of the lid goes from -28,-22 to -34,-8.
    load: () =>
      place(
        -6,
        14,
        0,
        1,
        line('M-2,-40C20,-26 34,-8 40,12', 9) +
          line('M-2,-40C20,-26 34,-8 40,12', 4, '#d93a33') +
          paint('M-24,-14H12C20,4 16,22 6,26H-18C-28,22 -32,4 -24,-14Z', 'jade', { size: 0.5 }) +
          paint('M-28,-22H16V-10H-28Z', 'wood', { outline: 4.5, size: 0.3 }),
      ),
    walk: hopping,
    attack: toss,
    skill: call,
  },
  4: {
    coat: ['#ffb87a', '#e8683a', '#96283a'],
    bib: '#ffe2c4',
    tall: 22,
    tail: whip(['#ffb87a', '#e8683a', '#96283a']),
    tip: flame,
    tipAt: [-50, -46],
    walk: trotting,
    attack: pounce,
    skill: breathe,
  },
  5: {
    coat: ['#f0d8b0', '#d2a878', '#8a5a48'],
    tall: 24,
    tail: wedge(['#d89a5c', '#a8703e', '#5c3428'], line('M-6,-24L-10,16M-28,-20L-30,18M-50,-8L-50,18', 4, '#5c3428')),
    // The two rows of arches start at y -26 and -8. Moved down by 22 and by 42 they give four
    // rows, starting at -4, 14, 16 and 34. The two in the middle nearly share a height but lie 10
    // apart sideways, about half an arch.
    load: () =>
      paint(
        'M-62,34C-66,-12 -36,-34 -4,-34C28,-34 52,-14 54,24C24,10 -30,16 -62,34Z',
        ['#d89a5c', '#a8703e', '#5c3428'],
        { inside: place(4, 22, 0, 1, scaleRows('#5c3428')) + place(8, 42, 0, 1, scaleRows('#5c3428')) },
      ),
    walk: trotting,
    attack: butt,
    skill: stamp,
  },
  6: {
    coat: gold,
    bib: '#fff6d0',
    tall: 20,
    marks:
      oval(-30, -24, 7, 6, '#fff6c0', 0.9) + oval(-8, -34, 5, 4, '#fff6c0', 0.9) + oval(-38, -4, 5, 4, '#fff6c0', 0.9),
    // The x values and the heights are two lists matched by index: the second bell has x 14 and
    // takes height 38. A bell added to the first list needs a height in the second. The join with
    // an empty separator keeps commas out of the drawing.
    load: () =>
      line('M-26,20C-10,36 30,40 58,26', 8) +
      line('M-26,20C-10,36 30,40 58,26', 3.6, '#d93a33') +
      [-14, 14, 40]
        .map(
          (x, i) =>
            oval(x, [32, 38, 36][i], 10, 10, ink) +
            oval(x, [32, 38, 36][i], 7, 7, '#f0b940') +
            oval(x, [32, 38, 36][i], 2.4, 2.4, ink),
        )
        .join(''),
    walk: hopping,
    attack: toss,
    skill: volley,
  },
  7: {
    coat: ['#b4ecff', '#3f9ae0', '#1f3f9a'],
    legs: 2,
    tall: 22,
    neck: [18, -34],
    torso: bird(['#b4ecff', '#3f9ae0', '#1f3f9a'], '#f4fbff'),
    leg: claw('#f0b940', 22),
    wing: wing(['#8fdcff', '#2f84d0', '#1a3488'], '#1f3f9a'),
    tail: fin(['#8fdcff', '#2f84d0', '#1a3488'], '#1a3488'),
    // Both fold lines meet at 2,4, in the middle of a sheet that runs from x -14 to 18, and the
    // red dot is added last to cover that point. The shift puts it forward and low, at 34,30, with
    // a tilt of 20.
    load: () =>
      place(
        34,
        30,
        20,
        1,
        paint('M-14,-10H18V10H-14Z', 'paper', {
          outline: 4,
          size: 0.3,
          inside: line('M-14,-10L2,4L18,-10', 2.6, '#c98a3a'),
        }) + oval(2, 2, 4, 4, '#d93a33'),
      ),
    walk: hopping,
    attack: toss,
    skill: call,
  },
  8: {
    coat: ['#d4f4ff', '#5fb4ec', '#2a4fa8'],
    legs: 0,
    floats: true,
    tall: 34,
    // The scales are drawn after the pale belly, or the belly would hide the lower ones. The three
    // tones repeat the coat, because a torso of its own gets no colours from it.
    torso: () =>
      paint(
        'M-52,-14C-30,-44 24,-48 46,-32C56,-8 42,18 14,22C-18,24 -40,8 -52,-14Z',
        ['#d4f4ff', '#5fb4ec', '#2a4fa8'],
        { inside: fill('M52,-20C50,20 0,34 -40,8C-10,8 20,4 52,-20Z', '#f4feff') + scaleRows('#2a4fa8') },
      ),
    tail: fin(['#e8fbff', '#8fd0f0', '#3a6ab8'], '#3a6ab8'),
    wing: wing(['#e8fbff', '#8fd0f0', '#3a6ab8'], '#5fb4ec'),
    walk: gliding,
    attack: swoop,
    skill: call,
  },
  9: {
    coat: ['#7a6f98', '#3d3058', '#1b1232'],
    socks: '#ff8a2a',
    tall: 28,
    tail: whip(['#7a6f98', '#3d3058', '#1b1232']),
    tip: flame,
    tipAt: [-50, -46],
    walk: bounding,
    attack: pounce,
    skill: breathe,
  },
  10: {
    coat: ['#ffe0cc', '#f4ae96', '#b85a62'],
    tall: 24,
    leg: hoof(['#ffe0cc', '#f4ae96', '#b85a62'], 24, '#8a4a5a'),
    tail: corkscrew('#ea8a7c'),
    walk: trotting,
    attack: butt,
    skill: stamp,
  },
  11: {
    coat: ['#ffffff', '#dfe6f8', '#8f9cc8'],
    tall: 42,
    leg: hoof(['#ffffff', '#dfe6f8', '#8f9cc8'], 42, '#6d7fae'),
    tail: whip(['#ffffff', '#dfe6f8', '#8f9cc8']),
    tip: tuft(['#c8d4f4', '#7f8fc4', '#3f4a86']),
    tipAt: [-50, -46],
    walk: bounding,
    attack: butt,
    skill: breathe,
  },
  12: {
    coat: ['#e8ffc0', '#8ad06a', '#2f7a5a'],
    legs: 0,
    tall: 22,
    neck: [26, -26],
    // Two lumps: the wide lower one goes first and the upper one, in the coat's tones, overlaps
    // its top. The tail repeats the darker tones of the lower lump, so those two have to be
    // recoloured together.
    torso: () =>
      paint(
        'M-62,14C-70,-14 -30,-26 4,-24C40,-24 66,-8 60,14C50,30 -50,32 -62,14Z',
        ['#c8f098', '#6ab85a', '#25664e'],
        { inside: line('M-56,10C-30,20 30,20 56,8', 6, '#f8ffe0', 0.9) },
      ) +
      paint(
        'M-40,-12C-44,-34 -16,-42 8,-40C34,-40 50,-26 44,-8C30,2 -28,4 -40,-12Z',
        ['#e8ffc0', '#8ad06a', '#2f7a5a'],
        { inside: line('M-34,-14C-14,-6 22,-6 40,-16', 5, '#f8ffe0', 0.9) },
      ),
    tail: simpleTail(['#c8f098', '#6ab85a', '#25664e'], '#f8ffe0'),
    walk: hopping,
    attack: pounce,
    skill: breathe,
  },
  13: {
    coat: ['#ffffff', '#eef4ff', '#9fb0dc'],
    tall: 50,
    marks:
      oval(-30, -26, 6, 5, '#bcd4f4') +
      oval(-10, -36, 5, 4, '#bcd4f4') +
      oval(-36, -8, 5, 4, '#bcd4f4') +
      oval(-14, -14, 5, 4, '#bcd4f4'),
    leg: hoof(['#ffffff', '#eef4ff', '#9fb0dc'], 50, '#5fb4ec'),
    tail: puff(['#ffffff', '#d4e8ff', '#7fa4dc']),
    walk: bounding,
    attack: butt,
    skill: call,
  },
  14: {
    coat: 'white',
    legs: 1,
    tall: 54,
    neck: [20, -40],
    torso: bird(['#ffffff', '#e4ecfa', '#8fa0cc'], '#ffffff'),
    leg: claw('#e8483a', 54),
    wing: wing(['#ffffff', '#e4ecfa', '#8fa0cc'], '#d93a33'),
    tail: fin(['#5a6ac0', '#2f3f8a', '#1a2258'], '#8fa0e8'),
    walk: hopping,
    attack: swoop,
    skill: breathe,
  },
  15: {
    coat: ['#f8e6c8', '#d8ae7a', '#8a5a48'],
    bib: '#fff4e0',
    tall: 32,
    tail: whip(['#f8e6c8', '#d8ae7a', '#8a5a48']),
    tip: tuft('gold'),
    tipAt: [-50, -46],
    walk: bounding,
    attack: pounce,
    skill: stamp,
  },
  16: {
    coat: ['#fff6c0', '#f0c450', '#a8702e'],
    bib: '#fff8dc',
    tall: 28,
    // The first call of wing only makes the drawing function and the second pair of brackets runs
    // it, because place needs the finished drawing. At 0.62 the farthest point moves from x -86 to
    // about -53.
    wing: () => place(0, 0, 0, 0.62, wing('red', '#8d1c37')()),
    tail: whip(['#fff6c0', '#f0c450', '#a8702e']),
    tip: tuft('red'),
    tipAt: [-50, -46],
    walk: trotting,
    attack: pounce,
    skill: butt,
  },
  17: {
    coat: 'teal',
    tall: 26,
    marks: line('M-34,-40C-40,-20 -38,0 -30,12M4,-46C-2,-24 0,0 6,14', 4, '#14606f', 0.8),
    leg: paw(material('teal'), 26, '#14606f'),
    tail: whip('teal'),
    walk: trotting,
    attack: stamp,
    skill: butt,
  },
  18: {
    coat: ['#a8c4ff', '#4a66c8', '#232c7a'],
    legs: 0,
    floats: true,
    tall: 34,
    torso: serpent(['#a8c4ff', '#4a66c8', '#232c7a'], '#d8e6ff', '#8fd0f0'),
    tail: serpentTail(['#a8c4ff', '#4a66c8', '#232c7a'], '#d8e6ff'),
    // Reuses the tail fin as a tip, turned by 62 to follow the end of the coil and shrunk so that
    // its reach of 60 becomes 54.
    tip: () => place(0, 0, 62, 0.9, fin(['#b4ecff', '#4a9ae0', '#232c7a'], '#232c7a')()),
    tipAt: [-24, -62],
    // Lowered by 6, turned by -20 and cut to 0.6, which brings the reach of the wing from 86 down
    // to about 52.
    wing: () => place(0, 6, -20, 0.6, wing(['#b4ecff', '#4a9ae0', '#232c7a'], '#232c7a')()),
    walk: gliding,
    attack: swoop,
    skill: call,
  },
  19: {
    coat: ['#ffe8b8', '#f4b464', '#b05a34'],
    bib: '#fff4dc',
    tall: 30,
    tail: whip(['#ffe8b8', '#f4b464', '#b05a34']),
    tip: tuft(['#ffb07a', '#d8563a', '#7a1c3c']),
    tipAt: [-50, -46],
    // The lid reaches down to y -16 and the bowl starts at -18, so they overlap by 2 and no gap
    // shows. The red sticks start at the lid's top edge, -26. All of it is then moved back by 36
    // and up by 8.
    load: () =>
      place(
        -36,
        -8,
        0,
        1,
        line('M0,-34C-10,-46 8,-54 -2,-68', 7, '#e8e0f8', 0.7) +
          paint('M-22,-18H22C24,4 14,12 0,12C-14,12 -24,4 -22,-18Z', 'gold', { size: 0.5 }) +
          paint('M-26,-26H26V-16H-26Z', 'gold', { outline: 4.5, size: 0.3 }) +
          line('M-6,-26V-38M6,-26V-36', 4, '#d93a33'),
      ),
    ...strides,
    skill: breathe,
  },
  20: {
    coat: ['#d8e8a0', '#8aa856', '#3f5f46'],
    crest: curls('green'),
    tall: 20,
    tail: puff(['#d8e8a0', '#8aa856', '#3f5f46']),
    // The slab comes first, so the shell covers the middle of its foot: the foot lies at about -14
    // - 18 = -32, and the top of the shell at -50 + 14 = -36. Raising the slab or lowering the
    // shell by more than a few units would open a gap.
    load: () =>
      place(
        -10,
        -18,
        -3,
        1,
        paint('M-24,-76C-24,-92 24,-92 24,-76V-14H-24Z', 'rock', {
          inside: line('M-10,-72V-24M2,-72V-30M13,-72V-26', 4, '#30346e'),
        }),
      ) + place(0, 14, 0, 1, shell(['#a8c070', '#5a7a46', '#2f4a38'], '#d8e8a0')),
    walk: trotting,
    attack: butt,
    skill: stamp,
  },
  21: {
    coat: ['#ffffff', '#f0f2fc', '#a0a8d0'],
    tall: 32,
    marks: fill(
      'M-40,-54L-32,-24L-26,-54ZM-14,-58L-8,-26L0,-58ZM14,-58L16,-34L24,-56ZM-70,-10L-40,-8L-66,0ZM-56,20L-34,4L-42,24Z',
      '#2b2b52',
    ),
    tail: whip(
      ['#ffffff', '#f0f2fc', '#a0a8d0'],
      line('M-18,-10L-16,12M-38,-18L-48,4M-66,-28L-40,-30M-66,-44L-38,-44', 6, '#2b2b52'),
    ),
    ...strides,
    skill: stamp,
  },
  22: {
    coat: ['#a8ffe0', '#2fb89a', '#12606a'],
    legs: 0,
    floats: true,
    tall: 36,
    torso: serpent(['#a8ffe0', '#2fb89a', '#12606a'], '#f8ffd8', '#f0c050'),
    tail: simpleTail(['#a8ffe0', '#2fb89a', '#12606a'], '#f8ffd8'),
    tip: tuft('gold'),
    tipAt: [-62, -58],
    walk: gliding,
    attack: swoop,
    skill: breathe,
  },
  23: {
    coat: ['#c0d8e8', '#6a92b8', '#34527e'],
    crest: '',
    tall: 20,
    // Moved down by 14 as in entry 20, so the shell's lower left corner goes from y 26 to 40 and
    // both entries sit alike on the body.
    load: () => place(0, 14, 0, 1, shell(['#6a80b8', '#34427e', '#1a2050'], '#8fb0e8')),
    // The body is an open path drawn 19 wide and then 11 wide, giving a rim of 4 on both sides.
    // The head has to come after it, because it covers the blunt end at -8,-70. The inner stroke
    // uses the middle tone of the head, which keeps the two looking like one piece.
    tail: () =>
      line('M10,6C-34,12 -62,-24 -44,-62C-36,-80 -14,-82 -8,-70', 19) +
      line('M10,6C-34,12 -62,-24 -44,-62C-36,-80 -14,-82 -8,-70', 11, '#5fd0a0') +
      paint('M-20,-80C-10,-96 22,-92 28,-76C26,-64 2,-60 -14,-64Z', ['#c8ffe0', '#5fd0a0', '#1f7a68'], {
        outline: 4.5,
        size: 0.4,
      }) +
      oval(8, -80, 3.8, 4.4, ink) +
      line('M28,-74L40,-72L37,-78M40,-72L37,-67', 2.6, '#e8485a'),
    walk: trotting,
    attack: butt,
    skill: call,
  },
  24: {
    coat: 'red',
    legs: 2,
    tall: 28,
    neck: [18, -36],
    torso: bird(['#ffa07a', '#e83a33', '#8a1240'], '#ffe2a8'),
    leg: claw('#f0b940', 28),
    wing: wing(['#ffb04a', '#e8483a', '#8a1240'], '#ffc23a'),
    tail: bushy(['#ffa07a', '#e83a33', '#8a1240']),
    tip: flame,
    tipAt: [-56, -46],
    fan: [-26, 14],
    walk: hopping,
    attack: swoop,
    skill: call,
  },
  25: {
    coat: ['#fff0a8', '#f0c040', '#a8662a'],
    bib: '#fff8dc',
    tall: 42,
    marks: scaleRows('#b0702a'),
    leg: hoof(['#fff0a8', '#f0c040', '#a8662a'], 42, '#8a3a30'),
    tail: whip(['#fff0a8', '#f0c040', '#a8662a']),
    tip: flame,
    tipAt: [-50, -46],
    walk: bounding,
    attack: butt,
    skill: stamp,
  },
  26: {
    coat: ['#ffffff', '#f0f4ff', '#a0aed8'],
    tall: 38,
    leg: hoof(['#ffffff', '#f0f4ff', '#a0aed8'], 38, '#3a5aa8'),
    tail: whip(['#ffffff', '#f0f4ff', '#a0aed8']),
    tip: tuft(['#d8f0ff', '#7fb4e8', '#3a5aa8']),
    tipAt: [-50, -46],
    marks: oval(-20, -18, 9, 6, ink) + oval(-20, -18, 6, 4, '#ffd23c') + oval(-20, -18, 2.2, 3.4, ink),
    walk: bounding,
    attack: butt,
    skill: pounce,
  },
  27: {
    coat: ['#ff9a6a', '#d8403a', '#7a1438'],
    legs: 0,
    floats: true,
    tall: 36,
    torso: serpent(['#ff9a6a', '#d8403a', '#7a1438'], '#ffe0b8', '#ffc23a'),
    tail: serpentTail(['#ff9a6a', '#d8403a', '#7a1438'], '#ffe0b8'),
    tip: flame,
    tipAt: [-24, -62],
    walk: gliding,
    attack: swoop,
    skill: breathe,
  },
};
