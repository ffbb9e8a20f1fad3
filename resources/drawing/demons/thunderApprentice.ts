/*
 * Draws a winged, beaked apprentice with a mallet and a chisel, hovering on the drifter plan. The
 * plan gives the skeleton; bones for the wings, waistcloth, crest and spark are added to it. The
 * controls come from the motions module and include a wings value, which solve applies after the
 * plan's own solver has run. Each tool is listed in order before the arm and hand that hold it, so
 * the fist covers the handle. The arms, painted as joined, are listed twice, the tilde entries
 * first.
 */
import { fill, glow, line, type Material, materials, oval, paint, place } from '#drawing/paint';
import { drifter } from '#drawing/rig/plans/drifter';
import { part, type Rig } from '#drawing/rig/Rig';
import { aura, lowerLink, slit } from './marks';
import { motions, thunderControls } from './motions/thunderApprentice';

/**
 * Both arm links use the same drawing, which ends near y 44. That is 6 past the elbow on an arm of
 * 38 and 2 past the wrist on a forearm of 42, where the fist takes over.
 */
const body = drifter({
  hover: 100,
  shoulders: [
    [-32, -24],
    [34, -26],
  ],
  arm: 38,
  fore: 42,
  neck: [4, -42],
});
/**
 * Gold is used whole for crest, beak and legs, and by index for edgings; indigo only as indigo[1],
 * the waistband; purple for the left wing, while the right one has its own darker set.
 */
const { gold, indigo, purple } = materials;
/**
 * For the head, torso and left arm. skin[2] also draws the lines on the chest.
 */
const skin: Material = ['#b8d0ff', '#6a8ae0', '#34428f'];
/**
 * The right arm's version, darker because that arm lies behind the torso.
 */
const shaded: Material = ['#8aa4e8', '#4c64b8', '#283474'];

/**
 * One shape for both links of an arm; the lower link differs only by passing its material through
 * lowerLink.
 */
const limb = (of: Material) => () =>
  paint('M-12,-8C-7,-16 7,-16 12,-8C15,8 14,24 12,40C5,46 -5,46 -12,40C-14,24 -15,8 -12,-8Z', of, {
    joined: true,
    rim: false,
    size: 0.5,
  });
/**
 * Closed around nothing: the tools are separate parts on the held bones, and the fist merely lies
 * over them.
 */
const fist = (of: Material) => () =>
  paint('M-14,-10C-6,-16 8,-16 15,-8C20,4 18,18 10,22C0,26 -12,24 -16,14C-19,4 -18,-4 -14,-10Z', of, {
    outline: 5,
    size: 0.4,
    inside: line('M-4,8V20M5,8V20', 3, '#1a1230', 0.8),
  });
/**
 * Drawn for the left side, spreading towards negative x from a root near 0, so it turns about the
 * shoulder. The right wing is this drawing mirrored. The veins take the material's third tone, so
 * each wing gets matching ones.
 */
const wing = (of: Material) => () =>
  paint(
    'M16,-10C-10,-62 -54,-104 -120,-112C-132,-100 -126,-88 -118,-84C-132,-78 -132,-64 -118,-58C-128,-48 -122,-36 -106,-34C-110,-20 -98,-12 -82,-14C-78,2 -60,6 -48,-2C-30,14 0,18 18,16Z',
    of,
    {
      outline: 6,
      inside: line(
        'M6,0C-30,-46 -70,-78 -112,-94M2,4C-34,-28 -74,-52 -108,-66M-4,8C-34,-12 -66,-28 -98,-40M-10,10C-32,0 -56,-8 -78,-18',
        4.5,
        of[2],
      ),
    },
  );
/**
 * Returns a string at once, not a function, because both legs are added together into one part.
 * That part sits on the body bone, so the legs cannot move by themselves. x is the middle of the
 * leg: for 20 the top runs from 8 to 32 and the claws end at -2, 18 and 36. The tops at y 30 are
 * hidden behind the torso and the waistcloth.
 */
const leg = (x: number) =>
  paint(
    `M${x - 12},30C${x - 16},50 ${x - 10},58 ${x - 12},70L${x - 22},84L${x - 8},80L${x - 2},90L${x + 4},80L${x + 16},84L${x + 10},68C${x + 12},54 ${x + 14},44 ${x + 12},30Z`,
    gold,
    { size: 0.4 },
  );
/**
 * Size scales the slits and also chooses the brows. At 1 they are nearly level, dropping 2 units
 * towards the beak; at anything above 1 they drop 12 and read as a scowl. The beak is a part of
 * its own, so no expression changes it.
 */
const face = (size: number) => () =>
  slit(-16, -34, 1, '#ffe14a', 0.9 * size) +
  slit(26, -34, -1, '#ffe14a', 0.86 * size) +
  line(size > 1 ? 'M-36,-54L-2,-42M46,-54L14,-42' : 'M-34,-50L-4,-48M44,-50L16,-48', 5.5);

