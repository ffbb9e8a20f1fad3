/*
 * Builds a floating figure whose body is a hanging banner, with a head, two arms, a pole across
 * the top and a whistle. The banner is a chain of three pieces, `body` to `low` to `end`, and the
 * springs on the lower two let the cloth trail behind. Each piece is drawn longer than the gap to
 * the next bone, so no slit opens as they swing. The finished rig is passed through `withTrails`,
 * which is given a coloured trail for the `attack` motion. That trail is tied to `sweep`, a bone
 * with no picture of its own at the pole's origin.
 */
import { line, type Material, materials, oval, paint, place } from '#drawing/paint';
import { type Drifter, drifter } from '#drawing/rig/plans/drifter';
import { part, type Rig } from '#drawing/rig/Rig';
import { withTrails } from '#drawing/rig/withTrails';
import { text } from '#drawing/text';
import { aura, lowerLink, slit } from './marks';
import { motions } from './motions/soulCaller';

/**
 * One `sleeve` drawing covers both the arm of 44 and the forearm of 48, so keep the two lengths
 * close or draw them separately.
 */
const body = drifter({
  hover: 170,
  shoulders: [
    [-44, -26],
    [46, -30],
  ],
  arm: 44,
  fore: 48,
  neck: [4, -52],
});
const { ghost, gold } = materials;
/**
 * For the right arm and hand, which come before the left in `order`; the left side uses the plain
 * `ghost` material.
 */
const shaded: Material = ['#bfe6ea', '#88b3d6', '#4d6aa8'];
const cloth: Material = ['#fffdf2', '#f2e6d2', '#a994b8'];

/**
 * The sides end at 46 and the hem bows to 50.5, just past the end of either bone, so elbow and
 * wrist stay covered.
 */
const sleeve = (of: Material) => () =>
  paint('M-12,-8C-7,-15 7,-15 12,-8C15,10 14,28 12,46C5,52 -5,52 -12,46C-14,28 -15,10 -12,-8Z', of, {
    joined: true,
    rim: false,
    size: 0.5,
  });
/**
 * Takes its material so that each hand can match its own sleeve. The whistle hangs from the right
 * hand's bone and precedes that hand in `order`, so the fingers close over it.
 */
const hand = (of: Material) => () =>
  paint('M-11,-8H11C17,4 17,16 12,22L14,36L4,24L0,38L-6,24L-14,34L-12,18C-17,10 -16,0 -11,-8Z', of, {
    outline: 4.5,
    size: 0.4,
  });

/** One strip of the long banner; `end` is torn. */
const strip =
  (wide: number, long: number, sign: string, end = false) =>
  () =>
    paint(
      end
        ? `M${-wide},-8L${wide},-8L${wide + 4},${long * 0.7}L${wide * 0.6},${long}L${wide * 0.2},${long * 0.76}L${-wide * 0.2},${long * 1.06}L${-wide * 0.6},${long * 0.74}L${-wide - 4},${long * 0.94}Z`
        : `M${-wide},-8L${wide},-8L${wide},${long + 6}L${-wide},${long + 6}Z`,
      end ? lowerLink(cloth) : cloth,
      {
        joined: true,
        rim: false,
        shade: [9, 0],
        inside:
          line(`M${-wide + 8},-10V${long + 10}M${wide - 8},-10V${long + 10}`, 4.5, '#c42a35') +
          text(sign, 0, long * 0.5 + 16, { size: 46, font: 'brush', colour: '#2b2b52', outline: 0 }),
      },
    );
/**
 * `mouth` is a finished drawing, not a function, and is added after the slits. It does not follow
 * `size`, so an angry face needs its own mouth path: 1.35 changes the slits to 1.161 and 1.107 and
 * nothing else.
 */
const eyes = (size: number, mouth: string) => () =>
  slit(-16, -8, 1, '#7dfff0', 0.86 * size, false) + slit(24, -8, -1, '#7dfff0', 0.82 * size, false) + mouth;

/**
 * Kept private to this module; other code gets `soulCaller`, the same rig with its trail added.
 */
