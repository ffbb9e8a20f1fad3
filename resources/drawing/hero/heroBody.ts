import { biped, child } from '#drawing/rig/plans/biped';
import type { Rig } from '#drawing/rig/Rig';
import { heroMotions } from './motions/heroMotions';
import { type HeroControls, heroControls } from './motions/poses';

const body = biped(child);

/** What the hero shares with his partners: bones, cloth and hair that follow, motions. He stands 240 high. */
export const heroBody: Omit<Rig<HeroControls>, 'parts' | 'order'> = {
  scale: 0.72,
  faces: 'left',
  bones: {
    ...body.bones,
    // the game holds an orb here while he throws it
    bone6: ['bone', 0, 0],
    sleeve_l: ['fore_l', 0, 0],
    sleeve_r: ['fore_r', 0, 0],
    tail1: ['head', -40, -112],
    tail2: ['tail1', -38, 14],
    tail3: ['tail2', -12, 38],
    crestBack: ['head', -26, -146],
    crestFront: ['head', 34, -146],
    pack: ['body', -34, -58],
    back: ['body', 0, -40],
    charm: ['hand_r', 2, 4],
    skirtBack: ['bone2', 0, 0],
    skirt: ['bone2', -10, 0],
    skirtFront: ['bone2', 28, 0],
    sash: ['bone2', 18, 8],
  },
  controls: heroControls,
  solve(bones, c) {
    body.solve(bones, c);
    bones.turn('tail1', c.hair);
    bones.turn('tail2', c.hair * 0.4);
    bones.aim('charm', c.charm);
    const [palmX, palmY] = bones.at('hand_l');
    bones.pin('bone6', [palmX + c.orb[0], palmY - c.orb[1]]);
    for (const cloth of ['skirt', 'skirtFront', 'skirtBack']) bones.stretch(cloth, 1 + 0.06 * c.hem, 1 - 0.24 * c.hem);
  },
  // biome-ignore format: a row is a thing that swings
  springs: {
    sleeve_l: { hz: 4, damp: 0.45, tip: [-2, 44], hang: 0.12, air: 1, limit: [-16, 16] },
    sleeve_r: { hz: 4, damp: 0.45, tip: [-2, 44], hang: 0.12, air: 1, limit: [-16, 16] },
    tail1: { hz: 2.6, damp: 0.6, tip: [-44, 20], hang: 0.5, air: 9, limit: [-24, 44] },
    tail2: { hz: 2.8, damp: 0.5, tip: [-12, 38], hang: 0.3, air: 6, limit: [-34, 46] },
    tail3: { hz: 3.2, damp: 0.42, tip: [-24, 46], hang: 0.3, air: 5, limit: [-40, 40] },
    crestBack: { hz: 3, damp: 0.25, tip: [-20, -30], air: 2, limit: [-16, 22] },
    crestFront: { hz: 3.2, damp: 0.25, tip: [20, -30], air: 2, limit: [-22, 16] },
    pack: { hz: 2.4, damp: 0.4, tip: [-8, 40], hang: 0.3, air: 3, limit: [-10, 24] },
    skirt: { hz: 3.2, damp: 0.45, tip: [-14, 56], hang: 0.2, air: 4, limit: [-18, 38], pushed: [['thigh_l', -0.12], ['thigh_l', 0.5]] },
    skirtFront: { hz: 3.4, damp: 0.5, tip: [6, 56], hang: 0.2, air: 1, limit: [-60, 16], pushed: [['thigh_l', -0.55], ['thigh_r', -0.55]] },
    skirtBack: { hz: 3.2, damp: 0.45, tip: [-6, 56], hang: 0.2, air: 4, limit: [-20, 40], pushed: [['thigh_r', 0.5]] },
    sash: { hz: 2.6, damp: 0.35, tip: [4, 40], hang: 0.5, air: 2, limit: [-60, 40], pushed: [['thigh_l', -0.4], ['thigh_r', -0.4]] },
  },
  motions: heroMotions,
};
