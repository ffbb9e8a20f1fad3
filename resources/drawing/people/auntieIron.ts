/*
 * Describes a smith at her anvil as a rig: a tree of bones, the drawings hung on them, their paint
 * order, controls and motions. `biped` supplies the skeleton and its solver, and the scarf, anvil,
 * glowing bar and sparks are added as further bones. Limb drawings are separate functions because
 * the left and right sides share them. `order` settles what covers what: the right upper arm and
 * forearm go behind the torso, the left arm in front of it, with the anvil in between.
 */
import { faces } from '#drawing/hero/faces';
import { bareHead } from '#drawing/hero/hair';
import { fill, glow, line, type Material, materials, oval, paint, place } from '#drawing/paint';
import { biped } from '#drawing/rig/plans/biped';
import { part, type Rig } from '#drawing/rig/Rig';
import { type ForgeControls, forgeControls, forgeMotions } from './motions/forge';

/**
 * Colours the hair in `hood`, which is painted before the red cloth there so that the cloth covers
 * its upper edge.
 */
const grey: Material = ['#c9c4e0', '#8d86b0', '#4f4878'];
/**
 * The third colour also draws the folds on the skirt, so they match its shade when the cloth is
 * recoloured.
 */
const shirt: Material = ['#9a7ab8', '#6a4a86', '#3a2454'];

/**
 * The leg lengths add up to the waist height: thigh 52 + shin 48 + ankle 18 = 118. The arm lengths
 * go with the drawings below: the upper arm is painted down to 54, ten past `arm`, which leaves an
 * overlap at the elbow.
 */
const body = biped({
  waist: 118,
  hips: [-18, 22],
  thigh: 52,
  shin: 48,
  ankle: 18,
  ball: 36,
  heel: -16,
  shoulders: [
    [-50, -78],
    [50, -80],
  ],
  arm: 44,
  fore: 62,
  neck: [6, -92],
});

/**
 * Both arms use this one drawing, so a change here shows on the left and the right.
 */
const upperArm = () =>
  paint('M-25,-16C-10,-34 22,-32 29,-10C34,14 30,36 22,54H-22C-33,34 -34,6 -25,-16Z', shirt, { size: 0.9 });
/** Forty years at the anvil. */
const forearm = () =>
  paint('M-17,-16C-34,-2 -42,24 -34,46C-28,62 28,62 34,46C42,24 32,-2 17,-16C6,-22 -6,-22 -17,-16Z', 'skin', {
    size: 0.9,
    inside: line('M-14,4C-20,16 -20,28 -14,38', 3, '#d98f78', 0.8),
  }) +
  paint('M-33,36C-12,46 12,46 33,36L30,60C12,68 -12,68 -30,60Z', 'leather', { outline: 4.5, size: 0.5 }) +
  line('M-31,46C-12,54 12,54 31,46', 2.5, '#542a34');
/**
 * In `order` the right fist comes after the tongs, so the fingers close over the handles. The left
 * fist comes before its forearm, so the leather cuff covers the wrist.
 */
const fist = () =>
  paint('M-20,-14C-8,-22 12,-22 20,-12C27,2 22,18 8,22C-8,25 -24,16 -24,2Z', 'skin', {
    size: 0.6,
    inside: line('M-8,6L-7,20M3,7L4,21M13,4L14,16', 2.5, '#b7654f'),
  });
/**
 * The pale rectangle is larger than the boot on purpose: `paint` cuts it to the outline, which
 * leaves a sole from y 10 down to 18.
 */
const boot = () =>
  paint('M-24,-26H22L24,-8C38,-6 46,4 46,18H-24C-28,2 -27,-14 -24,-26Z', 'dark', {
    size: 0.7,
    inside: fill('M-34,10H54V24H-34Z', '#fffaea'),
  });

/** Gold light that flies where iron is struck. */
const sparks = () => {
  // The rays fan out in steps of 22 degrees, and the remainders vary them without chance, so the
  // picture is the same every time. Ray 0 runs from -26 to -62, ray 1 from -34 to -107, ray 2 from
  // -42 to -89.
  const rays = [-74, -52, -30, -8, 14, 36, 58, 80].map((turn, i) =>
    place(0, 0, turn, 1, line(`M0,${-26 - (i % 3) * 8}V${-62 - ((i * 5) % 7) * 9}`, 6, i % 2 ? '#ffd65a' : '#fffbe0')),
  );
  return glow(0, 0, 96, '#ff8a2a', 0.9) + rays.join('') + oval(0, -4, 16, 10, '#fff');
};

