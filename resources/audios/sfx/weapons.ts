import { air } from '#engine/sound/air';
import { loud, plain, quiet, swing } from '#engine/sound/effect';
import { bowedBowl } from '#engine/sound/instruments/bows';
import { bell, blade, bowl, gong, iron } from '#engine/sound/instruments/metals';
import { cloth, drop, paper, rumble, swish, whoomp } from '#engine/sound/instruments/noises';
import { bigDrum, slap, tunedDrum } from '#engine/sound/instruments/skins';
import { bamboo, plank } from '#engine/sound/instruments/woods';
import { damped } from '#engine/sound/levels';

/**
 * The hero's weapons. Light swings are heard from their first moment: sword and spear hit after 200 milliseconds, the axe after 250.
 * The heavy ones of sword and axe and both of the bell begin as they hit.
 */
export default {
  // Sword: bamboo through the air, then steel that rings.
  sword_1: quiet(() => [
    [0.02, 0.5, swish(0.2, 2000)],
    [0.2, 0.7, slap.tone(230, { strength: 0.7 })],
    [0.2, 0.5, blade.tone(0, { strength: 0.7 })],
  ]),
  sword_2: swing(() => [
    [0, 0.6, swish(0.14, 1500)],
    [0.02, 1, slap.tone(190)],
    [0.02, 0.5, blade.tone(880)],
    [0.02, 0.35, iron.tone(220)],
  ]),
  /** A cut, a step, and the one that counts. */
  sword_3: loud(() => [
    [0.08, 0.5, swish(0.18, 1900)],
    [0.25, 0.7, slap.tone(230)],
    [0.25, 0.4, blade.tone(1050)],
    [0.36, 0.7, swish(0.26, 2400)],
    [0.61, 1, slap.tone(170)],
    [0.61, 0.6, blade.tone(790)],
    [0.61, 0.5, damped(gong.tone(147, { strength: 0.7 }), 0.9)],
  ]),

  // Spear: a tassel flaps, wood knocks.
  spear_1: quiet(() => [
    [0.02, 0.5, cloth(0.18, 950)],
    [0.2, 0.8, bamboo.tone(350, { strength: 0.7 })],
    [0.2, 0.6, slap.tone(250, { strength: 0.6 })],
  ]),
  spear_2: swing(() => [
    [0.03, 0.5, cloth(0.26, 700)],
    [0.12, 0.4, swish(0.19, 1300)],
    [0.3, 1, plank.tone(230)],
    [0.3, 0.7, bamboo.tone(260)],
    [0.3, 0.4, iron.tone(175, { strength: 0.6 })],
  ]),
  /** Four quick ones to make him look down, and one. */
  spear_3: loud(() => [
    [0.1, 0.4, cloth(0.75, 900)],
    [0.27, 0.6, bamboo.tone(330)],
    [0.42, 0.65, bamboo.tone(370)],
    [0.57, 0.7, bamboo.tone(415)],
    [0.72, 0.75, bamboo.tone(465)],
    [0.74, 0.6, swish(0.21, 1500)],
    [0.95, 0.6, plank.tone(190)],
    [0.95, 0.8, slap.tone(230)],
    [0.95, 1, bamboo.tone(330)],
    [0.95, 0.5, damped(gong.tone(131, { strength: 0.7 }), 0.9)],
  ]),

  // Axe: a low drum and iron.
  axe_1: quiet(() => [
    [0.03, 0.5, swish(0.23, 800)],
    [0.25, 0.7, tunedDrum.tone(120)],
    [0.25, 0.6, iron.tone(0, { strength: 0.7 })],
    [0.25, 0.4, slap.tone(230, { strength: 0.6 })],
  ]),
  axe_2: swing(() => [
    [0, 0.6, bigDrum.tone()],
    [0, 1, iron.tone(290)],
    [0, 0.7, slap.tone(230)],
    [0, 0.4, damped(gong.tone(110, { strength: 0.7 }), 0.6)],
    [0.03, 0.3, rumble(0.4, { band: [700, 300], grains: [900, 60], force: [1, 0] })],
  ]),
  /** Three turns, then the ground. The sound starts 300 milliseconds into the movement. */
  axe_3: loud(() => [
    ...[0.05, 0.3, 0.55].flatMap(
      (at, turn) =>
        [
          [Math.max(0, at - 0.12), 0.4, swish(0.22, 700 + 120 * turn)],
          [at, 0.6, tunedDrum.tone(125 + 12 * turn)],
          [at, 0.3, iron.tone(390 + 40 * turn, { strength: 0.6 })],
        ] as const,
    ),
    [0.72, 0.5, swish(0.3, 1000)],
    [1, 1, bigDrum.tone(78)],
    [1, 0.6, iron.tone(260)],
    [1, 0.6, damped(gong.tone(98), 0.9)],
    [1.03, 0.35, rumble(0.7, { band: [700, 250], grains: [1200, 40], force: [1, 0] })],
  ]),

  // Talisman: paper, then flame.
  tailsman_1: swing(() => [
    [0.2, 0.8, paper(0.07, 2400)],
    [0.2, 0.5, whoomp(0.2, 420)],
    [0.35, 1, paper(0.07, 2700)],
    [0.35, 0.5, whoomp(0.25, 480)],
  ]),
  /** A slap, and a scrap of paper that hisses as it goes out. */
  tailsman_1_jz: quiet(() => [
    [0, 1, slap.tone(300, { strength: 0.6 })],
    [0.01, 0.4, paper(0.08, 1700)],
    [0.05, 0.35, air({ seconds: 0.22, band: [3200, 1900], focus: 1.4, force: [0.5, 1, 0] })],
  ]),
  /** The air is drawn together for half a second before the paper burns. */
  tailsman_2: loud(() => [
    [0, 0.35, air({ seconds: 0.53, band: [300, 500, 1300], focus: 1.5, force: [0, 0.2, 1, 0.1], flutter: 0.3 })],
    [0.48, 0.5, paper(0.12, 2000)],
    [0.55, 1, whoomp(0.55, 300)],
    [0.55, 0.5, tunedDrum.tone(110)],
  ]),
  /** It bursts, and what was written on it rings. */
  tailsman_2_jz: plain(() => [
    [0, 1, bigDrum.tone(95)],
    [0, 0.6, whoomp(0.45, 300)],
    [0, 0.35, damped(bell.tone('A5'), 0.6)],
    [0.04, 0.4, paper(0.3, 2000)],
  ]),

  // Bell: it rings on while he fights.
  bell_1: plain(() => [[0, 1, damped(bell.tone('D5', { strength: 0.6 }), 1.2)]], 0.03),
  /** Three rings, each wider than the last. */
  bell_2: loud(() => [
    [0, 0.7, damped(bell.tone('A4'), 1)],
    [0.25, 0.8, damped(bell.tone('D5'), 1)],
    [0.5, 1, damped(bell.tone('D4'), 1.3)],
    [0.5, 0.4, damped(gong.tone(147, { strength: 0.6 }), 0.9)],
  ]),
  /** Where a ring of sound or a glass orb arrives. */
  bell_2_jz: quiet(() => [
    [0, 0.6, damped(bowl.tone('A5', { strength: 0.6 }), 0.4)],
    [0, 1, slap.tone(300, { strength: 0.6 })],
  ]),

  // Orb: glass is rubbed, then tapped as it leaves the hand.
  orb_1: plain(() => [
    [0, 0.35, bowedBowl.tone('D5', { seconds: 0.42 })],
    [0.45, 0.8, damped(bowl.tone('D6', { strength: 0.6 }), 0.7)],
    [0.45, 0.3, swish(0.16, 1500)],
  ]),
  orb_2: loud(() => [
    [0, 0.5, bowedBowl.tone('A4', { seconds: 0.66 })],
    [0.2, 0.3, bowedBowl.tone('D5', { seconds: 0.46 })],
    [0.7, 1, damped(bowl.tone('A5'), 1)],
    [0.7, 0.6, damped(bowl.tone('D5'), 1)],
    [0.7, 0.4, swish(0.22, 1100)],
  ]),
  orb_2_jz: plain(() => [
    [0, 1, tunedDrum.tone(140)],
    [0, 0.6, damped(bowl.tone('D5'), 0.6)],
    [0.02, 0.4, drop(700)],
    [0.07, 0.3, drop(1150)],
  ]),
};
