import { air } from '../../../src/engine/sound/air';
import { plain, quiet } from '../../../src/engine/sound/effect';
import { bowedBowl } from '../../../src/engine/sound/instruments/bows';
import { blade, bowl, coin, gong, handBell } from '../../../src/engine/sound/instruments/metals';
import { clinks, drop, rumble, sparks, swish, whoomp } from '../../../src/engine/sound/instruments/noises';
import { clayWhistle } from '../../../src/engine/sound/instruments/pipes';
import { slap, tunedDrum } from '../../../src/engine/sound/instruments/skins';
import { bamboo, jar } from '../../../src/engine/sound/instruments/woods';
import { damped } from '../../../src/engine/sound/levels';

/** Pets are small: their blows are over before anybody minds. Skills are named by who first had them: quality and element. */
export default {
  // Attacks: fire, wood, water, metal, earth
  Pet_attack_1: quiet(() => [
    [0, 1, whoomp(0.2, 620)],
    [0, 0.5, slap.tone(380, { strength: 0.5 })],
  ]),
  Pet_attack_2: quiet(() => [
    [0, 1, bamboo.tone(740, { strength: 0.6 })],
    [0, 0.5, air({ seconds: 0.14, band: 2200, grains: [2200, 400], force: [1, 0] })],
  ]),
  Pet_attack_3: quiet(() => [
    [0, 1, drop(850)],
    [0.05, 0.6, drop(1280)],
  ]),
  Pet_attack_4: quiet(() => [
    [0, 0.7, coin.tone(1900)],
    [0, 0.8, slap.tone(400, { strength: 0.5 })],
  ]),
  Pet_attack_5: quiet(() => [
    [0, 1, jar.tone(430)],
    [0.01, 0.4, air({ seconds: 0.12, band: 700, grains: [1600, 200], force: [1, 0] })],
  ]),

  /** A gust of leaves. */
  Pet_2_2_s: plain(() => [
    [0, 1, air({ seconds: 0.5, band: [600, 1700, 900], force: [0, 1, 0], flutter: 0.5 })],
    [0.05, 0.5, air({ seconds: 0.45, band: 2400, grains: [200, 1500, 200], force: [0, 1, 0] })],
  ]),
  /** Someone small means well: healing. */
  Pet_2_3_s: plain(
    () => [
      [0, 0.6, drop(900)],
      [0.09, 0.5, damped(handBell.tone('D6', { strength: 0.6 }), 0.5)],
      [0.18, 0.5, damped(handBell.tone('A6', { strength: 0.6 }), 0.6)],
      [0.1, 0.35, clayWhistle.tone('A5', { seconds: 0.22, strength: 0.5, slideTo: 'D6' })],
    ],
    0.1,
  ),
  /** A great scale drops round the hero. */
  Pet_2_5_s: plain(() => [
    [0, 0.4, swish(0.26, 900)],
    [0.26, 1, tunedDrum.tone(125)],
    [0.26, 0.7, damped(gong.tone(196, { strength: 0.7 }), 0.6)],
  ]),
  /** Thrown coins arrive. */
  Pet_3_1_s: quiet(() => [
    [0, 1, clinks(0.12, 4, 2300)],
    [0, 0.7, slap.tone(340, { strength: 0.6 })],
  ]),
  /** A flame rolls into somebody. */
  Pet_3_4_s: quiet(() => [
    [0, 1, whoomp(0.32, 430)],
    [0.02, 0.25, sparks(0.25, [120, 20])],
  ]),
  /** Soil moves. */
  Pet_3_5_s: plain(() => [
    [0, 1, rumble(0.5, { band: [220, 420, 200] })],
    [0.05, 0.5, air({ seconds: 0.4, band: 800, grains: [200, 1400, 100], force: [0, 1, 0] })],
    [0.1, 0.6, jar.tone(180)],
  ]),
  /** A white beam that has already judged. */
  Pet_4_1_s: plain(() => [
    [0, 0.8, damped(bowl.tone('D6'), 0.6)],
    [0, 0.5, damped(bowedBowl.tone('A5', { seconds: 0.5 }), 0.8)],
    [0.02, 0.4, swish(0.4, 2300)],
  ]),
  /** Fire in a straight line. */
  Pet_4_4_s: plain(() => [
    [0, 1, whoomp(0.55, 360)],
    [0, 0.4, air({ seconds: 0.4, band: [2200, 900], force: [0.6, 1, 0], flutter: 0.5 })],
    [0.05, 0.2, sparks(0.4)],
  ]),
  /** Pixiu swallows. */
  Pet_5_1_s: plain(() => [
    [0, 1, drop(330)],
    [0.09, 0.8, jar.tone(240)],
    [0.18, 0.35, clinks(0.2, 5)],
  ]),
  /** One claw mark, as long as the foe is tall. */
  Pet_6_1_s: plain(() => [
    [0, 0.8, swish(0.2, 2000)],
    [0.12, 0.6, damped(blade.tone(1180), 0.4)],
    [0.13, 1, slap.tone(200)],
  ]),
};