/** The smith: huge forearms, red headscarf, leather apron, one line to say. The game names her motions. */
export const auntieIron: Rig<ForgeControls> = {
  scale: 0.95,
  faces: 'right',
  bones: {
    ...body.bones,
    scarf: ['head', -50, -70],
    anvil: ['root', 172, 0],
    work: ['anvil', -22, -106],
    sparks: ['work', 6, -8],
  },
  parts: {
    arm_r: part('arm_r', upperArm),
    fore_r: part('fore_r', forearm),
    hand_r: part('hand_r', fist),
    tongs: part('hand_r', () =>
      place(0, 0, -96, 1, line('M-4,-8L4,-78M6,-8L-2,-78', 12) + line('M-4,-8L4,-78M6,-8L-2,-78', 6, '#8fa0c8')),
    ),
    foot_r: part('foot_r', boot),
    foot_l: part('foot_l', boot),
    skirt: part('bone2', () =>
      paint('M-56,-8H62C74,26 80,62 78,88C40,100 -36,100 -72,86C-72,58 -66,24 -56,-8Z', shirt, {
        inside: line('M-44,10C-48,40 -52,64 -56,84M66,12C70,40 72,64 70,84', 3, shirt[2], 0.8),
      }),
    ),
    torso: part('body', () =>
      paint('M-58,-90C-30,-106 36,-106 64,-90C82,-56 72,-16 64,12H-56C-70,-16 -76,-56 -58,-90Z', shirt),
    ),
    apron: part(
      'body',
      () =>
        line('M-26,-72L-34,-100M44,-72L46,-100', 10) +
        line('M-26,-72L-34,-100M44,-72L46,-100', 5, '#a0603c') +
        paint(
          'M-34,-76H54C56,-40 66,-10 72,20C76,50 74,72 66,84C30,94 -20,92 -50,82C-58,56 -52,24 -46,-6Z',
          'leather',
          {
            inside:
              line('M-50,-2C-20,8 40,8 70,-4', 4, '#542a34', 0.9) +
              line('M-14,28H42V58H-14Z', 3, '#542a34', 0.8) +
              oval(-4, -40, 5, 4, '#542a34', 0.7) +
              oval(30, -22, 4, 4, '#542a34', 0.7),
          },
        ),
    ),
    scarf: part(
      'scarf',
      () =>
        paint('M12,-10C-6,-16 -30,-10 -46,6C-56,20 -50,36 -42,40C-30,24 -10,14 12,12Z', 'red', { size: 0.5 }) +
        paint('M10,-6C-8,0 -22,16 -24,36C-26,48 -18,54 -12,54C-8,36 0,20 12,14Z', 'red', { size: 0.5 }),
    ),
    head: part('head', bareHead.head),
    ear: part('head', bareHead.ear),
    face: {
      bone: 'face',
      show: 'calm',
      pictures: faces({
        eyes: ['#5a6a9a', '#d4e4ff'],
        brows: '#5f567e',
        bold: 8,
        lips: '#a8424a',
        // The strokes take the shade colour of 'skin', so they read as creases and not as ink
        // outlines.
        over: () =>
          line('M-20,-48L-26,-52M-20,-42L-27,-42M62,-44L66,-46', 2.5, '#d98f78') +
          oval(50, -22, 5, 3.5, '#5a4a78', 0.35),
      }),
    },
    hood: part(
      'head',
      () =>
        paint('M-58,-44C-50,-58 -40,-78 -26,-86C-30,-72 -34,-54 -36,-34C-46,-32 -54,-36 -58,-44Z', grey, {
          size: 0.5,
        }) +
        paint('M-62,-62C-76,-124 -32,-158 18,-156C66,-155 92,-120 82,-72C50,-98 -14,-100 -62,-62Z', 'red', {
          shade: [5, -10],
          inside:
            [-36, -4, 30, 58].map((x, i) => oval(x, -112 - (i % 2) * 16, 6, 6, '#fff3bd', 0.95)).join('') +
            fill('M-70,-74C-16,-108 52,-106 90,-84V-60H-70Z', '#8d1c37', 0.5),
        }),
    ),
    anvil: part(
      'anvil',
      () =>
        paint('M-40,0L-34,-44H34L44,0Z', 'wood', { outline: 6, inside: line('M-38,-14H42M-36,-30H38', 3, '#452335') }) +
        paint(
          'M-78,-100H64C74,-92 70,-80 52,-76C34,-70 28,-60 30,-44H-30C-28,-60 -34,-68 -52,-72C-70,-76 -92,-86 -78,-100Z',
          'iron',
          { outline: 6 },
        ),
    ),
    work: part(
      'work',
      () =>
        glow(0, 0, 60, '#ff7a2e', 0.85) +
        paint('M-62,-6L44,-8L62,0L44,8L-62,6Z', ['#fffbe0', '#ffb03a', '#e8542a'], {
          outline: 4.5,
          size: 0.4,
          moon: false,
        }),
    ),
    sparks: { bone: 'sparks', show: null, pictures: { is: sparks } },
    arm_l: part('arm_l', upperArm),
    weapon: part(
      'weapon',
      () =>
        paint('M-6,-104H6V34H-6Z', 'wood', { outline: 5, size: 0.4 }) +
        paint('M-40,-134H34L42,-126V-98L34,-90H-40Z', 'iron', {
          outline: 6,
          inside: fill('M-44,-140H-26V-86H-44Z', materials.iron[0], 0.8),
        }) +
        paint('M-10,-138H10V-86H-10Z', 'gold', { outline: 4.5, size: 0.4 }),
    ),
    fore_l: part('fore_l', forearm),
    hand_l: part('hand_l', fist),
  },
  order: `arm_r fore_r foot_r foot_l skirt torso apron scarf head ear face hood
    anvil work tongs hand_r sparks arm_l weapon hand_l fore_l`,
  controls: forgeControls,
  // This replaces the solver of `body`, whose bones are spread in above, so it has to call that
  // one itself or the limbs would not be solved.
  solve(bones, c) {
    body.solve(bones, c);
    // One value for both directions keeps the burst in proportion. Its bone hangs from the bar and
    // the bar from the anvil, so moving the anvil takes both along; unturned, the burst sits at
    // 172 - 22 + 6 = 156 across and -106 - 8 = -114 up from the root.
    bones.stretch('sparks', c.sparks, c.sparks);
  },
  springs: { scarf: { hz: 2.6, damp: 0.4, tip: [-24, 34], hang: 0.3, air: 3, limit: [-30, 34] } },
  motions: forgeMotions,
};
