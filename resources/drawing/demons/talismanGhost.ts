/*
 * Draws a floating robe with an empty hood and paper strips stuck to it, and adds a trail to its
 * attack. The drifter plan supplies the skeleton and the solver, which is used as it stands; the
 * hem, the brow paper and two tags get extra bones so that springs can move them. There are no
 * legs and no hand parts: the torn hem and long sleeves end the figure. The private rig passes
 * through withTrails, which ties the attack trail to the plan's hand_r bone although nothing is
 * drawn there.
 */
import { line, type Material, materials, paint, place } from '#drawing/paint';
import { type Drifter, drifter } from '#drawing/rig/plans/drifter';
import { part, type Rig } from '#drawing/rig/Rig';
import { withTrails } from '#drawing/rig/withTrails';
import { lowerLink, slit, talisman } from './marks';
import { motions } from './motions/talismanGhost';

/**
 * The upper sleeve is drawn to about y 48 on an arm of 36, so it covers the elbow. The lower one
 * hangs to 84 on a forearm of 42, far enough to hide the missing hand.
 */
const body = drifter({
  hover: 150,
  shoulders: [
    [-60, -30],
    [62, -34],
  ],
  arm: 36,
  fore: 42,
  neck: [12, -42],
});
/**
 * Bluer, darker tones for the right arm, which is drawn behind the robe.
 */
const far: Material = ['#bfe6ea', '#88b3d6', '#4d6aa8'];
/**
 * Fills the hood opening. The eyes come later in order and are the only thing seen inside it.
 */
const darkness: Material = ['#3b2c66', '#1d1440', '#0e0826'];

/**
 * Fetched as an array because sleeve hands its material to lowerLink. The hem and robe need no
 * such step and name 'ghost' directly.
 */
const light: Material = materials.ghost;
/**
 * The three trail colours, with the cyan of the eyes in the middle. The const assertion keeps it a
 * fixed tuple of three and not a loose list of strings.
 */
const ghostly = ['#f2fffb', '#7dfff0', '#2f7fc0'] as const;

/**
 * Used for the upper arm only; the lower one has its own ragged shape.
 */
const upper = (of: Material) => () =>
  paint('M-22,-10C-16,-28 18,-28 24,-8C28,12 26,28 24,42C10,50 -12,50 -24,42C-28,24 -28,6 -22,-10Z', of, {
    joined: true,
    rim: false,
  });
/**
 * The zigzag lower edge is the torn cuff, and the two inner lines are folds that stop above it.
 */
const sleeve = (of: Material) => () =>
  paint(
    'M-24,-6C-14,-18 14,-18 24,-6C32,16 36,38 46,66L28,56L20,84L4,58L-12,80L-20,50C-30,30 -30,10 -24,-6Z',
    lowerLink(of),
    {
      joined: true,
      deep: true,
      rim: false,
      inside: line('M-4,2C-2,20 0,34 4,48M12,4C14,18 18,30 24,44', 3.5, '#6a8fbd', 0.6),
    },
  );
/**
 * Stretches the slits vertically, 1.5 for angry and 0.25 for shut. They are drawn at y 0 on the
 * face bone because scaling leaves that height in place; with any other y the eyes would also
 * slide up or down. Shut still leaves a thin line of light.
 */
const eyes = (height: number) => () =>
  place(0, 0, 0, [1, height], slit(-30, 0, 1, '#7dfff0', 1.05, false) + slit(30, 0, -1, '#7dfff0', 1, false));

/**
 * The robe's path is written around a lower origin and moved down by 98, so its side corners at
 * -58 land on y 40. The hem starts at 16 - 30 = -14 there, so the two overlap by more than 50 and
 * the swinging hem shows no gap.
 */
const ghost: Rig<Drifter> = {
  ...body,
  scale: 0.62,
  faces: 'left',
  bones: {
    ...body.bones,
    hem: ['body', 2, 16],
    brow: ['head', -2, -62],
    tag1: ['body', -40, 20],
    tag2: ['body', 56, 34],
  },
  parts: {
    arm_r: part('arm_r', upper(far)),
    fore_r: part('fore_r', sleeve(far)),
    hem: part('hem', () =>
      paint(
        'M-80,-30C-84,4 -86,34 -98,72L-62,58L-66,92L-34,66L-18,108L2,62L24,102L38,60L62,88L68,48L94,60C82,24 78,-10 80,-36C40,-70 -50,-66 -80,-30Z',
        'ghost',
        {
          joined: true,
          deep: true,
          rim: false,
          inside: line(
            'M-40,-20C-42,20 -40,40 -38,60M-4,-20C-6,20 -6,40 -4,62M40,-20C44,20 48,36 50,56',
            4,
            '#6a8fbd',
            0.7,
          ),
        },
      ),
    ),
    robe: part('body', () =>
      place(
        0,
        98,
        0,
        1,
        paint(
          'M-8,-214C52,-222 84,-170 80,-112C80,-90 82,-72 84,-58C50,-40 -50,-40 -82,-58C-80,-76 -80,-92 -80,-110C-82,-170 -58,-210 -8,-214Z',
          'ghost',
          { joined: true, shade: [12, 0], rim: false },
        ),
      ),
    ),
    hood: part('head', () =>
      paint('M-4,-56C36,-60 58,-20 52,18C46,46 -30,48 -40,18C-48,-20 -30,-56 -4,-56Z', darkness, {
        outline: 3.5,
        rim: false,
        moonOpacity: 0.25,
      }),
    ),
    face: { bone: 'face', show: 'open', pictures: { open: eyes(1), angry: eyes(1.5), shut: eyes(0.25) } },
    brow: part('brow', () => talisman(0.72)),
    tag1: part('tag1', () => talisman(0.62)),
    tag2: part('tag2', () => talisman(0.55)),
    arm_l: part('arm_l', upper(light)),
    fore_l: part('fore_l', sleeve(light)),
  },
  order: '~arm_r ~fore_r arm_r fore_r ~hem ~robe hem robe hood face brow tag1 tag2 ~arm_l ~fore_l arm_l fore_l',
  springs: {
    hem: { hz: 1.8, damp: 0.3, tip: [0, 80], hang: 0.5, air: 3, limit: [-34, 34] },
    brow: { hz: 3, damp: 0.25, tip: [0, 60], hang: 0.6, air: 3, limit: [-50, 50] },
    tag1: { hz: 2.6, damp: 0.2, tip: [0, 60], hang: 0.8, air: 3, limit: [-70, 70] },
    tag2: { hz: 2.9, damp: 0.2, tip: [0, 60], hang: 0.8, air: 3, limit: [-70, 70] },
  },
  motions,
};

/** Nobody is in the robe; the papers that were to stop it keep it warm. */
export const talismanGhost = withTrails(ghost, {
  attack: [{ from: 412, to: 500, inner: 10, outer: -62, bone: 'hand_r', colours: ghostly }],
});
