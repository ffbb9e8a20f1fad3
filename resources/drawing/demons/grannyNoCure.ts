/*
 * Draws an old woman with a gourd on her back, a crooked staff and a pair of scales, on a
 * two-legged skeleton. The biped gives the limbs and the basic pose; the rig hangs the gourd,
 * staff, sleeves, scales and skirt on it as extra bones, and most of these have springs. Helpers
 * produce the limb shapes and the faces, so left and right or calm and angry share their outlines.
 * The finished rig is then passed through withTrails, which is given a coloured trail on the staff
 * for part of the attack.
 */
import { fill, glow, line, type Material, materials, oval, paint } from '#drawing/paint';
import { type Biped, biped } from '#drawing/rig/plans/biped';
import { type Part, part, type Rig } from '#drawing/rig/Rig';
import { withTrails } from '#drawing/rig/withTrails';
import { aura, lowerLink, slit, talisman } from './marks';
import { motions, SCALE, WAIST } from './motions/grannyNoCure';

/**
 * The waist comes from the motions module, as does the scale further down, so each has a single
 * definition to change. Thigh, shin and arm lengths must stay in step with the limb shapes below,
 * which carry their own numbers.
 */
const body = biped({
  waist: WAIST,
  hips: [-20, 22],
  thigh: 50,
  shin: 46,
  ankle: 18,
  ball: 28,
  heel: -16,
  shoulders: [
    [-34, -78],
    [34, -80],
  ],
  arm: 50,
  fore: 56,
  neck: [12, -92],
});

/**
 * The third colour is written out again for the wrinkles and the wart, so a new skin tone has to
 * be changed there too.
 */
const skin: Material = ['#dcf0c0', '#a4c48c', '#587a6a'];
const coat: Material = ['#5fd8a8', '#2a9a78', '#125058'];
/**
 * Used for the right arm and sleeve, which the order string puts near the start; the left arm
 * shares coat with the torso and skirt.
 */
const shaded: Material = ['#3fa888', '#1f7468', '#0e3c48'];
/**
 * The gourd and its upper bulb are separate parts on separate bones, and sharing these colours
 * makes them read as one vessel.
 */
const gourd: Material = ['#ffd98a', '#d68f3e', '#7a3f3c'];
const { wood } = materials;

/**
 * The lower edge bulges to about y=58 where the arm is 50 long, which leaves 8 units under the
 * sleeve at the elbow.
 */
const upper = (of: Material) => () =>
  paint('M-20,-12C-12,-24 14,-24 22,-10C26,12 26,34 24,52C12,60 -12,60 -24,52C-26,32 -26,8 -20,-12Z', of, {
    outline: 6,
    joined: true,
    rim: false,
    size: 0.7,
  });
/**
 * The purple band starts on the same curve as its light edge and is filled down to y=70, well
 * below the cuff, so no strip of coat shows under it.
 */
const sleeve = (of: Material) => () =>
  paint('M-22,-8C-12,-18 12,-18 22,-8C28,12 32,32 36,48C16,58 -16,58 -36,46C-30,30 -26,12 -22,-8Z', lowerLink(of), {
    outline: 6,
    joined: true,
    rim: false,
    size: 0.7,
    inside: fill('M-50,34C-16,48 16,48 50,36V70H-50Z', '#8c4fd6') + line('M-50,34C-16,48 16,48 50,36', 4, '#d7a3ff'),
  });
const hand = () =>
  paint('M-14,-14H14C20,-2 20,12 16,20L10,38L2,24L-6,40L-12,22L-24,30C-24,12 -20,0 -14,-14Z', skin, {
    outline: 5.5,
    size: 0.5,
  });
/**
 * The length is the lower edge of the piece, and the two bands sit at 0.4 and 0.8 of it. The thigh
 * passes 52 for a bone of 50, so its bands fall at 20.8 and 41.6 and it covers the knee by 2; the
 * shin passes 46, exactly its bone.
 */
const thin = (length: number) => () =>
  paint(`M-13,-10C-6,-16 6,-16 13,-10L11,${length}H-11Z`, 'purple', {
    outline: 6,
    joined: true,
    rim: false,
    size: 0.5,
    inside: line(`M-16,${length * 0.4}H16M-16,${length * 0.8}H16`, 4, '#48268a'),
  });
/**
 * The pale sole is filled from y=10 down to 24, though the shoe ends at 18, so it reaches the
 * bottom edge.
 */
