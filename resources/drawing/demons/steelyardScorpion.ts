/*
 * Draws a six-legged scorpion whose tail is a weighing beam, and adds an attack trail to it. The
 * crawler plan supplies the body and leg bones; the rig spreads them and adds pincers, a
 * three-link tail, a weight and a hook. Small factories turn a material into a drawing function,
 * so near and far limbs share their shapes and differ only in colour. The rig itself stays
 * private: withTrails wraps it, and the result is what gets exported. The trail follows the hook
 * bone during a fixed window, 460 to 550, which is kept apart from the motions.
 */
import { fill, ink, line, type Material, materials, oval, paint } from '#drawing/paint';
import { type Crawler, crawler } from '#drawing/rig/plans/crawler';
import { type Part, part, type Rig } from '#drawing/rig/Rig';
import { withTrails } from '#drawing/rig/withTrails';
import { slit } from './marks';
import { motions, SCALE } from './motions/steelyardScorpion';

/**
 * The limb lengths have to agree with the drawings. The thigh is 42 long and its shape runs to
 * about 48, so it overlaps the knee; the shin is 58 long and its point lies at 60.
 */
const body = crawler({ height: 60, hips: [28, -4, -36], feet: [78, -2, -84], thigh: 42, shin: 58 });
/**
 * The third tone is repeated as a literal in the markings of the tail and body, and the second in
 * the trail colours, so a new shell colour has to be changed there too.
 */
const shell: Material = ['#ff9a8a', '#b83a5c', '#561a48'];
/**
 * Darker tones for the three far legs and the right pincer, which order places behind the body.
 */
const dim: Material = ['#b0506a', '#7a2850', '#3a1240'];
/**
 * Wood is the beam of the tail; gold is the block at its root and the hanging weight.
 */
const { gold, wood } = materials;

/**
 * Starts above its bone at y -12 and ends past the knee, so no gap opens when the joint bends.
 */
const thigh = (of: Material) => () =>
  paint('M-9,-6C-4,-12 6,-12 10,-6L9,44C4,50 -4,50 -9,44Z', of, { joined: true, rim: false, size: 0.4 });
/**
 * Tapers to a point that serves as the foot, since there is no separate foot part.
 */
const shin = (of: Material) => () =>
  paint('M-8,-6C-4,-12 4,-12 9,-6L7,34L0,60L-7,34Z', of, { joined: true, rim: false, size: 0.4 });
/**
 * Gives two parts to spread into the rig: leg('far1', dim) yields far1 and far1_low. Each key is
 * also the bone name, and the rig adds no leg bones itself, so the names must be ones the crawler
 * plan provides.
 */
const leg = (name: string, of: Material): Record<string, Part> => ({
  [name]: part(name, thigh(of)),
  [`${name}_low`]: part(`${name}_low`, shin(of)),
});
/**
 * For near1 this gives "~near1 ~near1_low near1_low near1". Both tilde entries come first, then
 * the shin, then the thigh, which therefore covers the knee.
 */
const legSlots = (name: string) => `~${name} ~${name}_low ${name}_low ${name}`;

/** Upper and lower jaw of a pincer, pointing forward from the wrist. */
const arm = (of: Material) => () => paint('M-10,-12C4,-22 30,-18 48,-8L46,12C26,18 0,16 -10,8Z', of, { size: 0.5 });
/**
 * Drawn around the snap bone, which sits at 44, -4 on the arm, so turning that bone opens the
 * pincer. Its back edge at -8 lands on 36 in arm coordinates, exactly where the thumb begins;
 * moving the snap bone means moving the thumb shape as well.
 */
const jaw = (of: Material) => () =>
  paint('M-8,4C-8,-24 26,-38 54,-26C64,-20 72,-8 74,2C60,-6 48,-8 40,-4C28,2 8,8 -8,4Z', of, { size: 0.5 });
/** It stays where it is when the upper one opens. */
const thumb = (of: Material) => () => paint('M36,-6C56,-10 78,-2 106,4C94,20 54,22 36,6Z', of, { size: 0.5 });

/**
 * Size scales both slits but not their positions: 1.35 gives about 1.22 and 1.15. The near eye
 * stays slightly larger than the other in either expression.
 */
const eyes = (size: number) => () => slit(4, -24, 1, '#ffd23c', 0.9 * size) + slit(48, -24, -1, '#ffd23c', 0.85 * size);

/**
 * The crawler's fields are spread first and bones is then rebuilt with the crawler's own bones
 * inside it; without that inner spread the leg parts would lose their bones. Tail offsets add up
 * along the chain: at rest tail3 is at -44, -148 from the body and the hook at 30, -140, so the
 * sting hangs above the front half.
 */
