/*
 * Draws a heavy horned figure with an axe and a mane of fire and sets it up as a rig. The drawing
 * functions fill the parts, each tied to a bone, and order names every part. Controls come in
 * through solve, which first lets the biped plan place the body and then moves what this rig adds:
 * hips, shoulder pads and the three layers of the mane. The springs act on bones that are added
 * here too. The finished rig is exported only after withTrails has given the attack its trail from
 * 748 to 850.
 */
import { fill, glow, ink, line, type Material, materials, oval, paint, place } from '#drawing/paint';
import { biped } from '#drawing/rig/plans/biped';
import { type Drawing, type Part, part, type Rig } from '#drawing/rig/Rig';
import { withTrails } from '#drawing/rig/withTrails';
import { aura, slit } from './marks';
import { motions, type OxControls, oxControls, SCALE } from './motions/oxGeneral';

/**
 * Some paths below repeat these lengths: the shin is painted down to 44 and the hoof to 22, the
 * same as shin and ankle here. A longer leg needs new paths too.
 */
const body = biped({
  waist: 118,
  hips: [-54, 58],
  thigh: 50,
  shin: 44,
  ankle: 22,
  ball: 30,
  heel: -36,
  shoulders: [
    [-138, -196],
    [142, -186],
  ],
  arm: 74,
  fore: 90,
  neck: [40, -186],
});

/**
 * Horn is renamed because a drawing function below has that name.
 */
const { hide, horn: hornTones, dark } = materials;
/**
 * Darker hide for the right arm, from shoulder to fist; the left one takes the plain hide.
 */
const shaded: Material = ['#8e4468', '#5a2449', '#301238'];
/**
 * For the snout in both faces.
 */
const muzzle: Material = ['#e8a9b0', '#b8657e', '#6f2f5a'];
/**
 * Seen only in roar, as the open mouth behind the snout.
 */
const throat: Material = ['#c2303f', '#7a1430', '#3a0a20'];
/** The edge towards the fire. */
const ember = { rimColour: '#ffb07a' };

/**
 * Returns a function so that both arms can share the shape. It runs to about 91, beyond the arm
 * length of 74, which covers the elbow. The crease keeps hide[2] whatever material is passed.
 */
const upper = (of: Material) => () =>
  paint('M-38,-26C-12,-54 40,-50 50,-10C56,22 48,54 36,82C18,94 -14,94 -30,82C-48,46 -56,6 -38,-26Z', of, {
    outline: 6,
    joined: true,
    inside: line('M-8,30C4,42 20,42 32,30', 4.5, hide[2], 0.8),
  });
/**
 * Stops at 62 although the fore is 90 long; the fist, which reaches up to about -34 from its own
 * bone, closes the gap.
 */
const lower = (of: Material) => () =>
  paint('M-32,-12C-14,-28 22,-28 36,-12C44,14 42,40 38,62L-30,62C-40,40 -42,14 -32,-12Z', of, {
    outline: 6,
    joined: true,
    rim: false,
    inside: line('M-12,8C0,18 18,18 28,8', 4.5, hide[2], 0.8),
  });
/**
 * Not joined like the arm pieces, so order names it once, without the ~.
 */
const fist = (of: Material) => () =>
  paint('M-40,-24C-20,-38 24,-38 42,-20C54,2 48,40 28,50C2,58 -30,54 -42,34C-50,14 -50,-8 -40,-24Z', of, {
    outline: 6,
    inside: line('M-16,16L-18,46M4,16L4,50M24,14L26,44', 4.5, ink, 0.8),
  });
/**
 * Drawn to about 65 for a thigh of 50, so the knee stays covered when the leg bends.
 */
const thigh = () =>
  paint('M-40,-24C-20,-38 24,-38 40,-24C46,8 42,36 32,58C12,68 -14,68 -32,58C-46,36 -46,4 -40,-24Z', 'hide', {
    outline: 6,
    joined: true,
    rim: false,
  });
/**
 * Wider at the top than the bone needs, to sit under the end of the thigh; the straight lower edge
 * at 44 meets the hoof.
 */