/** Second year at the school of thunder. The first two strokes are a sound check. */
export const thunderApprentice: Rig<typeof thunderControls> = {
  ...body,
  scale: 0.88,
  faces: 'left',
  bones: {
    ...body.bones,
    wing_r: ['body', 24, -30],
    wing_l: ['body', -22, -30],
    cloth: ['body', 2, 30],
    crest: ['head', -8, -82],
    spark: ['hand_r', 0, 14],
  },
  parts: {
    aura: aura('body', 0, -10, 180, '#7a9aff', 0.35),
    wing_r: part('wing_r', () => place(0, 0, 0, [-1, 1], wing(['#c48af0', '#7a40c0', '#3c2078'])())),
    wing_l: part('wing_l', wing(purple)),
    chisel: part(
      'held_r',
      () =>
        paint('M-7,-8H7V-40H-7Z', 'wood', { outline: 4.5, size: 0.3 }) +
        paint('M-9,-38H9L12,-66L0,-78L-12,-66Z', ['#ffd08a', '#d0803c', '#7a3a34'], { outline: 5, size: 0.4 }),
    ),
    arm_r: part('arm_r', limb(shaded)),
    fore_r: part('fore_r', limb(lowerLink(shaded))),
    hand_r: part('hand_r', fist(shaded)),
    spark: {
      bone: 'spark',
      show: null,
      pictures: {
        // Nothing is shown at rest, since show is null, until a motion selects this picture. The
        // glow is drawn first and lies behind the star. Its bone hangs from the right hand, but
        // order puts it after the beak, so the flash covers the head and torso.
        is: () =>
          glow(0, 0, 90, '#9ad0ff', 0.9) +
          paint(
            'M0,-48L9,-14L40,-26L18,2L44,22L11,15L2,48L-9,15L-40,24L-18,-2L-40,-26L-11,-15Z',
            ['#ffffff', '#c4e4ff', '#6a8aff'],
            { outline: 4.5, size: 0.4, moon: false },
          ),
      },
    },
    legs: part('body', () => leg(-16) + leg(20)),
    cloth: part('cloth', () =>
      paint('M-38,-12H42L48,20L26,14L8,40L-10,16L-40,24Z', 'red', {
        size: 0.6,
        inside: line('M-42,12L-10,4L8,26L26,4L46,10', 4, gold[1]),
      }),
    ),
    torso: part('body', () =>
      paint('M-32,-48C-14,-58 20,-58 38,-46C48,-16 46,14 36,34H-34C-44,12 -44,-20 -32,-48Z', skin, {
        outline: 5.5,
        inside:
          fill('M-50,20H60V40H-50Z', indigo[1]) +
          line('M-50,20H60', 5, gold[1]) +
          line('M-14,-16C-4,-8 12,-8 22,-18M4,-12V14', 4, skin[2], 0.7),
      }),
    ),
    crest: part('crest', () =>
      paint(
        'M-20,16C-34,-8 -26,-30 -34,-50C-16,-44 -10,-34 -6,-24C-4,-42 8,-54 10,-70C24,-54 26,-36 22,-22C32,-28 38,-36 48,-40C46,-18 36,4 20,16Z',
        gold,
        { outline: 5.5, size: 0.6 },
      ),
    ),
    head: part(
      'head',
      () =>
        paint('M-44,-56C-48,-14 -24,14 8,14C40,14 60,-12 54,-54C36,-90 -26,-90 -44,-56Z', skin, {
          outline: 5.5,
          shade: [9, -10],
        }) + paint('M-48,-42L-74,-58L-70,-32L-50,-22Z', skin, { outline: 5, size: 0.4 }),
    ),
    face: {
      bone: 'face',
      show: 'open',
      pictures: {
        open: face(1),
        angry: face(1.3),
        // Two crossed strokes for each eye, centred near x -18 and 28, close to the open slits at
        // -16 and 26. The brows are left out.
        shut: () => line('M-34,-32L-2,-26M-34,-22L-2,-30M12,-30L44,-22M12,-26L44,-34', 6),
      },
    },
    beak: part('face', () =>
      paint('M-8,-22C6,-32 30,-30 44,-18C60,-14 70,-4 70,6C54,6 40,8 28,6C8,6 -8,-4 -8,-22Z', gold, {
        outline: 5.5,
        size: 0.5,
        inside: line('M0,-10C20,-4 40,-4 62,2', 3.5, gold[2]) + oval(32, -18, 3, 3, '#1a1230'),
      }),
    ),
    mallet: part(
      'held_l',
      () =>
        paint('M-6,14H6V-62H-6Z', 'wood', { outline: 5, size: 0.3 }) +
        paint('M-34,-88H32V-56H-34Z', 'iron', { outline: 5.5, size: 0.5 }) +
        paint('M-10,-92H10V-52H-10Z', gold, { outline: 4.5, size: 0.4 }),
    ),
    arm_l: part('arm_l', limb(skin)),
    fore_l: part('fore_l', limb(lowerLink(skin))),
    hand_l: part('hand_l', fist(skin)),
  },
  order: `aura wing_r wing_l chisel ~arm_r ~fore_r arm_r fore_r hand_r legs cloth torso crest head face beak spark
    mallet ~arm_l ~fore_l arm_l fore_l hand_l`,
  controls: thunderControls,
  // Takes the place of the drifter solver spread in above, so that solver must be called from
  // here.
  solve(bones, c) {
    // Poses the arms, head and body; the wings are bones this rig added and are turned separately
    // below.
    body.solve(bones, c);
    // The value is used as it is on this side, since the wing was drawn for it.
    bones.turn('wing_l', c.wings);
    // Mirroring the picture does not mirror the bone's rotation, hence the minus sign: a value of
    // 20 turns one wing by 20 and the other by -20, and the pair beats symmetrically. With equal
    // signs both would tilt the same way.
    bones.turn('wing_r', -c.wings);
  },
  springs: {
    cloth: { hz: 2.6, damp: 0.3, tip: [0, 36], hang: 0.5, air: 2, limit: [-40, 40] },
    crest: { hz: 3.4, damp: 0.24, tip: [0, -50], air: 2, limit: [-20, 20] },
  },
  motions,
};
