/*
 * Builds a veiled bride floating inside a sedan chair, with the chair's pieces and her arms on one
 * skeleton. The drifter plan supplies the body, and the roof, poles and curtains are added as
 * bones on it; the bells hang from the roof and follow it. Each water-sleeve is two ribbons in a
 * chain that starts at the hand. `solve` first poses the drifter, then sets the sleeves and the
 * roof from the controls `silkL`, `silkR`, `roof` and `tilt`. The posts are drawn on the body
 * bone, so they stay behind when the roof lifts or turns.
 */
import { fill, glow, line, type Material, materials, oval, paint, place } from '#drawing/paint';
import { drifter } from '#drawing/rig/plans/drifter';
import { part, type Rig } from '#drawing/rig/Rig';
import { text } from '#drawing/text';
import { aura, lowerLink, slit } from './marks';
import { brideControls, motions } from './motions/sedanBride';

/**
 * `arm` and `fore` set the bones only. The drawings in `upper` and `cuff` have their own fixed
 * lengths, made to reach these joints, so change them together.
 */
const body = drifter({
  hover: 150,
  shoulders: [
    [-52, -72],
    [54, -74],
  ],
  arm: 48,
  fore: 52,
  neck: [4, -92],
});
const { gold, ghost, wood } = materials;
/**
 * Shared by curtains, robe and left sleeve. The curtain folds and the rosettes on the robe read
 * single tones from it by index, so keep the light, middle, dark order.
 */
const silk: Material = ['#ff8a6a', '#d92f38', '#86163c'];
/**
 * The darker silk for the right arm and its ribbons, which `order` puts before the chair's poles
 * and curtains; the left side uses plain `silk` and comes near the end.
 */
const shaded: Material = ['#c8404a', '#9a2038', '#560f34'];
const veil: Material = ['#ff7a5a', '#d42a38', '#8a1238'];

/**
 * The sides end at 50 and the hem bows down to 56 on an arm bone of 48, so the elbow stays covered
 * when the cuff's bone turns.
 */
const upper = (of: Material) => () =>
  paint('M-20,-12C-12,-24 14,-24 20,-10C24,10 24,32 22,50C10,58 -10,58 -22,50C-24,32 -24,10 -20,-12Z', of, {
    outline: 6,
    joined: true,
    rim: false,
    size: 0.7,
  });
/**
 * Widens from 20 to 34 on each side of the bone. The gold band is drawn from -44 to 44, beyond the
 * cloth, so that it reaches both edges of the cuff. The cuff follows the hand in `order` and hides
 * the wrist and the top of the ribbon.
 */
const cuff = (of: Material) => () =>
  paint('M-20,-8C-12,-18 12,-18 20,-8C26,12 30,34 34,52C14,62 -14,62 -34,52C-30,34 -26,12 -20,-8Z', lowerLink(of), {
    outline: 6,
    joined: true,
    rim: false,
    size: 0.7,
    inside: line('M-44,40C-14,54 14,54 44,40', 8, gold[1]),
  });
/** A length of water-sleeve, hanging from the cuff. */
const ribbon =
  (of: Material, end = false) =>
  () =>
    paint(
      end
        ? 'M-20,-10C-8,-18 8,-18 20,-10C28,20 14,40 26,70C22,88 6,84 0,94C-8,84 -20,88 -24,72C-12,44 -30,22 -20,-10Z'
        : 'M-24,-12C-10,-22 10,-22 24,-12C32,16 14,40 20,84L-20,84C-28,44 -12,20 -24,-12Z',
      lowerLink(of),
      {
        outline: 5.5,
        joined: true,
        rim: false,
        size: 0.6,
        inside: line(
          end ? 'M-8,0C-2,24 -12,44 -6,70M10,0C16,24 4,44 12,68' : 'M-8,0C-2,24 -12,48 -6,80M10,0C18,24 4,48 10,80',
          3.4,
          of[2],
          0.8,
        ),
      },
    );
/**
 * One drawing for both hands, not mirrored. The ribbon bones start 4 units below the hand's
 * origin, and `order` lists the ribbons before the hand, so the fingers lie over the silk.
 */
const hand = () =>
  paint('M-12,-6H12C20,8 18,20 14,26L18,46L7,30L2,50L-5,30L-13,46L-13,24C-18,16 -18,4 -12,-6Z', ghost, {
    outline: 5.5,
    size: 0.5,
  });

