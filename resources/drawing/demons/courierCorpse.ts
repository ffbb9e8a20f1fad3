/*
 * Draws a dead courier in robe, hat and clogs, with a parcel and a flag on a pole, on top of the
 * biped plan. The drawing helpers bind a material, length or size and return functions, which the
 * parts table ties to bones. Loose things get bones of their own, so that springs can move them
 * apart from the limb that carries them. The order string then settles what covers what, from the
 * flagpole at the back to the left sleeve in front. WAIST and SCALE come from the motions module,
 * so pose and drawing share one set of measures.
 */
import { fill, line, type Material, materials, oval, paint } from '#drawing/paint';
import { type Biped, biped } from '#drawing/rig/plans/biped';
import { type Part, part, type Rig } from '#drawing/rig/Rig';
import { lowerLink, slit, talisman } from './marks';
import { motions, SCALE, WAIST } from './motions/courierCorpse';

/**
 * The limb lengths here are matched by hand to the paths below. The fore bone is 50 long and the
 * sleeve's hem dips to about 46, so the claw at the wrist sticks out below it.
 */
const body = biped({
  waist: WAIST,
  hips: [-18, 18],
  thigh: 28,
  shin: 24,
  ankle: 14,
  ball: 24,
  heel: -14,
  shoulders: [
    [-30, -56],
    [30, -58],
  ],
  arm: 36,
  fore: 50,
  neck: [2, -66],
});

const dead: Material = ['#d6f2da', '#8fc9b4', '#4b7a8c'];
const robe: Material = materials.teal;
/**
 * The third tone of the robe, used for seams and hems. The shaded sleeve takes its hem line from
 * here too, so the trim has the same colour on both arms.
 */
const deep = robe[2];
const shaded: Material = ['#2fb3b0', '#1f8a90', '#0f4a5c'];

const upper = (of: Material) => () =>
  paint('M-17,-10C-12,-20 12,-20 17,-10C20,6 20,22 19,36C10,42 -10,42 -19,36C-20,22 -20,6 -17,-10Z', of, {
    joined: true,
    rim: false,
    size: 0.6,
  });
/**
 * The pale cuff is drawn from x -40 to 40 while the hem is 60 wide, so it reaches both edges with
 * some to spare. Sleeves hang on their own bones at the start of the forearm, which lets the left
 * one swing by up to 8 either way without moving the hand.
 */
const sleeve = (of: Material) => () =>
  paint('M-19,-6C-10,-14 10,-14 19,-6C22,10 26,24 30,40C12,48 -12,48 -30,40C-26,24 -22,10 -19,-6Z', lowerLink(of), {
    joined: true,
    rim: false,
    size: 0.6,
    inside: fill('M-40,28C-16,38 16,38 40,28V60H-40Z', '#e8dcc0') + line('M-40,28C-16,38 16,38 40,28', 3, deep),
  });
/**
 * Three wedges darken the three lower fingertips, each ending 2 below its tip, as at y 36 for the
 * finger that ends at 34. The thumb at (-17,22) gets none.
 */
const claw = () =>
  paint('M-13,-12H13L15,8L18,30L9,18L4,34L-2,18L-9,32L-11,16L-17,22Z', dead, {
    outline: 4.5,
    size: 0.4,
    inside: fill('M8,18L18,32L16,16ZM-2,20L4,36L8,20ZM-11,18L-9,34L-3,20Z', '#4a3a6a'),
  });
/**
 * Callers pass a little more than the bone: 32 for a thigh of 28, 26 for a shin of 24. The cloth
 * also starts 8 above the joint, so knee and ankle stay covered when they bend.
 */
const trouser = (length: number) => () =>
  paint(`M-15,-8C-8,-14 8,-14 15,-8L14,${length}H-14Z`, 'hair', { joined: true, size: 0.5, rim: false });
const clog = () =>
  paint('M-16,-8H14C28,-6 34,4 32,14H-19C-20,4 -20,-2 -16,-8Z', 'wood', {
    joined: true,
    size: 0.5,
    inside: line('M-4,-10C4,-4 12,-2 20,-6', 4.5, '#d93a33'),
  });

/**
 * The fangs have fixed places and are painted last. In the open face the mouth ends near y -6, so
 * they poke out below the lip down to 0; the angry mouth is deep enough to hold them. Size changes
 * the slits alone, and the right one is kept slightly smaller: at 1.2 they get 1.008 and 0.96.
 */
const eyes = (size: number, mouth: string) => () =>
  slit(-16, -44, 1, '#ffd23c', 0.84 * size) +
  slit(28, -44, -1, '#ffd23c', 0.8 * size) +
  paint(mouth, ['#7a1430', '#5a1030', '#2a0a20'], { outline: 3.5, size: 0.3, moon: false, rim: false }) +
  fill('M-6,-12L-2,0L3,-12ZM14,-12L18,0L22,-12Z', '#fffbe9');

/**
 * One string is both the part's key and its bone's name, so side 'l' gives thigh_l, shin_l and
 * foot_l. The order string spells these names out, and a new spelling has to be made there as
 * well.
 */
const leg = (side: 'l' | 'r'): Record<string, Part> => ({
  [`thigh_${side}`]: part(`thigh_${side}`, trouser(32)),
  [`shin_${side}`]: part(`shin_${side}`, trouser(26)),
  [`foot_${side}`]: part(`foot_${side}`, clog),
});

