/*
 * Draws a robed skeleton whose skull floats free of its collar and can spin. A drifter skeleton
 * carries the robe, arms and ruler. Jaw, beard and the two hat wings hang from the head bone, and
 * skull, face and hat are drawn on it, so whatever moves the head moves them together, while the
 * collar stays with the body. The solve step runs the drifter's pose, then moves the head by one
 * control and narrows it by another.
 */
import { fill, glow, line, type Material, materials, oval, paint, place } from '#drawing/paint';
import { drifter } from '#drawing/rig/plans/drifter';
import { part, type Rig } from '#drawing/rig/Rig';
import { aura, lowerLink, slit } from './marks';
import { headmasterControls, motions } from './motions/headmaster';

/**
 * The neck point is 86 to 90 units above the shoulders and 50 to the side, far from the collar,
 * which is drawn around x=7, y=-105. That distance is why the head looks detached.
 */
const body = drifter({
  hover: 140,
  shoulders: [
    [-58, -66],
    [60, -70],
  ],
  arm: 52,
  fore: 58,
  neck: [50, -156],
});
/**
 * Here bone is a set of colours, used for skull, jaw, hands, collar and cuffs. The bone keys in
 * the parts are something else: they take the names of joints.
 */
const { bone, indigo, gold } = materials;
/**
 * Worn by the right arm and sleeve only; the left pair takes indigo like the robe.
 */
const shaded: Material = ['#3f5aa8', '#28367a', '#161d4e'];

/**
 * The lower edge comes down to about y=60 for an arm of 52, which keeps the elbow covered.
 */
const upper = (of: Material) => () =>
  paint('M-22,-12C-14,-26 14,-26 22,-12C26,12 26,36 24,54C12,62 -12,62 -24,54C-26,36 -26,12 -22,-12Z', of, {
    outline: 6,
    joined: true,
    rim: false,
    size: 0.7,
  });
/**
 * The pale cuff band begins on the same curve as the line above it and is filled to y=100, below
 * the lowest point of the sleeve. The line takes the third colour of the cloth it is given, so it
 * darkens with the shaded sleeve, while the band stays the same on both.
 */
const sleeve = (of: Material) => () =>
  paint('M-24,-8C-14,-18 14,-18 24,-8C30,16 42,44 54,76C24,90 -22,88 -46,72C-36,44 -30,16 -24,-8Z', lowerLink(of), {
    outline: 6,
    joined: true,
    rim: false,
    size: 0.8,
    inside: fill('M-60,56C-22,74 22,76 66,58V100H-60Z', bone[1]) + line('M-60,56C-22,74 22,76 66,58', 4, of[2]),
  });
/**
 * Long thin fingers in a single outline, with two lines in the darkest bone colour for the
 * knuckles. Both sides use it as it is.
 */
const hand = () =>
  paint('M-10,-4H12L16,16L22,44L10,26L5,52L-3,27L-13,46L-13,20Z', bone, {
    outline: 5.5,
    size: 0.5,
    inside: line('M-4,4L-8,22M6,4L8,22', 3, bone[2]),
  });

/**
 * Two eye holes and the nose, joined into one string when the module loads. Each face picture puts
 * it first, because the eyes are drawn inside the holes and would be hidden if it came later.
 */
const sockets =
  paint('M-46,-42C-34,-60 -8,-50 -4,-30C-6,-10 -40,-8 -46,-24Z', ['#3b2c66', '#1d1440', '#0e0826'], {
    outline: 4,
    rim: false,
    moon: false,
  }) +
  paint('M64,-42C52,-60 26,-50 22,-30C24,-10 58,-8 64,-24Z', ['#3b2c66', '#1d1440', '#0e0826'], {
    outline: 4,
    rim: false,
    moon: false,
  }) +
  paint('M2,-14L9,-28L16,-14Z', ['#3b2c66', '#1d1440', '#0e0826'], { outline: 3, rim: false, moon: false });
/**
 * Angry passes 1.35, so the slits get 1.215 and 1.188 in place of 0.9 and 0.88, and the brows turn
 * from arches into straight slants. The face is attached to the head bone directly, so its
 * coordinates are those of the skull and it narrows with it.
 */