const shin = () =>
  paint('M-32,-10C-14,-22 16,-22 32,-10C38,8 34,28 32,44L-32,44C-36,28 -40,8 -32,-10Z', 'hide', {
    outline: 6,
    joined: true,
    rim: false,
    shade: false,
  });
/**
 * Skips the middle tone of dark and ends in a still deeper one, so the hoof stands out from the
 * shin.
 */
const hoof = () =>
  paint('M-31,-6L31,-6L38,22L-42,22Z', [dark[0], dark[2], '#0f0a20'], {
    outline: 6,
    joined: true,
    inside: line('M-4,-2V24', 5, ink),
  });
/**
 * Takes any number of spikes and paints them after the plate, so they lie on top of it. The left
 * pad gets two; the right one gets one and is also turned by 16 and shrunk to .85.
 */
const pad = (...spikes: string[]) =>
  paint('M-62,20C-70,-40 -20,-74 34,-56C74,-40 74,10 60,32C30,14 -24,10 -62,20Z', 'dark', {
    outline: 6.5,
    inside: line('M-70,10C-20,-6 30,0 70,24', 6, '#f0b940'),
  }) + spikes.map(spike => paint(spike, 'bone')).join('');
/**
 * Drawn for the left side only. The horns part places it at x -44 and again, mirrored, at 44.
 */
const horn = () =>
  paint('M-10,14C-48,18 -96,-4 -112,-70C-114,-88 -106,-98 -98,-104C-94,-68 -60,-42 -6,-38Z', 'horn', {
    outline: 6.5,
    inside: line('M-40,20L-34,-46M-64,14L-54,-60M-88,-10L-72,-72', 5, hornTones[2], 0.8),
  });
/**
 * Turn and flip have to change sign together: -16 with 1 on the left, 16 with -1 on the right.
 */
const ear = (turn: number, flip: 1 | -1) => () =>
  place(0, 0, turn, [flip, 1], paint('M6,-10C-20,-26 -44,-14 -54,6C-36,18 -8,18 8,8Z', 'hide'));

/** The head is drawn round a point between the eyes. */
const onHead = (drawing: Drawing) => () => place(6, -52, 0, 1, drawing());
/**
 * One curve drawn three times: 15 wide in the default colour, 7 wide in gold on top, which leaves
 * a dark edge of 4 on either side, and a short highlight. The y moves all three, and roar uses -12
 * to lift the ring with the snout.
 */
const ring = (y: number) =>
  place(
    0,
    y,
    0,
    1,
    line('M-8,62C-18,100 30,100 20,62', 15) +
      line('M-8,62C-18,100 30,100 20,62', 7, '#f0b940') +
      line('M-9,70C-11,86 2,92 10,90', 3, '#fff0a8'),
  );
/**
 * Gives every tusk the same thin outline, so only the path differs.
 */
const tusk = (path: string) => paint(path, 'bone', { outline: 4 });
/**
 * The slits lie at -28 and 38, so their middle is x 5 and not 0; the horns, by contrast, are
 * placed evenly about 0.
 */
const eyes = (size: number) => slit(-28, -4, 1, '#ffd23c', size) + slit(38, -4, -1, '#ffd23c', size);
/**
 * Calm is shown unless a motion picks roar. In roar the order of painting matters: throat and
 * lower tusks come first, then the snout, whose edge at 76 hides the top of the mouth at 66, then
 * the upper tusks, and the ring last. Both pictures pass through onHead, so they line up with the
 * skull.
 */
