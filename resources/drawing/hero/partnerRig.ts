import { fill, glow, line, paint } from '#drawing/paint';
import { type Drawing, type Part, part, type Rig } from '#drawing/rig/Rig';
import type { Dress } from './Dress';
import { plainWeapon } from './heldWeapons';
import { heroBody } from './heroBody';
import type { HeroControls } from './motions/poses';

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

/** The drawings of a dress that hang on a bone of their own; both sides show the same one. */
const onBones: Record<string, keyof Dress> = {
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

/** What a dress lacks keeps its place: so all partners move by the same data, which is loaded once. */
const worn = (bone: string, drawing: Dress[keyof Dress]): Part =>
  typeof drawing === 'function' ? part(bone, drawing as Drawing) : { bone, show: null, pictures: {} };

/** From back to front. */
const order = `
  weapon_back pack arm_r weapon_tailsman_r weapon_bell weapon_bell_cast charm_r hand_r sleeve_r skirtBack
  thigh_r ~shin_r ~foot_r foot_r shin_r skirtFront thigh_l ~shin_l ~foot_l foot_l shin_l skirt sash
  ~tail1 ~tail2 ~tail3 tail3 tail2 tail1 crestBack hairBack torso
  head ear face fringe headgear crestFront
  arm_l weapon charm weapon_tailsman_l hand_l sleeve_l weapon_orb`;

/** The hero or one of his partners: other clothes on the same body. */
export function partnerRig(dress: Dress): Rig<HeroControls> {
  const kinds = ['sword', 'spear', 'axe', 'tailsman', 'bell', 'orb'] as const;
  const [sword, spear, axe, tailsman, bell, orb] = kinds.map(plainWeapon);
  const parts: Rig<HeroControls>['parts'] = {
    torso: { bone: 'body', show: 'is', pictures: { is: dress.torso, away: dress.back } },
    face: { bone: 'face', show: 'calm', pictures: dress.faces },
    fringe: { bone: 'head', show: 'is', pictures: { is: dress.fringe, away: dress.away } },
    weapon: held('weapon', { sword: sword.held, spear: spear.held, axe: axe.held }),
    weapon_bell: held('charm', { bell: bell.held }),
    weapon_bell_cast: { ...held('charm', { bell: bell.ringing }), alpha: 0 },
    weapon_tailsman_l: held('weapon', { tailsman: tailsman.held }),
    weapon_tailsman_r: held('charm', { tailsman: tailsman.held }),
    weapon_orb: held('bone6', { orb: orb.held }),
    weapon_back: { bone: 'back', show: null, pictures: {} },
    charm: { bone: 'weapon', show: null, pictures: papers },
    charm_r: { bone: 'charm', show: null, pictures: papers },
  };
  for (const [bone, name] of Object.entries(onBones)) parts[bone] = worn(bone, dress[name]);
  for (const name of onHead) parts[name] = worn('head', dress[name]);
  return { ...heroBody, parts, order };
}