const face = (size: number) => () =>
  sockets +
  slit(-25, -33, 1, '#5af0ff', 0.9 * size) +
  slit(43, -33, -1, '#5af0ff', 0.88 * size) +
  line(size > 1 ? 'M-58,-74L-4,-52M76,-74L22,-52' : 'M-56,-66C-42,-72 -20,-70 -8,-62M74,-66C60,-72 38,-70 26,-62', 8);

/** The lesson is not over until somebody finds his head. */
export const headmaster: Rig<typeof headmasterControls> = {
  ...body,
  scale: 0.84,
  faces: 'left',
  bones: {
    ...body.bones,
    hem: ['body', 0, 34],
    jaw: ['head', 10, 2],
    beard: ['jaw', 2, 26],
    wing_l: ['head', -64, -84],
    wing_r: ['head', 82, -84],
  },
  parts: {
    aura: aura('body', 0, -60, 290, '#4ad0ff', 0.35),
    ruler: part(
      'held_r',
      () =>
        paint('M-12,12H12V-150H-12Z', 'iron', {
          outline: 6,
          size: 0.5,
          inside: line('M-14,-10H-2M-14,-34H4M-14,-58H-2M-14,-82H4M-14,-106H-2M-14,-130H4', 4, '#3f4a80'),
        }) + paint('M-15,14H15V-6H-15Z', gold, { outline: 5, size: 0.3 }),
    ),
    hand_r: part('hand_r', hand),
    arm_r: part('arm_r', upper(shaded)),
    sleeve_r: part('fore_r', sleeve(shaded)),
    hem: part('hem', () =>
      paint(
        'M-72,-34C-80,10 -92,44 -116,84L-80,74L-64,104L-32,80L-8,114L18,80L48,102L66,76L106,84C86,44 78,8 74,-36Z',
        lowerLink(indigo),
        {
          outline: 6.5,
          joined: true,
          deep: true,
          rim: false,
          inside: line(
            'M-44,-10C-50,24 -54,44 -62,66M0,-10C0,24 -4,48 -8,76M44,-12C50,24 54,44 60,62',
            5,
            '#8fb6ff',
            0.4,
          ),
        },
      ),
    ),
    robe: part('body', () =>
      paint('M-60,-96C-30,-108 36,-108 66,-94C84,-50 80,-6 80,36C40,54 -40,54 -78,36C-78,-6 -80,-50 -60,-96Z', indigo, {
        outline: 6.5,
        joined: true,
        shade: [14, 0],
        rim: false,
        inside:
          line('M-20,-100L14,-16L48,-100M14,-16V60', 12, bone[1]) +
          line('M-20,-100L14,-16L48,-100M14,-16V60', 3, bone[2]) +
          line('M-90,20C-40,38 40,38 92,18', 11, '#d93a33'),
      }),
    ),
    // an empty collar, and the dark inside
    collar: part(
      'body',
      () =>
        paint('M-42,-104C-30,-122 44,-122 56,-104C46,-90 -32,-90 -42,-104Z', bone, { outline: 6, size: 0.5 }) +
        oval(7, -105, 34, 9, '#1a1230') +
        oval(7, -103, 26, 6, '#3a6ad0', 0.5),
    ),
    beard: part('beard', () =>
      paint('M-24,-4C-8,-12 18,-12 32,-4C34,26 18,56 2,84C-12,56 -28,26 -24,-4Z', 'white', {
        outline: 5.5,
        size: 0.6,
        inside: line('M-8,4C-8,30 -2,50 2,66M16,4C16,28 8,50 4,66', 3.5, '#a9a3d6'),
      }),
    ),
    jaw: part('jaw', () =>
      paint('M-40,-6C-36,26 -14,38 4,38C26,38 44,26 48,-6C20,4 -14,4 -40,-6Z', bone, {
        outline: 6,
        size: 0.7,
        inside: line('M-24,2V12M-10,5V16M4,6V17M18,5V16M32,2V12', 4, bone[2]),
      }),
    ),
    skull: part('head', () =>
      paint('M-74,-66C-82,-12 -50,8 -40,8C-14,16 32,16 56,8C70,8 96,-14 90,-66C74,-120 -56,-120 -74,-66Z', bone, {
        outline: 7,
        shade: [14, -14],
        inside: line('M-58,-84L-48,-70L-56,-60M-30,4V12M-14,6V14M2,7V15M18,7V15M34,5V13', 4, bone[2]),
      }),
    ),
    face: {
      bone: 'head',
      show: 'open',
      pictures: {
        open: face(1),
        angry: face(1.35),
        // The brows are the arches of the open face, moved down by 4 units, so the skull seems to
        // relax. The holes remain, with a thin blue curve in each.
        shut: () =>
          sockets +
          line('M-40,-30C-32,-22 -18,-22 -10,-28M28,-28C36,-22 50,-22 58,-30', 6, '#5af0ff') +
          line('M-56,-62C-42,-68 -20,-66 -8,-58M74,-62C60,-68 38,-66 26,-58', 8),
      },
    },
    shine: {
      bone: 'head',
      show: null,
      pictures: {
        // A part of its own with no picture at the start, so it can lie over any of the faces
        // without a copy of each. Its centres are within a few units of the slits at -25 and 43.
        // Within it the white ovals come last, on top of their glow.
        is: () =>
          glow(-25, -32, 90, '#5af0ff', 0.8) +
          glow(43, -32, 90, '#5af0ff', 0.8) +
          oval(-25, -30, 12, 8, '#fff') +
          oval(43, -30, 12, 8, '#fff'),
      },
    },
    hat: part(
      'head',
      () =>
        paint('M-70,-78C-40,-100 56,-100 88,-78L82,-104C50,-124 -34,-124 -64,-104Z', 'hair', {
          outline: 6.5,
          size: 0.6,
          inside: line('M-74,-84C-40,-104 56,-104 92,-84', 5, gold[1]),
        }) +
        paint('M-52,-108L-46,-160H64L70,-108C40,-122 -22,-122 -52,-108Z', 'hair', { outline: 6.5, size: 0.7 }) +
        paint('M-18,-120a16,14 0 1 0 54,0Z', 'jade', { outline: 5, size: 0.3 }),
    ),
    wing_l: part('wing_l', () =>
      paint('M8,-8C-20,-18 -52,-14 -70,0C-52,14 -20,16 8,8Z', 'hair', { outline: 5.5, size: 0.4 }),
    ),
    wing_r: part('wing_r', () =>
      place(
        0,
        0,
        0,
        [-1, 1],
        paint('M8,-8C-20,-18 -52,-14 -70,0C-52,14 -20,16 8,8Z', 'hair', { outline: 5.5, size: 0.4 }),
      ),
    ),
    hand_l: part('hand_l', hand),
    arm_l: part('arm_l', upper(indigo)),
    sleeve_l: part('fore_l', sleeve(indigo)),
  },
  order: `aura ruler hand_r ~arm_r ~sleeve_r arm_r sleeve_r ~hem ~robe hem robe collar
    hand_l ~arm_l ~sleeve_l arm_l sleeve_l wing_l wing_r beard jaw skull face shine hat`,
  controls: headmasterControls,
  // Takes the place of the drifter's solve, which is why that one is called inside it. Jaw, beard
  // and wings need no lines here, as they are children of the head.
  solve(bones, c) {
    body.solve(bones, c);
    // The second value is negated because y grows downwards: a skull control of 10 and 40 shifts
    // the head by 10 and -40, so a positive number lifts it. The collar is not on this bone, and
    // its dark opening stays behind on the body.
    bones.shift('head', c.skull[0], -c.skull[1]);
    // a head that turns on its axis is narrower on the way
    const turn = Math.cos(c.screw * 2 * Math.PI);
    // Screw counts whole turns. At 0 the cosine is 1 and the width is 1; at a quarter turn it is
    // 0.78, at half a turn 0.56, and at a full turn 1 again. The factor stays above zero, so the
    // skull narrows but is not flipped, and a spin that stops on a whole number ends at its normal
    // width.
    bones.stretch('head', 0.78 + 0.22 * turn, 1);
  },
  springs: {
    hem: { hz: 1.7, damp: 0.3, tip: [0, 100], hang: 0.5, air: 3, limit: [-30, 30] },
    jaw: { hz: 4, damp: 0.24, tip: [0, 34], hang: 0.3, limit: [-9, 9] },
    beard: { hz: 2.2, damp: 0.26, tip: [0, 80], hang: 0.8, air: 3, limit: [-60, 60] },
    wing_l: { hz: 3.4, damp: 0.18, tip: [-66, 0], air: 1, limit: [-26, 26] },
    wing_r: { hz: 3.4, damp: 0.18, tip: [66, 0], air: 1, limit: [-26, 26] },
  },
  motions,
};
