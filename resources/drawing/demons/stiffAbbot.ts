/*
 * Draws an undead abbot on the biped plan and adds the loose things that swing on him: sleeves,
 * beard, beads, skirt and a paper on the forehead. The plan's bones are spread into the rig and
 * each loose item gets a bone of its own, so that a spring can move it without the limb beneath.
 * Parts painted as joined, the arms and legs, appear twice in order, and the tilde entries of a
 * limb come before its plain ones. The left sleeve is the right one mirrored, which is why its
 * banner function is called at once and the result handed to place. On each frame the plan's
 * solver runs first and the head is enlarged after it.
 */
import { fill, glow, line, type Material, materials, oval, paint, place } from '#drawing/paint';
import { type Biped, biped } from '#drawing/rig/plans/biped';
import { type Part, part, type Rig } from '#drawing/rig/Rig';
import { aura, lowerLink, slit, talisman } from './marks';
import { motions, SCALE, WAIST } from './motions/stiffAbbot';

/**
 * These lengths are tied to the shapes below: ankle 22 is also the y of the shoe's sole, and the
 * arm and leg drawings are cut to the values here. WAIST comes from the motions module, so the
 * skeleton and the movements share one value.
 */
const body = biped({
  waist: WAIST,
  hips: [-26, 26],
  thigh: 54,
  shin: 46,
  ankle: 22,
  ball: 36,
  heel: -22,
  shoulders: [
    [-58, -120],
    [58, -122],
  ],
  arm: 62,
  fore: 72,
  neck: [2, -138],
});

/**
 * Skin for the head and both claws. Its last tone is written again as a literal in the hollows of
 * the cheeks.
 */
const dead: Material = ['#e4f4dc', '#a4ccb8', '#567a90'];
/**
 * For the near arm and sleeve, the torso and the skirt; robe[2] also draws the seams.
 */
const robe: Material = ['#5fd0cc', '#1f7f8a', '#10405a'];
/**
 * The same cloth in darker tones for the right arm and sleeve, which lie behind the torso.
 */
const shaded: Material = ['#2f9aa0', '#175f70', '#0c3048'];
/**
 * Needed only for bone[2], the strands in the beard. Shapes that want the whole material pass its
 * name as a string.
 */
const { bone } = materials;
/**
 * One pale tone for the hems, the collar, the shoe soles and the faded emblem on the chest, so the
 * trimmings stay matched.
 */
const trim = '#e8dcc0';

/**
 * Serves as upper arm and as forearm, the latter with its material passed through lowerLink. The
 * shape spans about y -28 to 73. On an upper arm of 62 it runs 11 past the elbow; on a forearm of
 * 72 it just reaches the wrist, where the claw starts at -18 and overlaps it.
 */
const upper = (of: Material) => () =>
  paint('M-30,-16C-20,-32 20,-32 30,-16C34,10 34,40 32,66C16,76 -16,76 -32,66C-34,40 -34,10 -30,-16Z', of, {
    outline: 6.5,
    joined: true,
    rim: false,
  });
/** It hangs from the stretched arm like a flag from its pole. */
const banner =
  ([light, base, shade]: Material) =>
  () =>
    paint(
      'M-30,-30C-12,-38 50,-38 74,-32C80,20 84,70 92,116L62,102L40,132L14,106L-14,128L-36,100C-28,60 -32,10 -30,-30Z',
      [light, base, shade],
      {
        outline: 6.5,
        deep: true,
        inside:
          line('M-40,84L-14,108L14,88L40,112L62,84L96,98', 7, trim) +
          line('M0,-20C-2,20 -6,50 -8,80M30,-24C34,20 34,50 38,88M56,-24C60,10 66,40 68,66', 4, shade, 0.8),
      },
    );
/**
 * Both hands share this shape and material, with no darker version for the right. The four dark
 * triangles are the nails and follow the finger points of the outline, so the two paths must be
 * edited together.
 */
