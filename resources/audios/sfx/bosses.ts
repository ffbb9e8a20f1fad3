import { air } from '#engine/sound/air';
import { type Layer, loud, plain } from '#engine/sound/effect';
import { lowFiddle } from '#engine/sound/instruments/bows';
import { blade, coin, cymbals, handBell, iron, operaGong } from '#engine/sound/instruments/metals';
import { bubbles, cloth, drop, swish, whoomp } from '#engine/sound/instruments/noises';
import { suona } from '#engine/sound/instruments/pipes';
import { bigDrum, slap } from '#engine/sound/instruments/skins';
import { bamboo, jar, plank, templeBlock } from '#engine/sound/instruments/woods';
import { damped } from '#engine/sound/levels';
import { melody } from '#engine/sound/melody';

/** Each boss owns an instrument, and enters on it. What the names mean is told in `commonDemons.ts`. */
export default {
  // Sedan Bride: a suona, far away
  b1: plain(
    () => [
      [0, 1, cloth(0.3, 650)],
      [0.02, 0.35, melody(suona, "6'5' 3'", { tempo: 420 })],
      [0.02, 0.6, bigDrum.tone()],
    ],
    0.2,
  ),
  /** Three bows: the wedding march, as far as she remembers it. */
  b1_j: loud(
    () => [
      [0, 1, melody(suona, "6 1'2' 3' - 2'1' 6", { tempo: 230 })],
      [0, 0.5, damped(operaGong.tone(), 0.6)],
    ],
    0.3,
  ),
  /** One stroke for each bolt, and the bells of the sedan. */
  b1_j_jz: plain(() => [
    [0, 0.5, bigDrum.tone(80)],
    [0, 0.7, slap.tone(230)],
    [0, 0.6, damped(cymbals.tone(380), 0.15)],
    ...['D6', 'G6', 'A6'].map((pitch, i): Layer => [0.02 + i * 0.05, 0.25, damped(handBell.tone(pitch), 0.35)]),
  ]),

  // Stiff Abbot: a temple block, and knuckles
  b2: plain(() => [
    [0, 1, templeBlock.tone(330)],
    [0, 0.5, bigDrum.tone(110)],
    [0.08, 0.7, templeBlock.tone(390, { strength: 0.7 })],
  ]),
  /** The palm. He has prayed for it. */
  b2_j: loud(() => [
    ...[0, 0.1, 0.18, 0.24, 0.29, 0.33].map((at, i): Layer => [at, 0.4 + i * 0.06, templeBlock.tone(360)]),
    [0.38, 0.5, bigDrum.tone(74)],
    [0.38, 1, plank.tone(310)],
    [0.38, 0.7, slap.tone(230)],
    [0.38, 1, damped(operaGong.tone(), 0.9)],
  ]),

  // Umbrella Witch: silk that snaps, needles that hum
  b3: plain(() => [
    [0, 1, cloth(0.12, 1200)],
    ...[0.75, 0.95, 1.15, 1.35].map((at): Layer => [at, 0.5, swish(0.16, 2300)]),
  ]),
  b3_jz: plain(() => [
    [0, 0.7, damped(blade.tone(1480, { strength: 0.7 }), 0.2)],
    [0, 1, slap.tone(300, { strength: 0.7 })],
  ]),
  /** Shut, shaken, and after a second and a half open and full of bats. */
  b3_j: loud(() => [
    [0.32, 0.8, cloth(0.14, 900)],
    [0.42, 0.6, bamboo.tone(420)],
    ...[0.76, 0.85, 0.94, 1.03].map((at): Layer => [at, 0.3, cloth(0.08, 1300)]),
    [1.47, 1, cloth(0.22, 700)],
    [1.5, 0.9, bigDrum.tone(90)],
    ...[1.58, 1.66, 1.73, 1.82, 1.9].map((at): Layer => [at, 0.35, cloth(0.07, 1100)]),
  ]),

  // Ox-Demon General: a low horn, then the axe, which lands after 800 milliseconds
  b4: plain(() => [
    [0, 0.45, melody(suona, '6,, /3,', { tempo: 170 })],
    [0.55, 0.5, swish(0.3, 700)],
    [0.8, 1, bigDrum.tone(74)],
    [0.8, 0.8, iron.tone(250)],
  ]),
  /** Three fireballs from his mane, after 900, 1200 and 1550 milliseconds. */
  b4_j: loud(() => [
    [0, 0.7, melody(suona, '6,, /3, - -', { tempo: 250 })],
    ...[0.9, 1.2, 1.55].map((at, i): Layer => [at, 0.8 + i * 0.1, whoomp(0.4, 340 - 40 * i)]),
  ]),
  /** There is an iron ring in each. */
  b4_j_jz: plain(() => [
    [0, 0.7, bigDrum.tone(92)],
    [0, 0.35, whoomp(0.4, 300)],
    [0.01, 1, iron.tone(310)],
  ]),

  // The Headmaster: a ruler on the desk, then he looks at you
  b5: plain(() => [
    [0, 1, bamboo.tone(380)],
    [0, 0.6, plank.tone(300)],
    [0.4, 0.7, lowFiddle.tone('D5', { seconds: 0.35, slideTo: 'D#5' })],
    [0.4, 0.4, air({ seconds: 0.4, band: [1500, 2200], focus: 3, force: [0.4, 1, 0] })],
  ]),
  b5_jz: plain(() => [
    [0, 0.6, slap.tone(280)],
    [0, 1, bamboo.tone(620)],
    [0.02, 0.8, air({ seconds: 0.2, band: [1500, 900], focus: 2, force: [1, 0] })],
  ]),
  /** His head, which is mostly bone. */
  b5_j: plain(() => [
    [0, 1, templeBlock.tone(250)],
    [0, 0.8, jar.tone(210)],
    [0.02, 0.5, air({ seconds: 0.3, band: [700, 500], focus: 3, flutter: 0.9, flutterRate: 34, force: [1, 0] })],
  ]),

  // Granny No-Cure: a stick, and the scales in her ears
  b6: plain(() => [
    [0, 0.7, plank.tone(310)],
    [0, 1, bamboo.tone(360)],
    [0.05, 0.5, coin.tone(2100)],
    [0.13, 0.4, coin.tone(2300, { strength: 0.6 })],
  ]),
  /** The cork, and six gulps. */
  b6_j: loud(() => [
    [0, 0.9, drop(520)],
    [0, 0.5, slap.tone(520)],
    ...Array.from({ length: 6 }, (_, i): Layer => [0.12 + i * 0.3, 0.7, bubbles(0.15, 3, 300 + 25 * i)]),
    [
      0.1,
      0.4,
      air({ seconds: 1.8, band: [500, 900, 500], focus: 2, force: [0, 1, 0.8, 0], flutter: 0.7, flutterRate: 12 }),
    ],
  ]),
};
