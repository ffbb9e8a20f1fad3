import { air } from '#engine/sound/air';
import { type Layer, plain } from '#engine/sound/effect';
import { lowFiddle } from '#engine/sound/instruments/bows';
import { bell, blade, cloudGong, cymbals, handBell, iron } from '#engine/sound/instruments/metals';
import {
  bubbles,
  clinks,
  cloth,
  creak,
  drop,
  paper,
  rumble,
  sparks,
  swish,
  whoomp,
} from '#engine/sound/instruments/noises';
import { clayWhistle } from '#engine/sound/instruments/pipes';
import { bigDrum, slap, tunedDrum } from '#engine/sound/instruments/skins';
import { bamboo, jar, plank, woodblock } from '#engine/sound/instruments/woods';
import { damped } from '#engine/sound/levels';
import { melody } from '#engine/sound/melody';

/** What makes them elite is heard below: a drum. */
const drum = (at = 0, loudness = 0.7): Layer => [at, loudness, tunedDrum.tone(115)];

/** Elites are larger things, with a drum. What the names mean is told in `commonDemons.ts`. */
export default {
  /** Birdcage Ghost: a claw along the bars. */
  j1: plain(() => [
    drum(),
    ...['A5', 'G5', 'D5'].map((pitch, i): Layer => [i * 0.035, 0.5, damped(cloudGong.tone(pitch), 0.35)]),
  ]),
  /** The door springs open, and there is no time to lose. */
  j1_j: plain(() => [
    [0, 0.5, creak(0.2, [200, 60], 500)],
    ...['D5', 'G5', 'A5', 'D6', 'G6', 'A6'].map(
      (pitch, i): Layer => [0.18 + i * 0.04, 0.5, damped(cloudGong.tone(pitch), 0.4)],
    ),
    drum(0.18),
  ]),
  /** Angry Stump: chop. */
  j2: plain(() => [
    drum(0, 0.4),
    [0, 1, plank.tone(310)],
    [0, 0.8, bamboo.tone(360)],
    [0.06, 0.6, creak(0.22, [90, 40], 420)],
  ]),
  /** The axe goes in to the handle. */
  j2_j: plain(() => [
    drum(0, 0.5),
    [0, 1, plank.tone(310)],
    [0, 0.8, damped(iron.tone(330), 0.3)],
    [0.08, 1, creak(0.4, [60, 110, 30], 400)],
  ]),
  /** Worst Fortune: sticks are shaken until one leaves. */
  j3: plain(() => [
    ...Array.from(
      { length: 7 },
      (_, i): Layer => [i * 0.034, 0.45, bamboo.tone(700 + 90 * (i % 3), { strength: 0.6 })],
    ),
    [0.25, 0.8, swish(0.18, 1500)],
    drum(0.25, 0.5),
  ]),
  j3_jz: plain(() => [
    [0, 1, bamboo.tone(480)],
    [0.07, 0.5, bamboo.tone(640, { strength: 0.6 })],
    [0.02, 0.4, sparks(0.3, [200, 30])],
  ]),
  /** The fortune comes true: sticks fall, and the ground burns. */
  j3_j: plain(() => [
    drum(),
    ...[0, 0.05, 0.11].map((at, i): Layer => [at, 0.6, bamboo.tone(760 - 130 * i)]),
    [0.08, 0.8, whoomp(0.45, 400)],
  ]),
  /** Five-Poison Doctor: a lid squeaks, a jar flies. */
  j4: plain(() => [[0, 0.5, creak(0.22, [130, 260], 900)], [0.4, 0.8, swish(0.26, 900)], drum(0.4, 0.5)]),
  j4_jz: plain(() => [
    [0, 1, jar.tone(340)],
    [0, 0.6, air({ seconds: 0.18, band: 2300, grains: [3500, 300], force: [1, 0] })],
    [0.08, 0.6, bubbles(0.4, 8, 480)],
  ]),
  j4_j: plain(() => [
    drum(),
    [0, 1, bubbles(0.5, 10, 380)],
    [0.05, 0.3, air({ seconds: 0.4, band: [700, 400], force: [0, 1, 0] })],
  ]),
  /** Millstone Giant: stone on stone. */
  j5: plain(() => [
    drum(0, 0.5),
    [0, 0.9, jar.tone(330)],
    [0.02, 1, rumble(0.35, { band: [900, 500], grains: [1200, 200], force: [1, 0] })],
  ]),
  /** A wheel of stone rolls away, and it does not brake. */
  j5_j: plain(() => [
    [0, 0.6, creak(0.14, [60, 150], 170)],
    [0.1, 1, jar.tone(125)],
    [0.1, 1, rumble(1.3, { band: [260, 330, 200], force: [1, 0.7, 0] })],
    [0.1, 0.7, jar.rub(air({ seconds: 1.2, band: 300, grains: [26, 15], force: [1, 0.2] }), 140)],
  ]),
  /** Door Soldier: slam. */
  j6: plain(() => [
    drum(0, 0.3),
    [0, 1, plank.tone(340)],
    [0, 0.8, bamboo.tone(400)],
    ...[0.05, 0.09, 0.12].map((at): Layer => [at, 0.25, damped(iron.tone(800, { strength: 0.6 }), 0.1)]),
  ]),
  /** The bolt. */
  j6_j: plain(() => [
    [0, 0.5, creak(0.12, [180, 240], 700)],
    [0.13, 1, iron.tone(240)],
    [0.13, 0.8, plank.tone(130)],
  ]),
  /** Soul Caller: a banner. */
  j7: plain(() => [drum(), [0, 1, cloth(0.2, 620)], [0.13, 0.6, cloth(0.15, 900)]]),
  /** Lucky, fetch. */
  j7_j: plain(() => [
    [0, 1, melody(clayWhistle, "3 /6 - 6 /3'", { tempo: 560, octave: 1 })],
    [0.5, 0.6, cloth(0.25, 500)],
  ]),
  /** Soul Hound: a bark, backwards. */
  j8: plain(() => [drum(0, 0.4), [0, 1, damped(bark(), 0.12).reverse()]]),
  /** Tall-Hat Bailiff: the chain. */
  j9: plain(() => [drum(), [0, 1, clinks(0.16, 7, 1700)], [0, 0.6, slap.tone(220)]]),
  /** It is drawn up, and the list is unrolled. */
  j9_j: plain(() => [
    ...Array.from({ length: 11 }, (_, i): Layer => [i * 0.045, 0.4, clinks(0.03, 1, 1300 * 1.07 ** i)]),
    [0.5, 0.7, paper(0.3, 1700)],
  ]),
  /** Fortune Bat: leather claps, and it is sorry about that. */
  j10: plain(() => [
    [0, 1, cloth(0.1, 700)],
    [0.02, 0.7, slap.tone(300)],
    [0.05, 0.3, clayWhistle.tone('A6', { seconds: 0.08, strength: 0.5, slideTo: 'D7' })],
  ]),
  /** Your luck, drunk through a straw. */
  j10_j: plain(() => [
    [0, 1, air({ seconds: 0.34, band: [500, 1500], focus: 4, flutter: 0.9, flutterRate: 32, force: [0.3, 1, 0] })],
    [0.34, 0.6, drop(600)],
  ]),
  /** Thunder Apprentice: three strokes. The last one is off key. */
  j11: plain(() => [
    [0.1, 0.7, damped(cloudGong.tone('D5'), 0.4)],
    drum(0.1, 0.6),
    [0.35, 0.7, damped(cloudGong.tone('A5'), 0.4)],
    drum(0.35, 0.6),
    [0.65, 0.8, damped(cloudGong.tone('D#5'), 0.5)],
    drum(0.65),
  ]),
  j11_jz: plain(() => [
    [0, 0.5, damped(cymbals.tone(480), 0.12)],
    [0, 1, slap.tone(180)],
    [0.03, 0.35, damped(cloudGong.tone('D6'), 0.25)],
  ]),
  j11_j: plain(() => [
    [0, 0.8, damped(bell.tone('D5'), 0.5)],
    [0, 1, bigDrum.tone(96)],
    [0.05, 0.5, rumble(0.5, { force: [1, 0.4, 0] })],
  ]),
  /** Ink Wolf: a wet brush on paper. */
  j12: plain(() => [
    [0, 0.8, air({ seconds: 0.18, band: [1900, 1100], focus: 1.3, force: [0.2, 1, 0], flutter: 0.4, flutterRate: 60 })],
    [0.1, 0.7, drop(430)],
    drum(0.02, 0.5),
  ]),
  /** Plop. He is the puddle now. */
  j12_j: plain(() => [
    [0, 1, drop(290)],
    [0.07, 0.7, bubbles(0.3, 5, 330)],
    [0, 0.4, air({ seconds: 0.4, band: [900, 350], force: [0.6, 1, 0] })],
  ]),
  /** Miser Ghost: an ingot, and what fell out with it. */
  j13: plain(() => [drum(0, 0.5), [0, 0.8, iron.tone(470)], [0.02, 0.5, clinks(0.3, 8, 2400)]]),
  /** The ingot arrives. He would like it back. */
  j13_j: plain(() => [
    [0, 1, slap.tone(230)],
    [0, 0.6, damped(blade.tone(620), 0.3)],
    [0.04, 0.35, damped(handBell.tone('D6'), 0.25)],
    [0.08, 0.4, woodblock.tone(600, { strength: 0.5 })],
  ]),
};

/** "Woof", forwards. */
const bark = () => damped(lowFiddle.tone('D4', { seconds: 0.16, slideTo: 'A3' }), 0.22);
