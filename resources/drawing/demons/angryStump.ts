import { clip, line, type Material, paint, place } from '#drawing/paint';
import { type Biped, biped } from '#drawing/rig/plans/biped';
import { type Part, part, type Rig } from '#drawing/rig/Rig';
import { withTrails } from '#drawing/rig/withTrails';
import { lowerLink, slit, talisman } from './marks';
import { motions, SCALE, WAIST } from './motions/angryStump';

const body = biped({
  waist: WAIST,
  hips: [-34, 36],
  thigh: 30,
  shin: 26,
  ankle: 16,
  ball: 28,
  heel: -26,
  shoulders: [
    [-70, -70],
    [72, -72],
  ],
  arm: 48,
  fore: 54,
  neck: [0, -70],
});

const bark: Material = ['#c08a58', '#86533a', '#4a2a3c'];
const shaded: Material = ['#8a5a48', '#5f3a38', '#33203a'];
const heart: Material = ['#ffe9b8', '#e8b878', '#a86a4a'];
const moss = (path: string) => paint(path, 'green', { outline: 4, size: 0.5 });
const grain = (path: string) => line(path, 4, '#4a2a3c', 0.75);

const branch = (of: Material) => () =>
  paint(
    'M-20,-14C-12,-24 14,-24 22,-12C24,2 18,14 20,28L32,24L22,44C20,52 18,56 16,60L-14,60C-20,40 -16,24 -20,10Z',
    of,
    {
      joined: true,
      rim: false,
      size: 0.7,
      inside: grain('M-6,-6C-4,14 -8,30 -4,50M8,2C10,16 6,30 8,44'),
    },
  );
const root = (of: Material) => () =>
  paint('M-18,-10C-8,-18 10,-18 18,-10C22,8 20,30 18,58L-18,58C-22,36 -22,10 -18,-10Z', of, {
    joined: true,
    rim: false,
    size: 0.7,
    inside: grain('M-4,0C-6,16 -2,32 -4,50'),
  });
const fist = (of: Material) => () =>
  paint(
    'M-24,-12C-10,-22 16,-22 26,-8C34,4 36,14 42,30L24,22L20,44L6,28L-6,46L-14,26L-32,34C-32,14 -32,0 -24,-12Z',
    of,
    {
      size: 0.6,
      inside: grain('M-6,6L-10,24M8,6L8,26M20,2L24,18'),
    },
  );
const leg = (length: number) => () =>
  paint(`M-24,-12C-12,-20 12,-20 24,-12L22,${length}H-22Z`, lowerLink(bark), { joined: true, rim: false, size: 0.7 });
const foot = () =>
  paint('M-22,-10H20C30,-4 44,8 52,16L30,14L22,16L4,12L-10,16L-24,12L-44,16C-34,6 -26,0 -22,-10Z', lowerLink(bark), {
    joined: true,
    size: 0.7,
  });
const legs = (side: 'l' | 'r'): Record<string, Part> => ({
  [`thigh_${side}`]: part(`thigh_${side}`, leg(34)),
  [`shin_${side}`]: part(`shin_${side}`, leg(28)),
  [`foot_${side}`]: part(`foot_${side}`, foot),
});

/** The grip lies at 0,0, the head of the axe above. */
const axe = () =>
  paint('M-7,-96H7L9,48H-9Z', 'wood', {
    outline: 5.5,
    size: 0.5,
    inside: line('M-10,20L10,28M-10,34L10,42', 5, '#d93a33'),
  }) +
  paint('M-12,-104H14V-66H-12Z', 'iron', { outline: 5, size: 0.5 }) +
  paint('M10,-104C32,-108 52,-118 62,-128C76,-104 76,-66 62,-42C52,-52 32,-62 10,-66Z', 'steel', {
    outline: 5.5,
    size: 0.6,
    shade: [-12, -3],
  });

const face = (size: number, mouth: string, brows: string) => () =>
  paint('M-46,-14C-34,-30 -8,-18 -6,0C-14,16 -44,16 -46,-14Z', ['#3a1a30', '#240f26', '#160820'], {
    outline: 4,
    rim: false,
    moon: false,
  }) +
  paint('M58,-14C46,-30 20,-18 18,0C26,16 56,16 58,-14Z', ['#3a1a30', '#240f26', '#160820'], {
    outline: 4,
    rim: false,
    moon: false,
  }) +
  slit(-24, -8, 1, '#9dff6a', 0.8 * size, false) +
  slit(36, -8, -1, '#9dff6a', 0.8 * size, false) +
  paint(brows, bark, { outline: 4.5, size: 0.4 }) +
  paint(mouth, ['#3a1a30', '#240f26', '#160820'], { outline: 4.5, rim: false, moon: false });

