/*
 * Draws a ghost sitting in a silver, boat-shaped ingot, with a purse in front and purple hands and
 * feet. The stubby plan brings the solver and the bones core, foot_l and foot_r, which the parts
 * use though they are not listed here. Crown and face are painted before the boat, so its rim
 * overlaps them. The held purse, the ingot and the ring of coins start hidden, with show null, and
 * wait for a motion to name their picture.
 */
import { fill, line, type Material, materials, oval, paint, place } from '#drawing/paint';
import { type Stubby, stubby } from '#drawing/rig/plans/stubby';
import { part, type Rig } from '#drawing/rig/Rig';
import { aura, coin, slit } from './marks';
import { motions, SCALE } from './motions/miserGhost';

const body = stubby({ seat: 26, middle: 76, feet: [-34, 36] });
const silver: Material = ['#ffffff', '#c4d2f4', '#6a78b8'];
const { gold, purple } = materials;

/**
 * The hollow sides and raised ends follow the shape of the boat he sits in, at a smaller size.
 */
const ingot = (of: Material) =>
  paint('M-34,-12C-26,2 -18,2 -16,-4C-12,-22 14,-22 18,-4C20,2 28,2 36,-12C40,8 22,18 0,18C-22,18 -38,8 -34,-12Z', of, {
    outline: 5,
    size: 0.4,
  });
/**
 * Drawn hanging from its neck near 0,0, so it swings from the top. The size applies to the coin on
 * it as well. It is used twice, at 1.05 on the belly and at 1 on the string in the right hand.
 */
const purse = (size: number) =>
  place(
    0,
    0,
    0,
    size,
    paint('M-12,6C-34,16 -40,52 -24,64C-8,74 12,74 26,64C42,50 36,16 14,6L24,-10H-22Z', purple, {
      size: 0.6,
      inside: line('M-16,4H18', 6, '#f0b940') + line('M-24,34C-22,24 -18,20 -14,16', 3.5, purple[0]),
    }) + coin(2, 40, 13),
  );
/**
 * The material colours the sleeve; the hand is purple on both arms. The hand spans about y 40 to
 * 76, and the held bone sits at 2,70 inside it. Held things come before arm_r in order, so the
 * fingers close over them.
 */
const arm = (of: Material) => () =>
  paint('M-14,-10C-6,-18 8,-18 14,-8C18,14 16,34 14,50C6,56 -8,56 -14,50C-18,30 -18,8 -14,-10Z', of, { size: 0.5 }) +
  paint('M-18,46C-6,38 10,38 20,48C26,60 20,74 4,76C-12,76 -24,62 -18,46Z', 'purple', { outline: 5, size: 0.4 });
const foot = () =>
  paint('M-18,-30H16C22,-14 36,-10 38,4H-22C-24,-8 -22,-20 -18,-30Z', 'purple', {
    size: 0.5,
    inside: line('M-22,-16H22', 5, '#f0b940'),
  });
/**
 * Eyes and mouth are one picture on the pupil bone, so moving that bone moves the whole face. The
 * gold tooth is painted last at a fixed place, x 4 to 12 and y -34 to -26. A new mouth path has to
 * be open there, or the tooth will stand on the silver.
 */
const face = (size: number, mouth: string) => () =>
  slit(-20, -62, 1, '#b04aff', size) +
  slit(34, -62, -1, '#b04aff', 0.95 * size) +
  paint(mouth, ['#7a1430', '#4a1030', '#240820'], { outline: 4.5, moon: false, rim: false }) +
  fill('M4,-34V-26H12V-34Z', '#ffd23c');

/** He could take nothing with him, so he stayed. */
export const miserGhost: Rig<Stubby> = {
  ...body,
  scale: SCALE,
  faces: 'left',
  bones: {
    ...body.bones,
    pupil: ['core', 0, 0],
    arm_r: ['core', 78, 2],
    arm_l: ['core', -78, 4],
    purse: ['core', 8, 6],
    held: ['arm_r', 2, 70],
    ingot: ['arm_r', 2, 84],
    coins: ['core', 0, -60],
  },
  parts: {
    aura: aura('core', 0, -10, 190, '#ffd65a', 0.35),
    ingot: { bone: 'ingot', show: null, pictures: { is: () => ingot(gold) } },
    held: {
      bone: 'held',
      show: null,
      pictures: { is: () => line('M0,0V30', 8) + line('M0,0V30', 3.5, '#f0b940') + place(0, 34, 0, 1, purse(1)) },
    },
    arm_r: part('arm_r', arm(['#a8b8e8', '#8090cc', '#4a5596'])),
    foot_r: part('foot_r', foot),
    foot_l: part('foot_l', foot),
    crown: part('core', () =>
      paint('M-56,-20C-66,-80 -40,-112 4,-112C48,-112 74,-80 62,-20Z', silver, {
        outline: 6,
        shade: [14, -10],
        inside: oval(36, -84, 17, 9, '#ffffff', 0.9),
      }),
    ),
    eye: {
      bone: 'pupil',
      show: 'open',
      pictures: {
        open: face(1, 'M-8,-36C4,-32 16,-32 26,-38C24,-22 -4,-20 -8,-36Z'),
        angry: face(1.3, 'M-14,-40C4,-32 18,-32 34,-42C34,-14 -10,-12 -14,-40Z'),
        // Drawn with strokes alone, so there is no glow from the eyes and no tooth while it shows.
        shut: () =>
          line('M-36,-60C-26,-52 -12,-52 -4,-58M20,-58C28,-52 42,-52 50,-60', 6.5) +
          line('M-4,-32C6,-38 14,-38 22,-32', 5.5),
      },
    },
    boat: part('core', () =>
      paint(
        'M-118,-62C-100,-22 -58,-10 0,-10C58,-10 100,-22 118,-62C132,-4 100,62 42,70H-42C-100,62 -132,-4 -118,-62Z',
        silver,
        {
          outline: 6,
          shade: [18, -16],
          deep: true,
          inside:
            oval(66, -2, 24, 9, '#ffffff', 0.8) +
            line('M-108,-30C-84,2 -40,10 0,10C40,10 84,2 108,-30', 5, '#6a78b8', 0.7),
        },
      ),
    ),
    coins: {
      bone: 'coins',
      show: null,
      pictures: {
        // Each row is x, y and radius. coin divides its outline by the same factor it scales by,
        // so small and large ones get equally thick edges: at radius 18 an outline of 3 is
        // enlarged 1.5 times to 4.5.
        is: () =>
          [
            [-96, -40, 15],
            [-54, -86, 18],
            [0, -104, 14],
            [52, -84, 19],
            [100, -44, 15],
            [128, 4, 12],
            [-126, 6, 13],
          ]
            .map(([x, y, size]) => coin(x, y, size))
            .join(''),
      },
    },
    purse: part(
      'purse',
      () => line('M-70,-16C-40,10 24,10 62,-18', 9) + line('M-70,-16C-40,10 24,10 62,-18', 4, '#f0b940') + purse(1.05),
    ),
    arm_l: part('arm_l', arm(silver)),
  },
  order: 'aura held ingot arm_r foot_r foot_l crown eye boat purse arm_l coins',
  springs: {
    purse: { hz: 2.2, damp: 0.2, tip: [0, 60], hang: 0.7, air: 2, limit: [-60, 60] },
    held: { hz: 3.4, damp: 0.2, tip: [0, 80], hang: 0.2, air: 1, limit: [-80, 80] },
  },
  motions,
};
