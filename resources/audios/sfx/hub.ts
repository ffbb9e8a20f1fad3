import { run } from '#audios/strums';
import { air } from '#engine/sound/air';
import { type Layer, loud, plain, quiet } from '#engine/sound/effect';
import {
  anvil,
  bell,
  bowl,
  cloudGong,
  coin,
  cymbals,
  gong,
  handBell,
  iron,
  operaGong,
} from '#engine/sound/instruments/metals';
import { creak, paper, rumble, sparks, swish, whoomp } from '#engine/sound/instruments/noises';
import { clayWhistle, flute, lowFlute } from '#engine/sound/instruments/pipes';
import { bigDrum, slap, tunedDrum } from '#engine/sound/instruments/skins';
import { zither } from '#engine/sound/instruments/strings';
import { bamboo, jar, plank, woodblock } from '#engine/sound/instruments/woods';
import { shape } from '#engine/sound/levels';
import { melody } from '#engine/sound/melody';

/** Something rare lies among the rewards: a chord of gongs, and little bells that answer. */
const find = (gongs: string, bells: string): Layer[] => [
  ...gongs.split(' ').map((pitch): Layer => [0, 0.7, cloudGong.tone(pitch)]),
  ...bells.split(' ').map((pitch, i): Layer => [0.05 + i * 0.06, 0.35, handBell.tone(pitch, { strength: 0.6 })]),
];