const shoe = () =>
  paint('M-16,-10H14C28,-6 38,4 36,18H-20C-22,4 -20,-4 -16,-10Z', 'hair', {
    outline: 6,
    joined: true,
    size: 0.5,
    inside: fill('M-30,10H46V24H-30Z', '#e8dcc0'),
  });
/**
 * Keys are computed, so 'r' gives thigh_r, shin_r and foot_r, each on the bone of the same name.
 * The order string spells out the same names, and a rename has to reach both.
 */
const leg = (side: 'l' | 'r'): Record<string, Part> => ({
  [`thigh_${side}`]: part(`thigh_${side}`, thin(52)),
  [`shin_${side}`]: part(`shin_${side}`, thin(46)),
  [`foot_${side}`]: part(`foot_${side}`, shoe),
});

/** Brass scales, worn as an earring. */
const scales = () =>
  line('M0,0V16M-20,18H20M-20,18V34M20,18V34', 8) +
  line('M0,0V16M-20,18H20M-20,18V34M20,18V34', 3.5, '#f0b940') +
  [-20, 20]
    .map(x =>
      paint(`M${x - 14},34H${x + 14}C${x + 10},48 ${x - 10},48 ${x - 14},34Z`, 'gold', { outline: 4.5, size: 0.3 }),
    )
    .join('');

/**
 * A finished string made once when the module loads, not a drawing function, so it can be joined
 * into all three face pictures. It goes first in each, and the chin and nose lie over it.
 */
const wrinkles = line(
  'M-34,-8C-28,-2 -22,0 -18,4M58,-14C54,-6 48,-2 44,2M2,-74C12,-78 24,-78 34,-74M6,-64C14,-67 24,-67 30,-64',
  3.5,
  '#587a6a',
  0.8,
);
/**
 * Shared by the open, angry and shut faces so the chin does not jump when the picture changes. The
 * nose path has to match as well, but it is written out twice.
 */
const chin = 'M10,10C26,2 48,6 54,18C48,34 24,36 10,28Z';
/**
 * Later pieces cover earlier ones, so the order runs from eyes to chin, nose, mouth and last the
 * tooth. A size above 1 also adds a green glow behind the eyes. The tooth keeps its place in both
 * faces: its tip at y=24 hangs below the calm mouth, which ends near 19, but fits inside the angry
 * one, which opens to about 27.
 */
const face = (size: number, mouth: string) => () =>
  wrinkles +
  (size > 1 ? glow(10, -40, 90, '#b4ff5a', 0.28) : '') +
  slit(-14, -42, 1, '#c8ff4a', 0.95 * size) +
  slit(42, -44, -1, '#c8ff4a', 0.9 * size) +
  paint(chin, skin, { outline: 4, size: 0.4 }) +
  // the nose arrives first
  paint('M14,-36C26,-40 34,-32 38,-20C52,-14 62,-4 58,6C48,12 26,8 16,-2C8,-12 8,-26 14,-36Z', skin, {
    outline: 5,
    size: 0.5,
  }) +
  oval(46, -2, 4, 4, '#587a6a') +
  paint(mouth, ['#7a1430', '#5a1030', '#2a0a20'], { outline: 4, moon: false, rim: false }) +
  fill('M4,14L8,24L13,14Z', '#fffbe9');

/**
 * Kept apart from the export because withTrails needs a whole rig to start from. The two sleeve
 * bones sit at offset 0,0 on the forearms: they add no distance, but give the sleeve springs
 * something to swing other than the forearm. Bulb and label are children of the gourd, so they go
 * along when it turns.
 */