const face: Part = {
  bone: 'face',
  show: 'calm',
  pictures: {
    calm: onHead(
      () =>
        eyes(1) +
        line('M-56,-20L-14,-4M64,-20L24,-4', 9) +
        paint('M-46,46C-30,28 44,28 56,46C64,80 44,100 6,100C-34,100 -54,80 -46,46Z', muzzle, {
          outline: 5.5,
          inside: oval(-14, 54, 9, 7, ink) + oval(26, 54, 9, 7, ink) + line('M-30,80C-10,90 24,90 40,80', 5.5),
        }) +
        tusk('M-26,80L-16,84L-24,60Z') +
        tusk('M36,80L26,84L36,60Z') +
        ring(0),
    ),
    roar: onHead(
      () =>
        glow(4, 0, 120, '#ffb03a', 0.5) +
        eyes(1.25) +
        line('M-58,-26L-12,-2M66,-26L22,-2', 11) +
        paint('M-38,66C-20,58 34,58 48,66C56,110 40,136 6,136C-28,136 -46,110 -38,66Z', throat, {
          outline: 6,
          moon: false,
          inside: oval(6, 124, 26, 16, '#ff7a6a'),
        }) +
        tusk('M-30,122L-18,126L-28,96Z') +
        tusk('M40,122L28,126L40,96Z') +
        paint('M-46,38C-30,20 44,20 56,38C62,62 52,76 6,76C-40,76 -52,62 -46,38Z', muzzle, {
          outline: 5.5,
          inside: oval(-14, 46, 10, 8, ink) + oval(26, 46, 10, 8, ink),
        }) +
        tusk('M-28,72L-14,72L-22,92Z') +
        tusk('M38,72L24,72L32,92Z') +
        ring(-12),
    ),
  },
};

/**
 * Painted from shaft to collar. The gold collar goes last and spans -186 to -110, which hides the
 * places where the blade and the dark back piece meet the shaft.
 */
const axe = () =>
  paint('M-9,-190h18v360h-18Z', 'wood', {
    outline: 6,
    inside: line('M-12,20l24,10M-12,44l24,10M-12,68l24,10', 6, '#d93a33'),
  }) +
  paint('M-14,-180C24,-190 62,-216 84,-250C116,-190 116,-110 84,-52C62,-84 24,-106 -14,-114Z', 'steel', {
    outline: 6.5,
    shade: [-16, -4],
    inside:
      fill('M-20,-190C10,-186 30,-170 34,-148C30,-126 10,-110 -20,-106Z', dark[1]) +
      line('M20,-160C28,-150 28,-144 20,-136', 5, '#ff5a3c'),
  }) +
  paint('M14,-176C-20,-184 -44,-200 -58,-222C-70,-170 -68,-124 -56,-78C-40,-100 -18,-114 14,-118Z', 'dark', {
    outline: 6.5,
  }) +
  paint('M-18,-186h36v76h-36Z', 'gold', { outline: 5.5, inside: oval(0, -148, 10, 10, '#d93a33') });

/**
 * Bone and part share a name, as order expects. The same three drawings serve both sides without
 * being mirrored.
 */
const leg = (side: 'l' | 'r'): Record<string, Part> => ({
  [`thigh_${side}`]: part(`thigh_${side}`, thigh),
  [`shin_${side}`]: part(`shin_${side}`, shin),
  [`foot_${side}`]: part(`foot_${side}`, hoof),
});

/**
 * Only the bones of body are spread here, so controls and solve have to be given separately. Mane2
 * and mane3 hang from mane at its own origin, so the three flames start from one point, and cloth
 * hangs from hips.
 */