/** A curtain with a golden fringe. */
const curtain = (wide: number, high: number) => () =>
  paint(
    `M${-wide},-16L${wide},-16C${wide + 8},${high * 0.4} ${wide + 6},${high * 0.7} ${wide + 14},${high}C${wide * 0.5},${high + 14} ${-wide * 0.5},${high + 14} ${-wide - 14},${high}C${-wide - 6},${high * 0.7} ${-wide - 8},${high * 0.4} ${-wide},-16Z`,
    silk,
    {
      outline: 6.5,
      deep: true,
      inside:
        line(
          [-0.6, -0.2, 0.2, 0.6]
            .map(
              x =>
                `M${x * wide},-10C${x * wide + 5},${high * 0.4} ${x * wide - 4},${high * 0.6} ${x * wide * 1.15},${high}`,
            )
            .join(''),
          4,
          silk[2],
          0.7,
        ) +
        line(
          `M${-wide - 24},${high - 16}C${-wide * 0.5},${high} ${wide * 0.5},${high} ${wide + 24},${high - 16}`,
          11,
          gold[1],
        ) +
        line(
          `M${-wide - 24},${high - 16}C${-wide * 0.5},${high} ${wide * 0.5},${high} ${wide + 24},${high - 16}`,
          3,
          gold[0],
        ),
    },
  );
/**
 * The cord starts at 0, 0, the bone's own origin, so the bell swings from its hanging point and
 * not from its middle. The clapper is centred at 42 with a radius of 5, so most of it shows below
 * the rim at 38. The springs give the four bells rates from 2.12 to 2.48, which keeps them from
 * ringing in step.
 */
const bell = () =>
  line('M0,0V10', 7) +
  line('M0,0V10', 3, '#d93a33') +
  paint('M-6,10H6C14,16 16,28 18,38H-18C-16,28 -14,16 -6,10Z', gold, { outline: 5, size: 0.4 }) +
  oval(0, 42, 5, 5, '#7a3a28');

/**
 * Any size above 1 adds the glow as well as larger slits, so the angry picture at 1.45 gets 1.6675
 * and 1.595 while the open one at 1 has no glow. The glow goes first so that the slits lie on top
 * of it.
 */
const eyes = (size: number) => () =>
  (size > 1 ? glow(8, -34, 120, '#ffe26a', 0.55) : '') +
  slit(-20, -34, 1, '#ffe26a', 1.15 * size, false) +
  slit(38, -34, -1, '#ffe26a', 1.1 * size, false);

