import { chord } from '#audios/strums';
import { air } from '#engine/sound/air';
import { type Layer, loud, plain, quiet } from '#engine/sound/effect';
import { bowedBowl, lowFiddle } from '#engine/sound/instruments/bows';
import { bell, blade, bowl, cymbals, gong, handBell } from '#engine/sound/instruments/metals';
import { bubbles, cloth, creak, drop, paper, rumble, sparks, swish, whoomp } from '#engine/sound/instruments/noises';
import { clayWhistle, flute } from '#engine/sound/instruments/pipes';
import { bigDrum, slap, tunedDrum } from '#engine/sound/instruments/skins';
import { bamboo, jar, plank } from '#engine/sound/instruments/woods';
import { damped } from '#engine/sound/levels';
import { melody } from '#engine/sound/melody';

/** Ice and glass: small bells without order. */
const splinters = (at: number, seconds: number, count: number, pitch: number, loudness = 0.3): Layer[] =>
  Array.from({ length: count }, (_, i) => {
    const height = pitch * [1, 1.5, 1.125, 2, 1.333, 1.78][i % 6];
    const sound = damped(handBell.tone(height, { strength: 0.6 }), 0.3);
    return [at + seconds * (i / count) ** 1.3, loudness * (1 - (0.6 * i) / count), sound];
  });