const general: Rig<OxControls> = {
  scale: SCALE,
  faces: 'left',
  bones: {
    ...body.bones,
    hips: ['bone2', 0, 0],
    pad_l: ['body', -128, -208],
    pad_r: ['body', 156, -202],
    mane: ['body', 46, -254],
    mane2: ['mane', 0, 0],
    mane3: ['mane', 0, 0],
    ear_l: ['head', -56, -66],
    ear_r: ['head', 72, -66],
    cloth: ['hips', 4, 12],
  },
  parts: {
    aura: aura('body', 0, -150, 330, '#ff4a3a', 0.5),
    arm_r: part('arm_r', upper(shaded)),
    fore_r: part('fore_r', lower(shaded)),
    hand_r: part('hand_r', fist(shaded)),
    arm_l: part('arm_l', upper(hide)),
    fore_l: part('fore_l', lower(hide)),
    band: part('fore_l', () =>
      paint('M-38,34C-12,46 20,46 44,34L42,62C16,72 -12,72 -36,62Z', 'gold', {
        inside: [-16, 4, 24].map((x, i) => oval(x, [55, 57, 55][i], 5, 5, '#8d1c37')).join(''),
      }),
    ),
    hand_l: part('hand_l', fist(hide)),
    ...leg('l'),
    ...leg('r'),
    torso: part('body', () =>
      paint('M-150,-232C-90,-292 100,-294 164,-232C190,-172 150,-72 96,8L-88,8C-150,-62 -180,-172 -150,-232Z', 'hide', {
        outline: 7,
        shade: [20, -22],
        deep: true,
        ...ember,
        rim: [-5, 6],
        inside: line(
          'M-60,-144C-30,-118 10,-118 22,-144C40,-118 84,-120 108,-148M22,-144V-42M-30,-92C-10,-82 0,-82 14,-90M34,-90C50,-82 64,-84 78,-92',
          6,
          hide[2],
          0.9,
        ),
      }),
    ),
    belt: part('hips', () => paint('M-100,-22C-40,0 50,0 108,-22L100,20C40,36 -40,36 -94,20Z', 'gold', { outline: 6 })),
    cloth: part('cloth', () =>
      paint('M-68,0L66,0L58,64L30,48L2,78L-28,50L-60,66Z', 'red', {
        outline: 6,
        inside: line('M-60,30C-26,42 26,42 62,30', 4, '#ffdf7a'),
      }),
    ),
    buckle: part(
      'hips',
      () => paint('M-22,-10C-22,-34 30,-34 30,-10C30,20 -22,20 -22,-10Z', 'dark') + slit(4, -12, 1, '#ffd23c', 0.55),
    ),
    mane: part(
      'mane',
      () =>
        glow(0, -20, 170, '#ff6a2a', 0.55) +
        paint(
          'M-96,40C-120,-10 -112,-50 -128,-84C-100,-76 -92,-66 -84,-50C-84,-90 -66,-116 -70,-150C-44,-134 -38,-112 -34,-92C-26,-126 0,-146 4,-182C26,-156 34,-124 34,-96C44,-112 54,-130 74,-146C72,-112 88,-88 86,-52C96,-66 108,-76 130,-82C114,-48 122,-8 96,40Z',
          ['#ff6a3a', '#c92a3a', '#6d1338'],
          { outline: 6, shade: [0, -20], shadeOpacity: 0.5 },
        ),
    ),
    mane2: part('mane2', () =>
      fill(
        'M-70,40C-84,0 -72,-30 -62,-60C-52,-46 -46,-40 -40,-30C-34,-70 -8,-90 2,-124C20,-94 32,-66 40,-30C48,-44 56,-52 64,-62C74,-30 86,0 72,40Z',
        '#ff9a35',
      ),
    ),
    mane3: part('mane3', () =>
      fill('M-44,40C-50,10 -40,-6 -26,-14C-20,-40 -4,-52 2,-74C12,-52 24,-38 30,-14C44,-6 52,10 46,40Z', '#ffe26a'),
    ),
    horns: part(
      'head',
      onHead(() => place(-44, -40, 0, 1, horn()) + place(44, -40, 0, [-1, 1], horn())),
    ),
    ear_l: part('ear_l', ear(-16, 1)),
    ear_r: part('ear_r', ear(16, -1)),
    head: part(
      'head',
      onHead(
        () =>
          paint(
            'M-62,-40C-50,-84 54,-84 66,-40C74,-8 62,28 56,50C60,84 40,104 6,104C-30,104 -50,84 -46,50C-58,26 -72,-8 -62,-40Z',
            'hide',
            { outline: 7, shade: [10, -14], ...ember, rim: [-4, 5] },
          ) +
          paint(
            'M-40,-74C-34,-104 -10,-96 -6,-112C8,-96 14,-100 24,-108C26,-94 48,-98 48,-70C40,-52 30,-50 26,-34C16,-50 8,-50 2,-38C-8,-52 -30,-50 -40,-74Z',
            'red',
            { outline: 5.5 },
          ),
      ),
    ),
    face,
    weapon: part('weapon', axe),
    pad_l: part('pad_l', () => pad('M-34,-42L-46,-92L-10,-56Z', 'M10,-58L18,-110L38,-52Z')),
    pad_r: part('pad_r', () => place(0, 0, 16, 0.85, pad('M-20,-52L-18,-104L12,-60Z'))),
  },
  order: `aura ~arm_r ~fore_r arm_r fore_r hand_r ~thigh_r ~shin_r ~foot_r foot_r shin_r thigh_r
    ~thigh_l ~shin_l ~foot_l foot_l shin_l thigh_l torso belt cloth buckle mane mane2 mane3 horns ear_l ear_r head face
    pad_r ~arm_l ~fore_l weapon arm_l fore_l band hand_l pad_l`,
  controls: oxControls,
  // Expects c to carry the biped controls as well as fire, which drives the three layers of the
  // mane.
  solve(bones, c) {
    // Without this call the limbs would get nothing from the controls, as the lines below touch
    // only hips, pads and mane.
    body.solve(bones, c);
    // The hips take 40 % of the lean, 4 for a lean of 10, and the belt, buckle and cloth go with
    // them.
    bones.turn('hips', c.lean * 0.4);
    // The pads slide in opposite directions as the chest twists: a twist of 10 moves this one by
    // 11 and the right one by -8.
    bones.shift('pad_l', c.twist * 1.1, 0);
    bones.shift('pad_r', -c.twist * 0.8, 0);
    // Counts only how far the left hand is above 90: 130 gives 40, and 90 or less gives 0, so a
    // lowered arm does not tip the pad.
    const raised = Math.max(0, c.handL[0] - 90);
    // With a lean of 10 and raised at 40 this is 3 - 10 = -7, so a high arm outweighs the lean.
    bones.turn('pad_l', c.lean * 0.3 - raised * 0.25);
    // The outer flame grows with the fire, from .94 at 0 to 1.1 at 1, and has no upper limit here.
    bones.stretch('mane', 1, 0.94 + 0.16 * c.fire);
    // The middle flame goes the other way, from 1.16 down to .86. The limit of 1 stops it there;
    // without it a strong enough fire would shrink it to nothing and then turn it over.
    bones.stretch('mane2', 1, 1.16 - 0.3 * Math.min(1, c.fire));
    // The inner flame gets narrower, 1.1 to .9, while its height goes from .8 to 1.25. Only the
    // width is limited: a fire of 2 still has .9 but a height of 1.7.
    bones.stretch('mane3', 1.1 - 0.2 * Math.min(1, c.fire), 0.8 + 0.45 * c.fire);
  },
  springs: {
    mane: { hz: 2.4, damp: 0.35, tip: [0, -130], hang: 0.5, air: 2, limit: [-26, 26] },
    mane2: { hz: 3, damp: 0.3, tip: [0, -90], air: 1.5, limit: [-16, 16] },
    mane3: { hz: 3.4, damp: 0.3, tip: [0, -60], air: 1, limit: [-16, 16] },
    ear_l: { hz: 3, damp: 0.3, tip: [-50, 0], air: 1, limit: [-30, 30] },
    ear_r: { hz: 3, damp: 0.3, tip: [50, 0], air: 1, limit: [-30, 30] },
    cloth: {
      hz: 2,
      damp: 0.3,
      tip: [0, 70],
      hang: 0.6,
      air: 1.5,
      limit: [-40, 40],
      pushed: [
        ['thigh_l', -0.3],
        ['thigh_r', -0.3],
      ],
    },
  },
  motions,
};

/** A general's soul that found no human body free. He still gives orders; nobody follows. */
export const oxGeneral = withTrails(general, {
  attack: [{ from: 748, to: 850, inner: 60, outer: 250, colours: ['#fff0d0', '#ff8a4a', '#c92a3a'] }],
});
