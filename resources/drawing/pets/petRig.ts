/*
 * Assembles the complete rig of one pet from its number and its look. The number selects the head,
 * gem, glow colour and temper, while look supplies the body and its optional tail, wings, load and
 * legs. Bones, parts and springs are collected in shared tables first; the drawing order is then
 * filtered down to the parts that were really added. On each solve the quadruped solver runs
 * first, and tails and wings are turned afterwards from the controls.
 */
import { fill, glow, line, type Material, material, paint, place } from '#drawing/paint';
import { type Frame, solveQuadruped } from '#drawing/rig/plans/quadruped';
import type { BoneTable, Part, Rig, Spring } from '#drawing/rig/Rig';
import { part } from '#drawing/rig/Rig';
import { lightOf, petEyes, petGem, petHeads } from './heads';
import { hovering, idle, type PetControls, petControls, SCALE } from './motions/pets';
import { tempers } from './motions/tempers';
import type { PetBody } from './PetBody';

/** A pet: its head from the icons on a body of its own, with the temper of its kind. */
export function petRig(pet: number, look: PetBody): Rig<PetControls> {
  // before needs its empty default because it is joined to the gem string below, where undefined
  // would be drawn as text. eyes may stay undefined: the fierce picture then uses its own yellow.
  const { head, eyes, before = '' } = petHeads[pet];
  const crest = look.crest ?? petHeads[pet].behind;
  const { legs = 4, tall = 36, neck = [36, -30], fan = [0], tipAt = [-58, -50], floats } = look;
  const coat = material(look.coat);
  // One tail per angle in fan, numbered from 1, so a fan of two angles gives tail1 and tail2 with
  // tip1 and tip2. Without look.tail the list is empty, and the tail loop, the order and solve all
  // skip tails by themselves.
  const tails = look.tail ? fan.map((turn, i) => ({ turn, tail: `tail${i + 1}`, tip: `tip${i + 1}` })) : [];
  // These joints are the foot bones' x values further down, shifted by the body's own x of -6:
  // fore_l at 40 becomes 34, hind_r at -32 becomes -38. Change one set and the other must follow.
  // With fewer than four legs the fore joints are 0, since no fore feet are created.
  const frame: Frame = {
    leg: tall,
    joints: legs < 4 ? { foreL: 0, foreR: 0, hindL: -10, hindR: 8 } : { foreL: 34, foreR: 24, hindL: -26, hindR: -38 },
    middle: tall + 24,
  };

  // The body sits 4 above the hip line and the feet are attached 4 below the body, so at the
  // default height of 36 the body is at -40 and the leg joints at -36. A floating pet has
  // everything raised by another 14.
  const bones: BoneTable = {
    root: [null, 0, 0],
    bone: ['root', 0, 0],
    body: ['bone', -6, -tall - 4 - (floats ? 14 : 0)],
  };
  const parts: Record<string, Part> = {};
  const springs: Record<string, Spring> = {
    crest: { hz: 4, damp: 0.26, tip: [0, -90], air: 1, limit: [-7, 7] },
  };
  for (const { tail, tip } of tails) {
    bones[tail] = ['body', -44, -2];
    parts[tail] = part(tail, look.tail!);
    springs[tail] = { hz: 1.8, damp: 0.22, tip: [-56, -50], hang: 0.1, air: 2.4, limit: [-46, 40] };
    // A tail without a tip drawing ends here with one bone. Otherwise the tip hangs on its tail
    // bone at tipAt, so it follows the turn that solve gives the tail.
    if (!look.tip) continue;
    bones[tip] = [tail, ...tipAt];
    parts[tip] = part(tip, look.tip);
    springs[tip] = { hz: 2.2, damp: 0.25, tip: [-20, -50], air: 2, limit: [-44, 44] };
  }
  // The far wing is the same drawing at 86 % size, comes before the body in the order and later
  // swings at 90 % of the near one.
  if (look.wing) {
    Object.assign(bones, { wing_r: ['body', 10, -18], wing_l: ['body', -8, -16] });
    parts.wing_r = part('wing_r', () => place(0, 0, 0, 0.86, look.wing!()));
    parts.wing_l = part('wing_l', look.wing);
  }
  // The keys are the leg counts a look may use. One leg means hind_l alone, and 0 gives an empty
  // list so that the loop adds nothing.
  const feet = { 4: ['fore_r', 'hind_r', 'fore_l', 'hind_l'], 2: ['hind_r', 'hind_l'], 1: ['hind_l'], 0: [] }[legs];
  const joints: Record<string, number> =
    legs < 4 ? { hind_r: 14, hind_l: -4 } : { fore_r: 30, hind_r: -32, fore_l: 40, hind_l: -20 };
  for (const foot of feet) {
    bones[foot] = ['body', joints[foot], 4];
    parts[foot] = part(foot, look.leg ?? paw(coat, tall, look.socks));
  }
  bones.load = ['body', -8, -34];
  bones.head = ['body', ...neck];
  bones.crest = ['head', 8, -26];

  // A torso of the look's own replaces the standard one entirely, so bib and marks have no effect
  // beside it.
  parts.body = part('body', look.torso ?? torso(coat, look.bib, look.marks));
  if (look.load) parts.load = part('load', look.load);
  // The offset equals the crest bone's position on the head. Crest, head, eyes and gem therefore
  // line up although the crest is drawn at the origin of its own bone; move both together.
  const onHead = (drawing: string) => () => place(8, -26, 0, 1, drawing);
  if (crest) parts.crest = part('crest', () => crest);
  parts.head = part('head', onHead(head));
  const open = petEyes(eyes);
  const frown = line('M-24,-26L0,-17M48,-28L26,-19', 5);
  parts.eyes = {
    bone: 'head',
    show: 'open',
    pictures: { open: onHead(open), shut: onHead(petEyes()), fierce: onHead(petEyes(eyes ?? '#ffd23c') + frown) },
  };
  const gem = petGem(pet) + before;
  if (gem) parts.gem = part('head', onHead(gem));
  parts.shine = {
    bone: 'head',
    show: null,
    pictures: {
      is: () => glow(17, -64, 90, lightOf(pet), 1) + line('M17,-102V-86M17,-42V-28M-17,-64H-3M37,-64H51', 5, '#ffffff'),
    },
  };

  // Far limbs come first, then body and near limbs, then the head with what lies on it. Slots
  // without a part are filtered out below, as is the empty piece from the leading line break. The
  // ~ is stripped only for that lookup and stays in the result.
  const order = `
    ${tails.map(({ tail, tip }) => (look.tip ? `~${tail} ~${tip} ${tip} ${tail}` : tail)).join(' ')}
    wing_r fore_r hind_r body load hind_l fore_l wing_l crest head eyes gem shine`;
  const temper = tempers[pet];
  return {
    scale: SCALE,
    faces: 'left',
    bones,
    parts,
    order: order
      .split(/\s+/)
      .filter(slot => slot.replace('~', '') in parts)
      .join(' '),
    controls: petControls,
    solve(figure, c) {
      solveQuadruped(figure, c, frame);
      // Each further tail swings a quarter more than the one before: at a tail control of 10 the
      // first turns by 10, the second by 12.5 and the third by 15, each on top of its resting
      // angle from fan.
      tails.forEach(({ turn, tail }, i) => {
        figure.turn(tail, turn + c.tail * (1 + i * 0.25));
      });
      if (look.wing) {
        figure.turn('wing_l', c.wings);
        figure.turn('wing_r', c.wings * 0.9);
      }
    },
    springs: Object.fromEntries(Object.entries(springs).filter(([bone]) => bone in bones)),
    motions: {
      '1_idle_f': floats ? hovering(temper) : idle(temper),
      '2_walk_f': look.walk,
      '6_attack1_f': look.attack,
      '7_attack2_f': look.skill,
    },
  };
}

const torso =
  (coat: Material, bib?: string, marks = '') =>
  () =>
    paint('M-52,-32C-34,-52 26,-52 48,-34C58,-10 46,14 26,16L-30,16C-56,12 -62,-12 -52,-32Z', coat, {
      inside: (bib ? fill('M16,-40C46,-36 56,-10 40,20C22,18 8,-10 16,-40Z', bib) : '') + marks,
    });

/** A short leg of one piece with a round foot. */
export const paw =
  (coat: Material, tall = 36, socks?: string) =>
  () =>
    paint(
      `M-12,-10C-6,-15 6,-15 12,-10L10,${tall - 8}C18,${tall - 6} 18,${tall + 2} 12,${tall + 2}L-10,${tall + 2}C-14,${tall - 8} -12,10 -12,-10Z`,
      coat,
      {
        size: 0.6,
        inside: socks ? fill(`M-20,${tall - 16}H26V${tall + 10}H-20Z`, socks) : '',
      },
    );