const granny: Rig<Biped> = {
  ...body,
  scale: SCALE,
  faces: 'left',
  bones: {
    ...body.bones,
    gourd: ['body', -26, -64],
    bulb: ['gourd', -14, -104],
    label: ['gourd', 10, -40],
    staff: ['hand_r', 0, 14],
    sleeve_l: ['fore_l', 0, 0],
    sleeve_r: ['fore_r', 0, 0],
    scales: ['head', -36, -16],
    skirt: ['bone2', 0, 0],
  },
  parts: {
    aura: aura('gourd', -10, -80, 230, '#6aff9a', 0.3),
    hand_r: part('hand_r', hand),
    arm_r: part('arm_r', upper(shaded)),
    sleeve_r: part('sleeve_r', sleeve(shaded)),
    staff: part(
      'staff',
      () =>
        paint('M-7,-58C-12,-10 8,30 -4,104L8,104C20,40 2,0 8,-58Z', 'wood', { outline: 6, size: 0.5 }) +
        paint(
          'M-14,-56C-34,-70 -30,-100 -4,-102C22,-102 32,-82 22,-70C14,-62 4,-68 6,-76C-2,-84 -14,-74 -2,-64L8,-54Z',
          'wood',
          {
            outline: 6,
            size: 0.5,
            inside: line('M-16,-66C-24,-76 -16,-92 -2,-92', 4, wood[0]),
          },
        ),
    ),
    ...leg('r'),
    ...leg('l'),
    skirt: part('skirt', () =>
      paint('M-44,-20L44,-20C54,4 60,22 62,40L36,34L12,46L-14,34L-38,46L-64,36C-58,18 -52,2 -44,-20Z', coat, {
        outline: 6,
        inside: line('M-68,22L-38,32L-14,20L12,32L36,20L66,26', 6, '#8c4fd6'),
      }),
    ),
    gourd: part('gourd', () =>
      paint(
        'M-10,-112C60,-112 96,-70 92,-16C88,44 40,74 -14,74C-72,74 -112,36 -112,-18C-112,-74 -70,-112 -10,-112Z',
        gourd,
        {
          outline: 7,
          shade: [18, -16],
          deep: true,
          inside:
            oval(40, -58, 22, 13, '#fff3bd', 0.7) +
            line('M-104,10C-60,40 40,44 90,8', 15, '#8d1c37') +
            line('M-104,10C-60,40 40,44 90,8', 8, '#d93a33'),
        },
      ),
    ),
    bulb: part('bulb', () =>
      paint(
        'M-22,-104C-8,-112 18,-112 30,-104C30,-94 34,-88 42,-82C66,-62 66,-16 40,4C16,20 -24,20 -44,2C-66,-20 -62,-64 -38,-82C-28,-88 -24,-94 -22,-104Z',
        gourd,
        {
          outline: 7,
          shade: [14, -12],
          inside: oval(28, -52, 13, 9, '#fff3bd', 0.7),
        },
      ),
    ),
    cork: {
      bone: 'bulb',
      show: 'is',
      pictures: {
        // Drawn in the bulb's own coordinates: its base at y=-104 meets the neck of the bulb
        // there, and being on the same bone it sways with it.
        is: () =>
          paint('M-18,-104L-14,-130H22L26,-104C14,-98 -8,-98 -18,-104Z', 'red', { outline: 6, size: 0.5 }) +
          line('M-22,-104C-6,-96 16,-96 32,-104', 6, '#f0b940'),
      },
    },
    steam: {
      bone: 'bulb',
      show: null,
      pictures: {
        // Starts with show set to null, where the cork starts on its picture. The flame-like cloud
        // begins at y=-104, the same height as the cork's base, so it seems to come from the mouth
        // of the gourd.
        is: () =>
          glow(4, -126, 80, '#8aff6a', 0.9) +
          paint(
            'M-16,-104C-34,-124 -14,-134 -24,-156C0,-150 4,-138 2,-128C14,-136 18,-150 12,-166C34,-152 36,-126 24,-104Z',
            ['#eaffb0', '#7ae85a', '#2a9a5a'],
            {
              outline: 5,
              size: 0.5,
              moon: false,
            },
          ),
      },
    },
    label: part('label', () => talisman(0.8, -4)),
    torso: part('body', () =>
      paint('M-38,-92C-18,-104 30,-104 44,-88C56,-58 52,-14 44,8L-44,8C-52,-20 -52,-64 -38,-92Z', coat, {
        outline: 6.5,
        inside:
          fill('M-8,-110L22,-50L50,-100Z', '#e8dcc0') +
          line('M-12,-106L22,-44V14M54,-96L22,-44', 7, '#8c4fd6') +
          // the strap of the gourd
          line('M-50,-30C-20,-40 20,-70 50,-84', 12, '#8d1c37') +
          line('M-50,-30C-20,-40 20,-70 50,-84', 6, '#d93a33'),
      }),
    ),
    scales: part('scales', scales),
    head: part(
      'head',
      () =>
        paint('M-40,-66C-52,-24 -36,12 8,18C44,18 66,-16 62,-56C44,-92 -18,-96 -40,-66Z', skin, {
          outline: 6.5,
          shade: [10, -10],
        }) +
        paint(
          'M-50,-40C-66,-92 -22,-116 14,-112C52,-110 76,-82 64,-50C52,-74 30,-84 4,-82C-22,-80 -36,-62 -50,-40Z',
          'bone',
          {
            outline: 6,
            size: 0.7,
            inside: line('M-40,-62C-34,-84 -10,-98 12,-98M10,-86C30,-88 48,-80 58,-64', 3.5, '#a08a8a'),
          },
        ) +
        paint('M-34,-104C-58,-110 -62,-138 -38,-146C-16,-148 -6,-124 -16,-108Z', 'bone', { outline: 6, size: 0.5 }) +
        line('M-60,-140L-4,-112', 9) +
        line('M-60,-140L-4,-112', 4.5, '#3fcf9a'),
    ),
    face: {
      bone: 'face',
      show: 'open',
      pictures: {
        open: face(1, 'M0,12C10,16 22,16 32,12C28,20 6,22 0,12Z'),
        angry: face(1.3, 'M-4,8C10,14 24,14 36,8C38,34 -2,34 -4,8Z'),
        // Repeats the wrinkles, chin and nose of the other faces, but leaves out the slits and the
        // tooth and turns the mouth into a single line.
        shut: () =>
          wrinkles +
          line('M-28,-40C-20,-34 -6,-34 0,-38M30,-40C38,-36 50,-38 56,-43', 6) +
          paint(chin, skin, { outline: 4, size: 0.4 }) +
          paint('M14,-36C26,-40 34,-32 38,-20C52,-14 62,-4 58,6C48,12 26,8 16,-2C8,-12 8,-26 14,-36Z', skin, {
            outline: 5,
            size: 0.5,
          }) +
          line('M2,14C12,20 24,18 32,14', 5),
      },
    },
    hand_l: part('hand_l', hand),
    arm_l: part('arm_l', upper(coat)),
    sleeve_l: part('sleeve_l', sleeve(coat)),
  },
  order: `aura ~arm_r ~sleeve_r arm_r sleeve_r staff hand_r ~thigh_r ~shin_r ~foot_r foot_r shin_r thigh_r
    ~thigh_l ~shin_l ~foot_l foot_l shin_l thigh_l skirt steam cork bulb gourd label torso head face scales
    hand_l ~arm_l ~sleeve_l arm_l sleeve_l`,
  // No controls are declared here, so lean, blade and long are those of the biped.
  solve(bones, c) {
    // Has to be called by hand, since this method replaces the one spread in from body. The lines
    // after it touch only gourd and staff, two bones this rig adds. The gourd is turned against
    // the lean by 70 percent: a lean of 20 gives a turn of -14, so it gives way a little.
    body.solve(bones, c);
    // the gourd stays upright while she bends
    bones.turn('gourd', -c.lean * 0.7);
    // The staff has a bone of its own under hand_r, so it can be aimed without twisting the hand.
    bones.aim('staff', c.blade);
    // Length follows the control while the thickness keeps its factor of 1.
    bones.stretch('staff', 1, c.long);
  },
  springs: {
    bulb: { hz: 2.2, damp: 0.22, tip: [0, -90], air: 1, limit: [-9, 9] },
    label: { hz: 2.4, damp: 0.22, tip: [0, 70], hang: 0.8, air: 2, limit: [-60, 60] },
    scales: { hz: 2.2, damp: 0.16, tip: [0, 40], hang: 1, air: 1, limit: [-80, 80] },
    sleeve_l: { hz: 3.4, damp: 0.4, tip: [0, 48], hang: 0.15, air: 1, limit: [-14, 14] },
    sleeve_r: { hz: 3.4, damp: 0.4, tip: [0, 48], hang: 0.15, air: 1, limit: [-14, 14] },
    skirt: { hz: 2.8, damp: 0.35, tip: [0, 50], hang: 0.4, air: 2, limit: [-20, 20] },
  },
  motions,
};

/** The village pharmacist. Her medicine works on nobody, and on demons least of all. */
export const grannyNoCure = withTrails(granny, {
  attack: [{ from: 748, to: 850, inner: 20, outer: 100, bone: 'staff', colours: ['#f4ffd0', '#9dff5a', '#2a9a5a'] }],
});
