/** The hero and his partners: robed bipeds with a ponytail and six kinds of weapons, moved by the same motions. */
import { place } from '../paint';
import { type Biped, biped, child } from '../rig/plans/biped';
import { type Part, part, type Rig } from '../rig/Rig';
import { faces, HERO, heroArt, weapons } from './art';
import { heroMoves } from './moves';

const body = biped(child);
const held = (bone: string, skins: Part['skins']): Part => ({ bone, show: 'is', pictures: {}, skins });

/** A partner is other art on the same bones. */
export const champion = (art: ReturnType<typeof heroArt>): Rig<Biped> => ({
  scale: 0.72,
  faces: 'left',
  bones: {
    ...body.bones,
    sleeve_l: ['fore_l', 0, 0],
    sleeve_r: ['fore_r', 0, 0],
    tail1: ['head', -40, -112],
    tail2: ['tail1', -38, 14],
    tail3: ['tail2', -12, 38],
    back: ['body', 14, -88],
    charm: ['hand_r', 2, 4],
    skirtBack: ['bone2', 0, 0],
    skirt: ['bone2', -8, 0],
    skirtFront: ['bone2', 30, 0],
    sash: ['bone2', 18, 8],
  },
  parts: {
    arm_r: part('arm_r', art.arm),
    hand_r: part('hand_r', art.hand),
    sleeve_r: part('sleeve_r', art.sleeve),
    arm_l: part('arm_l', art.arm),
    hand_l: part('hand_l', art.hand),
    sleeve_l: part('sleeve_l', art.sleeve),
    thigh_r: part('thigh_r', art.thigh),
    shin_r: part('shin_r', art.shin),
    foot_r: part('foot_r', art.foot),
    thigh_l: part('thigh_l', art.thigh),
    shin_l: part('shin_l', art.shin),
    foot_l: part('foot_l', art.foot),
    skirtBack: part('skirtBack', art.skirtBack),
    skirt: part('skirt', art.skirt),
    skirtFront: part('skirtFront', art.skirtFront),
    sash: part('sash', art.sash),
    tail1: part('tail1', art.tail1),
    tail2: part('tail2', art.tail2),
    tail3: part('tail3', art.tail3),
    hairBack: part('head', art.hairBack),
    torso: part('body', art.torso),
    head: part('head', art.head),
    ear: part('head', art.ear),
    face: { bone: 'face', show: 'calm', pictures: faces },
    fringe: { bone: 'head', show: 'is', pictures: { is: art.fringe, away: art.away } },
    knot: part('head', () => place(4, -150, -6, 1, art.knot())),
    weapon: held('weapon', { sword: weapons.sword, spear: weapons.spear, axe: weapons.axe }),
    weapon_bell: held('weapon', { bell: weapons.bell }),
    weapon_bell_cast: { ...held('weapon', { bell: weapons.bellCast }), alpha: 0 },
    weapon_tailsman_l: held('weapon', { tailsman: weapons.talisman }),
    weapon_tailsman_r: held('charm', { tailsman: weapons.talisman }),
    weapon_orb: held('bone6', { orb: weapons.orb }),
    weapon_back: {
      bone: 'back',
      show: null,
      pictures: {},
      skins: { sword: weapons.sword, spear: () => place(0, 70, 0, 0.9, weapons.spear()), axe: weapons.axe },
    },
    charm: { bone: 'weapon', show: null, pictures: { is: weapons.talisman, lit: weapons.lit } },
  },
  order: `weapon_back arm_r weapon_tailsman_r hand_r sleeve_r skirtBack
    thigh_r ~shin_r ~foot_r foot_r shin_r thigh_l ~shin_l ~foot_l foot_l shin_l
    skirtFront skirt sash ~tail1 ~tail2 ~tail3 tail3 tail2 tail1 hairBack torso
    head ear face fringe knot arm_l weapon charm weapon_bell weapon_bell_cast weapon_tailsman_l hand_l sleeve_l weapon_orb`,
  controls: body.controls,
  solve(r, c) {
    body.solve(r, c);
    r.turn('back', -160);
    r.turn('tail1', c.hair);
    r.turn('tail2', c.hair * 0.4);
    r.aim('charm', c.charm);
    for (const cloth of ['skirt', 'skirtFront', 'skirtBack']) r.stretch(cloth, 1 + 0.06 * c.hem, 1 - 0.24 * c.hem);
  },
  springs: {
    sleeve_l: { hz: 4, damp: 0.45, tip: [-2, 44], hang: 0.12, air: 1, limit: [-16, 16] },
    sleeve_r: { hz: 4, damp: 0.45, tip: [-2, 44], hang: 0.12, air: 1, limit: [-16, 16] },
    tail1: { hz: 2.6, damp: 0.6, tip: [-44, 20], hang: 0.5, air: 9, limit: [-24, 44] },
    tail2: { hz: 2.8, damp: 0.5, tip: [-12, 38], hang: 0.3, air: 6, limit: [-34, 46] },
    tail3: { hz: 3.2, damp: 0.42, tip: [-24, 46], hang: 0.3, air: 5, limit: [-40, 40] },
    skirt: {
      hz: 3.2,
      damp: 0.45,
      tip: [-14, 60],
      hang: 0.2,
      air: 4,
      limit: [-26, 38],
      pushed: [
        ['thigh_l', -0.25],
        ['thigh_l', 0.4],
      ],
    },
    skirtFront: {
      hz: 3.4,
      damp: 0.5,
      tip: [12, 60],
      hang: 0.2,
      air: 1,
      limit: [-60, 12],
      pushed: [
        ['thigh_l', -0.5],
        ['thigh_r', -0.5],
      ],
    },
    skirtBack: { hz: 3.2, damp: 0.45, tip: [-6, 60], hang: 0.2, air: 4, limit: [-20, 40], pushed: [['thigh_r', 0.5]] },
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
  motions: heroMoves,
});
export const hero = champion(heroArt(HERO));
