import { fill, glow, line, paint } from '../paint';
import { biped, child } from '../rig/plans/biped';
import { type Part, part, type Rig } from '../rig/Rig';
import type { Dress } from './Dress';
import { plainWeapon } from './heldWeapons';
import { heroMotions } from './motions/heroMotions';
import { type HeroControls, heroControls } from './motions/poses';

/** Game units per unit of the drawing: he stands 240 high. */
export const heroScale = 0.72;

const body = biped(child);

/** The paper of a spell, as it is and lit. */
const paper = () =>
  paint('M-15,-56h30v62h-30Z', 'paper', {
    outline: 4,
    size: 0.5,
    inside:
      fill('M-18,-60h36v12h-36Z', '#d93a33') +
      line('M0,-44 v12 M-8,-32 C8,-36 8,-24 -4,-22 C-10,-18 8,-18 6,-10 M-6,-2 h12', 3.2, '#d93a33'),
  });
const papers = { is: paper, lit: () => glow(0, -26, 92, '#ffb52e', 0.8) + paper() };

/** Slots that a skin fills: the game hangs the worn weapon over what is drawn here. */
const held = (bone: string, skins: Part['skins']): Part => ({ bone, show: 'is', pictures: {}, skins });

/** Where the drawings of a dress hang. */
const bones: Record<string, keyof Dress> = {
  arm_r: 'arm',
  hand_r: 'hand',
  sleeve_r: 'sleeve',
  arm_l: 'arm',
  hand_l: 'hand',
  sleeve_l: 'sleeve',
  thigh_r: 'thigh',
  shin_r: 'shin',
  foot_r: 'foot',
  thigh_l: 'thigh',
  shin_l: 'shin',
  foot_l: 'foot',
  skirtBack: 'skirtBack',
  skirt: 'skirt',
  skirtFront: 'skirtFront',
  sash: 'sash',
  tail1: 'tail1',
  tail2: 'tail2',
  tail3: 'tail3',
  crestBack: 'crestBack',
  crestFront: 'crestFront',
  pack: 'pack',
};
const onHead = ['hairBack', 'head', 'ear', 'headgear'] as const;

const order = `
  weapon_back pack arm_r weapon_tailsman_r weapon_bell weapon_bell_cast charm_r hand_r sleeve_r skirtBack
  thigh_r ~shin_r ~foot_r foot_r shin_r skirtFront thigh_l ~shin_l ~foot_l foot_l shin_l skirt sash
  ~tail1 ~tail2 ~tail3 tail3 tail2 tail1 crestBack hairBack torso
  head ear face fringe headgear crestFront
  arm_l weapon charm weapon_tailsman_l hand_l sleeve_l weapon_orb`;