const scorpion: Rig<Crawler> = {
  ...body,
  scale: SCALE,
  faces: 'left',
  bones: {
    ...body.bones,
    pupil: ['body', 0, 0],
    arm_r: ['body', 56, 0],
    snap_r: ['arm_r', 44, -4],
    arm_l: ['body', 46, 10],
    snap_l: ['arm_l', 44, -4],
    tail1: ['body', -52, -20],
    tail2: ['tail1', -26, -62],
    tail3: ['tail2', 34, -66],
    weight: ['tail3', 6, -22],
    hook: ['tail3', 74, 8],
  },
  parts: {
    ...leg('far1', dim),
    ...leg('far2', dim),
    ...leg('far3', dim),
    ...leg('near1', shell),
    ...leg('near2', shell),
    ...leg('near3', shell),
    arm_r: part('arm_r', arm(dim)),
    thumb_r: part('arm_r', thumb(dim)),
    snap_r: part('snap_r', jaw(dim)),
    tail1: part('tail1', () =>
      paint('M20,14C0,20 -30,0 -42,-30C-48,-54 -40,-74 -22,-76C-6,-74 -6,-50 2,-34C10,-20 24,-6 20,14Z', shell, {
        joined: true,
        inside: line('M-34,-24C-22,-34 -10,-34 0,-28M-40,-48C-28,-56 -16,-56 -8,-50', 4, '#561a48', 0.8),
      }),
    ),
    tail2: part('tail2', () =>
      paint('M-18,8C-24,-20 -10,-58 14,-74C30,-84 48,-76 46,-60C28,-52 16,-30 16,-4C10,12 -10,18 -18,8Z', shell, {
        joined: true,
        rim: false,
        inside: line('M-18,-22C-6,-24 6,-20 14,-12M-4,-50C8,-50 18,-44 24,-36', 4, '#561a48', 0.8),
      }),
    ),
    // the beam of the scale, with its notches
    tail3: part(
      'tail3',
      () =>
        paint('M-26,-14L92,-4L92,8L-26,10Z', wood, {
          size: 0.5,
          inside: line('M4,-4V4M20,-3V4M36,-2V4M52,-1V5M68,0V5', 3.5, '#f0b940'),
        }) + paint('M-30,-18H-8V14H-30Z', gold, { outline: 4.5, size: 0.4 }),
    ),
    weight: part(
      'weight',
      () =>
        line('M0,16V40', 7) +
        line('M0,16V40', 3, '#f7d56a') +
        paint('M-12,38H12L20,72C12,80 -12,80 -20,72Z', gold, {
          outline: 5,
          size: 0.5,
          inside: oval(0, 60, 5, 5, '#a65a22'),
        }),
    ),
    hook: part(
      'hook',
      () =>
        line('M0,-4V18C0,44 34,46 34,22C34,14 28,10 22,12', 17) +
        line('M0,-4V18C0,44 34,46 34,22C34,14 28,10 22,12', 9, '#e4ecff') +
        fill('M14,22L22,2L30,14Z', ink) +
        fill('M18,16L22,7L26,13Z', '#b4ff5a'),
    ),
    body: part('body', () =>
      paint('M-66,-8C-66,-36 -36,-50 0,-48C40,-48 78,-32 80,-6C78,18 44,26 4,26C-38,26 -66,16 -66,-8Z', shell, {
        outline: 5.5,
        shade: [10, -12],
        inside:
          line('M-34,-46C-24,-24 -24,6 -34,26M-8,-50C2,-26 2,8 -8,28', 4.5, '#561a48', 0.8) +
          line('M6,4C18,12 34,12 46,4', 5),
      }),
    ),
    eye: {
      bone: 'pupil',
      show: 'open',
      pictures: {
        open: eyes(1),
        angry: eyes(1.35),
        // Two curves centred near x 4 and 49, in place of the slits at 4 and 48, so the eyes don't
        // jump when they close.
        shut: () => line('M-10,-20C-2,-12 10,-12 18,-20M36,-20C44,-12 54,-12 62,-20', 5),
      },
    },
    arm_l: part('arm_l', arm(shell)),
    thumb_l: part('arm_l', thumb(shell)),
    snap_l: part('snap_l', jaw(shell)),
  },
  order: `arm_r thumb_r snap_r ${['far1', 'far2', 'far3'].map(legSlots).join(' ')} ~tail1 ~tail2 tail2 tail1 weight tail3 hook
    ${['near3', 'near2', 'near1'].map(legSlots).join(' ')} body eye arm_l thumb_l snap_l`,
  springs: {
    weight: { hz: 2.2, damp: 0.14, tip: [0, 66], hang: 1, air: 1, limit: [-150, 150] },
    hook: { hz: 2.6, damp: 0.2, tip: [10, 40], hang: 0.9, air: 1, limit: [-120, 120] },
  },
  motions,
};
/** Your life on the scale. It is always a little short. */
export const steelyardScorpion = withTrails(scorpion, {
  attack: [{ from: 460, to: 550, inner: 0, outer: -44, bone: 'hook', colours: ['#f4ffd0', '#b4ff5a', '#b83a5c'] }],
});
