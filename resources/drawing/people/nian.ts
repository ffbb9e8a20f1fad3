/*
 * Draws the Nian as parts hung on the bones from the motions folder, together with the pegs and
 * red string that hold him. Small helpers draw the pieces that repeat, such as locks, threads and
 * pegs, and the parts place them or hand them straight to the rig. Paired features are drawn once
 * and mirrored through a side of -1 or 1. Eyes and brows have several pictures, whose names the
 * idle and roar motions use in their show tracks. The order string layers everything from the
 * shadow to the horn, with the mane behind jaw and head.
 */
import { slit } from '#drawing/demons/marks';
import { fill, ink, line, type Material, oval, paint, place } from '#drawing/paint';
import { part, type Rig } from '#drawing/rig/Rig';
import { body, idle, roar } from './motions/nian';

/**
 * Three shades from light to dark. The darkest is written out again in the strokes on arms and
 * head, so a new colour has to be changed there too.
 */
const fur: Material = ['#8ff3e6', '#2fa5b3', '#165a72'];
/**
 * Used for the belly and again for the muzzle, which ties the two together. Its dark shade returns
 * as a plain string in the belly's folds and the whisker dots.
 */
const belly: Material = ['#fff6d8', '#f0d9ae', '#b98a7a'];
/**
 * Shared by the locks and the brows, so the brows look like tufts of the same hair.
 */
const maneOf: Material = ['#fffbe9', '#f2dfc0', '#b08a92'];

/** A lock of the mane, its root at 0,0, curling to the right. */
const lock = (size: number, flip: 1 | -1 = 1) =>
  place(
    0,
    0,
    0,
    [size * flip, size],
    paint(
      'M-26,12C-34,-24 -24,-58 8,-76C30,-80 40,-62 28,-52C20,-46 14,-54 18,-58C6,-52 10,-36 20,-24C28,-12 28,0 24,12Z',
      maneOf,
      {
        outline: 5,
        size: 0.6,
        inside: line('M-8,2C-14,-24 -8,-44 4,-58', 3.6, '#b08a92', 0.8),
      },
    ),
  );

/** Turn, size and side of each lock, from the lowest on the left over the top to the lowest on the right. */
const LOCKS: readonly (readonly [turn: number, size: number, flip: 1 | -1])[] = [
  [-138, 0.9, -1],
  [138, 0.9, 1],
  [-108, 1.06, -1],
  [108, 1.06, 1],
  [-78, 1.14, -1],
  [78, 1.14, 1],
  [-48, 1.12, -1],
  [48, 1.12, 1],
  [-18, 1.02, -1],
  [18, 1.02, 1],
];

/**
 * Serves both arms as it is, without mirroring, and is passed to part as the function itself. The
 * shoulder lies at 0,0 and the paw ends at y = 106, so a turn of the bone swings the whole limb
 * from the top. The claws are filled after the toe lines and reach just past the paw's lower edge.
 */
const arm = () =>
  paint(
    'M-30,-10C-30,-34 30,-34 30,-8C30,30 26,56 30,78C44,84 46,104 34,106H-32C-46,104 -44,84 -28,78C-24,56 -32,26 -30,-10Z',
    fur,
    {
      size: 0.8,
      inside:
        line('M-12,104V92M8,104V92', 4, ink) +
        fill('M-30,100l6,8l6,-8ZM-6,100l6,8l6,-8ZM16,100l6,8l6,-8Z', '#fffbe9') +
        line('M-20,20C-10,26 6,26 18,20M-20,36C-8,42 6,42 18,36', 3.4, '#165a72', 0.6),
    },
  );

/** A red thread between two pegs: nobody has told him that he could simply walk away. */
const thread = (path: string) => line(path, 12, ink) + line(path, 5.6, '#e8483a') + line(path, 1.8, '#ffb09a');
/**
 * The peg stands on the ground at y = 0 and leans about its foot; turns of -8 on the left and 8 on
 * the right tip the heads outwards, against the pull. Two windings lie at -40 and -32. The
 * string's ends are at 84 below a bone at -120, so at -36, right between the windings: move one
 * and the other has to follow.
 */