const claw = () =>
  paint(
    'M-18,-18C-8,-26 12,-26 20,-16C26,0 26,12 22,20L30,54L16,34L12,60L2,36L-8,58L-12,34L-26,46C-26,24 -24,0 -18,-18Z',
    dead,
    {
      outline: 6,
      size: 0.6,
      inside: fill('M14,30L32,60L24,26ZM0,34L12,64L14,34ZM-12,34L-8,62L0,36ZM-26,48L-12,32L-20,28Z', '#3d2f5f'),
    },
  );
/**
 * The length sets the straight sides, and the hem curves a little lower: trouser(58) ends near y
 * 64. With a thigh bone of 54 that covers the knee by about 10.
 */
const trouser = (length: number) => () =>
  paint(`M-25,-12C-12,-22 12,-22 25,-12L24,${length}C8,${length + 8} -8,${length + 8} -24,${length}Z`, 'dark', {
    outline: 6.5,
    joined: true,
    rim: false,
    size: 0.7,
  });
/**
 * The trim band runs from x -40 to 60, wider than the shoe, so it depends on inside being cut to
 * the outline. Only its stretch from y 12 down to 22 then shows, as the sole.
 */
const shoe = () =>
  paint('M-26,-12H20C40,-8 50,6 48,22H-30C-32,6 -32,-4 -26,-12Z', 'hair', {
    outline: 6.5,
    joined: true,
    size: 0.7,
    inside: fill('M-40,12H60V28H-40Z', trim),
  });
/**
 * Keys double as bone names: leg('l') gives thigh_l, shin_l and foot_l, all bones of the biped
 * plan. Order lists foot, shin, thigh, so each trouser piece falls over the one below it.
 */
const leg = (side: 'l' | 'r'): Record<string, Part> => ({
  [`thigh_${side}`]: part(`thigh_${side}`, trouser(58)),
  [`shin_${side}`]: part(`shin_${side}`, trouser(46)),
  [`foot_${side}`]: part(`foot_${side}`, shoe),
});

/**
 * Drawn from the top edge at y 2 downwards, because its bone on the chin is the point it swings
 * from.
 */
const beard = () =>
  paint('M-26,2C-10,-6 26,-6 42,2C40,30 30,66 8,92C-10,66 -22,34 -26,2Z', 'bone', {
    outline: 5.5,
    size: 0.6,
    inside: line('M-8,12C-6,40 0,60 6,78M24,12C22,40 14,60 10,78', 3.5, bone[2]),
  });
/**
 * Only the open mouths use this. The path decides how wide they gape; the fangs are added later by
 * face.
 */
const mouth = (path: string) =>
  paint(path, ['#7a1430', '#5a1030', '#2a0a20'], { outline: 4.5, moon: false, rim: false });
/**
 * Any size above 1 also puts a glow behind the eyes, so 1 is plain and 1.25 is lit, with slits of
 * about 1.44 and 1.38. The fangs keep one position, from y -14 to 4. The calm mouth ends near -9
 * and the angry one near 2.5, so the tips show below the lip in both.
 */
const face = (size: number, brows: string, lips: string) => () =>
  (size > 1 ? glow(8, -52, 90, '#ffd23c', 0.5) : '') +
  slit(-24, -56, 1, '#ffd23c', 1.15 * size) +
  slit(42, -56, -1, '#ffd23c', 1.1 * size) +
  paint(brows, 'bone', { outline: 4.5, size: 0.4 }) +
  place(0, 0, 0, 1, mouth(lips)) +
  fill('M-6,-14L0,4L7,-14ZM16,-14L22,4L28,-14Z', '#fffbe9');