/** The element is heard first, then the strings answer. Names are those of the table `daoism`, with what comes of a spell behind. */
export default {
  // Fire Talisman
  daoism_1: loud(() => [[0, 0.6, paper(0.1, 2300)], [0.05, 1, whoomp(0.4, 380)], ...chord(0.1, 'D4 A4 D5')]),
  /** Two breaths of fire, and the grass crackles on. */
  daoism_1_jz: plain(() => [
    [0, 1, tunedDrum.tone(105)],
    [0, 0.7, whoomp(0.28, 360)],
    [0.2, 0.7, whoomp(0.4, 230)],
    [0.1, 0.5, sparks(0.7, [170, 60])],
  ]),
  // Spirit Sword: seven blades line up
  daoism_2: loud(() => [
    ...[0, 2, 4, 7, 9, 12, 14].map(
      (step, i): Layer => [i * 0.05, 0.3, damped(blade.tone(590 * 2 ** (step / 12), { strength: 0.7 }), 0.45)],
    ),
    [0, 0.4, swish(0.4, 2200)],
    ...chord(0.36, 'A4 D5 A5'),
  ]),
  daoism_2_jz: quiet(() => [
    [0, 0.6, swish(0.07, 2600)],
    [0.02, 1, slap.tone(330, { strength: 0.5 })],
    [0.02, 0.5, damped(blade.tone(1320, { strength: 0.6 }), 0.22)],
  ]),
  // Juling Fist: the wood gives a little, the demon gives more
  daoism_3: loud(() => [
    [0, 0.7, plank.tone(300)],
    [0, 0.4, bigDrum.tone(84)],
    [0, 1, bamboo.tone(330)],
    [0.03, 1, creak(0.3, [150, 50], 420)],
    ...chord(0.04, 'D4 A4 D5', 0.6, 0.5),
  ]),
  // Healing
  daoism_4: loud(() => [
    [0, 0.5, drop(780)],
    [0.1, 0.5, drop(1050)],
    [0.19, 0.5, drop(1400)],
    [0.2, 0.5, melody(flute, "p 2 56 mp 2'-", { tempo: 260, octave: 0 })],
    [0.28, 0.6, damped(bowl.tone('A5'), 1.2)],
    ...chord(0.3, 'A4 D5 A5', 0.35),
  ]),
  // Golden Bell Shield
  daoism_5: loud(() => [
    [0, 1, damped(bell.tone('D4'), 1.6)],
    [0, 0.5, damped(bell.tone('A4'), 1.2)],
    [0.02, 0.2, damped(handBell.tone('D6'), 0.6)],
    ...chord(0.12, 'D4 A4 D5', 0.3),
  ]),
  // Substitution: a paper doll is folded, and takes the blow
  daoism_6: loud(() => [
    [0, 0.6, paper(0.08, 2500)],
    [0.1, 0.7, paper(0.1, 2100)],
    [0.2, 0.4, air({ seconds: 0.16, band: [1600, 500], focus: 1.5, force: [1, 0] })],
    [0.22, 0.35, melody(clayWhistle, "1'3'.", { tempo: 380, octave: 0 })],
    ...chord(0.24, 'G4 A4 D5'),
  ]),
  daoism_6_sx: plain(() => [
    [0, 1, slap.tone(210)],
    [0.01, 0.7, paper(0.16, 1700)],
    [0.02, 0.3, cloth(0.2, 800)],
  ]),
  // Ice Wall: it cracks as it grows, and again as it goes
  daoism_7: loud(() => [
    [0, 0.4, air({ seconds: 0.35, band: [900, 2600], focus: 1.2, grains: [300, 2500], force: [0.3, 1] })],
    ...splinters(0.08, 0.3, 9, 1175),
    [0.34, 0.9, jar.tone(210)],
    ...chord(0.36, 'D4 G4 D5'),
  ]),
  daoism_7_sl: plain(() => [
    [0, 0.9, jar.tone(300)],
    [0, 0.6, air({ seconds: 0.3, band: [2600, 1500], grains: [3000, 200], force: [1, 0] })],
    ...splinters(0.01, 0.5, 13, 1480),
  ]),
  // Ivy: wood grows faster than it likes
  daoism_8: loud(() => [
    [0, 0.8, creak(0.45, [35, 130, 90], 320)],
    [0.05, 0.4, air({ seconds: 0.5, band: 2100, grains: [300, 1800, 300], force: [0, 1, 0] })],
    [0.42, 0.6, bamboo.tone(400)],
    ...chord(0.44, 'D4 A4 D5'),
  ]),
  daoism_8_sx: quiet(() => [
    [0, 1, creak(0.2, [60, 150], 420)],
    [0.15, 0.5, bamboo.tone(520, { strength: 0.6 })],
  ]),
  // Tiancan Foot: a mountain, foot first
  daoism_9: loud(() => [
    [0, 0.7, bigDrum.tone(74)],
    [0, 1, jar.tone(210)],
    [0, 0.6, damped(gong.tone(82), 1)],
    [0.03, 0.9, rumble(0.9, { band: [800, 350], grains: [1500, 60], force: [1, 0] })],
  ]),
  // Heart-Burning Flames: a heart, and then it burns
  daoism_10: loud(() => [
    [0, 0.8, tunedDrum.tone(92)],
    [0.16, 0.6, tunedDrum.tone(82)],
    [0.24, 1, whoomp(0.8, 300)],
    ...chord(0.3, 'D4 A4 D5 A5'),
  ]),
  /** Like a match. */
  daoism_10_cf: quiet(() => [
    [0, 0.7, air({ seconds: 0.1, band: [1800, 2900], grains: [2500, 6000], force: [0.5, 1] })],
    [0.09, 1, whoomp(0.2, 560)],
  ]),
  // Three Thousand Thunderbolt Movements: steps that are too fast to count
  daoism_11: loud(() => [
    ...[0, 0.07, 0.135, 0.195, 0.25, 0.3].map(
      (at, i): Layer => [at, 0.5 + i * 0.06, tunedDrum.tone(130 + i * 22, { strength: 0.8 })],
    ),
    [0.34, 0.5, damped(cymbals.tone(), 0.3)],
    [0.34, 0.8, slap.tone(180)],
    ...chord(0.36, 'A4 D5 A5'),
  ]),
  daoism_11_cf: plain(() => [
    [0, 0.35, damped(cymbals.tone(520, { strength: 0.7 }), 0.1)],
    [0.02, 0.6, swish(0.22, 2300)],
    [0.28, 0.6, slap.tone(260, { strength: 0.7 })],
  ]),
  // Water Phantom
  daoism_12: loud(() => [
    [0, 0.6, drop(620)],
    [0.08, 0.3, air({ seconds: 0.6, band: [400, 1100, 600], focus: 1.6, force: [0, 1, 0], flutter: 0.5 })],
    [0.1, 0.7, bubbles(0.45, 9, 700)],
    [0.1, 0.3, bowedBowl.tone('D5', { seconds: 0.5 })],
    ...chord(0.4, 'D4 A4 D5'),
  ]),
  daoism_12_cf: plain(() => [
    [0, 1, air({ seconds: 0.3, band: [500, 1700, 900], force: [0, 1, 0.3, 0], flutter: 0.6, flutterRate: 60 })],
    [0.03, 0.7, bubbles(0.25, 6, 800)],
  ]),
  // Five Thunder True Technique: every bolt
  daoism_13: loud(() => [
    [0, 0.7, damped(cymbals.tone(330), 0.16)],
    [0, 1, bigDrum.tone(76)],
    [0, 0.6, air({ seconds: 0.12, band: [2400, 500], focus: 0.7, force: [1, 0] })],
    [0.06, 0.8, rumble(0.75, { band: [260, 150], force: [1, 0.5, 0.2, 0] })],
  ]),
  // Earth-shattering: the ground splits at once, and the stones take their time
  daoism_14: loud(() => [
    [0, 0.5, jar.tone(320)],
    [0.1, 1, bigDrum.tone(70)],
    [0.1, 0.8, jar.tone(210)],
    [0.1, 0.6, rumble(1.1, { band: [330, 250, 150], force: [1, 0.6, 0] })],
    ...[0.3, 0.42, 0.51, 0.58].map((at, i): Layer => [at, 0.5 - 0.08 * i, jar.tone(290 - 30 * i)]),
    [0.3, 0.5, rumble(0.7, { band: [900, 500], grains: [1300, 50], force: [1, 0] })],
    ...chord(0.15, 'D4 A4'),
  ]),
  // Divine Dragon's Breath: it breathes in first
  daoism_15: loud(() => [
    [0, 0.5, air({ seconds: 0.42, band: [900, 350], focus: 1.6, force: [0.1, 1, 0] })],
    [0.3, 0.7, lowFiddle.tone('D3', { seconds: 0.9, slideTo: 'A2' })],
    [0.4, 1, whoomp(1.2, 260)],
    [0.4, 0.5, damped(gong.tone(), 1.2)],
    ...chord(0.45, 'D4 A4 D5'),
  ]),
};