const peg = (x: number, turn: number) =>
  place(
    x,
    0,
    turn,
    1,
    paint('M-9,4L-12,-56H12L9,4Z', 'wood', { outline: 5, size: 0.4 }) + thread('M-13,-40H13M-13,-32H13'),
  );

/** `frown`: degrees by which they are drawn together. */
const brows = (frown: number) => () =>
  [-1, 1]
    .map(side =>
      place(
        6 + side * 46,
        -68,
        side * -frown,
        [side, 1],
        paint('M34,2C26,-18 -6,-16 -22,6C-6,2 14,-2 34,2Z', maneOf, { outline: 5, size: 0.35 }),
      ),
    )
    .join('');

/** The Nian of the camp, who comes once a year and is still waiting for it. */
export const nian: Rig<typeof body.controls> = {
  ...body,
  scale: 1,
  faces: 'right',
  parts: {
    shadow: part('root', () => oval(0, 2, 150, 24, '#120c30', 0.45)),
    pegs: part('root', () => peg(-196, -8) + peg(196, 8)),
    tail: part(
      'tail',
      () =>
        paint('M10,24C-36,26 -66,4 -62,-34C-60,-50 -44,-52 -40,-38C-38,-18 -20,-12 14,-16Z', fur, { size: 0.6 }) +
        place(-52, -40, -24, 0.86, lock(1, -1)) +
        place(-50, -40, 16, 0.8, lock(1)),
    ),
    body: part(
      'body',
      () =>
        paint('M-108,-4C-138,-62 -104,-150 -44,-172H52C112,-150 142,-62 112,-4C72,10 -68,10 -108,-4Z', fur, {
          inside:
            paint('M-50,10C-62,-50 -48,-124 2,-138C54,-124 66,-50 54,10Z', belly, {
              outline: 0,
              moon: false,
              rim: false,
            }) +
            line(
              'M-38,-84C-14,-74 18,-74 42,-84M-44,-58C-16,-46 20,-46 48,-58M-46,-32C-16,-20 20,-20 50,-32',
              4,
              '#b98a7a',
              0.7,
            ),
        }) +
        [-1, 1]
          .map(side =>
            place(
              side * 92,
              0,
              0,
              [side, 1],
              paint('M-34,4C-46,-40 -22,-74 14,-66C44,-56 48,-20 40,4Z', fur, { size: 0.7 }) +
                paint('M-46,6C-52,-16 -26,-26 2,-22C24,-20 32,-6 28,6Z', fur, {
                  size: 0.5,
                  inside: line('M-30,4V-6M-12,4V-8', 4, ink),
                }),
            ),
          )
          .join(''),
    ),
    armL: part('armL', arm),
    armR: part('armR', arm),
    string: part('string', () => thread('M-196,84C-150,62 -120,20 -74,0M196,84C150,62 120,20 74,0')),
    bell: part(
      'bell',
      () =>
        thread('M-84,-34C-40,-10 34,-10 80,-34') +
        paint('M-17,12C-18,-18 18,-18 17,12Z', 'gold', {
          outline: 4.5,
          size: 0.4,
          inside: line('M-16,4H16', 3, '#a65a22'),
        }) +
        oval(0, 15, 6, 6, ink) +
        oval(0, 14, 3.6, 3.6, '#f0b940') +
        thread('M0,-14C-22,-34 -30,-8 0,-14C30,-8 22,-34 0,-14'),
    ),
    mane: part('mane', () =>
      LOCKS.map(([turn, size, flip]) => {
        // Math.sin and Math.cos want radians, while place gets the same turn in degrees, so both
        // forms are needed. Zero points straight up and positive turns go to the right.
        const angle = (turn * Math.PI) / 180;
        // Sets the lock's root on an oval 84 wide and 72 high to each side, shifted down by 4; the
        // minus is there because y grows downwards. A turn of 18 lands at about 26, -64, one of
        // 138 at about 56, 58. Turning the lock by the same amount makes it point away from the
        // middle. The upper locks come later in the table and so overlap the lower ones.
        return place(Math.sin(angle) * 84, -Math.cos(angle) * 72 + 4, turn, 1, lock(size, flip));
      }).join(''),
    ),
    jaw: part('jaw', () =>
      paint('M-64,-56C-78,20 -44,50 4,50C52,50 86,20 70,-56Z', fur, {
        size: 0.7,
        inside:
          fill('M-50,-60C-62,-2 -38,13 4,13C46,13 68,-2 56,-60Z', '#5a1436') +
          fill('M-32,2C-22,-14 30,-14 40,2C26,14 -18,14 -32,2Z', '#e8606a'),
      }),
    ),
    head: part(
      'head',
      () =>
        // ears, then the skull with its cheeks
        [-1, 1]
          .map(side =>
            place(
              side * 78,
              -72,
              side * 32,
              [side, 1],
              paint('M-20,14C-22,-18 -6,-44 14,-50C26,-26 26,0 18,16Z', fur, {
                size: 0.5,
                inside: fill('M-8,8C-8,-12 2,-30 10,-34C16,-16 14,0 8,10Z', '#f0a0a0'),
              }),
            ),
          )
          .join('') +
        paint(
          'M-88,-26C-92,-74 -46,-102 6,-102C58,-102 102,-74 98,-26C98,8 66,26 40,22C26,12 -16,12 -30,22C-56,26 -88,8 -88,-26Z',
          fur,
          {
            inside:
              line('M-66,-64C-58,-72 -50,-76 -42,-78M54,-78C62,-76 70,-70 76,-64', 4, '#165a72', 0.7) +
              oval(-62, -4, 17, 10, '#ff9a8a', 0.5) +
              oval(74, -4, 17, 10, '#ff9a8a', 0.5),
          },
        ) +
        // the muzzle, with two teeth that never fit
        paint('M-42,4C-46,-26 -18,-34 6,-34C32,-34 58,-26 54,4C46,24 20,22 6,12C-8,22 -34,24 -42,4Z', belly, {
          size: 0.6,
          inside: [-26, -18, -28, 30, 38, 28].map((x, i) => oval(x, [-6, 2, 8][i % 3], 2.4, 2.4, '#b98a7a')).join(''),
        }) +
        paint('M-16,-34C-10,-46 24,-46 28,-34C26,-20 12,-16 6,-16C0,-16 -14,-20 -16,-34Z', 'dark', {
          outline: 4.5,
          size: 0.35,
        }) +
        line('M6,-16V10', 4.5) +
        fill('M-34,14L-26,30L-19,15ZM31,15L38,30L46,14Z', '#fffbe9') +
        line('M-34,14L-26,30L-19,15M31,15L38,30L46,14', 3),
    ),
    horn: part('head', () =>
      paint('M-20,-84C-20,-122 0,-152 34,-166C26,-136 34,-108 30,-86C16,-76 -6,-76 -20,-84Z', 'gold', {
        size: 0.6,
        inside: line(
          'M-18,-100C-4,-92 16,-92 32,-102M-12,-120C0,-112 16,-112 30,-122M0,-140C8,-134 18,-134 28,-142',
          4,
          '#a65a22',
        ),
      }),
    ),
    eyes: {
      bone: 'head',
      show: 'open',
      pictures: {
        // The eyes stand at -40 and 52, which is 46 to each side of x = 6, the same middle that
        // the brows use. Move the two together, or the brows will no longer sit over the eyes.
        open: () => slit(-40, -48, -1, '#ffd23a', 1.25) + slit(52, -48, 1, '#ffd23a', 1.25),
        // The third argument changes sign against the open eyes, and the slits are larger and 2
        // higher. The brows have a picture of the same name, and roar switches both at 330 and
        // 1400. There the left brow turns by 26 and the right by -26, which lowers the inner ends.
        angry: () => slit(-40, -50, 1, '#ffb03a', 1.5) + slit(52, -50, -1, '#ffb03a', 1.5),
        // Two sagging strokes near the same centres stand in for the slits, without any fill. Idle
        // shows them briefly for a blink and for 600 ms while he nods off.
        shut: () => line('M-58,-46C-48,-36 -32,-36 -24,-44M36,-44C44,-36 60,-36 70,-46', 6.5),
      },
    },
    brows: {
      bone: 'head',
      show: 'calm',
      pictures: { calm: brows(0), angry: brows(26) },
    },
  },
  order: 'shadow pegs tail body string armL armR bell mane jaw head eyes brows horn',
  motions: { idle, roar },
};