/** The hero's great-uncle. He died at his desk and has been correcting talismans ever since. */
export const stiffAbbot: Rig<Biped> = {
  ...body,
  scale: SCALE,
  faces: 'left',
  bones: {
    ...body.bones,
    sleeve_l: ['fore_l', 0, 14],
    sleeve_r: ['fore_r', 0, 14],
    skirt: ['bone2', 0, 0],
    paper: ['head', 8, -104],
    beard: ['head', 4, -8],
    seal: ['hand_r', 0, 60],
    beads: ['body', 4, -112],
  },
  parts: {
    aura: aura('body', 0, -60, 260, '#5fe0d0', 0.34),
    sleeve_r: part('sleeve_r', banner(shaded)),
    arm_r: part('arm_r', upper(shaded)),
    fore_r: part('fore_r', upper(lowerLink(shaded))),
    hand_r: part('hand_r', claw),
    ...leg('r'),
    ...leg('l'),
    skirt: part('skirt', () =>
      paint('M-62,-14L62,-14C70,14 78,40 82,66L50,56L22,74L-8,56L-38,74L-84,62C-76,40 -68,14 -62,-14Z', robe, {
        outline: 6.5,
        inside: line('M-90,46L-38,58L-8,40L22,58L50,40L90,50', 7, trim) + line('M2,-10V38', 4, robe[2]),
      }),
    ),
    torso: part('body', () =>
      paint('M-62,-140C-30,-152 32,-152 66,-140C76,-100 72,-40 66,10L-64,10C-70,-40 -72,-100 -62,-140Z', robe, {
        outline: 7,
        shade: [14, -12],
        inside:
          fill('M-30,-160L4,-60L40,-160Z', trim) +
          line('M-34,-156L4,-56V14M44,-156L4,-56', 9, robe[2]) +
          line('M-34,-156L4,-56V14M44,-156L4,-56', 4, '#f0b940') +
          fill('M-80,-14H80V14H-80Z', '#8d1c37') +
          line('M-80,-14H80', 4, '#f0b940') +
          // the taiji of the temple, faded
          oval(40, -54, 17, 17, trim, 0.9) +
          fill('M40,-71a17,17 0 0 1 0,34a8.5,8.5 0 0 1 0,-17a8.5,8.5 0 0 0 0,-17Z', robe[2]),
      }),
    ),
    beads: part('beads', () =>
      [-40, -28, -10, 10, 28, 40]
        .map((x, i) =>
          place(
            x,
            [0, 20, 32, 32, 20, 0][i],
            0,
            1,
            paint('M0,-10a10,10 0 1 0 .1,0Z', i === 2 ? 'red' : 'wood', { outline: 5, size: 0.3 }),
          ),
        )
        .join(''),
    ),
    head: part('head', () =>
      paint('M-58,-96C-64,-44 -44,8 6,12C56,8 74,-44 70,-96C40,-116 -30,-116 -58,-96Z', dead, {
        outline: 7,
        shade: [12, -10],
        inside: oval(-40, -30, 13, 15, '#567a90', 0.4) + oval(58, -32, 9, 14, '#567a90', 0.4),
      }),
    ),
    beard: part('beard', beard),
    face: {
      bone: 'face',
      show: 'open',
      pictures: {
        open: face(
          1,
          'M-56,-72C-40,-86 -14,-82 -4,-70C-20,-74 -40,-70 -64,-56ZM70,-72C56,-86 32,-82 20,-70C36,-74 54,-70 76,-56Z',
          'M-14,-18C2,-22 22,-22 38,-18C30,-6 -6,-6 -14,-18Z',
        ),
        angry: face(
          1.25,
          'M-60,-92C-44,-96 -14,-78 -2,-58C-20,-70 -40,-76 -68,-72ZM74,-92C60,-96 32,-78 18,-58C36,-70 54,-76 82,-72Z',
          'M-18,-20C2,-26 24,-26 42,-20C42,10 -16,10 -18,-20Z',
        ),
        // Written out instead of calling face, which would add open slits and fangs. The brows sit
        // lower and the mouth is a single line.
        shut: () =>
          line('M-44,-52C-34,-44 -16,-44 -6,-50M24,-50C34,-44 50,-44 58,-52', 7) +
          paint(
            'M-56,-66C-40,-80 -14,-76 -4,-64C-20,-68 -40,-64 -64,-50ZM70,-66C56,-80 32,-76 20,-64C36,-68 54,-64 76,-50Z',
            'bone',
            {
              outline: 4.5,
              size: 0.4,
            },
          ) +
          line('M-6,-14H30', 5.5),
      },
    },
    hat: part(
      'head',
      () =>
        paint('M-52,-112L-60,-170L78,-170L66,-112Z', 'hair', {
          outline: 7,
          inside: line('M-58,-126H74', 6, '#f0b940') + line('M8,-170V-128', 4, '#6a74b8', 0.6),
        }) +
        paint('M-78,-172L96,-172L90,-192L-72,-192Z', 'hair', { outline: 7, size: 0.6 }) +
        paint('M-66,-96C-40,-118 52,-118 78,-96L74,-112C44,-132 -34,-132 -62,-112Z', 'red', { outline: 6, size: 0.5 }),
    ),
    paper: part('paper', () => talisman(0.74)),
    arm_l: part('arm_l', upper(robe)),
    fore_l: part('fore_l', upper(lowerLink(robe))),
    sleeve_l: part('sleeve_l', () => place(0, 0, 0, [-1, 1], banner(robe)())),
    hand_l: part('hand_l', claw),
    seal: {
      bone: 'seal',
      show: null,
      pictures: {
        // With show set to null there is no picture at rest; a motion has to ask for this one by
        // its key. The three strokes through the centre reach about 46 each way and so stay clear
        // of the ring at 62. The bone is on the right hand, which is drawn near the back, but the
        // seal comes last in order and is never covered.
        is: () =>
          glow(0, 0, 110, '#7dfff0', 0.8) +
          `<circle r="62" fill="none" stroke="#c8fff4" stroke-width="6"/>` +
          line('M0,-46V46M-40,-23L40,23M-40,23L40,-23', 4, '#c8fff4', 0.7) +
          oval(0, 0, 17, 17, '#fff'),
      },
    },
  },
  order: `aura hand_r sleeve_r ~arm_r ~fore_r arm_r fore_r ~thigh_r ~shin_r ~foot_r foot_r shin_r thigh_r
    ~thigh_l ~shin_l ~foot_l foot_l shin_l thigh_l skirt torso beads head face beard hat paper
    hand_l sleeve_l ~arm_l ~fore_l arm_l fore_l seal`,
  // Replaces the solver that the spread of body brought in, so it has to call that one itself.
  solve(bones, c) {
    // Without this call the biped controls would have no effect on the bones.
    body.solve(bones, c);
    // A constant enlargement of 16 percent on both axes, independent of the controls. The head is
    // therefore seen larger than the numbers in its paths suggest.
    bones.stretch('head', 1.16, 1.16);
  },
  springs: {
    paper: { hz: 2.4, damp: 0.22, tip: [0, 84], hang: 0.7, air: 3, limit: [-60, 60] },
    beard: { hz: 2.4, damp: 0.3, tip: [4, 80], hang: 0.6, air: 2, limit: [-40, 40] },
    beads: { hz: 2.6, damp: 0.3, tip: [0, 32], hang: 0.6, air: 1, limit: [-18, 18] },
    skirt: { hz: 2.6, damp: 0.35, tip: [0, 66], hang: 0.4, air: 2, limit: [-20, 20] },
    sleeve_l: { hz: 1.7, damp: 0.28, tip: [-20, 100], hang: 1, air: 2, limit: [-190, 190] },
    sleeve_r: { hz: 1.8, damp: 0.28, tip: [20, 100], hang: 1, air: 2, limit: [-190, 190] },
  },
  motions,
};