/** The bearers ran at the first ghost. She learned to steer. */
export const sedanBride: Rig<typeof brideControls> = {
  ...body,
  scale: 0.8,
  faces: 'left',
  bones: {
    ...body.bones,
    roof: ['body', 2, -194],
    bell1: ['roof', -164, -18],
    bell2: ['roof', -78, 20],
    bell3: ['roof', 84, 20],
    bell4: ['roof', 168, -18],
    poles: ['body', 0, 20],
    curtain_l: ['body', -62, 12],
    curtain_r: ['body', 64, 12],
    curtain: ['body', 0, 12],
    silk_l: ['hand_l', 0, 4],
    silk_l2: ['silk_l', 0, 78],
    silk_r: ['hand_r', 0, 4],
    silk_r2: ['silk_r', 0, 78],
    omen: ['bone', 0, -330],
  },
  parts: {
    aura: aura('body', 0, -40, 300, '#ff4a5a', 0.45),
    posts: part(
      'body',
      () =>
        paint('M-100,-196H-86V26H-100ZM88,-196H102V26H88Z', wood, { outline: 6, size: 0.5 }) +
        fill('M-86,-190H88V20H-86Z', '#3a0a2a', 0.85),
    ),
    silk_r2: part('silk_r2', ribbon(shaded, true)),
    silk_r: part('silk_r', ribbon(shaded)),
    hand_r: part('hand_r', hand),
    arm_r: part('arm_r', upper(shaded)),
    cuff_r: part('fore_r', cuff(shaded)),
    poles: part(
      'poles',
      () =>
        paint('M-196,-10H200V6H-196Z', wood, { outline: 6, size: 0.5 }) +
        paint('M-206,-14H-184V10H-206ZM188,-14H210V10H188Z', gold, { outline: 5.5, size: 0.4 }),
    ),
    curtain_r: part('curtain_r', curtain(44, 112)),
    curtain_l: part('curtain_l', curtain(44, 112)),
    curtain: part('curtain', curtain(52, 124)),
    torso: part('body', () =>
      paint('M-52,-96C-24,-108 32,-108 60,-94C72,-50 66,-6 62,28H-58C-64,-8 -66,-52 -52,-96Z', silk, {
        outline: 6.5,
        inside:
          fill('M-14,-112L8,-58L34,-112Z', '#ffe9b8') +
          line('M-20,-110L8,-52L40,-110M8,-52V34', 9, gold[1]) +
          line('M-70,10H76', 14, gold[1]) +
          line('M-70,10H76', 4, gold[0]) +
          oval(-28, -34, 14, 14, gold[1]) +
          oval(46, -34, 12, 14, gold[1]) +
          oval(-28, -34, 6, 6, silk[1]) +
          oval(46, -34, 5, 6, silk[1]),
      }),
    ),
    knot: part('body', () =>
      paint('M-20,-66a20,20 0 1 1 56,0C34,-40 18,-34 8,-24C-2,-34 -18,-40 -20,-66Z', 'red', {
        outline: 5.5,
        size: 0.5,
        inside: text('囍', 8, -46, { size: 34, font: 'brush', colour: '#ffe26a', outline: 0 }),
      }),
    ),
    veil: part('head', () =>
      paint(
        'M-54,-64C-40,-98 58,-98 72,-64C78,-30 76,4 84,30C60,22 52,42 34,28C20,44 2,44 -10,28C-26,42 -40,24 -64,30C-54,2 -60,-30 -54,-64Z',
        veil,
        {
          outline: 6.5,
          shade: [12, -10],
          inside:
            line(
              'M-46,-50C-40,-20 -48,4 -50,22M-20,-66C-16,-30 -18,0 -14,24M44,-66C44,-30 46,0 48,26M66,-50C62,-20 68,4 72,24',
              4,
              veil[2],
              0.6,
            ) + line('M-74,18C-40,12 -26,30 -10,16C2,32 20,32 34,16C52,30 60,10 94,18', 5, gold[1]),
        },
      ),
    ),
    face: {
      bone: 'face',
      show: 'open',
      pictures: {
        open: eyes(1),
        angry: eyes(1.45),
        // Bright like the open eyes, because the lids are drawn on the veil, which `order` places
        // before the face.
        shut: () => line('M-42,-30C-32,-20 -12,-20 -2,-28M20,-28C30,-20 50,-20 60,-30', 7, '#ffe26a'),
      },
    },
    crown: part('head', () =>
      paint(
        'M-38,-78C-46,-96 -34,-104 -28,-92C-24,-112 -6,-116 -2,-98C2,-122 22,-122 24,-98C30,-116 46,-110 46,-92C54,-104 64,-94 56,-78C30,-90 -14,-90 -38,-78Z',
        gold,
        { outline: 5.5, size: 0.5, inside: oval(10, -94, 6, 6, '#d93a33') },
      ),
    ),
    roof: part(
      'roof',
      () =>
        paint(
          'M-190,-34C-150,-24 -120,-44 -96,-70C-60,-96 -30,-104 0,-106C32,-104 62,-96 98,-70C122,-44 152,-24 194,-34C186,-10 164,2 140,4C60,26 -56,26 -138,4C-162,2 -182,-10 -190,-34Z',
          ['#ff9a6a', '#c92838', '#6d1038'],
          {
            outline: 7,
            shade: [16, -14],
            inside:
              line(
                'M-60,-84C-70,-50 -96,-20 -120,0M-20,-100C-24,-60 -34,-20 -44,16M24,-100C28,-60 38,-20 48,16M64,-84C74,-50 100,-20 124,0',
                5,
                '#6d1038',
                0.7,
              ) +
              line('M-200,-22C-140,8 -60,18 0,18C62,18 142,8 204,-22', 12, gold[1]) +
              line('M-200,-22C-140,8 -60,18 0,18C62,18 142,8 204,-22', 4, gold[0]),
          },
        ) +
        paint('M-14,-104C-30,-118 -20,-140 0,-152C20,-140 32,-118 16,-104Z', gold, { outline: 6, size: 0.5 }) +
        oval(0, -126, 6, 8, '#d93a33'),
    ),
    bell1: part('bell1', bell),
    bell2: part('bell2', bell),
    bell3: part('bell3', bell),
    bell4: part('bell4', bell),
    silk_l2: part('silk_l2', ribbon(silk, true)),
    silk_l: part('silk_l', ribbon(silk)),
    hand_l: part('hand_l', hand),
    arm_l: part('arm_l', upper(silk)),
    cuff_l: part('fore_l', cuff(silk)),
    omen: {
      bone: 'omen',
      show: null,
      pictures: {
        // With `show` set to null this appears only when something selects `is`. Its bone sits 330
        // above `bone`, not on `body` as the roof does, so it does not inherit the body bone's own
        // movement. The layers build from back to front: glow, cloud, then the sign.
        is: () =>
          glow(0, 0, 150, '#ff4a5a', 0.8) +
          paint(
            'M-110,10C-134,-6 -118,-38 -90,-34C-84,-62 -44,-70 -26,-48C-6,-74 42,-68 48,-40C74,-58 110,-40 104,-14C130,-10 128,18 100,18C60,28 -60,28 -110,10Z',
            ['#ff9ab0', '#c22848', '#5a0f38'],
            { outline: 6, size: 0.7 },
          ) +
          place(0, -8, 0, 1, text('囍', 0, 16, { size: 56, font: 'brush', colour: '#ffe26a', outline: 0 })),
      },
    },
  },
  order: `aura posts ~silk_r2 ~silk_r silk_r2 silk_r hand_r ~arm_r ~cuff_r arm_r cuff_r poles curtain_r curtain_l curtain torso knot
    crown veil face bell1 bell2 bell3 bell4 roof ~silk_l2 ~silk_l silk_l2 silk_l hand_l ~arm_l ~cuff_l arm_l cuff_l omen`,
  controls: brideControls,
  solve(bones, c) {
    // The arms get their pose here. This method replaces the `solve` spread in from `body`, so
    // leaving the call out would drop the drifter's posing altogether.
    body.solve(bones, c);
    // Each silk control is a pair, angle first and length second. The half turn shifts the angle's
    // zero: a control of 0 aims at 180, and -30 aims at 150. The ribbon is drawn downwards from
    // its bone, so changing this offset would swing the whole sleeve round.
    bones.aim('silk_l', c.silkL[0] + 180);
    bones.aim('silk_r', c.silkR[0] + 180);
    // Only the length is scaled and the width stays at 1. A control of 1 keeps the drawn size,
    // while 1.5 takes the upper ribbon's end from 84 to 126.
    bones.stretch('silk_l', 1, c.silkL[1]);
    bones.stretch('silk_r', 1, c.silkR[1]);
    // The control is a fraction of 90 units. As y grows downwards, -0.5 raises the roof by 45 and
    // a positive value lowers it; 0 leaves it in place.
    bones.shift('roof', 0, c.roof * 90);
    // Turns the roof against the tilt by about a third, so it lags behind the chair: a tilt of 20
    // gives -7. The bells are its children and turn with it.
    bones.turn('roof', -c.tilt * 0.35);
  },
  springs: {
    roof: { hz: 3, damp: 0.3, tip: [0, -80], air: 0.6, limit: [-7, 7] },
    curtain_l: { hz: 1.9, damp: 0.3, tip: [0, 110], hang: 0.6, air: 2, limit: [-24, 24] },
    curtain_r: { hz: 2, damp: 0.3, tip: [0, 110], hang: 0.6, air: 2, limit: [-24, 24] },
    curtain: { hz: 1.8, damp: 0.28, tip: [0, 120], hang: 0.6, air: 2, limit: [-24, 24] },
    silk_l2: { hz: 2.6, damp: 0.3, tip: [0, 84], air: 2, limit: [-46, 46] },
    silk_r2: { hz: 3, damp: 0.3, tip: [0, 84], air: 2, limit: [-40, 40] },
    ...Object.fromEntries(
      [1, 2, 3, 4].map(i => [
        `bell${i}`,
        { hz: 2 + i * 0.12, damp: 0.12, tip: [0, 40], hang: 1, air: 1, limit: [-80, 80] },
      ]),
    ),
  },
  motions,
};