/** The screens around the battles: buttons, doors, rewards and news. */
export default {
  /** A fingertip on a small block. */
  button: quiet(() => [[0, 1, woodblock.tone(780, { strength: 0.5 })]]),

  /** The doors start after a quarter of a second and meet after half a second. */
  door: plain(() => [
    [0.22, 0.3, creak(0.28, [45, 120], 250)],
    [0.5, 0.5, bigDrum.tone()],
    [0.5, 1, bamboo.tone(310)],
    [0.53, 0.7, plank.tone(390, { strength: 0.5 })],
  ]),
  /** They rest a little before they slide apart. */
  open: plain(() => [
    [0.34, 0.6, bamboo.tone(420)],
    [0.4, 0.4, creak(0.3, [120, 60], 280)],
    [0.42, 0.5, air({ seconds: 0.4, band: [300, 900, 500], force: [0, 1, 0] })],
    [0.66, 0.7, tunedDrum.tone('A2', { strength: 0.6 })],
  ]),

  /** Something new can be done from now on. */
  column: loud(() => [
    [0, 0.5, gong.tone()],
    [0, 0.7, cloudGong.tone('D5')],
    [0.11, 0.7, cloudGong.tone('G5')],
    [0.22, 0.7, cloudGong.tone('A5')],
    [0.36, 1, cloudGong.tone('D6')],
    [0.36, 0.25, handBell.tone('D7')],
  ]),
  /** Rewards: strings, and a gong for the last of them. */
  gxhd: plain(() => [...run(0, 'D4 G4 A4 D5 G5 A5 D6', 0.04), [0.28, 0.7, cloudGong.tone('D6')]], 0.12),
  find5: plain(() => find('G5', 'D6'), 0.12),
  find6: plain(() => find('G5 A5', 'D6 A6'), 0.12),
  find7: plain(() => find('D5 A5 D6', 'D6 A6 D7'), 0.12),
  find8: loud(() => find('D5 G5 D6 G6', 'D6 G6 A6 D7 G7')),
  /** A partner or a pet joins. */
  new: loud(() => [
    ...run(0, 'G4 A4 D5 G5 A5', 0.05),
    [0.25, 0.7, melody(flute, "56 1'-", { mode: 'G gong', tempo: 220, octave: 1 })],
    [0.53, 0.8, cloudGong.tone('G5')],
    [0.53, 0.3, handBell.tone('D7')],
  ]),
  /** The line, in a hurry: growing happens often. */
  level: plain(
    () => [
      [0, 1, melody(cloudGong, "561'6 3", { mode: 'G gong', tempo: 170 })],
      [0, 0.25, melody(flute, "561'6 3", { mode: 'G gong', tempo: 170 })],
      [0.35, 0.4, zither.tone('G4')],
      [0.36, 0.4, zither.tone('D5')],
    ],
    0.12,
  ),
  /** The old life ends on a gong; the new one begins on the whole line. */
  reborn: loud(() => [
    [0, 0.8, gong.tone()],
    [0, 0.5, bigDrum.tone()],
    ...run(0.1, 'D4 G4 A4 D5 G5 A5 D6', 0.05),
    [0.45, 0.8, melody(flute, "561'6 3 -", { mode: 'G gong', tempo: 170, octave: 1 })],
    [0.45, 0.8, melody(cloudGong, "561'6 3 -", { mode: 'G gong', tempo: 170 })],
    [1.15, 0.3, handBell.tone('D7')],
  ]),
  star: plain(
    () => [
      [0, 0.7, cloudGong.tone('G5')],
      [0.1, 0.8, cloudGong.tone('A5')],
      [0.2, 1, cloudGong.tone('D6')],
      [0.3, 0.25, handBell.tone('A7', { strength: 0.6 })],
      [0.37, 0.15, handBell.tone('D7', { strength: 0.5 })],
    ],
    0.15,
  ),
  /** Two pages are turned; then it is understood. */
  skill: plain(() => [
    [0, 0.5, paper(0.12)],
    [0.14, 0.6, paper(0.14, 2200)],
    [0.3, 0.8, bowl.tone('D5')],
    [0.3, 0.3, zither.tone('A5')],
  ]),
  /** A flame is lit in the tower of talents. */
  genius: plain(() => [
    [0, 0.5, whoomp(0.5, 320)],
    [0.1, 0.25, sparks(0.5)],
    [0.12, 0.8, bowl.tone('A4')],
    [0.2, 0.25, cloudGong.tone('D6', { strength: 0.6 })],
  ]),

  /** Three stones become one. */
  gemstone: plain(
    () => [
      [0, 0.35, handBell.tone('D6')],
      [0.09, 0.35, handBell.tone('G6')],
      [0.18, 0.35, handBell.tone('A6')],
      [0.3, 0.9, cloudGong.tone('D6')],
      [0.3, 0.4, bowl.tone('D5')],
    ],
    0.12,
  ),
  /** Bellows; Auntie Iron's hammer comes down after 700 milliseconds. */
  blacksmith: plain(() => [
    [0.12, 0.3, air({ seconds: 0.5, band: [250, 600, 300], force: [0, 1, 0.3, 0], flutter: 0.3 })],
    [0.7, 1, anvil.tone()],
    [0.7, 0.5, slap.tone(200)],
    [0.72, 0.2, sparks(0.3, [120, 10])],
  ]),
  /** A stroke on a worn piece: it rings and is the better for it, or it gives way. */
  temper: plain(
    () => [
      [0, 0.7, anvil.tone()],
      [0, 0.4, slap.tone(200)],
      [0.02, 0.2, sparks(0.25, [120, 10])],
      [0.09, 0.6, cloudGong.tone('A5')],
      [0.18, 0.8, cloudGong.tone('D6')],
    ],
    0.12,
  ),
  bend: plain(
    () => [
      [0, 0.8, iron.tone(180)],
      [0, 0.7, plank.tone(210)],
      [0.12, 0.5, bowl.tone('A4')],
      [0.26, 0.7, bowl.tone('D4')],
    ],
    0.12,
  ),
  /** A gem clicks into its socket. */
  socket: plain(
    () => [
      [0, 0.7, coin.tone(2300)],
      [0, 0.5, woodblock.tone(900)],
      [0.07, 0.5, handBell.tone('A6')],
      [0.13, 0.5, handBell.tone('D7')],
    ],
    0.12,
  ),
  /** Beads, and one coin that stays. */
  shop1: quiet(() => [
    [0, 0.6, woodblock.tone(1250, { strength: 0.5 })],
    [0.035, 0.7, woodblock.tone(1400, { strength: 0.5 })],
    [0.065, 0.8, woodblock.tone(1320, { strength: 0.6 })],
    [0.13, 0.5, coin.tone(2600)],
  ]),
  /** Somebody knocks three times, louder each time; then the shell gives way, and he says hello. */
  egg: plain(() => [
    ...[0.52, 0.96, 1.38].flatMap((at, i): Layer[] => [
      [at, 0.3 + i * 0.1, jar.tone(800 + i * 90, { strength: 0.6 })],
      [at + 0.09, 0.2 + i * 0.1, paper(0.06, 1900)],
    ]),
    [1.69, 0.8, jar.tone(1100)],
    [1.69, 0.5, paper(0.12, 1700)],
    [1.72, 0.4, cloudGong.tone('D6')],
    [1.82, 0.8, melody(clayWhistle, "5/1'", { mode: 'G gong', tempo: 330, octave: 1 })],
  ]),
  /** A stone figure rocks from one foot to the other. */
  statue: plain(() => [
    [0, 0.3, rumble(0.45, { band: [400, 260], grains: [900, 500] })],
    [0.1, 0.9, jar.tone(350)],
    [0.3, 1, jar.tone(310)],
    [0.3, 0.5, bowl.tone('D4')],
  ]),
  /** The spade meets a brick; it holds, or it gives way and crumbles. */
  dig: quiet(() => [
    [0, 0.8, jar.tone(620, { strength: 0.7 })],
    [0, 0.5, woodblock.tone(410)],
    [0.04, 0.3, rumble(0.14, { band: [1200, 800], grains: [400, 60] })],
  ]),
  crumble: plain(() => [
    [0, 0.8, jar.tone(470)],
    [0, 0.6, plank.tone(290, { strength: 0.6 })],
    [0.03, 0.7, rumble(0.4, { band: [1100, 600], grains: [500, 30], force: [1, 0] })],
  ]),
  /** A draught from below, and the next wall settles. */
  deeper: plain(() => [
    [0, 0.6, air({ seconds: 0.55, band: [1400, 300], force: [0, 1, 0.2] })],
    [0.4, 0.7, rumble(0.4, { band: [700, 350], grains: [500, 40], force: [1, 0] })],
    [0.42, 0.8, bowl.tone('D4')],
  ]),
  bomb: loud(() => [
    [0, 0.35, air({ seconds: 0.09, band: 3000, force: [0.3, 1] })],
    [0.08, 1, whoomp(0.7, 210)],
    [0.08, 1, bigDrum.tone(70)],
    [0.3, 0.3, rumble(0.7, { band: [900, 400], grains: [500, 20], force: [1, 0] })],
  ]),

  /** The whole line, with everything that the village has. */
  win: loud(() => [
    [0, 0.8, melody(flute, "ff 56 1'6 3 - -", { tempo: 150, octave: 1 })],
    [0, 0.8, melody(cloudGong, "ff 56 1'6 3 - -", { tempo: 150 })],
    [0, 0.6, bigDrum.tone()],
    [0.4, 0.6, tunedDrum.tone('A2')],
    [0.6, 0.6, tunedDrum.tone('D3')],
    [0.8, 1, bigDrum.tone()],
    [0.8, 0.3, cymbals.tone()],
    [0.8, 0.5, gong.tone()],
    ...run(0.8, 'E4 A4 C5 E5 A5', 0.03),
  ]),
  /** The line without its last note. */
  lose: loud(() => [
    [0, 1, melody(lowFlute, "mf 5 6 > 1' 6 p 6", { tempo: 92 })],
    [0, 0.3, bell.tone('A3', { strength: 0.6 })],
    [2.7, 0.3, bell.tone('A3', { strength: 0.5 })],
  ]),
  /** Faster and faster, and there he is. */
  boss: loud(() => [
    ...[0, 0.34, 0.6, 0.8, 0.95, 1.06, 1.15, 1.23].map(
      (at, i): Layer => [at, 0.45 + i * 0.05, tunedDrum.tone(220, { strength: 0.6 + i * 0.04 })],
    ),
    [1.1, 0.3, swish(0.25, 1200)],
    [1.32, 0.5, bigDrum.tone(74)],
    [1.32, 0.8, slap.tone(230)],
    [1.32, 0.4, gong.tone(147)],
    [1.32, 1, operaGong.tone()],
    [1.32, 0.25, shape(cymbals.tone(), [1, 0.4, 0])],
  ]),
};