const stump: Rig<Biped> = {
  ...body,
  scale: SCALE,
  faces: 'left',
  // the far hand does the chopping, so that one sees its face
  bones: {
    ...body.bones,
    axe: ['hand_r', 0, 8],
    twig: ['body', -52, -128],
    stuck: ['body', -4, -142],
    tag: ['body', 66, -20],
  },
  parts: {
    arm_r: part('arm_r', branch(shaded)),
    fore_r: part('fore_r', root(shaded)),
    weapon: { bone: 'axe', show: null, pictures: { is: axe } },
    hand_r: part('hand_r', fist(shaded)),
    ...legs('r'),
    ...legs('l'),
    twig: part(
      'twig',
      () =>
        line('M0,10C-4,-14 -14,-24 -20,-44M-8,-14C-16,-20 -28,-20 -36,-26', 13) +
        line('M0,10C-4,-14 -14,-24 -20,-44M-8,-14C-16,-20 -28,-20 -36,-26', 6, '#86533a') +
        moss('M-20,-40C-36,-46 -38,-62 -32,-70C-18,-66 -10,-54 -14,-42Z') +
        moss('M-34,-22C-48,-20 -58,-30 -60,-38C-48,-42 -34,-36 -30,-28Z'),
    ),
    torso: part(
      'body',
      () =>
        paint(
          'M-80,-140C-40,-152 50,-152 84,-138C80,-100 82,-50 92,-6C70,14 50,2 34,16C14,24 -8,8 -26,16C-46,22 -66,10 -92,2C-80,-50 -78,-100 -80,-140Z',
          bark,
          {
            outline: 6,
            shade: [16, -12],
            deep: true,
            inside: grain(
              'M-60,-128C-54,-96 -64,-60 -58,-24M-34,-30C-36,-14 -30,0 -34,12M60,-120C66,-90 58,-60 68,-24M40,-26C44,-12 38,0 42,10M4,-20C2,-8 8,2 6,12',
            ),
          },
        ) +
        paint('M-82,-140C-64,-164 66,-164 86,-138C66,-118 -62,-118 -82,-140Z', heart, {
          outline: 6,
          size: 0.6,
          shade: false,
          inside:
            `<ellipse cx="0" cy="-141" rx="54" ry="14" fill="none" stroke="#a86a4a" stroke-width="4"/>` +
            `<ellipse cx="-2" cy="-141" rx="28" ry="7" fill="none" stroke="#a86a4a" stroke-width="4"/>`,
        }) +
        moss('M-88,-60C-98,-80 -84,-104 -72,-112C-62,-100 -66,-82 -54,-74C-58,-58 -74,-52 -88,-60Z') +
        moss('M56,4C66,-8 84,-12 96,-4C94,10 72,18 56,4Z'),
    ),
    tag: part('tag', () => talisman(0.62)),
    face: {
      bone: 'face',
      show: 'open',
      pictures: {
        open: face(
          1,
          'M-26,26C-12,18 -8,28 6,22C18,18 26,28 40,22C36,42 -20,44 -26,26Z',
          'M-56,-26C-40,-34 -14,-28 0,-14C-18,-12 -40,-14 -56,-26ZM68,-26C52,-34 26,-28 12,-14C30,-12 52,-14 68,-26Z',
        ),
        angry: face(
          1.3,
          'M-34,22C-16,12 -10,26 6,18C20,12 30,26 48,18C46,58 -28,60 -34,22Z',
          'M-60,-38C-42,-42 -12,-28 2,-6C-18,-8 -42,-18 -60,-38ZM72,-38C54,-42 24,-28 10,-6C30,-8 54,-18 72,-38Z',
        ),
        shut: () => line('M-44,-4C-34,4 -16,4 -8,-2M20,-2C28,4 46,4 56,-4', 7) + line('M-22,30C-8,24 20,34 36,26', 6),
      },
    },
    stuck: {
      bone: 'stuck',
      show: 'is',
      pictures: {
        // the edge is in the wood
        is: () =>
          clip('M-200,-260H200V3H-200Z', place(30, -90, -130, [-1, 1], axe())) + line('M-22,4C-8,10 14,10 30,3', 5),
      },
    },
    arm_l: part('arm_l', branch(bark)),
    fore_l: part('fore_l', root(lowerLink(bark))),
    hand_l: part('hand_l', fist(bark)),
  },
  order: `~arm_r ~fore_r arm_r fore_r weapon hand_r ~thigh_r ~shin_r ~foot_r foot_r shin_r thigh_r
    ~thigh_l ~shin_l ~foot_l foot_l shin_l thigh_l twig torso tag face stuck ~arm_l ~fore_l arm_l fore_l hand_l`,
  solve(bones, c) {
    body.solve(bones, c);
    bones.aim('axe', c.blade);
    bones.stretch('axe', 1, c.long);
  },
  springs: {
    twig: { hz: 3, damp: 0.22, tip: [-20, -50], air: 2, limit: [-24, 24] },
    stuck: { hz: 4.5, damp: 0.16, tip: [30, -50], air: 1, limit: [-9, 9] },
    tag: { hz: 2.4, damp: 0.2, tip: [0, 56], hang: 0.9, air: 3, limit: [-70, 70] },
  },
  motions,
};

/** The woodcutter went home without his axe. It has been thinking about that ever since. */
export const angryStump = withTrails(stump, {
  attack: [{ from: 806, to: 900, inner: 40, outer: 130, bone: 'axe', colours: ['#fff6d8', '#ffc04a', '#c9582c'] }],
});