const caller: Rig<Drifter> = {
  ...body,
  scale: 0.86,
  faces: 'left',
  bones: {
    ...body.bones,
    pole: ['body', 0, -104],
    sweep: ['pole', 0, 0],
    low: ['body', 0, 36],
    end: ['low', 0, 56],
    tassel_l: ['pole', -74, 4],
    tassel_r: ['pole', 76, 4],
    whistle: ['hand_r', 0, 12],
    notes: ['face', 92, -4],
  },
  parts: {
    aura: aura('body', 0, 0, 190, '#7de8ff', 0.35),
    arm_r: part('arm_r', sleeve(shaded)),
    fore_r: part('fore_r', sleeve(lowerLink(shaded))),
    tassel_r: part(
      'tassel_r',
      () =>
        line('M0,0V16', 4, '#f0b940') +
        paint('M-9,14H9L13,54H-13Z', 'red', {
          outline: 4.5,
          size: 0.4,
          inside: line('M-4,24L-6,52M4,24L6,52', 2.6, '#8d1c37'),
        }),
    ),
    end: part('end', strip(44, 62, '兮', true)),
    low: part('low', strip(44, 58, '來')),
    banner: part('body', () =>
      paint('M-44,-100L46,-100L44,46L-44,46Z', cloth, {
        joined: true,
        rim: false,
        shade: [9, 0],
        inside:
          line('M-36,-104V50M36,-104V50', 4.5, '#c42a35') +
          text('魂', 0, 30, { size: 52, font: 'brush', colour: '#2b2b52', outline: 0 }),
      }),
    ),
    head: part('head', () =>
      paint(
        'M-40,-22C-40,-46 48,-46 48,-22C54,14 32,34 4,34C-26,34 -46,14 -40,-22Z',
        ['#3b2c66', '#1d1440', '#0e0826'],
        { outline: 4, rim: false, moonOpacity: 0.3 },
      ),
    ),
    face: {
      bone: 'face',
      show: 'open',
      pictures: {
        open: eyes(1, line('M-4,18H14', 4.5, '#7dfff0')),
        angry: eyes(1.35, line('M-8,20L0,15L8,20L16,15L22,20', 4.5, '#7dfff0')),
        // The small mouth of radius 5 stays in view while the eyes are closed.
        shut: () =>
          line('M-30,-6C-22,2 -10,2 -2,-4M12,-4C20,2 32,2 40,-6', 5.5, '#7dfff0') + oval(8, 18, 5, 5, '#7dfff0'),
        // Goes with the whistle: the eyes are squeezed into slanted lines and the mouth is a round
        // of radius 9. It is separate from `notes`, which has to be shown in its own right.
        blow: () => line('M-30,-12L-4,-2M38,-12L12,-2', 6, '#7dfff0') + oval(14, 16, 9, 9, '#7dfff0'),
      },
    },
    pole: part(
      'pole',
      () =>
        line('M0,-4V-30M0,-30L-60,0M0,-30L62,0', 6) +
        line('M0,-4V-30M0,-30L-60,0M0,-30L62,0', 2.6, '#f0b940') +
        paint('M-82,-4H84V10H-82Z', 'wood', { outline: 5.5, size: 0.4 }) +
        paint('M-92,-8H-74V14H-92Z', gold, { outline: 5, size: 0.3 }) +
        paint('M76,-8H94V14H76Z', gold, { outline: 5, size: 0.3 }) +
        paint('M-12,-30C-20,-46 -8,-58 0,-66C8,-58 22,-46 14,-30Z', gold, { outline: 5, size: 0.4 }),
    ),
    tassel_l: part(
      'tassel_l',
      () =>
        line('M0,0V16', 4, '#f0b940') +
        paint('M-9,14H9L13,54H-13Z', 'red', {
          outline: 4.5,
          size: 0.4,
          inside: line('M-4,24L-6,52M4,24L6,52', 2.6, '#8d1c37'),
        }),
    ),
    whistle: part('whistle', () =>
      place(
        0,
        0,
        -66,
        1,
        paint('M-6,-8H34C40,-8 40,8 34,8H6C-4,12 -12,2 -6,-8Z', 'bone', {
          outline: 4.5,
          size: 0.3,
          inside: oval(16, 0, 3.4, 3.4, '#1a1230'),
        }),
      ),
    ),
    hand_r: part('hand_r', hand(shaded)),
    arm_l: part('arm_l', sleeve(ghost)),
    fore_l: part('fore_l', sleeve(lowerLink(ghost))),
    hand_l: part('hand_l', hand(ghost)),
    notes: {
      bone: 'notes',
      show: null,
      pictures: {
        // Three arcs that grow, thin out and fade with distance. For i = 0 the arc stands at x 0,
        // spans -18 to 18, is 8 wide and has an opacity of 0.95; for i = 2 it stands at 56, spans
        // -42 to 42, is 6 wide and has 0.51. More arcs would need gentler steps, since the opacity
        // falls below zero at i = 5.
        is: () =>
          [0, 1, 2]
            .map(i =>
              line(
                `M${i * 28},${-18 - i * 12}C${i * 28 + 18},${-8 - i * 4} ${i * 28 + 18},${8 + i * 4} ${i * 28},${18 + i * 12}`,
                8 - i,
                '#d4fff8',
                0.95 - i * 0.22,
              ),
            )
            .join(''),
      },
    },
  },
  order: `aura ~arm_r ~fore_r arm_r fore_r tassel_r ~end ~low ~banner end low banner head face whistle hand_r pole tassel_l
    ~arm_l ~fore_l arm_l fore_l hand_l notes`,
  springs: {
    low: { hz: 2, damp: 0.3, tip: [0, 56], hang: 0.5, air: 4, limit: [-40, 40] },
    end: { hz: 2, damp: 0.26, tip: [0, 56], hang: 0.4, air: 5, limit: [-50, 50] },
    tassel_l: { hz: 2.4, damp: 0.18, tip: [0, 50], hang: 1, air: 2, limit: [-100, 100] },
    tassel_r: { hz: 2.6, damp: 0.18, tip: [0, 50], hang: 1, air: 2, limit: [-100, 100] },
    pole: { hz: 4, damp: 0.3, tip: [0, -60], limit: [-6, 6] },
  },
  motions,
};

/** His whole body is a banner: "soul, come back". Souls are busy. Dogs come. */
export const soulCaller = withTrails(caller, {
  attack: [{ from: 560, to: 650, inner: 40, outer: 92, bone: 'sweep', colours: ['#f2fffb', '#7dfff0', '#2f7fc0'] }],
});