/** The post must get through. Nobody told him that he may lie down. */
export const courierCorpse: Rig<Biped> = {
  ...body,
  scale: SCALE,
  faces: 'left',
  bones: {
    ...body.bones,
    sleeve_l: ['fore_l', 0, 0],
    sleeve_r: ['fore_r', 0, 0],
    skirt: ['bone2', 0, 0],
    parcel: ['body', -34, -40],
    pole: ['head', -22, -104],
    flag: ['pole', 0, -56],
    paper: ['head', 8, -84],
  },
  parts: {
    arm_r: part('arm_r', upper(shaded)),
    sleeve_r: part('sleeve_r', sleeve(shaded)),
    hand_r: part('hand_r', claw),
    parcel: part(
      'parcel',
      () =>
        paint('M-54,-34L14,-40L18,26L-50,30Z', 'leather', {
          inside: line('M-20,-40L-16,32M-58,-4L20,-8', 6, '#d93a33'),
        }) +
        paint('M-18,-18a13,13 0 1 0 .1,0Z', 'gold', {
          outline: 4,
          size: 0.4,
          inside: line('M-24,-6H-12M-18,-12V0', 3, '#8d1c37'),
        }),
    ),
    ...leg('r'),
    ...leg('l'),
    skirt: part('skirt', () =>
      paint('M-34,-10L34,-10L46,32L-46,32Z', robe, {
        shade: [8, -4],
        inside: fill('M-60,20H60V40H-60Z', '#e8dcc0') + line('M-50,20H50M0,-6V18', 3, deep),
      }),
    ),
    torso: part('body', () =>
      paint('M-34,-68C-14,-76 18,-76 38,-68C44,-44 42,-14 38,6L-36,6C-42,-16 -42,-44 -34,-68Z', robe, {
        inside:
          oval(4, -32, 24, 24, '#e8dcc0') +
          line('M-8,-40C0,-46 12,-44 16,-38M-4,-32H12M4,-44V-20M-10,-22C0,-16 10,-16 18,-22', 3.6, deep) +
          line('M-40,-2H44', 6, '#d93a33'),
      }),
    ),
    head: part('head', () =>
      paint('M-46,-66C-50,-20 -36,8 6,10C46,8 58,-20 54,-66C30,-84 -24,-84 -46,-66Z', dead, {
        shade: [10, -8],
        inside: oval(-30, -22, 11, 8, '#4b7a8c', 0.35) + line('M-36,-58L-26,-48L-34,-40', 3, '#4b7a8c', 0.8),
      }),
    ),
    face: {
      bone: 'face',
      show: 'open',
      pictures: {
        open: eyes(1, 'M-12,-14C4,-18 18,-18 30,-14C24,-4 -6,-4 -12,-14Z'),
        angry: eyes(1.2, 'M-14,-16C4,-20 18,-20 32,-16C32,6 -12,6 -14,-16Z'),
        // Closed lids and a flat mouth are plain strokes. The fangs belong to eyes, so they vanish
        // here.
        shut: () => line('M-34,-42C-26,-36 -12,-36 -4,-40M16,-40C24,-36 36,-36 42,-42', 5.5) + line('M-8,-10H26', 4.5),
      },
    },
    pole: part('pole', () => line('M0,6V-60', 9) + line('M0,6V-60', 4.5, '#b9774a')),
    flag: part('flag', () =>
      paint('M0,0C-18,-8 -34,6 -58,-4L-48,12L-60,30C-36,36 -18,24 0,32Z', 'red', {
        size: 0.5,
        inside: line('M-18,8C-10,6 -10,22 -18,22C-26,22 -26,10 -18,8M-36,8L-30,22', 3.4, '#ffdf7a'),
      }),
    ),
    hat: part(
      'head',
      () =>
        paint('M-34,-82C-34,-116 42,-116 42,-82Z', 'hair', { size: 0.6 }) +
        paint(
          'M-62,-74C-40,-90 48,-90 70,-74C74,-66 70,-60 62,-60C30,-72 -22,-72 -54,-60C-62,-60 -66,-66 -62,-74Z',
          'hair',
          {
            size: 0.6,
            inside: line('M-58,-67C-28,-78 36,-78 66,-67', 3.5, '#d93a33'),
          },
        ) +
        paint('M4,-122a8,8 0 1 0 .1,0Z', 'red', { outline: 4, size: 0.3 }),
    ),
    paper: part('paper', () => talisman(0.5, 2)),
    arm_l: part('arm_l', upper(robe)),
    sleeve_l: part('sleeve_l', sleeve(robe)),
    hand_l: part('hand_l', claw),
  },
  order: `pole flag hand_r ~arm_r ~sleeve_r arm_r sleeve_r parcel ~thigh_r ~shin_r ~foot_r foot_r shin_r thigh_r
    ~thigh_l ~shin_l ~foot_l foot_l shin_l thigh_l skirt torso head face hat paper hand_l ~arm_l ~sleeve_l arm_l sleeve_l`,
  springs: {
    flag: { hz: 2.4, damp: 0.25, tip: [-56, 14], hang: 0.2, air: 6, limit: [-50, 60] },
    pole: { hz: 4, damp: 0.2, tip: [0, -56], air: 2, limit: [-24, 24] },
    paper: { hz: 3, damp: 0.25, tip: [0, 42], hang: 0.6, air: 3, limit: [-50, 50] },
    sleeve_l: { hz: 4, damp: 0.4, tip: [0, 40], hang: 0.1, air: 1, limit: [-8, 8] },
    skirt: { hz: 3.2, damp: 0.4, tip: [0, 30], hang: 0.3, air: 3, limit: [-24, 24] },
    parcel: { hz: 3.4, damp: 0.3, tip: [-20, 40], hang: 0.1, air: 1, limit: [-10, 10] },
  },
  motions,
};