/** The hero or one of his partners: other clothes on the same bones, moved by the same motions. */
export function partnerRig(dress: Dress): Rig<HeroControls> {
  const [sword, spear, axe, tailsman, bell, orb] = (['sword', 'spear', 'axe', 'tailsman', 'bell', 'orb'] as const).map(
    plainWeapon,
  );
  const parts: Rig<HeroControls>['parts'] = {
    torso: part('body', dress.torso),
    face: { bone: 'face', show: 'calm', pictures: dress.faces },
    fringe: { bone: 'head', show: 'is', pictures: { is: dress.fringe, away: dress.away } },
    weapon: held('weapon', { sword: sword.held, spear: spear.held, axe: axe.held }),
    weapon_bell: held('charm', { bell: bell.held }),
    weapon_bell_cast: { ...held('charm', { bell: bell.ringing }), alpha: 0 },
    weapon_tailsman_l: held('weapon', { tailsman: tailsman.held }),
    weapon_tailsman_r: held('charm', { tailsman: tailsman.held }),
    weapon_orb: held('bone6', { orb: orb.held }),
    weapon_back: { bone: 'back', show: null, pictures: { plain: sword.held } },
    charm: { bone: 'weapon', show: null, pictures: papers },
    charm_r: { bone: 'charm', show: null, pictures: papers },
  };
  for (const [bone, name] of Object.entries(bones)) {
    const drawing = dress[name];
    if (typeof drawing === 'function') parts[bone] = part(bone, drawing);
  }
  for (const name of onHead) {
    const drawing = dress[name];
    if (drawing) parts[name] = part('head', drawing);
  }
  return {
    scale: 0.72,
    faces: 'left',
    bones: {
      ...body.bones,
      bone6: ['bone', 0, 0],
      sleeve_l: ['fore_l', 0, 0],
      sleeve_r: ['fore_r', 0, 0],
      tail1: ['head', -40, -112],
      tail2: ['tail1', -38, 14],
      tail3: ['tail2', -12, 38],
      crestBack: ['head', -26, -146],
      crestFront: ['head', 34, -146],
      pack: ['body', -34, -58],
      back: ['body', 14, -88],
      charm: ['hand_r', 2, 4],
      skirtBack: ['bone2', 0, 0],
      skirt: ['bone2', -10, 0],
      skirtFront: ['bone2', 28, 0],
      sash: ['bone2', 18, 8],
    },
    parts,
    order: order
      .split(/\s+/)
      .filter(slot => slot.replace('~', '') in parts)
      .join(' '),
    controls: heroControls,
    solve(bones, c) {
      body.solve(bones, c);
      bones.turn('back', -160);
      bones.turn('tail1', c.hair);
      bones.turn('tail2', c.hair * 0.4);
      bones.aim('charm', c.charm);
      const [palmX, palmY] = bones.at('hand_l');
      bones.pin('bone6', [palmX + c.orb[0], palmY - c.orb[1]]);
      for (const cloth of ['skirt', 'skirtFront', 'skirtBack'])
        bones.stretch(cloth, 1 + 0.06 * c.hem, 1 - 0.24 * c.hem);
    },
    springs: {
      sleeve_l: { hz: 4, damp: 0.45, tip: [-2, 44], hang: 0.12, air: 1, limit: [-16, 16] },
      sleeve_r: { hz: 4, damp: 0.45, tip: [-2, 44], hang: 0.12, air: 1, limit: [-16, 16] },
      tail1: { hz: 2.6, damp: 0.6, tip: [-44, 20], hang: 0.5, air: 9, limit: [-24, 44] },
      tail2: { hz: 2.8, damp: 0.5, tip: [-12, 38], hang: 0.3, air: 6, limit: [-34, 46] },
      tail3: { hz: 3.2, damp: 0.42, tip: [-24, 46], hang: 0.3, air: 5, limit: [-40, 40] },
      crestBack: { hz: 3, damp: 0.25, tip: [-20, -30], air: 2, limit: [-16, 22] },
      crestFront: { hz: 3.2, damp: 0.25, tip: [20, -30], air: 2, limit: [-22, 16] },
      pack: { hz: 2.4, damp: 0.4, tip: [-8, 40], hang: 0.3, air: 3, limit: [-10, 24] },
      skirt: {
        hz: 3.2,
        damp: 0.45,
        tip: [-14, 56],
        hang: 0.2,
        air: 4,
        limit: [-18, 38],
        pushed: [
          ['thigh_l', -0.12],
          ['thigh_l', 0.5],
        ],
      },
      skirtFront: {
        hz: 3.4,
        damp: 0.5,
        tip: [6, 56],
        hang: 0.2,
        air: 1,
        limit: [-60, 16],
        pushed: [
          ['thigh_l', -0.55],
          ['thigh_r', -0.55],
        ],
      },
      skirtBack: {
        hz: 3.2,
        damp: 0.45,
        tip: [-6, 56],
        hang: 0.2,
        air: 4,
        limit: [-20, 40],
        pushed: [['thigh_r', 0.5]],
      },
      sash: {
        hz: 2.6,
        damp: 0.35,
        tip: [4, 40],
        hang: 0.5,
        air: 2,
        limit: [-60, 40],
        pushed: [
          ['thigh_l', -0.4],
          ['thigh_r', -0.4],
        ],
      },
    },
    motions: heroMotions,
  };
}
