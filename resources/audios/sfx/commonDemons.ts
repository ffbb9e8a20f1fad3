import { air } from '#engine/sound/air';
import { type Layer, plain, quiet } from '#engine/sound/effect';
import { coin, handBell, iron } from '#engine/sound/instruments/metals';
import { bubbles, cloth, drop, paper, rumble, scrape, sparks, whoomp } from '#engine/sound/instruments/noises';
import { clayWhistle } from '#engine/sound/instruments/pipes';
import { slap } from '#engine/sound/instruments/skins';
import { bamboo, jar, plank, woodblock } from '#engine/sound/instruments/woods';
import { damped } from '#engine/sound/levels';
import { melody } from '#engine/sound/melody';

/**
 * Common demons are things, and sound like them: dry, close and soon over. A blow is heard as it lands, a shot 500 milliseconds
 * into the movement (`AttackAudioDelay`). `_j` is the skill, `_jz` where a shot arrives.
 */
export default {
  /** Paper Footman: the crack comes as the arm starts, the slap when it is there. */
  d1: quiet(() => [
    [0, 1, paper(0.07, 1900)],
    [0.4, 0.7, slap.tone(420, { strength: 0.5 })],
    [0.4, 0.5, paper(0.06, 1400)],
  ]),
  /** Talisman Ghost: breath in a flute that finds no tone. */
  d2: quiet(() => [
    [0, 1, air({ seconds: 0.3, band: [700, 1150, 800], focus: 4, force: [0.4, 1, 0.4, 0.2, 0], flutter: 0.3 })],
  ]),
  /** Courier Corpse: clogs. */
  d3: quiet(() => [
    [0, 1, woodblock.tone(420, { strength: 0.7 })],
    [0.07, 0.8, woodblock.tone(480, { strength: 0.6 })],
  ]),
  /** Faster and faster. */
  d3_j: plain(() =>
    Array.from({ length: 15 }, (_, i) => [
      0.9 * (1 - (1 - i / 15) ** 1.7),
      0.6 + i * 0.02,
      woodblock.tone(i % 2 ? 500 : 430, { strength: 0.7 }),
    ]),
  ),
  /** Hairball: bristles. */
  d4: quiet(() => [[0, 1, air({ seconds: 0.16, band: [1500, 2400], grains: [1500, 5000, 1500], force: [0.4, 1, 0] })]]),
  /** A jar that rolls downhill. */
  d4_j: plain(() => [
    [0, 1, jar.rub(air({ seconds: 0.9, band: 500, grains: [50, 130, 60], force: [0.5, 1, 0.6, 0] }), 230)],
    [0, 0.3, rumble(0.9, { band: [300, 420, 260] })],
  ]),
  /** Steelyard Scorpion: a weight on brass. */
  d5: quiet(() => [
    [0, 1, iron.tone(880, { strength: 0.6 })],
    [0.05, 0.5, coin.tone(1900)],
  ]),
  /** The hook, and what it leaves behind. */
  d5_j: plain(() => [
    [0, 0.8, iron.tone(700)],
    [0.04, 0.6, slap.tone(320)],
    [0.12, 0.5, bubbles(0.24, 5, 900)],
  ]),
  /** Embroidery Spider: silk through cloth, and a ting. */
  d6: quiet(() => [
    [0, 0.7, air({ seconds: 0.3, band: [1100, 2600], focus: 2.5, force: [0, 1, 0.2] })],
    [0.3, 0.7, damped(handBell.tone('A6', { strength: 0.6 }), 0.3)],
  ]),
  d6_jz: quiet(() => [
    [0, 1, cloth(0.13, 900)],
    [0.01, 0.5, damped(handBell.tone('D6', { strength: 0.5 }), 0.2)],
  ]),
  /** The web draws tight. */
  d6_j: plain(() => [
    [0, 0.8, scrape(0.24, [180, 90], 1500)],
    [0.22, 0.5, damped(handBell.tone('D6'), 0.3)],
    [0.22, 0.6, slap.tone(380, { strength: 0.6 })],
  ]),
  /** Nuo Mask Doll: clack. */
  d7: quiet(() => [[0, 1, bamboo.tone(560, { strength: 0.7 })]]),
  /** Clack, clack, and somebody finds it very funny. */
  d7_j: plain(() => [
    [0, 0.9, bamboo.tone(500)],
    [0.08, 1, bamboo.tone(620)],
    [0.18, 0.5, melody(clayWhistle, "6.5. 6.5. 3'.", { tempo: 390, octave: 1 })],
  ]),
  /** Gossip Ghost: something wet, and a whisper. */
  d8: quiet(() => [
    [0, 1, drop(420)],
    [0, 0.7, slap.tone(480, { strength: 0.5 })],
    [
      0.05,
      0.5,
      air({ seconds: 0.16, band: [2600, 2000], focus: 2, flutter: 0.9, flutterRate: 30, force: [0.5, 1, 0.3] }),
    ],
  ]),
  /** This takes longer, and isn't true. */
  d8_j: plain(() => [
    [
      0,
      1,
      air({ seconds: 0.5, band: [2400, 1900, 2500], focus: 2, flutter: 1, flutterRate: 14, force: [0.6, 1, 0.7, 0] }),
    ],
    [0.4, 0.8, drop(380)],
  ]),
  /** Wok Carrier. */
  d9: quiet(() => [[0, 1, damped(iron.tone(330, { strength: 0.7 }), 0.3)]]),
  /** Two woks close. */
  d9_j: plain(() => [
    [0, 0.7, iron.tone(420)],
    [0.09, 1, iron.tone(290)],
    [0.09, 0.5, plank.tone(160)],
  ]),
  /** Vinegar Jar: tok, and a sour sniff. */
  d10: quiet(() => [
    [0, 1, jar.tone(360)],
    [0.12, 0.35, air({ seconds: 0.12, band: [1300, 2600], focus: 2, force: [0, 1, 0] })],
  ]),
  /** Runaway Kite: taut paper and a bamboo whistle. */
  d11: quiet(() => [
    [0, 0.8, paper(0.09, 2000)],
    [0.02, 0.5, clayWhistle.tone('D6', { seconds: 0.12, strength: 0.6, slideTo: 'A5' })],
  ]),
  /** Lantern Demon: it sputters, then it spits. */
  d12: quiet(() => [
    [0, 0.5, sparks(0.25, [40, 200])],
    [0.25, 1, whoomp(0.26, 520)],
  ]),
  d12_jz: quiet(() => [
    [0, 1, jar.tone(520, { strength: 0.6 })],
    [0.01, 0.8, whoomp(0.16, 500)],
  ]),
  /** A patch of ground catches fire. */
  d12_j: plain(() => [
    [0, 0.5, jar.tone(420)],
    ...[0.02, 0.13, 0.22].map((at, i): Layer => [at, 0.9 - 0.2 * i, whoomp(0.2, 480 - 60 * i)]),
    [0.1, 0.5, sparks(0.5, [140, 50])],
  ]),
};
