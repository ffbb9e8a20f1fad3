import { air } from '#engine/sound/air';
import { type Layer, plain, quiet } from '#engine/sound/effect';
import { bowedBowl } from '#engine/sound/instruments/bows';
import { blade, bowl, coin, gong, handBell } from '#engine/sound/instruments/metals';
import { clinks, drop, swish, whoomp } from '#engine/sound/instruments/noises';
import { clayWhistle } from '#engine/sound/instruments/pipes';
import { slap, tunedDrum } from '#engine/sound/instruments/skins';
import { bamboo, jar } from '#engine/sound/instruments/woods';
import { damped } from '#engine/sound/levels';

/** Pets are small: their blows are over before anybody minds. Skills are named by who first had them: quality and element. */
export default {
  // Attacks: fire, wood, water, metal, earth
  Pet_attack_1: quiet(() => [
    [0, 0.7, whoomp(0.16, 700)],
    [0, 0.5, clayWhistle.tone('A6', { seconds: 0.06, strength: 0.5, slideTo: 'D6' })],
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
    ...[0, 0.08, 0.16].map((at, i): Layer => [at, 0.6 + 0.2 * i, whoomp(0.13, 380 + 90 * i)]),
    [0.17, 0.7, slap.tone(260, { strength: 0.6 })],
  ]),
  /** Soil moves. */
  Pet_3_5_s: plain(() => [
    [0, 1, air({ seconds: 0.45, band: [500, 800, 450], grains: [300, 1500, 100], force: [0, 1, 0] })],
    ...[0.04, 0.14, 0.22].map((at, i): Layer => [at, 0.5, jar.tone(230 - 25 * i)]),
  ]),
  /** A white beam that has already judged. */
  Pet_4_1_s: plain(() => [
    [0, 0.8, damped(bowl.tone('D6'), 0.6)],
    [0, 0.5, damped(bowedBowl.tone('A5', { seconds: 0.5 }), 0.8)],
    [0.02, 0.4, swish(0.4, 2300)],
  ]),
  /** Fire in a straight line. */
  Pet_4_4_s: plain(() => [
    [0, 1, air({ seconds: 0.5, band: [500, 1900, 1300], focus: 2, force: [0.3, 1, 0.6, 0], flutter: 0.4 })],
    [0, 0.6, whoomp(0.4, 300)],
  ]),
  /** Pixiu swallows. */
  Pet_5_1_s: plain(() => [
    [0, 1, drop(430)],
    [0.09, 0.8, jar.tone(360)],
    [0.18, 0.7, clinks(0.2, 5)],
  ]),
  /** One claw mark, as long as the foe is tall. */
  Pet_6_1_s: plain(() => [
    [0, 0.8, swish(0.2, 2000)],
    [0.12, 0.6, damped(blade.tone(1180), 0.4)],
    [0.13, 1, slap.tone(200)],
  ]),
};
